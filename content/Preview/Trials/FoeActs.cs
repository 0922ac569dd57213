using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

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

    /// <param name="names">Empty for all.</param>
    public static int Run(string outFolder, string[] names)
    {
        var screen = Console.Out;
        screen.WriteLine("Struck members, and how much of their hit points an act takes on the average: left near, far; right near, far");
        foreach (var who in Enemies.All.Where(who => names.Length == 0 || names.Contains(who.Name.En)))
        {
            Console.SetOut(TextWriter.Null);
            using var ground = new BattleGround(outFolder, seed: Stage);
            Objects.First<QorBattleTest3>()!.onlyEnemyId = who.Id;
            var battle = ground.Begin(Stage, who.Level1, hasHelper: false);
            BlowPictures.UntilReady(battle);
            battle.stopAllBattleStateCoroutine();
            var seen = new SortedDictionary<string, string[]>();
            for (var i = 0; i < ways.Length; i++)
            {
                for (var turn = 0; turn < Turns; turn++)
                {
                    var (act, effect) = Play(battle, ways[i]);
                    // Before its first turn an enemy only looks on.
                    if (act == "")
                        continue;
                    if (!seen.TryGetValue(act, out var cells))
                        seen[act] = cells = [.. Enumerable.Repeat("-", ways.Length)];
                    if (cells[i] is "-" or "0")
                        cells[i] = effect;
                }
            }
            Console.SetOut(screen);
            foreach (var (act, cells) in seen)
                screen.WriteLine($"{who.Name.En,-26} {act,-12} {string.Join(" | ", cells.Select(cell => $"{cell,-18}"))}");
        }
        return 0;
    }

    static (string Act, string Effect) Play(QorBattleManager battle, float way)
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
            unit.Transform.Position = home with { Y = battle.princessUnit!.Transform.Position.Y } + new Vector3(0, .1f, way + .3f * (i - 1.5f));
            unit.GetRigidbody()?.Stop();
        }
        for (var end = Time.Now + .4f; Time.Now < end;)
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
        var effect = $"{struck.Count}" + (struck.Count > 0 ? $" {1 - struck.Average(unit => MathF.Max(unit.hpPower, 0) / unit.GetMaxHp()):0%}" : "")
            + (moved > 0 ? $" moves{moved}" : "") + (healed > 0 ? $" heals{healed}" : "") + (effects.Count > 0 ? " " + string.Join(' ', effects) : "");
        return (act, effect);
    }
}
