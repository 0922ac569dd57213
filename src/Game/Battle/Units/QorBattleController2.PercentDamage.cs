/*
 * Works out hits that take a share of a unit's hit points or kill it outright, and throws damage
 * back at assailants. AddPercentDamage frames TakePercentHit with the notices of begin and end;
 * inside, refusal, blocks and the hit roll come first, then PercentDamage gives a raw amount that
 * is scaled, reduced and handed to execDamage. Reflection runs apart from this: ReflectDamage and
 * ReflectAgainstDefence ask EnableReflectDamage unless they are forced, then send the assailant a
 * new hit through AddDamage.
 */
namespace Vantoria.Game.Battle.Units;

/// <summary>Damage by shares of hit points, damage thrown back, and instant death.</summary>
public partial class QorBattleController2
{
    const int JobNeverReflected = (int)Job.ToaruDidazi;

    public virtual QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        TellHitBegins(addDamageData);
        // The end is told for refused, evaded and absorbed hits too, since TakePercentHit returns
        // an answer for each of them.
        return TellHitEnds(TakePercentHit(addDamageData), addDamageData, isPercent: true);
    }

    QorDamageData TakePercentHit(QorAddDamageData hit)
    {
        if (IsRefused(hit, out var refusal))
            return refusal;
        var isInstantDeath = hit.AttackFeature == AttackFeature.InstantDeath;
        // The rolls run from left to right and stop at the first success: the first death block,
        // the ordinary block if the hit allows one, then the second death block. Both death blocks
        // concern instant deaths only, each with its own power.
        if (isInstantDeath && CheckDeathDamageBlock() || hit.UseBlock && CheckBlock(GetDefBlockPower()) || isInstantDeath && CheckDeathDamageBlock2())
            return Evade(NotifyBlockType.Dodge, hit);
        // A rate of Chance.Sure or more lands without a roll.
        if (hit.AtkHitRitu < Chance.Sure && !Chance.Happens(hit.AtkHitRitu))
            return Evade(NotifyBlockType.Hit, hit);

        // Stands after refusal, blocks and misses, so none of those sets off the triggers; a hit
        // that a buff absorbs further down still does.
        TellDamageTriggers(hit);
        hit.CriticalData ??= QorCriticalData.Ordinary;

        var damage = LimitShare(PercentDamage(hit), hit);
        // Dead and HP1 aim at a fixed end, which a share would miss: at half, HP1 on 1050 points
        // would take 524.5 instead of 1049.
        if (hit.PercentType is not (PercentDamageType.Dead or PercentDamageType.HP1))
            damage *= hit.ShareOfMoment;
        // Penetrate passes by the unit's own percent reduction; the other kinds, Dead included, go
        // through it and come out at 1 or more.
        if (hit.PercentType != PercentDamageType.Penetrate)
            damage = Math.Max(damage * GetReducePercentDamageRate(hit), 1);
        // Buffs and attributes could leave a unit alive, so Dead skips them.
        if (hit.PercentType != PercentDamageType.Dead)
            damage = ReduceByAttribute(ReduceByBuff(damage), hit);
        // OverwriteMinDamage can raise the floor but not take it below 1: null or 0 gives 1, while
        // 50 turns a damage of 20 into 50.
        damage = Math.Max(damage, Math.Max(hit.OverwriteMinDamage ?? 1, 1));

        var blockBuff = hit.BlockBuffs is { } blockBuffs ? IsBuff(blockBuffs) : BuffType.None;
        // A blocking buff absorbs the hit only while none of these three protections is enabled.
        var isAbsorbed = blockBuff != BuffType.None && !IsEnabledSweetsShield() && !IsEnabledATField() && !IsEnabletSuperOnmyouji(hit);
        if (isAbsorbed)
            damage = 0;
        // Takes the hit by reference and may change it, so it has to come before execDamage reads
        // it.
        StopAtIronHeart(ref hit);
        // Runs for an absorbed hit too, with damage 0 and the buff named, but its answer is then
        // dropped for a BlockBuff refusal.
        var answer = execDamage(damage, 0, isAbsorbed, blockBuff, hit.AllowReflect, QorBattleDamageGUI.AnimeType.None, hit,
            hit.PercentType == PercentDamageType.HP1 && !isAbsorbed ? 1 : 0);
        if (!isAbsorbed)
            return answer;
        QorBattleManager.Instance.ShowBlock(hit.Hitpos);
        return QorDamageData.Refused(NotifyBlockType.BlockBuff);
    }

    /// <summary>Factor of a unit that takes another amount of percent damage.</summary>
    float GetReducePercentDamageRate(QorAddDamageData addDamageData) =>
        ReducePercentDamageData2.Alive()?.GetReduceRate(addDamageData) ?? ReducePercentDamageData.Alive()?.GetReduceRate(addDamageData) ?? 1;

    public bool IsReducePercentDamage() => ReducePercentDamageData2 != null || ReducePercentDamageData != null;

    /// <summary>The reason why the unit can't be thrown out of the stage.</summary>
    public virtual NotifyBlockType CheckDeadOutBlock() => CheckFeature(UnitFeature.InvalidInstantDeath) ? NotifyBlockType.UnitFeature
        : CheckDeathDamageBlock() ? NotifyBlockType.Dodge
        : NotifyBlockType.None;

    /// <summary>
    /// A rate outside 0 to Chance.Sure counts as no block at all; it is not limited to the range.
    /// </summary>
    public virtual int GetDeathDamageBlockPower2() => deathDamageBlockPowerRate is >= 0 and <= Chance.Sure ? deathDamageBlockPowerRate : 0;

    /// <summary>
    /// Rolls anew at each call, so two calls for one hit can disagree.
    /// </summary>
    public bool CheckDeathDamageBlock() => Chance.Happens(GetDeathDamageBlockPower());

    bool CheckDeathDamageBlock2() => Chance.Happens(GetDeathDamageBlockPower2());

    /// <param name="forceExec">Whether it may be done was found out before the damage took the effect away.</param>
    public virtual void ReflectDamage(QorBattleController2? assailantBC, float damage, bool forceExec)
    {
        // Traits come first and also in forced calls: they may swap the assailant, change the
        // damage or end the reflection.
        if (!TraitsReflect(ref assailantBC, ref damage) || assailantBC == null)
            return;
        if (!forceExec)
        {
            if (damage <= 0 || GetBuff(BuffType.DamageReflect) is null)
                return;
            // EnableReflectDamage judges the assailant by its unit type, so a bullet must give way
            // to its owner before that check.
            ValidateAssailantBC(ref assailantBC);
            if (!EnableReflectDamage(assailantBC))
                return;
        }

        // The rate comes first, then the assailant's own reduction: 200 at rate 1 against a
        // player's unit with a reduce value of 0.5 gives 100.
        var reflected = ReduceReflectDamage(assailantBC, GetDamageReflectRate(assailantBC) * damage);
        assailantBC!.AddDamage(new(null, reflected, assailantBC.attributeType, PartsType.Body, assailantBC.GetTargetPoint(),
            weak: false, weakRitu: 1, null,
            Chance.Sure, reflectDamage: true, useBlock: false, invalidReflect: true, AttackFeature.None, nonStopRevival: false,
            nonStopRevivalLimitCount: 0));
        NotifyReflectDamage();
    }

    /// <summary>Replaces <see cref="ReflectDamage"/> for units whose reflected damage is reduced by the attacker's defence.</summary>
    protected void ReflectAgainstDefence(QorBattleController2? assailantBC, float damage, bool forceExec)
    {
        // Enemies with an unknown defence take almost no damage.
        const float endlessDefence = 1e9f;
        // A forced call skips the bullet's replacement and both checks. A null assailant is caught
        // below, and a damage of 0 still sends a hit with attack 0.
        if (!forceExec)
        {
            ValidateAssailantBC(ref assailantBC);
            if (damage <= 0 || !EnableReflectDamage(assailantBC))
                return;
        }
        if (assailantBC == null)
            return;
        var strength = damage * GetDamageReflectRate(assailantBC);
        var defence = assailantBC.GetDefPower() is >= 0 and var power ? power : endlessDefence;
        // Defence weighs more on weak blows than on strong ones: against defence 100, strength 300
        // gives 90000 / 400 = 225, but strength 100 gives only 50. Testing for strength above 0
        // also avoids 0 / 0 when the defence is 0.
        var attack = strength > 0 ? ReduceReflectDamage(assailantBC, strength * strength / (strength + defence)) : 0;
        assailantBC.AddDamage(new(null, attack, assailantBC.GetAtkAttribute(), PartsType.Body, assailantBC.GetTargetPoint(), weak: false, weakRitu: 1,
            criticalData: null, atkHitRitu: Chance.Sure, reflectDamage: true, useBlock: false, invalidReflect: true, AttackFeature.None,
            nonStopRevival: false, nonStopRevivalLimitCount: 0));
        NotifyReflectDamage();
    }

    /// <summary>Starts to reflect hits.</summary>
    internal void BeginToReflect()
    {
        if (GetBuff(BuffType.DamageReflect) is null)
            SetSkillBuff(BuffType.DamageReflect, QorBuff2.RestTurnTypes.Default, 1, 1, 1, "", "", "", "", "", "", 0,
                AttributeType.None, NewAttributeType.None);
    }

    public virtual float GetDamageReflectRate(QorBattleController2? assailantBC) => 1;

    public bool EnableReflectDamage(QorBattleController2? assailantBC)
    {
        // The null test must stay first, because the later ones read the assailant.
        if (assailantBC == null || GetBuff(BuffType.DamageReflect) is null || CheckAssailantIsToma(assailantBC.GetID())
            || !assailantBC.IsBattle() || assailantBC.CheckFeature(UnitFeature.InvalidReflectDamage))
        {
            return false;
        }

        // A summoned unit is on the side of its summoner.
        var side = myUnitType == UnitType.Summon ? UnitOf(GetTopOwnerID())?.myUnitType : myUnitType;
        // A summon whose owner is a gimmick, or can't be found, reflects nothing.
        return side switch
        {
            UnitType.Player => assailantBC.myUnitType == UnitType.Enemy || assailantBC is QorGimmickBattleController3 { m_IsSpawnedGimmick: true },
            UnitType.Enemy => assailantBC.myUnitType == UnitType.Player,
            UnitType.Gimmick => myUnitType != UnitType.Summon && assailantBC.myUnitType == UnitType.Player,
            _ => false,
        };
    }

    /// <summary>Replaces a bullet with the unit that fired it.</summary>
    public void ValidateAssailantBC(ref QorBattleController2? assailantBC)
    {
        if (assailantBC != null && assailantBC.myUnitType == UnitType.Bullet)
            assailantBC = assailantBC.GetTopBattleController();
    }

    /// <summary>Damage that a player's unit takes when its own attack is reflected.</summary>
    float ReduceReflectDamage(QorBattleController2? battleController, float reflectDamage) =>
        battleController != null && battleController.myUnitType == UnitType.Player && battleController.mReduceReflectDamageValue < 1
            ? reflectDamage * battleController.mReduceReflectDamageValue
            : reflectDamage;

    /// <summary>
    /// Either the job or the class is enough; an id without a unit gives false.
    /// </summary>
    public bool CheckAssailantIsToma(int instanceID) => UnitOf(instanceID) is { charaJob: JobNeverReflected } or QorDidaziPlayerBattleController2;

    internal bool CheckAssailantIsDouble(int instanceID) => UnitOf(instanceID) is { charaJob: (int)Job.DayRuzidoz or (int)Job.KyojinEren };

    /// <summary>Hook for units with uncommonly many hit points, which limit percentage damage.</summary>
    protected virtual float LimitShare(float damage, in QorAddDamageData hit) => damage;

    /// <summary>
    /// Atk is a fraction for MaxHP, Penetrate and NowHP, rounded up: 0.25 of 1050 is 262.5 and
    /// gives 263. HP1 takes all but one point, 1049 of 1050, and Constant uses Atk as the amount
    /// itself.
    /// </summary>
    float PercentDamage(in QorAddDamageData hit) => hit.PercentType switch
    {
        PercentDamageType.MaxHP or PercentDamageType.Penetrate => Math.Max(MathF.Ceiling(GetMaxHp() * hit.Atk), 1),
        PercentDamageType.NowHP => Math.Max(MathF.Ceiling(hpPower * hit.Atk), 1),
        PercentDamageType.Dead => DeadlyDamage(hit),
        PercentDamageType.HP1 => MathF.Floor(hpPower) - 1,
        PercentDamageType.Constant => hit.Atk,
        _ => 1,
    };

    /// <summary>Enough for all lives that the hit goes through.</summary>
    float DeadlyDamage(in QorAddDamageData hit)
    {
        const float Surplus = 0.01f;
        // Revivals count only for a hit that goes on through them. With 1050 points and two
        // revivals the damage is 1050 * 3 = 3150, plus a surplus of 10.5 rounded down, so 3160.
        var lives = hit.NonStopRevival ? GetReviveController()?.CurrentRevivalCount ?? 0 : 0;
        var damage = MathF.Ceiling(GetMaxHp() * (lives + 1));
        if (lives > 0)
            damage += MathF.Floor(GetMaxHp() * Surplus);
        return QorDynamicStatusManager.Instance.IsDamageTrialStage() ? Math.Min(damage, 1) : damage;
    }
}
