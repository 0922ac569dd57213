/*
 * Guards friends whenever this unit is struck or a listed bad effect is tried on it. AddDamage,
 * AddPercentDamage and CheckAddBuff each decide whether the door shuts, and ShutDoor then puts a
 * Guard buff on the friends who stand behind the door line. The field openFrom limits how often
 * that happens, while kamojoDefenseFlag silences the unit's own damage skills. What the guard is
 * worth comes from the DidaziDefense of the present skill level.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Shuts the door at every blow: whoever stands behind him is guarded. Nothing that he does is thrown back.</summary>
public partial class QorDidaziPlayerBattleController2 : QorPlayerBattleController2
{
    /// <summary>Seconds: the blows of one attack meet the same door.</summary>
    const float DoorTime = 0.3f;

    /// <summary>By skill level.</summary>
    public DidaziDefense[] didaziDefenses = [];

    /// <summary>How far ahead of him the door shuts.</summary>
    public float didaziDefenseStartZ = 2;

    /// <summary>On each of those whom he guards.</summary>
    public string guardHitSkillName = "", guardBuffIdleSkillName = "", guardBuffDamageSkillName = "";

    /// <summary>Bad effects that stay outside.</summary>
    public BuffType[] didaziIgnoreBuffs = [];

    /// <summary>He has shut the door once, and from then on no blow throws him.</summary>
    internal bool kamojoDefenseFlag;

    /// <summary>
    /// Time from which the door may shut again; it starts at zero.
    /// </summary>
    float openFrom;

    /// <summary>What he can do at one skill level.</summary>
    public class DidaziDefense
    {
        public string didaziDefenseSkillName = "";

        /// <summary>How strongly his friends are guarded, as a share of his attack.</summary>
        public float guardAtkPowerRate = 1;
    }

    public DidaziDefense? getDefenseData() => getDefenseData(skillLevel);

    /// <summary>
    /// Level 1 reads index 0. A level of 0 or one past the end gives null, and then no friend is
    /// guarded.
    /// </summary>
    public DidaziDefense? getDefenseData(int skilllv) => didaziDefenses.ElementAtOrDefault(skilllv - 1);

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        if (hpPower <= 0)
            return QorDamageData.Refused(NotifyBlockType.AlreadyDied);
        // A shield of his own takes the blow, so the door stays open. Otherwise it shuts before
        // the base counts the damage, and the guard is already up by then.
        if (!IsEnabledSweetsShield() && !IsEnabledBehemothShield())
            ShutDoor();
        return base.AddDamage(addDamageData);
    }

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        if (hpPower <= 0)
            return QorDamageData.Refused(NotifyBlockType.AlreadyDied);
        // The && binds first: either the blow names blocking buffs and the Behemoth shield is
        // among those that hold, or the sweets shield is up.
        if (addDamageData.BlockBuffs is { } blocks && IsBuff(blocks) == BuffType.BehemothShield || IsEnabledSweetsShield())
            return base.AddPercentDamage(addDamageData);
        ShutDoor();
        // Instant death is refused, yet the door has shut for the friends by now; other percent
        // damage goes on to the base.
        return addDamageData.PercentType == PercentDamageType.Dead ? QorDamageData.Refused(NotifyBlockType.BattleController) : base.AddPercentDamage(addDamageData);
    }

    public override bool CheckAddBuff(BuffType bufftype)
    {
        // Inside the barrier the buff list is not consulted and the door does not move: bad
        // effects fail and the others pass.
        if (IsInMagicBarrier())
            return !QorBuff2.IsBadBuff(bufftype);
        if (bufftype == BuffType.None || !didaziIgnoreBuffs.Contains(bufftype))
            return true;
        // Even an effect that is turned away counts as a blow and raises the guard.
        ShutDoor();
        return false;
    }

    /// <summary>
    /// Null means that no damage skill is played, so he keeps his stance.
    /// </summary>
    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        kamojoDefenseFlag ? null : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override void NotifyBlock(NotifyBlockType notifyBlockType, Vector3 missPosition) => goSkill(guardBuffDamageSkillName, false, false);

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        // Empty names are dropped, since levels and effects may be left without a skill.
        abnames.AddRange(didaziDefenses.Select(defence => defence.didaziDefenseSkillName)
            .Concat([guardHitSkillName, guardBuffIdleSkillName, guardBuffDamageSkillName]).Where(name => !string.IsNullOrEmpty(name)));
    }

    void ShutDoor()
    {
        // Set before the early return, so he stands firm even when the door is still shut or his
        // level has no defence.
        kamojoDefenseFlag = true;
        if (Time.Now < openFrom || getDefenseData() is not { } defence)
            return;
        // A blow at 10.0 keeps the door from shutting anew until 10.3: one at 10.2 adds no guard,
        // one at 10.4 does.
        openFrom = Time.Now + DoorTime;
        if (Battle is { } battle)
        {
            Guard(battle.playerUnits, defence);
            Guard(battle.supporterUnits, defence);
        }
        goSkill(defence.didaziDefenseSkillName, false, false);
    }

    void Guard(List<QorBattleController2> units, DidaziDefense defence)
    {
        // The line lies ahead of him on Z and moves with his model scale. At Z 10, facing forward
        // with scale 1 and a start of 2, it is at 12; facing the other way, at 8.
        var door = Transform.Position.Z + Transform.Forward.Z * (GetSkillManager()?.GetModelScale() ?? 1) * didaziDefenseStartZ;
        var isRight = Transform.Forward.Z >= 0;
        foreach (var unit in units)
        {
            if (unit.Alive() is not { } friend || !friend.IsBattle())
                continue;
            friend.GetTargetPointAndRadius(out var point, out var radius);
            // The near edge counts, not the centre: with the door at 12, a friend at 12.5 with
            // radius 1 reaches back to 11.5 and is guarded.
            if (isRight ? point.Z - radius <= door : point.Z + radius >= door)
                Guard(friend, defence);
        }
    }

    void Guard(QorBattleController2 friend, DidaziDefense defence)
    {
        var power = GetAtkPower() * defence.guardAtkPowerRate;
        // A critical makes the guard stronger: an attack of 200 at rate 0.5 gives 100, and a
        // factor of 1.5 raises it to 150. Only then is the buff announced here.
        if (friend.CheckCritical(GetAtkCriticalPower(), out var more))
        {
            power *= more;
            Battle?.NotifySkillBuff(friend, BuffType.Guard, 1, power, friend.GetTargetPoint(), true);
        }
        friend.SetSkillBuff(BuffType.Guard, QorBuff2.RestTurnTypes.Default, 1, power, 1, guardBuffIdleSkillName, "", "", guardBuffDamageSkillName, "", "", GetID(),
            AttributeType.None, NewAttributeType.None);
        // The hit skill carries his plain attack power; the guard rate and the critical factor go
        // into the buff alone.
        friend.GetSkillManager()?.ExecParallelAssetPoolSkill(friend.GetTargetPoint(), friend.Transform.Rotation, GetTopOwnerID(), GetID(), guardHitSkillName,
            GetAtkPower(), GetAtkAttribute(), GetAtkCriticalPower(), Chance.Sure, 0);
    }
}
