namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Starts a skill on the nearest member of the party with a harmful effect, also on one who still waits for its throw.</summary>
public class QorSkillSearchHitElement : QorSkillBaseElement2
{
    public SearchType m_SearchType;
    public string m_HitSkillName = "";

    public enum SearchType
    {
        None = 0,
        UnitPlayerNearestBadStatus = 1,
    }

    public override void GetAssetBundles(List<string> list)
    {
        list.Add(m_HitSkillName);
    }

    public override void RunElement()
    {
        if (!IsLive || m_HitSkillName == "" || m_SearchType != SearchType.UnitPlayerNearestBadStatus || parentSkill.Alive() is not { } skill
            || FindSufferer() is not { } unit || unit.mySkillManager.Alive() is not { } manager)
        {
            return;
        }
        manager.ExecParallelAssetPoolSkill(unit.GetTargetPoint(), Transform.Rotation, skill.topOwnerID, parentSkillManagerScr.Alive()?.uniqueID ?? 0,
            m_HitSkillName, skill.atkPower, skill.atkAttributeType, PartsType.Body, false, 1, skill.atkCriticalPower, skill.atkHitRitu, 0, false);
    }

    QorBattleController2? FindSufferer() => QorBattleManager.Instance.Alive()?.playerUnits
        .Where(unit => unit != null && (unit.IsBattle() || unit.nowMode.IsInLine())
            && unit.buffStatus.Exists(buff => QorBuff2.IsBadBuff(buff.buffType)))
        // Friends first, and then its owner.
        .MinBy(unit => (unit == parentBattleController, Vector3.DistanceSquared(unit.Transform.Position, Transform.Position)));
}
