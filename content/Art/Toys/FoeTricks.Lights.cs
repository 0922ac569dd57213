using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Units.Records;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Toys;

// Enemies with burning lights, and those that have put out lights.
internal static partial class FoeTricks
{
    const string Snuffer = "P_Snuffer";

    /// <summary>Of the lantern in the hand that is nearer to the player, as it stands.</summary>
    static readonly Vector3 lantern = new(-1.55f, .56f, .56f);

    /// <summary>The last light that was put out burns in the lantern of the unit that did it, for as long as it throws sparks.</summary>
    public static Template StolenLight => UnitRoots.Make("StolenLight", body =>
    {
        var m = new Model(null, 260);
        m.Felt(0xFFC85A).Lit(1.5f).Ball(V(0, 0, 0), V(.245f, .245f, .245f)).Cone(V(0, .12f, 0), V(0, .42f, 0), .13f, .02f, .05f);
        var flame = body.Child("Flame");
        flame.With<MeshHolder>(holder => holder.SharedMesh = m.Build().ToMesh("stolen_light"));
        flame.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        BattleEffects.Add(body, "Shine", BattleEffects.Glow, 0, .3f, 2.6f, p =>
        {
            p.Loop = true;
            p.Duration = 1;
            p.Bursts = [];
            p.Rate = 12;
            p.StartColor = new(1, .7f, .25f, .3f);
            p.StartColor2 = new(1, .8f, .35f, .3f);
        });
        body.With<QorAvatarBody>();
    }, o =>
    {
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        o.With<QorSkillManager2>();
        o.With<QorBattleController2>(light => (light.disableOutCheck, light.disableNameGUI) = (true, true));
    });

    public static void Light(SceneObject body, string name, IReadOnlyDictionary<string, SceneObject> nodes)
    {
        if (name == "P_Emberling")
        {
            Smoulder(nodes["HairTip"]);
            // The sparks come before the skin.
            var face = body.Get<QorAvatarSkinEquip>()!;
            (face.faceRendererIndexs, face.faceMaterialIndexs) = ([1], [face.indexFaceMaterial]);
        }
        else if (name == Snuffer)
        {
            var place = nodes["HandL"].Child("Lantern").Transform;
            place.Position = lantern;
            // It has no hit points: a blow at the lantern hurts its owner.
            body.GetAbove<QorEnemyBattleController2>()!.partsStatus1 = new()
                { partsObjects = [new QorPartsObjectData2
                {
                    partsAssetName = CommonSkills.Foes + ":StolenLight",
                    partsAttachTransform = place,
                    invisibleStart = true,
                }] };
        }
    }

    static void Smoulder(SceneObject tip)
    {
        var embers = tip.Child("Embers");
        BattleEffects.Add(embers, "Sparks", BattleEffects.Star, 0, .9f, .2f, p =>
        {
            p.Loop = true;
            p.Duration = 5;
            p.Bursts = [];
            p.Rate = 5;
            p.InWorld = true;
            p.Shape = EmitShape.Circle;
            p.Radius = .25f;
            p.StartSpeed = .3f;
            p.GravityModifier = -.12f;
            p.StartColor = new(1, .55f, .15f);
            p.StartColor2 = new(1, .85f, .35f);
            p.ColorOverLife = BattleEffects.Fades();
        });
        // Its size changes with every breath: started anew each time, no spark would be seen.
        embers.With<QorAvatarParticleScaling>(scaling => (scaling.baseScale, scaling.realTimeScaling) = (1, true));
    }
}
