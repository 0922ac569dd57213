namespace Vantoria.Game.Figures;

/// <summary>Brings the depth of its node closer to a reference, or further away. For template authors; no template uses it yet.</summary>
public class QorXProjection : Component
{
    /// <summary>The reference.</summary>
    public float judgeWorldX;

    /// <summary>Factors before and behind it.</summary>
    public float plusScaleX = 1, minusScaleX = 1;

    public float plusLimitX = 100, minusLimitX = -100;
    public float offsetX;

    Vector3 originLocalPosition;

    protected override void CreationStep() => originLocalPosition = Transform.LocalPosition;

    protected override void LateStep()
    {
        Transform.LocalPosition = originLocalPosition;
        var place = Transform.Position;
        var away = place.X - judgeWorldX;
        var x = offsetX + judgeWorldX + away * (away < 0 ? minusScaleX : plusScaleX);
        Transform.Position = place with { X = Math.Max(Math.Min(x, plusLimitX), minusLimitX) };
    }
}
