/*
 * Builds the Other menu as a template with a table of entries, each holding a page type, a title
 * and a template of its own. Entries gathers the table from builders for menus, tick boxes,
 * switches and single pages, and Build puts it into the frame that the pages share: room, host,
 * back button, help and shield. The builders all end in Page, which makes the component, records
 * where it goes back to, finds the place for its content and lets a fill step add the rest. Titles
 * and words are mostly passed as offsets from Texts.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using static Vantoria.Game.Screens.OtherMenu.QorOtherBase.OTHER_TYPE;
using OTHER_TYPE = Vantoria.Game.Screens.OtherMenu.QorOtherBase.OTHER_TYPE;

namespace Vantoria.Content.Screens;

/// <summary>The Other menu: a page for each entry of its table, all of them put together alike.</summary>
internal static class OtherScreen
{
    /// <summary>Titles and words of the pages begin here; the pages count from it.</summary>
    const int Texts = 2095100;

    /// <summary>Explanation of an option, by the title of its page.</summary>
    const int Explanations = Texts + 200;

    /// <summary>
    /// Full ids, 2095190 and 2095191, unlike the offsets used elsewhere; Switch takes Texts off
    /// again before it passes them to Says.
    /// </summary>
    const int On = Texts + 90, Off = Texts + 91;

    /// <summary>Under the heading, which stays while pages slide.</summary>
    public const float HeadingZ = -50;

    /// <summary>Depth in front of all pages, including those that are rooms.</summary>
    const float HelpZ = -1120;

    /// <summary>
    /// Nearer things have smaller depths here, as HelpZ shows, so a positive one puts the room
    /// behind the pages.
    /// </summary>
    const float GroundZ = 30;

    /// <summary>Of windows over a page: the figure beside it is a thick model.</summary>
    public const float WindowZ = -610;

    /// <summary>Of the middle of a page. A figure stands beside or above it, unless it is too wide.</summary>
    const float PageBesideHost = 241, PageAboveFoot = 280, WholePageY = -20;

    /// <summary>Height inside the card of an upright screen.</summary>
    const float Upright = 540;

    /// <summary>An upright screen shows so much more of a scrolled list.</summary>
    const float More = 120;

    /// <summary>
    /// The newer menu: every entry as it is, with the collection on the OT_LIST page.
    /// </summary>
    public static Template Template() => Build(nameof(QorOtherMainScene), OT_LIST, [.. Entries()]);

    /// <param name="collection">The page where the collection begins.</param>
    public static Template Build(string name, OTHER_TYPE collection, List<QorOtherMainScene.OtherEntry> pages) => Author.Template(name, o =>
    {
        // The table and the start of the collection belong together: the type given as collection
        // should have an entry among the pages.
        var menu = o.With<QorOtherMainScene>();
        (menu.otherEntryArray, menu.Collection) = (pages, collection);
        var window = o.Child("Window");
        menu.WindowBase = window.With<QorWindowBase>();
        // Its wall is the background of all pages.
        var room = Room.Open(window.Child("House").At(0, 0, GroundZ), RoomLook.PostHatch, menu, nameof(menu.TapBackButton));
        Host(room, menu);
        // Left empty here. The pages come as templates in the table, not as children of this
        // object.
        menu.sceneBase = window.Child("Pages");
        menu.backButton = room.Back;
        // Taken from the finished back button, so this line has to follow the one that sets it.
        menu.backButtonCollider = menu.backButton.Get<BoxCollider>()!;
        menu.HelpButton = window.Child("Corner").At(0, 0, HelpZ).Edge("Help", AnchorSide.TopRight).HelpButton(-54, -36, Helps.OtherMenu);
        // Ten nearer than the help button, so that touches are kept from it too. It starts
        // switched off, or the menu could not be used at all.
        menu.Shield = window.Child("Shield").At(0, 0, HelpZ - 10).TakesAllTouches().Off();
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>
    /// The figure goes onto a copy of the room whose stage is the new object, so the menu holds the
    /// figure's parent and can move or hide both together.
    /// </summary>
    static void Host(Room room, QorOtherMainScene menu)
    {
        menu.Host = room.Stage.Child("Host");
        (room with { Stage = menu.Host }).Figure("Quill");
    }

    /// <summary>
    /// Open to others because the older map's menu takes this table and swaps one entry. Each call
    /// makes new entries, all of them before it returns, since a collection expression is filled at
    /// once.
    /// </summary>
    public static IEnumerable<QorOtherMainScene.OtherEntry> Entries() =>
    [
        .. Menus(), .. Boxes(), .. Switches(), Sound(), Takeover(), Deletion(), Page<QorOtherProfile>(OT_PROFILE, OT_TOP, 2, ProfilePage.Fill),
        Page<QorOtherHowToPlay>(OT_HOWTOPLAY, OT_TOP, 24, (page, o) => HelpList.Fill(page, o, More)), Words<QorCopyRight>(OT_COPYRIGHT, 26, 96),
        Words<QorOtherCredit>(OT_CREDIT, 7, 73), StitchBook.Entry(),
    ];

    /// <summary>
    /// Pages that lead to other pages. In each pair the number is the offset of the button's words
    /// and the name is the method on the page that the button calls. Because of nameof, renaming a
    /// method without changing it here stops the build.
    /// </summary>
    static IEnumerable<QorOtherMainScene.OtherEntry> Menus() =>
    [
        Links<QorOtherScene>(OT_TOP, OT_NONE, 0, (page, _) =>
        {
            // Set by the fill step, which Links runs before it makes any button.
            page.WebViewerPrefab = WebPage.Template;
            (page.FAQURL, page.InquiryURL) = ("http://127.0.0.1:8620/pages/faq.html", "http://127.0.0.1:8620/pages/contact.html");
        },
            (2, nameof(QorOtherScene.TapProfile)), (88, nameof(QorOtherScene.TapCollection)), (1, nameof(QorOtherScene.TapOption)),
            (24, nameof(QorOtherScene.TapHowToPlay)), (25, nameof(QorOtherScene.TapNewInfo)), (3, nameof(QorOtherScene.TapFAQ)),
            (95, nameof(QorOtherScene.TapInquiry)), (89, nameof(QorOtherScene.TapMoney)), (4, nameof(QorOtherScene.TapTakeover)),
            // Beside the other thing that a record can undergo, and far from the way to the title.
            (8, nameof(QorOtherScene.TapDataDelete)), (5, nameof(QorOtherScene.TapRulu)), (6, nameof(QorOtherScene.TapPrivacy)),
            (27, nameof(QorOtherScene.TapSprcific)), (26, nameof(QorOtherScene.TapCopyRight)),
            // Not under the map's own menu button: a second tap there would leave the game.
            (9, nameof(QorOtherScene.TapTitle)), (7, nameof(QorOtherScene.TapCredit))),
        Links<QorOptionTop>(OT_OPTION_TOP, OT_TOP, 1, null, (10, nameof(QorOptionTop.TapSound)), (11, nameof(QorOptionTop.TapScreenSettings)),
            (12, nameof(QorOptionTop.TapNoticeSettings)), (13, nameof(QorOptionTop.TapLanguage))),
        Links<QorScreenSettings>(OT_SCREEN_SETTINGS, OT_OPTION_TOP, 11, (_, o) =>
        {
            // Room for the explanation below the links. Seven links make four lines of 86, so
            // their paper is 384 high and ends at -192; this one reaches from -197 to -251.
            o.Paper(580, 54, -224);
            o.Explains(11, 0).Both(0, -224, 0, -232);
        },
            (14, nameof(QorScreenSettings.TapScreenRotation)), (15, nameof(QorScreenSettings.TapFrameRate)),
            (16, nameof(QorScreenSettings.TapCameraSetting)), (17, nameof(QorScreenSettings.BattleDamageSimpleSetting)),
            (18, nameof(QorScreenSettings.StageSelectUISetting)), (19, nameof(QorScreenSettings.OnSlotSetting)),
            (99, nameof(QorScreenSettings.OnEnjoySlotSetting))),
        Links<QorLocalNoticeSettings>(OT_LOCAL_NOTICE_SETTINGS, OT_NOTICE_SETTINGS, 20, null,
            (21, nameof(QorLocalNoticeSettings.TapLoginBonusSettings)), (22, nameof(QorLocalNoticeSettings.TapEventStageNotificationSettings)),
            (23, nameof(QorLocalNoticeSettings.TapOtherNotificationSettings))),
        // In the order that the page's code expects. It never shows the first two, but news of recipes has to be switched off somewhere.
        List<QorNoticeSettings>(OT_NOTICE_SETTINGS, OT_OPTION_TOP, 12,
            (97, nameof(QorNoticeSettings.TapRSS)), (44, nameof(QorNoticeSettings.TapNoticeUnionItem)),
            (20, nameof(QorNoticeSettings.TapLocalNoticeSettings)), (45, nameof(QorNoticeSettings.TapItemMasterNoticeButton)),
            (53, nameof(QorNoticeSettings.TapEquipRecommendNoticeSetting)), (46, nameof(QorNoticeSettings.TapExpGrantConfirmationSettings)),
            (47, nameof(QorNoticeSettings.TapLowRareUpgradeConfirmSetting)), (48, nameof(QorNoticeSettings.TapFrontierMoveWorldConfirmSetting)),
            (49, nameof(QorNoticeSettings.TapFriendHeplBonusShowSetting)), (50, nameof(QorNoticeSettings.TapSlotInfoShowSetting)),
            (51, nameof(QorNoticeSettings.TapEndSearchShowSetting)), (52, nameof(QorNoticeSettings.TapSSSBonusStageSetting)),
            (44, nameof(QorNoticeSettings.TapNoticeUnionItem))),
        List<QorEquipRecommendNoticeSettings>(OT_EQUIP_RECOMMEND_NOTICE_SETTING, OT_NOTICE_SETTINGS, 53,
            (67, nameof(QorEquipRecommendNoticeSettings.TapEquipRecommendItemList)),
            (68, nameof(QorEquipRecommendNoticeSettings.TapEquipRecommendItemDrop)),
            (69, nameof(QorEquipRecommendNoticeSettings.TapEquipRecommendItemDropDeck)),
            (70, nameof(QorEquipRecommendNoticeSettings.TapEquipRecommendIntrusionBattle)),
            (71, nameof(QorEquipRecommendNoticeSettings.TapEquipRecommendIntrusionBattleItem)),
            (72, nameof(QorEquipRecommendNoticeSettings.TapEquipRecommendIntrusionBattleDeck))),
    ];

    /// <summary>
    /// Pages of tick boxes. Each keep step gets the boxes in the order of the pairs at the end of
    /// its call and stores them in the page's fields, so a pair that is moved or inserted needs the
    /// indexes changed with it.
    /// </summary>
    static IEnumerable<QorOtherMainScene.OtherEntry> Boxes() =>
    [
        Boxes<QorOptionLanguage>(OT_OPTION_LANGUAGE, OT_OPTION_TOP, 13, true,
            (p, b) =>
            {
                // Index 0 is the box with text 28, and index 4 the one with text 94. The page is
                // marked as one of several, so ticking one language clears the others.
                p.checkBoxJapan = b[0];
                p.checkBoxEnglish = b[1];
                p.checkBoxKoria = b[2];
                p.checkBoxChaina1 = b[3];
                p.checkBoxChaina2 = b[4];
            },
            (28, nameof(QorOptionLanguage.TapLanguageJapan)), (29, nameof(QorOptionLanguage.TapLanguageEnglish)),
            (92, nameof(QorOptionLanguage.TapLanguageKoria)), (93, nameof(QorOptionLanguage.TapLanguageChaina1)),
            (94, nameof(QorOptionLanguage.TapLanguageChaina2))),
        Boxes<QorOptionScreenRotation>(OT_OPTION_SCREEN_ROTATION, OT_SCREEN_SETTINGS, 14, true,
            (p, b) => (p.checkBoxHorizontal, p.checkBoxVertical, p.checkBoxAuto) = (b[0], b[1], b[2]),
            (33, nameof(QorOptionScreenRotation.CheckHorizontal)), (34, nameof(QorOptionScreenRotation.CheckVertical)),
            (35, nameof(QorOptionScreenRotation.CheckAuto))),
        Boxes<QorOptionFrameRate>(OT_FRAME_RATE, OT_SCREEN_SETTINGS, 15, false, (p, b) => (p.checkBoxSystem, p.checkBoxBattle) = (b[0], b[1]),
            (36, nameof(QorOptionFrameRate.CheckSystem)), (37, nameof(QorOptionFrameRate.CheckBattle))),
        Boxes<QorOptionCameraSetting>(OT_CAMERA_SETTING, OT_SCREEN_SETTINGS, 16, false, (p, b) => p.checkBoxSystem = b[0],
            (38, nameof(QorOptionCameraSetting.CheckSystem))),
        Boxes<QorOptionBattleDamageSetting>(OT_BATTLE_DAMAGE_SIMPLE_SETTING, OT_SCREEN_SETTINGS, 17, false, (p, b) => p.checkBoxSystem = b[0],
            (39, nameof(QorOptionBattleDamageSetting.CheckSystem))),
        Boxes<QorOptionStageSelectUISetting>(OT_STAGE_SELECT_UI_SETTING, OT_SCREEN_SETTINGS, 18, false,
            (p, b) => (p.checkBoxSystem, p.checkBoxRetryButton) = (b[0], b[1]),
            (40, nameof(QorOptionStageSelectUISetting.CheckSystem)), (41, nameof(QorOptionStageSelectUISetting.CheckRetruButton))),
        Boxes<QorOptionSlotSkipSetting>(OT_SLOT_SKIP_SETTING, OT_SCREEN_SETTINGS, 19, false, (p, b) =>
        {
            (p.checkBoxSlotSkip, p.checkBoxDispSlotResult) = (b[0], b[1]);
            (p.dispSlotResultButton, p.dispSlotResultSprite) = (b[1].Get<BoxCollider>()!, b[1].GetBelow<SlicedSprite>()!);
        }, (42, nameof(QorOptionSlotSkipSetting.CheckSlotSkip)), (43, nameof(QorOptionSlotSkipSetting.CheckDispSlotResult))),
        Boxes<QorOptionEnjoySlotSkipSetting>(OT_ENJOSY_SLOT_SKIP_SETTING, OT_SCREEN_SETTINGS, 99, false, (p, b) => p.checkBoxSystem = b[0],
            (42, nameof(QorOptionEnjoySlotSkipSetting.CheckSystem))),
        Boxes<QorLoginBonusSettings>(OT_LOGIN_BONUS_SETTINGS, OT_LOCAL_NOTICE_SETTINGS, 21, false,
            (p, b) =>
            {
                // The index is the place in the list, not the number of the text. On the next page
                // the order is 59, 61, 62, 60, 63, so b[3] there is the box with text 60.
                p.mPremiumTicket = b[0];
                p.mChallengeTicket = b[1];
                p.mStrengthStone = b[2];
                p.mSupporter = b[3];
                p.mRedrawTicket = b[4];
            },
            (54, ""), (55, ""), (56, ""), (57, ""), (58, "")),
        Boxes<QorEventStageNotificationSettings>(OT_EVENTSTAGE_NOTIFICATION_SETTINGS, OT_LOCAL_NOTICE_SETTINGS, 22, false,
            (p, b) => (p.mTreasureBoxAttack, p.mTreasureHouse, p.mIceLand, p.mNightMareHalloween, p.mGuerrillaBoss) = (b[0], b[1], b[2], b[3], b[4]),
            (59, ""), (61, ""), (62, ""), (60, ""), (63, "")),
        Boxes<QorOtherNotificationSettings>(OT_OTHER_NOTIFICATION_SETTINGS, OT_LOCAL_NOTICE_SETTINGS, 23, false,
            (p, b) => (p.mSearchEnd, p.mTreasureChallenge, p.mCPFull) = (b[0], b[1], b[2]), (64, ""), (65, ""), (66, "")),
    ];

    /// <summary>
    /// One page for each on-off option. The number serves twice, for the option's name and for its
    /// explanation. Pages without a third argument go back to the notice settings, and those about
    /// recommended equipment name their own list.
    /// </summary>
    static IEnumerable<QorOtherMainScene.OtherEntry> Switches() =>
    [
        Switch<QorOptionRSS>(OT_OPTION_RSS, 97), Switch<QorOptionNoticeUnionItem>(OT_NOTICE_UNION_ITEM, 44),
        Switch<QorOptionItemMasterNotice>(OT_ITEM_MASTER_NOTICE, 45), Switch<QorOptionExpGrantConfimation>(OT_EXP_GRANT_CONFIRMATION_SETTINGS, 46),
        Switch<QorOptionLowRareItemUpgradeConfirmSetting>(OT_LOWRARE_ITEM_UPGRADE_CONFIRM_SETTING, 47),
        Switch<QorOptionFrontierMoveWorldConfirmSetting>(OT_FRONTIER_MOVE_WORLD_CONFIRM_SETTING, 48),
        Switch<QorOptionFriendHelpBonusShowSetting>(OT_FRIEND_HELP_BONUS_SHOW_SETTING, 49),
        Switch<QorOptionSlotInfoShowSetting>(OT_SLOT_INFO_SHOW_SETTING, 50),
        Switch<QorOptionEndSearchShowSetting>(OT_END_SEARCH_SHOW_SETTING, 51),
        Switch<QorOptionSSSBonusStageCheckSetting>(OT_SSS_BONS_STAGE_SETTING, 52),
        Switch<QorOptionEquipRecommendItemListNotice>(OT_EQUIP_RECOMMEND_ITEM_LIST_SETTING, 67, OT_EQUIP_RECOMMEND_NOTICE_SETTING),
        Switch<QorOptionEquipRecommendItemDropNotice>(OT_EQUIP_RECOMMEND_ITEM_DROP_SETTING, 68, OT_EQUIP_RECOMMEND_NOTICE_SETTING),
        Switch<QorOptionEquipRecommendItemDropDeckNotice>(OT_EQUIP_RECOMMEND_ITEM_DROP_DECK_SETTING, 69, OT_EQUIP_RECOMMEND_NOTICE_SETTING),
        Switch<QorOptionEquipRecommendIntrusionBattleNotice>(OT_EQUIP_RECOMMEND_INTRUSION_BATTLE_SETTING, 70, OT_EQUIP_RECOMMEND_NOTICE_SETTING),
        Switch<QorOptionEquipRecommendIntrusionBattleItemNotice>(OT_EQUIP_RECOMMEND_INTRUSION_BATTLE_ITEM_SETTING, 71,
            OT_EQUIP_RECOMMEND_NOTICE_SETTING),
        Switch<QorOptionEquipRecommendIntrusionBattleDeckNotice>(OT_EQUIP_RECOMMEND_INTRUSION_BATTLE_DECK_SETTING, 72,
            OT_EQUIP_RECOMMEND_NOTICE_SETTING),
    ];

    static QorOtherMainScene.OtherEntry Sound() => Page<QorOptionSound>(OT_OPTION_SOUND, OT_OPTION_TOP, 10, (page, o) =>
    {
        o.Paper(570, 420);
        // One row for each value of the enum, so a new kind gets a row without a change here, but
        // it needs room and words as well.
        page.Channels = [.. Enum.GetValues<OptionVolume.Kind>().Select(kind =>
        {
            const float slider = 62;
            // Values 0, 1 and 2 lie at 124, 0 and -124. A fourth would come to -248, beyond the
            // paper, which ends at -210.
            var row = o.Child(kind.ToString()).At(0, 124 - 124 * (int)kind);
            return row.With<OptionVolume>(channel =>
            {
                (channel.Channel, channel.Page) = (kind, page);
                channel.Band = row.Box("well", slider, 0, 262, 50, -1, "Band");
                // The words are found by the value of the kind, so their ids have to follow each
                // other from Texts + 30 in the order of the enum.
                channel.Switch = row.Check("Switch", Texts + 30 + (int)kind, -160, 0, 200, channel, nameof(channel.TapSwitch));
                channel.Slider = row.Gauge("Slider", slider, 0, 210, 0x3D9CD8, 26, channel, nameof(channel.Move));
                // Read from the slider made in the line before; the exclamation mark only quiets
                // the compiler, so a gauge without a box collider would leave null here.
                channel.SliderCollider = channel.Slider.Get<BoxCollider>()!;
                // Pressing and letting go are reported apart from moving, which the gauge already
                // reports through Move.
                channel.Slider.Object.Hear(ButtonTrigger.OnPress, channel, nameof(channel.Press));
                channel.Slider.Object.Hear(ButtonTrigger.OnRelease, channel, nameof(channel.Release));
                channel.Volume = row.Text("Volume", "", 226, 0, 26, Ink.Body, 56);
                // At the slider's own x and 56 above the row, a little nearer so that it isn't
                // covered by the band.
                channel.Bubble = row.Child("Bubble").At(slider, 56, -2);
                channel.Bubble.Box("pill", 0, 0, 76, 48);
                channel.BubbleVolume = channel.Bubble.Text("Volume", "", 0, 2, 28, Ink.White, 60);
            });
        })];
    });

    static QorOtherMainScene.OtherEntry Takeover() => Page<QorOtherTakeoverScene>(OT_TAKEOVER, OT_TOP, 4, (page, o) =>
    {
        o.Paper(570, 360);
        // The fields are filled by their own helper, which gets the page as the target of the
        // takeover button.
        page.fields.Codes(o, page, nameof(page.TapTakeover));
    });

    /// <summary>
    /// Asks in two steps: the button on the page calls TapCharacterButton, and the window in front
    /// of it has its own buttons to cancel or go on.
    /// </summary>
    static QorOtherMainScene.OtherEntry Deletion() => Page<QorOtherDataDelete>(OT_DATA_DELETE, OT_TOP, 8, (page, o) =>
    {
        var record = o.Child("Record").At(0, 40);
        record.Paper(570, 260);
        record.Text("What", Texts + 98, 0, 46, 24, Ink.Soft, 490, 3);
        record.Says(Look.Back, 74, 0, -60, 400, page, nameof(page.TapCharacterButton));
        Links(page, o.Child("Links").At(0, -174));
        // Depth -600, between the page and the warning at -610: it covers the page but not the
        // window.
        page.ma = o.Mask("Mask", WindowZ + 10);
        var warning = o.Child("Warning").At(0, 0, WindowZ);
        // The tween is made while the window stands at the origin, and its second number is the
        // distance at which the window is parked below.
        page.WarningTween = warning.SlideIn(0, -900);
        warning.Window(560, 280, Texts + 8);
        warning.Text("Text", Texts + 75, 0, 44, 26, width: 480, lines: 3);
        warning.Says(Look.Quiet, 76, -124, -82, 220, page, nameof(page.TapCancelButton));
        warning.Says(Look.Back, 77, 124, -82, 220, page, nameof(page.TapOkButton));
        // Parked at -900 only after everything is in it; the children keep their places relative
        // to it. The depth is given again because At sets all three coordinates.
        warning.At(0, -900, WindowZ);
    });

    static void Links(QorOtherDataDelete page, SceneObject o)
    {
        o.Paper(570, 140);
        o.Text("What", Texts + 87, 0, 36, 22, Ink.Soft, 490);
        // Makes both buttons at once, so the collider and label of each are looked up afterwards
        // from the result.
        page.Links = NetworkWindows.Buttons(o, -18, Look.Quiet, 254, page, nameof(page.TapTwitterButton), nameof(page.TapFacebookButton));
        (page.twitterButtonBox, page.twitterButtonLabel) = Parts(page.Links.TwitterButton);
        (page.facebookButtonBox, page.facebookButtonLabel) = Parts(page.Links.FacebookButton);

        // Expects a box collider on the button itself and a label somewhere below it.
        static (BoxCollider, Label) Parts(SceneObject button) => (button.Get<BoxCollider>()!, button.GetBelow<Label>()!);
    }

    /// <summary>
    /// A page of nothing but words, which have to fit into six lines of 500.
    /// </summary>
    static QorOtherMainScene.OtherEntry Words<T>(OTHER_TYPE type, int title, int text) where T : QorOtherBase =>
        Page<T>(type, OT_TOP, title, (page, o) =>
        {
            o.Paper(570, 250);
            o.Text("Text", Texts + text, 0, 0, 26, width: 500, lines: 6);
        });

    static QorOtherMainScene.OtherEntry Page<T>(OTHER_TYPE type, OTHER_TYPE back, int title, Action<T, SceneObject> fill)
        where T : QorOtherBase => new()
    {
        // The type is stored in the entry, in the page and as the name of the template; all three
        // come from this one argument and can't drift apart.
        otherType = type,
        otherTitleId = Texts + title,
        otherPrefabObject = Author.Template(type.ToString(), o =>
        {
            // The component comes first, because the next lines and the fill step write into it.
            var page = o.With<T>();
            (page.otherType, page.prevOtherType) = (type, back);
            // Switched off, so the page stays where it is until something starts the tween.
            page.tweenPosition = o.With<PositionTween>(t => t.Enabled = false);
            // The page type itself decides: one that takes the whole room gets plain content a
            // little below the middle, and any other gets the place beside the figure. Type and
            // way back are already set when fill runs.
            fill(page, page.TakesWholeRoom ? o.Child("Content").At(0, WholePageY) : BelowHost(o));
            // After fill, so that the parts it made are there when the layer is set.
            o.SetLayerTree((int)Layer.UI2D);
        }),
    };

    /// <summary>The place of a page beside the figure. On an upright screen the page lies below it, on the same card as in every room.</summary>
    static SceneObject BelowHost(SceneObject o)
    {
        // Two objects for one place: Floor holds to the lower edge of the screen, and Fit below it
        // is the part that RoomFit gets as its desk.
        var fit = o.Edge("Floor", AnchorSide.Bottom).Child("Fit");
        fit.Parent().With<RoomFit>(room => room.Desk = fit);
        // On an upright screen the middle lies half a card above the foot, which makes the card
        // added to it stand exactly on the foot.
        var content = fit.Child("Content").Both(PageBesideHost, PageAboveFoot, 0, Room.Foot + Room.CardUpright / 2);
        var card = content.Child("Card");
        card.Card(RoomLook.PostHatch, Room.CardWidth, Room.CardUpright, Room.CardUpright);
        // A lying screen shows the paper of the page instead; Paper sets the opposite, so just one
        // of them is seen.
        card.IsSeen(lying: false, upright: true);
        return content;
    }

    /// <summary>Paper of a page's own height; an upright screen has the card in its place.</summary>
    public static void Paper(this SceneObject o, float w, float h, float y = 0) =>
        o.Box("paper", 0, y, w, h, -10).Object.IsSeen(lying: true, upright: false);

    /// <summary>
    /// Needs an object that has a parent; on a root the access to Object would throw.
    /// </summary>
    static SceneObject Parent(this SceneObject part) => part.Transform.Parent!.Object;

    /// <summary>
    /// Takes the same number as the option's title: title 14 is the text 2095114, its explanation
    /// 2095314.
    /// </summary>
    static SceneObject Explains(this SceneObject o, int title, float y) =>
        o.Text("Explanation", Explanations + title, 0, y, 22, Ink.Soft, 490, 2).Object;

    /// <summary>
    /// The name of the method also becomes the name of the button. The text is an offset, so a full
    /// id has to be reduced by Texts first.
    /// </summary>
    static SceneObject Says(this SceneObject o, Look look, int text, float x, float y, float width, Component target, string call) =>
        o.Button(call, look, Texts + text, x, y, width, target, call);

    static QorOtherMainScene.OtherEntry Links<T>(OTHER_TYPE type, OTHER_TYPE back, int title, Action<T, SceneObject>? fill,
        params (int Text, string Call)[] links)
        where T : QorOtherBase => Page<T>(type, back, title, (page, o) =>
    {
        // The 276 and 138 further down are made for two columns, at -138 and 138; another number
        // here needs new ones there.
        const int columns = 2;
        // On an upright screen a few links stand one below the other, and larger.
        const int few = 5;
        // Steps are widest for short menus and shrink when the lines would outgrow the room.
        // Sixteen links make eight lines, 60 apart, or 67.5 on an upright screen. All are floats,
        // so no links at all would give infinity, and Min would take the widest step.
        const float widestStep = 86, widestUpright = 112, larger = 1.3f, room = 480;
        fill?.Invoke(page, o);
        // Rounded up, so that an odd link gets a line of its own: seven links make four lines.
        var lines = (links.Length + columns - 1) / columns;
        float step = Math.Min(widestStep, room / lines), upright = Math.Min(widestUpright, Upright / lines);
        o.Paper(580, lines * step + 40);
        for (var i = 0; i < links.Length; i++)
        {
            // True only for the last link of an odd number, which is then centred below the pairs.
            var isLeftOver = i % columns == 0 && i == links.Length - 1;
            var x = isLeftOver ? 0 : i % columns * 276 - 138;
            // Counted from the middle, upwards positive: four lines give 1.5, 0.5, -0.5 and -1.5.
            // The whole-number division i / columns puts two neighbours on one line.
            var line = (lines - 1) / 2f - i / columns;
            var link = o.Says(LookOf(links[i].Call), links[i].Text, x, 0, 260, page, links[i].Call);
            // Up to five links form a single column on an upright screen, so they are counted
            // singly there instead of by lines. Four lie at 168, 56, -56 and -168.
            if (links.Length <= few)
                link.Both(x, step * line, 0, widestUpright * ((links.Length - 1) / 2f - i), larger);
            else
                link.Both(x, step * line, x, upright * line);
        }
    });

    /// <summary>Colour of a button by its action; destructive ones are marked.</summary>
    static Look LookOf(string call) => call switch
    {
        nameof(QorOtherScene.TapDataDelete) => Look.Back,
        nameof(QorOtherScene.TapTitle) => Look.Quiet,
        _ => Look.Blue,
    };

    static QorOtherMainScene.OtherEntry List<T>(OTHER_TYPE type, OTHER_TYPE back, int title, params (int Text, string Call)[] links)
        where T : OptionListPage =>
        Page<T>(type, back, title, (page, o) =>
        {
            // The paper is a little larger than the list, 594 by 494, and the scroll bar runs
            // along the list's right edge.
            const float width = 560, height = 470;
            o.Paper(width + 34, height + 24);
            page.ScrollBar = o.ScrollBar(width / 2 - 4, 0, height);
            // The bar grows by the same amount as the list below, or the two would differ in
            // height on an upright screen.
            page.ScrollBar.Background!.HighUpright(More);
            page.DraggablePanel = o.Scrolled("List", 0, 0, width, height, More);
            page.DraggablePanel.VerticalBar = page.ScrollBar;
            // All buttons are made at the same point, and only their order is kept in the array;
            // nothing here spreads them over the list.
            page.Buttons = [.. links.Select(link =>
            {
                var button = page.DraggablePanel.Object.Says(Look.Blue, link.Text, 0, 0, 460, page, link.Call);
                button.With<DragContents>();
                return button;
            })];
        });

    /// <param name="isOneOf">Ticking one clears the others.</param>
    static QorOtherMainScene.OtherEntry Boxes<T>(OTHER_TYPE type, OTHER_TYPE back, int title, bool isOneOf, Action<T, CheckBox[]> keep,
        params (int Text, string Call)[] boxes)
        where T : QorOtherBase => Page<T>(type, back, title, (page, o) =>
    {
        const float room = 84, widestStep = 76, height = 330;
        // Up to four boxes lie 76 apart. Five would need 380, so they move together to 66.
        var step = Math.Min(widestStep, height / boxes.Length);
        o.Paper(570, boxes.Length * step + 60 + room);
        // For five boxes this is -171, while the paper, 474 high, ends at -237.
        o.Explains(title, -boxes.Length * step / 2 - 6);
        // ToArray runs the Select once and for all. Left lazy, it would make the boxes anew each
        // time it was gone through.
        var made = boxes.Select((box, i) =>
        {
            // Moved up by half of the room kept for the explanation: five boxes begin at 174 and
            // end at -90, which leaves the lower part of the paper free.
            var check = o.Check("Box" + i, Texts + box.Text, 0, ((boxes.Length - 1) / 2f - i) * step + room / 2, 480, page, box.Call);
            if (isOneOf)
                check.RadioGroup = o.Transform;
            return check;
        }).ToArray();
        // Runs last, since it picks the finished boxes by index; fewer pairs than it reads would
        // throw here.
        keep(page, made);
    });

    /// <summary>The option's own name stands on the page: most are too long for a heading beside the help button.</summary>
    static QorOtherMainScene.OtherEntry Switch<T>(OTHER_TYPE type, int title, OTHER_TYPE back = OT_NOTICE_SETTINGS) where T : OptionSwitchPage =>
        Page<T>(type, back, back == OT_NOTICE_SETTINGS ? 12 : 53, (page, o) =>
        {
            // The heading above is that of the list the page goes back to, 12 or 53. Any way back
            // other than the notice settings gets 53, so a third list would need its own case.
            o.Paper(570, 290);
            o.Text("Option", Texts + title, 0, 96, 28, width: 500);
            o.Explains(title, 32);
            (page.GObjectButtonOff, page.ColliderButtonOff) = Button(Off, Look.Quiet, nameof(page.TapButtonOff));
            (page.GObjectButtonOn, page.ColliderButtonOn) = Button(On, Look.Ok, nameof(page.TapButtonOn));
            // Pages about decks also keep the sprite of each button, so this has to come after
            // both buttons are made.
            if (page is OptionDeckNoticePage deck)
                (deck.buttonSpriteOff, deck.buttonSpriteOn) =
                    (page.GObjectButtonOff.GetBelow<SlicedSprite>()!, page.GObjectButtonOn.GetBelow<SlicedSprite>()!);

            (SceneObject, BoxCollider) Button(int text, Look look, string call)
            {
                // Both buttons are made at the same place, one over the other, and the page keeps
                // object and collider of each to handle them apart.
                var button = o.Says(look, text - Texts, 0, -72, 240, page, call);
                return (button, button.Get<BoxCollider>()!);
            }
        });
}
