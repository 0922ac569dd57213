namespace Vantoria.Content;

/// <summary>What a scrolled list is made of; its rows go below the root.</summary>
internal sealed record ListParts(Panel Panel, SceneObject Root, BoxCollider DragArea, ScrollBar Bar);
