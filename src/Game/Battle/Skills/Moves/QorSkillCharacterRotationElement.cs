namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Turns the model of its unit by given angles, or to them.</summary>
public class QorSkillCharacterRotationElement : TurningElement
{
    public RotationType rotationType = RotationType.PositionSpecified;

    /// <summary>Axis for the mode with one axis.</summary>
    public Vector3 axis;
    public float angle;

    /// <summary>Angles for the mode with three axes.</summary>
    public Vector3 vectorAngle;

    /// <summary>Local angles, for the end that is given.</summary>
    public Vector3 EndRotation;

    /// <summary>Axes of the world; otherwise the unit's own.</summary>
    public bool isWorldSpace;

    /// <summary>At the end the unit looks straight to one side again.</summary>
    public bool enabledFixedLeftRightDirectionAtEnd;

    public enum RotationType
    {
        ThreeAxis = 0,
        OneParam = 1,
        PositionSpecified = 2,
    }

    public override void EndElement()
    {
        base.EndElement();
        if (enabledFixedLeftRightDirectionAtEnd)
            parentBattleController.Alive()?.FixedLeftRightDirection();
    }

    protected override void FindEnds(Transform node)
    {
        if (!UpdateInitialPosition)
            node.LocalRotation = Maths.Euler(StartRotation);
        StartQuaternion = node.LocalRotation;
        if (rotationType == RotationType.PositionSpecified)
        {
            EndQuaternion = Maths.Euler(EndRotation);
            return;
        }

        var turn = rotationType == RotationType.ThreeAxis ? Maths.Euler(vectorAngle) : Maths.AngleAxis(angle, axis);
        node.Rotation = isWorldSpace ? turn * node.Rotation : node.Rotation * turn;
        EndQuaternion = node.LocalRotation;
        node.LocalRotation = StartQuaternion;
    }
}
