namespace Vantoria.Game.Battle.Units.Party;

// The unit's death, and the heart that it leaves.
public partial class QorPlayerBattleController2
{
    SceneObject? deadSkillObj;
    bool isExtendDeadSkill;

    /// <summary>Nobody falls while showing a skill, not even when the skill itself has ended a protection.</summary>
    public override void SetMuteki(bool sw) => base.SetMuteki(sw || Battle?.IsSkillPreView() == true);

    public override void GoDeadSkill()
    {
        var own = NameAt(extendDeadSkillNames, skillLevel - 1);
        isExtendDeadSkill = !string.IsNullOrEmpty(own);
        deadSkillObj = goSkill(isExtendDeadSkill ? own : deadSkillName, true, false);
    }

    /// <summary>Also makes the body dynamic again.</summary>
    public override void Reappear()
    {
        base.Reappear();
        GetRigidbody()?.IsKinematic = false;
    }

    /// <summary>It had one attack in this wave, and is spent. With a life that it has found it stays on the field.</summary>
    protected void Retire()
    {
        if (Battle?.Revive(this) == true)
        {
            SetAlphaAnimation(1, 0, false);
            SetColliderHit(true);
            GetUp();
            return;
        }
        var isGrown = powerUpSweets;
        SetNowMode(CharaMode.DeadOut);
        Object.SetActive(false);
        // Only whoever falls gets small again. A red ticket may have been paid for it.
        if (isGrown)
            StartBodyScalingIn(PowerUpType.NextWave, true);
    }

    /// <summary>The heart that it leaves: whoever takes it is healed, but the fallen stays away.</summary>
    public virtual string? GetDeadDropItemAssetName() => nowMode != CharaMode.Out && Array.Exists(traits, static trait => trait.GetsUpItself) ? ""
        : isNpc ? npcDeadDropItemAssetName : playerDeadDropItemAssetName;

    /// <summary>The death skill of its level still plays; until then the unit stays.</summary>
    public virtual bool IsExtendDeadSkill() => isExtendDeadSkill = isExtendDeadSkill && nowMode == CharaMode.Dead
        && deadSkillObj.Alive() is { } skill && skill.Get<QorSkill2>()?.IsEnd() != true;

    /// <summary>The death skill's effects stay where they are when the unit goes.</summary>
    public void ReleaseDeadSKill()
    {
        foreach (var effect in deadSkillObj.Alive()?.GetAllBelow<QorSkillParticleElement2>() ?? [])
            effect.UnlinkTracer();
    }

    public void SetDeadSkillObj(SceneObject? skill) => deadSkillObj = skill;

    public void SetIsExtendDeadSkill(bool flag) => isExtendDeadSkill = flag;
}
