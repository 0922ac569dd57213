using System.Collections;

namespace Vantoria.Game.Battle.Families.Bakers;

/// <summary>
/// Nougat: Gone from one end of the tray, there at the other: strikes beside his foe, or at its thin spot, and is back where he was.
/// </summary>
public partial class QorDonutHeroPlayerBattleController : QorHeroPlayerBattleController
{
    /// <summary>Seconds that he looks about without a target in reach.</summary>
    const float Idle = 1;

    /// <summary>Skills of the teleport: vanishing after a tap, vanishing after any other throw, and the return.</summary>
    public string TeleportStartSkillName = "", TeleportStartNomalSkillName = "", TeleportEndSkillName = "";

    /// <summary>Seconds until he is gone, until he shows himself, and until he strikes.</summary>
    public float TeleportStartIntervalTime, TeleportWaitTime, TeleportEndIntervalTime;

    public float teleportMaxLength = 81.5f;

    /// <summary>Place in which the companion appears, from the foe and from its weak point.</summary>
    public Vector3 attackTeleportOffset, weakAttackTeleportOffset;

    /// <summary>The offsets are multiplied by his size.</summary>
    public bool scaleOffsetFlag;

    /// <summary>Degrees by which he leans over his foe.</summary>
    public float attackRotationAngle = 30;

    public bool attackCameraFocus = true;
    public float attackCameraTime = 0.3f;

    public override void GoTapSkill(int index) => StartVadiroAttack(VadiroAttackType.TapSkill, index);

    public override void GoNormalSkill(int index, bool isMain) => StartVadiroAttack(VadiroAttackType.NormalSkill, index);

    public override void StartVadiroAttack(VadiroAttackType atkType, int index)
    {
        base.StartVadiroAttack(atkType, index);
        (vadiroAttackType, vadiroAttackSkillIndex) = (atkType, index);
        Attack.Play(Visit());
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => SetMuteki(false);
    }

    IEnumerator Visit()
    {
        FixedLeftRightTransform();
        var (home, foe) = (Transform.Position, GetEnemyTargetPoint());
        if (GetEnemyTargetID() == 0 || Vector3.Distance(home, foe) > teleportMaxLength)
        {
            yield return waitTime(Idle);
            yield break;
        }
        SetMuteki(true);
        SetDirMode(DirMode.Free, false);
        var side = foe.Z >= home.Z ? 1 : -1;
        var place = WeakPoint() is { } weak ? weak + Scaled(weakAttackTeleportOffset, side)
            : Battle!.ClampScreen(foe + Scaled(attackTeleportOffset, side));
        if (attackCameraFocus && Battle is { battleMode: QorBattleManager.BattleMode.Game } battle)
            battle.battleCameraScr.Alive()?.SetAutoCameraToPosition(place, attackCameraTime, false, false, Qor2DCameraController.EndLimitMode.None);

        yield return Teleport(place, side, attackRotationAngle);
        if (!attackCancel)
        {
            // The blow is his trade's own.
            if (IsVadiroTapSkill())
                base.GoTapSkill(vadiroAttackSkillIndex);
            else
                base.GoNormalSkill(vadiroAttackSkillIndex, true);
            while (GetSkillManager()?.IsSkillInterval() == true)
                yield return null;
        }
        yield return Teleport(home, 0, 0);
        SetDirectionFromTransform();
        SetDirMode(DirMode.TargetEnemy, false);
    }

    /// <param name="side">Side to which he looks after the teleport; 0 keeps his direction.</param>
    IEnumerator Teleport(Vector3 place, int side, float angle)
    {
        setVadiroMove(true, true, true);
        goSkill(IsVadiroTapSkill() ? TeleportStartSkillName : TeleportStartNomalSkillName, false, false);
        yield return waitTime(TeleportStartIntervalTime);
        Transform.Position = place with { X = 0 };
        if (side > 0)
            FixedRightTransform();
        else if (side < 0)
            FixedLeftTransform();
        Transform.Rotation = Maths.AngleAxis(angle, Transform.Right) * Transform.Rotation;
        Attack.StandStill();
        yield return waitTime(TeleportWaitTime);
        goSkill(TeleportEndSkillName, false, false);
        yield return waitTime(TeleportEndIntervalTime);
    }

    Vector3 Scaled(Vector3 offset, int side) => offset with { Z = side * offset.Z } * (scaleOffsetFlag ? GetSkillManager()?.skillScaleSize ?? 1 : 1);

    Vector3? WeakPoint() => UnitOf(GetEnemyTargetID()) is QorEnemyBattleController2 foe
        && vadiroPlayrBodyData.Alive()?.SearchIdList(foe.popEnemyID) != true
        ? foe.GetAvatar()?.GetNearWeakPoint(Transform.Position).Alive()?.Transform.Position : null;
}
