namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>A line ahead of its unit that guards all units behind it against hits and certain bad effects.</summary>
public class GuardLine : UnitPart
{
    /// <summary>Seconds: the blows of one attack meet the same guard.</summary>
    const float GuardTime = 0.3f;

    /// <summary>Defence by skill level.</summary>
    public DidaziDefense[] didaziDefenses = [];

    /// <summary>Distance of the line ahead of the unit.</summary>
    public float didaziDefenseStartZ = 2;

    /// <summary>Skills that run on each guarded unit.</summary>
    public string guardHitSkillName = "", guardBuffIdleSkillName = "", guardBuffDamageSkillName = "";

    /// <summary>Effects that stay outside.</summary>
    public BuffType[] didaziIgnoreBuffs = [];

    /// <summary>The unit has guarded once, and from then on no blow throws it.</summary>
    [Passing]
    internal bool kamojoDefenseFlag;

    float nextGuard;

    /// <summary>The unit's abilities at one skill level.</summary>
    public class DidaziDefense
    {
        public string didaziDefenseSkillName = "";

        /// <summary>How strongly its friends are guarded, as a share of its attack.</summary>
        public float guardAtkPowerRate;
    }

    internal override IEnumerable<string> AssetNames => [.. didaziDefenses.Select(defence => defence.didaziDefenseSkillName), .. base.AssetNames];

    DidaziDefense? getDefenseData(int skilllv) => didaziDefenses.ElementAtOrDefault(skilllv - 1);

    /// <returns>Result of the hit if the line stops it; otherwise null.</returns>
    internal QorDamageData? Meet(QorPlayerBattleController2 unit, in QorAddDamageData blow)
    {
        if (unit.hpPower <= 0)
            return QorDamageData.Refused(NotifyBlockType.AlreadyDied);
        var isPercent = blow.PercentType != PercentDamageType.NotPercent;
        var isShielded = isPercent ? blow.BlockBuffs is { } blocks && unit.IsBuff(blocks) == BuffType.BehemothShield : unit.IsEnabledBehemothShield();
        if (isShielded || unit.IsEnabledSweetsShield() || blow.IsAilment)
            return null;
        Guard(unit);
        return blow.PercentType == PercentDamageType.Dead ? QorDamageData.Refused(NotifyBlockType.BattleController) : null;
    }

    /// <returns>False for effects that the line stops.</returns>
    internal bool LetsIn(QorPlayerBattleController2 unit, BuffType effect)
    {
        if (unit.IsInMagicBarrier())
            return !QorBuff2.IsBadBuff(effect);
        if (effect == BuffType.None || !didaziIgnoreBuffs.Contains(effect))
            return true;
        Guard(unit);
        return false;
    }

    void Guard(QorPlayerBattleController2 unit)
    {
        kamojoDefenseFlag = true;
        if (Time.Now < nextGuard || getDefenseData(unit.skillLevel) is not { } defence)
            return;
        nextGuard = Time.Now + GuardTime;
        if (QorBattleManager.Instance.Alive() is { } battle)
        {
            Guard(unit, battle.playerUnits, defence, battle);
            Guard(unit, battle.supporterUnits, defence, battle);
        }
        unit.goSkill(defence.didaziDefenseSkillName, false, false);
    }

    void Guard(QorPlayerBattleController2 unit, List<QorBattleController2> units, DidaziDefense defence, QorBattleManager battle)
    {
        var line = unit.Transform.Position.Z + unit.Transform.Forward.Z * (unit.GetSkillManager()?.GetModelScale() ?? 1) * didaziDefenseStartZ;
        var isRight = unit.Transform.Forward.Z >= 0;
        foreach (var other in units)
        {
            if (other.Alive() is not { } friend || !friend.IsBattle())
                continue;
            friend.GetTargetPointAndRadius(out var point, out var radius);
            if (isRight ? point.Z - radius <= line : point.Z + radius >= line)
                Guard(unit, friend, defence, battle);
        }
    }

    void Guard(QorPlayerBattleController2 unit, QorBattleController2 friend, DidaziDefense defence, QorBattleManager battle)
    {
        var power = unit.GetAtkPower() * defence.guardAtkPowerRate;
        if (friend.CheckCritical(unit.GetAtkCriticalPower(), out var more))
        {
            power *= more;
            battle.NotifySkillBuff(friend, BuffType.Guard, 1, power, friend.GetTargetPoint(), true);
        }
        friend.SetSkillBuff(BuffType.Guard, QorBuff2.RestTurnTypes.Default, 1, power, 1, guardBuffIdleSkillName, "", "",
            guardBuffDamageSkillName, "", "", unit.GetID(),
            AttributeType.None, NewAttributeType.None);
        friend.GetSkillManager()?.ExecParallelAssetPoolSkill(friend.GetTargetPoint(), friend.Transform.Rotation, unit.GetTopOwnerID(),
            unit.GetID(), guardHitSkillName,
            unit.GetAtkPower(), unit.GetAtkAttribute(), unit.GetAtkCriticalPower(), Chance.Sure, 0);
    }
}
