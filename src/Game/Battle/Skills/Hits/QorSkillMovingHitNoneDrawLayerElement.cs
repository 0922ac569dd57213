namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Also strikes units that can't be hit at the moment.</summary>
public class QorSkillMovingHitNoneDrawLayerElement : QorSkillMovingHitElement2
{
    public bool m_IsHitNoneDrawLayer;

    public override int GetHitLayer() => base.GetHitLayer() | (m_IsHitNoneDrawLayer ? Layers.Mask((int)Layer.NoneDraw) : 0);
}
