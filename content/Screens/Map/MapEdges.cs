using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Map;

/// <summary>
/// The interface around the isles. The player's card, the currencies, the dock and the way to the planets are always there. Temporary parts have
/// their own places on the left, so that a day without them leaves no holes.
/// </summary>
internal static class MapEdges
{
    /// <summary>Behind the mask of windows.</summary>
    const float Z = -540;

    const float MedalSize = 76;

    static readonly Atlas art = new() { Name = MapThings.Name };

    /// <summary>A piece at its own size, which is told without the room for its shadow.</summary>
    public static Sprite Thing(this SceneObject o, string sprite, float x, float y, float w, float h, int depth = 2, string? name = null) =>
        o.Sewn<Sprite>(sprite, x, y, w + 2 * MapThings.Margin, h + 2 * MapThings.Margin, depth, name);

    /// <summary>A sprite with its shadow.</summary>
    public static T Sewn<T>(this SceneObject o, string sprite, float x, float y, float w, float h, int depth = 2, string? name = null)
        where T : Sprite =>
        o.Child(name ?? sprite).At(x, y).Scaled(w, h).With<T>(s => (s.Atlas, s.SpriteName, s.Depth) = (art, sprite, depth));

    /// <summary>The player's name and level. A tag on its edge tells which level brings the next reward.</summary>
    public static PlayerCard Card(SceneObject corner, Component target, string profile, string feats)
    {
        var card = corner.Child("Card").At(142, -52, Z);
        card.Thing("card", 0, 0, 252, 76, 0);
        card.Touch(252, 76, target, profile).Clicks();
        card.With<ButtonScale>();
        var face = card.Child("Face").At(-86, 1).Portrait(62);
        var name = card.Text("Name", "", -46, 13, 23, Ink.Body, 96, pivot: Pivot.Left);
        var level = card.Text("Level", "", 112, 13, 20, Ink.Body, 60, pivot: Pivot.Right);
        level.Color = Kit.Rgb(0xC8483E);
        var growth = card.Gauge("Growth", 33, -15, 158, 0x5AAEDC, 18);

        var next = corner.Child("NextLevel").At(212, -101, Z - 4);
        next.Sheet("tag", 0, 0, 104, 36, 0);
        next.Touch(104, 48, target, feats).Yields();
        next.Thing("feat", -20, 1, 25, 25);
        next.Swings(2.5f, 2.1f);
        return new(card, face, name, level, growth, next, next.Text("Level", "", -2, 0, 18, Ink.Body, 48, pivot: Pivot.Left));
    }

    /// <summary>The way back comes where the player's card is.</summary>
    public static PositionTween Away(SceneObject card) => card.Slides(default, new(-420, 0, 0), 0.2f, TweenMethod.Linear);

    /// <summary>The ways that are taken every day, on a jetty: in the right corner, or along the whole lower edge.</summary>
    /// <param name="buttons">From the corner inwards, called as the menu calls them.</param>
    public static Dock Dock(SceneObject corner, Component ways, params (string Name, string Picture, ScreenText Text, string Call)[] buttons)
    {
        const float lying = 92, upright = 119, uprightSize = 1.14f, first = 69;
        const float rim = 2 * MapThings.Margin;
        // The menu's button comes forward when the menu opens: each has a depth of its own.
        var dock = corner.Child("Dock");
        var plank = dock.Sewn<SlicedSprite>("dock", 0, 0, 0, 0, 0, "Plank");
        plank.Pivot = Pivot.Right;
        var (w, wide) = (buttons.Length * lying + 24 + rim, buttons.Length * upright + 4 + rim);
        plank.Object.At(0, 0, Z + 4).Both(-2, 34, 1, 34).Scaled(w, 68);
        var fit = plank.Object.Get<QorScreenRotationStretch>()!;
        (fit.scaleStretch, fit.scaleH, fit.scaleV) = (true, new(w, 68, 1), new(wide, 76, 1));
        return new(dock, fit, (lying, upright), [.. buttons.Select((b, i) =>
        {
            var way = dock.Child(b.Name + "Place").At(0, 0, Z).Both(-first - i * lying, 62, -first - i * upright, 70, uprightSize);
            way.Medal(b.Picture, 0, 0, MedalSize, ways, b.Call, b.Name);
            way.Text("Text", b.Text, 0, -44, 18, Ink.White, 84);
            return way;
        })]);
    }

    /// <summary>A round button with a picture, and a number for news at its rim.</summary>
    public static SceneObject Medal(this SceneObject o, string picture, float x, float y, float size, Component target, string call,
        string name = "Medal")
    {
        o.Child(name, medal =>
        {
            medal.At(x, y).Touch(size + 12, size + 12, target, call);
            medal.Thing(picture, 0, 0, size, size);
            medal.With<ButtonScale>();
            medal.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        });
        return o;
    }

    /// <summary>A number at the rim of a button, or a "!" when there is nothing to count.</summary>
    public static SceneObject Calls(this SceneObject way, string count, float x = 28, float y = 28)
    {
        var mark = way.Child("Notice").At(x, y, -2);
        mark.Thing("number", 0, 0, 34, 34, 6);
        mark.Text("Count", count, 0, 1, 19, Ink.White, 26).Depth = 7;
        return mark;
    }

    /// <summary>Events hang on a line, one flag after the other.</summary>
    public static Flags Flags(SceneObject corner, Component banner, string press, string tap)
    {
        var line = corner.Child("Flags").At(0, 0, Z + 10).Both(150, -150, 152, -142, 1);
        line.Thing("line", 0, 0, 300, 60, 0);
        var cloth = line.Child("Cloth").At(0, -48);
        cloth.Touch(206, 100, banner, press, ButtonTrigger.OnPress);
        cloth.Hear(ButtonTrigger.OnClick, banner, tap);
        cloth.Swings(1.2f, 2.6f);
        var picture = cloth.Thing("flag_kites", 0, 0, 206, 112, 3, "Picture");
        var title = cloth.Text("Title", "", -88, 20, 20, Ink.White, 112, 2, Pivot.Left);
        var left = cloth.Text("Left", "", -88, -8, 17, Ink.White, 116, pivot: Pivot.Left);
        var done = cloth.Text("Progress", "", -88, -24, 15, Ink.White, 110, pivot: Pivot.Left);
        (title.Depth, left.Depth, done.Depth) = (5, 5, 5);
        return new(line, picture, title, left, done);
    }

    /// <summary>A board in the clouds, on which the hunted turn up one after the other.</summary>
    public static Hunt Hunt(SceneObject corner, Component board, string tap)
    {
        var hunt = corner.Child("Hunt").At(0, 0, Z).Both(84, 68, 180, 188, .95f, lying: .82f);
        hunt.Sewn<Sprite>("hunt", 0, 0, 196, 176, 0);
        hunt.Touch(160, 150, board, tap).Yields();
        hunt.Text("Caption", ("Hunt", "狩り"), 0, 65, 20, Ink.White, 110);
        var sheet = hunt.Child("Sheet").At(0, 0, -2);
        var foe = sheet.Pic("", -14, 2, 88, 88, 4, "Foe");
        sheet.Text("LevelCaption", "Lv", 20, -27, 20, Ink.Number, pivot: Pivot.Right).Depth = 9;
        var level = sheet.Text("Level", "", 60, -26, 24, Ink.Number, 42, pivot: Pivot.Right);
        level.Depth = 9;
        return new(sheet, foe, level);
    }
}

internal sealed record PlayerCard(SceneObject Root, QorBattleRouletteIcon Face, Label Name, Label Level, Slider Growth,
                                  SceneObject Next, Label NextLevel);

internal sealed record Dock(SceneObject Root, QorScreenRotationStretch Plank, (float Lying, float Upright) Step, SceneObject[] Ways);

internal sealed record Flags(SceneObject Root, Sprite Picture, Label Title, Label Left, Label Progress);

internal sealed record Hunt(SceneObject Sheet, Sprite Foe, Label Level);
