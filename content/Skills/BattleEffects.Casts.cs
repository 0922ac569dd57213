/*
 * Builds the particle templates of a companion's skill: Wake for the tap, Cast for the moment of
 * effect, Seek for homing hits. Each takes two colours from Dye.Of and adds children to the
 * effect's object through Add, which sets plain defaults and then runs the callback given to it.
 * Flash and Spreads add whole children, while Outwards, Inwards and Colours set up a system inside
 * such a callback. These overwrite what was set before, so a pattern's own settings have to follow
 * them.
 */
using Vantoria.Content.World;

namespace Vantoria.Content.Skills;

// Effects of companions' skills: each pattern has its own shape and each attribute its colours, so that a skill is recognised before it hits.
internal static partial class BattleEffects
{
    /// <summary>Seconds until a homing effect has reached its target.</summary>
    const float SeekTime = .35f;

    /// <summary>Not light but felt: it must keep its colour before a bright sky.</summary>
    public readonly record struct Dye(Color Deep, Color Light)
    {
        /// <summary>
        /// Flame and Water have arms of their own; any other attribute falls to the green pair, so
        /// a new one needs an arm here to be told apart.
        /// </summary>
        public static Dye Of(World.Attribute attribute) => attribute switch
        {
            World.Attribute.Flame => new(new(1, .36f, .12f), new(1, .82f, .3f)),
            World.Attribute.Water => new(new(.16f, .5f, 1), new(.62f, .92f, 1)),
            _ => new(new(.25f, .68f, .16f), new(.84f, .98f, .38f)),
        };
    }

    /// <summary>Answers the tap at once, independent of the rest of the skill.</summary>
    public static Template Wake(string name, World.Attribute attribute) => SkillKit.Effect(name, 0, o =>
    {
        var dye = Dye.Of(attribute);
        Add(o, SkillKit.Light, pictures.Value.Glow, 1, .3f, 4.5f, p => (p.StartColor, p.SizeOverLife) = (dye.Light with { A = .8f }, Shrinks()));
        Spreads(o, 3.6f, .3f, dye.Deep);
        // Speed times life equals the radius: 10 * .2 = 2, so wool from the rim reaches the centre
        // just as it dies. Change one of the three alone and it stops short or shoots past.
        Add(o, "Gathers", pictures.Value.Wool, 12, .2f, .4f, p => Inwards(p, 2, 10, dye)).MakeLong(1.8f);
    }, fitsOwner: true);

    /// <summary>The moment in which the skill of a pattern takes effect. Ahead is z.</summary>
    public static Template Cast(string name, SkillPattern pattern, World.Attribute attribute) => SkillKit.Effect(name, .9f, o =>
    {
        var dye = Dye.Of(attribute);
        switch (pattern)
        {
            case SkillPattern.Blast:
                Flash(o, 7, dye);
                Spreads(o, 7, .4f, dye.Light);
                Add(o, "Tongues", pictures.Value.Wool, 22, .5f, 1, p => Outwards(p, 7, 15, 4, dye)).MakeLong(1.7f);
                Add(o, "Sparks", pictures.Value.Star, 12, .8f, .4f, p => Scatter(p, 1.6f, dye.Light));
                break;
            case SkillPattern.Line:
                Flash(o, 3, dye);
                // Fast ones lead and slow ones stay behind: together they are one long stroke.
                Add(o, "Stroke", pictures.Value.Wool, 34, .45f, 1, p =>
                {
                    p.Shape = EmitShape.Cone;
                    p.Radius = .35f;
                    p.Angle = 1;
                    p.InWorld = true;
                    (p.StartSpeed, p.StartSize, p.SizeOverLife) = (MinMax.Between(3, 21), MinMax.Between(.5f, 1.2f), Shrinks());
                    Colours(p, dye);
                }).MakeLong(3);
                // As fast and as long-lived as the quickest wool of the stroke, so it stays at the
                // tip: 21 * .45 = 9.45 units.
                Add(o, "Head", pictures.Value.Glow, 1, .45f, 1.8f, p => (p.StartSpeed, p.StartColor) = (21, dye.Light)).MakeLong(2);
                break;
            case SkillPattern.Ring:
                Flash(o, 3, dye);
                // The rings start at 0, .18 and .36 seconds, the middle one light; the last has
                // ended at .86.
                for (var i = 0; i < 3; i++)
                    Spreads(o, 8.5f, .5f, i == 1 ? dye.Light : dye.Deep, i * .18f);
                Add(o, "Notes", pictures.Value.Note, 9, .8f, .7f, p => Outwards(p, 5, 8, 2, dye));
                break;
            case SkillPattern.Rain or SkillPattern.Homing:
                Flash(o, 3, dye);
                Add(o.Child("Up").Turned(-90, 0, 0), "Sent", pictures.Value.Wool, 9, .45f, .7f, p =>
                {
                    p.Shape = EmitShape.Cone;
                    p.Radius = .5f;
                    p.Angle = 14;
                    p.InWorld = true;
                    p.StartSpeed = MinMax.Between(9, 20);
                    Colours(p, dye);
                }).MakeLong(2.6f);
                break;
            case SkillPattern.Pull:
                // 13 * .42 is about 5.5, so the threads arrive as they die. The loop below closes
                // in the same .42 seconds from a size of 11, twice their radius.
                Add(o, "Threads", pictures.Value.Wool, 30, .42f, .5f, p => Inwards(p, 5.5f, 13, dye)).MakeLong(4);
                Add(o, "Loop", pictures.Value.Loop, 1, .42f, 11, p => (p.StartColor, p.SizeOverLife) = (dye.Light, Shrinks()));
                break;
            case SkillPattern.Shove:
                Flash(o, 4, dye);
                Add(o, "Gust", pictures.Value.Wool, 26, .45f, 1, p =>
                {
                    p.Shape = EmitShape.Cone;
                    p.Radius = .8f;
                    p.Angle = 16;
                    p.InWorld = true;
                    p.Drag = 3;
                    (p.StartSpeed, p.StartSize, p.SizeOverLife) = (MinMax.Between(6, 22), MinMax.Between(.5f, 1.2f), Shrinks());
                    Colours(p, dye);
                }).MakeLong(1.6f);
                Spreads(o, 5, .35f, dye.Light);
                break;
            case SkillPattern.Leap:
                Flash(o, 6, dye);
                Spreads(o, 7, .4f, dye.Deep);
                Add(o, "Dust", pictures.Value.Wool, 22, .6f, 1, p =>
                {
                    // Comes first because it sets SizeOverLife to Shrinks, which the dust then
                    // replaces with Grows.
                    Outwards(p, 6, 13, 4, dye);
                    // Out of the ground, to both sides.
                    (p.Arc, p.SizeOverLife) = (180, Grows());
                });
                break;
            case SkillPattern.Heal:
                Flash(o, 5, dye);
                Spreads(o, 12, .7f, dye.Light);
                Add(o, "Notes", pictures.Value.Note, 10, 1, .6f, p => Outwards(p, 2, 6, 2, dye));
                break;
            case SkillPattern.Wall:
                Spreads(o, 5, .35f, dye.Light);
                Add(o, "Crumbs", pictures.Value.Wool, 18, .8f, .5f, p => Scatter(p, 1.4f, dye.Deep));
                break;
            case SkillPattern.Poison:
                Add(o, "Fog", pictures.Value.Wool, 26, 1, 2, p =>
                {
                    // Violet whatever the attribute is. The lines below replace the shrinking set
                    // here, and also the fixed life and size given to Add.
                    Outwards(p, 3, 9, 3, new(new(.5f, .2f, .72f), new(.74f, .5f, .9f)));
                    p.StartLifetime = MinMax.Between(.6f, 1.1f);
                    p.StartSize = MinMax.Between(1, 2.2f);
                    p.SizeOverLife = Grows();
                    p.Swirl = 40;
                });
                break;
            case SkillPattern.TimeStop:
                Flash(o, 5, dye);
                // The notes fly out and then stand still.
                Add(o, "Held", pictures.Value.Note, 14, .9f, .7f, p => Outwards(p, 14, 26, 8, dye));
                Spreads(o, 7.5f, .9f, dye.Light);
                break;
        }
    });

    /// <summary>Comes from all sides and meets in the foe.</summary>
    public static Template Seek(string name, World.Attribute attribute) => SkillKit.Effect(name, .7f, o =>
    {
        var dye = Dye.Of(attribute);
        Add(o, "Seekers", pictures.Value.Note, 6, SeekTime, .7f, p =>
        {
            // The speed is derived from the radius, so that 3 units take just SeekTime: 3 / .35 is
            // about 8.6 a second. The next line then undoes two settings of Inwards: the notes
            // move with the effect's object and keep their size until they meet.
            Inwards(p, 3, 3 / SeekTime, dye);
            (p.InWorld, p.Swirl, p.SizeOverLife) = (false, 260, default);
        });
        Add(o, "Meet", pictures.Value.Star, 8, .4f, .3f, p =>
        {
            Scatter(p, .6f, dye.Light);
            p.StartDelay = SeekTime;
        });
    });

    static void Flash(SceneObject o, float size, Dye dye) =>
        Add(o, "Flash", pictures.Value.Glow, 1, .22f, size, p => (p.StartColor, p.SizeOverLife) = (dye.Light, Shrinks()));

    /// <summary>
    /// One ring that grows to size while it fades. The delay is part of the child's name, which
    /// keeps the three rings of the Ring pattern apart.
    /// </summary>
    static void Spreads(SceneObject o, float size, float life, Color color, float delay = 0) =>
        Add(o, "Loop" + delay, pictures.Value.Loop, 1, life, size, p =>
        {
            p.StartColor = color;
            p.SizeOverLife = Grows();
            p.ColorOverLife = Fades();
            p.StartDelay = delay;
        });

    static void Outwards(ParticleSystem p, float slowest, float fastest, float drag, Dye dye)
    {
        p.Shape = EmitShape.Circle;
        p.Radius = .4f;
        p.InWorld = true;
        // Drag brakes in proportion to speed, so the reach nears speed / drag: the held notes of
        // TimeStop, with 14 to 26 and a drag of 8, come to rest about 1.75 to 3.25 units out.
        p.Drag = drag;
        p.StartSpeed = MinMax.Between(slowest, fastest);
        p.SizeOverLife = Shrinks();
        Colours(p, dye);
    }

    static void Inwards(ParticleSystem p, float from, float speed, Dye dye)
    {
        p.Shape = EmitShape.Circle;
        p.Radius = from;
        p.InWorld = true;
        // Negative, so that particles run from the circle to its centre. Callers match speed to
        // from / life, or the particles die early or come out on the other side.
        p.StartSpeed = -speed;
        p.SizeOverLife = Shrinks();
        Colours(p, dye);
    }

    static void Colours(ParticleSystem p, Dye dye) => (p.StartColor, p.StartColor2, p.ColorOverLife) = (dye.Deep, dye.Light, Fades());

    /// <summary>
    /// Changes the renderer and not the system, so it is called on what Add returns, outside the
    /// callback.
    /// </summary>
    public static void MakeLong(this ParticleRenderer particles, float stretch)
    {
        particles.Form = ParticleForm.Stretched;
        particles.Stretch = stretch;
    }
}
