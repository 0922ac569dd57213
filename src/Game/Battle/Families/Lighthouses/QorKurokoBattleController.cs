/*
 * Moves a unit by teleports, for strikes and for taking its place. Both skill entries meet in
 * StartVadiroAttack, where Strike builds the steps that Attack plays, while the two moves into the
 * line go through GoTo. Flash is shared by them all: it takes part in strikes and moves, lets
 * AddDamage and CheckAddBuff refuse what it avoids, and is reset along with the base class's data.
 */
using System.Collections;
using Vantoria.Game.Battle.Families.CupboardTheatre;

namespace Vantoria.Game.Battle.Families.Lighthouses;

/// <summary>Blink: Between two flashes she is elsewhere: beside her target, away from a blow, and at her place in the line.</summary>
public partial class QorKurokoBattleController : QorVadiroPlayerBattleController
{
    public Vanishing Flash = new() { OffsetX = 20 };
    public VanishingStrike Strike = new() { attackRotationAngle = 30, attackDrag = 3, teleportMaxLength = 81.5f };

    /// <summary>After a victory she appears at her place without a teleport skill.</summary>
    public bool stageWinTeleportWait = true;

    protected internal override float WayOnward => Strike.WayBeside(this);

    /// <summary>
    /// Both fields are assigned while the arguments are evaluated, so they are already set when
    /// StartVadiroAttack begins.
    /// </summary>
    public override void GoTapSkill(int index) => StartVadiroAttack(vadiroAttackType = VadiroAttackType.TapSkill, vadiroAttackSkillIndex = index);

    public override void GoNormalSkill(int index, bool isMain) =>
        StartVadiroAttack(vadiroAttackType = VadiroAttackType.NormalSkill, vadiroAttackSkillIndex = index);

    public override void StartVadiroAttack(VadiroAttackType atkType, int index)
    {
        Attack.End();
        base.StartVadiroAttack(atkType, index);
        Attack.Play(Strike.Strike(this, Flash, ByLevel(IsVadiroTapSkill() ? tapSkillNames ?? [] : [.. normalSkillNames], index)));
    }

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) =>
        Flash.Avoids(this, addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController) : base.AddDamage(addDamageData);

    public override bool CheckAddBuff(BuffType bufftype) => !Flash.Avoids(this, bufftype) && base.CheckAddBuff(bufftype);

    public override void MoveShotSetPosition(float moveTime) => GoTo(GetShotPosition(), isSilent: false);

    /// <summary>
    /// Silent only in Win mode with stageWinTeleportWait set; moveTime has no effect on a teleport.
    /// </summary>
    public override void MoveShotWaitPosition(float moveTime) => GoTo(GetShotWaitPosition(), nowMode == CharaMode.Win && stageWinTeleportWait);

    /// <summary>She sets out from where she is.</summary>
    public override void SetWinStartPosition(Vector3 pos) { }

    public override void resetVadiroData()
    {
        base.resetVadiroData();
        Flash.Reset();
    }

    void GoTo(Vector3 place, bool isSilent)
    {
        // The base class's moving routine must stop first, or two movements would work on one
        // position.
        StopRoutine(nameof(eventMoving));
        SetDirMode(DirMode.Right, false);
        Attack.End();
        Attack.Play(Flash.Go(this, OnLine(place), isHurried: true, isSilent: isSilent), isAwaited: false);
    }
}
