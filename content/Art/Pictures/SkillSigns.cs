/*
 * Paints the round skill icons and packs them into three atlases, and also gives two single
 * pictures for buttons. Steps pairs icon names with a boxed value and an attribute; Step turns
 * such a list into a build step that paints equal pairs only once. The type of the boxed value
 * decides the sign: Of(object) sends patterns and effects to their own switches, ranks to Peal and
 * the rest to Companions. Paint then lays the sign on a coloured disc. Signs are drawn around the
 * origin with y pointing up, and lie on felt only within a radius of 28.5.
 */
using Vantoria.Content.Managers;
using Vantoria.Content.Packing;
using Vantoria.Content.World;
using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Icons of skills: a white felt sign for the effect, on a disc in the attribute's colour.</summary>
internal static class SkillSigns
{
    const float R = 32;

    /// <summary>Nothing, wood, flame, water: the same colours as everywhere.</summary>
    static readonly (int High, int Low)[] discs = [(0xC8B4E0, 0x8A6AB8), (0xB8E46A, 0x6DB53E), (0xFFC05A, 0xF0662E), (0x9AE8FA, 0x359FDC)];

    /// <summary>
    /// A pet with Id 120035 gives 120035 % 10000 = 35 and so pskill_000035; two pets with the same
    /// last four digits would claim one name. A dream icon takes rank + level - 1, so a dress of
    /// rank 3 gets Peal(3) and Peal(4). The text "companions" only has to be of a type that
    /// Of(object) has no arm for.
    /// </summary>
    public static IEnumerable<PackStep> Steps =>
    [
        Step(Icons.Skills, Units.All.Select(unit => ($"skill_{unit.Job:D6}", (object)unit.Pattern, unit.Attribute))),
        Step("P_PetSkillIcon", Pets.All.Select(pet => ($"pskill_{pet.Id % 10000:D6}", (object)pet.Effect, pet.Attribute))),
        Step("P_PrincessSKillIcon",
        [
            .. Units.All.Select(unit => ($"npc_battle_skill_{unit.Job:D3}", (object)unit.Pattern, unit.Attribute)),
            ("npc_battle_skill_icon", "companions", World.Attribute.Water),
            .. Dresses.All.Where(dress => dress.Skill != null)
            .Select(dress => ($"princess_skill_{dress.Id % 10000:D6}", (object)dress.Rank, World.Attribute.None)),
            .. Dresses.All.Where(dress => dress.HasDream)
            .SelectMany(dress => Enumerable.Range(1, 2)
                .Select(level => ($"princess_dream_{dress.Id % 10000}_{level}", (object)(dress.Rank + level - 1), World.Attribute.Flame))),
        ]),
    ];

    /// <summary>Packs the icons. Skills with the same effect and colour share one.</summary>
    /// <param name="icons">Names, each with a pattern, an effect or the rank of a dress.</param>
    static PackStep Step(string name, IEnumerable<(string Name, object What, World.Attribute Attribute)> icons) => new(name, inputs =>
    {
        // The tuples print their name, value and attribute, so a changed pattern, effect or rank
        // changes this text too.
        inputs.Add(string.Join('|', icons));
        // The drawing code counts as input as well, since a new shape alters the atlas without
        // altering the list above.
        inputs.AddFiles("Art/Pictures", "*.cs");
        inputs.AddPainting();
        inputs.AddStoredForms();
    }, outputs =>
    {
        // Boxed enums and numbers compare by value, so two units with the same pattern and
        // attribute give one key, and after Distinct the dictionary can't meet a duplicate.
        var signs = icons.Select(icon => (icon.What, icon.Attribute)).Distinct()
            .ToDictionary(sign => sign, sign => Paint(Of(sign.What), sign.Attribute));
        var atlas = IconAtlas.Make(name, [.. icons.Select(icon => (icon.Name, signs[(icon.What, icon.Attribute)]))]);
        if (name == Icons.Skills)
            outputs.Shipped(atlas);
        else
            outputs.Bundle(atlas);
    });

    static Shape Of(object what) => what switch
    {
        SkillPattern pattern => Of(pattern),
        DressEffect effect => Of(effect),
        int rank => Peal(rank),
        _ => Companions,
    };

    /// <summary>On the button for the second skill of a companion.</summary>
    public static Canvas MoreSkill() => Paint(Companions, World.Attribute.Water);

    /// <summary>On the bell-warden's button.</summary>
    public static Canvas Call() => Paint(Peal(3), World.Attribute.None);

    static Canvas Paint(Shape sign, World.Attribute attribute)
    {
        // The enum's number is the index, so discs must keep the enum's order and have an entry
        // for each attribute, or this throws.
        var (high, low) = discs[(int)attribute];
        // Each call paints over the last: an ink disc of radius 31, its felt, the sign's shadow,
        // an ink edge 1.6 wider than the sign and the white felt on top. The angle times R is the
        // way along the rim; a quarter turn is about 1.57 * 32 = 50.
        return new Canvas(-R, -R, R, R, 1.5f).Fill(Shape.Circle(0, 0, R - 1), Canvas.Ink)
            .Felt(Shape.Circle(0, 0, R - 3.5f), high, low, 6, along: p => Atan2(p.Y, p.X) * R, inset: 4)
            .Shadow(sign, 1, -2.5f, 3, .4f).Fill(sign.Grown(1.6f), Canvas.Ink).Felt(sign, 0xFFFFFF, 0xFFE8C8, 3);
    }

    /// <summary>Three people who stand together. Shoulders and legs keep small ones from looking like the toes of a paw.</summary>
    static Shape Companions => (Person(-13.5f, 3, .8f) | Person(13.5f, 3, .8f)) - Person(0, 0, 1.1f).Grown(3) | Person(0, 0, 1.1f);

    /// <summary>
    /// Head and feet reach 17 * size above and below y, so at size 1.1 a person spans -18.7 to
    /// 18.7. The point at y - 8 * size cuts the gap between the legs.
    /// </summary>
    static Shape Person(float x, float y, float size) =>
        Shape.Circle(x, y + 11 * size, 6 * size)
        | Shape.Polygon(1.6f * size, new(x - 8 * size, y + 3.4f * size), new(x + 8 * size, y + 3.4f * size), new(x + 6 * size, y - 17 * size),
            new(x + 1.4f * size, y - 17 * size), new(x, y - 8 * size), new(x - 1.4f * size, y - 17 * size), new(x - 6 * size, y - 17 * size));

    /// <summary>
    /// The six bricks of Wall lie in rows at y -9, 0 and 9, with x at -8 and 6 but at -3 and 11 in
    /// the middle row, so that the joints alternate. A pattern without an arm gets two triangles
    /// whose tips meet at the origin, not an exception.
    /// </summary>
    static Shape Of(SkillPattern pattern) => pattern switch
    {
        SkillPattern.Blast => Shape.Star(0, 0, 18, 8.5f, 9, 1),
        SkillPattern.Line => Arrow(-17, 0, 17, 0),
        SkillPattern.Ring => Shape.Circle(0, 0, 14).Outline(2.6f) | Shape.Circle(0, 0, 4.5f),
        SkillPattern.Rain => Drop(-11, 4, 5) | Drop(1, -5, 5) | Drop(11, 7, 5),
        SkillPattern.Homing => Shape.Path(1.5f, 3, Bow(-15, -8, 7, 8, 11)) | Shape.Circle(10, -8, 5.5f),
        SkillPattern.Wall => Enumerable.Range(0, 6).Select(i => Shape.Box(i % 2 * 14 - 7 + (i / 2 == 1 ? 4 : -1), i / 2 * 9 - 9, 12, 7, 1.6f))
            .Aggregate((a, b) => a | b),
        SkillPattern.Pull => Arrow(-19, 0, -5, 0) | Arrow(19, 0, 5, 0) | Shape.Circle(0, 0, 2.6f),
        SkillPattern.Shove => Arrow(-17, 6, 3, 6) | Arrow(-5, -6, 17, -6),
        SkillPattern.Leap => Shape.Path(2, 3, Bow(-15, -9, 9, -2, 17)) | Shape.Polygon(1, new(3, -2), new(16, -2), new(10, -12)),
        SkillPattern.Heal => Heart(0, 1, 1),
        SkillPattern.Poison => Drop(0, -2, 9) | Shape.Circle(-13, 9, 3.4f) | Shape.Circle(12, 11, 2.6f) | Shape.Circle(14, 0, 3.4f),
        _ => Shape.Polygon(1.4f, new(-11, 15), new(11, 15), new(0, 0)) | Shape.Polygon(1.4f, new(-11, -15), new(11, -15), new(0, 0)),
    };

    static Shape Of(DressEffect effect) => effect switch
    {
        DressEffect.Health => Heart(0, 1, 1),
        DressEffect.Coins => Shape.Circle(-4, 3, 11).Outline(2.4f) | Shape.Circle(-4, 3, 4) | Shape.Circle(11, -8, 6),
        DressEffect.Attack => Shape.Line(-10, -14, 5, 4, 2.6f, 2.6f) | Shape.Box(6, 8, 22, 10, 2.5f, -45),
        DressEffect.Criticals => Shape.Star(0, -1, 17, 7.5f, 5, 1.5f),
        DressEffect.Dodges => Shape.Path(3.4f, 1, Bow(-14, 8, 15, 8, -10)) | Shape.Path(3, 1, Bow(-12, 0, 11, 0, -8)) | Shape.Path(2.6f, 1,
            Bow(-10, -7, 7, -7, -6)),
        DressEffect.SoftKnocks => Shape.Box(0, 0, 30, 20, 9) - Shape.Circle(0, 0, 2.4f),
        DressEffect.TiredFoes => Heart(0, 1, 1) - Shape.Box(0, 0, 16, 5, 2),
        // The needle that finds them.
        DressEffect.RareFoes => Shape.Circle(0, 0, 17).Outline(2.6f) | Shape.Polygon(1, new(0, 13), new(4.5f, 0), new(0, -13), new(-4.5f, 0)),
        DressEffect.WoodBoxes => Box(0),
        DressEffect.SilverBoxes => Box(1),
        DressEffect.GoldBoxes => Box(2),
        _ => Shape.Oval(0, -5, 9, 7) | Shape.Circle(-11, 4, 4) | Shape.Circle(-4, 10, 4) | Shape.Circle(4, 10, 4) | Shape.Circle(11, 4, 4),
    };

    /// <summary>A bell that rings the more the finer the dress is.</summary>
    static Shape Peal(int rank)
    {
        var bell = Canvas.BellShape(0, 2, 12) | Shape.Circle(0, -10, 3);
        // Rings start at rank 3; lower ranks get the bare bell. Radii grow by 4.4, so rank 5 has
        // 16, 20.4 and 24.8. The first box cuts away the middle and the second the top, for the
        // first ring from y 8 to 20, which leaves one arc on each side of the bell.
        for (var ring = 0; ring < rank - 2; ring++)
            bell |= (Shape.Circle(0, 0, 16 + ring * 4.4f).Outline(1.1f) - Shape.Box(0, 0, 22 + ring * 5, 60)) - Shape.Box(0, 14 + ring, 60, 12);
        return bell;
    }

    /// <summary>A chest; stars tell how fine it is.</summary>
    static Shape Box(int stars)
    {
        var box = Shape.Box(0, -6, 28, 14, 3) | (Shape.Box(0, 6, 28, 8, 3) - Shape.Circle(0, 2, 3));
        // One star sits in the middle, two sit at -7 and 7. The spacing is made for two at most,
        // as a third would land at 21.
        for (var i = 0; i < stars; i++)
            box |= Shape.Star(stars == 1 ? 0 : i * 14 - 7, 16, 5.5f, 2.6f, 5, .5f);
        return box;
    }

    static Shape Arrow(float ax, float ay, float bx, float by)
    {
        // Only the sign of the x distance turns the head, so arrows must run level and have some
        // length. Arrow(19, 0, 5, 0) gives -1: the shaft ends at 11 and the head runs from 14 to
        // its tip at 5, so the two overlap by 3.
        var way = Sign(bx - ax);
        return Shape.Line(ax, ay, bx - way * 6, by, 2.4f, 2.4f) | Shape.Polygon(1, new(bx, by), new(bx - way * 9, by + 7),
            new(bx - way * 9, by - 7));
    }

    /// <summary>
    /// The round part sits .3 * r below y and a line that tapers upwards makes the tip: Drop(0, -2,
    /// 9) has its circle at y -4.7 and ends at about 13.3.
    /// </summary>
    static Shape Drop(float x, float y, float r) => Shape.Circle(x, y - r * .3f, r).Melt(Shape.Line(x, y, x, y + r * 1.7f, r * .7f, .4f), r * .4f);

    /// <summary>
    /// The triangle's upper edge lies half a unit above y, inside the two circles, so lobes and
    /// point join without a gap.
    /// </summary>
    static Shape Heart(float x, float y, float size) =>
        Shape.Circle(x - 6.5f * size, y + 4 * size, 7.5f * size) | Shape.Circle(x + 6.5f * size, y + 4 * size, 7.5f * size)
        | Shape.Polygon(1, new(x - 12.8f * size, y + .5f * size), new(x + 12.8f * size, y + .5f * size), new(x, y - 14 * size));

    /// <summary>
    /// Nine points from a to b, lifted by half a sine wave: not at all at the ends, by the full
    /// height in the middle, and downwards if high is negative. Bow(-15, -9, 9, -2, 17) has its
    /// middle at (-3, 11.5).
    /// </summary>
    static Vector2[] Bow(float ax, float ay, float bx, float by, float high) =>
        [.. Enumerable.Range(0, 9).Select(i => new Vector2(Maths.Lerp(ax, bx, i / 8f), Maths.Lerp(ay, by, i / 8f) + high * Sin(i / 8f * PI)))];
}
