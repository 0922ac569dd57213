/*
 * Makes three celebrations for gifts, each as a pair of templates: a skill that times the show and
 * plays the sound, and a particle effect which that skill shows. All passes each full path to
 * Cheer with a callback that fills the effect. Burst and Rain fill theirs through Felt, which adds
 * two particle systems with shared defaults and then lets the caller change them.
 */
using Vantoria.Content.Art.Toys;
using static Vantoria.Content.Skills.BattleEffects;

namespace Vantoria.Content.Skills;

/// <summary>
/// Effects for valuable gifts. They are the only effects that the interface's own camera draws; its picture is two units high.
/// </summary>
internal static class GiftCheers
{
    /// <summary>Felt flies out from behind the gift; more rains from the top of the screen; and rings go over all of it.</summary>
    public const string Burst = Bundle + ":GiftBurst", Rain = Bundle + ":GiftRain", Toll = Bundle + ":GiftToll";

    const string Bundle = "P_GUI_Skill";

    static readonly Color gold = new(1, .79f, .29f), rose = new(.94f, .38f, .54f);

    public static IEnumerable<Template> All =>
    [
        .. Cheer(Burst, 1.4f, "P_SE_Gift_2", o =>
        {
            Add(o, "Ring", Loop, 1, .5f, 2.4f, p => (p.StartColor, p.SizeOverLife, p.ColorOverLife) = (gold, Grows(), Fades()));
            Felt(o.Child("Around").Turned(0, 90, 0), 14, p =>
            {
                p.Shape = EmitShape.Circle;
                p.Radius = .5f;
                p.StartSpeed = MinMax.Between(.9f, 2.4f);
                p.Drag = 2.2f;
            });
        }),
        .. Cheer(Rain, 3, "P_SE_Gift_4", o => Felt(o.Child("Top").At(0, 1.5f).Turned(90, 0, 0), 45, p =>
        {
            p.Shape = EmitShape.Box;
            // The box is turned a quarter about x, so its depth of .9 stands upright around y 1.5,
            // from 1.05 to 1.95. That is above 1, half the picture's height, so pieces start out
            // of sight.
            p.Box = new(3, .01f, .9f);
            p.StartSpeed = MinMax.Between(.6f, 1.3f);
            p.Drag = .3f;
            p.StartLifetime = MinMax.Between(1.8f, 2.8f);
        })),
        .. Cheer(Toll, 1.6f, "P_SE_Gift_Ring", o => Add(o, "Rings", Loop, 1, 1, 4.5f, p =>
        {
            (p.StartColor, p.SizeOverLife, p.ColorOverLife) = (gold, Grows(), Fades());
            // One ring each at 0, .25 and .5 seconds.
            p.Bursts = [.. Enumerable.Range(0, 3).Select(i => new Burst { Min = 1, Max = 1, Time = i * .25f })];
        })),
    ];

    static Template[] Cheer(string path, float seconds, string sound, Action<SceneObject> particles)
    {
        // Cuts the bundle and its colon off, as templates are made under bare names:
        // P_GUI_Skill:GiftRain becomes GiftRain.
        var name = path[(Bundle.Length + 1)..];
        return
        [
            SkillKit.Skill(name, seconds, skill =>
            {
                skill.Shows(0, path + "Felt");
                skill.Sound(0, sound);
            }),
            SkillKit.Effect(name + "Felt", seconds, o =>
            {
                particles(o);
                // Has to follow particles, so that the children added there get the layer too.
                o.SetLayerTree((int)Layer.UI2D);
            }),
        ];
    }

    /// <summary>
    /// Passes count once for wool and once for stars, so 14 is asked for twice. The callback runs
    /// last and wins over the defaults: Rain's lifetime of 1.8 to 2.8 replaces .7 to 1.3.
    /// </summary>
    static void Felt(SceneObject o, int count, Action<ParticleSystem> set)
    {
        foreach (var (name, picture) in (ReadOnlySpan<(string, Material)>)[("Wool", Wool), ("Stars", Star)])
            Add(o, name, picture, count, 1, .07f, p =>
            {
                (p.StartLifetime, p.StartSize, p.InWorld) = (MinMax.Between(.7f, 1.3f), MinMax.Between(.04f, .09f), true);
                p.StartRotation = MinMax.Between(0, 360);
                p.Spin = MinMax.Between(-300, 300);
                p.StartColor = gold;
                p.StartColor2 = rose;
                p.ColorOverLife = Fades();
                set(p);
            });
    }
}
