namespace Vantoria.Content.Art.Scenery;

/// <summary>One painted layer of a place.</summary>
/// <param name="Hangs">From the upper edge of the screen, however much it shows.</param>
internal sealed record Sheet(Depth Depth, Canvas Canvas, bool Hangs = false);
