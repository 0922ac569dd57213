namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Follows its owner beside the plane of the battle.</summary>
public class QorSkillItemHitElement3 : QorSkillItemHitElement2
{
    public bool xOffset;
    public float xOffValue;

    protected override float? OffsetX => xOffset ? xOffValue : null;
}
