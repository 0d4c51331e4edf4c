/*
 * Holds the translated prophecy in six parts that tell one story, from the failed spell to the
 * plan for the sunstone. The numbers give the reading order, and later parts lean on earlier ones:
 * the artifacts to be gathered in part 5 are explained in part 4.
 */
namespace Quillmere;

/// <summary>The prophecy in the paintings, once it can be read.</summary>
public static class VampireProphecyText
{
    public const string TranslatedProphecyPart1 = "It began as a quest for immortality; a spell to make us gods.";
    /// <summary>
    /// The blank that ends the first piece parts "We won." from "But", as the pieces are joined
    /// without one; part 4 is built the same way.
    /// </summary>
    public const string TranslatedProphecyPart2 = "But the magic failed. We became vampires instead. We went to war with the elves. We won. "
        + "But in their death, they turned themselves to stone and sealed away the sunstone.";
    public const string TranslatedProphecyPart3 = "We have withered since then. But there is a way to break our curse. There is a way to make us whole.";
    public const string TranslatedProphecyPart4 = "In time, I realized the answer. The sunstone was sealed with the Artifacts of Power. "
        + "They are enchanted with sunlight and we cannot touch them. We must find a human thrall.";
    public const string TranslatedProphecyPart5 = "We will gather the artifacts. The way to the sunstone will be opened.";
    public const string TranslatedProphecyPart6 = "We will gain its power once more. We will become what we were meant to be.";
}
