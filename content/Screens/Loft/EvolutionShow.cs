/*
 * Lays out the scene in which one pet turns into another and gives its parts to
 * QorEvolutionEffect. Ways passes the template to the evolution panel as its effect prefab. The
 * old and the new pet share one place on the stage, with the material beside them and flash and
 * burst in front.
 */
using Vantoria.Game.Screens.Pets;
using static Vantoria.Content.Screens.Bells.RevealParts;

namespace Vantoria.Content.Screens.Loft;

/// <summary>A pet and a material become another pet. The reveal shows the new one.</summary>
internal static class EvolutionShow
{
    public static Template Template { get; } = BattleWindows.Piece("P_EvolutionShow", o =>
    {
        var show = o.With<QorEvolutionEffect>();
        var mask = o.Pic("white", 0, 0, 3000, 3000, -20, "Mask").Object.At(0, 0, 40);
        mask.With<BoxCollider>();
        // The mask starts clear because its fade sets out from 0; a visible colour would show
        // before the fade runs.
        mask.Get<Sprite>()!.Color = Kit.Rgb(0x170B33) with { A = 0 };
        show.mask = mask.Fades(0, .92f, .3f);

        var stage = o.Child("Stage").Both(0, -70, 0, 20);
        stage.Child("Rays").At(0, 70).Light("rays", 900, 30, 1).Color = new(1, .82f, .5f, .5f);
        (show.beforeSupporter, show.afterSupporter) = (Toy("Before"), Toy("After"));
        show.material = stage.Child("Material").At(190, 80, ToyZ).With<ThingToy>(toy => toy.ThingSize = 150);
        var light = stage.Child("Flash").At(0, 70).Light("halo", 1500, ToyZ - 160, 9);
        // The fade runs from 1 to 0, so the light is hidden by hand until then.
        light.Alpha = 0;
        show.flash = light.Object.Fades(1, 0, .5f);
        show.burst = Scraps(stage.Child("Burst").At(0, 70, ToyZ - 100), p =>
        {
            Bursts(p, 50, 46, 760);
            (p.StartColor, p.StartColor2) = (Color.White, Kit.Rgb(0xE8E4F4));
        });
        (show.bounceSound, show.flashSound) = ("P_SE_Bounce_Felt_1", "P_SE_LevelUp");

        ThingToy Toy(string name) => stage.Child(name).At(0, 0, ToyZ).With<ThingToy>(toy => toy.FigureSize = 190);
    });
}
