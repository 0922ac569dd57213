/*
 * Builds a whole screen out of widgets as soon as it is constructed; OpenDialog lays a dialog over
 * it on request. Box, Picture and Text each describe one widget and leave its making to Made,
 * while Button and Gauge put several together. Positions are local to the given parent, or to Root
 * where none is given, so Root must exist before any of them is called. A widget's size is the
 * scale of its node, which is why widgets hang side by side under unscaled nodes and not under
 * each other.
 */
using Vantoria.Engine.Drawing;
using Vantoria.Engine.Ui;

namespace Vantoria.Engine.Tests.Ui;

/// <summary>A screen as the game has dozens: a scrolled list with soft edges, buttons, gauges and numbers.</summary>
sealed class ListScreen
{
    /// <summary>
    /// The camera's Mask holds this layer alone, so every node made here is put on it; one that is
    /// not would stay out of the picture.
    /// </summary>
    const int UiLayer = 8;

    static readonly Color ink = Rgb(0x4A2F3A), soft = Rgb(0x7A5C66);

    readonly Atlas art = WidgetArt.Paint();
    readonly Font title;
    readonly Func<string, string, string> word;

    public ListScreen(bool japanese)
    {
        // The helpers read word, title and Root, so these three are set before the first Build
        // call.
        word = (ja, en) => japanese ? ja : en;
        title = FontKind.ReadFolder(Path.Combine(App.ContentFolder, "Fonts"), "title");
        Root = new SceneObject("Root").On(UiLayer).With<UiRoot>();
        var camera = new SceneObject("UICamera").At(0, 0, -100).With<Camera>(c =>
            (c.Orthographic, c.Size, c.Far, c.Clear, c.Background, c.Mask) = (true, 1, 200, ClearMode.Color, Rgb(0xA8DCE8), 1 << UiLayer));
        BuildList();
        BuildStatus();
        BackButton = Button("btn_back", word("もどる", "Back"), 0, 0, 100, 56, 21, 0xAE3A58);
        BackButton.Add<Anchor>();
        // The anchor replaces the (0, 0) given above. Its offset is a share of the view, so where
        // the view is 1091 by 614 units the button's node stands 74 in from the left and 45 down
        // from the top.
        var anchor = BackButton.Get<Anchor>()!;
        (anchor.UiCamera, anchor.Side, anchor.RelativeOffset) = (camera, AnchorSide.TopLeft, new(74 / 1091f, -45 / 614f));
    }

    public UiRoot Root { get; }

    public SceneObject BackButton { get; }

    /// <summary>
    /// Filled by BuildList, which the constructor calls, so it is not null for a caller.
    /// </summary>
    public SceneObject Rows { get; private set; } = null!;

    /// <summary>Nearer than everything else.</summary>
    public void OpenDialog()
    {
        // Smaller z is nearer. The list and the status stay at 0, and the dialog's own layers go
        // down in steps of one: the dark sheet, the paper, then what lies on it, then the texts.
        const float z = -300;
        Box("white", 0, 0, 1400, 700, z, Rgb(0x2B1B2E) with { A = 0.6f });
        Box("paper", 0, 10, 620, 330, z - 1);
        Box("ribbon", 0, 172, 380, 62, z - 2);
        Text(title, word("おしらせ", "Notice"), 0, 177, 30, Color.White, 0x8A3B12, z: z - 3);
        Box("well", 0, 32, 548, 160, z - 2);
        var message = Text(null, word("通信に失敗しました。電波のよい場所で、もう一度お試しください。", "The connection was lost. Please try again where the signal is better."),
            0, 32, 24, ink, z: z - 3);
        (message.LineWidth, message.Align) = (500, TextAlign.Left);
        Button("btn_quiet", word("やめる", "Cancel"), -140, -98, 220, 62, 26, 0x4A4460, z - 2);
        Button("btn_go", word("もういちど", "Try again"), 140, -98, 220, 62, 26, 0x9A3F0C, z - 2);
    }

    void BuildList()
    {
        // Among widgets at the same z, Depth decides: the paper lies at -10, boxes at 0 or 1,
        // stars at 2 and texts at 3. A new widget has to fit into this order.
        Box("paper", -170, -20, 640, 470, depth: -10);
        Box("ribbon", -170, 212, 330, 60);
        Text(title, word("なかま一覧", "Companions"), -170, 217, 30, Color.White, 0x8A3B12);

        var window = Root.Object.Child("List").At(-170, -32).On(UiLayer).With<Panel>(p =>
            (p.Clipping, p.ClipRange, p.ClipSoftness) = (Clipping.Soft, new(0, 0, 604, 384), new(0, 18)));
        // The window reaches from 192 to -192 around its middle. The first row's middle is at 190
        // - 30 = 160, so its top edge, at 202, is already cut; the fifth row shows in part and the
        // last two not at all.
        Rows = window.Object.Child("Rows").At(0, 190).On(UiLayer);
        // The last two names and Captain Biscuit are the same in both languages, so either way the
        // list mixes scripts.
        string[] names = [word("ひだまりの剣士", "Knight of the Glade"), word("星くずの魔女ルルカ", "Stardust Witch Luluka"), "Captain Biscuit",
            word("雪国のパン職人", "Snowland Baker"), word("風まかせの弓使い", "Wandering Archer"), "바람의 궁수 하루", "阳光森林的守护者"];
        for (var i = 0; i < names.Length; i++)
            BuildRow(i, names[i]);

        Box("track", 142, -32, 12, 370);
        Box("thumb", 142, 60, 12, 150, depth: 1);
    }

    void BuildRow(int i, string name)
    {
        var row = Rows.Child(name).At(0, -30 - i * 92).On(UiLayer);
        Box("row", 0, 0, 584, 84, parent: row);
        Box("slot", -250, 0, 70, 70, depth: 1, parent: row);
        // One star in the first row up to five in the fifth, then one again.
        for (var star = 0; star <= i % 5; star++)
            Picture("star", -196 + star * 24, -20, 26, 26, 2, row);
        // From its left end at -204 the name may run 360 to 156, short of the button, which begins
        // at 232 - 52 = 180. A longer name shrinks and keeps to one line.
        var label = Text(null, name, -204, 15, 24, ink, parent: row);
        (label.Pivot, label.LineWidth, label.MaxLines, label.ShrinkToFit) = (Pivot.Left, 360, 1, true);
        Text(null, $"Lv.{12 + i * 7}", -20, -20, 19, soft, parent: row);
        Button("btn_ok", word("えらぶ", "Choose"), 232, -2, 104, 50, 21, 0x2C6B34, parent: row);
    }

    void BuildStatus()
    {
        Box("pill", 390, 262, 210, 44);
        Box("coin", 302, 262, 40, 40, depth: 1);
        // With the pivot on the right a longer number grows to the left and still ends at 480.
        Text(title, "1,284,500", 480, 262, 24, Color.White, 0x4A2F3A).Pivot = Pivot.Right;

        Box("paper", 345, 90, 330, 190, depth: -10);
        Gauge("HP", "8,420 / [E5484D]12,400[-]", 125, 0.68f, 0x5BC466);
        Gauge("EXP", "", 55, 0.4f, 0x3FA7D6);
        // Text has already set the outline to 0.09; this larger number needs its own value
        // afterwards.
        Text(title, "1280", 345, -36, 64, Rgb(0xFFD54A), 0x4A2F3A).EffectSize = 0.1f;
        Button("btn_go", word("出発する！", "Set out!"), 345, -116, 300, 84, 38, 0x9A3F0C);
        Button("btn_blue", word("強化", "Train"), 262, -206, 140, 58, 24, 0x1C4F73);
        Button("btn_ok", word("装備", "Equip"), 428, -206, 140, 58, 24, 0x2C6B34);
    }

    /// <summary>
    /// part is a share from 0 to 1. The bar spans 215 to 485, and the fill begins at 219 with at
    /// most 262, which leaves a rim of 4 all around. Its left pivot keeps that end in place
    /// whatever the share.
    /// </summary>
    void Gauge(string name, string value, float y, float part, uint color)
    {
        Text(title, name, 208, y, 24, Rgb(color)).Pivot = Pivot.Left;
        Text(null, value, 480, y, 20, ink).Pivot = Pivot.Right;
        Box("bar", 350, y - 26, 270, 22);
        Box("fill", 219, y - 26, 262 * part, 14, color: Rgb(color), depth: 1).Pivot = Pivot.Left;
    }

    /// <summary>
    /// The button's node keeps a scale of 1, so the picture's width and height do not stretch the
    /// text. The node is named after its text, and so its name changes with the language.
    /// </summary>
    SceneObject Button(string sprite, string text, float x, float y, float width, float height, float size, uint line,
        float z = 0, SceneObject? parent = null)
    {
        var button = (parent == null ? Root.Object : parent).Child(text).At(x, y, z).On(UiLayer);
        Box(sprite, 0, 0, width, height, depth: 1, parent: button);
        Text(title, text, 0, 3, size, Color.White, line, parent: button);
        return button;
    }

    SlicedSprite Box(string sprite, float x, float y, float width, float height, float z = 0, Color? color = null, int depth = 0,
        SceneObject? parent = null) =>
        Made<SlicedSprite>(sprite, x, y, width, height, z, parent, s =>
            (s.Atlas, s.SpriteName, s.Color, s.Depth) = (art, sprite, color ?? Color.White, depth));

    void Picture(string sprite, float x, float y, float width, float height, int depth, SceneObject parent) =>
        Made<Sprite>(sprite, x, y, width, height, 0, parent, s => (s.Atlas, s.SpriteName, s.Depth) = (art, sprite, depth));

    Label Text(Font? font, string text, float x, float y, float size, Color color, uint? line = null, float z = 0, SceneObject? parent = null) =>
        Made<Label>("Text", x, y, size, size, z, parent, l =>
        {
            (l.Font, l.Text, l.Color, l.Depth) = (font, text, color, 3);
            // Only null means no outline; 0 would be a black one.
            if (line is { } around)
                (l.Effect, l.EffectColor, l.EffectSize) = (TextEffect.Outline, Rgb(around), 0.09f);
        });

    /// <summary>
    /// The node is placed, scaled and put on its layer before the widget is added and set.
    /// </summary>
    T Made<T>(string name, float x, float y, float width, float height, float z, SceneObject? parent, Action<T> set) where T : Widget =>
        (parent == null ? Root.Object : parent).Child(name).At(x, y, z).Scaled(width, height).On(UiLayer).With(set);

    /// <summary>
    /// Takes 0xRRGGBB: 0x4A2F3A becomes 74, 47 and 58, each over 255. Bits above these are ignored,
    /// so transparency has to be set on the result, as the dialog's sheet does.
    /// </summary>
    static Color Rgb(uint color) => new((color >> 16 & 255) / 255f, (color >> 8 & 255) / 255f, (color & 255) / 255f);
}
