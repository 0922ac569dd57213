using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// How much each companion takes from a crowd with one tap and one later turn, beside what Tam takes: a stage should need about as many throws
/// whoever comes along.
/// </summary>
internal static class SkillPower
{
    /// <summary>The Hush there are many, and strong enough for a whole party.</summary>
    const int Stage = 307, PartySize = 4;

    /// <summary>From the nearest foe, and seconds until the last of a skill has landed.</summary>
    const float Distance = 2.4f, Longest = 4;

    const string Measure = "Tam";

    /// <param name="names">None for all.</param>
    public static int Run(string outFolder, string[] names)
    {
        var units = Array.FindAll(Units.All, unit => names.Length == 0 || names.Contains(unit.Name.En) || unit.Name.En == Measure);
        var screen = Console.Out;
        float usual = 0;
        screen.WriteLine("companion                 tap   turn   beside Tam's   pattern");
        foreach (var party in units.OrderBy(unit => unit.Name.En != Measure).Chunk(PartySize))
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
                float[] taken = [Taken(battle, places, unit, isTap: true), Taken(battle, places, unit, isTap: false)];
                unit.Transform.Position = home;
                usual = usual == 0 ? taken.Sum() : usual;
                screen.WriteLine($"{who.Name.En,-22} {taken[0],6:0} {taken[1],6:0} {taken.Sum() / usual,14:0%}   {who.Pattern}");
            }
        }
        return 0;
    }

    static float Taken(QorBattleManager battle, List<Vector3> places, QorPlayerBattleController2 unit, bool isTap)
    {
        foreach (var (foe, place) in battle.enemyUnits.Zip(places))
        {
            foe.Transform.Position = place;
            foe.AddFeature(UnitFeature.InvalidInstantDeath);
        }
        unit.Transform.Position = places.MinBy(place => place.Z) - new Vector3(0, 0, Distance);
        unit.SearchingTarget();
        unit.SetNowMode(isTap ? CharaMode.TapSkill : CharaMode.SecondSkill);
        if (isTap)
            unit.GoTapSkill();
        else
            unit.GoNormalSkill();
        float taken = 0;
        for (var end = Time.Now + Longest; Time.Now < end;)
        {
            BlowPictures.StepUnseen();
            foreach (var foe in battle.enemyUnits)
            {
                // Nobody falls: the next one wants to strike them, too.
                taken += foe.GetMaxHp() - foe.hpPower;
                foe.hpPower = foe.GetMaxHp();
            }
        }
        unit.SetNowMode(CharaMode.Standby);
        return taken;
    }
}
