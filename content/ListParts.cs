namespace Vantoria.Content;

/// <summary>Parts of a scrolled list; its rows are added below the root.</summary>
internal sealed record ListParts(Panel Panel, SceneObject Root, BoxCollider DragArea, ScrollBar Bar);
