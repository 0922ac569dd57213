namespace Vantoria.Content;

/// <summary>Colour and sound of a button, by its function.</summary>
internal enum Look
{
    /// <summary>The one main action.</summary>
    Go,

    /// <summary>Yes, choose.</summary>
    Ok,

    /// <summary>Other ways.</summary>
    Blue,

    /// <summary>Cancel.</summary>
    Quiet,

    Back,
}

/// <summary>Font, colour and outline of a text by the ground it stands on.</summary>
internal enum Ink
{
    Body,
    Soft,
    Title,
    Number,
    White,

    /// <summary>White over a place, which may be as pale.</summary>
    Bright,
}

/// <summary>Builds the parts of all screens and pop-ups. Positions are centres, in design units.</summary>
internal static class Kit
{
    /// <summary>The widest card that fits the screen in both aspects.</summary>
    public const float CardWidth = 560;

    /// <summary>Behind everything else of the same z, in any order of creation.</summary>
    public const int PaperDepth = -10;

    /// <summary>How far behind a card its touch area lies.</summary>
    const float GroundZ = 12;

    /// <summary>Larger than any screen, either way up.</summary>
    const float WholeScreen = 3000;

    const int TextDepth = 3;

    static readonly Atlas atlas = new() { Name = "ui" };
    static readonly Font body = new() { Name = "body" }, title = new() { Name = "title" };

    static readonly Dictionary<Look, (string Sprite, Color Lip)> looks = new()
    {
        [Look.Go] = ("btn_go", Rgb(0xC9501A)),
        [Look.Ok] = ("btn_ok", Rgb(0x2F7F3C)),
        [Look.Blue] = ("btn_blue", Rgb(0x2670A6)),
        [Look.Quiet] = ("btn_quiet", Rgb(0x625C80)),
        [Look.Back] = ("btn_back", Rgb(0xAE3A58)),
    };

    static readonly Dictionary<Ink, (Font Font, Color Color, Color Line, float LineWidth)> inks = new()
    {
        [Ink.Body] = (body, Rgb(0x4A2F3A), default, 0),
        [Ink.Soft] = (body, Rgb(0x7A5C66), default, 0),
        [Ink.Title] = (title, Color.White, Rgb(0x8A3B12), 0.045f),
        [Ink.Number] = (title, Rgb(0xFFD54A), Rgb(0x4A2F3A), 0.1f),
        [Ink.White] = (title, Color.White, Rgb(0x4A2F3A), 0.045f),
        [Ink.Bright] = (title, Color.White, Rgb(0x4A2F3A), 0.1f),
    };

    public static Color Rgb(int rgb) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f);

    /// <summary>With a width it shrinks to fit. An empty text is filled by the screen's code.</summary>
    public static Label Text(this SceneObject o, string name, ScreenText text, float x, float y, float size = 24, Ink ink = Ink.Body,
        float width = 0, int lines = 1, Pivot pivot = Pivot.Center) =>
        o.Child(name).At(x, y).Scaled(size, size).With<Label>(label =>
        {
            var (font, color, line, lineWidth) = inks[ink];
            label.Font = font;
            label.Color = color;
            label.Pivot = pivot;
            label.Depth = TextDepth;
            (label.LineWidth, label.MaxLines, label.ShrinkToFit) = ((int)width, lines, width > 0);
            if (lineWidth > 0)
                (label.Effect, label.EffectColor, label.EffectSize) = (TextEffect.Outline, line, lineWidth);
            label.Text = text.ToString();
            if (text.Id != 0)
                label.Object.With<QorTextController>(words => (words.TextID, words.Label) = (text.Id, label));
            else if (text.Differs)
                // A preview has no player with a language, so it reads the first of them.
                label.Object.With<OwnWords>(words =>
                {
                    words.Words = [text.ToString(), .. text.InAll(o.Transform.Root.Object.Name)[1..]];
                    words.Label = label;
                });
        });

    public static Sprite Pic(this SceneObject o, string sprite, float x, float y, float w, float h, int depth = 2, string? name = null) =>
        o.Picture<Sprite>(sprite, x, y, w, h, depth, name);

    /// <summary>Sparks for the additional effect of a dress. They begin at this place, and the game sets their width.</summary>
    /// <param name="height">Height at the item's normal size.</param>
    public static Sprite Sparks(this SceneObject o, float x, float y, float height)
    {
        const float painted = 44;
        var sparks = o.Child("Sparks").At(x, y).Scaled(height / painted, height / painted)
            .Pic(DressDef.ExtraSprite(1), 0, 0, painted, painted, 5, "Picture");
        (sparks.Pivot, sparks.Enabled) = (Pivot.Left, false);
        return sparks;
    }

    /// <summary>A picture whose borders aren't stretched.</summary>
    public static SlicedSprite Box(this SceneObject o, string sprite, float x, float y, float w, float h, int depth = 0, string? name = null) =>
        o.Picture<SlicedSprite>(sprite, x, y, w, h, depth, name);

    /// <summary>Paper with a ribbon, behind the other things on the object.</summary>
    public static Label Window(this SceneObject o, float w, float h, ScreenText heading)
    {
        o.Box("paper", 0, 0, w, h, PaperDepth);
        return o.Ribbon(w, h / 2, heading);
    }

    public static SceneObject Button(this SceneObject o, string name, Look look, ScreenText text, float x, float y, float w, Component target,
        string call, float h = 60) => o.Child(name, b =>
    {
        var (sprite, lip) = looks[look];
        b.At(x, y).Touch(w, h, target, call);
        var back = b.Box(sprite, 0, 0, w, h, 1, "Back");
        b.Text("Text", text, 0, h * 0.05f, Math.Clamp(h * 0.43f, 19, 38), Ink.White, w - Math.Clamp(w * 0.14f, 18, 32)).EffectColor = lip;
        b.With<ImageButton>(i => (i.Target, i.NormalSprite) = (back, sprite));
        b.With<ButtonScale>();
        b.With<QorUIButtonSound>(sound => sound.sePath = look is Look.Quiet or Look.Back ? ButtonSounds.No : ButtonSounds.Yes);
    });

    /// <summary>Up to three of equal width side by side.</summary>
    public static SceneObject[] Buttons(this SceneObject o, float x, float y, float width, Component target,
        params (string Name, Look Look, ScreenText Text, string Call)[] buttons)
    {
        const float gap = 24, widest = 240;
        var w = Math.Min(widest, (width - gap * (buttons.Length - 1)) / buttons.Length);
        return [.. buttons.Select((b, i) => o.Button(b.Name, b.Look, b.Text, x + (i - (buttons.Length - 1) / 2f) * (w + gap), y, w, target, b.Call))];
    }

    /// <summary>Makes the object itself a touch area.</summary>
    public static BoxCollider Touch(this SceneObject o, float w, float h, Component target, string call, ButtonTrigger when = ButtonTrigger.OnClick)
    {
        o.Hear(when, target, call);
        return o.With<BoxCollider>(c => c.Size = new(w, h, 1));
    }

    /// <summary>It is heard that it was touched.</summary>
    public static void Clicks(this Component touched) => touched.Object.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);

    /// <summary>It is also seen: the picture below gives way to the finger.</summary>
    public static void Yields(this Component touched)
    {
        touched.Clicks();
        touched.Object.With<ButtonScale>();
    }

    /// <summary>The same for all that lies beside a window, whose taps close it.</summary>
    public static BoxCollider Beside(this SceneObject o, Component target, string call, ButtonTrigger when = ButtonTrigger.OnClick)
    {
        o.With<BesideWindow>();
        return o.Touch(WholeScreen, WholeScreen, target, call, when);
    }

    /// <summary>Nothing behind it can be touched.</summary>
    public static SceneObject TakesAllTouches(this SceneObject o) =>
        o.With<BoxCollider>(area => area.Size = new(WholeScreen, WholeScreen, 1)).Object;

    /// <summary>In front of a window that opens by a click: the second of two quick ones would press one of its buttons.</summary>
    public static void OpeningShield(this SceneObject window, float z) =>
        window.Child("OpeningShield").At(0, 0, z).TakesAllTouches().With<OpeningShield>();

    /// <summary>Another call of the same touch area; none for an empty name.</summary>
    public static SceneObject Hear(this SceneObject o, ButtonTrigger when, Component target, string call)
    {
        if (call != "")
            o.With<ButtonMessage>(m => (m.Target, m.FunctionName, m.Trigger) = (target.Object, call, when));
        return o;
    }

    /// <summary>One of a row of tabs; the screen's code swaps the sprite of the open one for bt_if_tab_b.</summary>
    public static ImageButton Tab(this SceneObject o, string name, ScreenText text, float x, float y, float w, Component target, string call)
    {
        var tab = o.Button(name, Look.Quiet, text, x, y, w, target, call, 50);
        var button = tab.Get<ImageButton>()!;
        button.NormalSprite = "bt_if_tab_a";
        tab.With<ScaleTween>(t =>
        {
            t.From = Vector3.One;
            t.To = new(1.08f, 1.08f, 1);
            t.Duration = 0.1f;
            t.Enabled = false;
        });
        return button;
    }

    /// <summary>The player can move it when it has a target.</summary>
    public static Slider Gauge(this SceneObject o, string name, float x, float y, float w, int fill, float h = 22,
        Component? target = null, string call = "") =>
        o.Child(name).At(x, y).With<Slider>(s =>
        {
            s.Object.Box("bar", 0, 0, w, h);
            var bar = s.Object.Box("fill", 4 - w / 2, 0, w - 8, h - 8, 1);
            (bar.Pivot, bar.Color) = (Pivot.Left, Rgb(fill));
            (s.Foreground, s.FullSize, s.Value) = (bar.Transform, new(w - 8, h - 8), 1);
            if (target == null)
                return;
            const float thumb = 44;
            s.Thumb = s.Object.Box("btn_go", 0, 0, thumb, 48, 2, "Thumb").Transform;
            s.Margin = thumb / 2;
            (s.EventReceiver, s.FunctionName) = (target.Object, call);
            s.Object.With<BoxCollider>(c => c.Size = new(w + thumb, 56, 1));
        });

    /// <summary>Music and all other sounds, each with its caption in front of the bar.</summary>
    public static void Volume(this SceneObject o, bool isMusic, float w)
    {
        const float thumb = 44;
        var caption = w * 0.34f;
        var bar = w - caption - thumb;
        var volume = o.With<VolumeBar>(v => v.IsMusic = isMusic);
        o.Text("Caption", isMusic ? ("Music", "BGM") : ("Sounds", "音"), -w / 2, 0, 20, Ink.Soft, caption, pivot: Pivot.Left);
        volume.Slider = o.Gauge("Bar", (w - thumb - bar) / 2, 0, bar, 0x3D9CD8, 26, volume, nameof(volume.Move));
        volume.Slider.Object.Hear(ButtonTrigger.OnPress, volume, nameof(volume.Press));
        volume.Slider.Object.Hear(ButtonTrigger.OnRelease, volume, nameof(volume.Release));
    }

    public static CheckBox Check(this SceneObject o, string name, ScreenText text, float x, float y, float w, Component target, string call) =>
        o.Child(name).At(x, y).With<CheckBox>(c =>
        {
            c.Object.Box("slot", 22 - w / 2, 0, 44, 44);
            c.CheckMark = c.Object.Pic("check", 24 - w / 2, 4, 44, 44);
            c.Object.Text("Text", text, 56 - w / 2, 0, 22, Ink.Body, w - 60, 2, Pivot.Left);
            c.Object.With<BoxCollider>(area => area.Size = new(w, 56, 1));
            c.Clicks();
            (c.EventReceiver, c.FunctionName) = (target.Object, call);
        });

    public static TextInput Input(this SceneObject o, string name, float x, float y, float w, int maxChars, Component target, string call) =>
        o.Child(name).At(x, y).With<TextInput>(t =>
        {
            t.Object.Box("well", 0, 0, w, 56);
            t.Label = t.Object.Text("Text", "", 18 - w / 2, 0, 24, Ink.Body, w - 36, pivot: Pivot.Left);
            t.Object.With<BoxCollider>(area => area.Size = new(w, 56, 1));
            (t.MaxChars, t.EventReceiver, t.FunctionName) = (maxChars, target.Object, call);
        });

    /// <summary>For a field of any text: at this height over its middle it says for a moment that a character can't be shown.</summary>
    public static TextInput Refuses(this TextInput field, float y = -48)
    {
        var width = field.Object.Get<BoxCollider>()!.Size.X;
        field.Refusal = field.Object.Child("Refusal").At(0, y, -5).Off();
        field.Refusal.Box("pill", 0, 0, width, 36);
        field.Refusal.Text("Text", ("The game can't show this sign.", "この文字はゲームでは表示できません。"), 0, 1, 20, Ink.White, width - 32);
        return field;
    }

    /// <summary>Coins, tickets: an icon with a number.</summary>
    public static Label Counter(this SceneObject o, string name, string icon, float x, float y, float w = 200)
    {
        var counter = o.Child(name).At(x, y);
        counter.Box("pill", 0, 0, w, 44);
        counter.Pic(icon, 22 - w / 2, 0, 40, 40);
        return counter.Text("Count", "", w / 2 - 16, 2, 24, Ink.White, w - 62, pivot: Pivot.Right);
    }

    /// <summary>A number that counts up to its new value.</summary>
    /// <param name="isHeard">Plays a sound; false where many numbers count at once.</param>
    public static QorNumberAnimationGUI Counts(this Label label, bool isHeard = true, bool hasThousands = false) =>
        label.Object.With<QorNumberAnimationGUI>(n =>
        {
            n.label = label;
            n.soundAssetPath = isHeard ? "P_SE_Counting" : "";
            n.HasThousands = hasThousands;
        });

    /// <summary>An empty frame; the pool puts the icon in.</summary>
    public static SceneObject Slot(this SceneObject o, string name, float x, float y, float size = 84) =>
        o.Child(name, s => s.Box("slot", 0, 0, size, size)).At(x, y);

    public static Grid Grid(this SceneObject o, string name, int perLine, float cellWidth, float cellHeight) =>
        o.Child(name).With<Grid>(g =>
        {
            g.MaxPerLine = perLine;
            g.CellWidth = cellWidth;
            g.CellHeight = cellHeight;
            g.HideInactive = true;
        });

    /// <summary>Clips the parts outside the range.</summary>
    public static Panel Cuts(this SceneObject o, Vector4 range, Vector2 softness = default) =>
        o.With<Panel>(p => (p.Clipping, p.ClipRange, p.ClipSoftness) = (Clipping.Soft, range, softness));

    /// <summary>A window that stands still, with a root that the player moves, and a bar beside it.</summary>
    public static ListParts List(this SceneObject o, string name, float x, float y, float w, float h, bool horizontal = false)
    {
        var panel = o.Child(name).At(x, y).Cuts(new(0, 0, w, h), horizontal ? new(12, 0) : new(0, 12));
        var root = panel.Object.Child("Root");
        // Behind the rows, which take their own touches.
        var dragArea = panel.Object.Child("Drag").At(0, 0, 1).With<BoxCollider>(c => c.Size = new(w, h, 1));
        dragArea.Object.With<DragObject>(d => (d.Target, d.Scale) = (root.Transform, horizontal ? Vector2.UnitX : Vector2.UnitY));
        var bar = o.Child(name + "Bar").At(horizontal ? x : x + w / 2 + 12, horizontal ? y - h / 2 - 12 : y).With<ScrollBar>(b =>
        {
            b.Direction = horizontal ? BarDirection.Horizontal : BarDirection.Vertical;
            b.Background = b.Object.Box("track", 0, 0, horizontal ? w : 12, horizontal ? 12 : h);
            b.Foreground = b.Object.Box("thumb", 0, 0, horizontal ? w / 2 : 12, horizontal ? 12 : h / 2, 1);
            b.Object.With<BoxCollider>(c => c.Size = horizontal ? new(w, 28, 1) : new(28, h, 1));
        });
        return new(panel, root, dragArea, bar);
    }

    /// <summary>A row's card: a touch area that also drags the list which the screen sets as its target.</summary>
    public static DragObject RowBack(this SceneObject o, float w, float h, Component target, string call)
    {
        o.Box("row", 0, 0, w, h);
        o.Touch(w, h, target, call);
        return o.With<DragObject>();
    }

    /// <summary>Dims the screen and takes all touches that lie behind its z; hidden until the code opens it.</summary>
    public static QorMaskAnimation Mask(this SceneObject o, string name, float z)
    {
        var sheet = o.Pic("white", 0, 0, WholeScreen, WholeScreen, name: name).Object.At(0, 0, z).Off();
        sheet.With<BoxCollider>();
        sheet.With<ColorTween>(t => t.Enabled = false);
        sheet.With<BesideWindow>();
        return sheet.With<QorMaskAnimation>();
    }

    /// <summary>
    /// For a part whose local position the screen's code sets to this one: gives it a parent, so that it then stands where it stands now.
    /// </summary>
    public static T Lands<T>(this T part, float x, float y, float z = 0) where T : Component
    {
        var (node, place) = (part.Transform, part.Transform.LocalPosition);
        var holder = node.Parent!.Object.Child(node.Object.Name + "Place").At(place.X - x, place.Y - y, place.Z - z);
        node.SetParent(holder.Transform, keepWorld: false);
        node.Object.At(x, y, z);
        return part;
    }

    /// <summary>Sets the positions for both aspects.</summary>
    public static SceneObject Both(this SceneObject part, float hx, float hy, float vx, float vy)
    {
        var z = part.Transform.LocalPosition.Z;
        part.With<QorScreenRotationStretch>(s => (s.positoinStretch, s.positionH, s.positionV) = (true, new(hx, hy, z), new(vx, vy, z)));
        return part.At(hx, hy, z);
    }

    /// <summary>In which aspects it is there.</summary>
    public static void IsSeen(this SceneObject part, bool lying, bool upright) =>
        part.Transform.Parent!.Object.Child("Turns" + part.Name).With<QorScreenRotationStretch>(turn =>
        {
            (turn.activeSwitch, turn.activeTarget) = (true, part);
            (turn.activeH, turn.activeV) = (lying, upright);
        });

    /// <summary>
    /// Fills long upright screens: what is laid out for the shortest one grows with the height, until it is <paramref name="most"/> times as large.
    /// </summary>
    public static SceneObject GrowsUpright(this SceneObject part, float most)
    {
        var fit = part.Get<QorScreenRotationStretch>() ?? part.With<QorScreenRotationStretch>();
        fit.scaleStretch = true;
        fit.scaleH = Vector3.One;
        fit.scaleV = Vector3.One;
        fit.mostGrowth = most;
        return part;
    }

    /// <summary>A template that is written elsewhere, for a setting that refers to it.</summary>
    public static Template Other(string name) => Author.Template(name, o => { });

    public static Template PopUp<T>(string name, ScreenText heading, Action<T, Card> fill, float width = CardWidth) where T : Component =>
        Author.Template(name, o =>
        {
            var component = o.With<T>();
            o.PopIn();
            o.Card(width, heading, card => fill(component, card));
        });

    /// <summary>A window whose height follows its content. Whatever lies behind it has to be more than <see cref="GroundZ"/> away.</summary>
    /// <param name="hasGround">False where no tap behind the card could close it.</param>
    public static void Card(this SceneObject o, float width, ScreenText heading, Action<Card> fill, bool hasGround = true)
    {
        var body = o.Child("Body");
        var card = new Card(body, width, body.Ribbon(width, 0, heading));
        fill(card);
        var paper = body.Box("paper", 0, -card.Height / 2, width, card.Height, PaperDepth);
        // A tap between the buttons must not reach the mask behind the card, which would close it. It lies behind the lists, which are dragged by what
        // they have behind their rows.
        if (hasGround)
            paper.Object.Child("Ground").At(0, 0, GroundZ).With<BoxCollider>(area => area.Size = Vector3.One);
        body.At(0, card.Height / 2);
    }

    static T Picture<T>(this SceneObject o, string sprite, float x, float y, float w, float h, int depth, string? name) where T : Sprite =>
        o.Child(name ?? sprite).At(x, y).Scaled(w, h).With<T>(s => (s.Atlas, s.SpriteName, s.Depth) = (atlas, sprite, depth));

    public static Label Ribbon(this SceneObject o, float cardWidth, float top, ScreenText heading)
    {
        var w = Math.Min(cardWidth - 60, 380);
        o.Box("ribbon", 0, top - 4, w, 62, PaperDepth + 1);
        return o.Text("Title", heading, 0, top + 2, 30, Ink.Title, w - 110);
    }
}
