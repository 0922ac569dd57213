using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// Lists the enemies, and the companions among them, that an edge of the screen cuts in two when somebody is about to be thrown, or that nobody sees whole
/// who pulls.
/// </summary>
internal static class CutFoes
{
    /// <summary>Share of a figure that may be outside: tips of tails and hats.</summary>
    const float Tip = 0.05f;

    /// <summary>Seconds after which the camera rests on whoever is next; the marksman thinks a little longer.</summary>
    const float Rest = 1.4f;

    /// <summary>Units from the origin; no stage is so long.</summary>
    const float Farthest = 1000;

    /// <summary>Longest battle in seconds of game time.</summary>
    const float Longest = 600;

    /// <param name="which">As for <see cref="Sparring"/>.</param>
    public static int Run(string outFolder, string which, bool isUpright)
    {
        var screen = Console.Out;
        Console.SetOut(TextWriter.Null);
        var (throws, cut) = (0, 0);
        foreach (var stage in Sparring.Chosen(which))
        {
            using var ground = new BattleGround(outFolder, 1, isUpright: isUpright);
            var battle = ground.Begin(stage.Id, BattleGround.LevelFor(stage.Id));
            var marksman = new Marksman(Sparring.Good, seed: 1);
            var seen = -1;
            while (Time.Now < Longest && battle.battleState is not (QorBattleManager.BattleState.WinGUI or QorBattleManager.BattleState.Lose))
            {
                Host.StepFrame();
                if (battle.battleState == QorBattleManager.BattleState.Battle && battle.nowShotPlayer.Alive() is { nowMode: CharaMode.Set } next
                    && marksman.Shots != seen && Time.Now > next.modeStartTime + Rest)
                {
                    seen = marksman.Shots;
                    throws++;
                    Look("before the pull", isPulled: false);
                    Pull(battle, next, () => Look("during the pull", isPulled: true));
                }
                marksman.Play(battle);
            }

            void Look(string when, bool isPulled)
            {
                if (Describe(battle, isPulled) is not { Length: > 0 } text)
                    return;
                cut++;
                screen.WriteLine($"{stage.Id} wave {battle.nowWaveIndex + 1}, kick {marksman.Shots + 1}, {when}: {text}");
            }
        }
        Console.SetOut(screen);
        Console.WriteLine($"{cut} of {throws} times");
        return 0;
    }

    /// <summary>Fully and to the left, until the view rests, and gives it up again.</summary>
    static void Pull(QorBattleManager battle, QorPlayerBattleController2 unit, Action look)
    {
        const int frames = 50;
        var (camera, mark) = (battle.battleCameraScr.GetCamera(), unit.GetShotPosition());
        var finger = OnScreen(mark);
        Input.Press(finger);
        Host.StepFrame();
        for (var frame = 0; frame < frames; frame++)
        {
            Input.MoveTo(finger + OnScreen(mark - Vector3.UnitZ * battle.maxPullDistance) - OnScreen(mark));
            Host.StepFrame();
        }
        look();
        Input.MoveTo(finger);
        Host.StepFrame();
        Input.Release();
        Host.StepFrame();

        Vector2 OnScreen(Vector3 place) => camera.WorldToScreen(place) is var at ? new(at.X, at.Y) : default;
    }

    static string Describe(QorBattleManager battle, bool isPulled)
    {
        var camera = battle.battleCameraScr.GetCamera();
        var (middle, half) = (camera.Transform.Position.Z, camera.Size * camera.Aspect);
        var resting = battle.playerUnits.Where(unit => unit.Alive()?.nowMode == CharaMode.Standby && unit.Transform.Position.Z > middle);
        return string.Join(", ", battle.enemyUnits.Where(enemy => enemy.Alive()?.IsRunning() == true).Concat(resting).Select(Cut).Where(text => text != ""))
            is { Length: > 0 } text ? $"{text}, view {half * 2:0.0} wide" : "";

        string Cut(QorBattleController2 enemy)
        {
            var (left, right) = (float.MaxValue, float.MinValue);
            foreach (var renderer in enemy.GetAvatar()?.GetRendererList() ?? [])
            {
                if (renderer is SkinnedMeshRenderer { SharedMesh: { } mesh, Enabled: true } skin && skin.Object.Active)
                    Measure(skin, mesh, ref left, ref right);
            }
            var outside = Math.Max(right - middle - half, middle - half - left) / (right - left);
            var (point, radius) = (enemy.GetTargetPoint().Z, enemy.GetTargetRadius());
            return outside > Tip && (isPulled || outside < 1 - Tip)
                ? $"{(enemy as QorEnemyBattleController2).Alive()?.popEnemyID.ToString() ?? enemy.Name} {outside:0%} (from {left - point:0.0} to {right - point:0.0}, radius {radius:0.0})" : "";
        }
    }

    /// <summary>As it is drawn in this frame. Each corner goes with the bone that moves it most.</summary>
    static void Measure(SkinnedMeshRenderer skin, Mesh mesh, ref float left, ref float right)
    {
        Span<Vector4> rows = stackalloc Vector4[Mesh.MaximumBones * 3];
        skin.WriteMatrices(mesh, rows);
        foreach (ref readonly var corner in mesh.Packed)
        {
            var z = Vector4.Dot(rows[(int)(corner.Bones & 255) * 3 + 2], new(corner.Place, 1));
            // What is hidden has shrunk to nothing, and its corners lie anywhere.
            if (MathF.Abs(z) > Farthest)
                continue;
            (left, right) = (Math.Min(left, z), Math.Max(right, z));
        }
    }
}
