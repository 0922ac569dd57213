using Vantoria.Content.Art.Rooms;

namespace Vantoria.Content.Rooms;

/// <summary>What a price says before anything is tapped.</summary>
internal enum PriceState
{
    CanPay,

    /// <summary>Red number on a grey button; a tap answers with the screen's dialog.</summary>
    Lacks,

    Free,
}

/// <summary>Parts that all rooms share, besides those of the kit. Positions are the middle of a thing, in design units.</summary>
internal static class RoomKit
{
    public const int Better = 0x3E9A3A, Worse = 0xD83A3A;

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

    /// <summary>Of another size when the screen stands.</summary>
    public static T Stretches<T>(this T part, float w, float h) where T : Sprite
    {
        var lying = part.Transform.LocalScale;
        part.Object.With<QorScreenRotationStretch>(fit => (fit.scaleStretch, fit.scaleH, fit.scaleV) =
            (true, lying, new(w + 2 * RoomArt.Margin, h + 2 * RoomArt.Margin, 1)));
        return part;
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
    public static void Card(this SceneObject o, RoomLook look, float w, float lying, float upright)
    {
        const float rim = 13;
        o.Sheet("mat", 0, 0, w, lying, -12).Stretches(w, upright).Color = Kit.Rgb(look.Cloth);
        o.Sheet("sheet", 0, 0, w - 2 * rim, lying - 2 * rim, -8).Stretches(w - 2 * rim, upright - 2 * rim);
        // A tap beside the buttons is none beside the card.
        o.Child("Ground").At(0, 0, 4).With<BoxCollider>(area => area.Size = new(w, MathF.Max(lying, upright), 1));
    }

    /// <summary>Side by side on the upper edge of a card; the open one has the colour of its cloth.</summary>
    public static SceneObject[] Tabs(this SceneObject o, RoomLook look, float width, Component target, string call, int open,
        params ScreenText[] names)
    {
        const float height = 44, gap = 6;
        var w = MathF.Min(132, (width + gap) / names.Length - gap);
        return [.. names.Select((name, i) => o.Child("Tab" + i, tab =>
        {
            tab.At(-width / 2 + w / 2 + i * (w + gap), i == open ? 0 : -3);
            var cloth = tab.Sheet(i == open ? "tab_b" : "tab_a", 0, 0, w, height, i == open ? -11 : -14, "Cloth");
            cloth.Color = Kit.Rgb(look.Cloth);
            tab.Text("Text", name, 0, i == open ? -1 : 3, 20, Ink.White, w - 16).Alpha = i == open ? 1 : .86f;
            tab.Touch(w, height, target, call);
        }))];
    }

    /// <summary>Which page of how many; buttons, as on a coat.</summary>
    public static void Dots(this SceneObject o, float x, float y, int pages, int open)
    {
        for (var i = 0; i < pages; i++)
            o.Bit(i == open ? "dot_on" : "dot", x + (i - (pages - 1) / 2f) * 22, y, 22, 22, 2, "Dot" + i);
    }

    /// <summary>Rarity in small brass stars, from the middle outwards.</summary>
    public static SceneObject Stars(this SceneObject o, float x, float y, int count, float size = 20, int of = 0)
    {
        var stars = o.Child("Stars").At(x, y);
        var all = Math.Max(count, of);
        for (var i = 0; i < all; i++)
            stars.Bit(i < count ? "pip" : "pip_off", (i - (all - 1) / 2f) * size * .86f, 0, size, size, 4, "Star" + i);
        return stars;
    }

    /// <summary>What a value is and what it becomes. With nothing to compare, only the value.</summary>
    public static SceneObject Change(this SceneObject o, string name, ScreenText caption, float x, float y, float w, int before, int? after = null)
    {
        var row = o.Child(name).At(x, y);
        row.Text("Caption", caption, -w / 2, 0, 20, Ink.Soft, w * .30f, pivot: Pivot.Left);
        if (after is not { } now)
        {
            row.Text("Value", $"{before:N0}", w / 2, 0, 24, Ink.Body, w * .4f, pivot: Pivot.Right);
            return row;
        }
        // Columns from the right, so that rows of different width stand below each other.
        const float difference = 66, number = 74, arrow = 46;
        var right = w / 2;
        var better = now >= before;
        row.Text("Difference", $"{(better ? "+" : "−")}{Math.Abs(now - before):N0}", right, 0, 22, Ink.Body, difference - 6, pivot: Pivot.Right)
            .Color = Kit.Rgb(better ? Better : Worse);
        row.Text("After", $"{now:N0}", right -= difference, 0, 26, Ink.Body, number, pivot: Pivot.Right);
        row.Bit("step", (right -= number) - arrow / 2, 0, 34, 26);
        row.Text("Before", $"{before:N0}", right - arrow - 2, 0, 22, Ink.Soft, number - 8, pivot: Pivot.Right);
        return row;
    }

    /// <summary>Three things at once: what is in (dark), what the choice adds (bright), what is missing (empty).</summary>
    public static SceneObject Growth(this SceneObject o, string name, float x, float y, float w, int color, float had, float comes, float h = 26)
    {
        var gauge = o.Child(name).At(x, y);
        gauge.Sheet("gap", 0, 0, w, h);
        Bar("Comes", Math.Min(1, had + comes), color, 1);
        Bar("Had", had, color.Times(.58f), 2);
        return gauge;

        void Bar(string part, float share, int paint, int depth)
        {
            if (share <= 0)
                return;
            var bar = gauge.Box("fill", 3 - w / 2, 0, (w - 6) * share, h - 7, depth, part);
            (bar.Pivot, bar.Color) = (Pivot.Left, Kit.Rgb(paint));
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

    /// <summary>A price on a string. What is out of reach says how much is missing.</summary>
    public static SceneObject Tag(this SceneObject o, string ticket, int price, int owned, float x, float y)
    {
        var tag = o.Child("Tag").At(x, y);
        tag.Sheet("tag", 0, 0, 114, 42, 1);
        tag.Pic(ticket, -24, 0, 28, 28, 2);
        var lacks = owned < price;
        tag.Text("Price", $"{price:N0}", -6, lacks ? 8 : 0, lacks ? 19 : 23, Ink.Body, 56, pivot: Pivot.Left)
            .Color = Kit.Rgb(lacks ? Worse : 0x4A2F3A);
        if (lacks)
            tag.Text("Missing", $"−{price - owned:N0}", -6, -9, 16, Ink.Soft, 56, pivot: Pivot.Left);
        return tag;
    }

    /// <summary>A list without a row: a felt picture and one line, in the middle of the paper.</summary>
    public static SceneObject Nothing(this SceneObject o, string picture, ScreenText words, float x, float y, float w)
    {
        var empty = o.Child("Nothing").At(x, y);
        empty.Bit(picture, 0, 44, 150, 110);
        empty.Text("Words", words, 0, -34, 24, Ink.Soft, w, 2);
        return empty;
    }

    /// <summary>A button that says what it costs.</summary>
    public static SceneObject Pay(this SceneObject o, string name, Look look, ScreenText text, float x, float y, float w, string ticket,
        int price, PriceState state, Component target, string call, float h = 72)
    {
        var button = o.Button(name, look, text, x, y, w, target, call, h);
        var words = button.GetBelow<Label>()!;
        var size = MathF.Min(24, w * .155f);
        words.Object.At(0, h * .20f, words.Transform.LocalPosition.Z).Scaled(size, size);
        if (state == PriceState.Lacks)
        {
            button.GetBelow<SlicedSprite>()!.SpriteName = button.Get<ImageButton>()!.NormalSprite = "btn_off";
            (words.Color, words.EffectColor) = (Kit.Rgb(0x6E6284), Color.White);
        }
        var line = button.Child("Price").At(0, -h * .18f);
        line.Box("pill", 0, 0, MathF.Min(w - 36, 122), 28, 2).Alpha = state == PriceState.Lacks ? .16f : .34f;
        if (state == PriceState.Free)
        {
            line.Text("Count", ("Free", "無料"), 0, 1, 20, Ink.White);
            return button;
        }
        // Both stand in the middle together.
        var wide = 13f * $"{price:N0}".Length;
        line.Pic(ticket, -wide / 2 - 4, 0, 30, 30, 3);
        var count = line.Text("Count", $"{price:N0}", 15, 1, 22, Ink.White, 66);
        if (state == PriceState.Lacks)
            (count.Color, count.EffectColor) = (Kit.Rgb(Worse), Color.White);
        return button;
    }

    /// <summary>A row or thing that is over or sold: it stays, greyed, with a patch across its corner.</summary>
    public static void Patch(this SceneObject o, ScreenText words, float x, float y, float w = 96) => o.Child("Patch").At(x, y, -1)
        .Turned(0, 0, 12).Sheet("patch", 0, 0, w, 30, 6).Object
        .Transform.Parent!.Object.Text("Words", words, 0, 1, 17, Ink.White, w - 14).Depth = 7;
}
