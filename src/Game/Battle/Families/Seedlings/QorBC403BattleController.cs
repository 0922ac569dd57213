namespace Vantoria.Game.Battle.Families.Seedlings;

/// <summary>Aims, whirls in, and whirls back along the same line.</summary>
public class QorBC403BattleController : QorPuchiPlayerBattleController
{
    /// <summary>So far behind the place from which it came it is when it is back.</summary>
    public float returnLength = 50;

    public bool useTargetPoint = true, isAimWeekPoint;

    Vector3 attackStartPosition;
    Quaternion attackStartRotation = Quaternion.Identity;

    public override bool IsAlwaysLockHorizon() => nowMode is not (CharaMode.TapSkill or CharaMode.SecondSkill) && base.IsAlwaysLockHorizon();

    public override void GoTapSkill(int index)
    {
        if (!Aim())
            return;
        base.GoTapSkill(index);
        // Its skill turns it back when it is time.
        attackStartRotation = Transform.Rotation;
        FixedRightTransform();
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (!Aim())
            return;
        base.GoNormalSkill(index, isMain);
        attackStartRotation = Transform.Rotation;
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        var (isStriking, struck) = (nowMode is CharaMode.TapSkill or CharaMode.SecondSkill, oldmode is CharaMode.TapSkill or CharaMode.SecondSkill);
        if (isStriking == struck)
            return;
        disableOutCheck = isStriking;
        if (isStriking)
            return;
        ResetNextDirTime();
        SetDirMode(DirMode.TargetEnemy, false);
    }

    /// <summary>Called by its skill.</summary>
    public void OnTapSkillSetupRotation()
    {
        SetDirMode(DirMode.Free, false);
        Transform.Rotation = attackStartRotation;
    }

    /// <summary>Called by its skill when it has whirled through.</summary>
    public void OnSkillTimeNotifyReceiver() =>
        Transform.Position = attackStartPosition - returnLength * Maths.Normal(Transform.Position - attackStartPosition);

    bool Aim()
    {
        if (Battle?.CheckStageOut(Transform.Position) != false)
            return false;
        attackStartPosition = Transform.Position;
        SetDirMode(DirMode.Free, false);
        Transform.Rotation = Maths.Look(Maths.Normal((AimPoint() - Transform.Position) with { X = 0 }));
        return true;
    }

    Vector3 AimPoint()
    {
        if (UnitOf(targetId) is not { } target)
            return Transform.Position + new Vector3(0, 0, CheckRightDirection() ? 1 : -1);
        if (isAimWeekPoint && !Girls.IsInvalidWeakPointEnemy(target) && target.GetAvatar()?.GetNearWeakPoint(Transform.Position).Alive() is { } weak)
            return weak.Transform.Position;
        return useTargetPoint ? target.GetTargetPoint() : target.Transform.Position;
    }
}
