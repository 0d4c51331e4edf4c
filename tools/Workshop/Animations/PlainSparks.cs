/*
 * Makes a simple film for each effect in a fixed list: a shrinking golden spark and a sound, both
 * set to the moment the effect lands. Films draws the spark once and then pairs it with one entry
 * after another. All timing comes from the effect's own Lands, so the list is the only place to
 * edit when an effect is added or dropped.
 */
using Quillmere.Workshop.Data;
using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Animations;

/// <summary>Whatever has no picture of its own yet keeps its time with a spark.</summary>
internal static class PlainSparks
{
    /// <summary>
    /// Sorted by the first number, and no first number occurs twice. Keep it so: Films makes one
    /// film per entry and doesn't look for doubles.
    /// </summary>
    private static readonly Effect[] _all =
    [
        new(16, 51), new(17, 12), new(18, 6), new(19, 14), new(20, 10), new(22, 16), new(23, 20), new(46, 40),
        new(47, 30), new(48, 34), new(49, 30, true), new(50, 12), new(52, 10), new(54, 18), new(55, 0), new(70, 49),
        new(75, 20, true), new(76, 20), new(77, 40), new(78, 20), new(79, 25), new(80, 42), new(81, 39, true), new(82, 30, true),
        new(98, 47), new(99, 20), new(100, 14), new(101, 24), new(103, 14), new(104, 14), new(105, 40, true), new(106, 12),
        new(107, 23), new(110, 0), new(111, 0), new(112, 12), new(113, 12), new(114, 12), new(115, 16), new(116, 12),
        new(117, 12), new(118, 18), new(119, 3), new(120, 3), new(121, 12), new(122, 10), new(123, 12), new(124, 0),
        new(125, 13, true), new(126, 0, true), new(127, 12), new(128, 12), new(131, 4), new(132, 25), new(134, 36), new(136, 22),
        new(138, 12), new(141, 4), new(142, 7), new(143, 7), new(151, 5), new(202, 5), new(206, 11), new(207, 30),
        new(216, 10), new(218, 5, true), new(219, 14), new(225, 13), new(232, 20, true), new(233, 74, true), new(238, 25), new(243, 40, true),
        new(244, 20), new(246, 34, true), new(258, 3), new(268, 3, true), new(269, 7), new(275, 23), new(277, 23), new(278, 23),
        new(281, 12), new(508, 34), new(516, 34), new(522, 34), new(525, 34, true), new(528, 0), new(542, 45), new(602, 3),
        new(603, 3), new(604, 20), new(608, 20), new(609, 0), new(611, 5, true), new(614, 15, true), new(619, 0, true), new(621, 40),
        new(622, 0, true), new(623, 1), new(624, 0, true), new(625, 0), new(626, 0), new(627, 0), new(628, 1), new(629, 40, true),
        new(630, 12), new(631, 5), new(632, 1, true), new(633, 3), new(634, 15), new(638, 15), new(639, 15), new(640, 15),
        new(641, 15), new(642, 15), new(643, 15), new(644, 15), new(645, 15), new(646, 15), new(647, 15), new(648, 15),
        new(649, 5), new(650, 18, true), new(652, 15), new(653, 3), new(654, 0, true), new(655, 34, true), new(656, 34, true), new(657, 40, true),
        new(658, 3, true), new(659, 1, true), new(660, 12), new(661, 3, true), new(662, 4), new(663, 13), new(664, 3), new(665, 3),
        new(666, 4), new(667, 3), new(668, 3), new(670, 0, true), new(671, 0), new(672, 0), new(673, 3, true), new(675, 0),
        new(678, 12), new(679, 7), new(680, 3), new(681, 22), new(682, 22), new(683, 25, true), new(764, 56), new(766, 0),
        new(768, 0), new(770, 0), new(776, 0), new(782, 0),
    ];

    /// <summary>
    /// The spark is drawn as soon as this is called, but the films are made only while the result
    /// is walked through, and made anew on each walk. Store them in a list if the same films are
    /// needed twice. All films get the same five canvases, so drawing into one of these would show
    /// in all.
    /// </summary>
    public static IEnumerable<Film> Films()
    {
        // Two thin ovals cross at the middle. Their long radius goes 14, 12, 10, 8, 6 while the
        // short one stays 2, so the star shrinks but keeps its thickness. The largest reaches from
        // 2 to 30 and so stays within the 32 cells. At two frames for each picture the spark lasts
        // ten frames.
        Canvas[] spark = [.. Enumerable.Range(0, 5).Select(i => new Canvas(32, 32).Oval(16, 16, 14 - 2 * i, 2, "gold6").Oval(16, 16, 2, 14 - 2 * i, "gold6"))];
        return _all.Select(effect => new Film(effect, "Spark").Play(spark, effect.Lands, each: 2).Sound(effect.Lands, "hit"));
    }
}
