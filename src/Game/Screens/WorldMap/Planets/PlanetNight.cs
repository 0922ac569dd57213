namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>
/// The sky with the hoop on which the planets hang. It stands in the world and not in the space of the screens, whose size changes when the
/// device is turned.
/// </summary>
public class PlanetNight : Component, QorIThreeDimensionalBehaviour
{
    /// <summary>Distance of the planets from the centre of the ring.</summary>
    public const float Radius = 46;

    /// <summary>
    /// As far from the lens as the flat camera stands from the widgets, and farther: the planets' touch areas keep that distance and lie behind
    /// every button.
    /// </summary>
    const float Middle = 149, Lean = 12, Rise = 2.2f;

    /// <summary>The ring fills a wide screen; on one held upright its neighbours look in at both edges.</summary>
    const float WideView = 36, UprightView = 56;

    public Transform Ring, Hoop;

    /// <summary>Square, and one unit wide.</summary>
    public Transform Sky;

    /// <summary>Gets the touches that hit no planet.</summary>
    public BoxCollider DragArea;

    internal Action Touched = () => { };

    public Matrix4x4 PerspectiveMatrix { get; set; }

    public Matrix4x4 ViewMatrix { get; set; }

    public Vector3 PerspectiveCameraPos { get; set; }

    public Vector3 PerspectiveCameraRot { get; set; }

    public void PressSky() => Touched();

    public void ApplyPerspectiveRendering() => this.Hand(Hoop.Object.GetAllBelow<MeshRenderer>());

    public void ApplyPerspectiveScaling() { }

    /// <summary>Adjusts the position to the aspect of the screen.</summary>
    internal void Stand(QorPerspectiveRenderingData data)
    {
        var eye = data.PerspectiveCam!;
        eye.FieldOfView = Screen.Height > Screen.Width ? UprightView : WideView;
        Transform.Position = default;
        Transform.LocalScale = Vector3.One / Transform.Parent!.WorldScale;
        Ring.Position = eye.Transform.Position + eye.Transform.Forward * Middle + eye.Transform.Up * Rise;
        Ring.Euler = new(-Lean, 0, 0);
        // The flat camera sees two units from top to bottom.
        Sky.LocalScale = new(2 * Math.Max(1, (float)Screen.Width / Screen.Height));
        this.Capture(data);
        ApplyPerspectiveRendering();
    }
}
