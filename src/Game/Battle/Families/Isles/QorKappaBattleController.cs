using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Moss: Throws a part of itself at the foe, which comes home.</summary>
public partial class QorKappaBattleController : QorZedureFlightPlayerBattleController
{
    /// <summary>Node of the body. One that has none only plays its skill.</summary>
    public string attackPartsName = "";

    public PartsMoveSetting normalSkillSetting = new(), tapSkillSetting = new();

    Mover? mover;

    /// <summary>Local position of the part on its body.</summary>
    Vector3 home;

    /// <summary>Flight of the body part during one kind of skill.</summary>
    public class PartsMoveSetting
    {
        /// <summary>Goal without a foe ahead.</summary>
        public Vector3 partsMovePosition;

        /// <summary>Seconds from the skill to the throw, of each way, and from the throw to the way home.</summary>
        public float partsMoveDelay, partsMoveTime, partsBackStartTime;
        public EaseType partsMoveType = EaseType.easeInOutCubic;

        /// <summary>Height of its arc.</summary>
        public float partsMoveHeight;
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        Throw(normalSkillSetting);
    }

    public override void GoTapSkill(int index)
    {
        base.GoTapSkill(index);
        Throw(tapSkillSetting);
    }

    public override void NotifyStartHitStop()
    {
        base.NotifyStartHitStop();
        if (mover?.Moved.Alive() is { } part)
            Tween.Pause(part);
    }

    public override void NotifyEndHitStop()
    {
        base.NotifyEndHitStop();
        if (mover?.Moved.Alive() is { } part)
            Tween.Resume(part);
    }

    void Throw(PartsMoveSetting setting)
    {
        StopRoutine(nameof(ExecMoveAttackParts));
        if (GetAvatar()?.GetNode(attackPartsName) is not { } part)
            return;
        if (mover?.Moved != part.Object)
            (mover, home) = (new(part.Object), part.LocalPosition);
        SearchingTarget();
        StartRoutine(nameof(ExecMoveAttackParts), ExecMoveAttackParts(setting, part, mover));
    }

    IEnumerator ExecMoveAttackParts(PartsMoveSetting setting, Transform part, Mover mover)
    {
        try
        {
            yield return WaitForSeconds(setting.partsMoveDelay);
            var (start, side) = (part.Position, CheckRightDirection() ? 1 : -1);
            var isAhead = isTargetPos && (targetPos.Z - start.Z) * side > 0;
            mover.Move(start, isAhead ? start with { Z = targetPos.Z } : start + setting.partsMovePosition * side,
                setting.partsMoveTime, setting.partsMoveType);
            mover.Arc(setting.partsMoveHeight, setting.partsMoveTime);
            yield return WaitForSeconds(setting.partsBackStartTime);

            // The end of the flight moves with the unit.
            mover.Follow(part.Position, () => part.Parent!.ToWorld(home), setting.partsMoveTime, EaseType.easeInOutQuad);
            mover.Arc(setting.partsMoveHeight, setting.partsMoveTime);
            while (mover.IsMoving)
                yield return null;
        }
        finally
        {
            mover.StopAll();
            if (part != null)
                part.LocalPosition = home;
        }
    }
}
