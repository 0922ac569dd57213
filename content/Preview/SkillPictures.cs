using System.Collections;
using Vantoria.Content.Skills;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview;

/// <summary>What each pattern of skills looks like from its beginning to its end: a row for each, ten pictures a second.</summary>
internal static class SkillPictures
{
    /// <summary>The Hush there are large and strong enough to be struck by a whole party.</summary>
    const int Stage = 407, Level = 1;

    const int Columns = 11, Every = 4, Width = 480, Height = 330;

    /// <summary>From whom it strikes. Those who are late draw back for it.</summary>
    const float Distance = 2.6f;

    /// <summary>The player and the helper stay who they are.</summary>
    const int PartySize = 4;

    /// <param name="names">Of patterns; none for all.</param>
    public static int Run(string outFolder, string[] names)
    {
        var all = Enum.GetValues<SkillPattern>().Where(pattern => names.Length == 0 || names.Contains(pattern.ToString()))
            .Select(pattern => Units.All.First(unit => unit.Pattern == pattern)).ToArray();
        foreach (var (i, party) in all.Chunk(PartySize).Index())
        {
            using var ground = new BattleGround(outFolder, Stage, window: true);
            var path = Path.Combine(outFolder, "look", $"skills {party[0].Pattern}.png");
            File.WriteAllBytes(path, Play(ground, party).ToPng());
            Console.WriteLine($"{string.Join(", ", party.Select(unit => unit.Pattern))} in {path}");
        }
        return 0;
    }

    static Picture Play(BattleGround ground, UnitDef[] party)
    {
        var test = Objects.First<QorBattleTest3>()!;
        var jobs = Enumerable.Range(0, PartySize).Select(i => party[i % party.Length].Job).ToArray();
        (test.npcJob1, test.npcJob2, test.npcJob3, test.npcJob4) = (jobs[0], jobs[1], jobs[2], jobs[3]);
        var battle = ground.Begin(Stage, Level);
        while (battle.battleState != QorBattleManager.BattleState.Battle || battle.nowShotPlayer.Alive()?.nowMode != CharaMode.Set)
            Host.StepFrame();
        // Until the wave's name is gone and the party has come.
        Pass(60);

        var eye = new SceneObject("Eye").With<Eye>();
        var sheet = new Picture(Columns * Width, party.Length * Height);
        for (var row = 0; row < party.Length; row++)
            Play(battle, party[row], eye, sheet, row * Height);
        return sheet;
    }

    static void Play(QorBattleManager battle, UnitDef who, Eye eye, Picture sheet, int top)
    {
        var enemy = battle.enemyUnits.Where(unit => unit != null && !unit.IsDead()).MinBy(unit => unit!.Transform.Position.Z)!;
        var unit = battle.playerUnits.First(unit => unit != null && unit.GetJob() == who.Job)!;
        var home = unit.Transform.Position;
        unit.Transform.Position = enemy.Transform.Position - new Vector3(0, 0, Distance);
        var screen = battle.battleCameraScr.GetCamera().WorldToScreen(enemy.Transform.Position + new Vector3(0, 1.6f, 0));
        unit.mySkillManager!.ExecMainAssetSkill(CompanionSkills.Names(who.Job, "Tap")[0], 10, default);
        for (var frame = 0; frame < Columns * Every; frame++)
        {
            eye.IsOpen = frame % Every == 0;
            Host.StepFrame();
            if (eye.IsOpen)
                Cut(eye.Seen!, (int)screen.X - Width / 2, (int)(Screen.Height - screen.Y) - Height / 2, sheet, frame / Every * Width, top);
        }
        Pass(24);
        unit.Transform.Position = home;
    }

    static void Pass(int frames)
    {
        for (; frames > 0; frames--)
            Host.StepFrame();
    }

    /// <summary>A picture can be taken only before it is shown.</summary>
    sealed class Eye : Component
    {
        public bool IsOpen;
        public Picture? Seen;

        protected internal override void StartStep() => StartRoutine(Look());

        IEnumerator Look()
        {
            while (true)
            {
                yield return Wait.FrameEnd;
                if (IsOpen)
                    Seen = Picture.FromScreen();
            }
        }
    }

    static void Cut(Picture from, int left, int top, Picture to, int toLeft, int toTop)
    {
        (left, top) = (Math.Clamp(left, 0, from.Width - Width), Math.Clamp(top, 0, from.Height - Height));
        for (var row = 0; row < Height; row++)
            from.Rgba.AsSpan(((top + row) * from.Width + left) * 4, Width * 4).CopyTo(to.Rgba.AsSpan(((toTop + row) * to.Width + toLeft) * 4));
    }
}
