namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Otter: Reflects a share of each blow at its attacker.</summary>
public partial class QorAcceleratorPlayerBattleController2 : QorPlayerBattleController2, IRinged
{
    /// <summary>Start-up values in percent; one for each skill level follows.</summary>
    const int RATE_LV_1 = 800001411;

    const int Levels = 5, Drops = 6;

    /// <summary>By skill level, where there is no start-up value.</summary>
    public float[] damageReflectRates = new float[Levels];

    /// <summary>Shown when a blow goes back, to the right and to the left.</summary>
    public string reflectDamageSkillName = "", reflectDamageSkillNameLeft = "";

    /// <summary>Turns about him as long as blows go back.</summary>
    public ThingRing waterRing = new();

    /// <summary>The blow that he takes now has gone back, and does not throw him.</summary>
    bool refThisAttack;

    int IRinged.ThingsInRing => GetBuff(BuffType.DamageReflect) is null ? 0 : Drops;

    public void SetSelfReflectBuff()
    {
        if (nowMode is not (CharaMode.Win or CharaMode.Lose))
            BeginToReflect();
    }

    int GetRateIDFromSkillLevel(int level) => RATE_LV_1 + (level is > 1 and <= Levels ? level - 1 : 0);

    public override float GetDamageReflectRate(QorBattleController2? assailantBC) =>
        Tables.Alive()?.GetIntFromTextStartupData(GetRateIDFromSkillLevel(skillLevel)) is > 0 and var percent ? percent * 0.01f
            : (uint)(skillLevel - 1) < damageReflectRates.Length ? damageReflectRates[skillLevel - 1] : 1;

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        if (!IsEnabledSweetsShield() && !IsEnabledBehemothShield() && !addDamageData.InvalidReflect)
        {
            refThisAttack = EnableReflectDamage(addDamageData.TopAssailantBc);
            if (refThisAttack)
                ReflectDamage(addDamageData.TopAssailantBc, MathF.Floor(addDamageData.Atk), false);
        }
        return base.AddDamage(addDamageData);
    }

    public override void ReflectDamage(QorBattleController2? assailantBC, float damage, bool forceExec) =>
        ReflectAgainstDefence(assailantBC, damage, forceExec);

    public override void NotifyReflectDamage()
    {
        base.NotifyReflectDamage();
        goSkill(CheckRightDirection() ? reflectDamageSkillName : reflectDamageSkillNameLeft, false, false);
    }

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC)
    {
        (var hasGoneBack, refThisAttack) = (refThisAttack, false);
        return hasGoneBack ? "" : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);
    }

    public override void ResetData()
    {
        base.ResetData();
        SetSelfReflectBuff();
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        SetSelfReflectBuff();
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        // A removed effect is renewed at once, also after a retry.
        if (IsRunning())
            SetSelfReflectBuff();
    }
}
