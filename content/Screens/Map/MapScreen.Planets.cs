/*
 * Builds the ways between the isles and the planets: two medals at the top right that lead there
 * and back, the exchange button below them, and the objects that show the planets and the land of
 * each. Beyond relies on Routines having set map.sMenuController, whose methods the buttons call
 * by name. It makes the controllers, links them to the map and to each other, and has Helpers hang
 * the bonus sign on the land's root.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Map;

// The way beyond the isles, to the ring of planets and to the land of each.
internal static partial class MapScreen
{
    /// <summary>Under the purse.</summary>
    const float BeyondX = -52, BeyondY = -152;

    static void Beyond(SceneObject o, QorStageSelectManager map)
    {
        var ways = map.sMenuController;
        var corner = o.Edge("Beyond", AnchorSide.TopRight).At(0, 0, EdgeZ);
        // The game sets both to the same place, beside the news.
        var there = corner.Medal("go_beyond", BeyondX, BeyondY, 76, ways, nameof(ways.TapMoveWorldButton),
            "ToPlanets").Transform.Find("ToPlanets")!.Object;
        map.MoveWorldButton = there.Get<BoxCollider>()!.Lands(76, 65, -300).Object;
        map.MoveWorldSprite = there.GetBelow<Sprite>();
        // Swings between the start and 6 units above, 1.4 seconds each way, once something enables
        // it.
        map.MoveWorldTween = map.MoveWorldSprite!.Object.With<PositionTween>(bob =>
        {
            bob.To = new(0, 6, 0);
            bob.Duration = 1.4f;
            bob.Style = TweenStyle.PingPong;
            bob.Method = TweenMethod.EaseInOut;
            bob.Enabled = false;
        });
        // Added after GetBelow has picked the medal's sprite, so that the search cannot meet the
        // lock instead.
        map.MoveWorldLock = there.Sewn<Sprite>("lock", 24, -22, 34, 34, 4, "Locked").Object;
        var back = corner.Medal("go_beyond", BeyondX, BeyondY, 76, ways, nameof(ways.TapMoveUniversButton),
            "ToRing").Transform.Find("ToRing")!.Object;
        map.MoveUniversButton = back.Get<BoxCollider>()!.Lands(76, 65, -300).Object;
        // Lies 96 below the medals, at -152 - 96 = -248. Button, honey and text hang on this one
        // object and are switched together.
        map.FrontierExchangeButton = corner.Child("Exchange").At(BeyondX, BeyondY - 96).Off();
        map.FrontierExchangeButton.Button("FrontierExchange", Look.Blue, "", 0, 0, 76, ways, nameof(ways.TapMenuButton), 76)
            .Pic("ic_honey", 0, 4, 52, 52, 4);
        map.FrontierExchangeButton.Text("Text", ("Exchange", "交換"), 0, -46, 18, Ink.White, 90);

        var ring = o.Child("Ring");
        map.PerspectiveRenderingData = ring.With<QorPerspectiveRenderingData>();
        map.PlanetIconController = ring.With<QorPlanetIconController>();
        // Reads map.PlanetIconController, so that must be set first; the link in the other
        // direction follows below.
        map.PlanetWorldBossController = ring.With<QorPlanetWorldBossController>(guardians =>
            (guardians.sManager, guardians.PlanetIconController) = (map, map.PlanetIconController));
        // The controllers lie on Ring, beside this root and not under it, so switching the planets
        // off leaves them on.
        map.PlanetRoot = o.Child("Planets").Off();
        // Sideways the plate is at -268, -186, on an upright screen at -128, -352.
        var (icons, plate) = (map.PlanetIconController, map.PlanetRoot.Child("Plate").At(0, 0, EdgeZ).Both(-268, -186, -128, -352, .86f));
        icons.sManager = map;
        icons.planetWorldBossController = map.PlanetWorldBossController;
        icons.Lens = map.PerspectiveRenderingData;
        icons.PlanetRoot = map.PlanetRoot.Transform;
        plate.Box("ribbon", 0, 0, 352, 70);
        icons.planetText = plate.Text("Name", "", 0, 6, 32, Ink.Title, 290);
        // The scale ends at 32 because that is the size of the text above; change both together.
        icons.planetTextScale = icons.planetText.Object.Grows(new(1, 1, 1), new(32, 32, 1), .6f, TweenMethod.BounceOut);
        icons.Burst = RevealParts.Scraps(map.PlanetRoot.Child("Burst").At(0, 0, EdgeZ), scraps => RevealParts.Bursts(scraps, 60, 40, 620));
        map.PlanetAreaSelectRoot = o.Child("PlanetLand").Off();
        // Helpers needs PlanetAreaSelectRoot, which is therefore made first.
        map.PlanetAreaSelectController = o.Child("Land").With<QorPlanetAreaSelectController>(land =>
            (land.sManager, land.friendBonusInfo) = (map, Helpers(map.PlanetAreaSelectRoot)));
        map.FrontierRankList = PlanetRanks.Add(o, map);
        icons.planetNote = plate.Text("Note", 4000306, 0, 48, 22, Ink.White, 300);
    }

    /// <summary>The helpers' bonus on the planet's honey.</summary>
    static QorFriendBonusInfo Helpers(SceneObject o) =>
        o.Edge("Helpers", AnchorSide.TopLeft).At(0, 0, EdgeZ).Child("Bonus").At(134, -146).With<QorFriendBonusInfo>(bonus =>
        {
            // Everything visible is under Box, so the notice can hide its Root while the
            // component's own object stays on.
            var box = bonus.Root = bonus.Object.Child("Box");
            box.Box("pill", 8, 0, 252, 46);
            box.Touch(252, 50, bonus, nameof(bonus.ClickButton)).Yields();
            box.Pic("ic_honey", -94, 2, 36, 36);
            bonus.rateLabel = box.Text("Ratio", "", -40, 1, 24, Ink.Number, 80);
            bonus.numLabel = box.Text("Count", "", 68, 1, 20, Ink.White, 116);
        });
}
