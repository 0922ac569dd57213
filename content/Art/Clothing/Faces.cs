/*
 * Keeps ready-made FaceLook values, which Guests hands to As and Whole as the face of a companion.
 * Each one is shared, Merry for example by Figgy and Damson, so a change here shows on everyone
 * who wears it.
 */
namespace Vantoria.Content.Art.Clothing;

/// <summary>Tempers, to be varied with a word.</summary>
internal static class Faces
{
    public static readonly FaceLook Merry = new(0x8A4A22, Eyes: Eyes.Happy, Mouth: Mouth.Open, Tilt: 4);
    public static readonly FaceLook Bright = new(0x4A7AB0, Eyes: Eyes.Bead, Mouth: Mouth.Smile, Tilt: 5);
    public static readonly FaceLook Bold = new(0x9A5A2A, Eyes: Eyes.Bead, Mouth: Mouth.Grin, Tilt: -9);
    public static readonly FaceLook Sleepy = new(0x6A6AA0, Eyes: Eyes.Sleepy, Mouth: Mouth.Round, Tilt: 5);
    public static readonly FaceLook Sly = new(0x6A8A3A, Eyes: Eyes.Sleepy, Mouth: Mouth.Smirk, Tilt: -4);
    public static readonly FaceLook Amazed = new(0x4A8A8A, Eyes: Eyes.Felt, Mouth: Mouth.Round, Tilt: 9);
    public static readonly FaceLook Winking = new(0x9A4A2A, Eyes: Eyes.Wink, Mouth: Mouth.Grin, Tilt: 5);
    /// <summary>
    /// Alone among these, Stern sets its own BrowWidth; the others leave it at the default of
    /// FaceLook.
    /// </summary>
    public static readonly FaceLook Stern = new(0x5A5A6A, Eyes: Eyes.Bead, Mouth: Mouth.Flat, Tilt: -8, BrowWidth: .06f);
    public static readonly FaceLook Dreamy = new(0x8A6AB8, Eyes: Eyes.Closed, Mouth: Mouth.Smile, Tilt: 6);
    public static readonly FaceLook Shy = new(0x6A4A2A, Eyes: Eyes.Felt, Mouth: Mouth.Smile, Tilt: 8, Gaze: .3f);
}
