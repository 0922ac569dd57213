using Vantoria.Server.Players;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Actions;

/// <summary>Automatic letters: friend requests of neighbours, and letters of the bell-wardens at certain levels.</summary>
internal sealed class Neighbours(Realm realm)
{
    /// <summary>Players with so many friends get no more requests from neighbours.</summary>
    const int Company = 12;

    static readonly TimeSpan timeBetweenRequests = TimeSpan.FromDays(2);

    readonly People people = new(realm);

    World World => realm.World;

    public void Settle(Player player)
    {
        Congratulate(player);
        // On the first day the isles are new enough.
        if (player.LastNeighbour == default)
            player.LastNeighbour = realm.Now;
        if (realm.Now - player.LastNeighbour < timeBetweenRequests || player.Friends.Count >= Company)
            return;
        player.LastNeighbour = realm.Now;
        foreach (var code in Near(player).Take(1))
            Ask(player, code);
    }

    /// <summary>Gives an advanced account neighbours: some have written, some have sent presents, and others ask to become friends.</summary>
    public void MoveIn(Player player)
    {
        const int givers = 2, askers = 2;
        var near = Near(player).ToList();
        for (var i = 0; i < Company && i < near.Count; i++)
            player.Friends[near[i]] = new Friendship
            {
                Since = realm.Now.AddDays(-30), Accepted = true,
                // Letters of every third one have come by now.
                LastLetter = i % 3 == 0 ? realm.Now - Friends.TimeBetweenLetters - TimeSpan.FromHours(5 + 3 * i) : realm.Now.AddDays(-i % 7),
            };
        var gifts = World["mail"].Rows.Select(row => row.Int("item_id")).Where(item => item != 0).Take(givers).ToList();
        for (var i = 0; i < gifts.Count && i < near.Count; i++)
            Letters.Send(realm, player, Friends.Gift(near[i], gifts[i]));
        foreach (var code in near.Skip(Company).Take(askers))
            Ask(player, code);
        // Letters for earlier levels count as read.
        (player.LastNeighbour, player.MailLevel) = (realm.Now, player.Level / 2);
    }

    void Congratulate(Player player)
    {
        foreach (var row in World["mail"].Rows.Where(row => row.Int("level") > player.MailLevel && row.Int("level") <= player.Level))
            Letters.Send(realm, player, new Letter
            {
                Kind = row.Int("item_id") == 0 ? LetterKind.Notice : LetterKind.GiftOfMakers,
                Title = row.Int("item_id") == 0 ? Letters.MessageTitle : Letters.GiftTitle,
                Item = row.Int("item_id"),
                Message = Notices.InLanguage(player, row),
            });
        player.MailLevel = Math.Max(player.MailLevel, player.Level);
    }

    void Ask(Player player, int code) => Letters.Send(realm, player, Friends.RequestOf(code));

    /// <summary>Made-up people near the player's level who are neither friends nor have asked for it.</summary>
    IEnumerable<int> Near(Player player) => people.AllMadeUp
        .Where(person => !player.Friends.ContainsKey(person.Code)
            && !player.Letters.Exists(letter => letter.Kind == LetterKind.FriendRequest && letter.From == person.Code))
        .OrderBy(person => Math.Abs(person.Level - player.Level)).ThenBy(person => person.Code).Select(person => person.Code);
}
