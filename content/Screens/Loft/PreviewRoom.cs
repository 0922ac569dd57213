/*
 * Builds the scene in which a single item is shown before the mirror. The template opens a room,
 * puts a figure with a toy on the rug, fills the card through Pages and then sets arrows, page
 * number and skill button into the footer. Pages makes two frames on a clipped strip, and Info
 * fills each of them. Info in turn uses Facts for the lines of text and Result for what a recipe
 * can yield. The order matters, because the footer's arrows call the PageStrip that Pages has
 * stored in the preview.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Ui.Rooms;

namespace Vantoria.Content.Screens.Loft;

/// <summary>One thing and all there is to know about it, before the mirror of the dressing loft. Screens that show one have this template.</summary>
internal static class PreviewRoom
{
    /// <summary>
    /// Positions across count from the middle of the card, so Left is the left edge of the usable
    /// width and -Left the right one.
    /// </summary>
    const float Inner = Room.Inner, Left = -Inner / 2;

    /// <summary>
    /// One rim is taken off at the top and one at the bottom, which leaves the bare paper in each
    /// orientation.
    /// </summary>
    const float PaperLying = Room.CardLying - 2 * Room.Rim, PaperUpright = Room.CardUpright - 2 * Room.Rim;

    public static Template Template { get; } = Author.Template(nameof(QorSlotScene2ItemPreView), o =>
    {
        var preview = o.With<QorSlotScene2ItemPreView>();
        var body = o.Child("Body");
        // Nothing behind it can be touched.
        body.Child("Ground").At(0, 0, 10).TakesAllTouches();
        var room = Room.Open(body, RoomLook.DressingLoft, preview, nameof(preview.TapBackButton), "");
        // The exclamation mark relies on Room.Open having put a sound on its back button; without
        // one this line fails while the template is built.
        room.Back.Get<QorUIButtonSound>()!.Enabled = false;
        (preview.BackButton, preview.Figure, preview.Entrance) = (room.Back, room.Figure().WithToys(), body.GetBelow<RoomEntrance>()!);

        room.Card();
        // This has to come before the arrows below, which take preview.Pages as the target of
        // their taps.
        Pages(preview, room);
        var foot = room.Footer();
        var pages = preview.Pages;
        pages.ArrowL = foot.Button("ArrowL", Look.Blue, "◀", Left + 30, 0, 56, pages, nameof(pages.TapArrow), 50);
        pages.ArrowR = foot.Button("ArrowR", Look.Blue, "▶", -40, 0, 56, pages, nameof(pages.TapArrow), 50);
        // Halfway between the two arrows: (Left + 30 - 40) / 2 is (Left - 10) / 2. Move it along
        // when an arrow moves.
        preview.labelPage = foot.Text("Page", "", (Left - 10) / 2, 0, 24, Ink.Soft, 100);
        preview.Skill = Skill(foot);
        preview.tweenPreview = body.WaitsBelow();
        // Comes last so that the objects added above get the layer too.
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>Everything can be looked at on this rug, also items that can't be worn.</summary>
    public static RoomFigure WithToys(this RoomFigure figure)
    {
        figure.Toy = figure.Object.Child("Toy").With<ThingToy>();
        return figure;
    }

    /// <summary>Everything about a thing, below the upper edge of a paper.</summary>
    public static QorCollectionItemPreviewInfo Info(SceneObject o)
    {
        // Heights are negative because they count down from the upper edge. The tray, 112 high
        // around -66, reaches from -10 to -122.
        var info = o.With<QorCollectionItemPreviewInfo>();
        o.Sheet("tray", 0, -66, Inner, 112, -6);
        info.Icon = o.Child("Icon").At(Left + 60, -66).With<IconPlace>();
        // The text starts 124 from the left edge and is Inner - 140 wide, so it ends 16 before the
        // right edge.
        info.labelItemName = o.Text("Name", "", Left + 124, -50, 30, width: Inner - 140, pivot: Pivot.Left);
        info.labelItemNameCategory = o.Text("Kind", "", Left + 124, -86, 21, Ink.Soft, Inner - 140, pivot: Pivot.Left);
        info.Param = Facts(o.Child("Facts").At(0, -148), lines: 6, pitch: 34, size: 24, Left + 16, Inner - 32);
        // The vertical interval is negative so that further rows go down. Starting at -176 with
        // steps of 176, three columns would lie at -176, 0 and 176.
        var traits = o.Child("Traits").At(-176, -295).With<QorCharacteristicInfo>(list => (list.trXInterval, list.trYInterval) = (176, -44));
        info.CharacteristicInfo = traits;

        // Both results hang on this one object, so they can be shown or hidden together. Their
        // trays are 110 high: the first ends at -239 and the second begins at -247.
        info.ResultItemRoot = o.Child("Results");
        info.NormalResultItem = Result(info.ResultItemRoot, "Usual", ("Makes", "できる物"), -184);
        info.DaiseikouResultItem = Result(info.ResultItemRoot, "Great", ("With luck", "大成功"), -302);
        return info;
    }

    /// <summary>The orange button, for things with a skill.</summary>
    public static SkillButton Skill(SceneObject foot, float x = 140, float width = 240, float height = 64)
    {
        // With the default values the button covers 20 to 260, to the right of the arrows in the
        // preview's footer. Callers with another footer pass their own place and size.
        var o = foot.Child("SkillButton");
        var skill = o.With<SkillButton>(button => button.Demonstration = SkillShowWindow.Template);
        o.Button("Skill", Look.Go, ("See the skill", "技を見る"), x, 0, width, skill, nameof(skill.TapSkillPreview), height);
        return skill;
    }

    static void Pages(QorSlotScene2ItemPreView preview, Room room)
    {
        // The paper is narrower than the card by a rim on either side; the strip below gets the
        // full card width.
        const float width = Room.CardWidth, paper = width - 2 * Room.Rim;
        var o = room.Desk.Child("Pages");
        // Also between the lines the paper is dragged, but not in front of the buttons.
        o.Child("Back").At(0, 0, 2).With<BoxCollider>(area => area.Size = new(paper, PaperUpright, 1));
        var window = o.Child("Window").Cuts(new(0, 0, paper, PaperLying));
        // Turning the screen changes the height of the clipped area and leaves its width alone, so
        // both rectangles must agree with the paper sizes above.
        window.Object.With<QorScreenRotationPanelStretch>(turn => (turn.clipingStretch, turn.clipPositionAndSizeH, turn.clipPositionAndSizeV) =
            (true, new(0, 0, paper, PaperLying), new(0, 0, paper, PaperUpright)));
        // The origin of the strip sits on the upper edge of the paper in both orientations. Info
        // measures downwards from there and needs no second layout.
        var top = window.Object.Child("Top").Both(0, PaperLying / 2, 0, PaperUpright / 2);
        preview.Pages = o.With<PageStrip>(strip => (strip.Strip, strip.Lying, strip.Upright) = (top.Child("Strip"), width, width));
        // The frames are children of the strip, so the strip must have been assigned before they
        // are made.
        preview.Frames = [.. Enumerable.Range(0, 2).Select(i => Info(preview.Pages.Strip.Child("Frame" + i)))];
    }

    /// <summary>Lines below each other. A button explains the one about the leader's bonus.</summary>
    public static QorMixedCheckItemParam Facts(SceneObject o, int lines, float pitch, float size, float x, float width)
    {
        var facts = o.With<QorMixedCheckItemParam>();
        // Line i lies at -pitch * i, the first one level with the object itself. Six lines with a
        // pitch of 34 end at -170.
        facts.Lines = [.. Enumerable.Range(0, lines).Select(i => o.Text("Line" + i, "", x, -pitch * i, size, width: width, pivot: Pivot.Left))];
        var detail = o.Child("Detail").At(x + width - 24, 0).With<SkillDetailButton>(button => button.SkillDetailPrefab = SkillDetailWindow.Template);
        // The button is 40 wide around a point 24 before the end of the line, so it begins 44
        // before that end. The DetailWidth of 50 covers it and leaves 6 free.
        detail.Object.Button("Words", Look.Blue, "?", 0, 0, 40, detail, nameof(detail.TapSkillDetail), 36);
        (facts.Detail, facts.DetailWidth) = (detail, 50);
        return facts;
    }

    /// <summary>The result of a recipe.</summary>
    static QorMixedSelectItem Result(SceneObject o, string name, ScreenText caption, float y)
    {
        o = o.Child(name).At(0, y);
        var result = o.With<QorMixedSelectItem>();
        o.Sheet("tray", 0, 0, Inner, 110, -6);
        o.Text("Caption", caption, -Left - 16, 34, 19, Ink.Soft, 150, pivot: Pivot.Right);
        // Name, icon and facts are gathered under one object so that hideObjectList can name them
        // all at once. Tray, caption and the words for an empty result stay outside it.
        var thing = o.Child("Thing");
        result.SelectItemIcon = thing.Child("Icon").At(Left + 56, 0).Scaled(.9f, .9f).With<IconPlace>();
        result.ItemName = thing.Text("Name", "", Left + 112, 34, 23, width: 240, pivot: Pivot.Left);
        // The lines lie at 6, -16 and -38, under the name at 34 and within the tray, which ends at
        // -55.
        result.qorMixedCheckItemParam = Facts(thing.Child("Facts").At(0, 6), lines: 3, pitch: 22, size: 18, Left + 112, Inner - 130);
        result.hideObjectList = [thing];
        result.NoneLabel = o.Text("None", ("Nothing else", "ありません"), 0, 0, 22, Ink.Soft, 340);
        return result;
    }
}
