namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Looks around its own place. The skill that follows finds its own target.</summary>
public class QorSkillSearchByTargetSelectorElement : BranchElement
{
    public QorSkillTargetSelector m_SkillTargetSelector = new();
    public bool m_IsSearchEnemy = true;
    public bool m_IsSearchFriend;
    public bool m_IsSearchGimmick;

    /// <summary>Searches coins when there is no unit.</summary>
    public bool m_IsSearchCoin = true;

    /// <summary>A greater skill looks farther.</summary>
    public bool m_EnableSkillScale = true;

    /// <summary>Offset for an owner that faces right.</summary>
    public Vector3 m_OffsetPosition;

    protected override bool? HasTarget(QorBattleController2 owner)
    {
        var scale = m_EnableSkillScale ? owner.mySkillManager.Alive()?.skillScaleSize ?? 1 : 1;
        var offset = owner.CheckRightDirection() ? m_OffsetPosition : m_OffsetPosition with { Z = -m_OffsetPosition.Z };
        var place = Transform.Position + offset * scale;
        // The blow that follows goes up to a foe on a board, and down to one below it.
        if (owner is QorPlayerBattleController2 member)
            place.Y += member.HeightOfAim(place, m_SkillTargetSelector.areaWidth * scale);
        m_SkillTargetSelector.SearchTarget(place,
            owner.GetHitLayerMask(m_IsSearchFriend, m_IsSearchEnemy, m_IsSearchGimmick, false), scale, m_IsSearchCoin);
        return m_SkillTargetSelector.GetTargetCount() > 0;
    }
}
