/*
 * Times a frame in which ten block gimmicks move while a player unit is in its pulling mode.
 * Prepare sets the state of a running battle, with a princess and an aiming unit that are present
 * but switched off, and runs 30 frames. It then checks the gimmicks' heights, so that a scene at
 * rest can't pass for a fast one. Round only runs the next frame.
 */
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Bench.Battle;

/// <summary>Gimmicks that move back and forth while the player aims.</summary>
sealed class MovingGimmicks() : RunBenchmark("Frame with 10 gimmicks that move", 0.5)
{
    readonly Vector4[] values = new Vector4[10 * 60];

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        Run.Make<QorSkillPoolManager>();
        Run.Make<QorDynamicStatusManager>();
        var battle = Run.Make<QorBattleManager>(Vantoria.Content.Managers.Shots.Fill);
        // Only the gimmicks are measured.
        battle.Enabled = false;
        battle.battleState = QorBattleManager.BattleState.Battle;
        battle.Field.Princess = Run.Make<QorPrincessBattleController2>();
        battle.Field.Princess.Enabled = false;
        var aiming = Run.Make<QorPlayerBattleController2>();
        aiming.Enabled = false;
        aiming.nowMode = CharaMode.Pull;
        battle.playerUnits.Add(aiming);
        for (var i = 0; i < 10; i++)
        {
            var gimmick = Run.Make<QorMoveBlockSpeedSelectGimmick>(one =>
            {
                one.mySkillManager = one.Object.With<QorSkillManager2>(skills => skills.myBattleController = one);
                (one.isMoveEnemy, one.setEndX, one.setEndY, one.minSpeed) = (true, 6, 1, 0.5f);
            });
            gimmick.Transform.Position = new(0, 0, i);
            gimmick.nowMode = CharaMode.Sleep;
        }
        Run.Frames(30);
        // The gimmicks are placed at y 0 and their setEndY is 1, so a height of exactly 0 after 30
        // frames is taken as standing still.
        if (Objects.All<QorMoveBlockSpeedSelectGimmick>().Any(gimmick => gimmick.Transform.Position.Y == 0))
            throw new InvalidDataException("The gimmicks do not move.");
    }

    public override void Round() => Run.Frames(1);

    public override void PlainRound()
    {
        for (var i = 0; i < 20; i++)
            values.AsSpan().Fill(new(i));
    }
}
