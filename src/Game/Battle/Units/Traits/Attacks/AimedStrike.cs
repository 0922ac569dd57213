namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Strike of units that turn to their target, spin through it and are thrown back behind their start. Their skills set the timing.</summary>
public class AimedStrike : UnitPart
{
    /// <summary>Distance behind its place at which the unit lands on its return.</summary>
    public float returnLength;

    public bool isAimWeekPoint;

    Vector3 attackStartPosition;
    Quaternion attackStartRotation = Quaternion.Identity;

    /// <summary>False beyond the edge of the stage.</summary>
    internal bool Begin(QorPlayerBattleController2 unit, GirlsSystem girls)
    {
        if (QorBattleManager.Instance.Alive()?.CheckStageOut(unit.Transform.Position) != false)
            return false;
        attackStartPosition = unit.Transform.Position;
        unit.SetDirMode(DirMode.Free, false);
        unit.Transform.Rotation = Maths.Look(Maths.Normal(Way(unit, girls) with { X = 0 }));
        attackStartRotation = unit.Transform.Rotation;
        return true;
    }

    /// <summary>Lets the unit leave the stage while it strikes.</summary>
    internal override void ModeChanged(CharaMode oldMode)
    {
        var strikes = Unit.nowMode.IsStriking();
        if (strikes == oldMode.IsStriking())
            return;
        Unit.disableOutCheck = strikes;
        if (strikes)
            return;
        Unit.ResetNextDirTime();
        Unit.SetDirMode(DirMode.TargetEnemy, false);
    }

    internal void TurnBack(QorPlayerBattleController2 unit)
    {
        unit.SetDirMode(DirMode.Free, false);
        unit.Transform.Rotation = attackStartRotation;
    }

    internal void ThrowBack(QorPlayerBattleController2 unit)
    {
        var way = Maths.Normal(unit.Transform.Position - attackStartPosition);
        // A unit that aimed upwards would return through the ground, and go on to the height of its foe.
        if (way.Y > 0)
        {
            way = new(0, 0, unit.Transform.Forward.Z < 0 ? -1 : 1);
            unit.Transform.Rotation = Maths.Look(way);
        }
        unit.Transform.Position = attackStartPosition - returnLength * way;
    }

    Vector3 Way(QorPlayerBattleController2 unit, GirlsSystem girls)
    {
        if (QorSkillPoolManager.Instance.Alive()?.GetBattleController(unit.targetId) is not { } target)
            return new(0, 0, unit.CheckRightDirection() ? 1 : -1);
        var aim = isAimWeekPoint && !girls.IsInvalidWeakPointEnemy(target)
            && target.GetAvatar()?.GetNearWeakPoint(unit.Transform.Position).Alive() is { } weak ? weak.Transform.Position : target.GetTargetPoint();
        // From its middle: seen from its feet, a foe of its own size who stands before it would be high above.
        return aim - unit.GetTargetPoint();
    }
}
