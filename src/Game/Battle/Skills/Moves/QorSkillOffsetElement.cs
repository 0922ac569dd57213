namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Puts its unit to a place of the stage for as long as the skill runs.</summary>
public class QorSkillOffsetElement : QorSkillBaseElement2
{
    public Vector3 m_OffsetPosition;

    /// <summary>Axes on which the offset counts.</summary>
    public bool m_UseXOffset, m_UseYOffset, m_UseZOffset;

    bool m_SetFlag;
    Vector3 m_PrevPosition;

    public override void SetupElement()
    {
        base.SetupElement();
        m_SetFlag = false;
    }

    public override void RunElement()
    {
        if (!IsLive || m_SetFlag || parentBattleController.Alive() is not { } unit)
            return;
        m_SetFlag = true;
        var place = m_PrevPosition = unit.Transform.Position;
        unit.Transform.Position = new(m_UseXOffset ? m_OffsetPosition.X : place.X, m_UseYOffset ? m_OffsetPosition.Y : place.Y,
            m_UseZOffset ? m_OffsetPosition.Z : place.Z);
    }

    public override void EndElement()
    {
        base.EndElement();
        if (m_SetFlag && parentBattleController.Alive() is { } unit)
            unit.Transform.Position = m_PrevPosition;
        m_SetFlag = false;
    }
}
