using System.Collections;

namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Keeps a unit on its feet with one hit point after a hit that would have felled it.</summary>
public partial class QorGutsSystemComponent : QorCharacterComponentBase
{
    const int Unlimited = -1;

    public REVIVE_TYPE ReviveType;

    /// <summary>Hit points, or percent of the most, that the unit needs before the hit.</summary>
    public float ReviveValue = 1;

    public int MaxReviveCount = Unlimited;
    public string gutsReviveSkillName = "";

    /// <summary>Seconds in which nothing harms the unit afterwards.</summary>
    public float gutsReviveMutekiTime = 1;

    public string gutsHealSkillName = "";
    public ICON_TYPE IconType;

    internal int NowReviveCount = Unlimited;

    [Passing]
    bool isGuarding;

    public enum REVIVE_TYPE
    {
        VALUE = 0,
        PERCENT = 1,
    }

    /// <summary>Icon at the bar of hit points.</summary>
    public enum ICON_TYPE
    {
        NONE = 0,
        LUCKY = 1,
    }

    /// <summary>The hit that is being dealt will not fell the unit.</summary>
    public bool RevivalCheckResult { get; set; }

    protected override void CreationStep()
    {
        base.CreationStep();
        RecoveryReviveCount();
    }

    /// <summary>Whoever is thrown off the field by the same blow could never be harmed again when he is back.</summary>
    protected override void DisableStep() => EndGuard();

    public bool IsEnable() => userBC.Alive()?.IsRunning() == true;

    /// <summary>Asked before the hit is dealt. A revival of another kind comes first; nothing helps against instant death.</summary>
    public bool IsRevivableByGuts(QorAddDamageData addDamageData)
    {
        if (userBC.Alive() is not { } unit || unit.GetReviveController()?.CurrentRevivalCount > 0
            || MaxReviveCount != Unlimited && NowReviveCount <= 0)
            return false;
        var standing = ReviveType == REVIVE_TYPE.VALUE ? unit.hpPower : unit.hpPower / unit.hpMaxPower * 100;
        return standing >= ReviveValue && addDamageData.PercentType != PercentDamageType.Dead
            && !addDamageData.AttackFeature.HasFlag(AttackFeature.InstantDeath);
    }

    /// <summary>Called after the hit.</summary>
    public void TryReviveByGuts()
    {
        if (RevivalCheckResult && userBC.Alive() is { hpPower: <= 0 })
            StartRoutine(nameof(ExecReviveByGuts));
        RevivalCheckResult = false;
    }

    IEnumerator ExecReviveByGuts()
    {
        if (userBC.Alive() is not { } unit)
            yield break;
        if (MaxReviveCount != Unlimited)
            NowReviveCount--;
        unit.hpPower = 1;
        unit.GoDirectSkill(gutsReviveSkillName, false, false);
        unit.SetMuteki(isGuarding = true);
        yield return WaitTime(gutsReviveMutekiTime);
        EndGuard();
    }

    void EndGuard()
    {
        if (isGuarding)
            userBC.Alive()?.SetMuteki(isGuarding = false);
    }

    /// <summary>Heals the unit at the start of a battle and after a continue.</summary>
    public IEnumerator GutsRecovery(int battleTurn, bool continueFlag, float delayTime)
    {
        if (battleTurn == 1 || continueFlag)
            yield return GoAndWaitGutsHealSkill(delayTime);
    }

    IEnumerator GoAndWaitGutsHealSkill(float delayTime)
    {
        if (delayTime > 0)
            yield return Wait.Seconds(delayTime);
        if (userBC.Alive() is not { } unit || !unit.IsRunning() || unit.hpPower >= MathF.Floor(unit.GetMaxHp()))
            yield break;
        unit.hpPower = unit.GetMaxHp();
        if (unit.GoDirectSkill(gutsHealSkillName, false, false).Alive()?.Get<QorSkill2>() is { } skill)
            yield return WaitTime(skill.intervalTime);
    }

    /// <summary>Stands still during the unit's hit stops.</summary>
    public IEnumerator WaitTime(float time) => userBC!.WaitForSeconds(time);

    public string GutsReviveSkillName() => gutsReviveSkillName;

    public string GutsHealSkillName() => gutsHealSkillName;

    public List<string> GetAssetBundleNames() =>
        [.. new[] { gutsReviveSkillName, gutsHealSkillName }.Where(name => !string.IsNullOrEmpty(name)).Distinct()];

    public void RecoveryReviveCount() => NowReviveCount = MaxReviveCount;

    public void SetNowReviveCount(int count) => NowReviveCount = count;

    public int GetNowReviveCount() => NowReviveCount;
}
