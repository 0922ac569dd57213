namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Kind of a marked point on an avatar (aim point, normal damage point, weak point).</summary>
public enum PointType
{
    TargetPoint = 0,
    NormalDamagePoint = 1,
    WeakDamagePoint = 2,
}
