using Vantoria.Content.Skills;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview;

/// <summary>What each pattern of skills looks like from its beginning to its end: a row for each, ten pictures a second.</summary>
internal static class SkillPictures
{
    /// <summary>The Hush there are large and strong enough to be struck by a whole party.</summary>
    const int Stage = 407, Level = 1;

    const int Columns = 11, Every = 5, Width = 560, Height = 500;

    /// <summary>From whom it strikes. Those who are late draw back for it.</summary>
    const float Distance = 2.6f;

    /// <summary>Of an attack that such foes feel.</summary>
    const float Power = 420;

    /// <summary>The player and the helper stay who they are.</summary>
    const int PartySize = 4;

    /// <param name="names">Of patterns or companions; none for all patterns.</param>
    public static int Run(string outFolder, string[] names)
    {
        var all = Enum.GetValues<SkillPattern>().Where(pattern => names.Length == 0 || names.Contains(pattern.ToString()))
            .Select(pattern => Units.All.First(unit => unit.Pattern == pattern))
            .Concat(Units.All.Where(unit => names.Contains(unit.Name.En))).ToArray();
        foreach (var (i, party) in all.Chunk(PartySize).Index())
        {
            using var ground = new BattleGround(outFolder, Stage, window: true);
            var path = Path.Combine(outFolder, "look", $"skills {party[0].Pattern}.png");
            Play(ground, party).Save(path);
            Console.WriteLine(string.Join(", ", party.Select(unit => unit.Name.En)));
        }
        return 0;
    }

    static Strip Play(BattleGround ground, UnitDef[] party)
    {
        var test = Objects.First<QorBattleTest3>()!;
        var jobs = Enumerable.Range(0, PartySize).Select(i => party[i % party.Length].Job).ToArray();
        (test.npcJob1, test.npcJob2, test.npcJob3, test.npcJob4) = (jobs[0], jobs[1], jobs[2], jobs[3]);
        var battle = ground.Begin(Stage, Level);
        BlowPictures.UntilReady(battle);

        var eye = new SceneObject("Eye").With<Eye>();
        var strip = new Strip(Columns, party.Length, Width, Height);
        foreach (var who in party)
            Play(battle, who, eye, strip);
        return strip;
    }

    static void Play(QorBattleManager battle, UnitDef who, Eye eye, Strip strip)
    {
        var enemy = battle.enemyUnits.Where(unit => unit != null && !unit.IsDead()).MinBy(unit => unit!.Transform.Position.Z)!;
        var unit = battle.playerUnits.First(unit => unit != null && unit.GetJob() == who.Job)!;
        var home = unit.Transform.Position;
        unit.Transform.Position = enemy.Transform.Position - new Vector3(0, 0, Distance);
        var screen = battle.battleCameraScr.GetCamera().WorldToScreen(enemy.Transform.Position + new Vector3(0, 3, -.6f));
        unit.mySkillManager!.ExecMainAssetSkill(unit.GetID(), unit.GetID(), CompanionSkills.Names(who.Job, "Tap")[0], Power, default, 0, 10000, 0);
        for (var frame = 0; frame < Columns * Every; frame++)
        {
            eye.IsOpen = frame % Every == 0;
            if (!eye.IsOpen)
            {
                BlowPictures.StepUnseen();
                continue;
            }
            Host.StepFrame();
            strip.Add(eye.Seen!, new(screen.X, Screen.Height - screen.Y), frame / 40f);
        }
        Pass(24);
        unit.Transform.Position = home;
    }

    static void Pass(int frames)
    {
        for (; frames > 0; frames--)
            BlowPictures.StepUnseen();
    }
}
