namespace Vantoria.Content.Skills.Crafts;

/// <summary>Light that falls out of a door on a unit's body, as if there were a room behind it. From the other side it isn't seen.</summary>
internal static class DoorLight
{
    public const string Doorway = "Doorway";

    const int AfterEffects = 3100;

    const float Length = 4.6f, Open = .6f;

    static readonly Color lamp = new(1, .90f, .58f);

    /// <summary>Across the beam: its edges are soft.</summary>
    static readonly float[] strength = [0, .75f, 1, .75f, 0];

    /// <summary>The doorway looks inwards and cuts off everything in front of it. It leans with the body, but is not turned to the player.</summary>
    public static void AddDoorway(SceneObject body) => Array.Find(body.GetAllBelow<Transform>(inactive: true), node => node.Name == "Felt")!.Object
        .Child(Doorway).At(0, 0, .4f).Turned(0, 180, 0);

    public static Template Make(string name) => SkillKit.Effect(name, Open, o =>
    {
        var rays = o.Child("Rays");
        rays.With<MeshHolder>(holder => holder.SharedMesh = Beam());
        // After all else that can be seen through: it would hide that.
        var light = rays.With<MeshRenderer>(light =>
            light.SharedMaterials = [new(Shader.Find("Effect/Cut")!) { Name = "door_light", Queue = AfterEffects }]);
        o.With<QorBabyloneDirection>(door => door.targetRenderer = [light]);
        // A lamp that is lit behind it: only its colour changes, while it fades as the door shuts.
        o.With<QorRendererAnimation>(lamp => (lamp.targetRenderers, lamp.alpha) = ([light], false));
        o.With<QorParticleFadeOutController>(shuts => (shuts.m_PropertyNames, shuts.m_FadeOutTimeRate, shuts.m_MaxFadeOutAlpha) = (["_Color"], .6f, 1));
        o.With<ClipPlayer>(player => player.Clips = [player.Default = new() { Name = "light", Length = Open, Wrap = WrapMode.ClampForever, Tracks =
            [
                new()
                {
                    Path = "Rays",
                    Target = "position",
                    Curves = [Curve.Constant(0), Curve.Constant(0), Curve.Of((0, -Length), (.2f, 0), (Open, 0))],
                },
                new()
                {
                    Target = $"{nameof(QorRendererAnimation)}.{nameof(QorRendererAnimation.targetColor)}",
                    Curves = [Curve.Constant(1), Curve.Of((0, .45f), (.3f, 1)), Curve.Of((0, .2f), (.35f, 1)), Curve.Constant(1)],
                },
            ] }]);
    });

    static Mesh Beam()
    {
        const float near = .62f, far = 1.9f;
        List<Vector3> places = [];
        List<Color> colors = [];
        List<int> corners = [];
        for (var i = 0; i < strength.Length; i++)
        {
            var across = i * 2f / (strength.Length - 1) - 1;
            places.AddRange([new(0, across * near, 0), new(0, across * far, Length)]);
            colors.AddRange([lamp with { A = strength[i] }, lamp with { A = .2f * strength[i] }]);
            if (i > 0)
                corners.AddRange([2 * i - 2, 2 * i, 2 * i - 1, 2 * i - 1, 2 * i, 2 * i + 1]);
        }
        return new()
        {
            Name = "door_light", Vertices = [.. places], Normals = [.. places.Select(_ => Vector3.UnitX)],
            Uv = [.. places.Select(_ => Vector2.Zero)], Colors = [.. colors],
            Triangles = [.. corners],
        };
    }
}
