using Vantoria.Content.Art.Rooms;
using Vantoria.Game.Ui.Rooms;

namespace Vantoria.Content.Rooms;

/// <summary>Parts for all rooms, in addition to those of the kit. Positions are centres, in design units.</summary>
internal static class RoomKit
{
    /// <summary>Beside the name on a tab.</summary>
    const float TabEnds = 16;

    /// <summary>Added to the height of tabs when the screen stands.</summary>
    public const float HigherTab = 12;

    static readonly Atlas art = new() { Name = RoomArt.Name };

    /// <summary>A piece at its own size, which is told without the room for its shadow.</summary>
    public static Sprite Bit(this SceneObject o, string sprite, float x, float y, float w, float h, int depth = 2, string? name = null) =>
        o.Art<Sprite>(sprite, x, y, w + 2 * RoomArt.Margin, h + 2 * RoomArt.Margin, depth, name);

    /// <summary>A piece that may become longer.</summary>
    public static SlicedSprite Sheet(this SceneObject o, string sprite, float x, float y, float w, float h, int depth = 0, string? name = null) =>
        o.Art<SlicedSprite>(sprite, x, y, w + 2 * RoomArt.Margin, h + 2 * RoomArt.Margin, depth, name);

    /// <summary>A piece without a shadow.</summary>
    public static T Art<T>(this SceneObject o, string sprite, float x, float y, float w, float h, int depth = 2, string? name = null)
        where T : Sprite =>
        o.Child(name ?? sprite).At(x, y).Scaled(w, h).With<T>(s => (s.Atlas, s.SpriteName, s.Depth) = (art, sprite, depth));

    /// <summary>Sets another size for the upright aspect.</summary>
    public static T Stretches<T>(this T part, float w, float h) where T : Sprite
    {
        var lying = part.Transform.LocalScale;
        part.Object.With<QorScreenRotationStretch>(fit => (fit.scaleStretch, fit.scaleH, fit.scaleV) =
            (true, lying, new(w + 2 * RoomArt.Margin, h + 2 * RoomArt.Margin, 1)));
        return part;
    }

    /// <summary>Sets another size, width and number of lines for the upright aspect.</summary>
    public static void Upright(this Label words, float larger, int width, int lines = 1, int linesLying = 1)
    {
        var size = words.Transform.LocalScale.Y;
        words.Object.With<TurnedText>(turn =>
        {
            turn.Text = words;
            turn.SizeH = size;
            turn.SizeV = size * larger;
            turn.WidthH = words.LineWidth;
            turn.WidthV = width;
            turn.LinesV = lines;
            turn.LinesH = linesLying;
        });
    }

    /// <summary>Its places in both aspects, and its size when the screen stands.</summary>
    public static SceneObject Both(this SceneObject part, float hx, float hy, float vx, float vy, float upright, float lying = 1)
    {
        part.Both(hx, hy, vx, vy);
        var fit = part.Get<QorScreenRotationStretch>()!;
        (fit.scaleStretch, fit.scaleH, fit.scaleV) = (true, new(lying, lying, 1), new(upright, upright, 1));
        return part;
    }

    /// <summary>Cloth of the room's colour under paper. Its tabs are sewn to the upper edge.</summary>
    public static void Card(this SceneObject o, RoomLook look, float w, float lying, float upright, float? uprightWidth = null)
    {
        const float rim = 13;
        var narrow = uprightWidth ?? w;
        var mat = o.Sheet("mat", 0, 0, w, lying, -12).Stretches(narrow, upright);
        // Its middle lies under the paper, where it would only cost time.
        (mat.Color, mat.FillCenter) = (Kit.Rgb(look.Cloth), false);
        o.Sheet("sheet", 0, 0, w - 2 * rim, lying - 2 * rim, -8).Stretches(narrow - 2 * rim, upright - 2 * rim);
        o.Ground(w, lying, narrow, upright);
    }

    /// <summary>A tap beside the buttons of a card is none beside the card. Above it tabs may lie deeper, which stay free.</summary>
    public static void Ground(this SceneObject o, float w, float lying, float narrow, float upright) =>
        o.Child("Ground").At(0, 0, 4).Scaled(w, lying).With<BoxCollider>(area => area.Size = Vector3.One)
            .Object.With<QorScreenRotationStretch>(fit =>
                (fit.scaleStretch, fit.scaleH, fit.scaleV) = (true, new(w, lying, 1), new(narrow, upright, 1)));

    /// <summary>Side by side on the upper edge of a card. A tap calls the screen, which tells by the tab's object which one to show.</summary>
    public static RoomTabs Tabs(this SceneObject o, RoomLook look, float width, Component target, string call, int open, params ScreenText[] names) =>
        o.Tabs(look, width, 132, target, call, open, names);

    /// <inheritdoc cref="Tabs(SceneObject, RoomLook, float, Component, string, int, ScreenText[])"/>
    /// <param name="widest">How wide a tab is where there are few.</param>
    public static RoomTabs Tabs(this SceneObject o, RoomLook look, float width, float widest, Component target, string call, int open,
        params ScreenText[] names)
    {
        const float height = 44, gap = 6;
        var widths = TabWidths(MathF.Min(widest, (width + gap) / names.Length - gap), names);
        var tabs = o.With<RoomTabs>();
        tabs.Tabs = [.. names.Select((_, i) => o.Child("Tab" + i).At(-width / 2 + widths[i] / 2 + widths[..i].Sum() + i * gap, 0))];
        tabs.Cloths = [.. tabs.Tabs.Select((tab, i) => tab.Sheet("tab_a", 0, 0, widths[i], height, name: "Cloth"))];
        tabs.Words = [.. tabs.Tabs.Select((tab, i) => tab.Text("Text", names[i], 0, 1, 20, Ink.White, widths[i] - TabEnds))];
        foreach (var (i, tab) in tabs.Tabs.Index())
        {
            tabs.Cloths[i].Color = Kit.Rgb(look.Cloth);
            tab.Touch(widths[i], height, target, call);
            tab.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            tab.ForThumbs(tabs.Cloths[i], tabs.Words[i], new(0, HigherTab));
        }
        tabs.Show(open);
        return tabs;
    }

    public static RoomTabs TellNews(this RoomTabs tabs)
    {
        tabs.News = [.. tabs.Tabs.Select((tab, i) =>
            tab.Box("badge_new", tabs.Cloths[i].Transform.LocalScale.X / 2 - 8, 16, 20, 20, 5, "New").Object.Off())];
        return tabs;
    }

    /// <summary>All alike; when a name is too long for that, each has a share by the length of its name.</summary>
    static float[] TabWidths(float alike, ScreenText[] names)
    {
        const float letter = 11, around = 3;
        float[] letters = [.. names.Select(name => MathF.Max(name.English.Length, 2 * name.Japanese.Length))];
        var isTight = letters.Max() * letter > alike - TabEnds;
        var all = letters.Sum() + names.Length * around;
        return Array.ConvertAll(letters, count => isTight ? alike * names.Length * (count + around) / all : alike);
    }

    /// <summary>A button above a list: higher when the screen stands.</summary>
    /// <param name="wider">Added to its width then, where its neighbours leave room.</param>
    public static SceneObject ThumbButton(this SceneObject o, string name, Look look, ScreenText text, float x, float y, float w, Component target,
        string call, float h = 44, float wider = 0)
    {
        var button = o.Button(name, look, text, x, y, w, target, call, h);
        return button.ForThumbs(button.GetBelow<SlicedSprite>()!, button.GetBelow<Label>()!, new(wider, Room.ThumbHeight - h));
    }

    static SceneObject ForThumbs(this SceneObject button, Sprite ground, Label words, Vector2 more)
    {
        var (area, painted) = (button.Get<BoxCollider>()!, ground.Transform.LocalScale);
        button.With<ThumbButton>(thumb =>
        {
            thumb.Area = area;
            thumb.Ground = ground;
            thumb.Words = words;
            thumb.More = more;
            thumb.Touched = new(area.Size.X, area.Size.Y);
            thumb.Painted = new(painted.X, painted.Y);
            thumb.Letters = words.Transform.LocalScale.Y;
        });
        return button;
    }

    /// <summary>Index of the page and number of pages.</summary>
    /// <param name="most">Largest possible number of pages.</param>
    public static PageDots Dots(this SceneObject o, float x, float y, int pages, int open, int most = 0)
    {
        var dots = o.Child("Dots").At(x, y).With<PageDots>();
        dots.Dots = [.. Enumerable.Range(0, Math.Max(pages, most)).Select(i => dots.Object.Bit("dot", 0, 0, 22, 22, 2, "Dot" + i))];
        dots.Show(pages, open);
        return dots;
    }

    /// <summary>A value before and after a change. Without a comparison only the value is shown.</summary>
    public static ValueChange Change(this SceneObject o, string name, ScreenText caption, float x, float y, float w, int before, int? after = null)
    {
        // Columns from the right, so that rows of different width stand below each other.
        const float difference = 66, number = 74, arrow = 46;
        var row = o.Child(name).At(x, y);
        row.Text("Caption", caption, -w / 2, 0, 20, Ink.Soft, w * .30f, pivot: Pivot.Left);
        var both = row.Child("Comparison");
        var right = w / 2;
        return row.With<ValueChange>(change =>
        {
            (change.Comparison, change.Only) = (both, row.Text("Value", "", w / 2, 0, 24, Ink.Body, w * .4f, pivot: Pivot.Right));
            change.Difference = both.Text("Difference", "", right, 0, 22, Ink.Body, difference - 6, pivot: Pivot.Right);
            change.After = both.Text("After", "", right -= difference, 0, 26, Ink.Body, number, pivot: Pivot.Right);
            both.Bit("step", (right -= number) - arrow / 2, 0, 34, 26);
            change.Before = both.Text("Before", "", right - arrow - 2, 0, 22, Ink.Soft, number - 8, pivot: Pivot.Right);
            if (after is { } now)
                change.Show(before, now);
            else
                change.Show(before);
        });
    }

    /// <summary>A gauge with three parts: the present value (dark), the addition (bright), the missing rest (empty).</summary>
    public static GrowthGauge Growth(this SceneObject o, string name, float x, float y, float w, int color, float had, float comes, float h = 26)
    {
        var place = o.Child(name).At(x, y);
        place.Sheet("gap", 0, 0, w, h);
        return place.With<GrowthGauge>(gauge =>
        {
            (gauge.Width, gauge.Comes, gauge.Had) = (w - 6, Bar("Comes", color, 1), Bar("Had", color.Times(.58f), 2));
            gauge.Show(had, comes, atOnce: true);
        });

        Sprite Bar(string part, int paint, int depth)
        {
            var bar = place.Box("fill", 3 - w / 2, 0, w - 6, h - 7, depth, part);
            (bar.Pivot, bar.Color) = (Pivot.Left, Kit.Rgb(paint));
            return bar;
        }
    }

    /// <summary>A row of a list: it is tapped, and the list is dragged by it.</summary>
    public static SceneObject Row(this SceneObject o, string name, float x, float y, float w, float h, Component target, string call)
    {
        var row = o.Child(name).At(x, y);
        row.Sheet("tray", 0, 0, w, h, -6);
        // Behind the row's own buttons.
        var back = row.Child("Back").At(0, 0, 2);
        back.Touch(w, h, target, call);
        back.With<DragContents>();
        return row;
    }

    /// <summary>A few words pinned to a wall or a board: a hint, or how long something stays.</summary>
    public static Label Note(this SceneObject o, string name, ScreenText words, float w, int lines = 1, float tilt = -4)
    {
        var note = o.Child(name).Turned(0, 0, tilt);
        var h = 26 + 23 * lines;
        note.Sheet("note", 0, 0, w, h, 4);
        note.Bit("pin", 0, h / 2 - 8, 18, 18, 5);
        var label = note.Text("Words", words, 0, -5, 19, Ink.Body, w - 20, lines);
        label.Depth = 6;
        return label;
    }

    /// <summary>A price on a string. When the player can't pay it, the missing amount is shown, too.</summary>
    public static PriceTag Tag(this SceneObject o, string ticket, int price, int owned, float x, float y)
    {
        const float alone = 23, above = 19;
        var place = o.Child("Tag").At(x, y);
        place.Sheet("tag", 0, 0, 114, 42, 1);
        var picture = place.Child("Ticket").At(-24, 0);
        picture.Pic(ticket, 0, 0, 28, 28, 2);
        return place.With<PriceTag>(tag =>
        {
            (tag.Alone, tag.Above, tag.Ticket) = (alone, above, picture.Transform);
            tag.Price = place.Text("Price", "", -6, 0, alone, Ink.Body, 56, pivot: Pivot.Left);
            tag.Missing = place.Text("Missing", "", 6, -10, 16, Ink.Soft, 90);
            tag.Show(price, owned);
        });
    }

    /// <summary>The same for several things that pay together.</summary>
    public static PriceTag Tag(this SceneObject o, string[] tickets, float x, float y)
    {
        const float width = 118, hole = 12;
        var place = o.Child("Tag").At(x, y);
        place.Sheet("tag", 0, 0, width, 44, 1);
        return place.With<PriceTag>(tag =>
        {
            tag.Mix = place.Mixed(tickets, (width - hole) / tickets.Length, 15, isStacked: true);
            tag.Mix.Object.At(hole / 2, 0);
        });
    }

    /// <summary>Amounts of several things that pay together.</summary>
    /// <param name="isStacked">Each amount stands below its picture, not beside it.</param>
    public static MixedPrice Mixed(this SceneObject o, string[] tickets, float pitch, float size, Ink ink = Ink.Body, bool isStacked = false)
    {
        var mix = o.Child("Mix").With<MixedPrice>();
        (mix.Pitch, mix.Ink) = (pitch, Kit.Rgb(ink == Ink.White ? 0xFFFFFF : 0x4A2F3A));
        mix.Parts = [.. tickets.Select((_, i) => mix.Object.Child("Part" + i))];
        mix.Counts = [.. mix.Parts.Select((part, i) =>
        {
            part.Pic(tickets[i], isStacked ? 0 : size / 2 - pitch / 2 + 2, isStacked ? size * .5f : 0, size * 1.3f, size * 1.3f, 3);
            var count = isStacked ? part.Text("Count", "", 0, -size * .68f, size, ink, pitch - 2)
                : part.Text("Count", "", size * 1.2f + 4 - pitch / 2, 1, size, ink, pitch - size * 1.3f - 6, pivot: Pivot.Left);
            count.Depth = 4;
            return count;
        })];
        return mix;
    }

    /// <summary>A list without a row: a felt picture and one line, in the middle of the paper.</summary>
    public static SceneObject Nothing(this SceneObject o, string picture, ScreenText words, float x, float y, float w)
    {
        var empty = o.Child("Nothing").At(x, y);
        empty.Bit(picture, 0, 44, 150, 110);
        empty.Text("Words", words, 0, -34, 24, Ink.Soft, w, 2);
        return empty;
    }

    /// <summary>A button with a price, which also shows if the player can pay it.</summary>
    public static PriceButton Pay(this SceneObject o, string name, Look look, ScreenText text, float x, float y, float w, string ticket,
        int price, int owned, Component target, string call, float h = 72)
    {
        var button = o.Button(name, look, text, x, y, w, target, call, h);
        var words = button.GetBelow<Label>()!;
        var size = MathF.Min(24, w * .155f);
        words.Object.At(0, h * .20f, words.Transform.LocalPosition.Z).Scaled(size, size);
        var line = button.Child("Price").At(0, -h * .18f);
        return button.With<PriceButton>(pay =>
        {
            (pay.Words, pay.Lip, pay.Button) = (words, words.EffectColor, button.Get<ImageButton>()!);
            (pay.NormalSprite, pay.LackingSprite) = (pay.Button.NormalSprite, "btn_off");
            pay.Back = line.Box("pill", 0, 0, MathF.Min(w - 36, 122), 28, 2);
            pay.Ticket = line.Pic(ticket, 0, 0, 30, 30, 3, "Ticket");
            pay.Count = line.Text("Count", "", 15, 1, 22, Ink.White, 66);
            pay.Free = line.Text("Free", ("Free", "無料"), 0, 1, 20, Ink.White);
            pay.Show(price, owned);
        });
    }

    /// <summary>A button that turns grey while there is nothing to do for it.</summary>
    public static RestingButton Rests(this SceneObject button) => button.With<RestingButton>(rest =>
    {
        (rest.Button, rest.Words) = (button.Get<ImageButton>()!, button.GetAllBelow<Label>());
        (rest.Lip, rest.UsualSprite, rest.RestingSprite) = (rest.Words[0].EffectColor, rest.Button.NormalSprite, "btn_off");
    });

    /// <summary>A button that copies a code says so.</summary>
    public static SceneObject SaysCopied(this SceneObject button)
    {
        var usual = button.GetBelow<Label>()!;
        var place = usual.Transform.LocalPosition;
        var tapped = button.Text("Copied", ("Copied!", "コピー済み"), place.X, place.Y, usual.Transform.LocalScale.Y, Ink.White, usual.LineWidth);
        tapped.EffectColor = usual.EffectColor;
        var words = button.With<TappedWords>(words => (words.Usual, words.Tapped) = (usual.Object, tapped.Object.Off()));
        button.Hear(ButtonTrigger.OnClick, words, nameof(words.Tell));
        return button;
    }

    /// <summary>A row or thing that is over or sold: it stays, greyed, with a patch across its corner. Its screen switches the patch.</summary>
    public static SceneObject Patch(this SceneObject o, ScreenText words, float x, float y, float w = 96)
    {
        var patch = o.Child("Patch").At(x, y, -1).Turned(0, 0, 12);
        patch.Sheet("patch", 0, 0, w, 30, 6);
        patch.Text("Words", words, 0, 1, 17, Ink.White, w - 14).Depth = 7;
        return patch;
    }
}
