/*
 * Builds the help screen about characters: a scrolling list under tabs, the entry that fills the
 * list, and the panel that previews a skill. Template lays out house, paper, tabs and list, and
 * hands the screen two preview templates, one for each way the device is held. Sizes come from the
 * listViews of QorCharacterHelp, so paper, tabs and drag area follow when those change. Positions
 * are mostly given in pairs, first for a lying and then for an upright screen. Ticker, the box for
 * a skill's words, is open to other screens as well.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using static Vantoria.Game.Screens.StageSelect.Help.QorCharacterHelp.ViewMode;
using ViewMode = Vantoria.Game.Screens.StageSelect.Help.QorCharacterHelp.ViewMode;

namespace Vantoria.Content.Screens;

/// <summary>The companions of the isles and their skills: a list in tabs, and a small stage on which a skill is shown.</summary>
internal static class CharacterHelpScreen
{
    const int Words = 2002181;

    /// <summary>Behind the paper.</summary>
    const float GroundZ = 30;

    /// <summary>The next row looks in from below: there is more to see.</summary>
    const float CellWidth = 172, CellHeight = 180;

    /// <summary>Visible area of the list.</summary>
    static readonly Vector2 lying = new(QorCharacterHelp.listViews[0].Z, QorCharacterHelp.listViews[0].W),
        upright = new(QorCharacterHelp.listViews[1].Z, QorCharacterHelp.listViews[1].W);

    /// <summary>Position of the list that the game's code sets, and the centre of its visible area.</summary>
    static readonly float ListY = -72, ViewY = QorCharacterHelp.listViews[0].Y, UprightViewY = QorCharacterHelp.listViews[1].Y;

    /// <summary>
    /// The order here is the order on the screen, from the left. It is independent of the enum's
    /// values, by which the finished tabs are stored.
    /// </summary>
    static readonly (ViewMode Family, ScreenText Name)[] families =
    [
        (PLAYER_SHINKAKUSEI, ("You at\nyour best", "最高の\nあなた")),
        (PLAYER_KAKUSEI, ("You,\nawakened", "目覚めた\nあなた")),
        (PLAYER_NORMAL, ("Your\ntrades", "あなた\nの職")),
        (NORMAL, ("Isle\nfolk", "島の\n仲間")),
        (KAKUSEI, ("Awakened\nfolk", "目覚めた\n仲間")),
        (MUSUME, ("Terrace\nfolk", "棚庭の\n人々")),
        (COLLABO, ("Guests", "客人")),
        (HERO, ("Heroes", "英雄")),
        (DOUWA, ("Out of\ntales", "おはなし\nの人")),
    ];

    public static Template Template() => Author.Template(nameof(QorCharacterHelp), o =>
    {
        var help = o.With<QorCharacterHelp>(help => help.playerIcons = IconSteps.Players);
        var window = o.Child("Window");
        help.WindowBase = window.With<QorWindowBase>();
        Room.Open(window.Child("House").At(0, 0, GroundZ), RoomLook.BunkRoom, help, nameof(help.TapBackButton), ("Who is who", "人物図鑑"));
        // The paper is 56 larger than the visible list in both directions, which leaves a margin
        // of 28 on each side. Its centre is ListY plus the centre of the visible area, for each
        // way of holding the device.
        RankWindow.Ground(window, "paper", "Paper", lying + new Vector2(56), ListY + ViewY, upright + new Vector2(56), ListY + UprightViewY, -10);
        // Indexed by the value of ViewMode, not by place on the screen. DOUWA must therefore stay
        // the highest value among the families, or storing a tab runs past the end. Values without
        // a family leave null, so readers have to check.
        help.TabList = new QorCharacterHelpTab?[(int)DOUWA + 1];
        for (var i = 0; i < families.Length; i++)
            help.TabList[(int)families[i].Family] = Tab(window, help, families[i], i);
        List(o, help);
        // Lying comes first and upright second, as in listViews. The last number is the band for
        // the words, the height of the ticker's box plus 6: one line of 38 gives 44, and
        // StandingWords gives 122.
        help.SkillPreViewPrefab = [PreView("Lying", 760, 300, -61, 44), PreView("Upright", 516, 258, -20, StandingWords + 6)];
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>An entry of the list; the pool of its kind makes them.</summary>
    public static Template Entry() => Author.Template(nameof(QorCharacterHelpItem), o => o.With<QorCharacterHelpItem>(item =>
    {
        o.Box("row", 0, 0, CellWidth - 10, CellHeight - 10);
        item.IconSprite = o.Pic("", 0, 27, 106, 106, name: "Icon");
        item.NameLabel = o.Text("Name", "", 0, -55, 20, lines: 2);
        item.NewSprite = o.Box("badge", 64, 70, 30, 30, 4, "New");
        // As large as the drawn row, 162 by 170 in a cell of 172 by 180. Touches in the gaps of 10
        // go to the drag area behind the list.
        item.bCollider = o.With<BoxCollider>(area => area.Size = new(CellWidth - 10, CellHeight - 10, 1));
        // Lets a drag that begins on an entry move the list. The template belongs to no list yet,
        // so the panel is not set here; the reference is kept on the item.
        item.DragPanelContents = o.With<DragContents>();
        o.With<ButtonScale>();
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        o.SetLayerTree((int)Layer.UI2D);
    }));

    static QorCharacterHelpTab Tab(SceneObject o, QorCharacterHelp help, (ViewMode Family, ScreenText Name) family, int place)
    {
        const float width = 92, height = 48, pitch = width + 4, larger = 1.2f;
        // A narrow screen has room for them in two rows.
        const int inRow = 5;
        // How many tabs share the row of this one, so that a short row is centred too. Of nine
        // tabs, places 0 to 4 get min(9, 5) = 5, and places 5 to 8 get min(9 - 5, 5) = 4.
        var across = Math.Min(families.Length - place / inRow * inRow, inRow);
        // Centre of a tab whose lower edge is 22 above the list's upper edge. Half the tab's
        // height is scaled by size, since tabs are 1.2 times as large on an upright screen. The
        // caller adds the centre of the visible area.
        static float Above(float list, float size = 1) => ListY + list / 2 + 22 + size * height / 2;
        // Lying, all nine stand in one row, 96 apart, from -384 to 384. Upright, the step is
        // 115.2: place 0 goes to -230.4, while place 5 starts the second row at -172.8, higher by
        // 48 * 1.2 + 6 = 63.6.
        return o.Child(family.Family.ToString()).Both((place - (families.Length - 1) / 2f) * pitch, Above(lying.Y) + ViewY,
            (place % inRow - (across - 1) / 2f) * pitch * larger, Above(upright.Y, larger) + UprightViewY + place / inRow * (height * larger + 6),
            larger).With<QorCharacterHelpTab>(tab =>
        {
            (tab.tabID, tab.parent) = ((int)family.Family, help);
            tab.Back = tab.Object.Box("bt_if_tab_a", 0, -height / 2, width, height, 0, "Back");
            // With the pivot at the bottom, the y of -24 is the foot of the tab and the picture
            // reaches up to 24. A change of height then grows upward and leaves the foot on the
            // list's side in place.
            tab.Back.Pivot = Pivot.Bottom;
            tab.Object.Text("Name", family.Name, 0, 3, 16, Ink.White, width - 10, 2);
            tab.New = tab.Object.Box("badge", width / 2, height / 2 + 3, 18, 18, 5, "New");
            tab.bCollider = tab.Object.Touch(width, 56, tab, nameof(tab.TapButton));
            tab.Object.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        });
    }

    static void List(SceneObject o, QorCharacterHelp help)
    {
        var list = o.Child("List").At(0.5f, ListY, -1600);
        help.ClipPanel = list.With<Panel>(cut => (cut.Clipping, cut.ClipSoftness) = (Clipping.Soft, new(0, 10)));
        // Has to be set before the drag area below, which takes its panel from this field. That
        // area has a collider of size one, stretched to the visible list, and lies at -1599, just
        // behind the list at -1600, so entries are touched first.
        help.DragPanel = list.With<DraggablePanel>(drag => (drag.Scale, drag.OnlyIfNeeded) = (Vector2.UnitY, true));
        help.Grid = list.Grid("Grid", 5, CellWidth, CellHeight);
        // Between the entries, too.
        o.Child("Drag").At(0, 0, -1599).Both(0, ListY + ViewY, 0, ListY + UprightViewY)
            .With<QorScreenRotationStretch>(fit => (fit.scaleStretch, fit.scaleH, fit.scaleV) = (true, new(lying, 1), new(upright, 1))).Object
            .With<BoxCollider>(area => area.Size = Vector3.One).Object.With<DragContents>(drag => drag.Panel = help.DragPanel);
    }

    /// <summary>A picture of the stage between the skill's name and its words, with the buttons below.</summary>
    static Template PreView(string name, float width, float height, float y, float band) =>
        Author.Template(name, o => o.With<QorCharacterSkillPreView>(show =>
        {
            const float row = 62, above = 66;
            // Name, picture, words, buttons and 40 of space, added from top to bottom. Lying: 66 +
            // 300 + 44 + 62 + 40 = 512, so top is 256 - 61 = 195 and the picture's middle 195 - 66
            // - 150 = -21. The 40 is split into 12 above the buttons and 28 below them.
            var all = above + height + band + row + 40;
            var top = all / 2 + y;
            var shade = o.Pic("white", 0, 0, 3000, 3000, -20, "Shade");
            shade.Color = Kit.Rgb(0x2B1B2E) with { A = 0.6f };
            shade.Object.At(0, 0, 10).With<BoxCollider>();
            o.Box("paper", 0, y, width + 56, all, -10);
            show.SkillNameLabel = o.Text("Skill", "", 0, top - above / 2, 30, Ink.Body, width - 20);
            var middle = top - above - height / 2;
            o.Box("bar", 0, middle, width + 12, height + 12, -1, "Frame");
            show.PreViewCollider = o.Child("Picture").At(0, middle).With<BoxCollider>(area => area.Size = new(width, height, 1));
            show.SkillPreviewRss = Ticker(o.Child("Words").At(0, middle - height / 2 - band / 2 - 6), width);

            show.BackButton = Button(0, "Back", Look.Back, ("Back", "戻る"), nameof(show.TapPreViewStopButton));
            show.TransButton = Button(1, "Form", Look.Ok, 2002179, nameof(show.TapTransButton));
            show.TransButtonLabel = show.TransButton.GetBelow<Label>()!;
            show.SlotButton = Button(2, "Draw", Look.Go, Words, nameof(show.MoveSlotScene));
            show.SlotButtonText = show.SlotButton.GetBelow<QorTextController>()!;
            Button(3, "Detail", Look.Blue, ("In words", "くわしく"), nameof(show.TapSkillDetailButton));
            show.SkillDetailPrefab = SkillDetailWindow.OverSkill;
            o.SetLayerTree((int)Layer.UI2D);

            SceneObject Button(int place, string name, Look look, ScreenText text, string call)
            {
                // A quarter of the width for each button: 190 lying, 129 upright. Places 0 to 3
                // stand at -1.5, -0.5, 0.5 and 1.5 steps. The button sits at zero inside its own
                // Place object, so setting it back to the middle keeps it in its column.
                var step = width / 4;
                // The game sets the way back to the middle of its place.
                var button = o.Child("Place" + place).At(step * (place - 1.5f), middle - height / 2 - band - 12 - row / 2)
                    .Button(name, look, text, 0, 0, step - 12, show, call, 54);
                // Only the upright panel, with its step of 129, comes under 150: its labels get
                // smaller letters and may break into two lines. A button without a label is passed
                // over.
                if (step < 150 && button.GetBelow<Label>() is { } words)
                    (words.MaxLines, words.Transform.LocalScale) = (2, new(18, 18, 1));
                return button;
            }
        }));

    /// <summary>Height of a skill's words where all of them stand below each other.</summary>
    internal const float StandingWords = 116;

    /// <summary>A skill's words run through one line, or stand in several where there is room.</summary>
    /// <param name="stands">On a lying screen, too.</param>
    internal static QorRssGUI Ticker(SceneObject o, float width, bool stands = false) => o.With<QorRssGUI>(ticker =>
    {
        const int lines = 4;
        const float line = 38;
        (ticker.Lines, ticker.UprightLines) = (stands ? lines : 0, lines);
        // When the words stand on a lying screen too, the box has its full 116 from the start.
        // Otherwise it is one line of 38 high and gets the other 78 only on an upright screen.
        ticker.TickerBG = o.Box("well", 0, 0, width + 12, stands ? StandingWords : line, 0, "Back");
        if (!stands)
            ticker.TickerBG.HighUpright(StandingWords - line);
        var window = o.Child("Window").With<Panel>(cut => (cut.Clipping, cut.ClipRange) = (Clipping.Hard, new(0, 0, width, 0)));
        ticker.RSSLabel = window.Object.Text("Text", "", 0, 0, 24, pivot: Pivot.Left);
        // Made without start or end and switched off: whoever runs the ticker has to set both and
        // enable it.
        ticker.RSSTween = ticker.RSSLabel.Object.With<PositionTween>(t => (t.Duration, t.Method, t.Enabled) = (0.6f, TweenMethod.EaseOut, false));
        (ticker.RSSPanel, ticker.baseWidthH, ticker.baseWidthV) = ([window], width, width);
        ticker.RSSLabelStartPosH = ticker.RSSLabelStartPosV = ticker.RSSLabelEndPosH = ticker.RSSLabelEndPosV = default;
        (ticker.RSSLabelScaleH, ticker.RSSLabelScaleV) = (new(22, 22, 1), new(22, 22, 1));
        ticker.RSSCollider = [o.Touch(width, 38, ticker, nameof(ticker.PressRSSBG), ButtonTrigger.OnPress)];
    });
}
