using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Toys;
using Vantoria.Engine.Physics;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Skills;

/// <summary>
/// A wall of loose stones behind the enemies: a companion that flies past them bounces back for a second hit. It stands for a few turns.
/// </summary>
internal static class StandingWall
{
    public const int Turns = 3;

    const float Height = 2.4f, Width = .7f;

    /// <summary>Deeper than any unit.</summary>
    const float Depth = 20;

    static readonly Lazy<Mesh> shape = new(() =>
    {
        var m = new Model(null, 900);
        var dice = new RandState(3);
        for (var row = 0; row < 6; row++)
        {
            var shift = row % 2 * .16f - .08f;
            for (var i = -1; i < 2; i += 2)
                m.Felt(dice.Range(0, 3) switch { 0 => 0x9AA0B0, 1 => 0xB8B4AC, _ => 0x868CA4 })
                    .Box(V(i * .17f + shift, .2f + row * .4f, dice.Range(-.05f, .05f)), V(.18f, .19f, .30f), .08f, .05f,
                        Turned(0, 0, dice.Range(-4f, 4f)));
        }
        m.Yarn(0x7FB04A).Ball(V(.04f, 2.40f, 0), V(.34f, .08f, .28f));
        return m.Build().ToMesh("standing_wall");
    });

    /// <param name="path">Under which an interrupted battle finds it again.</param>
    public static Template Make(string path) => Author.Template("Wall", o =>
    {
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        // A body of its own: against the helper itself a unit would waste its blow.
        var stones = o.Child("Stones").On((int)Layer.WallWithoutBullet);
        stones.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        stones.With<BoxCollider>(box => (box.Center, box.Size, box.Material) =
            (new(0, Height / 2, 0), new(Depth, Height, Width), new() { Bounciness = .8f, BouncinessCombine = Combine.Maximum }));
        var model = o.Child("Model").Turned(0, 90, 0);
        model.With<MeshHolder>(holder => holder.SharedMesh = shape.Value);
        model.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        o.With<QorSkillManager2>();
        o.With<QorSummonBattleController2>(wall =>
        {
            wall.floorCollider = stones;
            wall.destroyTurnCount = Turns;
            wall.forceMuteki = true;
            wall.dontUseGravity = true;
            wall.myAssetPath = path;
            wall.deadSkillName = CommonSkills.HelperGoes;
        });
    });
}
