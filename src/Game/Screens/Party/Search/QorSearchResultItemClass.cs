namespace Vantoria.Game.Screens.Party.Search;

/// <summary>Something that a pet has found.</summary>
/// <param name="auxiliary">It would not have been found without the aid.</param>
/// <param name="isNew">The player never had it before.</param>
internal sealed record QorSearchResultItemClass(int itemId, bool auxiliary, bool isNew);
