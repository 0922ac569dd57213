using System.Collections;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>
/// Waits folded into a box, unfolds to strike, and goes from one enemy to the next by itself. This class has what all such units share; subclasses
/// add the attacks.
/// </summary>
public partial class QorVadiroPlayerBattleController : QorFlightPlayerBattleController
{
    /// <summary>Towards the camera, while the unit goes from enemy to enemy.</summary>
    public float offsetX = 20;

    public bool m_DisableVadiroOffsetX;

    /// <summary>How it collects items on its way.</summary>
    public ItemCheckMode itemCheckMode = ItemCheckMode.Line;
    public float itemHitRadius = 2;

    /// <summary>Played when a blow does not hurt it.</summary>
    public string blockSkillName = "";

    public int specialWeaponId;

    /// <summary>Its bonus for the party in the witches' area.</summary>
    public QorNpcBuff.Types majoStageTelopType;

    /// <summary>Told by the kind of unit before it starts an attack.</summary>
    [Passing]
    internal VadiroAttackType vadiroAttackType;

    [Passing]
    internal int vadiroAttackSkillIndex;

    /// <summary>Level of the present attack, from 1; 0 between two turns.</summary>
    [Passing]
    internal int vadiroAttackSkillLv = 1;

    /// <summary>The attack ends with its next step, or is over at once.</summary>
    internal bool attackCancel, attackDiscard;

    internal QorVadiroPlayerBodyData? vadiroPlayrBodyData;

    bool vadiroPlayerBodyDataFlag;

    public enum VadiroAttackType
    {
        None = 0,
        TapSkill = 1,
        NormalSkill = 2,
    }

    /// <summary>Places in the body's table of numbers.</summary>
    public enum VadiroPlayerBodyDataIndex
    {
        I_BlockDamage = 10,
        I_BlockBadStatus = 11,
    }

    public bool IsVadiroNormalSkill() => vadiroAttackType == VadiroAttackType.NormalSkill;

    public bool IsVadiroTapSkill() => vadiroAttackType == VadiroAttackType.TapSkill;

    /// <summary>Kinds of units go on with their first step.</summary>
    public virtual void StartVadiroAttack(VadiroAttackType atkType, int index)
    {
        attackCancel = attackDiscard = false;
        vadiroAttackSkillLv = index + 1;
    }

    public virtual void CancelVadiroAttack() => attackCancel = true;

    public virtual void DiscardVadiroAttack()
    {
        attackDiscard = true;
        Attack.End();
        FixedLeftRightTransform();
    }

    /// <summary>Resets everything that its attacks have changed.</summary>
    public virtual void resetVadiroData()
    {
        Attack.End();
        Tween.Stop(Object);
        (isSoulGemInit, isSoulGem) = (false, false);
        (vadiroAttackType, vadiroAttackSkillIndex, vadiroAttackSkillLv) = (VadiroAttackType.None, 0, 0);
        attackCancel = attackDiscard = false;
        attackHistoryIds.Clear();
        nowSearchDirectionZ = nowSearchPositionZ = 0;
    }

    /// <summary>Takes the unit out of the world's hands, so that it can be moved, or gives it back.</summary>
    public void setVadiroMove(bool sw, bool changeGravity, bool changeCollider)
    {
        attackHistoryIds.Clear();
        if (!sw)
        {
            Attack.ReturnToPlane(changeGravity, changeCollider);
            return;
        }
        attackCancel = attackDiscard = false;
        Attack.LeavePlane(changeGravity, changeCollider, m_DisableVadiroOffsetX ? 0 : offsetX);
        Attack.TakeItems(itemCheckMode, itemHitRadius);
    }

    /// <param name="velocityPower">Share of its speed that remains.</param>
    public void setVadiroGravity(bool sw, float velocityPower)
    {
        var speed = GetRigidbody()?.Velocity ?? Vector3.Zero;
        Attack.SetGravity(sw);
        if (GetRigidbody() is { IsKinematic: false } body)
            body.Velocity = speed * velocityPower;
    }

    public IEnumerator waitTime(float time) => Attack.WaitTime(time);

    public IEnumerator waitHitStop() => Attack.WaitHitStop();

    void GoBlockSkill() => GoDirectSkill(blockSkillName, false, false);

    public QorSkill2? ExecSkill(bool main, string? skillName) => goSkill(skillName, main, false)?.Get<QorSkill2>();

    /// <summary>True with the weapon that is made for it.</summary>
    public override bool IsEquippingSpecialWeapon() => CheckSpecualWeapon();

    public bool CheckSpecualWeapon() => specialWeaponId != 0 && User.Alive() != null && GetEquipWeaponItemId() == specialWeaponId;

    /// <summary>The battle is fought where the witches live.</summary>
    bool CheckMajoStageSpecialBuffTelop() => Battle is { battleMode: QorBattleManager.BattleMode.Game, nowAreaNo: 183 or 856 };

    public override QorNpcBuff? GetSpecialBuffAbility() => majoStageTelopType != QorNpcBuff.Types.None && CheckMajoStageSpecialBuffTelop()
        ? new(majoStageTelopType, 0, charaJob, charaNpcFlag: true) : null;

    public void IgnoreVadiroSkillPreviewData() => (standbySoulGem, useChangeFromGemSkill) = (false, true);

    public override int GetDefBlockPower() => WithBodyData(base.GetDefBlockPower(), VadiroPlayerBodyDataIndex.I_BlockDamage);

    public override int GetBadStatusBlockPower() => WithBodyData(base.GetBadStatusBlockPower(), VadiroPlayerBodyDataIndex.I_BlockBadStatus);

    public override int GetDeathDamageBlockPower() => WithBodyData(base.GetDeathDamageBlockPower(), VadiroPlayerBodyDataIndex.I_BlockBadStatus);

    int WithBodyData(int power, VadiroPlayerBodyDataIndex index) =>
        Math.Clamp(power + (vadiroPlayrBodyData.Alive()?.GetIntData((int)index) ?? 0), 0, Chance.Sure);
}
