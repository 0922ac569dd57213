namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>Shared by all objects that the map's orthographic camera draws in perspective.</summary>
public static class PlanetSight
{
    /// <summary>Called once for each object, because later only the object moves and not the camera.</summary>
    public static void Capture(this QorIThreeDimensionalBehaviour planet, QorPerspectiveRenderingData data)
    {
        var eye = data.PerspectiveCam!;
        planet.PerspectiveMatrix = Camera.GpuProjection(eye.Projection, intoTexture: false);
        planet.ViewMatrix = eye.WorldToCamera;
        (planet.PerspectiveCameraPos, planet.PerspectiveCameraRot) = (data.perspectiveCamPos, data.perspectiveCamRot);
    }

    public static void Hand(this QorIThreeDimensionalBehaviour planet, IEnumerable<Renderer> renderers)
    {
        var eye = planet.PerspectiveCameraPos;
        foreach (var material in renderers.SelectMany(renderer => renderer.Materials))
        {
            material.SetKeyword("ManualProjection", true);
            material.SetMatrix("_ManualViewMatrix", planet.ViewMatrix);
            material.SetMatrix("_ManualProjectionMatrix", planet.PerspectiveMatrix);
            material.SetFloats("_projectionCameraPos", [eye.X, eye.Y, eye.Z]);
        }
    }

    /// <summary>Moves a touch area to the place where the perspective camera shows the planet, for the camera that handles touches.</summary>
    /// <param name="size">Size of the area in the world when the planet was created.</param>
    /// <param name="rider">Height of who sits on the planet, in its radius.</param>
    public static void Fit(CapsuleCollider area, Vector3 size, float share, float rider, Camera lens, Camera asking)
    {
        var planet = area.Transform;
        var middle = planet.Position;
        var edge = new Vector3(size.X / 2, 0, -size.Z / 2);
        area.Radius = Vector3.Distance(Seen(middle + edge), Seen(middle + edge with { X = -edge.X })) * share;
        area.Height = area.Radius * (2 + rider);
        area.Center = Seen(middle) + new Vector3(0, area.Radius * rider / 2, 0);

        Vector3 Seen(Vector3 point) => planet.ToLocal(asking.ScreenToWorld(lens.WorldToScreen(point)));
    }
}
