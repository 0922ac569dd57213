using System.Text.Json.Nodes;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>All people that a player may meet: the made-up people of the tables and the other accounts.</summary>
internal sealed class People(Realm realm)
{
    /// <summary>White tickets for taking a helper along.</summary>
    public const int PointsOfFriend = 10, PointsOfStranger = 5;

    /// <summary>Stage ids in the order in which players reach them.</summary>
    readonly int[] stages = [.. realm.World.Stages.Rows.Select(row => row.Int("stagedata_id"))
        .Where(id => id is >= Beginnings.FirstStage and < 10000).Order()];

    Table MadeUp => realm.World["people"];

    public bool IsMadeUp(int code) => MadeUp.Has(code);

    public IEnumerable<(int Code, int Level)> AllMadeUp => MadeUp.Rows.Select(person => (person.Int("friend_cd"), person.Int("level")));

    /// <summary>Leaves out accounts that haven't begun to play.</summary>
    public IEnumerable<(int Code, int Level)> All => AllMadeUp.Concat(Playing(realm.Accounts.Players));

    /// <summary>The player and his friends, in the order of <see cref="All"/>.</summary>
    public IEnumerable<(int Code, int Level)> Around(Player player) => AllMadeUp.Where(person => player.IsFriend(person.Code))
        .Concat(Playing(player.Friends.Keys.Where(player.IsFriend).Append(player.Code).Order().Select(realm.Accounts.Look).OfType<Player>()));

    static IEnumerable<(int Code, int Level)> Playing(IEnumerable<Player> players) =>
        players.Where(HasBegun).Select(player => (player.Code, player.Level));

    /// <summary>He has said his name and come in. Before that nobody knows when he was last seen.</summary>
    static bool HasBegun(Player player) => player is { Name: not "", Today: not 0 };

    public Profile? Find(int code)
    {
        if (IsMadeUp(code))
            return Of(MadeUp[code]);
        return realm.Accounts.Look(code) is { } player && HasBegun(player) ? Of(player) : null;
    }

    /// <summary>The helper offered on this stage only, as strong as a player of that level needs.</summary>
    public Profile? OfferedOn(int stage, int level)
    {
        var job = realm.World["stage_helpers"][stage].Int("job_id");
        var levels = realm.World["mst_helper_sp"].Rows.Where(row => job > 0 && row.Int("job_id") == job).ToList();
        return levels.Count == 0 ? null : Of(levels[levels.FindIndex(row => row.Int("level") >= level) is >= 0 and var fitting ? fitting : ^1]);
    }

    public JsonArray Friends(Player player) =>
        Records.List(player.Friends.Keys.Where(player.IsFriend).Select(Find).OfType<Profile>().Select(friend => friend.Friend()));

    public Profile Of(Player player)
    {
        var (deck, (attack, hp)) = (player.Deck, realm.Status.Of(player));
        var job = realm.Status.JobOf(deck.Weapon);
        var skill = player.SkillLevels.GetValueOrDefault(job, 1);
        return new(player.Code, player.Name, player.Title, player.Level, player.Experience, job, skill, attack, hp,
            // By the clock of the one who reads it.
            player.LastSeen.AddSeconds((realm.Reader ?? player).TimeZone - player.TimeZone),
            player.Stages.Keys.LastOrDefault(), Worn(deck.Weapon), Worn(deck.Accessory), Worn(deck.Dress),
            Worn(deck.DressAccessories[0]), Worn(deck.DressAccessories[1]), Worn(deck.Pet), deck.Members);

        Worn Worn(int item) => player.Things.TryGetValue(item, out var thing) ? new(item, thing.Level, thing.Experience, thing.Mastered) : default;
    }

    Profile Of(Row person)
    {
        var (code, job) = (person.Int("friend_cd"), person.Int("job_id"));
        var (attack, hp) = realm.Status.Of(person);
        // Each played at another hour of the last day.
        var lastSeen = realm.Now.Date.AddHours(realm.Now.Hour - code % 24);
        return new(code, person.Text("name_" + World.CodeOf(realm.Reader?.Language ?? 0)), person.Int("title_name_id"), person.Int("level"), 0, job,
            person.Int("skill_level"), attack, hp,
            lastSeen, stages[Math.Min(person.Int("level") * stages.Length / 100, stages.Length - 1)],
            Worn("weapon_id", "weapon_level"), Worn("acce_id", "acce_level"), Worn("princess_id", "princess_level"),
            Worn("chara_p_acc1", "chara_p_acc1_lv"), Worn("chara_p_acc2", "chara_p_acc2_lv"), Worn("chara_sup", "chara_sup_lv"),
            [.. Enumerable.Range(1, 4).Select(place => person.Int($"party_{place}"))]);

        Worn Worn(string item, string level) => new(person.Int(item), person.Int(level));
    }
}
