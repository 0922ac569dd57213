namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Absorbs hits of the attribute that it beats, and shields itself after a hit. Attackers with a hero effect do normal damage.</summary>
public partial class QorSSSAlienEnemyBattleController : BrieflyShieldedEnemy
{
    const int HardAfterHitText = 4000351;

    static readonly BuffType[] AllHeroBuffList =
        [BuffType.SSSHero01, BuffType.SSSHero02, BuffType.SSSHero03, BuffType.SSSHero04, BuffType.SSSHero05, BuffType.SSSHero06];

    /// <summary>The effect that belongs to this enemy.</summary>
    public BuffType MyAlienBuff = BuffType.SSSAlien01;

    /// <summary>Effects that make a hero, and whether all others of their kind do, too.</summary>
    public BuffType[] HeroBuffList = [];
    public bool useAllHeroBuffList = true;

    /// <summary>Damage skills for hits of heroes, of the attribute that it absorbs, and of all others; the second ones are for weak points.</summary>
    public string HeroDamageSkillName = "", WeekHeroDamageSkillName = "";
    public string AntiAttributeDamageSkillName = "", WeekAntiAttributeDamageSkillName = "";
    public string NonHeroDamageSkillName = "", WeekNonHeroDamageSkillName = "";

    /// <summary>Share of the damage that it gains.</summary>
    public float AntiAttributeDamageRecoveryRate;

    /// <summary>Skills for when it has killed a member, and for when the player's own unit kills it.</summary>
    public string PlayerkillSkillName = "", addDeadSkillNameFromTarget = "";

    /// <summary>Flags of the hit being processed.</summary>
    [Passing]
    internal bool fromHeroAttack, isRecoveryAttributeAttack;

    /// <summary>Damage that the enemy absorbs to grow. The attacker still sees its full damage.</summary>
    (float Damage, float AttributeDamage)? eaten;

    /// <summary>Its line tells of attributes: papers and further lives have lines of their own.</summary>
    protected virtual bool IsHintOfAttributes => Papers is null;

    protected override int VainText => HardAfterHitText;

    protected override void StartStep()
    {
        base.StartStep();
        TakeAlienBuff();
        // Attributes feed it only where they count.
        if (IsHintOfAttributes && QorBattleManager.Instance.Alive()?.IsAttributeBattle() != true)
            hintText = 0;
    }

    public override void ResetData()
    {
        base.ResetData();
        TakeAlienBuff();
    }

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        StartDamageProcess(addDamageData, false);
        return base.AddDamage(addDamageData);
    }

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        StartDamageProcess(addDamageData, true);
        return base.AddPercentDamage(addDamageData);
    }

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC)
    {
        var usual = base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);
        return usual == (weak ? weakDamageSkillName : normalDamageSkillName)
            && GetDamageSkillNameFromAttributeAndBuff(weak) is { Length: > 0 } own ? own : usual;
    }

    public override void NotifyKill(int targetID, bool weak)
    {
        base.NotifyKill(targetID, weak);
        if (UnitOf(targetID)?.myUnitType == UnitType.Player)
            GoDirectSkill(PlayerkillSkillName, false, false);
    }

    public override void NotifyStartHitStop()
    {
        base.NotifyStartHitStop();
        GetAvatar()?.PauseBodyParticle();
    }

    public override void NotifyEndHitStop()
    {
        base.NotifyEndHitStop();
        GetAvatar()?.PlayBodyParticle();
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        eaten = null;
        if (base.WeighHit(ref damage, ref attributeDamage, ref hpLeft, hit) is { } answer)
            return answer;
        if (!isRecoveryAttributeAttack || fromHeroAttack || damage <= 0 || AntiAttributeDamageRecoveryRate <= 0)
            return null;
        // The additional damage of a critical hit doesn't count.
        var gain = hit.CriticalData?.GetAttackUpPower() is > 0 and var more ? damage / more : damage;
        HpRecoveryValue(GetID(), Math.Max((int)(gain * AntiAttributeDamageRecoveryRate), 1), hit.Hitpos, hit.CriticalData);
        eaten = (damage, attributeDamage);
        damage = attributeDamage = 0;
        return null;
    }

    protected override QorDamageData AnswerHit(QorDamageData result, in QorAddDamageData hit)
    {
        if (!IsRunning())
        {
            if (hit.TopAssailantBc.Alive() is { } assailant && assailant == QorBattleManager.Instance.Alive()?.GetHeroBattleController())
                GoDirectSkill(addDeadSkillNameFromTarget, false, false);
        }
        else if (!IsMuteki() && result.DamageValue > 0 && !fromHeroAttack && !hit.IsAilment && nowMode == CharaMode.Standby)
        {
            StartMuteki(MutekiTime);
        }
        return eaten is { } full ? new(result.IsSuccessDamage, full.Damage, full.AttributeDamage, result.NotifyBlockType) : result;
    }

    public override bool DefiesSkillsOf(QorBattleController2? unit) => !IsHeroAttack(unit) && IsRecoveryAttribute(AttributeOf(unit));

    /// <summary>True for the attribute that heals it; only in battles with attributes.</summary>
    public virtual bool IsRecoveryAttribute(AttributeType attr) => QorBattleManager.Instance.Alive()?.IsAttributeBattle() == true
        && GetBuff(BuffType.NotRecoveryHp) == null && GetBuff(BuffType.AttributeBreak) == null
        && GetGoodAttribute() is not AttributeType.None and var beaten && attr == beaten;

    public virtual bool IsHeroAttack(QorBattleController2? bc)
    {
        // No treat reaches a pet: it has the player's rights, or its little blow would harden the enemy against all others.
        if (bc.Alive()?.myUnitType == UnitType.Pet)
            bc = QorBattleManager.Instance.Alive()?.GetHeroBattleController();
        return bc != null && (bc.IsBuff(HeroBuffList) != BuffType.None || (useAllHeroBuffList && bc.IsBuff(AllHeroBuffList) != BuffType.None));
    }

    protected void StartDamageProcess(in QorAddDamageData hit, bool isPercentDamage)
    {
        fromHeroAttack = IsHeroAttack(hit.TopAssailantBc.Alive());
        isRecoveryAttributeAttack = !isPercentDamage && IsRecoveryAttribute(hit.AtkAttribute);
    }

    protected string GetDamageSkillNameFromAttributeAndBuff(bool isWeek)
    {
        var (usual, week) = fromHeroAttack ? (HeroDamageSkillName, WeekHeroDamageSkillName)
            : isRecoveryAttributeAttack ? (AntiAttributeDamageSkillName, WeekAntiAttributeDamageSkillName)
            : (NonHeroDamageSkillName, WeekNonHeroDamageSkillName);
        return isWeek && week != "" ? week : usual;
    }

    void TakeAlienBuff()
    {
        if (GetBuff(MyAlienBuff) == null)
            SetSkillBuff(MyAlienBuff, QorBuff2.RestTurnTypes.Default, 1, 0, 1, "", "", "", "", "", "", 0, AttributeType.None, NewAttributeType.None);
    }
}
