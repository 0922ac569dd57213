namespace Vantoria.Content.Tests.Guests;

/// <summary>What guests from other isles do in battle, as a player sees it. A file for each family.</summary>
public sealed partial class GuestTests : TradeField;
