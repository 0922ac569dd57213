using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// Measures each companion's damage to a group of enemies with one tap and one later turn, from both sides, in relation to the median of the same
/// rarity: a stage should need about the same number of shots with any companion.
/// </summary>
internal static class SkillPower
{
    /// <summary>The Hush there are many, and strong enough for a whole party.</summary>
    const int Stage = 307, PartySize = 4;

    /// <summary>
    /// Rounds in which each skill is measured on either side of the enemies: at least so many, and more while the mean may still be off by that
    /// share.
    /// </summary>
    const int FewRounds = 2, ManyRounds = 16;
    const float Unsure = .08f;

    /// <summary>Distance from the nearest enemy.</summary>
    const float Distance = 2.4f;

    /// <summary>Seconds until a skill has ended. Skills with a choice take longer, and need a pause afterwards.</summary>
    const float Usual = 4, Longest = 15, Rest = 1.5f;

    /// <summary>Seconds in which a companion turns round.</summary>
    const float Turning = .4f;

    /// <summary>Of the median. Healers strike less.</summary>
    const float Least = .85f, Most = 1.3f, LeastOfHealers = .6f, MostOfHealers = .7f;

    /// <summary>Of its boss: shares of it are worth as much as there, and no unit falls at one blow.</summary>
    static readonly float health = Enemies.LockKeepersCoat.Hp1 * Balance.HardnessOf(Enemies.LockKeepersCoat).Health;

    /// <param name="names">Empty for all.</param>
    public static int Run(string outFolder, string[] names)
    {
        var units = Array.FindAll(Units.All, unit => names.Length == 0 || names.Contains(unit.Name.En));
        var screen = Console.Out;
        List<(UnitDef Who, float Taken)> all = [];
        screen.WriteLine("companion              stars   tap from the left, right    turn, right   pattern");
        foreach (var party in units.Chunk(PartySize))
        {
            Console.SetOut(TextWriter.Null);
            using var ground = new BattleGround(outFolder, Stage);
            BattleGround.SetParty([.. party.Select(unit => unit.Job)]);
            var battle = ground.Begin(Stage, BattleGround.LevelFor(Stage), hasHelper: false);
            BlowPictures.UntilReady(battle);
            Console.SetOut(screen);
            var places = battle.enemyUnits.ConvertAll(foe => foe.Transform.Position);
            foreach (var who in party)
            {
                var unit = (QorPlayerBattleController2)battle.playerUnits.First(unit => unit.GetJob() == who.Job);
                var home = unit.Transform.Position;
                // From the left and from the right. Some are out after their skill: what they did before counts.
                List<float>[] taps = [[], []], turns = [[], []];
                for (var round = 0; round < FewRounds || round < ManyRounds && IsUnsure(taps, turns); round++)
                {
                    for (var side = 0; side < 2; side++)
                    {
                        Rand.Seed(round);
                        if (unit.Object.Active)
                            taps[side].Add(Taken(battle, places, unit, isTap: true, isFromRight: side > 0));
                        if (unit.Object.Active)
                            turns[side].Add(Taken(battle, places, unit, isTap: false, isFromRight: side > 0));
                    }
                }
                unit.Transform.Position = home;
                all.Add((who, Mean([.. taps[0], .. taps[1]]) + Mean([.. turns[0], .. turns[1]])));
                screen.WriteLine($"{who.Name.En,-22} {who.Rank + 1,5} {Mean(taps[0]),19:0} {Mean(taps[1]),6:0} "
                    + $"{Mean(turns[0]),7:0} {Mean(turns[1]),6:0}   {who.Pattern}");
            }
        }
        foreach (var rarity in all.GroupBy(one => one.Who.Rank).OrderBy(rarity => rarity.Key))
        {
            var middle = rarity.Select(one => one.Taken).Order().ElementAt(rarity.Count() / 2);
            screen.WriteLine($"{rarity.Key + 1} stars: the middle of {rarity.Count()} is {middle:0}. Too far from it are:");
            foreach (var (who, taken) in rarity.OrderBy(one => one.Taken))
            {
                var (least, most) = who.Pattern == SkillPattern.Heal ? (LeastOfHealers, MostOfHealers) : (Least, Most);
                if (taken < least * middle || taken > most * middle)
                    screen.WriteLine($"  {who.Name.En,-22} {taken / middle:0%}");
            }
        }
        return 0;

        static float Mean(List<float> taken) => taken.DefaultIfEmpty(0).Average();

        static bool IsUnsure(params IEnumerable<List<float>[]> skills) =>
            skills.SelectMany(sides => sides).Sum(Error) > Unsure * skills.SelectMany(sides => sides).Sum(Mean);

        static float Error(List<float> taken) =>
            taken.Count < 2 ? 0 : MathF.Sqrt(taken.Sum(one => (one - Mean(taken)) * (one - Mean(taken))) / (taken.Count - 1) / taken.Count);
    }

    static float Taken(QorBattleManager battle, List<Vector3> places, QorPlayerBattleController2 unit, bool isTap, bool isFromRight)
    {
        foreach (var (foe, place) in battle.enemyUnits.Zip(places))
        {
            foe.Transform.Position = place;
            foe.AddFeature(UnitFeature.InvalidInstantDeath);
            // Units don't fall: the next skill needs them, too.
            foe.hpMaxPower = health;
            ((QorEnemyBattleController2)foe).bossEnemy = true;
            foe.hpPower = foe.GetMaxHp();
        }
        unit.Transform.Position = isFromRight ? places.MaxBy(place => place.Z) + new Vector3(0, 0, Distance)
            : places.MinBy(place => place.Z) - new Vector3(0, 0, Distance);
        // As in a battle: nobody jumps out of the picture.
        battle.battleCameraScr.Alive()?.SetAutoCameraToAllCharacter(.1f, null, 3, false, false, Qor2DCameraController.EndLimitMode.None, true);
        // Flights lead to the right, also past the last foe; whoever stands turns to the foes.
        unit.SetDir(new(0, 0, 1));
        unit.FixedLeftRightDirection();
        unit.SearchingTarget();
        unit.SetNowMode(isTap ? CharaMode.Shot : CharaMode.Standby);
        if (!isTap)
        {
            unit.ResetDirLockTime();
            for (var turned = Time.Now + Turning; Time.Now < turned;)
                BlowPictures.StepUnseen();
        }
        unit.SetNowMode(isTap ? CharaMode.TapSkill : CharaMode.SecondSkill);
        if (isTap)
            unit.GoTapSkill();
        else
            unit.GoNormalSkill();
        float taken = 0;
        var (latest, end) = (Time.Now + Longest, Time.Now + Usual);
        while (Time.Now < end)
        {
            BlowPictures.StepUnseen();
            if (unit.IsTapSkillInterval() && Time.Now < latest)
                end = MathF.Max(end, Time.Now + Rest);
            foreach (var foe in battle.enemyUnits)
            {
                taken += foe.GetMaxHp() - foe.hpPower;
                foe.hpPower = foe.GetMaxHp();
            }
        }
        if (unit.Object.Active)
        {
            unit.SetNowMode(CharaMode.Standby);
            // Until his next turn the others have theirs, and what he has called fades meanwhile.
            for (var turn = 0; turn < PartySize; turn++)
                unit.NotifyTurnEnd();
        }
        return taken;
    }
}
