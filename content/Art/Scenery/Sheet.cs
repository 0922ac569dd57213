namespace Vantoria.Content.Art.Scenery;

/// <summary>One painted layer of a place.</summary>
/// <param name="Hangs">Its position is relative to the upper edge of the screen.</param>
internal sealed record Sheet(Depth Depth, Canvas Canvas, bool Hangs = false);
