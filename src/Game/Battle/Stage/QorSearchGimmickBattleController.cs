namespace Vantoria.Game.Battle.Stage;

/// <summary>Watches a part of the stage and reports intruders to the battle, which sends an NPC after them.</summary>
public partial class QorSearchGimmickBattleController : QorGimmickBattleController2
{
    /// <summary>The gimmick can take damage.</summary>
    public bool m_EnableBreak;

    /// <summary>Skill of the gimmick when it has found a unit, and skill on that unit.</summary>
    public string m_FoundSkillName = "", m_MarkSkillName = "";

    public UnitType[] m_TargetUnitTypes = [];

    /// <summary>Name of the NPC that is summoned for found units.</summary>
    public string m_ToAutoNPCName = "";

    /// <summary>Attackers of the gimmick count as found.</summary>
    public bool m_SearchOnDamage;

    protected override void TriggerStep(Collider other) => Find(QorSkillPoolManager.Instance.GetBattleController(other.BodyId));

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (m_SearchOnDamage)
            Find(addDamageData.TopAssailantBc.Alive());
        return m_EnableBreak
            ? base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower)
            : new(true, alldamage, attributeDamage, NotifyBlockType.None);
    }

    public override void NotifyInvalidatedDamageByWaitingAutoNPC(QorBattleController2? assailant)
    {
        if (m_SearchOnDamage)
            Find(assailant);
    }

    public virtual void NotifyFoundCharacter(QorBattleController2 foundBC) => Find(foundBC);

    bool IsTargetUnit(UnitType unitType) => Array.IndexOf(m_TargetUnitTypes, unitType) >= 0;

    void Find(QorBattleController2? unit)
    {
        if (unit == null || QorBattleManager.Instance.Alive() is not { EnabledSearchGimmick: true } battle || !unit.IsBattle()
            || !IsTargetUnit(unit.myUnitType)
            || !battle.CheckSearchGimmickRunning() || !battle.NotifySearchUnitByGimmick(unit, m_ToAutoNPCName))
        {
            return;
        }
        GoDirectSkill(m_FoundSkillName, false, false);
        unit.GoDirectSkill(m_MarkSkillName, false, false);
        // Also reports the unit's other form, and the unit inside a ball.
        if (unit is QorPlayerBattleController2 member && member.GetTransformPlayerBattleController() is { } other)
        {
            battle.NotifySearchUnitByGimmick(other, m_ToAutoNPCName);
            // Marked again when it appears.
            (unit.GetAvatar() as QorTransformAvatar).Alive()?.TransformedSkillName = m_MarkSkillName;
        }
        if (unit.IsPrincessOrderUnitBall() && unit.Object.Name is var name && name.EndsWith("Ball", StringComparison.Ordinal)
            && QorAvatarManager.Instance.Alive()?.GetAvatar(name[..^"Ball".Length], false).Alive()?.GetBattleController() is { } called)
        {
            battle.NotifySearchUnitByGimmick(called, m_ToAutoNPCName);
        }
    }
}
