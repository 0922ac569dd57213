using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Toys;

// Enemies of the Lantern Burrow: whom one sees by lamplight, who sneezes lights out, and who is one.
internal static partial class FoeTricks
{
    /// <summary>Seconds from the beginning of a turn to the sneeze.</summary>
    const float Sneezes = .55f;

    /// <summary>Of an outline: enough to see what it is, and to know that one sees too little.</summary>
    static readonly Color unlit = new(.42f, .34f, .54f);

    static Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> Burrow => new()
    {
        ["P_Glimmole"] = Is<LightShyEnemyBattleController>(mole => mole.appearsSkillName = CommonSkills.Foes + ":IsSeen"),
        ["P_Snuffling"] = Is<LightShyEnemyBattleController>(cold => (cold.feelsInDark, cold.sneezesAfter) = (1, Sneezes)),
        ["P_Glowbud"] = Is<QorEnemyBattleController2>(bud => Shines(bud, 2.6f, 1.2f, 4)),
        ["P_BarleyTwist"] = Is<QorSSSAlienEnemyBattleController>(twist => Sweet(twist, 5)),
        // She feels well enough in the dark.
        ["P_BroodyDusk"] = Is<LightShyEnemyBattleController>(hen => (hen.feelsInDark, hen.sneezesAfter, hen.isSlow, hen.appearsSkillName) =
            (.35f, Sneezes, true, CommonSkills.Foes + ":IsSeen")),
        ["P_LastLight"] = Is<LastLightEnemyBattleController>(lamp =>
        {
            (lamp.feelsInDark, lamp.darkSkillName) = (.4f, CommonSkills.Foes + ":SitsInTheDark");
            lamp.light = Shines(lamp, 30, 1.9f, 7);
            GimmickParts.AddPainting(lamp.light.Object, "Halo", -1.3f, Halo());
        }),
    };

    /// <summary>It is a lamp for all around it.</summary>
    /// <param name="reach">Half of the ground that it lights.</param>
    /// <param name="size">Of the shine that one sees.</param>
    static LitPlace Shines(QorEnemyBattleController2 foe, float reach, float high, float size)
    {
        var light = foe.Object.Child("Light");
        BattleEffects.Add(light.Child("Shine").At(-.8f, high), "Halo", BattleEffects.Glow, 0, .4f, size, p =>
        {
            p.Loop = true;
            p.PlayAtStart = true;
            p.Duration = 1;
            p.Bursts = [];
            p.Rate = 8;
            p.StartColor = new(1, .78f, .34f, .2f);
            p.StartColor2 = new(1, .86f, .46f, .2f);
        });
        light.With<LitPlace>(place => (place.reach, place.carrier) = (reach, foe));
        return light.Get<LitPlace>()!;
    }

    /// <summary>Around the bulb of the lamp that burns for everybody: one sees from afar whether it does.</summary>
    static Canvas Halo()
    {
        const int middle = 138, wide = 176, rays = 14;
        var canvas = new Canvas(-wide, middle - wide, wide, middle + wide, .6f).Glow(0, middle, wide, wide, 0xFFCC68, .62f, 1.3f);
        for (var i = 0; i < rays; i++)
        {
            var (x, y) = MathF.SinCos((i + .5f) * MathF.Tau / rays);
            var end = i % 2 == 0 ? 158 : 140;
            canvas.Fill(Shape.Path(5, 2, new(x * 104, middle + y * 104), new(x * end, middle + y * end)), 0xFFE8A8, .7f, 4);
        }
        return canvas;
    }

    /// <summary>Whoever hides where no light falls has a second skin for that: its own, but for the eyes, in the colour of the evening.</summary>
    public static void HidesInTheDark(SceneObject body, ModelMesh model, Dictionary<string, SceneObject> nodes, Texture face)
    {
        if (body.GetAbove<LightShyEnemyBattleController>() is not { feelsInDark: < 1 } shy)
            return;
        var shade = ToyParts.AddSkin(body, model.Dyed(unlit), nodes, Edged(), ToyParts.Face(face));
        shade.SharedMesh!.Name += " unlit";
        shade.Object.SetActive(false);
        (shy.lit, shy.shade) = (body.Transform.Find("Skin")!.Object, shade.Object);
    }

    /// <summary>Felt with a rim of light: a dark outline would be lost before the hills.</summary>
    static Material Edged()
    {
        var felt = ToyParts.Felt();
        felt.Name = "edged felt";
        felt.SetColor(Shader.PropertyId("_BehindCol"), new(.78f, .68f, .95f));
        return felt;
    }
}
