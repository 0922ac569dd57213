using System.Text.Json.Nodes;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>Everyone whom a player may meet: the made-up people of the tables and the other accounts.</summary>
internal sealed class People(Realm realm)
{
    /// <summary>White tickets for taking a helper along.</summary>
    public const int PointsOfFriend = 10, PointsOfStranger = 5;

    const int FirstStage = 101;

    Table MadeUp => realm.World["people"];

    public bool IsMadeUp(int code) => MadeUp.Has(code);

    public IEnumerable<Profile> All =>
        MadeUp.Rows.Select(row => row.Int("friend_cd")).Concat(realm.Accounts.Players.Select(player => player.Code)).Select(code => Find(code)!);

    public Profile? Find(int code) =>
        IsMadeUp(code) ? Of(MadeUp[code]) : realm.Accounts.Players.FirstOrDefault(player => player.Code == code) is { Name.Length: > 0 } player ? Of(player) : null;

    public JsonArray Friends(Player player) =>
        Records.List(player.Friends.Where(friend => friend.Value.Accepted).Select(friend => Find(friend.Key)?.Friend()).Where(friend => friend != null));

    public Profile Of(Player player)
    {
        var (deck, (attack, hp)) = (player.Deck, realm.Status.Of(player));
        var job = realm.Status.JobOf(deck.Weapon);
        return new(player.Code, player.Name, player.Title, player.Level, player.Experience, job, player.SkillLevels.GetValueOrDefault(job, 1), attack, hp,
            player.LastSeen, player.Stages.Keys.LastOrDefault(), Worn(deck.Weapon), Worn(deck.Accessory), Worn(deck.Dress),
            Worn(deck.DressAccessories[0]), Worn(deck.DressAccessories[1]), Worn(deck.Pet), deck.Members);

        Worn Worn(int item) => player.Things.TryGetValue(item, out var thing) ? new(item, thing.Level, thing.Experience, thing.Mastered) : default;
    }

    Profile Of(Row person)
    {
        var (code, job) = (person.Int("friend_cd"), person.Int("job_id"));
        var (attack, hp) = realm.Status.Of(person);
        // Each played at another hour of the last day.
        var lastSeen = realm.Now.Date.AddHours(realm.Now.Hour - code % 24);
        return new(code, person.Text("user_name"), 0, person.Int("level"), 0, job, person.Int("skill_level"), attack, hp, lastSeen, FirstStage,
            Worn("weapon_id", "weapon_level"), Worn("acce_id", "acce_level"), Worn("princess_id", "princess_level"), default, default, Worn("chara_sup", "chara_sup_lv"),
            [.. Enumerable.Range(1, 4)]);

        Worn Worn(string item, string level) => new(person.Int(item), person.Int(level));
    }
}
