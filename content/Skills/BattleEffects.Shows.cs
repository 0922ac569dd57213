/*
 * Builds two templates for single places: a splash of drops, and a curtain whose halves meet in
 * the middle. Shows calls SkillKit.Effect anew at each read, while the cloth is painted once, at
 * its first use, and kept.
 */
using Vantoria.Content.Art;
using static System.MathF;

namespace Vantoria.Content.Skills;

// Effects of single places.
internal static partial class BattleEffects
{
    static readonly Lazy<Material> cloth = new(() => Ink("curtain", false, 128, c =>
    {
        for (var i = 0; i < 16; i++)
            c.Wool(Shape.Box(-120 + i * 16, 0, 19, 260, 5), i % 2 == 0 ? 0xC83A4E : 0xA42C42, 6, 5);
        c.Wool(Shape.Box(0, -120, 260, 8, 3), 0xFFC84E, 3, 3);
    }));

    static Template[] Shows =>
    [
        // Drops that fly up and fall back.
        SkillKit.Effect("Splash", .8f, o => Add(o.Child("Up").Turned(-90, 0, 0), "Drops", Wool, 16, .7f, .3f, p =>
        {
            p.Shape = EmitShape.Cone;
            p.Radius = .4f;
            p.Angle = 38;
            p.InWorld = true;
            p.GravityModifier = 1;
            (p.StartSpeed, p.StartSize, p.StartLifetime) = (MinMax.Between(3, 7), MinMax.Between(.14f, .34f), MinMax.Between(.45f, .75f));
            (p.StartColor, p.StartColor2, p.ColorOverLife) = (new(.45f, .8f, 1), paper, Fades());
        })),
        SkillKit.Effect("Curtain", 2.2f, o =>
        {
            // It reaches from below the ground to the top of an upright picture.
            const float size = 30, middle = 7.5f, drag = 6, way = 18, overlap = .3f;
            // Each half starts 15 + 18 - .3 = 32.7 units from the middle and moves 18, so its
            // centre rests at 14.7 and its edge passes the middle by .3, leaving no gap.
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                Add(o.Child("Half").At(3, middle, side * (size / 2 + way - overlap)).Turned(side < 0 ? 0 : 180, 0, 0), "Cloth", cloth.Value, 1, 2.1f, size, p =>
                {
                    // Under drag the whole way comes to speed / drag, here 108 / 6 = 18.
                    p.StartSpeed = way * drag;
                    p.Drag = drag;
                    p.InWorld = true;
                    p.ColorOverLife = new Gradient((0, Color.White), (.85f, Color.White), (1, Color.White with { A = 0 }));
                });
        }),
    ];
}
