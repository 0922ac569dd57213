namespace Vantoria.Content.Art.Scenery;

/// <summary>One painted layer of a place.</summary>
internal sealed record Sheet(Depth Depth, Canvas Canvas);
