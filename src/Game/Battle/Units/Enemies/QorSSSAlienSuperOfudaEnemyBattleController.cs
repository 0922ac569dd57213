using System.Collections;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Wrapped in papers that tear one by one; each one that tears throws the hit back.</summary>
public class QorSSSAlienSuperOfudaEnemyBattleController : QorSSSAlienEnemyBattleController
{
    /// <summary>Against units that no defence is known of.</summary>
    const float UnknownDefence = 1_000_000_000;

    public QorOnmyoujiSystem2 onmyoujiSystem = new();

    bool invalidOnmyouji, initOfuda;

    static int StageLevel => QorDynamicStatusManager.Instance.Alive()?.SelectStageLV ?? 1;

    protected override void FrameStep()
    {
        base.FrameStep();
        onmyoujiSystem.Update(this);
    }

    protected override void LateStep()
    {
        base.LateStep();
        onmyoujiSystem.LateUpdate(this);
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        onmyoujiSystem.OnDisable();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        onmyoujiSystem.getAssetBundleNames(abnames);
    }

    public override void SetDisplay(bool sw, bool linkcollider)
    {
        base.SetDisplay(sw, linkcollider);
        onmyoujiSystem.DispOfuda(sw && !isInvisible);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (initOfuda || nowMode != CharaMode.Enter)
            return;
        initOfuda = true;
        onmyoujiSystem.RestoreOfuda(this, StageLevel);
        onmyoujiSystem.RestartOfudaHp(this, StageLevel);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        StopRoutine(nameof(WrapAgain));
        StartRoutine(nameof(WrapAgain), WrapAgain());
    }

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        invalidOnmyouji = addDamageData.AttackFeature == AttackFeature.InvalidSuperOnmyouji;
        return TearBy(base.AddDamage(addDamageData), addDamageData, false);
    }

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        invalidOnmyouji = addDamageData.AttackFeature == AttackFeature.InvalidSuperOnmyouji;
        return TearBy(base.AddPercentDamage(addDamageData), addDamageData, true);
    }

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        !invalidOnmyouji && GetBuff(BuffType.SuperOnmyouji) != null && onmyoujiSystem.buffDamageSkillName != ""
            ? onmyoujiSystem.buffDamageSkillName : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override void ReflectDamage(QorBattleController2? assailantBC, float damage, bool forceExec)
    {
        // Only a paper that tears throws something back.
        if (!forceExec)
            return;
        ValidateAssailantBC(ref assailantBC);
        if (!EnableReflectDamage(assailantBC))
            return;
        var strength = onmyoujiSystem.ReflectPowerRate.ElementAtOrDefault(StageLevel - 1) * GetDamageReflectRate(assailantBC) * damage;
        var defence = assailantBC!.GetDefPower() is >= 0 and var known ? known : UnknownDefence;
        if (strength > 0)
            base.ReflectDamage(assailantBC, strength * strength / (strength + defence) / Math.Max(GetDamageReflectRate(assailantBC), float.Epsilon), true);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        onmyoujiSystem.Resume(key);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        initOfuda = true;
        onmyoujiSystem.Recovery(key);
        ShowWear();
    }

    QorDamageData TearBy(QorDamageData result, in QorAddDamageData hit, bool isPercent)
    {
        if (result.NotifyBlockType is NotifyBlockType.Hit or NotifyBlockType.Dodge or NotifyBlockType.UnitFeature
            || GetBuff(BuffType.SuperOnmyouji) is not { } papers)
        {
            return result;
        }
        var before = papers.repeatCount;
        onmyoujiSystem.ofudaAddDamage(hit, this, StageLevel, isPercent);
        if (papers.repeatCount < before)
        {
            if (!hit.InvalidReflect)
                ReflectDamage(hit.TopAssailantBc, MathF.Floor(hit.Atk), true);
            if (GetBuff(BuffType.DamageReflect) != null)
                GoDirectSkill(onmyoujiSystem.reflectDamageSkillName, false, false);
        }
        if (papers.repeatCount < 1)
            DeleteSkillBuff([BuffType.DamageReflect, BuffType.SuperOnmyouji], false);
        ShowWear();
        return result;
    }

    void ShowWear()
    {
        var most = onmyoujiSystem.ofudaMaxHitPoint.ElementAtOrDefault(StageLevel - 1);
        var left = onmyoujiSystem.ofudaNowHitPoint;
        if (Object.Active)
            StartRoutine(onmyoujiSystem.ofudaHpAnimation(left <= most / 4 ? 2 : left <= most / 2 ? 1 : 0));
    }

    /// <summary>After its attack.</summary>
    IEnumerator WrapAgain()
    {
        var patience = new Patience();
        while (IsSkillInterval() && patience.With(this))
            yield return null;
        if (IsRunning())
            onmyoujiSystem.RestoreOfuda(this, onmyoujiSystem.attackRestoreCount, StageLevel);
    }
}
