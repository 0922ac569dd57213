using System.Collections;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Has an answer to every blow. With the weapon that is made for him he is gone before it lands, and steps out of the next heap of letters.</summary>
public partial class QorSuperManPlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>What follows a blow, by skill level; the second while he has strength left over.</summary>
    public string[] extraDamageSkillName = [], secondForceExtraDamageSkillName = [];

    /// <summary>Percent.</summary>
    public int teleportRate = 100;

    public string teleportStartSkillName = "", teleportEndSkillName = "";

    /// <summary>Seconds until he is gone, for which he is gone, and from his return on until it is over.</summary>
    public float teleportStartIntervalTime = 0.3f, teleportWaitTime = 0.3f, teleportEndIntervalTime = 0.3f;

    /// <summary>Seconds from one escape to the next, and in which nothing harms him.</summary>
    public float teleportIntervalTime = 1, teleportMutekiTime = 0.1f;

    readonly Escape escape = new();

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        if (!addDamageData.ReflectDamage)
        {
            if (CanEscapeTeleport(isDamage: true))
                GoEscapeTeleport();
            if (escape.IsUnharmed)
                return QorDamageData.Refused(NotifyBlockType.BattleController);
        }
        return base.AddDamage(addDamageData);
    }

    /// <summary>Whatever else somebody would do to him does not find him either.</summary>
    public override bool CheckAddBuff(BuffType bufftype)
    {
        if (QorBuff2.IsBadBuff(bufftype) && CanEscapeTeleport(isDamage: false))
            GoEscapeTeleport();
        return !escape.IsUnharmed && base.CheckAddBuff(bufftype);
    }

    public override string? getNormalDamageSkillName()
    {
        var hasMore = skillForceEnhancePower > 0 || skillForceZEnhancePower > 0 || secondForcePower > 0 || secondForceZPower > 0;
        var more = hasMore ? ByLevel(secondForceExtraDamageSkillName, skillLevel - 1) : "";
        return more != "" ? more : ByLevel(extraDamageSkillName, skillLevel - 1);
    }

    public override bool IsChangeTargetAttributeUpDown(QorBattleController2? targetBattleController, out QorBattleAttributeUpDown.RelationType changeRelationType) =>
        IsEquippedSpecialWeapon() && FindsWeakColour(targetBattleController, out changeRelationType)
        || base.IsChangeTargetAttributeUpDown(targetBattleController, out changeRelationType);

    public bool CanEscapeTeleport(bool isDamage) => IsEquippedSpecialWeapon() && escape.CanBegin(this, isDamage) && Rand.Range(0, 100) < teleportRate;

    public void GoEscapeTeleport()
    {
        escape.Begin(this, teleportIntervalTime, teleportMutekiTime);
        Attack.Play(StartTeleport());
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        useFlight = IsEquippedSpecialWeapon();
        escape.Reset();
        return base.NotifyBattleInitialize();
    }

    protected override void LateStep()
    {
        base.LateStep();
        escape.LateStep(this);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, extraDamageSkillName, secondForceExtraDamageSkillName, [teleportStartSkillName, teleportEndSkillName]);
    }

    IEnumerator StartTeleport()
    {
        Attack.SetGravity(false);
        Attack.SetCollider(false);
        goSkill(teleportStartSkillName, true, false);
        yield return WaitTime(teleportStartIntervalTime);
        Attack.SetVisible(false);
        yield return WaitTime(teleportWaitTime);
        goSkill(teleportEndSkillName, true, false);
        Attack.SetVisible(true);
        yield return WaitTime(teleportEndIntervalTime);
    }
}
