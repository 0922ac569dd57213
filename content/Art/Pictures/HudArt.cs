using Vantoria.Content.Packing;
using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Sprites of the battle's interface, painted at their final size, because stitches can't be stretched.</summary>
internal static class HudArt
{
    /// <summary>Name of the bundle and of the atlas. It is shipped with the program, because built-in screens refer to it.</summary>
    public const string Name = "HudArt";

    /// <summary>Pixels of a design unit, and room for a shadow around each piece.</summary>
    const float Density = 2;

    public const float Margin = 9;

    /// <summary>Height of the painted digits.</summary>
    const float DigitSize = 40;

    /// <summary>Wood at each end of the wave's gauge.</summary>
    public const float GaugeRim = 9;

    static readonly float[] sides = [-1, 1];

    /// <summary>Light, body and dark of the attributes, with the numbers by which the game names them.</summary>
    static readonly (int Id, string Name, int Light, int Body, int Dark)[] attributes =
    [
        (1, "wood", 0xB8E46A, 0x6DB53E, 0x3E7A34), (2, "flame", 0xFFC05A, 0xF0662E, 0xA8341E), (3, "water", 0x9AE8FA, 0x359FDC, 0x1F5E9A),
        (4, "all", 0xFFE9F0, 0xE07AA8, 0x8E3A68), (101, "light", 0xFFF6C0, 0xF2C23A, 0xA8741A), (102, "dark", 0xC8B4EC, 0x7A5AB8, 0x45307A),
    ];

    /// <summary>Damage that is dealt, damage that is taken, healing, coins: high, low and line.</summary>
    static readonly (string Name, int High, int Low, int Line)[] numbers =
    [
        ("givdam", 0xFFFDF4, 0xFFDDA0, Canvas.Ink), ("sufdam", 0xFFB0A0, 0xE5382E, 0x5A1420), ("recovery", 0xE4FAA8, 0x5BC466, 0x1F4A2A),
        ("gold", 0xFFF3A8, 0xFFB02E, 0x6A3A10),
    ];

    /// <summary>Of the painted words, for translators.</summary>
    const string Place = "painted in a battle";

    /// <summary>Behind short numbers: thousands, millions and billions, or ten thousands and their squares.</summary>
    static readonly (string Name, string Japanese, string English)[] units = [("man", "万", "K"), ("oku", "億", "M"), ("chou", "兆", "B")];

    /// <summary>Words beside numbers.</summary>
    static readonly (string Name, string Japanese, string English, int High, int Low, int Line)[] words =
    [
        ("word_critical", "クリティカル!", "Critical!", 0xFFB0A0, 0xE5382E, 0x5A1420),
        ("word_over", "オーバークリティカル!", "Over critical!", 0xFFC080, 0xF0602E, 0x5A1A10),
        ("word_super", "スーパークリティカル!", "Super critical!", 0xFFE080, 0xF08A1E, 0x6A2A10),
        ("word_block", "ブロック!", "Blocked!", 0xFFFFFF, 0xB8D4F0, 0x2F4A7A),
        ("word_miss", "はずれ!", "Missed!", 0xFFFFFF, 0xC8C0D0, 0x3E3650),
        ("word_rebirth", "復活ブレイク!", "A life less!", 0xF0D0FF, 0xA06AE0, 0x3A1A5A),
    ];

    /// <summary>Names by which the game asks for the same picture.</summary>
    static IEnumerable<(string Name, string Same)> Aliases =>
    [
        .. new[] { "00", "01", "02", "03", "05", "101", "102" }.Select(id => ("zga_bar_" + id, "fill")),
        ("ic_attack_up", "effect_attack_up"), ("ic_defense_up", "effect_defence_up"), ("ic_eva_at", "effect_field"),
        ("ic_atkall_para", "effect_attack_up"), ("ic_heartup_para", "effect_healing"),
        ("ic_lucky_system", "effect_luck"),
        ("ic_reduce_attribute_1", "sign_light"), ("ic_reduce_attribute_2", "sign_dark"),
        ("zga_base", "unit_bar"), ("zga_base_100", "unit_bar"),
        .. attributes.SelectMany(a => new[] { "zicon_s_", "zicon_", "zicon_m_", "zname_" }.Select(kind =>
            (kind + (a.Id < 100 ? "0" : "") + a.Id, "sign_" + a.Name))),
        ("bg_battle_roulet", "wheel"), ("bg_battle_roulet_02", "wheel"), ("ic_weak", "aim_ring"),
    ];

    static IEnumerable<(string Name, int High, int Low, Shape Sign)> OtherHumbugs =>
    [
        ("humbug2", 0xD8F0A0, 0x5E8A3A, Humbug()),
        ("humbug3", 0xF8B8C8, 0xB04A68, Humbug()),
        ("humbug4", 0xD0C4F0, 0x6A56A0, Humbug()),
        ("humbug5", 0xFFD09A, 0x9A5E2A, Humbug()),
        ("humbug6", 0xB0E0F8, 0x2E7AA8, Humbug()),
    ];

    static Shape Humbug() => Shape.Circle(0, 0, 6.8f) - Shape.Box(-2.6f, 0, 1.8f, 16, 0, 24) - Shape.Box(2.6f, 0, 1.8f, 16, 0, 24);

    /// <summary>Icons of lasting effects: harmful ones on dark felt, helpful ones on light felt.</summary>
    static readonly (string Name, int High, int Low, Shape Sign)[] effects =
    [
        ("poison", 0x9A6ACB, 0x5E3A8E, Shape.Circle(-3, -2, 4.6f) | Shape.Circle(4.5f, 1, 3) | Shape.Circle(-.5f, 5.6f, 2)),
        ("stun", 0x6A7AA8, 0x3E4A78, Shape.Star(0, 0, 8, 3.6f, 5, .6f)),
        ("curse", 0x6A4A78, 0x3A2448, Shape.Circle(0, 0, 6.6f) - Shape.Circle(3.4f, 2.4f, 5.4f)),
        ("burn", 0xF0823A, 0xB83A1E, Shape.Circle(0, -2.2f, 4.8f).Melt(Shape.Line(0, 0, 1.2f, 7.6f, 3.6f, .4f), 1.2f)),
        ("dark", 0x5A5468, 0x2E2A3E, (Shape.Oval(0, 0, 8, 4.6f, 0) - Shape.Circle(0, 0, 2.4f) - Shape.Line(-6, -6, 6, 6, 2.2f, 2.2f)) | Shape.Line(-5.6f, -5.6f, 5.6f, 5.6f, .9f, .9f)),
        ("unhealed", 0x8A5A5A, 0x5A2E3A, (Shape.Box(0, 0, 12, 4, 1) | Shape.Box(0, 0, 4, 12, 1)) - Shape.Line(-6, -6, 6, 6, 1.5f, 1.5f)),
        ("healing", 0x8ADC7A, 0x3E9A4E, Shape.Box(0, 0, 12, 4, 1) | Shape.Box(0, 0, 4, 12, 1)),
        ("attack_up", 0xFFC05A, 0xE0722E, Pointer(1)), ("attack_down", 0xB06A5A, 0x7A3A34, Pointer(-1)),
        ("defence_down", 0x6A8AB8, 0x34507E, Shield() - Crack(1.2f)),
        ("critical", 0xFFE46A, 0xE0A02E, Shape.Star(0, 0, 8.4f, 2.6f, 4, .4f)),
        ("nimble", 0x9AE8FA, 0x359FDC, Shape.Line(-6, -4, 6, 0, 2, .6f) | Shape.Line(-6, 2.5f, 4, 5, 1.6f, .6f)),
        ("defence_up", 0x9AC8F0, 0x3E7AB8, Shield()), ("guard", 0xFFE4A0, 0xC8902E, Shield() - Shield().Grown(-2.4f)),
        ("ward", 0xF0C8FF, 0x9A5AD0, Shape.Circle(0, 0, 6.6f).Outline(1.2f) | Shape.Star(0, 0, 4.4f, 1.8f, 5, .3f)),
        ("field", 0xFFC080, 0xE0702E, Shape.Star(0, 0, 7, 5.4f, 4, .2f).Outline(1.1f) | Shape.Star(0, 0, 2.8f, 2.2f, 4, .2f)),
        ("reflect", 0xC8F0E8, 0x3E9A8E, Shape.Path(1.4f, 1.4f, new(-6, 4), new(3, 0), new(-6, -4)) | Shape.Box(5.4f, 0, 2.2f, 12, 1)),
        ("sleep", 0x8A9AE0, 0x4A4E9A, Shape.Path(1.3f, 1.3f, new(-4, 5), new(4, 5), new(-4, -5), new(4, -5))),
        ("life", 0xFF9AB0, 0xD83A5E, Heart()), ("iron_life", 0xC8D0DC, 0x6A7688, Heart()),
        ("no_life", 0x7A6A8A, 0x43344E, Heart() - Crack(1)),
        ("held", 0xB8906A, 0x6E4A34, Shape.Circle(0, 2, 4).Outline(1.2f) | Shape.Box(0, -2.6f, 11, 8, 1.6f)),
        ("pierce", 0xFFD08A, 0xD8702E, Shape.Line(-6, -5, 6, 5, 1.2f, 1.2f) | Shape.Polygon(.6f, new(7, 6), new(.6f, 5), new(6, -.6f))),
        ("giant", 0xFFB86A, 0xB85A2E, Shape.Polygon(.8f, new(-7.4f, -5), new(-1.6f, 6.4f), new(2, .6f), new(3.6f, 3), new(7.4f, -5))),
        ("small_giant", 0xD8E0A0, 0x7A8E3E, Shape.Polygon(.8f, new(-6.6f, -4), new(0, 4), new(6.6f, -4))),
        ("adversity", 0xFFE46A, 0xD87A1E, Shape.Polygon(.5f, new(2, 7.4f), new(-5, -1), new(-.6f, -1), new(-2, -7.4f), new(5, 1.4f), new(.6f, 1.4f))),
        ("guts", 0xFFA88A, 0xC8482E, Shape.Line(0, 6.4f, 0, -.6f, 2.2f, 1.4f) | Shape.Circle(0, -5.4f, 1.8f)),
        ("luck", 0xB8F09A, 0x3E9A4E, Shape.Circle(-2.8f, 2.8f, 3) | Shape.Circle(2.8f, 2.8f, 3) | Shape.Circle(-2.8f, -2.8f, 3)
            | Shape.Circle(2.8f, -2.8f, 3)),
        ("coin", 0xFFF0A0, 0xD8982E, Shape.Circle(0, 0, 6.6f) - Shape.Box(0, 0, 4, 4, .4f)),
        ("tool", 0xD0C0B0, 0x7A6454, Shape.Box(0, 4, 12, 5, 1.4f) | Shape.Box(0, -2.4f, 2.8f, 10, 1)),
        ("sweet", 0xFFD0E4, 0xD06A9A, Shape.Box(0, 3.4f, 13, 4.6f, 2.3f) | Shape.Box(0, -3.4f, 13, 4.6f, 2.3f)),
        ("honey", 0xFFE07A, 0xE0902E, Shape.Circle(0, -2.4f, 5.2f).Melt(Shape.Line(0, 0, 0, 7.6f, 3.4f, .5f), 1.4f)),
        ("humbug", 0xF0B8D0, 0x8A2E56, Humbug()),
        // Those of the other planets, in the colours of their felt.
        ("treat2", 0xD8F0A0, 0x5E8A3A, Shape.Box(0, 0, 12, 8, 1.6f) - Shape.Circle(-2.6f, 1, 1.3f) - Shape.Circle(2.4f, -1, 1.3f)),
        ("treat3", 0xF8B8C8, 0xB04A68, Shape.Circle(0, 0, 6.4f) - Shape.Circle(-2, 2, 1.1f) - Shape.Circle(2.4f, .6f, 1.1f) - Shape.Circle(-.6f, -2.8f, 1.1f)),
        ("treat4", 0xD0C4F0, 0x6A56A0, Shape.Circle(0, 0, 6.6f) - Shape.Circle(0, 0, 2.6f)),
        ("treat5", 0xFFD09A, 0x9A5E2A, Shape.Circle(0, 2.4f, 4.6f) | Shape.Line(0, -2, 0, -7, 1.1f, 1.1f)),
        ("treat6", 0xB0E0F8, 0x2E7AA8, Shape.Polygon(1, new(0, 6.6f), new(6, -4.6f), new(-6, -4.6f))),
        .. OtherHumbugs,
        ("power", 0xFFB08A, 0xD0422E, Shape.Path(1.5f, 1.5f, new(-5, .6f), new(0, 5.4f), new(5, .6f))
            | Shape.Path(1.5f, 1.5f, new(-5, -5), new(0, -.2f), new(5, -5))),
        ("soft", 0xF4F0FF, 0xA89AD0, Shape.Circle(-3.6f, -1.4f, 3.6f) | Shape.Circle(3.6f, -1.4f, 3.6f) | Shape.Circle(0, 2, 4.2f)),
        ("clash", 0xFFE0A0, 0xE0602E, Shape.Star(0, 0, 8, 3.4f, 8, .3f)),
        ("bond", 0xFFC8D8, 0xC8507A, Shape.Circle(-2.8f, 0, 3.8f).Outline(1.1f) | Shape.Circle(2.8f, 0, 3.8f).Outline(1.1f)),
        ("spirit", 0xA8F0FF, 0x2E8AB8, Shape.Polygon(.4f, new(0, 7.6f), new(5, 0), new(0, -7.6f), new(-5, 0))),
        ("undead", 0xC8C0D8, 0x5E5478, (Shape.Circle(0, 1.4f, 5.6f) | Shape.Box(0, -3, 11.2f, 7, 1)) - Shape.Circle(-2.2f, 1.4f, 1.4f)
            - Shape.Circle(2.2f, 1.4f, 1.4f)),
        ("no_critical", 0xD8D0B0, 0x7A7048, Shape.Star(0, 0, 8, 2.6f, 4, .4f) - Shape.Line(-6, -6, 6, 6, 1.3f, 1.3f)),
        ("no_percent", 0xB8D0D8, 0x4A707E, Shape.Circle(-3.4f, 3.4f, 2.2f) | Shape.Circle(3.4f, -3.4f, 2.2f)
            | Shape.Line(-4.6f, -5, 4.6f, 5, .9f, .9f)),
        ("skill_only", 0xE0B0FF, 0x7A3EB8, Shape.Circle(-2.4f, -4, 2.8f) | Shape.Box(0, .6f, 1.8f, 10, .6f)
            | Shape.Line(.4f, 5, 5, 2.4f, 1.2f, 1.2f)),
        ("tale", 0xFFE8C0, 0xA8704A, Shape.Box(-3.4f, 0, 6, 10, .8f) | Shape.Box(3.4f, 0, 6, 10, .8f)),
        ("again", 0xB8E8FF, 0x3A6AC8, Shape.Path(1.5f, 1.5f, new(-5.6f, 5), new(-.8f, 0), new(-5.6f, -5)) | Shape.Path(1.5f, 1.5f, new(.6f, 5), new(5.4f, 0), new(.6f, -5))),
        ("fuse", 0xFFC07A, 0x8A3A2E, Shape.Circle(-1.4f, -2, 5) | Shape.Line(1.6f, 1.6f, 4.4f, 4.6f, 1.3f, 1.1f) | Shape.Star(5.2f, 5.4f, 3, 1.2f, 4, .2f)),
        ("broken", 0xE0D0C8, 0x7A4E4A, Shape.Circle(0, 0, 6.6f) - Crack(1.2f)),
        ("cured", 0xD8F8A0, 0x4EA83E, Shape.Path(1.7f, 1.7f, new(-5.4f, .4f), new(-1.6f, -4), new(5.6f, 4.8f))),
    ];

    /// <summary>Marks at the corner of speech balloons.</summary>
    static readonly (string Name, int High, int Low, Shape Sign)[] moods =
    [
        ("anger", 0xFF8A6A, 0xD8342E, Shape.Star(0, 0, 14, 6, 8, .8f)),
        ("surprise", 0xFFE46A, 0xF0982E, Shape.Line(0, 12, 0, -2, 4.6f, 2.6f) | Shape.Circle(0, -10, 3.4f)),
        // A large and a small flower, which rotate.
        ("happy", 0xFFB0C8, 0xE85A8A, Flower(-3.4f, -3.4f, 11.6f) | Flower(9.6f, 9.6f, 6.4f)),
        ("sweat", 0xC8F0FF, 0x4AA8E0, Shape.Circle(0, -4, 7.4f).Melt(Shape.Line(0, 0, 0, 13, 5, .4f), 2)),
    ];

    /// <summary>Labels for the quality of a shot.</summary>
    static readonly (string Name, string Japanese, string English, int High, int Low, int Line)[] results =
    [
        ("sr_Normal", "まあまあ", "Fair", 0xFFFFFF, 0xB8D4F0, 0x2F4A7A),
        ("sr_Good", "いいね!", "Good!", 0xE4FAA8, 0x5BC466, 0x1F4A2A),
        ("sr_Excellent", "ばっちり!", "Excellent!", 0xFFF3A8, 0xFFB02E, 0x6A3A10),
    ];

    /// <summary>Icons of the skills to choose from before a shot.</summary>
    static readonly (string Name, int High, int Low, Shape Sign)[] choices =
    [
        ("sun", 0xFFC05A, 0xE0722E, Shape.Star(0, 0, 17, 9, 10, 1)),
        ("storm", 0x9AE8FA, 0x359FDC, Shape.Line(-14, 7, 8, 7, 2, 3) | Shape.Line(-9, 0, 14, 0, 2, 3) | Shape.Line(-12, -7, 4, -7, 2, 3)),
        ("thunder", 0xFFE46A, 0xD89A1E, Shape.Polygon(1, new(4, 17), new(-10, -2), new(-2, -2), new(-4, -17), new(10, 3), new(2, 3))),
        ("blade", 0xC8B4EC, 0x7A5AB8, Shape.Line(-8, -10, 11, 12, 3.4f, 1) | Shape.Line(-12, -3, -2, -13, 2.2f, 2.2f)),
        ("purse", 0xB8E46A, 0x5E9A3E, Shape.Circle(0, -4, 11) | Shape.Box(0, 7, 9, 5, 2) | Shape.Box(0, 12, 16, 5, 2)),
    ];

    /// <summary>Colours by rarity.</summary>
    static readonly (int High, int Low)[] stars =
        [(0xFFF3A8, 0xFFB52E), (0xFFC0A0, 0xF0622E), (0xFFC8DC, 0xE85A8A), (0xC8F0FF, 0x4AA8E0), (0xE8D0FF, 0x9A6AE0)];

    /// <summary>Cards of a gambler, with the names of the game's kinds.</summary>
    static readonly (string Name, int High, int Low, int Metal, Shape Sign)[] cards =
    [
        ("nomal", 0xB8E0C0, 0x5A9A7A, 0xB8743E, Shape.Circle(0, 0, 13).Outline(3.4f)),
        ("gold", 0xFFE08A, 0xE09A2E, 0xFFF0A8, Shape.Star(0, 0, 21, 10, 5, 1.6f)),
        ("platinum", 0xE8F0FA, 0x8FA4C0, 0xFFFFFF, Shape.Polygon(2, new(0, 20), new(15, 0), new(0, -20), new(-15, 0))),
        ("black", 0x6A5A78, 0x2E2038, 0xFFC63E, Shape.Circle(0, 0, 18) - Shape.Circle(8, 6, 15)),
        ("Royal", 0xF0827A, 0xA82840, 0xFFC63E, Shape.Polygon(1.4f, new(-18, -12), new(-20, 12), new(-9, 2), new(0, 17), new(9, 2),
            new(20, 12), new(18, -12))),
        ("Infinity", 0xB8A0F0, 0x5A3AA8, 0xFFF0A8, Shape.Circle(-9, 0, 8).Outline(3) | Shape.Circle(9, 0, 8).Outline(3)),
    ];

    /// <summary>Each field of a shot's dial, from the worst to the best: where it begins and ends, against the clock from the top.</summary>
    public static readonly (float From, float To)[] DialFields = [(160, 360), (55, 160), (0, 55)];

    public static PackStep Step(string contentFolder) => PackStep.Shipped(Name, ["Pictures/HudArt", "Pictures/IconAtlas"],
        bundle => AddTo(bundle, contentFolder),
        inputs =>
        {
            inputs.AddFiles("Fonts", "*.ttf");
            foreach (var (name, text, _) in units.Concat(words.Concat(results).Select(word => (word.Name, word.Japanese, word.English)))
                .SelectMany(word => InAll(word.Name, word.Japanese, word.English)))
                inputs.Add(name + text);
        });

    public static void AddTo(BundleWriter bundle, string contentFolder)
    {
        var letters = Words.Languages.Select(language => Tongue.Of(language).Script).Distinct()
            .ToDictionary(script => script, script => LettersOf(script, contentFolder));
        var (picture, sprites) = IconAtlas.Lay(1 / Density, [.. Pieces(), .. numbers.SelectMany(kind => Digits(letters, kind))]);
        var known = sprites.ToDictionary(sprite => sprite.Name);
        UiAssets.AddAtlas(bundle, Name, picture, 1 / Density,
            [.. sprites, .. Aliases.Select(alias => new AtlasSprite
                { Name = alias.Name, Outer = known[alias.Same].Outer, Inner = known[alias.Same].Inner })]);
        // Each language by itself: nobody loads the words of all.
        foreach (var language in Words.Languages)
        {
            UiAssets.AddAtlas(bundle, PaintedWords.NameIn(Tongue.Of(language)), 1 / Density,
                [.. words.Select(word => Word(word)), .. results.Select(word => Word(word, room: 5))]);

            (string, Canvas, float) Word((string Name, string Japanese, string English, int High, int Low, int Line) word, float room = 0) =>
                (word.Name,
                    Written(letters[Tongue.Of(language).Script], new Words(word.English, word.Japanese).In(language, Place), word.High,
                        word.Low, word.Line, room), 0);
        }
    }

    /// <summary>All of one height, so that they stand on one line.</summary>
    static IEnumerable<(string Name, Canvas Picture, float Border)> Digits(Dictionary<FontScript, Letters> letters,
        (string Name, int High, int Low, int Line) kind)
    {
        var signs = "0123456789".Select(digit => (digit.ToString(), digit.ToString(), FontScript.Japanese));
        foreach (var (name, text, script) in (IEnumerable<(string, string, FontScript)>)[.. signs, ("comma", ",", FontScript.Japanese),
            ("plus", "+", FontScript.Japanese),
            .. units.SelectMany(unit => InAll(unit.Name, unit.Japanese, unit.English))])
            yield return ($"img_number_{kind.Name}_{name}", Written(letters[script], text, kind.High, kind.Low, kind.Line), 0);
    }

    /// <summary>A painted word in each language, whose code ends the sprite's name.</summary>
    static IEnumerable<(string Name, string Text, FontScript Script)> InAll(string name, string japanese, string english) =>
        Words.Languages.Select(language =>
            ($"{name}_{Tongue.Of(language).Code}", new Words(english, japanese).In(language, Place), Tongue.Of(language).Script));

    static Letters LettersOf(FontScript script, string contentFolder)
    {
        string[] own = script switch
        {
            FontScript.Korean => ["KR-Bold"],
            FontScript.SimplifiedChinese => ["SC-Bold"],
            FontScript.TraditionalChinese => ["TC-Bold"],
            _ => [],
        };
        return new([.. own.Append("Rounded-ExtraBold").Select(font => File.ReadAllBytes(Path.Combine(contentFolder, "Fonts", font + ".ttf")))]);
    }

    /// <summary>Letters with a dark rim, which takes part of the height.</summary>
    /// <param name="room">Above and below, for signs that are higher than digits.</param>
    static Canvas Written(Letters letters, string text, int high, int low, int line, float room = 0)
    {
        const float rim = 3.4f;
        var (canvas, shapes, x) = (new Canvas(-rim, -room, letters.Width(text) * DigitSize + rim, DigitSize + room, Density), new List<Shape>(), 0f);
        foreach (var letter in text)
        {
            if (letter != ' ')
                shapes.Add(letters.Shape(letter, x, 0, DigitSize));
            x += letters.Width(letter.ToString()) * DigitSize;
        }
        foreach (var shape in shapes)
            canvas.Fill(shape.Grown(rim), line);
        foreach (var shape in shapes)
            canvas.Fade(shape, high, low);
        return canvas;
    }

    /// <summary>Each with the part of its edges that is not stretched, in design units.</summary>
    static IEnumerable<(string Name, Canvas Picture, float Border)> Pieces()
    {
        yield return ("wheel", Wheel(), 0);
        yield return ("wheel_felt", Felt(), 0);
        yield return ("bell", new Canvas(-12, -80, 80, 12, Density) { Grain = .8f }.Bell(30, -30, 34), 0);
        yield return ("face_none", FaceRing(40, 0xFFF0D0, 0xD8B078, 0x9A7444), 0);
        foreach (var (_, name, light, body, dark) in attributes)
        {
            yield return ("face_" + name, FaceRing(40, light, body, dark), 0);
            yield return ("sign_" + name, Sign(name, light, body, dark), 0);
        }
        yield return ("face_brass", New(92, 92).Shadow(Shape.Circle(0, 0, 46) - Shape.Circle(0, 0, 40), 0, -3, 6, .4f)
            .Fill(Shape.Circle(0, 0, 46) - Shape.Circle(0, 0, 37), Canvas.Ink)
            .Brass(Shape.Circle(0, 0, 44) - Shape.Circle(0, 0, 38), 0xFFC63E), 0);
        yield return ("name_plate", Plank(232, 46, 0xD29A5A, true), 0);
        yield return ("skill_bed", Bed(150, 28, 0x2F5A6A), 22);
        yield return ("gauge", Plank(120, 34, 0xB8743E, false).Fill(Shape.Box(0, 0, 120 - 2 * GaugeRim, 19, 9), 0x3A2232), 36);
        yield return ("pennant", Pennant(), 0);
        yield return ("wave_cloth", WaveCloth(), 0);
        yield return ("gull", Gull(), 0);
        yield return ("gull_wing", New(34, 44).Felt(Wing(), 0xFFFFFF, 0xC8D8F0, 3, ink: 2), 0);
        yield return ("warning_tape", WarningTape(), 0);
        foreach (var (whose, felt) in ((string, int)[])[("blue", 0x3E5488), ("green", 0x3A6E50), ("red", 0x8A3F4A)])
            yield return ("bg_battle_buff_list_" + whose,
                New(404, 46).Wool(Shape.Box(0, 0, 404, 46, 14), felt, 3, along: Around(404, 46), inset: 4.5f), 26);
        foreach (var mood in (string[])["calm", "blink", "hurt", "gone"])
            yield return ("hush_" + mood, Hush(mood), 0);
        yield return ("hit", New(60, 60).Fill(Shape.Star(0, 0, 29, 10, 8, 1).Grown(1), 0xF0662E)
            .Fade(Shape.Star(0, 0, 26, 8, 8, 1), 0xFFFDF0, 0xFFD65A), 0);
        yield return ("fill", new Canvas(-18, -9, 18, 9, Density) { Grain = .7f }.Felt(Shape.Box(0, 0, 35, 17, 8), 0xFFFFFF, 0xB8B0B8, 5), 10);
        yield return ("unit_bar", New(78, 13).Fill(Shape.Box(0, 0, 78, 13, 6.5f), Canvas.Ink).Fill(Shape.Box(0, 0, 74, 9, 4.5f), 0x2E1A28), 16);
        yield return ("bed", Bed(148, 34, 0x4E3348), 26);
        yield return ("notice", New(76, 76).Shadow(Shape.Box(0, 0, 76, 76, 16), 0, -3, 7, .3f).Wool(Shape.Box(0, 0, 76, 76, 16), 0x4E3348, 4)
            .Fill(Shape.Box(0, 0, 65, 65, 11).Outline(.9f), 0xFFF1D6, .55f), 32);
        yield return ("coin", Coin(17), 0);
        yield return ("box_wood", Box(34, 0xB8743E, 0xD9C8B0), 0);
        yield return ("box_silver", Box(34, 0x8FA4C0, 0xFFFFFF), 0);
        yield return ("box_gold", Box(34, 0xF0B23A, 0xFFF0A8), 0);
        yield return ("pause", Round(27, 0xFFF8E8, 0xF0D8AC, 0xC99A5B)
            .Fill(Shape.Box(-6.5f, 1.5f, 7, 22, 2.5f) | Shape.Box(6.5f, 1.5f, 7, 22, 2.5f), Canvas.Ink), 0);
        yield return ("ready", Round(15, 0xFFD65A, 0xF09A2E, 0xB8601A), 0);
        yield return ("speech", New(90, 54).Shadow(Shape.Box(0, 0, 90, 54, 18), 0, -4, 7, .32f).Fill(Shape.Box(0, 0, 90, 54, 18), Canvas.Ink)
            .Felt(Shape.Box(0, 0, 86, 50, 16), 0xFFFDF4, 0xFBEBD0, 4, relief: .4f), 32);
        yield return ("speech_tail", New(26, 30).Fill(Shape.Line(0, 8, 0, -12, 9, 1.4f), Canvas.Ink)
            .Fill(Shape.Line(0, 10, 0, -8, 7, .4f), 0xFBEBD0), 0);
        foreach (var (name, high, low, sign) in moods)
            yield return ("mood_" + name, New(34, 34).Fill(sign.Grown(2.2f), Canvas.Ink).Felt(sign, high, low, 3), 0);
        yield return ("strong", Arrow(1, 0xFFE46A, 0xF08A2E), 0);
        yield return ("weak", Arrow(-1, 0xA8D0F0, 0x4A7AC0), 0);
        foreach (var (name, high, low, sign) in effects)
        {
            yield return ("effect_" + name, Button(high, low, sign, shape => shape), 0);
            yield return ("gone_" + name, Button(high, low, sign, shape => shape - Crack(1.4f)), 0);
        }
        foreach (var hand in Hands())
            yield return hand;
        yield return ("aim_ring", New(56, 56).Brass(Shape.Circle(0, 0, 21).Outline(3.4f), 0xFFC63E, ink: 1.8f)
            .Fill(Shape.Circle(0, 0, 4), 0xFFF3A8), 0);
        yield return ("ic_weak_02", New(56, 56).Brass(Shape.Circle(0, 0, 22).Outline(4.4f), 0xF0522E, ink: 1.8f)
            .Fill(Shape.Star(0, 0, 13, 5.4f, 4, .6f), 0x7A1420).Fill(Shape.Star(0, 0, 10.4f, 4, 4, .6f), 0xFFE46A), 0);
        yield return ("dial", New(DialSize, DialSize).Shadow(Shape.Circle(0, 0, DialSize / 2), 0, -4, 8, .4f)
            .Fill(Shape.Circle(0, 0, DialSize / 2), Canvas.Ink)
            .Wood(Shape.Circle(0, 0, DialSize / 2 - 2), 0xD29A5A, 4).Fill(Shape.Circle(0, 0, 57), Canvas.Ink)
            .Felt(Shape.Circle(0, 0, 33), 0x3E8A8E, 0x2A5F72, 5), 0);
        for (var i = 0; i < DialFields.Length; i++)
            yield return ("dial_field" + i, New(DialSize, DialSize)
                .Felt(Arc(45, 9, DialFields[i].From + 12, DialFields[i].To - 12), 0xFFFFFF, 0xE8E0E0, 3), 0);
        yield return ("dial_hand", New(DialSize, DialSize).Brass(Shape.Polygon(1.5f, new(0, 62), new(7, 40), new(4, 0), new(-4, 0), new(-7, 40))
            | Shape.Circle(0, 0, 9), 0xFFC63E, ink: 1.8f), 0);
        foreach (var (name, high, low, sign) in choices)
        {
            yield return ("choice_" + name, New(52, 52).Fill(Shape.Circle(0, 0, 26), Canvas.Ink).Felt(Shape.Circle(0, 0, 23.6f), high, low, 4)
                .Fill(sign.Grown(1.6f), Canvas.Ink).Felt(sign, 0xFFFFFF, 0xFFF0D8, 2), 0);
        }
        for (var i = 0; i < stars.Length; i++)
        {
            var (high, low) = stars[i];
            yield return ("ic_itemget_star" + (i == 0 ? "" : $"_0{i + 1}"), New(44, 44).Shadow(Shape.Star(0, 0, 21, 11, 5, 2.4f), 0, -3, 5, .35f)
                .Felt(Shape.Star(0, 0, 20, 10.4f, 5, 2.4f), high, low, 4, ink: 2), 0);
        }
        foreach (var (name, high, low, metal, sign) in cards)
        {
            yield return (name, new Canvas(-54, -75, 54, 75, Density) { Grain = .75f }.Fill(Shape.Box(0, 0, 106, 148, 13), Canvas.Ink)
                .Felt(Shape.Box(0, 0, 101, 143, 11), high, low, 5, along: Around(101, 143), inset: 7)
                .Brass(Shape.Circle(0, 4, 34).Outline(2.6f), metal, ink: 1.4f).Fill(sign.Moved(0, 4).Grown(2), Canvas.Ink)
                .Felt(sign.Moved(0, 4), 0xFFFFFF, 0xFFE8C0, 3), 0);
        }
        yield return ("beats", New(22, 22).Felt(Shape.Polygon(2, new(-4, 9), new(8, 0), new(-4, -9)) | Shape.Box(-6, 0, 8, 7, 1), 0xFFE46A,
            0xF08A2E, 2, ink: 1.8f), 0);
        // Seen on flowers, snow and embers: light and dark at once.
        yield return ("bead_aim", New(26, 26).Fill(Shape.Circle(0, 0, 11.6f), Canvas.Ink).Felt(Shape.Circle(0, 0, 7.8f), 0xFFFFFF, 0xFFE9A0, 4), 0);
        yield return ("aim_goal", New(72, 72).Fill(Shape.Circle(0, 0, 29).Outline(5.6f), Canvas.Ink)
            .Brass(Shape.Circle(0, 0, 29).Outline(3.4f), 0xFFC63E)
            .Fill(Shape.Star(0, 0, 15, 5, 4, .6f), Canvas.Ink).Fill(Shape.Star(0, 0, 11, 3.4f, 4, .6f), 0xFFF8D8), 0);
        yield return ("bead_cream", New(20, 20).Fill(Shape.Circle(0, 0, 8), Canvas.Ink).Felt(Shape.Circle(0, 0, 6.4f), 0xFFFFFF, 0xFFE8C0, 4), 0);
        yield return ("bead_gold", New(20, 20).Fill(Shape.Circle(0, 0, 8), Canvas.Ink).Brass(Shape.Circle(0, 0, 6.4f), 0xFFC63E), 0);
    }

    static Shape Flower(float x, float y, float r) => Enumerable.Range(0, 5).Select(i => SinCos(i * PI * 2 / 5))
        .Select(way => Shape.Circle(x + way.Sin * r * .56f, y + way.Cos * r * .56f, r * .44f))
        .Aggregate((a, b) => a | b) - Shape.Circle(x, y, r * .2f);

    public const float DialSize = 132;

    /// <summary>A strip around the middle; 0 is at the top.</summary>
    static Shape Arc(float r, float half, float from, float to)
    {
        var points = new Vector2[(int)((to - from) / 6) + 2];
        for (var i = 0; i < points.Length; i++)
        {
            var (sin, cos) = SinCos(Maths.LerpFree(from, to, i / (points.Length - 1f)) * PI / 180);
            points[i] = new(-sin * r, cos * r);
        }
        return Shape.Path(half, half, points);
    }

    static Canvas New(float w, float h) => new(-w / 2 - Margin, -h / 2 - Margin, w / 2 + Margin, h / 2 + Margin, Density) { Grain = .75f };

    /// <summary>How far along the edge of a box a point lies; carries the stitches around it.</summary>
    static Func<Vector2, float> Around(float w, float h) => p => Abs(p.X) - w / 2 > Abs(p.Y) - h / 2 ? p.Y + 4 : p.X + 4;

    /// <summary>The bell wheel that carries the members' faces; its hub is the upper left corner of the screen.</summary>
    static Canvas Wheel()
    {
        const float rope = 201, rim = 191.5f, felt = 123.5f;
        var wheel = new Canvas(0, -226, 226, 0, Density) { Grain = .8f };
        wheel.Shadow(Shape.Circle(0, 0, rope + 5), 2, -5, 10, .4f).Fill(Shape.Circle(0, 0, rope + 7), Canvas.Ink);
        for (var i = 0; i < 44; i++)
        {
            var angle = -PI / 2 * (i + .5f) / 44;
            wheel.Wool(Shape.Oval(Cos(angle) * rope, Sin(angle) * rope, 6.6f, 3.6f, angle * 180 / PI + 62), i % 3 == 0 ? 0xFFF1D6 : 0xE2483F, 2);
        }
        wheel.Fill(Shape.Circle(0, 0, rim + 2.5f), Canvas.Ink).Wood(Shape.Circle(0, 0, rim), 0xD29A5A, 5, degrees: 35);
        return wheel.Fill(Shape.Circle(0, 0, felt + 2.5f), Canvas.Ink);
    }

    /// <summary>The inner part, which turns with the faces.</summary>
    static Canvas Felt()
    {
        const float felt = 123.5f;
        var disc = new Canvas(-felt, -felt, felt, felt, Density) { Grain = .8f }
            .Felt(Shape.Circle(0, 0, felt), 0x3E8A8E, 0x2A5F72, 6, along: p => Atan2(p.Y, p.X) * felt, inset: 7);
        for (var spoke = 0; spoke < 18; spoke++)
        {
            var (sin, cos) = SinCos(spoke * PI / 9);
            disc.Wood(Shape.Line(cos * 40, sin * 40, cos * 120, sin * 120, 5, 4), 0xD29A5A, 2, 3, spoke * 20, 1.6f);
        }
        return disc;
    }

    /// <summary>A felt ground for a face, with a rim in the colour of its attribute.</summary>
    static Canvas FaceRing(float r, int light, int body, int dark) => New(r * 2, r * 2).Shadow(Shape.Circle(0, 0, r), 0, -3, 6, .4f)
        .Fill(Shape.Circle(0, 0, r), Canvas.Ink).Wool(Shape.Circle(0, 0, r - 1.8f), body, along: p => Atan2(p.Y, p.X) * r, inset: 2)
        .Fill(Shape.Circle(0, 0, r * .83f), dark).Felt(Shape.Circle(0, 0, r * .80f), 0xFFFFFF, light, 4);

    /// <summary>Fine enough for a picture.</summary>
    public static Canvas AttributeSign(string attribute)
    {
        var (_, name, light, body, dark) = Array.Find(attributes, known => known.Name == attribute);
        return Sign(name, light, body, dark, new(-12, -12, 12, 12, 6));
    }

    public static Canvas PointingHand() => Hand(24);

    /// <summary>An attribute is never told by its colour alone.</summary>
    static Canvas Sign(string name, int light, int body, int dark, Canvas? on = null)
    {
        const float r = 12;
        var sign = name switch
        {
            "wood" => Shape.Oval(0, 0, r * .62f, r * .36f, 45),
            // Two tongues: with one it would be a drop.
            "flame" => Shape.Circle(0, -r * .20f, r * .40f).Melt(Shape.Line(r * .06f, 0, r * .16f, r * .64f, r * .24f, r * .03f), r * .06f)
                | Shape.Line(-r * .20f, -r * .14f, -r * .40f, r * .34f, r * .20f, r * .03f),
            "all" => Shape.Circle(0, r * .32f, r * .24f) | Shape.Circle(-r * .30f, -r * .2f, r * .24f) | Shape.Circle(r * .30f, -r * .2f, r * .24f),
            "light" => Shape.Star(0, 0, r * .66f, r * .34f, 8, .6f),
            "dark" => Shape.Circle(0, 0, r * .56f) - Shape.Circle(r * .28f, r * .2f, r * .46f),
            _ => Shape.Circle(0, -r * .16f, r * .40f).Melt(Shape.Line(0, 0, 0, r * .62f, r * .32f, r * .02f), r * .1f),
        };
        return (on ?? New(r * 2, r * 2)).Fill(Shape.Circle(0, 0, r), Canvas.Ink).Felt(Shape.Circle(0, 0, r - 1.8f), light, body, 3)
            .Fill(sign.Grown(1), dark).Fill(sign, 0xFFFDF0);
    }

    /// <summary>A board with brass nails.</summary>
    static Canvas Plank(float w, float h, int wood, bool hasNails)
    {
        var round = hasNails ? 9 : 16;
        var plank = New(w, h).Shadow(Shape.Box(0, 0, w, h, round), 0, -4, 7, .36f)
            .Wood(Shape.Box(0, 0, w - 4, h - 4, round - 1), wood, 4, ink: 2.2f);
        foreach (var side in hasNails ? sides : [])
            plank.Brass(Shape.Circle(side * (w / 2 - 12), 0, 3.6f), ink: 1.3f);
        return plank;
    }

    /// <summary>Dark felt as a background for texts.</summary>
    static Canvas Bed(float w, float h, int felt) => New(w, h)
        .Wool(Shape.Box(0, 0, w, h, h / 2), felt, 3, along: Around(w, h), inset: 4.5f, alpha: .88f);

    static Canvas Round(float r, int high, int low, int lip) => New(r * 2, r * 2).Shadow(Shape.Circle(0, 0, r), 0, -4, 7, .36f)
        .Fill(Shape.Circle(0, 0, r), Canvas.Ink).Fill(Shape.Circle(0, 0, r - 2), lip)
        .Felt(Shape.Circle(0, 1.8f, r - 4), high, low, 5, along: p => Atan2(p.Y, p.X) * r, inset: 5);

    static Canvas Pennant()
    {
        var cloth = Shape.Polygon(3, new(-50, 26), new(50, 26), new(50, -12), new(0, -24), new(-50, -12));
        return New(112, 58).Shadow(cloth, 0, -4, 6, .35f).Felt(cloth, 0xF0625A, 0xC23A4E, 4, along: Around(100, 50), inset: 5, ink: 2);
    }

    /// <summary>A cloth in the wind with a rope at its right end; the words of a wave stand on it.</summary>
    static Canvas WaveCloth()
    {
        const float w = WaveClothWidth, half = 37;
        static float Wind(float x) => 4 * Sin(x / 58);
        Vector2[] above = [.. Enumerable.Range(0, 25).Select(i => -w / 2 + i * w / 24).Select(x => new Vector2(x, half + Wind(x)))];
        // The left end is cut like a swallow's tail.
        Vector2[] below = [.. above.Reverse().Select(p => p with { Y = p.Y - 2 * half }), new(-w / 2 + 30, Wind(-w / 2 + 30))];
        var cloth = Shape.Polygon(2, [.. above, .. below]);
        var hem = cloth - cloth.Moved(0, 11);
        return new Canvas(-w / 2 - Margin, -half - 2 * Margin, w / 2 + WaveRope, half + 2 * Margin, Density) { Grain = .75f }
            .Shadow(cloth, 2, -6, 8, .38f)
            .Fill(Shape.Path(2.6f, 2.6f, new(w / 2 - 6, 26), new(w / 2 + 34, 4), new(w / 2 - 6, -22)), Canvas.Ink)
            .Wool(Shape.Path(1.4f, 1.4f, new(w / 2 - 6, 26), new(w / 2 + 34, 4), new(w / 2 - 6, -22)), 0xFFF1D6, 1)
            .Fill(Shape.Line(w / 2 + 32, 4, w / 2 + WaveRope, 6, 2.6f, 2.6f), Canvas.Ink)
            .Wool(Shape.Line(w / 2 + 32, 4, w / 2 + WaveRope, 6, 1.4f, 1.4f), 0xFFF1D6, 1)
            .Felt(cloth, 0xF2705A, 0xC23A4E, 5, along: p => p.X + p.Y, inset: 17, ink: 2.2f)
            .Wool(hem & cloth.Grown(-.6f), 0xFFF1D6, 2)
            .Brass(Shape.Circle(w / 2 - 9, 25 + Wind(w / 2 - 9), 4), ink: 1.3f).Brass(Shape.Circle(w / 2 - 9, -21 + Wind(w / 2 - 9), 4), ink: 1.3f);
    }

    public const float WaveClothWidth = 430, WaveRope = 62;

    /// <summary>It draws the cloth, and is a friend: it wears a bell. The wing is a picture of its own.</summary>
    static Canvas Gull()
    {
        var body = Shape.Oval(-4, -4, 25, 13.5f, 12).Melt(Shape.Circle(19, 7, 11.5f), 6);
        return New(92, 50).Felt(Shape.Polygon(2, new(-20, -4), new(-42, 0), new(-38, -8), new(-40, -15), new(-18, -14)),
            0xC8D8F0, 0x9AB0D8, 3, ink: 2)
            .Felt(Shape.Polygon(1.4f, new(28, 10), new(42, 5), new(28, 1)), 0xFFC05A, 0xE0722E, 2, ink: 1.8f)
            .Felt(body, 0xFFFFFF, 0xDCE6F6, 4, ink: 2)
            .Fill(Shape.Circle(23, 9.5f, 2.1f), Canvas.Ink).Fill(Shape.Circle(17.5f, 4, 2.8f), 0xF59A8A, .7f)
            .Wool(Shape.Line(8, 0, 17, -6, 2.6f, 2.6f), 0xE2483F, 1).Brass(Shape.Circle(16, -10, 4.2f), ink: 1.4f);
    }

    static Shape Wing() => Shape.Line(6, -15, -8, 14, 8, 3.4f).Melt(Shape.Line(2, -10, -12, 2, 6, 2.4f), 4);

    /// <summary>A part of a tape, as long as it is until it repeats. Its word stands right of the bell.</summary>
    static Canvas WarningTape()
    {
        const float half = WarningTapeStep / 2;
        var felt = Shape.Box(0, 0, 4 * half, 40);
        return new Canvas(-half, -20 - Margin, half, 20 + Margin, Density) { Grain = .75f }.Shadow(felt, 0, -4, 7, .36f)
            .Felt(felt, 0xF0524A, 0xB8283E, 4, along: p => p.X, inset: 5, ink: 2).Bell(-half + 26, -1, 9.5f);
    }

    /// <summary>Holds a whole number of stitches.</summary>
    public const float WarningTapeStep = 216;

    /// <summary>A Hush whose face shows the state of the wave.</summary>
    static Canvas Hush(string mood)
    {
        const float r = 26;
        var face = FaceRing(r, 0xFFE0D0, 0xE2483F, 0x8A2A34)
            .Felt(Shape.Oval(0, -3, 16, 14, 0), mood == "gone" ? 0xB8B4C8 : 0xB49AD8, mood == "gone" ? 0x8A869A : 0x7A5FA8, 4, ink: 1.6f)
            .Felt(Shape.Box(0, 9, 25, 7, 3.5f), 0xFFD65A, 0xE8982E, 2, ink: 1.4f);
        foreach (var side in sides)
        {
            var x = side * 6.4f;
            if (mood == "calm")
                face.Fill(Shape.Circle(x, -3, 4), 0xFFFDF0).Fill(Shape.Circle(x - side, -3.6f, 2), Canvas.Ink);
            else if (mood == "blink")
                face.Fill(Shape.Line(x - 3.6f, -3.4f, x + 3.6f, -3.4f, 1.1f, 1.1f), Canvas.Ink);
            else if (mood == "hurt")
                face.Fill(Shape.Line(x + side * 3.4f, 0, x - side * 2.6f, -3.4f, 1.2f, 1.2f)
                    | Shape.Line(x + side * 3.4f, -6.8f, x - side * 2.6f, -3.4f, 1.2f, 1.2f), Canvas.Ink);
            else
                face.Fill(Shape.Line(x - 3, -.4f, x + 3, -6.4f, 1.1f, 1.1f) | Shape.Line(x - 3, -6.4f, x + 3, -.4f, 1.1f, 1.1f), Canvas.Ink);
        }
        return face;
    }

    static Canvas Coin(float r) => New(r * 2, r * 2).Brass(Shape.Circle(0, 0, r), 0xFFC63E, ink: 1.8f).Fill(Shape.Circle(0, 0, r * .78f)
        .Outline(.9f), 0xC87A1E, .8f)
        .Fill(Canvas.BellShape(0, 0, r * .42f) | Shape.Circle(0, -r * .38f, r * .11f), 0xB8661A);

    static Canvas Box(float size, int wood, int metal)
    {
        var box = New(size, size).Wood(Shape.Box(0, -size * .14f, size * .86f, size * .50f, 3), wood, 2, ink: 1.8f)
            .Wood(Shape.Box(0, size * .20f, size * .92f, size * .32f, size * .13f), wood, 3, ink: 1.8f);
        foreach (var side in sides)
            box.Brass(Shape.Box(side * size * .28f, size * .02f, size * .10f, size * .78f, 1), metal);
        return box.Brass(Shape.Circle(0, size * .04f, size * .12f), metal, ink: 1.3f);
    }

    /// <summary>The sign of an effect as it stands beside the bar, fine enough to be seen above a head.</summary>
    public static Canvas LargeSign(string effect)
    {
        var (_, high, low, sign) = Array.Find(effects, known => known.Name == effect);
        return sign == null ? throw new KeyNotFoundException($"There is no sign for {effect}")
            : Button(high, low, sign, shape => shape, new(-12, -12, 12, 12, 3.5f));
    }

    /// <param name="cut">Takes something away from each of its layers.</param>
    static Canvas Button(int high, int low, Shape sign, Func<Shape, Shape> cut, Canvas? on = null) => (on
        ?? New(22, 22)).Fill(cut(Shape.Circle(0, 0, 11)), Canvas.Ink)
        .Felt(cut(Shape.Circle(0, 0, 9.4f)), high, low, 3).Fill(cut(sign.Grown(.9f)), low).Fill(cut(sign), 0xFFFDF0);

    static Shape Crack(float width) => Shape.Path(width, width, new(-2, 12), new(2.6f, 4), new(-2.6f, -1), new(2, -5), new(-1, -12));

    static Shape Shield() => Shape.Polygon(1.4f, new(-6, 5.6f), new(6, 5.6f), new(5, -2), new(0, -7), new(-5, -2));

    static Shape Heart() => Shape.Circle(-2.9f, 2, 3.5f) | Shape.Circle(2.9f, 2, 3.5f)
        | Shape.Polygon(.6f, new(-5.9f, .2f), new(5.9f, .2f), new(0, -6.8f));

    /// <summary>The pointing hand by itself: a screen that shows nothing else from here does not wait for the whole picture.</summary>
    public static Atlas HandAlone() => IconAtlas.Make("hand", 1 / Density, Hands());

    static (string Name, Canvas Picture, float Border)[] Hands() => [("hand_press", Hand(14), 0), ("hand_free", Hand(24), 0)];

    /// <summary>A mitten that points; pressed it is shorter.</summary>
    static Canvas Hand(float finger)
    {
        var hand = Shape.Circle(4, -12, 17).Melt(Shape.Line(-6, -4, -10, finger, 7, 6.5f), 4).Melt(Shape.Line(14, -4, 20, 2, 7, 6), 5);
        return New(60, 70).Shadow(hand, 0, -4, 7, .35f).Fill(hand.Grown(2.4f), Canvas.Ink).Felt(hand, 0xFFFDF4, 0xF2D8B0, 5)
            .Fill(Shape.Box(6, -31, 34, 9, 4).Grown(2), Canvas.Ink).Wool(Shape.Box(6, -31, 34, 9, 4), 0xE2483F, 2);
    }

    /// <param name="up">1 or −1.</param>
    static Shape Pointer(float up) => Shape.Polygon(1, new(-6, 0), new(0, 7.4f * up), new(6, 0)) | Shape.Box(0, -3.2f * up, 4.4f, 7, .8f);

    /// <param name="up">1 or −1.</param>
    static Canvas Arrow(float up, int high, int low) =>
        New(22, 22).Felt(Shape.Polygon(2, new(-8, -2 * up), new(0, 9 * up),
            new(8, -2 * up)) | Shape.Box(0, -5 * up, 7, 8, 1), high, low, 2, ink: 1.8f);
}
