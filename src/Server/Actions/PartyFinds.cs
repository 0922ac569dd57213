using Vantoria.Server.Players;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Actions;

/// <summary>
/// Additional boxes that a party finds: through members with such a skill, dresses and pets. The client announces them from the same tables, so every
/// announced box must exist.
/// </summary>
/// <param name="box">Draws the content of a box by its kind.</param>
internal sealed class PartyFinds(Realm realm, Func<int, int, int> box)
{
    // Bonuses of members, with the client's ids.
    const int MorePowder = 120, MorePlatinum = 132, MoreJewels = 133, MoreRags = 134, MorePlatinumOfGardens = 139, DoubleThieves = 142,
        MoreGold = 144, SecondThief = 145, SureThief = 151;

    const int SilverBox = 6;

    /// <summary>Effects of clothes and pets, with their numbers among the second ones.</summary>
    static readonly (int Main, int Second, int Box)[] worn = [(12, 12, BattlePlans.WoodenBox), (13, 13, SilverBox), (4, 5, BattlePlans.GoldenBox)];

    World World => realm.World;

    /// <param name="battle">The battle with its waves already planned.</param>
    public void Add(Battle battle, Team party)
    {
        (battle.HasDoubleThieves, battle.SecondThieves) = (Count(DoubleThieves) > 0, Count(SecondThief));
        battle.MorePlatinum = Guarded(battle) is > 0 and var guarded
            ? Same(guarded, Count(MorePowder) + Count(MorePlatinum) + Count(MorePlatinumOfGardens)) : [];
        // Enemies never fall there, and the client announces no boxes.
        if (battle.Type == BattleKind.DamageTrial)
            return;
        battle.SureThieves = [.. Enumerable.Range(0, Count(SureThief)).Select(_ => box(battle.Stage, BattlePlans.GoldenBox))];

        if (battle.Waves.Take(battle.OrdinaryWaves).Reverse().Select(wave => wave.Foes.MaxBy(foe => foe.DeathDrops))
            .FirstOrDefault(foe => foe != null) is not { } keeper)
            return;
        // Of those who can be hunted only one comes.
        var foes = new HuntersBoard(realm).Has(battle.Stage) ? [keeper] : battle.Waves.SelectMany(wave => wave.Foes);
        var boxes = foes.SelectMany(foe => foe.Drops.Take(BattlePlans.OrdinaryDrops))
            .Where(drop => BattlePlans.Split(drop).Kind is >= BattlePlans.WoodenBox and <= BattlePlans.GoldenBox).ToList();
        // Some visiting stages hold jewels or rags for all players. Members who find more bring the same item again.
        battle.MoreJewels = Hide(BattlePlans.JewelBox, Count(MoreJewels));
        battle.MoreRags = Hide(BattlePlans.RagBag, Count(MoreRags));
        Leave(BattlePlans.JewelBox, Chance(Percent("mst_extra_jewel_buff")));
        foreach (var (main, second, kind) in worn)
            Leave(kind, party.Effect(main, second));
        // Two members with this skill find no more than one.
        Leave(BattlePlans.GoldenBox, Math.Min(Count(MoreGold), 1));
        var materials = Percent("mst_extra_material_buff");
        foreach (var drop in boxes)
            for (var i = Chance(materials); i > 0; i--)
                keeper.Leave(drop);

        int Count(int find) => World["buffabilitydataarea"].Rows.Where(row => row.Int("bufftypeid") == find
            && row.Text("areaids").Split('$').Contains($"{battle.Stage / 100}"))
            .Sum(row => party.Fighters.Count(fighter => Brings(fighter, row)));

        int Percent(string table) =>
            party.Fighters.Sum(fighter => World[table][fighter.Job * 100 + fighter.Copies].Int($"skill_lv{fighter.SkillLevel}"));

        int[] Hide(int kind, int more)
        {
            var hidden = box(battle.Stage, kind);
            if (hidden > 0)
                keeper.Leave(BattlePlans.Join(kind, hidden));
            else
                Leave(kind, more);
            return hidden > 0 ? Same(hidden, more) : [];
        }

        void Leave(int kind, int count)
        {
            for (; count > 0; count--)
                if ((box(battle.Stage, kind) is > 0 and var own ? own : box(0, kind)) is > 0 and var item)
                    keeper.Leave(BattlePlans.Join(kind, item));
        }
    }

    static bool Brings(Fighter fighter, Row find) => fighter.Job == find.Int("jobid") && fighter.Copies >= find.Int("copies")
        && (find.Int("trade") == 0 || fighter.IsTrade)
        && find.Int("weapon") is var weapon && (weapon == 0 || weapon == fighter.Weapon);

    static int[] Same(int item, int count) => [.. Enumerable.Repeat(item, count)];

    /// <summary>The item in the extra boss's platinum box.</summary>
    static int Guarded(Battle battle) => battle.HasExtra
        ? battle.Waves[^1].Foes.SelectMany(foe => foe.Drops).Select(BattlePlans.Split)
            .LastOrDefault(drop => drop.Kind == BattlePlans.PlatinumBox).Item : 0;

    /// <summary>Number of finds for a chance, which may exceed 100 percent.</summary>
    int Chance(int percent) => percent / 100 + (realm.Dice.Next(100) < percent % 100 ? 1 : 0);
}
