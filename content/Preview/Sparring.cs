using Vantoria.Content.Packing;

namespace Vantoria.Content.Preview;

/// <summary>
/// Plays a stage without a window and much faster than real time, with a hand that pulls at random, and tells what happens: a battle can be
/// heard before it is seen, and stages can be compared.
/// </summary>
internal static class Sparring
{
    /// <summary>A battle that lasts longer is stuck.</summary>
    const float Longest = 1200;

    static readonly Dictionary<int, (CharaMode Mode, float Hp)> known = [];
    static RandState hand = new(1);

    /// <param name="stage">As in 101.</param>
    /// <param name="level">Of the party; 0 for one that suits the stage.</param>
    /// <param name="film">Seconds of the battle, from the first shot on, that are seen in a window and kept as pictures.</param>
    public static int Run(string outFolder, int stage, int level, float film)
    {
        var built = Bundle.OpenFile(Path.Combine(outFolder, "program", "BuiltIn.bundle"));
        Scenes.Source = built.Load<SceneAsset>;
        Host.Start(new HostOptions
        {
            Window = film > 0,
            Width = 960,
            Height = 540,
            FrameTime = 1 / 40f,
            DataFolder = "",
            GameAssemblies = [typeof(GameAssembly).Assembly, typeof(Sparring).Assembly],
            Seed = stage,
        });
        Scenes.Load("BattleTest");
        Host.StepFrame();
        QorPatchManager.Instance.SaleUrl = new Uri(Path.GetFullPath(Path.Combine(outFolder, "patch") + "/")).AbsoluteUri;
        Objects.First<QorBattleTest3>()!.Begin(stage, level);

        var battle = QorBattleManager.Instance;
        var before = QorBattleManager.BattleState.None;
        var camera = film > 0 ? new SceneObject("Filming").With<Filming>() : null;
        while (Time.Now < Longest && battle.battleState is not (QorBattleManager.BattleState.WinGUI or QorBattleManager.BattleState.Lose))
        {
            Host.StepFrame();
            if (camera != null && camera.Length > film)
                break;
            if (battle.battleState != before)
                Tell($"--- {before = battle.battleState}, wave {battle.nowWaveIndex + 1}");
            foreach (var unit in (IEnumerable<QorBattleController2?>)[.. battle.playerUnits, .. battle.enemyUnits])
                Watch(unit);
            if (battle.nowShotPlayer.Alive() is { nowMode: CharaMode.Set } ready && battle.battleState == QorBattleManager.BattleState.Battle
                && Time.Now > ready.modeStartTime + 1.5f)
                Pull(battle, ready);
        }
        Tell($"{battle.battleState} after {battle.shotCount} shots in {battle.battleTurn} turns");
        if (camera != null)
            camera.Keep(Path.Combine(outFolder, "look"), "fight " + stage);
        Host.Stop();
        return 0;
    }

    static void Pull(QorBattleManager battle, QorPlayerBattleController2 unit)
    {
        var camera = battle.battleCameraScr.GetCamera();
        var mark = unit.GetShotPosition();
        var (up, ahead) = MathF.SinCos(hand.Range(5f, 60f) * MathF.PI / 180);
        var length = battle.maxPullDistance * (.6f + .4f * hand.Range(0f, 1));
        Tell($"{unit.Name} is pulled by {length:0.0} and {MathF.Atan2(up, ahead) * 180 / MathF.PI:0}°");
        Input.Press(OnScreen(mark));
        Host.StepFrame();
        for (var part = 1; part <= 5; part++)
        {
            Input.MoveTo(OnScreen(mark - new Vector3(0, up, ahead) * length * part / 5));
            Host.StepFrame();
            Host.StepFrame();
        }
        Input.Release();
        Host.StepFrame();

        Vector2 OnScreen(Vector3 place)
        {
            var at = camera.WorldToScreen(place);
            return new(at.X, at.Y);
        }
    }

    static void Watch(QorBattleController2? unit)
    {
        if (unit == null)
            return;
        var (mode, hp) = (unit.nowMode, unit.hpPower);
        if (!known.TryGetValue(unit.GetID(), out var last) || last != (mode, hp))
        {
            known[unit.GetID()] = (mode, hp);
            if (last.Mode != mode || last.Hp != hp)
                Tell($"  {unit.Name} {mode} at {unit.Transform.Position.Z:0.0} {unit.Transform.Position.Y:0.0}, {hp:0} of {unit.GetMaxHp():0} HP");
        }
    }

    static void Tell(string text) => Console.WriteLine($"{Time.Now,6:0.0} {text}");
}
