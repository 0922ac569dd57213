namespace Vantoria.Engine.Ui.Lists;

/// <summary>Glides a panel's object to a place, clip range included, then disables itself.</summary>
public sealed class SpringScroll : Component
{
    /// <summary>Design units, from which on it has arrived.</summary>
    const float Near = 0.1f;

    public Vector3 Target;

    /// <summary>Spring rate: after t seconds e^(−Strength × t) of the distance is left.</summary>
    public float Strength;

    Panel? panel;

    public static SpringScroll Begin(SceneObject panel, Vector3 target, float strength)
    {
        var spring = panel.Get<SpringScroll>() ?? panel.Add<SpringScroll>();
        (spring.Target, spring.Strength) = (target, strength);
        spring.Enabled = true;
        return spring;
    }

    protected internal override void EnableStep() => panel = Get<Panel>();

    protected internal override void FrameStep()
    {
        var gap = (Transform.LocalPosition - Target) * MathF.Exp(-Strength * Time.SteadyFrame);
        if (gap.Length() < Near)
        {
            DraggablePanel.MoveTo(Transform, panel, Target);
            Enabled = false;
        }
        else
        {
            DraggablePanel.MoveTo(Transform, panel, Target + gap);
        }
    }
}
