namespace Vantoria.Engine.Drawing;

/// <summary>
/// A view's values for shaders. They include the light, which always comes from the upper left in front, so that a figure looks the same everywhere.
/// </summary>
readonly record struct Lens(Matrix4x4 ViewProjection, Vector3 Position, Vector4 Eye, Vector4 Sun, Vector4 Right, Vector4 Forward, float Pixel)
{
    static readonly Vector3 sun = Vector3.Normalize(new(-0.36f, 0.70f, -0.62f));

    /// <summary>Keyword of materials that are drawn through a projection of their own.</summary>
    public const string Manual = "ManualProjection";

    static readonly int manualView = Shader.PropertyId("_ManualViewMatrix"), manualProjection = Shader.PropertyId("_ManualProjectionMatrix"),
        manualPosition = Shader.PropertyId("_projectionCameraPos");

    public static Lens Of(Camera camera) => new(camera.WorldToCamera, camera.Projection, camera.Transform.Position, camera.PixelRect.Height);

    /// <summary>Lens of a material that has its own view and projection matrices.</summary>
    public static Lens Of(Material material, float pixelHeight)
    {
        var place = material.GetFloats(manualPosition);
        return new Lens(material.GetMatrix(manualView), material.GetMatrix(manualProjection),
            place.Length >= 3 ? new Vector3(place) : Vector3.Zero, pixelHeight);
    }

    /// <summary>Depth of a point along the view.</summary>
    public float Distance(Vector3 point) => Vector3.Dot(point - Position, Forward.AsVector3());

    public float NearestDistance(Bounds box) => Distance(box.Center) - Vector3.Dot(box.Extents, Vector3.Abs(Forward.AsVector3()));

    public float FarthestDistance(Bounds box) => Distance(box.Center) + Vector3.Dot(box.Extents, Vector3.Abs(Forward.AsVector3()));

    Lens(in Matrix4x4 view, in Matrix4x4 projection, Vector3 position, float pixelHeight) : this(view * projection, position, default, default,
        new Vector4(view.M11, view.M21, view.M31, 0), new Vector4(view.M13, view.M23, view.M33, 0), 0)
    {
        var up = new Vector4(view.M12, view.M22, view.M32, 0);
        Eye = projection.M34 != 0 ? new Vector4(position, 1) : -Forward;
        Sun = Right * sun.X + up * sun.Y + Forward * sun.Z;
        // At the distance 1; shaders multiply by the distance, which is 1 everywhere without perspective.
        Pixel = 2 / Math.Max(projection.M22 * pixelHeight, 0.0001f);
    }
}
