/*
 * Plays one whole shot with a finger on the screen: press on the unit, draw it back, let go, and
 * wait until the second turn comes. Each wait has a state or a place as its goal, so the test
 * follows the battle and not a fixed script of times.
 */
namespace Vantoria.Game.Tests.Battle.Manager;

public class PlayedShotTests
{
    [Fact]
    public void The_player_pulls_the_princess_kicks_and_the_unit_flies()
    {
        // Makes the enemy so tough that the shot doesn't end the battle, which has to reach turn
        // 2.
        using var battle = new SmallBattle(setEnemy: enemy => enemy.hpMaxPower = 1e6f);
        battle.Start();
        battle.Until(QorBattleManager.BattleState.Battle);
        battle.Run.Seconds(3);
        battle.Manager.setPlayerID(battle.Manager.playerUnits[0].GetID());
        battle.Run.Seconds(2);
        var (unit, princess) = (battle.Manager.NowShotPlayer!, battle.Manager.princessUnit!);

        var camera = battle.Manager.battleCameraScr.GetCamera();
        Input.Press(OnScreen(unit.GetShotPosition()));
        battle.Run.Frames(1);
        Assert.Equal(CharaMode.Pull, unit.GetNowMode());
        // Draws back one unit of length at a time, as a real finger would.
        for (var back = 1; back <= 5; back++)
        {
            Input.MoveTo(OnScreen(unit.GetShotPosition() - new Vector3(0, 0, back)));
            battle.Run.Frames(2);
        }
        Input.Release();
        battle.Run.Frames(1);
        Assert.Equal(CharaMode.ShotWait, unit.GetNowMode());

        List<CharaMode> modes = [];
        unit.OnChangedCharaMode.Add(_ => modes.Add(unit.GetNowMode()));
        battle.Run.Until(() => unit.GetNowMode() == CharaMode.Shot, 5);
        var start = unit.Transform.Position.Z;
        battle.Run.Until(() => unit.Transform.Position.Z > start + 3, 2);
        battle.Run.Until(() => battle.Manager.battleTurn == 2);
        // Whatever modes come after these three is left open.
        Assert.Equal([CharaMode.Shot, CharaMode.HitSkill, CharaMode.Standby], modes.Take(3));

        Vector2 OnScreen(Vector3 place)
        {
            var at = camera.WorldToScreen(place);
            return new(at.X, at.Y);
        }
    }
}
