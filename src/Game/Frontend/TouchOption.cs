namespace Quillmere;

/// <summary>Check boxes about the touch controls, for the first launch. What is ticked holds at once.</summary>
internal static class TouchOption
{
    public static Checkbox TapForOk(int x, int y, int z) =>
        Create(x, y, z, SettingsMenuText.EnableTouchForOk, CustomSettings.EnableTouchForOk, static value => CustomSettings.EnableTouchForOk = value);

    public static Checkbox HideButtons(int x, int y, int z) =>
        Create(x, y, z, SettingsMenuText.LabelHideTouchButtons, CustomSettings.HideTouchButtons, static value => CustomSettings.HideTouchButtons = value);

    public static Checkbox HideJoystick(int x, int y, int z) =>
        Create(x, y, z, SettingsMenuText.LabelHideTouchJoystick, CustomSettings.HideTouchJoystick, static value => CustomSettings.HideTouchJoystick = value);

    private static Checkbox Create(int x, int y, int z, string label, bool value, Action<bool> set)
    {
        // All of them stand under each other, behind the longest label.
        int labelWidth = GameFont.MeasureStringWidth(SettingsMenuText.LabelTouchJoystickPosition, true) + 4;
        var checkbox = new Checkbox(x, y, value, label, labelWidth, z, Color.Black, noTextShadow: true);
        checkbox.OnChanged = () =>
        {
            set(checkbox.Value);
            GameInput.Instance.InputManager.UpdateTouchSettings();
        };
        return checkbox;
    }
}
