/*
 * Renders the map for a handful of made-up days, each sideways and upright, into look/day_*.png.
 * Run keeps one Host for all of them, and Draw builds a fresh stage for each picture and clears it
 * away again. On that stage Isles sets up the map from its built bundles, with the stars and open
 * stages of the day, and Edges makes what lies over it: figures, marks and controls, or the card
 * of a chosen stage.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Preview.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.Screens;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>The map on a full and on an empty day, as a player sees it who is on his way.</summary>
internal static class MapDays
{
    /// <summary>
    /// The sides of the picture in pixels; Draw swaps them for the upright one.
    /// </summary>
    const int Long = 1280, Short = 720;

    /// <summary>
    /// Depth of the controls at the edges. The marks on the isles lie at -200, apart from them.
    /// </summary>
    const float Front = -540;

    /// <param name="Goal">The stage that is to be won next.</param>
    sealed record Day(string Name, int Goal, bool IsFull, bool HasCard = false, bool IsVisitor = false);

    /// <summary>
    /// The hundreds of a goal are its area, so 105 lies in the first and 205 in the second. HasCard
    /// swaps most controls for the card of a stage, and IsVisitor moves the view to the isle of an
    /// event.
    /// </summary>
    static readonly Day[] days =
    [
        new("full", 105, true), new("empty", 105, false), new("chosen", 105, true, HasCard: true), new("orchard", 205, false),
        new("visitor", 105, true, IsVisitor: true), new("goes", 105, true, HasCard: true, IsVisitor: true),
    ];

    /// <summary>
    /// Without names all days are drawn; a name that fits none draws nothing. The out folder must
    /// already hold the bundles under patch/android, since Isles reads them from there.
    /// </summary>
    public static int Run(string contentFolder, string outFolder, string[] names)
    {
        Host.Start(TemplatePictures.Options);
        try
        {
            Directory.CreateDirectory(Path.Combine(outFolder, "look"));
            foreach (var day in days.Where(day => names.Length == 0 || names.Contains(day.Name)))
                foreach (var isUpright in (ReadOnlySpan<bool>)[false, true])
                {
                    var path = Path.Combine(outFolder, "look", $"day_{day.Name}{(isUpright ? "_v" : "")}.png");
                    File.WriteAllBytes(path, Draw(contentFolder, outFolder, day, isUpright).ToPng());
                    Console.WriteLine(path);
                }
        }
        finally
        {
            // Reached even when a day fails, so that the Host doesn't stay running.
            Host.Stop();
        }
        return 0;
    }

    /// <summary>
    /// The data managers go onto the root, so they vanish with it and no day sees the stages of
    /// another.
    /// </summary>
    static Picture Draw(string contentFolder, string outFolder, Day day, bool isUpright)
    {
        var (width, height) = isUpright ? (Short, Long) : (Long, Short);
        var (root, camera) = TemplatePictures.Stage(width, height);
        root.Object.With<QorCryptPlayerPrefs>(store => (store.cryptKey, store.fixedKey) = (new('a', 24), new('b', 24)));
        root.Object.With<QorDataTableManager>(tables => tables.noAwakeLoading = true);
        var player = root.Object.With<QorUserStatusManager>();
        // The camera draws into a texture of the same size as the stage, from which the picture is
        // read.
        var picture = camera.Target = new RenderTexture(width, height);

        Isles(outFolder, root, player, day, isUpright ? IsleMap.Upright : IsleMap.Sideways);
        // The edges are packed and read back like other templates before they are set up. Single
        // throws unless exactly one comes out.
        var edges = Objects.Instantiate(TemplatePictures.Packed(contentFolder, Edges(day)).Single(), root);
        foreach (var anchor in edges.GetAllBelow<Anchor>(inactive: true))
            anchor.UiCamera = camera;
        // Anchors have their camera by now, and the frames let everything find its place before
        // the texture is read.
        for (var i = 0; i < 3; i++)
            Host.StepFrame();
        var taken = Picture.FromTexture(picture);
        // The pixels have been read by now. Clearing at once leaves the next day an empty stage on
        // the same Host.
        Objects.DestroyNow(root.Object);
        Objects.DestroyNow(camera.Object);
        Objects.DestroyNow(picture);
        return taken;
    }

    /// <summary>
    /// Writes the player's stages first and updates the icons afterwards, then shifts the map so
    /// that the wanted area is in view.
    /// </summary>
    static void Isles(string outFolder, Transform root, QorUserStatusManager player, Day day, float size)
    {
        var scale = root.Object.Child("Scale").Scaled(size, size, size);
        var map = Objects.Instantiate(Open("P_StageIconBase").Load<Template>("P_StageIconBase"), scale.Transform)!.Get<QorStageIconBase>()!;
        player.StageDataList = [];
        foreach (var stage in Stages.All)
        {
            // The goal and all after it have no stars. With goal 105, stage 104 has the first and
            // third, 103 all three, and 102 only the first two, since it divides by three.
            int[] stars = [stage.Id < day.Goal ? 1 : 0, stage.Id < day.Goal - 1 ? 1 : 0, stage.Id % 3 != 0 && stage.Id < day.Goal ? 1 : 0];
            player.StageDataList[stage.Id.ToString()] = new() { StageID = stage.Id, Mission = [[.. stars]] };
        }
        // The goal itself is open too, though it isn't won yet.
        foreach (var icon in map.mStageIcon)
            icon.UpdateImageState(icon.StageID <= day.Goal);
        // Areas count from 1 and AreaTrans from 0, hence the - 1 below.
        var area = day.Goal / 100;
        if (ScreenText.InEnglish)
            map.AreaTrans[area - 1].Transform.Find("Sign/Name")!.Object.Get<Label>()!.Text = Stages.Areas[area - 1].Name.En;
        // The map moves left by one pitch for each area before the wanted one: none for 105, one
        // for 205. For a visitor it moves right by one instead, as the event's isle is put one
        // pitch to the left.
        map.Object.At(-QorStageIconBase.Pitch * (day.IsVisitor ? -1 : area - 1), -QorStageIconBase.RowHeight);
        if (day.IsVisitor)
        {
            var isle = Objects.Instantiate(Open("P_EventStage").Load<Template>("EventStage_" + Stages.Events[0].Stage.Id), map.EventBase.Transform)!;
            isle.At(-QorStageIconBase.Pitch, 0);
            isle.Get<QorStageIcon>()!.UpdateImageState(true);
            if (ScreenText.InEnglish)
                isle.Transform.Find("Body/Sign/Name")!.Object.Get<Label>()!.Text = Stages.Events[0].Stage.Name.En;
        }

        // The files end in .csv but are read as bundles, byte for byte.
        Bundle Open(string name) => Bundle.Open(File.ReadAllBytes(Path.Combine(outFolder, "patch", "android", name + ".csv")));
    }

    /// <summary>
    /// Builds up in stages and returns early: purses, figures and ships come first, then either the
    /// card of a stage or the controls of an empty day, then what a full day adds. What is put
    /// after a return is missing on the days that left before it.
    /// </summary>
    static Template Edges(Day day) => Author.Template("MapDay", o =>
    {
        var screen = o.With<Panel>();
        SceneObject topLeft = o.Edge("TopLeft", AnchorSide.TopLeft), topRight = o.Edge("TopRight", AnchorSide.TopRight),
            bottomLeft = o.Edge("BottomLeft", AnchorSide.BottomLeft), bottomRight = o.Edge("BottomRight", AnchorSide.BottomRight);
        var marks = new Atlas { Name = MapThings.Name };

        topRight.Child("Purse").At(0, 0, Front).Counter("Gold", "ic_coin", -98, -34, 170).Text = "48,250";
        topRight.Child("Purse2").At(0, 0, Front).Counter("Tickets", "ic_ticket_red", -98, -84, 170).Text = "12";
        // Has the same two sizes as the map in Isles, so that marks and figures stay on their
        // stages in both aspects.
        var isle = o.Child("Isle").At(0, 0, -200).Both(0, 0, 0, 0, IsleMap.Upright, IsleMap.Sideways);
        // Where the travellers stand; Rides places each of them relative to this point, and so
        // does the time limit of a visitor.
        var camp = day.IsVisitor ? new Vector2(56, -28) + IsleMap.Camp : IsleMap.CampOf(day.Goal);
        Rides("Felt Fox", -40, -36, 36);
        Rides("Kite Dress", -4, -40, 50);
        Rides("Tam", 32, -36, 50);
        if (day.IsFull && !day.IsVisitor)
            foreach (var stage in (ReadOnlySpan<int>)[101, 104])
                IsleMap.Ship(isle.Child("Stage" + stage).At(IsleMap.PlaceOf(stage).X, IsleMap.PlaceOf(stage).Y), marks);
        if (day.IsVisitor)
        {
            var time = isle.Child("TimeLimit").At(camp.X, camp.Y + 84);
            time.Box("pill", 0, 0, 132, 32);
            time.Text("Text", "3 days", 0, 1, 19, Ink.White, 122);
        }
        // The card takes the place of all controls below. Purses, figures and ships remain.
        if (day.HasCard)
        {
            Chosen(o, topLeft, screen, day);
            return;
        }

        var card = MapEdges.Card(topLeft, screen, "", "");
        (card.Name.Text, card.Level.Text, card.NextLevel.Text) = ("Robin", "Lv 24", "Lv 25");
        card.Growth.Value = .62f;
        card.Face.Object.Owned(Units.All.First(unit => unit.Name.En == "Tam").Job, 0, 0, 60, 3);
        var dock = MapEdges.Dock(bottomRight, screen, ("Menu", "go_menu", ("Menu", "メニュー"), ""), ("Info", "go_post", ("Post", "おしらせ"), ""),
            ("Event", "go_events", ("Events", "イベント"), ""), ("Ticket", "go_bells", ("Bells", "鐘"), ""),
            ("Party", "go_party", ("Party", "パーティー"), ""));
        dock.Ways[3].Calls("3");
        bottomRight.Child("Beyond").At(0, 0, Front).Both(-52, 462, -56, 176, 1.1f).Medal("go_beyond", 0, 0, 66, screen, "");
        var back = o.Edge("Left", AnchorSide.Left).Child("Back").At(0, 0, Front).Both(40, 0, 46, -160, 1.1f).Medal("turn_back", 0, 0, 60, screen, "");
        o.Edge("Right", AnchorSide.Right).Child("On").At(0, 0, Front).Both(-40, 0, -46, -160, 1.1f).Medal("turn_on", 0, 0, 60, screen, "");
        // An empty day ends here, with one call on the dock and no events.
        if (!day.IsFull)
            return;

        dock.Ways[2].Calls("!");
        dock.Ways[1].Calls("2");
        back.Visitor();
        var ships = bottomLeft.Child("Ships").At(0, 0, Front).Both(226, 46, 462, 176, 1.1f).Medal("go_ships", 0, 0, 62, screen, "");
        ships.Calls("2", 24, 22);
        bottomLeft.Child("Boxes").At(0, 0, Front).Both(302, 46, 374, 176, 1.1f).Medal("go_boxes", 0, 0, 62, screen, "").Calls("!", 24, 22);
        // The kites, flags and hunt that follow are left out when the view is on the isle of an
        // event.
        if (day.IsVisitor)
            return;

        IsleMap.Kites(isle, marks, "drop", "exp", "crown");
        var flags = MapEdges.Flags(topLeft, screen, "", "");
        (flags.Title.Text, flags.Left.Text, flags.Progress.Text) = ("Kite Day", "3 days left", "40 % done");
        var hunt = MapEdges.Hunt(bottomLeft, screen, "");
        hunt.Level.Text = "27";
        (hunt.Foe.Atlas, hunt.Foe.SpriteName) = (new() { Name = WantedIcons.Name }, "icon_00001");

        // Can be called above the returns, as a local function isn't a step that has to be
        // reached.
        void Rides(string who, float x, float y, float size) => isle.Stands(who, camp.X + x, camp.Y + y, size);
    });

    /// <summary>
    /// Fills the edges with a way back, a title and the card of the stage: the first event's for a
    /// visitor, otherwise that of the goal, which must be among Stages.All.
    /// </summary>
    static void Chosen(SceneObject o, SceneObject topLeft, Panel screen, Day day)
    {
        var stage = day.IsVisitor ? Stages.Events[0].Stage : Stages.All.First(stage => stage.Id == day.Goal);
        var back = topLeft.Child("Back").At(0, 0, Front);
        back.Button("Button", Look.Back, "◀", 64, -42, 76, screen, "");
        back.Box("pill", 110, -42, 206, 48, 0, "Plate").Pivot = Pivot.Left;
        back.Text("Title", ("Choose a rank", "ランクを選ぶ"), 136, -40, 24, Ink.White, 160, pivot: Pivot.Left);

        var card = MapEdges.Stage(o.Edge("Bottom", AnchorSide.Bottom), screen, "", "", (5, 3, 3));
        (card.Number.Text, card.Name.Text, card.Waves.Text) =
            (stage.Number.ToString(), ((ScreenText)(stage.Name.En, stage.Name.Ja)).ToString(), "3 waves");
        // The time left sits in a group two levels above its label, which is switched on here. The
        // number is cleared, as the stage of an event shows none.
        if (day.IsVisitor)
        {
            card.Left.Object.Transform.Parent!.Parent!.Object.SetActive(true);
            (card.Left.Text, card.Number.Text) = ("3 days left", "");
        }
        (card.Stars[0].SpriteName, card.Stars[1].SpriteName) = ("star_full", "star_full");
        // The ids are examples of what can drop; First or missing ones aren't looked for here,
        // Owned gets them as they are.
        int[] drops = [Items.Stone, 2510001, 10001, 970002];
        // Four drops, 51 apart, are centred on the card: -76.5, -25.5, 25.5 and 76.5. The 1.5 is
        // half of the last index, so it changes with their number. The last one gets a grey bit on
        // top.
        for (var i = 0; i < drops.Length; i++)
        {
            var drop = card.Drops.Child("Drop" + i).At((i - 1.5f) * 51, 0);
            drop.Owned(drops[i], 0, 0, 48, 3);
            if (i == 3)
                drop.Bit("grey", 0, 0, 48, 48, 5);
        }
    }
}
