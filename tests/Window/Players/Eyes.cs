using Vantoria.Engine.Ui;

namespace Vantoria.Window.Tests.Players;

/// <summary>Reads the screen as a player does: buttons, texts and targets.</summary>
static class Eyes
{
    /// <summary>On the map itself, with nothing in front of it.</summary>
    public static bool IsOnMap() => QorSceneManager.Instance is { DrawScene: MapBase { InFront: STAGE_PHASE.SELECT_STAGE } map,
        AddScene: null, isCreate: false }
        && map is not QorStageSelectManager { InitStageSelect: true }
        && !QorPopUpManager.Instance.CheckDrawPopUp() && !QorInputManager.Instance.AllStopInput;

    public static IEnumerable<string> Buttons() =>
        Objects.All<ButtonMessage>().Where(button => Taps.IsReached(button.Object, out _))
            .Select(button => $"{button.Object.Name} ({button.FunctionName})");

    /// <summary>Buttons that a finger can reach, and their places.</summary>
    public static IEnumerable<(string Name, Vector2 Place)> ButtonPlaces()
    {
        foreach (var button in Objects.All<ButtonMessage>().Select(button => button.Object).Distinct())
        {
            if (Taps.IsReached(button, out var place))
                yield return (button.Name, place);
        }
    }

    public static IEnumerable<string> Texts() => Objects.All<Label>().Where(label => label.Text != "").Select(label => label.Text);

    /// <summary>From the companion that waits to be shot, pulled so that it flies at the nearest enemy.</summary>
    /// <param name="rest">Seconds for which it has waited.</param>
    public static bool FindShot(out Vector2 from, out Vector2 to, float rest = 1.5f)
    {
        from = to = default;
        // Under an open menu or skill window units can't be pulled.
        if (QorBattleManager.Instance is not { battleState: QorBattleManager.BattleState.Battle } battle || battle.IsRunningOtherProcess()
            || battle.nowShotPlayer.Alive() is not { nowMode: CharaMode.Set } ready || Time.Now < ready.modeStartTime + rest)
            return false;
        var mark = ready.GetShotPosition();
        var enemy = battle.enemyUnits.Where(enemy => enemy.Alive()?.IsRunning() == true)
            .MinBy(enemy => Vector3.Distance(enemy.Transform.Position, mark));
        var aim = Maths.Normal((enemy.Alive()?.Transform.Position ?? mark) - mark + Vector3.UnitY) * battle.maxPullDistance;
        from = OnScreen(mark);
        // The finger stays in the window.
        var pull = OnScreen(mark - aim) - from;
        to = from + pull * MathF.Min(1, MathF.Min(from.X / MathF.Max(-pull.X, 1), from.Y / MathF.Max(-pull.Y, 1)));
        return true;

        Vector2 OnScreen(Vector3 place)
        {
            var at = battle.battleCameraScr.GetCamera().WorldToScreen(place);
            return new(at.X, at.Y);
        }
    }
}
