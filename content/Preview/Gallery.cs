using Vantoria.Content.Art;
using Vantoria.Content.Hud;
using Vantoria.Content.Managers;
using Vantoria.Content.Sound;

namespace Vantoria.Content.Preview;

/// <summary>The templates that the preview draws. New screens are added here, filled as its code would fill it.</summary>
internal static class Gallery
{
    public static Template[] All() =>
    [
        Message(), Parts(), List(), Fades(), Tip(), Notice(), SoundPanel(), Dressing(), Skills(), Flow(),
        BattleScreen("BattleHud", HudTrial.GaugeKind.Plain), BattleScreen("BattleHudBoss", HudTrial.GaugeKind.Boss),
        BattleScreen("BattleHudPresents", HudTrial.GaugeKind.Presents),
        BattleScreen("BattleHudTrial", HudTrial.GaugeKind.Trial), Shots(), SeldomMet(), TickerTrial.Template,
        .. MapNotices.All(), .. OlderMapCards.Pictures(),
        .. Dialogs.All(), .. PatchTools.All(),
        .. BattleWindowPictures.All(),
        .. WidgetPictures.All(),
        .. NetworkPictures.All(),
    ];

    /// <summary>Includes templates that are only drawn by name, because they are animated, out of sight, or need a player.</summary>
    public static Template[] Named() =>
    [
        .. All(), .. BattleWindowPictures.Running(), .. OtherPictures.All(), NetworkPictures.Networks(), .. Rooms.RoomPictures.All(),
    ];

    /// <summary>The plainest pop-up: a text and two ways out.</summary>
    static Template Message() => Kit.PopUp<Panel>("Message", ("Notice", "おしらせ"), (screen, card) =>
    {
        card.Message("Message", "", lines: 5);
        card.Buttons(screen, ("No", Look.Quiet, 4000159, ""), ("Yes", Look.Go, 4000158, ""));
    });

    /// <summary>Everything that a card can hold.</summary>
    static Template Parts() => Kit.PopUp<Panel>("Parts", ("Everything", "すべて"), (screen, card) =>
    {
        card.Value("Cost", ("Coins in all", "コインの合計"), "");
        card.Gauge("Gauge", 0x5BC466).Value = 0.6f;
        card.Check("Check", ("I know that this cannot be undone.", "もとに戻せないことをわかりました"), screen, "").StartChecked = true;
        card.Input("Name", 12, screen, "").DefaultText = "ロビン";

        var count = card.Strip("Count", 68);
        count.Button("Less", Look.Blue, "－", -card.Inner / 2 + 28, 0, 56, screen, "");
        count.Gauge("Slider", -58, 0, 196, 0x3D9CD8, 26, screen).Value = 0.4f;
        count.Button("More", Look.Blue, "＋", 92, 0, 56, screen, "");
        count.Counter("Coins", "star", card.Inner / 2 - 58, 0, 116);

        card.Buttons(screen, ("Back", Look.Back, ("Back", "戻る"), ""), ("Choose", Look.Ok, ("Choose", "えらぶ"), ""),
            ("Go", Look.Go, ("Set out!", "出発する！"), ""));
    });

    /// <summary>Every way to cover the screen, to be tried with "show".</summary>
    static Template Fades() => Author.Template("Fades", o =>
    {
        // The cover is not in design units: it has a root of its own.
        var cover = o.Child("Cover").With<WorldSize>().Object;
        FadeCover.Build(cover);
        var fades = cover.Get<QorFadeSingleton>()!;
        // No table of texts is loaded here, so the words stand in the tip itself.
        ScreenText title = ("Quiet paths", "しずかな道"),
            message = ("The warm patch on the Hush is where it hums: aim there.", "しじまは、あたたかく光るところをねらいましょう。");
        fades.tableText = new TextAsset(Encoding.UTF8.GetBytes($$"""
            [{"tips_id":1,"enable_flg":1,"start_date":"2000-01-01","end_date":"2099-12-31","display_minlv":1,"display_maxlv":999,"prob":1,"pict_no":1,
            "tips_title":"{{title}}","tips_message":"{{message}}"}]
            """)) { Name = "tip" };
        var trial = o.With<FadeTrial>(t => t.fades = fades);
        o.Buttons(0, 0, Kit.CardWidth, trial, ("Black", Look.Blue, ("Black", "黒"), nameof(trial.Black)),
            ("White", Look.Blue, ("White", "白"), nameof(trial.White)),
            ("Tip", Look.Go, ("Tip", "ヒント"), nameof(trial.Tip)));
    });

    /// <summary>The cover with a tip, as it is seen at the end of its fade.</summary>
    static Template Tip() => Author.Template("Tip", o =>
    {
        // On an object of its own, so that hiding others doesn't hide the cover.
        var fades = Kit.Other("Fades").With<QorFadeSingleton>();
        FadeCover.Fill(o, fades);
        foreach (var sheet in (ReadOnlySpan<Renderer>)[fades.fadeRenderer, .. fades.fadeBlackRenderers!])
            sheet.SharedMaterial = new(sheet.SharedMaterial!) { Name = "tip_" + sheet.Object.Name, Color = Color.White };
        fades.fadeRenderer.SharedMaterial!.MainTexture = TipPictures.Texture(1);
    });

    /// <summary>The panel for long texts, open; once it has hidden itself, the button opens it.</summary>
    static Template Notice() => Author.Template("Notice", o =>
    {
        o.With<QorMaskManager>();
        var trial = o.With<NoticeTrial>();
        o.Button("Read", Look.Go, ("Read the notice", "おしらせを読む"), 0, 0, 240, trial, nameof(trial.Open));
        ScreenText text = ("Paid tickets are used after the free ones.", "有償のチケットは、無償のチケットのあとに使われます。");
        trial.text = string.Join("\n\n", Enumerable.Range(1, 12).Select(i => $"{i}. {text} {text}"));
        NoticePanel.Build(o.Child("Panel"))._textPopupLabel.Text = trial.text;
    });

    /// <summary>Everything over the field of a battle, filled as in one.</summary>
    static Template BattleScreen(string name, HudTrial.GaugeKind gauge) => Author.Template(name, o =>
    {
        BattleHud.Build(o);
        o.With<HudTrial>().gauge = gauge;
    });

    /// <summary>Widgets beside some members during their shot.</summary>
    static Template Shots() => Author.Template("BattleShotWidgets", o =>
    {
        Sounds.Build(o.Child("Sounds"));
        var trial = o.With<ShotWidgetTrial>(trial => trial.widgets = [.. ShotWidgets.All]);
        o.Buttons(0, -180, Kit.CardWidth, trial, ("Pull", Look.Go, ("Pull", "引く"), nameof(trial.Pull)),
            ("LetGo", Look.Ok, ("Let go", "放す"), nameof(trial.LetGo)));
        o.Buttons(0, -250, Kit.CardWidth, trial, ("GiveUp", Look.Blue, ("Give up", "やめる"), nameof(trial.GiveUp)),
            ("Next", Look.Blue, ("Next", "次"), nameof(trial.Next)));
    });

    /// <summary>A gift, cards, the hand that shows how to pull, the clock.</summary>
    static Template SeldomMet() => Author.Template("BattleParts", o =>
    {
        o.With<QorDynamicStatusManager>();
        o.With<QorGenericFunction>();
        o.With<QorDataTableManager>(tables => tables.noAwakeLoading = true);
        o.With<QorCryptPlayerPrefs>(store => (store.cryptKey, store.fixedKey) = (new('a', 24), new('b', 24)));
        o.With<QorObjectPoolManager>();
        o.With<QorSkillPoolManager>();
        o.With<QorUserStatusManager>();
        Sounds.Build(o.Child("Sounds"));
        var screen = o.Child("Screen", Announcements.Build);
        var trial = o.With<HudPartsTrial>();
        (trial.gift, trial.cards) = (GiftShow.Template(), Cards.Template());
        (trial.hand, trial.clock) =
            (screen.GetBelow<QorBattleTutorialGUI>(inactive: true), screen.GetBelow<QorBattleStageCrearTimeGUI>(inactive: true));
        o.Buttons(0, -180, Kit.CardWidth, trial, ("Gift", Look.Go, ("Gift", "おくりもの"), nameof(trial.ShowGift)),
            ("Cards", Look.Ok, ("Cards", "カード"), nameof(trial.DealCards)));
        o.Buttons(0, -250, Kit.CardWidth, trial, ("Hand", Look.Blue, ("Hand", "手"), nameof(trial.ShowHand)),
            ("Clock", Look.Blue, ("Clock", "時計"), nameof(trial.RunClock)));
    });

    /// <summary>Three screens with all that lies around them, to be switched with "show".</summary>
    static Template Flow() => Author.Template("Flow", o =>
    {
        var world = o.Child("World").With<WorldSize>().Object;
        FadeCover.Build(world.Child("Fades"));
        var rules = world.Child("Rules").With<QorGenericFunction>();
        world.With<QorDynamicStatusManager>();
        world.With<QorDataTableManager>(tables => tables.noAwakeLoading = true);
        rules.PopUpCamera = Interface.Build(world, new Dictionary<QorSceneManager.SCENE, Template>
        {
            [QorSceneManager.SCENE.TITLE] = Screen("Title", false, ("Map", nameof(FlowTrial.GoMap)), ("Circle", nameof(FlowTrial.ShowCircle))),
            [QorSceneManager.SCENE.STAGE_SELECT] = Screen("Map", false, ("Profile", nameof(FlowTrial.OpenProfile)),
                ("Nothing", nameof(FlowTrial.OpenNothing)),
                ("Title", nameof(FlowTrial.GoTitle))),
            [QorSceneManager.SCENE.PROFILE] = Screen("Profile", true, ("Close", nameof(FlowTrial.Close)), ("Notice", nameof(FlowTrial.ShowNotice))),
        }).PopUps;
        world.With<FlowStart>();

        static Template Screen(string name, bool isAdded, params (string Name, string Call)[] ways) => Author.Template("Trial" + name, screen =>
        {
            var trial = screen.With<FlowTrial>();
            var window = screen.Child("Window");
            if (isAdded)
                trial.WindowBase = window.With<QorWindowBase>();
            window.Window(Kit.CardWidth, 260, name);
            window.Buttons(0, -20, Kit.CardWidth - 48, trial, [.. ways.Select(way => (way.Name, Look.Blue, (ScreenText)way.Name, way.Call))]);
            screen.SetLayerTree((int)Layer.UI2D);
        });
    });

    /// <summary>Buttons that play the packed sounds.</summary>
    static Template SoundPanel() => Author.Template("Sounds", o =>
    {
        Sounds.Build(o, Repertoire.Clip(ButtonSounds.No));
        o.With<QorSoundManagerTest>(panel => (panel.testPresetSeName, panel.testAssetSeName, panel.testAssetBgmNames) =
            (ButtonSounds.No, ButtonSounds.Yes, ["P_BGM_Title", "P_BGM_Result"]));
    });

    /// <summary>A companion to be dressed, seen as in a battle.</summary>
    static Template Dressing() => Author.Template("Dressing", o =>
    {
        var trial = Stage(o, 2.4f).With<FigureTrial>();

        o.Buttons(-20, -200, Kit.CardWidth, trial, ("Body", Look.Blue, ("Body", "体"), nameof(trial.NextBody)),
            ("Clothes", Look.Blue, ("Clothes", "服"), nameof(trial.NextClothes)), ("Tool", Look.Blue, ("Tool", "道具"), nameof(trial.NextTool)));
        o.Buttons(-20, -260, Kit.CardWidth, trial, ("Mood", Look.Go, ("Mood", "顔"), nameof(trial.NextMood)),
            ("Dye", Look.Go, ("Dye", "染め"), nameof(trial.NextDye)), ("Fade", Look.Go, ("Fade", "透明"), nameof(trial.Fade)),
            ("Move", Look.Go, ("Move", "動き"), nameof(trial.NextClip)));
    });

    /// <summary>Skills as they are seen in a battle.</summary>
    static Template Skills() => Author.Template("Skills", o =>
    {
        var stage = Stage(o, 5);
        stage.With<QorObjectPoolManager>();
        stage.With<QorSkillPoolManager>();
        Sounds.Build(stage.Child("Sounds"));
        var trial = stage.With<SkillTrial>();
        o.Buttons(-20, -260, Kit.CardWidth, trial, ("Play", Look.Go, ("Play", "出す"), nameof(trial.Play)),
            ("Halt", Look.Blue, ("Halt", "止める"), nameof(trial.Halt)));
    });

    /// <summary>A stage that shows figures as in a battle: far below the screen, because the screen's camera would draw them, too.</summary>
    static SceneObject Stage(SceneObject o, float size)
    {
        var stage = o.Child("Stage").At(0, -1_000_000);
        stage.With<WorldSize>();
        stage.With<QorAvatarManager>(Figures.Fill);
        stage.Child("Camera").At(50, .6f, 0).Turned(0, 270, 0).With<Camera>(camera =>
        {
            camera.Orthographic = true;
            camera.Size = size;
            camera.Clear = ClearMode.Depth;
            camera.Depth = 1;
            camera.IsMain = true;
            camera.Mask &= ~(1 << (int)Layer.SkillWarmUp);
        });
        return stage;
    }

    /// <summary>A window with tabs and a scrolled list, as wide as the smallest screen allows in both aspects.</summary>
    static Template List() => Author.Template("List", o =>
    {
        const float width = 520, height = 400;
        var screen = o.With<Panel>();
        o.Window(width + 48, height + 40, ("Companions", "なかま一覧"));
        for (var i = 0; i < 3; i++)
            o.Tab("Tab" + i, i switch { 0 => ("New", "新着"), 1 => ("Friends", "フレンド"), _ => ("Gifts", "プレゼント") }, -170 + i * 170,
                height / 2 + 74, 160, screen, "");
        var list = o.List("Rows", -8, -8, width - 24, height - 16);
        list.Bar.BarSize = 0.5f;
        var rows = list.Root.At(0, height / 2 - 64).Grid("Grid", 1, 0, 92);
        for (var i = 0; i < 8; i++)
        {
            var row = rows.Object.Child("Row" + i).At(0, -92 * i);
            row.RowBack(width - 32, 84, screen, "").Target = list.Root.Transform;
            row.Slot("Icon", -202, 0, 64);
            row.Text("Name", "", -156, 12, width: 300, pivot: Pivot.Left);
            row.Text("Level", "", -156, -18, 20, Ink.Soft, 120, pivot: Pivot.Left);
        }
    });
}
