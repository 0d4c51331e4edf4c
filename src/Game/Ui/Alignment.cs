/*
 * Sides for placing things, with zero as the default for neither side.
 */
namespace Quillmere;

public enum HorizontalAlignment { None = 0, Left = 1, Right = 2 }

public enum VerticalAlignment { None = 0, Top = 1, Bottom = 2 }
