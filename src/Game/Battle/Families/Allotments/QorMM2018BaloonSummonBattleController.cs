/*
 * Turns blows, death checks and refused effects into a buff for nearby party units. Each hook
 * picks one AddBuffData and hands it to GoPriorityDefense, which tests whether the gourd may act,
 * picks the area for the owner's skill level, buffs the player and supporter units inside it and
 * plays one skill. Join enters the gourd in its owner's list if the owner is of the matching type.
 */
namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>A gourd that swells. A blow at it splashes the party around it with juice, which heals.</summary>
public class QorMM2018BaloonSummonBattleController : StandInBattleController
{
    /// <summary>By skill level of its owner.</summary>
    public PriorityDefenseData[] m_PriorityDefenses = [];

    /// <summary>Skills of the juice after a blow, after instant death, and after a harmful effect.</summary>
    public AddBuffData m_AddBuffByDamage = new(), m_AddBuffByDeadDamage = new(), m_AddBuffByIgnoreBuff = new();

    public BuffType[] m_IgnoreBuffs = [];

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        // Comes before the base call because GoPriorityDefense does nothing once hpPower is 0;
        // this way the blow that fells the gourd still splashes.
        GoPriorityDefense(m_AddBuffByDamage);
        return base.AddDamage(addDamageData);
    }

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        GoPriorityDefense(addDamageData.PercentType == PercentDamageType.Dead ? m_AddBuffByDeadDamage : m_AddBuffByDamage);
        return base.AddPercentDamage(addDamageData);
    }

    public override NotifyBlockType CheckDeadOutBlock()
    {
        // The check serves only as a trigger: the answer is None whether or not juice was given.
        GoPriorityDefense(m_AddBuffByDeadDamage);
        return NotifyBlockType.None;
    }

    public override bool CheckAddBuff(BuffType bufftype)
    {
        // None goes to the base even if it stands in the list.
        if (bufftype == BuffType.None || !m_IgnoreBuffs.Contains(bufftype))
            return base.CheckAddBuff(bufftype);
        // A listed effect is refused even when GoPriorityDefense returns early and gives no juice.
        GoPriorityDefense(m_AddBuffByIgnoreBuff);
        return false;
    }

    protected override void Join(QorBattleController2? owner)
    {
        if (owner is QorMikuVadirol2018PlayerBattleController stringer && stringer != null)
            stringer.m_Baloons.Add(this);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(m_PriorityDefenses.Select(defence => defence.defenseSkillName)
            .Concat(new[] { m_AddBuffByDamage, m_AddBuffByDeadDamage, m_AddBuffByIgnoreBuff }.SelectMany(juice => juice.SkillNames)));
    }

    /// <summary>Gives all friends in reach the effect of the juice.</summary>
    void GoPriorityDefense(AddBuffData juice)
    {
        // Levels count from 1, so level 1 reads entry 0. Level 0 or a level beyond the list yields
        // null and nothing happens. A juice whose buffType is None switches its trigger off.
        if (IsStandingIn || hpPower <= 0 || juice.buffType == BuffType.None
            || m_PriorityDefenses.ElementAtOrDefault(parentSkillLevel - 1) is not { } defence
            || QorBattleManager.Instance.Alive() is not { } battle)
        {
            return;
        }
        Splash(battle.playerUnits);
        Splash(battle.supporterUnits);
        // Played once for each trigger, after both lists, even if nobody was in reach.
        goSkill(defence.defenseSkillName, false, false);

        void Splash(List<QorBattleController2> party)
        {
            foreach (var unit in party)
            {
                if (unit.Alive() is { } friend && friend.IsBattle() && Reaches(friend, defence))
                    AddBuff(friend, juice, defence.buffPower);
            }
        }
    }

    bool Reaches(QorBattleController2 unit, PriorityDefenseData area)
    {
        unit.GetTargetPointAndRadius(out var point, out var radius);
        // Half the box in world size. With scale 1 and a height of 4, half is 2, so a unit of
        // radius 0.5 is reached up to 2.5 from the centre. X is not tested.
        var (scale, half) = (Transform.LocalScale, Transform.LocalScale * area.areaSize / 2);
        // The box centre is mirrored when the gourd faces negative Z: a centre at Z 3 then lies at
        // -3.
        var ahead = Transform.Forward.Z < 0 ? -1 : 1;
        var away = point - Transform.Position - scale * area.areaCenter with { Z = ahead * area.areaCenter.Z };
        return MathF.Abs(away.Y) - radius <= MathF.Abs(half.Y) && MathF.Abs(away.Z) - radius <= MathF.Abs(half.Z);
    }

    void AddBuff(QorBattleController2 friend, AddBuffData juice, float power)
    {
        friend.SetSkillBuff(juice.buffType, QorBuff2.RestTurnTypes.Default, 1, power, 1, juice.buffIdleSkillName, juice.buffInvalidSkillName, "",
            juice.buffDamageSkillName, "", "",
            GetID(), AttributeType.None, NewAttributeType.None);
        // Runs on the friend's own skill manager but with the gourd's ID and attack values.
        // Without a manager only this skill is missing, as the buff is already set.
        friend.GetSkillManager()?.ExecParallelAssetPoolSkill(friend.GetTargetPoint(), friend.Transform.Rotation, GetID(), GetID(),
            juice.buffHitSkillName, GetAtkPower(),
            GetAtkAttribute(), GetAtkCriticalPower(), Chance.Sure, 0);
    }

    /// <summary>How far the juice goes, seen from the gourd, and how much good it does.</summary>
    public class PriorityDefenseData
    {
        public string defenseSkillName = "";
        public Vector3 areaCenter, areaSize;
        /// <summary>
        /// Belongs to the level, not to the juice, so all three juices have the same strength.
        /// </summary>
        public float buffPower;
    }

    public class AddBuffData
    {
        public BuffType buffType;
        public string buffHitSkillName = "", buffIdleSkillName = "", buffInvalidSkillName = "", buffDamageSkillName = "";

        /// <summary>
        /// Feeds getAssetBundleNames; a new skill name in this class must be added here too, or it
        /// is not listed for loading.
        /// </summary>
        internal string[] SkillNames => [buffHitSkillName, buffIdleSkillName, buffInvalidSkillName, buffDamageSkillName];
    }
}
