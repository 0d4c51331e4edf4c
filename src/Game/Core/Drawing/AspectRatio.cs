/*
 * Names the screen ratios; Automatic lets ForceAspectRatio choose by display size.
 */
namespace Quillmere;

public enum AspectRatio { Ratio4x3 = 0, Ratio16x9 = 1, Ratio16x10 = 2, Automatic = 3 }
