namespace Quillmere;

public enum WindowCorner
{
    /// <summary>The ornate one.</summary>
    Ririzozuv = 0,
    Plain = 1,

    /// <summary>Joins the edge to the window beside it.</summary>
    HorizontalJoint = 2,

    /// <summary>Joins the edge to the window above or below it.</summary>
    VerticalJoint = 3,
}
