namespace Vantoria.Game.Screens.Collection;

/// <summary>The things of one kind.</summary>
/// <param name="Key">Pages stand in its order.</param>
/// <param name="Title">Text of its name.</param>
internal sealed record CollectionPage(int Key, int Title, List<QorCollectionObjectInfo> Things);
