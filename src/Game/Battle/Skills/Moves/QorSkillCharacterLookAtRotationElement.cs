namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Tilts the model of its unit towards the target.</summary>
public class QorSkillCharacterLookAtRotationElement : TurningElement
{
    const float LeastSpread = 0.01f;

    /// <summary>Uses the target of the unit at the top of the chain that caused the skill.</summary>
    public bool useTopOwnerTarget;

    /// <summary>Degrees by which it misses, to either side.</summary>
    public Vector2 randomXAngleMinMax;

    /// <summary>Added to the angle, in degrees.</summary>
    public float CorrectionStartRotation;

    /// <summary>Kept while there is no target.</summary>
    float targetAngle;

    protected override void FindEnds(Transform node)
    {
        if ((useTopOwnerTarget ? GetTopOwnerBattleController() : parentBattleController).Alive() is { } unit && unit.GetEnemyTargetID() != 0)
            targetAngle = GetAngle(node, Scatter(unit.Transform.Position, unit.GetEnemyTargetPoint())) + CorrectionStartRotation;

        if (!UpdateInitialPosition)
            node.LocalRotation = Maths.Euler(StartRotation);
        StartQuaternion = node.LocalRotation;
        node.Rotation = Maths.AngleAxis(targetAngle, node.Right) * Transform.Rotation;
        EndQuaternion = node.LocalRotation;
        node.LocalRotation = StartQuaternion;
    }

    Vector3 Scatter(Vector3 from, Vector3 target)
    {
        if (randomXAngleMinMax.Length() <= LeastSpread)
            return target;
        var degrees = Rand.Range(randomXAngleMinMax.X, randomXAngleMinMax.Y) * (Rand.Range(0, 2) == 0 ? 1 : -1);
        return from + Vector3.Transform(target - from, Maths.AngleAxis(degrees, Vector3.UnitX));
    }

    /// <summary>Angle to a target in the plane in which the model can nod; upwards is negative.</summary>
    float GetAngle(Transform node, Vector3 target)
    {
        // From its middle: seen from its feet, a foe of its own size who stands before it would be high above.
        var way = target - (parentBattleController.Alive()?.GetTargetPoint() ?? node.Position);
        way -= node.Right * Vector3.Dot(way, node.Right);
        var angle = Maths.Angle(node.Forward, way);
        return Vector3.Dot(way, node.Up) >= 0 ? -angle : angle;
    }
}
