namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Carries the heart of a fallen unit to a place above it, swaying like a leaf.</summary>
public class QorSkillDeadDropMovingElement2 : QorSkillBaseElement2
{
    /// <summary>Two in a row sway to opposite sides.</summary>
    static int popCount;

    /// <summary>Seen from the element.</summary>
    public Vector3 moveTargetPosition;

    public float moveTargetRadiuse;

    /// <summary>Width of the swaying.</summary>
    public float moveSinZ = 1;

    Vector3 targetPos, startPos;
    float moveEndTime, moveNowTime, moveSinDirection, moveSinPower;
    bool moveFlag;

    public override void SetupElement()
    {
        if (!IsLive || parentSkillManagerScr.Alive() is not { } manager)
            return;

        startPos = manager.Transform.Position;
        var target = QorBattleManager.Instance.Alive() is { } battle && battle.CheckStageOut(startPos) && AboveGround(battle) is { } onStage
            ? onStage
            : Transform.ToWorld(moveTargetPosition);
        targetPos = target + Vector3.Transform(Vector3.UnitY, Maths.AngleAxis(Rand.Range(-180f, 180f), Vector3.UnitX)) * moveTargetRadiuse;
        (moveSinPower, moveSinDirection) = (Rand.Range(360f, 540f), popCount++ % 2 == 0 ? 1 : -1);
        (moveEndTime, moveNowTime, moveFlag) = (keepTime, 0, true);
    }

    public override void StopElement() => moveFlag = false;

    public override void EndElement() => moveFlag = false;

    protected override void PhysicsStep()
    {
        if (!moveFlag || recoveryFlag || endFlag || parentSkillManagerScr.Alive() is not { } manager)
            return;

        moveNowTime += Time.PhysicsFrame;
        var done = moveEndTime > 0 ? Math.Min(moveNowTime / moveEndTime, 1) : 1;
        var left = 1 - done;
        var place = Maths.Lerp(startPos, targetPos, 1 - left * left);
        place.Z += moveSinDirection * left * moveSinZ * MathF.Sin(float.DegreesToRadians(done * moveSinPower));
        manager.Transform.Position = place;
        moveFlag = done < 1;
    }

    /// <summary>
    /// Moves a heart that lies outside the stage back to it: above the line between the places of the two sides. Nobody gets to where its unit has
    /// left the stage at an end, so from there it comes as far as the nearer of these places.
    /// </summary>
    Vector3? AboveGround(QorBattleManager battle)
    {
        if (battle.nowStageScr.Alive() is not { } stage || stage.playerAreaObject == null || stage.enemyAreaObject == null)
            return null;
        var isInGap = battle.ClampStageOutZ(startPos) == startPos;
        return stage.AdjustPositionBetweenPlayerAndEnemyArea(startPos, isInGap) with { X = 0 } + moveTargetPosition;
    }
}
