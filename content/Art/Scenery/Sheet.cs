namespace Vantoria.Content.Art.Scenery;

/// <summary>One painted layer of a place.</summary>
/// <param name="Hangs">Its position is relative to the upper edge of the screen.</param>
/// <param name="HiddenUpTo">Below this height nearer layers cover it along the whole place, however far they drift against each other.</param>
internal sealed record Sheet(Depth Depth, Canvas Canvas, bool Hangs = false, float HiddenUpTo = float.NegativeInfinity);
