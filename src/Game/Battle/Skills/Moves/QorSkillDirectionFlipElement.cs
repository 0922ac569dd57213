namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Turns its unit to the other side, or to a given one, frame by frame.</summary>
public class QorSkillDirectionFlipElement : QorSkillBaseElement2
{
    const float LeastTilt = 0.001f;

    public DirectionMode directionMode;

    /// <summary>Degrees in a second.</summary>
    public float rotationSpeed;

    /// <summary>Above 0 the unit looks a little towards the camera, below 0 away from it.</summary>
    public float rotationHoseiX;

    Vector3 targetDirection;

    public enum DirectionMode
    {
        Flip = 0,
        Right = 1,
        Left = 2,
    }

    public override void RunElement()
    {
        if (recoveryFlag || parentBattleController.Alive() is not { } unit)
            return;
        if (runFrameCount == 1)
            targetDirection = GetTargetDirection(unit.Transform.Forward);
        unit.Transform.Rotation = Maths.RotateTowards(unit.Transform.Rotation, Maths.Look(targetDirection), rotationSpeed * Time.Frame);
    }

    Vector3 GetTargetDirection(Vector3 forward)
    {
        var isLeft = directionMode == DirectionMode.Left || (directionMode == DirectionMode.Flip && forward.Z >= 0);
        var tilt = Math.Abs(rotationHoseiX) < LeastTilt ? 0 : forward.Z < 0 ? -rotationHoseiX : rotationHoseiX;
        return new(tilt, 0, isLeft ? -1 : 1);
    }
}
