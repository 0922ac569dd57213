namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Flies its unit once around an upright ellipse, head to the middle and nearer to the eye; then a skill follows.</summary>
public class QorSkillFlyingMoveElement2 : QorSkillBaseElement2
{
    /// <summary>Between a foe and whoever lands beside it: out of it, the nearest way may lead onto its head.</summary>
    const float Room = .9f;

    /// <summary>Degrees.</summary>
    public float moveLength = 360;

    /// <summary>Half the height; half the width is so many times as much.</summary>
    public float radius = 10, widthRate = 1.5f;

    /// <summary>Degrees on the ellipse at which it begins.</summary>
    public float startAngle = 45;

    /// <summary>Where the model is seen, outside the plane of the battle.</summary>
    public float offsetX = 30;

    /// <summary>Seconds.</summary>
    public float moveTime = 3;

    public string moveEndSkillName = "";

    MoveState moveState;
    float nowAngle;
    Vector3 nowOriginPoint;

    float flown, forward;
    Vector3 start;
    int foe;
    DirMode preDirMode;

    /// <summary>The part of its unit's chase that is in the start.</summary>
    Vector3 chased;

    public enum MoveState
    {
        None = 0,
        Moving = 2,
        Finished = 4,
    }

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.Add(moveEndSkillName);
    }

    public override void RunElement()
    {
        base.RunElement();
        if (IsLive && moveState == MoveState.None && parentBattleController.Alive() is { } unit && unit.IsRunning())
            Begin(unit);
    }

    public override void UpdateElement()
    {
        base.UpdateElement();
        if (moveState != MoveState.Moving || parentSkillManagerScr.Alive()?.IsHitStop() == true)
            return;
        if (parentBattleController.Alive() is not { } unit || !unit.IsRunning())
        {
            Finish(isWhole: false);
            return;
        }
        flown += moveLength / moveTime * Time.Frame;
        if (flown >= moveLength)
        {
            unit.Transform.Position = start;
            Finish(isWhole: true);
            return;
        }
        if (unit.targetId != foe)
            GoOnward(unit);
        else
            Shift(unit.ChaseSince(ref chased).Z);
        Place(unit);
    }

    public override void StopElement()
    {
        base.StopElement();
        Finish(isWhole: false);
    }

    public override void EndElement()
    {
        base.EndElement();
        Finish(isWhole: false);
    }

    public override void Recycle()
    {
        base.Recycle();
        moveState = MoveState.None;
    }

    void Begin(QorBattleController2 unit)
    {
        (moveState, flown, start, forward, preDirMode, foe) =
            (MoveState.Moving, 0, unit.Transform.Position, unit.Transform.Forward.Z < 0 ? -1 : 1, unit.dirMode, unit.targetId);
        chased = unit.Chase;
        var (up, ahead) = MathF.SinCos(float.DegreesToRadians(startAngle * forward + 90));
        nowOriginPoint = start + new Vector3(0, radius * up, -radius * widthRate * ahead);
        nowAngle = -(startAngle * forward + 90);
        unit.SetColliderHit(false);
        unit.SetDirMode(DirMode.Free, true);
        unit.Halt();
    }

    /// <summary>Whoever has felled its foe on the way lands beside the next one.</summary>
    void GoOnward(QorBattleController2 unit)
    {
        var way = unit.GetEnemyTargetPoint().Z - start.Z;
        if (MathF.Abs(way) > QorSkill2.FarthestNext)
            return;
        way = MathF.CopySign(MathF.Max(MathF.Abs(way) - unit.GetEnemyTargetRadius() - Room, 0), way);
        Shift(way * Math.Min(moveLength / moveTime * Time.Frame / (moveLength - flown), 1));
    }

    void Shift(float along)
    {
        start.Z += along;
        nowOriginPoint.Z += along;
    }

    void Place(QorBattleController2 unit)
    {
        var (up, ahead) = MathF.SinCos(float.DegreesToRadians(nowAngle + flown * forward));
        var place = nowOriginPoint + new Vector3(0, up * radius, ahead * radius * widthRate);
        var head = nowOriginPoint - place;
        unit.Transform.Position = place;
        // Along the way, with the middle above its head.
        unit.Transform.Rotation = Maths.Look(Vector3.Cross(Vector3.UnitX, head) * forward, head);
        unit.GetAvatar()?.GetAvatarBody()?.Transform.Position = place with { X = offsetX };
    }

    void Finish(bool isWhole)
    {
        if (moveState != MoveState.Moving)
            return;
        moveState = MoveState.Finished;
        if (parentBattleController.Alive() is not { } unit)
            return;
        unit.Transform.Position = unit.Transform.Position with { X = 0 };
        unit.Transform.Rotation = Maths.Look(new(0, 0, forward));
        unit.GetAvatar()?.GetAvatarBody()?.Transform.LocalPosition = default;
        unit.SetDirMode(preDirMode, true);
        if (!unit.IsRunning())
            return;
        unit.Halt();
        unit.EndCarrying();
        if (!isWhole)
            return;
        // Otherwise the next foe, onto whom it comes down, would press it into the ground.
        if (unit.targetId != foe)
            QorBattleManager.Instance.Alive()?.EscaleColisionCharacter(unit);
        unit.GoDirectSkill(moveEndSkillName, false, false);
    }
}
