/*
 * Makes a striped tube that stretches between two nodes. The mesh itself has no length: each
 * corner is shared out between the bones Near and Far, and their distance draws it out. Make
 * builds a whole unit with a model at the far end and calls Weave, which can also hang the mesh on
 * another object.
 */
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Toys;
using Vantoria.Engine.Physics;

namespace Vantoria.Content.Skills;

/// <summary>A woven band between a hand and its target. The skill that throws it moves both ends.</summary>
internal static class HookedBand
{
    const int Stripes = 12, Sides = 6;

    const float Thick = .11f;

    /// <summary>
    /// Built on first use and then shared by all bands, so whoever changes this mesh changes it for
    /// each of them.
    /// </summary>
    static readonly Lazy<Mesh> woven = new(() =>
    {
        var corners = new MeshVertex[Stripes * 2 * Sides];
        List<ushort> triangles = [];
        for (var i = 0; i < corners.Length; i++)
        {
            var (end, side) = Math.DivRem(i, Sides);
            // How much the far bone pulls, out of 255. Rings 0 to 23 give steps 0, 1, 1, 2, 2 up
            // to 12, thus weights 0, 21, 21, 42 up to 255. Two rings share each inner place so
            // that stripes can meet there with different colours.
            var far = (uint)((end + 1) / 2 * 255 / Stripes);
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / Sides);
            Vector3 outwards = new(cos, sin, 0);
            corners[i] = new()
            {
                Place = outwards * Thick,
                Normal = outwards,
                Uv = new((int)Stuff.Yarn / 3f, 0),
                Color = end / 2 % 2 == 0 ? 0xFFD08F2E : 0xFFE0F4FF,
                Bones = 1 << 8,
                Weights = 255 - far | far << 8,
            };
            // Only an even ring begins a stripe; between an odd one and the next there is no gap
            // to cover. The remainder leads the last side back to the first and closes the tube.
            if (end % 2 == 0)
                triangles.AddRange(Quad(i, end * Sides + (side + 1) % Sides));
        }
        var mesh = Mesh.Build(corners, [[.. triangles]], ["Near", "Far"], [Matrix4x4.Identity, Matrix4x4.Identity]);
        mesh.Name = "hooked_band";
        return mesh;

        static ushort[] Quad(int a, int b) => [(ushort)a, (ushort)b, (ushort)(a + Sides), (ushort)b, (ushort)(b + Sides), (ushort)(a + Sides)];
    });

    /// <param name="hook">Model at its far end.</param>
    public static Template Make(string hook) => UnitRoots.Make("Band", body =>
    {
        var (near, far) = (body.Child("Near"), body.Child("Far"));
        SkillScore.Model(far, hook, .4f);
        Weave(body, near.Transform, far.Transform);
        body.With<QorAvatarBody>();
    }, o =>
    {
        // Physics must not move the band, since the skill that throws it does.
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        o.With<QorSkillManager2>();
        o.With<QorCopyAvatarBattleController2>(band => band.maxLifeTime = .75f);
    });

    /// <summary>A mesh between two nodes, which follows both.</summary>
    public static SkinnedMeshRenderer Weave(SceneObject on, Transform near, Transform far) => on.Child("Skin").With<SkinnedMeshRenderer>(skin =>
    {
        (skin.SharedMesh, skin.SharedMaterials, skin.Bones) = (woven.Value, [ToyParts.Felt()], [near, far]);
        // Set by hand, because bounds taken from a mesh without length would be far too small and
        // the stretched band could be culled.
        skin.LocalBounds = new(Vector3.Zero, new(20, 20, 20));
    });
}
