namespace Vantoria.Server.Players;

/// <summary>
/// The records of the player whose server this is. Only his device knows their login ids; when it has lost them with its settings, or the
/// players' file has come to another device, his records get the ids that he has now. Guests' accounts keep theirs.
/// </summary>
internal static class OwnRecords
{
    const int Slots = 3;

    /// <summary>Notes that the owner has the record in this slot, in the place of any other.</summary>
    public static void Note(Accounts accounts, Player player, int slot)
    {
        foreach (var other in accounts.Players.Where(other => other.Slot == slot && other != player).ToList())
            accounts.Find(other.Code)!.Player.Slot = 0;
        player.Slot = slot;
    }

    /// <param name="logins">The owner's login ids, by slot.</param>
    public static void Match(Accounts accounts, IReadOnlyList<string> logins)
    {
        var known = logins.Select(accounts.Find).ToList();
        SortOlder(accounts, isNoneKnown: known.TrueForAll(account => account == null));
        for (var slot = 1; slot <= Slots; slot++)
            if (known[slot - 1] is { } account)
                Note(accounts, account.Player, slot);
        for (var slot = 1; slot <= Slots; slot++)
            if (logins[slot - 1] is not "" and var login && accounts.Find(login) == null
                && accounts.Players.FirstOrDefault(player => player.Slot == slot) is { } lost)
                accounts.ChangeLogin(accounts.Find(lost.Code)!, login);
    }

    /// <summary>
    /// Accounts of earlier versions, which noted no slots. When the owner's device knows none of the file, those played last are taken for his,
    /// in the order in which they were begun.
    /// </summary>
    static void SortOlder(Accounts accounts, bool isNoneKnown)
    {
        var older = accounts.Players.Where(player => player.Slot == null).OrderByDescending(player => (player.LastSeen, player.Code))
            .Select(player => player.Code).ToList();
        var own = isNoneKnown && !accounts.Players.Any(player => player.Slot > 0) ? older.Take(Slots).Order().ToList() : [];
        foreach (var code in older)
            accounts.Find(code)!.Player.Slot = own.IndexOf(code) + 1;
    }
}
