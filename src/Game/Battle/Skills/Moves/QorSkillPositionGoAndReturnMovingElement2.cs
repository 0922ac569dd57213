namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Carries its unit so far up and ahead, and back.</summary>
public class QorSkillPositionGoAndReturnMovingElement2 : TripElement
{
    public Vector3 movingPosition;

    /// <summary>Z is ahead of the unit; otherwise along the stage.</summary>
    public bool isLocalPosition = true;

    public bool useSkillScale = true;

    protected override Vector3? FindEnd(QorSkillManager2 manager)
    {
        var offset = isLocalPosition ? Vector3.Transform(movingPosition, manager.Transform.Rotation) : movingPosition;
        return startPosition + (offset with { X = 0 }) * (useSkillScale ? manager.skillScaleSize : 1);
    }
}
