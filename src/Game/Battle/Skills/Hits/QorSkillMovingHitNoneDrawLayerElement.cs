namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Moving hit that also strikes units that can't be hit at the moment.</summary>
public class QorSkillMovingHitNoneDrawLayerElement : QorSkillMovingHitElement2
{
    public bool m_IsHitNoneDrawLayer;

    public override int GetHitLayer() => base.GetHitLayer() | (m_IsHitNoneDrawLayer ? Layers.Mask((int)Layer.NoneDraw) : 0);

    /// <summary>Its owner and his friends may be out of reach, too, while they act.</summary>
    protected override bool MayStrike(QorBattleController2 unit) =>
        base.MayStrike(unit) && (!m_IsHitNoneDrawLayer || IsOnStruckSide(unit.GetID(), base.GetHitLayer()));
}
