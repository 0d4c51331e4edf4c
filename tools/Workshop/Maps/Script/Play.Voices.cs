/*
 * Gives scenes one short call per speaker. Each method hands a fixed figure from Cast, the English
 * text, its Japanese counterpart and a face to Speak, which changes the portrait if needed and
 * then adds the broken lines to the script being written. Nothing is kept here: the script and the
 * face last shown belong to the play. So a voice may be used only after Begin and inside a scene
 * that Write runs; otherwise it throws. Speak is virtual, and an override changes how all these
 * voices behave.
 */
namespace Quillmere.Workshop.Maps;

// One voice for everyone who has a face.
internal abstract partial class Play
{
    /// <summary>
    /// The face is not carried over from the line before. Whoever speaks with another face and then
    /// without naming one is back to Calm, so a mood that lasts must be passed each time.
    /// </summary>
    protected void Duvo(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Duvo, english, japanese, face);
    protected void Aldric(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Aldric, english, japanese, face);
    protected void Mira(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Mira, english, japanese, face);
    protected void Corin(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Corin, english, japanese, face);

    protected void Ma(string english, string japanese, Face face = Face.Calm) => Speak(Cast.MaTully, english, japanese, face);
    /// <summary>
    /// The three Nash voices differ only in their figure. Show compares face sheet and number, not
    /// the speaker, so going from one to another sends a new portrait only where these differ.
    /// </summary>
    protected void Nash(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Nash, english, japanese, face);
    protected void GreyingNash(string english, string japanese, Face face = Face.Calm) => Speak(Cast.NashGreying, english, japanese, face);
    protected void OldNash(string english, string japanese, Face face = Face.Calm) => Speak(Cast.NashOld, english, japanese, face);
    protected void Pernel(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Pernel, english, japanese, face);
    protected void Baramon(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Baramon, english, japanese, face);
    protected void Sella(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Sella, english, japanese, face);
    protected void Wenzel(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Wenzel, english, japanese, face);
    protected void Bess(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Bess, english, japanese, face);

    /// <summary>
    /// These voices pass the figure as it is. For somebody asleep, Murmur takes the same figure,
    /// puts it through Cast.Asleep and shuts the eyes.
    /// </summary>
    protected void Gran(string english, string japanese, Face face = Face.Calm) => Speak(Cast.GranPell, english, japanese, face);
    protected void Quince(string english, string japanese, Face face = Face.Calm) => Speak(Cast.OldQuince, english, japanese, face);
    protected void Oswin(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Oswin, english, japanese, face);

    /// <summary>
    /// After a branch that ended on another face, the remembered one is "?", which matches no
    /// portrait. The next voice then sends its face again, even if it happens to be showing
    /// already.
    /// </summary>
    protected void Dorrick(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Dorrick, english, japanese, face);
    protected void Nib(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Nib, english, japanese, face);
    protected void Wick(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Wick, english, japanese, face);
    protected void Hobb(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Hobb, english, japanese, face);
    protected void Jory(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Jory, english, japanese, face);

    protected void Arger(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Arger, english, japanese, face);
    protected void Tilly(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Tilly, english, japanese, face);
    protected void Dot(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Dot, english, japanese, face);
    protected void Gisla(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Gisla, english, japanese, face);

    /// <summary>
    /// Two lines in a row with the same face add one ChangeFaceset and two texts. A text broken
    /// into three lines becomes one ShowText and two ShowMessage_2.
    /// </summary>
    protected void Lady(string english, string japanese, Face face = Face.Calm) => Speak(Cast.LadyHallow, english, japanese, face);
    protected void Crisp(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Crisp, english, japanese, face);
    protected void Ziam(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Ziam, english, japanese, face);
    protected void Brenna(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Brenna, english, japanese, face);

    protected void Tova(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Tova, english, japanese, face);
    protected void Brand(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Brand, english, japanese, face);
    protected void Anselm(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Anselm, english, japanese, face);
    protected void Gull(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Gull, english, japanese, face);

    protected void Maranda(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Maranda, english, japanese, face);

    protected void Octavia(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Octavia, english, japanese, face);
    protected void Whip(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Whip, english, japanese, face);
    protected void Aunt(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Aunt, english, japanese, face);
    /// <summary>
    /// A new voice needs a figure whose Faces is not empty. Without one the words would look like
    /// Text, with no portrait and no quotation marks; Say adds those.
    /// </summary>
    protected void Postmistress(string english, string japanese, Face face = Face.Calm) => Speak(Cast.Postmistress, english, japanese, face);
}
