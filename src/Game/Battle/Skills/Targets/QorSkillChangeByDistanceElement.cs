namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Starts one skill on its unit when the target is near, and another one when it is far.</summary>
public class QorSkillChangeByDistanceElement : QorSkillBaseElement2
{
    /// <summary>Distance to the target's surface from which the far skill is used.</summary>
    public float m_DistanceToUseFarSkill;

    public bool m_IsMainSkill;
    public string m_NearSkillName = "", m_FarSkillName = "", m_NoTargetSkillName = "";
    public CheckDistanceMode m_CheckDistanceMode;

    public enum CheckDistanceMode
    {
        HorizontalAndVertical = 0,
        HorizontalOnly = 1,
    }

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange([m_NearSkillName, m_FarSkillName, m_NoTargetSkillName]);
    }

    public override void RunElement()
    {
        // From where it begins: tapped in flight, its owner is past the foe by now.
        if (IsLive && parentBattleController.Alive() is { } owner)
            owner.GoDirectSkill(GetUseSkillName(owner), m_IsMainSkill, parentSkill!.Transform.Position, owner.Transform.Rotation, 1);
    }

    string GetUseSkillName(QorBattleController2 owner)
    {
        if (QorSkillPoolManager.Instance.GetBattleController(owner.GetEnemyTargetID()) is not { } target)
            return m_NoTargetSkillName;
        target.GetTargetPointAndRadius(out var place, out var radius);
        var way = place - (owner.GetTargetPoint() + parentSkill!.Transform.Position - owner.Transform.Position);
        if (m_CheckDistanceMode == CheckDistanceMode.HorizontalOnly)
            way.Y = 0;
        return way.Length() - radius < m_DistanceToUseFarSkill ? m_NearSkillName : m_FarSkillName;
    }
}
