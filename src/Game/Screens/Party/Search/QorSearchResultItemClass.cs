namespace Vantoria.Game.Screens.Party.Search;

/// <summary>One find of a pet.</summary>
/// <param name="auxiliary">Found because of the aid.</param>
/// <param name="isNew">The player gets it for the first time.</param>
internal sealed record QorSearchResultItemClass(int itemId, bool auxiliary, bool isNew);
