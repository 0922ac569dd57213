/*
 * Builds the scene objects of a battle's pause: its button, the dark sheet behind the cards, the
 * menu, and the card with the stage and its missions. The public methods work alike: they put the
 * window component on the given object, build the parts, store them in its fields and end with
 * Seal. Touches are wired by method name, so the component has to exist before the parts that
 * report to it. Menu also hangs the helps, the list of bonuses and the panel from PauseBuffs on
 * its object, beside the card and not inside it.
 */
using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Battle;

/// <summary>The pause button of a battle, and its menu.</summary>
internal static class PauseWindows
{
    /// <summary>
    /// MenuWidth holds for a lying screen. Upright the menu takes MissionWidth, so that it is as
    /// wide as the card of the missions.
    /// </summary>
    const float MenuWidth = 300, MissionWidth = 440, VolumeHeight = 48;

    public static void Button(SceneObject o)
    {
        var window = o.With<QorBattlePauseGUI>();
        var button = o.Edge("Corner", AnchorSide.TopRight).Child("Button").At(-51, -51);
        button.Pic("ic_pause", 0, 0, 56, 56);
        // The touch area is 8 larger than the picture on each side, (72 - 56) / 2, and ends 15
        // from the corner's edges: 51 - 36.
        button.Touch(72, 72, window, nameof(window.TapPauseButton));
        button.With<ButtonScale>();
        button.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        window.Seal();
    }

    public static void Mask(SceneObject o)
    {
        const float size = 3000;
        var window = o.With<QorBattleMenuMaskGUI>();
        var sheet = o.Pic("white", 0, 0, size, size);
        sheet.Color = Kit.Rgb(0x2B1B2E);
        // One touch child reports two events to the window: the press goes to SceneTap, separately
        // from TapMaskScreen.
        var area = o.Child("Touch");
        area.Beside(window, nameof(window.TapMaskScreen));
        area.Hear(ButtonTrigger.OnPress, window, nameof(window.SceneTap));
        // Seal takes the fade of the sheet, from 0 to 0.6 in 0.2 seconds. The menu and the
        // missions hand over the PopIn of their card at this point, the button hands over nothing.
        window.Seal(sheet.Object.Fades(0, 0.6f, 0.2f));
    }

    /// <summary>
    /// The rotation is settled when the menu is built: place, widths and rows follow from upright,
    /// and the window is told which rotation it belongs to. Missions instead gives both of its
    /// places to Both.
    /// </summary>
    public static void Menu(SceneObject o, bool upright)
    {
        var window = o.With<QorBattleMenuGUI>();
        window.targetScreenRotation = upright ? QorBattleGUIBase.ScreenRotation.V : QorBattleGUIBase.ScreenRotation.H;
        var body = o.Child("Window").At(upright ? 0 : 270, upright ? -97 : 0);
        body.Card(upright ? MissionWidth : MenuWidth, 2005201, card =>
        {
            card.Heading.Says(2005201);
            // Upright two buttons share a row of 440: centres at -97 and 97 with a width of 180
            // leave 14 between them, and they end at 187 of 220.
            var width = upright ? 180 : 220;
            // The row whose right half is still free; null means that the next upright call of
            // Place starts a new one.
            SceneObject? begun = null;
            Place("Resume").Press("Button", Look.Go, 2005202, 0, 0, width, window, nameof(window.TapResumeButton));
            (window.retryButtonCollider, window.retryCrossObject) =
                Place("Retry").Choice("Button", Look.Blue, 2005203, 0, 0, width, window, nameof(window.TapRetryButton));
            (window.worldButtonCollider, window.worldCrossObject) =
                Place("World").Choice("Button", Look.Quiet, 2005204, 0, 0, width, window, nameof(window.TapWorldButton));
            Place("Help").Press("Button", Look.Ok, 2005205, 0, 0, width, window, nameof(window.TapHelpButton));
            Place("Music", VolumeHeight).Volume(isMusic: true, width);
            Place("Sounds", VolumeHeight).Volume(isMusic: false, width);

            // Upright the other cards leave no height for more than two beside each other.
            SceneObject Place(string name, float height = 58)
            {
                if (!upright)
                    return card.Strip(name, height);
                // Upright the calls go in pairs: Resume makes the strip ResumeRow and takes its
                // left half, Retry takes the right half and sets begun back to null. World and
                // Help follow, then Music and Sounds. A button put in between shifts the later
                // ones to the other half. The height of a second call has no effect, because the
                // strip already has that of the first.
                if (begun == null)
                    return (begun = card.Strip(name + "Row", height)).Child(name).At(-97, 0);
                var place = begun.Child(name).At(97, 0);
                begun = null;
                return place;
            }
        });
        // Help and Bonuses are children of o, not of the card, so its offset and its PopIn do not
        // touch them. Their depths of -30 and -20 put them in front of it.
        Help(o.Child("Help").At(0, 0, -30), window);
        window.banner = PauseBuffs.Build(o, upright);
        // Below the other cards, as few stages have it. No other panel comes there.
        window.bonusBesideAttributes = 0;
        // A child of the card, so it pops in with it; upright its centre lies at -97 - 388 = -485
        // of the whole. It starts switched off.
        window.showFrontierBonus = body.Press("Bonuses", Look.Ok, 2005207, 0, upright ? -388 : -262, 200, window,
            nameof(window.ShowFrontierBonusPopup)).Off();
        window.FrontierBonusPopup = Bonuses(o.Child("Bonuses").At(0, 0, -20), window);
        window.Seal(body.PopIn());
    }

    /// <summary>The helps of the Other menu, over the whole screen.</summary>
    static void Help(SceneObject o, QorBattleMenuGUI window)
    {
        window.howToPlayBG = o.Cover();
        var page = o.Child("Page");
        window.howToPlay = page.With<QorOtherHowToPlay>(helps => HelpList.Fill(helps, page));
        window.howToPlayBackButton = o.Child("Front").At(0, 0, -10).Heading("Heading", window, nameof(window.TapHelpBackButton));
        // Switched off after HelpList.Fill has put the contents there. The cover and the heading
        // are not children of the page, so this does not reach them.
        page.Off();
    }

    /// <summary>Ratings of a frontier stage; the code places the texts below each other.</summary>
    static QorFrontierBattleBonusListPopup Bonuses(SceneObject o, QorBattleMenuGUI menu)
    {
        // far is the waiting place outside the screen: the list starts 1200 above, the back button
        // 1200 below, and both come in within 0.3 seconds.
        const float width = 540, height = 500, far = 1200;
        var popup = o.With<QorFrontierBattleBonusListPopup>();
        popup.parentMenu = menu;
        popup.RootObj = o.Child("List").At(0, far).Off();
        popup.RootObj.Window(width, height, 2005207).Says(2005207);
        popup.RootObj.Shield(width, height);
        popup.tweenPosition = popup.RootObj.With<PositionTween>(t =>
        {
            t.From = new(0, far, 0);
            t.To = Vector3.Zero;
            t.Duration = 0.3f;
            t.Method = TweenMethod.EaseOut;
            // Off at first. At its end the tween calls OnTweenEnd on o, which bears the popup, and
            // not on RootObj, which bears the tween.
            t.Enabled = false;
            t.EventReceiver = o;
            t.CallWhenFinished = nameof(popup.OnTweenEnd);
        });
        var list = popup.RootObj.Child("Window").Cuts(new(0, 20, width - 30, height - 100));
        popup.dragPanel = list.Object.With<DraggablePanel>(drag => (drag.Scale, drag.OnlyIfNeeded) = (Vector2.UnitY, true));
        // The collider covers the same 510 by 400 as the clipped window, so a drag also works
        // beside the texts. It reads popup.dragPanel, which has to be set before.
        popup.RootObj.Child("Drag").At(0, 20, -1)
            .With<BoxCollider>(area => area.Size = new(width - 30, height - 100, 1)).Object.With<DragContents>(drag => drag.Panel = popup.dragPanel);
        var texts = list.Object;
        (popup.Puzzle_Power_Label, popup.BonusListText) = (Line("Header", 20, Ink.Soft), Line("Text", 19, Ink.Body));
        (popup.Boss_Puzzle_Power_LabelUnder, popup.BonusListTextLabelUnder, popup.BossTecHeaderLabel) =
            (Line("Header2", 20, Ink.Soft), Line("Text2", 19, Ink.Body), Line("FeatHeader", 20, Ink.Soft));
        // These three start hidden; the first header and its text stay active.
        foreach (var label in (ReadOnlySpan<Label>)[popup.Boss_Puzzle_Power_LabelUnder, popup.BonusListTextLabelUnder, popup.BossTecHeaderLabel])
            label.Object.SetActive(false);
        // FrontierBonusNum rows are made in advance and hidden. The star stands left of the row's
        // origin and the text starts at it, so moving a row moves both.
        popup.TecBonusLines = [.. Enumerable.Range(0, QorBattleData2.FrontierBonusNum).Select(i =>
        {
            var row = texts.Child("Feat" + i).Off();
            return new QorFrontierBattleBonusListPopup.TecBattleBonusLine
            {
                star = row.Pic(MissionText.UnlitStar, -20, -11, 22, 22),
                label = row.Text("Text", "", 0, 0, 19, Ink.Body, 420, 2, Pivot.TopLeft),
            };
        })];
        popup.BackButtonObj = o.Child("Back").At(0, -far, -5).Off();
        popup.BackButtonObj.Press("Button", Look.Back, 2002061, 0, 0, 200, popup, nameof(popup.OnCloseButton));
        // The holder moves, not the button in it. It ends at -500 / 2 + 40 = -210, which is 40
        // above the lower edge of the list's window.
        popup.backButtonTweenPosition = popup.BackButtonObj.Slides(new(0, -far, -5), new(0, -height / 2 + 40, -5), 0.3f);
        return popup;

        Label Line(string name, float size, Ink ink) => texts.Text(name, "", -225, 174, size, ink, lines: 0, pivot: Pivot.TopLeft);
    }

    public static void Missions(SceneObject o)
    {
        var window = o.With<QorBattleMenuMissionGUI>();
        // Above the list of the party's bonuses.
        (window.NormalMissionPosition, window.AttributeMissionPosition, window.savepositionV) =
            (new(-140, 100, 0), new(-230, 100, 0), new(0, 268, 0));
        // Reads the places back from the window, so they have to be set first: (-140, 100) lying,
        // (0, 268) upright. Both also brings the component that the next line fetches.
        var root = o.Child("Root").Both(window.NormalMissionPosition.X, window.NormalMissionPosition.Y, 0, window.savepositionV.Y);
        window.battlePauseMenuRoot = root.Get<QorScreenRotationStretch>();
        var body = root.Child("Window");
        body.Card(MissionWidth, "", card =>
        {
            window.stageLabel = card.Heading;
            var line = card.Strip("Line", 34);
            window.waveLabel = line.Text("Wave", "", 0, 0, 24, Ink.Soft, card.Inner);
            window.stageBuffLabel = line.Text("Bonus", "", 0, 0, 24, Ink.Number, card.Inner);
            // Without rows there is no caption either.
            window.PaperHeights = [card.Height, 0, 0, 0];
            window.BGNA = card.Strip("Caption", 30).Text("Text", 2005206, 0, 0, 22, Ink.Soft, card.Inner).Says(2005206).Object;
            (window.MissionObject1, window.MissionSprite1, window.MissionLabel1) = card.Mission("Mission1");
            // The index is the number of missions. card.Height grows with the strips, so it has to
            // be read right after a row: index 0 before the caption, index 1 after the caption and
            // the first mission. A strip put in between changes the later heights.
            window.PaperHeights[1] = card.Height;
            (window.MissionObject2, window.MissionSprite2, window.MissionLabel2) = card.Mission("Mission2");
            window.PaperHeights[2] = card.Height;
            (window.MissionObject3, window.MissionSprite3, window.MissionLabel3) = card.Mission("Mission3");
            window.PaperHeights[3] = card.Height;
        });
        // Finds the card's background by its sprite name, so this has to follow Card; First throws
        // if no sprite is called paper.
        window.Paper = body.GetAllBelow<SlicedSprite>(inactive: true).First(sprite => sprite.SpriteName == "paper").Transform;
        // Between this card and the menu, or above this card where the menu stands below it.
        const float outside = 900;
        var graph = root.Child("Attributes").Both(285, -100, -238, 227, .84f).Child("Graph");
        (window.AttributePanel, window.ElementHikariPanel) = AttributeGraph.Fill(graph);
        window.AttributePanel.Off();
        // The slide belongs to Graph, and the place for each rotation to Attributes above it, so
        // the two do not overwrite each other. Graph is parked 900 higher once the slide is made.
        window.AttributePanelTween = graph.SlideIn(0, outside, 0.2f);
        graph.At(0, outside);
        window.Seal(body.PopIn());
    }

    /// <summary>A mission with its star.</summary>
    static (SceneObject Row, Sprite Star, Label Text) Mission(this Card card, string name)
    {
        var row = card.Strip(name, 48);
        row.Box("well", 0, 0, card.Inner, 46);
        // Measured from the left edge, -Inner / 2: the star covers 8 to 44, the text starts at 52
        // and has room up to Inner - 16.
        return (row, row.Pic(MissionText.UnlitStar, 26 - card.Inner / 2, 0, 36, 36),
            row.Text("Text", "", 52 - card.Inner / 2, 0, 21, Ink.Body, card.Inner - 68, 2, Pivot.Left));
    }
}
