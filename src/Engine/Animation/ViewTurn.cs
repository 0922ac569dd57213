using Vantoria.Engine.Drawing;

namespace Vantoria.Engine.Animation;

/// <summary>
/// Turns a figure from its profile towards the player, on both sides. Sits at the feet, below the node "Stand" and above the node "Head". Clips
/// animate both settings.
/// </summary>
public sealed class ViewTurn : Component
{
    /// <summary>Degrees, for a figure in profile; one that looks at the camera or away from it is not turned.</summary>
    const float Shown = 55;

    /// <summary>The share of the turn that a blow takes back, so that it does not come out of the screen.</summary>
    public float Aside;

    /// <summary>The share of the body's lean that the head does not follow.</summary>
    public float Level;

    static readonly RunningList<ViewTurn> running = new(turn => turn.Advance());

    Transform? unit, head;
    OverClip headTurn;

    protected internal override void EnableStep()
    {
        unit = Felt.UnitOf(Transform);
        head = Transform.FindBelow("Head");
    }

    /// <inheritdoc cref="Felt.AdvanceAll"/>
    internal static void AdvanceAll() => running.Step();

    internal override void Appear() => running.Add(this);

    internal override void Vanish() => running.Remove(this);

    void Advance()
    {
        if (unit == null)
            return;
        float away = Maths.SignedAngle(unit.Forward, TowardsCamera(), unit.Up), profile = MathF.Min(MathF.Abs(away), 180 - MathF.Abs(away)) / 90;
        Transform.LocalRotation = Maths.AngleAxis(MathF.Sign(away) * profile * Shown * (1 - Aside), Vector3.UnitY);
        if (head != null && head.Parent is { } neck)
            headTurn.Turn(head, Level > 0.01f ? Upright(unit, neck) : Quaternion.Identity);
    }

    /// <summary>Turns the head back in the plane in which the body leans.</summary>
    Quaternion Upright(Transform unit, Transform neck)
    {
        var unturned = Quaternion.Conjugate(unit.Rotation);
        var lean = unturned * Transform.Parent!.Rotation;
        var above = unturned * neck.Rotation;
        var angle = MathF.IEEERemainder(2 * MathF.Atan2(lean.X, lean.W), MathF.Tau) * 180 / MathF.PI;
        return Quaternion.Conjugate(above) * Maths.AngleAxis(-angle * Level, Vector3.UnitX) * above;
    }

    /// <summary>Direction from the figure to the camera.</summary>
    Vector3 TowardsCamera() => Camera.Watching(Object.Layer) is { } camera ? -camera.Transform.Forward : Vector3.UnitX;
}
