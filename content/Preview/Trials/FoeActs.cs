using Vantoria.Content.World;
using Vantoria.Content.World.Tables;

namespace Vantoria.Content.Preview.Trials;

/// <summary>What an act did to a party in one place.</summary>
/// <param name="Struck">Members.</param>
/// <param name="Share">Of their hit points that it took from them on the average.</param>
/// <param name="Healed">Enemies.</param>
/// <param name="Effects">On members, and with a plus on the enemy.</param>
internal sealed record FoeDeed(int Struck, float Share, int Moved, int Healed, IReadOnlyCollection<string> Effects)
{
    public bool IsAny => Struck + Moved + Healed > 0;

    public override string ToString() => $"{Struck}" + (Struck > 0 ? $" {Share:0%}" : "") + (Moved > 0 ? $" moves{Moved}" : "")
        + (Healed > 0 ? $" heals{Healed}" : "") + (Effects.Count > 0 ? " " + string.Join(' ', Effects) : "");
}

/// <summary>Lists what each act of each enemy does to a party on either side of it, near and far.</summary>
internal static class FoeActs
{
    const int Stage = 402;

    /// <summary>Turns in which each enemy has shown all that it can do.</summary>
    const int Turns = 5;

    /// <summary>Seconds for which thrown things may still be on their way.</summary>
    const float Late = 1.5f;

    /// <summary>Share of its hit points that an enemy has left, so that it can also heal.</summary>
    const float Hurt = .7f;

    /// <summary>From the enemy, along the stage.</summary>
    static readonly float[] ways = [-2.5f, -6.5f, 2.5f, 6.5f];

    /// <summary>Between two members, and seconds until those who stood in somebody have hopped aside: amid the act they would be spared.</summary>
    const float Room = .6f, Settled = 1.2f;

    /// <param name="words">Names, or none for all; "rank5" for that rank of the stage, and a party that suits it.</param>
    public static int Run(string outFolder, string[] words)
    {
        var screen = Console.Out;
        var rank = Sparring.NumberOf(words, "rank");
        var names = Array.FindAll(words, word => !word.StartsWith("rank", StringComparison.Ordinal));
        screen.WriteLine("Struck members, and how much of their hit points an act takes on the average: left near, far; right near, far");
        foreach (var who in Enemies.All.Where(who => names.Length == 0 || names.Contains(who.Name.En)))
        {
            Console.SetOut(TextWriter.Null);
            var seen = Of(outFolder, who, who.Level1 + EnemyRows.LevelsPerRank * (rank - 1), rank: rank);
            Console.SetOut(screen);
            foreach (var (act, deeds) in seen)
                screen.WriteLine($"{who.Name.En,-26} {act,-12} {string.Join(" | ", deeds.Select(deed => $"{deed?.ToString() ?? "-",-18}"))}");
        }
        return 0;
    }

    /// <param name="level">Of the party.</param>
    /// <param name="hunted">Its level on the hunters' board; 0 for the one of the isles.</param>
    /// <returns>For each act what it does on the left, near and far, and on the right; null where it never came.</returns>
    public static SortedDictionary<string, FoeDeed?[]> Of(string outFolder, EnemyDef who, int level, int hunted = 0, int rank = 1)
    {
        using var ground = new BattleGround(outFolder, seed: Stage);
        var (test, stage) = (Objects.First<QorBattleTest3>()!, Stage);
        test.onlyEnemyId = who.Id;
        if (hunted > 0)
        {
            var hunt = Hunts.All.First(hunt => Array.Exists(hunt.Foes, foe => foe.Who == who));
            stage = hunt.Stage.Id;
            (test.SelectSubjugationEnemyID, test.SelectSubjugationEnemyLV, test.BattleFriendBonus) =
                (stage * 10 + Array.FindIndex(hunt.Foes, foe => foe.Who == who), hunted, 1);
        }
        var battle = ground.Begin(stage, level, hasHelper: false, rank);
        BlowPictures.UntilReady(battle);
        battle.stopAllBattleStateCoroutine();
        var seen = new SortedDictionary<string, FoeDeed?[]>();
        for (var i = 0; i < ways.Length; i++)
        {
            // Whoever is struck may also dodge, even twice.
            for (var turn = 0; turn < Turns || turn < 2 * Turns && seen.Values.Any(deeds => deeds[i]?.IsAny == false); turn++)
            {
                var (act, deed) = Play(battle, ways[i]);
                // Before its first turn an enemy only looks on.
                if (act == "")
                    continue;
                if (!seen.TryGetValue(act, out var deeds))
                    seen[act] = deeds = new FoeDeed?[ways.Length];
                if (deeds[i]?.IsAny != true)
                    deeds[i] = deed;
            }
        }
        return seen;
    }

    static (string Act, FoeDeed Deed) Play(QorBattleManager battle, float way)
    {
        var foe = battle.enemyUnits[0];
        var home = foe.Transform.Position;
        foreach (var (i, other) in battle.enemyUnits.Index())
        {
            other.hpPower = Hurt * other.GetMaxHp();
            if (i == 0)
                continue;
            other.SetAttackOrder(99);
            other.Transform.Position = home + new Vector3(0, 2.5f, 0);
        }
        var party = battle.playerUnits.FindAll(unit => unit.Object.Active);
        foreach (var (i, unit) in party.Index())
        {
            unit.hpPower = unit.GetMaxHp();
            unit.ResetAllSkillBuff(true);
            unit.SetNowMode(CharaMode.Standby);
            unit.GetAvatar()!.SetColliderLayer((int)Layer.Player);
            unit.Transform.Position = home with { Y = battle.princessUnit!.Transform.Position.Y } + new Vector3(0, .1f, way + Room * (i - 1.5f));
            unit.GetRigidbody()?.Stop();
        }
        for (var end = Time.Now + Settled; Time.Now < end;)
            BlowPictures.StepUnseen();
        var places = party.ConvertAll(unit => unit.Transform.Position);
        var before = battle.enemyUnits.ConvertAll(unit => unit.hpPower);
        SortedSet<string> effects = [];
        var act = "";
        var turn = battle.StartRoutine(battle.startEnemy2ndSkill());
        for (var (end, longest) = (float.MaxValue, Time.Now + 20); Time.Now < end && Time.Now < longest;)
        {
            BlowPictures.StepUnseen();
            if (act == "" && foe.GetSkillManager()?.nowSkillScr.Alive() is { } skill && foe.nowMode == CharaMode.SecondSkill)
                act = skill.Object.Name.Replace("(Clone)", "");
            if (turn is not { Done: false } && end == float.MaxValue)
                end = Time.Now + Late;
            foreach (var unit in party)
                foreach (var buff in unit.buffStatus)
                    effects.Add(buff.buffType.ToString());
            foreach (var buff in foe.buffStatus)
                effects.Add("+" + buff.buffType);
        }
        foe.Transform.Position = home;
        var struck = party.FindAll(unit => unit.hpPower < unit.GetMaxHp());
        var moved = party.Zip(places).Count(pair => MathF.Abs(pair.First.Transform.Position.Z - pair.Second.Z) > .8f);
        var healed = battle.enemyUnits.Zip(before).Count(pair => pair.First.hpPower > pair.Second);
        return (act, new(struck.Count, struck.Count > 0 ? 1 - struck.Average(unit => MathF.Max(unit.hpPower, 0) / unit.GetMaxHp()) : 0,
            moved, healed, effects));
    }
}
