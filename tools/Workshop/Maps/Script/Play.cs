namespace Quillmere.Workshop.Maps;

/// <summary>
/// The words in which scenes are written. Whoever speaks is called by name; every text stands beside its translation.
/// What is written between the start and the end of a page becomes its script.
/// </summary>
internal abstract partial class Play
{
    private static readonly Figure NOBODY = new("", 0);

    private Script? _script;
    private Speech? _speech;
    private string _shownFace = "";

    /// <summary>Everything that the scripts rely on, to be looked up afterwards.</summary>
    public Mentions Mentions { get; } = new();

    /// <summary>Companions have figures here, and step out when they speak.</summary>
    protected virtual bool HasWings => false;

    private Script Now => _script ?? throw new InvalidOperationException("This stands outside of any script.");

    protected Speech Speech => _speech ?? throw new InvalidOperationException("The play has not begun.");

    protected void Begin(Speech speech) => _speech = speech;

    /// <summary>Writes down what is played.</summary>
    protected EventCommand[] Write(Action? scene)
    {
        var (outer, face) = (_script, _shownFace);
        (_script, _shownFace) = (new Script(), "");
        scene?.Invoke();
        StepBack();
        EventCommand[] lines = _script.Speaks ? [Options(), .. _script.Lines] : _script.Lines;
        (_script, _shownFace) = (outer, face);
        return lines;
    }

    /// <summary>Words that nobody says: a sign, a label, what one sees.</summary>
    protected void Text(string english, string japanese) => Speak(NOBODY, english, japanese, Face.Calm);

    /// <summary>For a scene that breaks into another, whose last speaker would still be shown.</summary>
    protected void PutTheFaceAway() => Now.Add(EventCode.ChangeFaceset, "", 0, 0, 0);

    /// <summary>Somebody speaks who has no portrait. Quotation marks tell it from what is only seen.</summary>
    protected void Say(string english, string japanese) => Text(Speech.Quoted(english), Speech.QuotedInJapanese(japanese));

    protected virtual void Speak(Figure who, string english, string japanese, Face face)
    {
        Show(who, face);
        Lines(Speech.Break(english, japanese, besideFace: who.Faces.Length > 0));
    }

    /// <summary>In their sleep.</summary>
    protected void Murmur(Figure who, string english, string japanese) => Speak(Cast.Asleep(who), english, japanese, Face.EyesShut);

    /// <summary>The window keeps clear of banners and notices, wherever the player stands. Whoever spoke last is not in it.</summary>
    protected void WindowAtTheBottom()
    {
        Now.Add(Options(avoidsPlayer: false));
        _shownFace = "?";
    }

    /// <summary>For a scene whose matter lies low on the screen.</summary>
    protected void WindowAtTheTop() => Now.Add(Options(avoidsPlayer: false, position: ChatWindowPosition.Top));

    /// <summary>A question and up to four answers. Cancel gives the last one.</summary>
    protected void Ask(Figure? who, string english, string japanese, params (string English, string Japanese, Action? Then)[] answers)
    {
        Show(who ?? NOBODY, Face.Calm);
        if (answers.Length > Speech.LINES)
            throw new ArgumentException($"Too many answers: {english}");
        var beside = who is { Faces.Length: > 0 };
        Lines(Speech.Break(english, japanese, beside, answers.Length));
        Answers(answers, beside, byCancel: answers.Length);
    }

    /// <summary>Up to four answers to what was just said. Cancel gives none of them.</summary>
    protected void Choose(params (string English, string Japanese, Action? Then)[] answers)
    {
        Show(NOBODY, Face.Calm);
        Answers(answers, beside: false, byCancel: 0);
    }

    private void Answers((string English, string Japanese, Action? Then)[] answers, bool beside, int byCancel)
    {
        Now.Add(EventCode.ShowChoices, byCancel);
        for (var i = 0; i < answers.Length; i++)
        {
            Now.Add(EventCode.ShowChoiceOption, Speech.Answer(answers[i].English, answers[i].Japanese, beside), i);
            Branch(answers[i].Then);
        }
        Now.Add(EventCode.ShowChoiceEnd);
    }

    protected void If(Condition condition, Action then, Action? otherwise = null)
    {
        var tests = condition.ForBranches().ToArray();
        if (tests.Length > 1 && otherwise != null)
            throw new NotSupportedException("Only a single condition has an otherwise.");
        Test(0);

        void Test(int i)
        {
            Now.Add(EventCode.ConditionalBranch, tests[i]);
            Branch(i + 1 < tests.Length ? () => Test(i + 1) : then);
            if (otherwise != null)
            {
                Now.Add(EventCode.ElseBranch);
                Branch(otherwise);
            }
            Now.Add(EventCode.EndBranch);
        }
    }

    protected void Set(Switch flag, bool on = true)
    {
        Mentions.Switches.Add(flag.Id);
        Now.Add(EventCode.ControlSwitches, 0, flag.Id, 0, on ? 0 : 1);
    }

    protected void Set(Variable variable, Reading value) => Reckon(variable, 0, value);

    protected void Add(Variable variable, Reading value) => Reckon(variable, 1, value);

    protected void Subtract(Variable variable, Reading value) => Reckon(variable, 2, value);

    /// <summary>The script ends here.</summary>
    protected void Leave()
    {
        StepBack();
        Now.Add(EventCode.EndEventProcessing);
    }

    /// <summary>One of the game's own orders, as it stands: "/craft".</summary>
    protected void Do(string order)
    {
        if (!order.StartsWith('/'))
            throw new FormatException($"An order begins with a slash: {order}");
        Now.Add(EventCode.Comment, order);
    }

    /// <summary>Somebody may speak in it, and their face would stay.</summary>
    protected void Call(int commonEvent)
    {
        CallInSilence(commonEvent);
        _shownFace = "?";
    }

    private void CallInSilence(int commonEvent)
    {
        Mentions.CommonEvents.Add(commonEvent);
        Now.Add(EventCode.CallEvent, 0, commonEvent, 0);
    }

    /// <summary>The first page of another event of this map is played.</summary>
    protected void Call(Someone other) => Now.Add(EventCode.CallEvent, 1, other.Id, 1);

    private void Reckon(Variable variable, int operation, Reading value) =>
        Now.Add(EventCode.ControlVariables, 0, variable.Id, 0, operation, value.Kind, value.What, value.Detail);

    /// <summary>How the window lies. As a rule nobody has to listen from behind it.</summary>
    private static EventCommand Options(bool isTransparent = false, bool avoidsPlayer = true, ChatWindowPosition position = ChatWindowPosition.Bottom) =>
        new()
        {
            CommandCode = (int)EventCode.DisplayTextSettings,
            CommandParameters = [isTransparent ? 1 : 0, (int)position, avoidsPlayer ? 1 : 0, 1],
        };

    private void Branch(Action? part)
    {
        // Each way through begins with the face that is shown now, and nobody knows which one is left at the end.
        var face = _shownFace;
        Now.Inside(() => part?.Invoke());
        if (_shownFace != face)
            _shownFace = "?";
    }

    private void Show(Figure who, Face face)
    {
        if (HasWings && !Now.IsOffstage && Companions.Find(who) != null)
            Out(who);
        var hasFace = who.Faces.Length > 0;
        var number = hasFace ? who.FaceNumber(face) : 0;
        var shown = hasFace ? $"{who.Faces} {number}" : "";
        if (_shownFace == shown)
            return;
        _shownFace = shown;
        if (hasFace)
            Mentions.Pictures.Add("FaceSet/" + who.Faces);
        Now.Add(EventCode.ChangeFaceset, who.Faces, number, 0, 0);
    }

    private void Lines(string[] lines)
    {
        for (var i = 0; i < lines.Length; i++)
            Now.Add(i == 0 ? EventCode.ShowText : EventCode.ShowMessage_2, lines[i]);
    }
}
