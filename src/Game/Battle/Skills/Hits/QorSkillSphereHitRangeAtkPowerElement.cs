namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Strikes harder near its middle.</summary>
public class QorSkillSphereHitRangeAtkPowerElement : QorSkillSphereHitElement3
{
    /// <summary>Up to this distance the full rate holds.</summary>
    public float maximumPowerRadous = 5;

    /// <summary>X at the edge, Y near the middle.</summary>
    public Vector2 atkPowerRateMinMax = Vector2.One;

    protected override float GetAtkPowerRate(QorBattleController2 bc)
    {
        var distance = ((bc.GetTargetPoint() - Transform.Position) with { X = 0 }).Length();
        return distance <= maximumPowerRadous
            ? atkPowerRateMinMax.Y
            : Maths.Lerp(atkPowerRateMinMax.Y, atkPowerRateMinMax.X, Maths.InverseLerp(maximumPowerRadous, hitRadius, distance));
    }
}
