using Vantoria.Game.Battle.Units.Princess;

namespace Vantoria.Content.Skills;

// Effects around the bell-warden after a battle.
internal static partial class BattleEffects
{
    /// <summary>Light behind her, and notes that rise from it.</summary>
    public static Template Glad() => SkillKit.Effect("Glad", 3.6f, o =>
    {
        var opens = new SizeOverLife { Enabled = true, Curve = Curve.Of((0, .2f), (.08f, 1.05f), (.14f, 1), (1, .9f)), XMultiplier = 1 };
        // The battle puts it far behind her, where the place would hide it.
        var middle = o.Child("Middle").At(3.2f, 1.6f);
        foreach (var (name, size, spin) in (ReadOnlySpan<(string, float, float)>)[("Rays", 7, 26), ("Core", 5, -18)])
            Add(middle, name, Blows.Star, 1, 3.6f, size, p =>
            {
                p.StartColor = warm with { A = .55f };
                p.StartColor2 = warm with { A = .55f };
                p.Spin = spin;
                p.SizeOverLife = opens;
                p.ColorOverLife = Fades();
            });
        Add(middle.Child("Up").Turned(-90, 0, 0), "Notes", pictures.Value.Note, 1, 1.3f, .6f, p =>
        {
            p.Bursts = [.. Enumerable.Range(0, 6).Select(i => new Burst { Min = 2, Max = 3, Time = i * .45f })];
            p.Shape = EmitShape.Cone;
            p.Radius = 1.1f;
            p.Angle = 24;
            p.InWorld = true;
            p.Drag = 1.2f;
            p.StartSpeed = MinMax.Between(2.5f, 5);
            p.StartSize = MinMax.Between(.4f, .7f);
            p.StartColor = warm;
            p.StartColor2 = paper;
            p.ColorOverLife = Fades();
        });
    });

    /// <summary>She stamps her foot, and steam comes from under her hair, now on one side and now on the other.</summary>
    public static Template Cross() => SkillKit.Effect("Cross", 1, o =>
    {
        const float turn = .16f;
        var head = o.Child("Head");
        head.With<QorPrincessEffectFlip>(side => side.flipTime = turn);
        Add(head.Child("Ear").At(0, 2.6f, .6f).Turned(-30, 0, 0), "Steam", pictures.Value.Wool, 1, .6f, .5f, p =>
        {
            // Between two turns.
            p.Bursts = [.. Enumerable.Range(0, 6).Select(i => new Burst { Min = 3, Max = 4, Time = (i + .5f) * turn })];
            p.Shape = EmitShape.Cone;
            p.Radius = .05f;
            p.Angle = 12;
            p.InWorld = true;
            p.Drag = 3;
            p.StartSpeed = MinMax.Between(3, 6);
            p.StartSize = MinMax.Between(.3f, .6f);
            p.StartColor = Color.White;
            p.StartColor2 = paper;
            p.ColorOverLife = Fades();
            p.SizeOverLife = Grows();
        });
        Puff(o, 10, 1.4f, new(.86f, .8f, .7f));
    });
}
