/*
 * Builds the template of a planet: a night sheet, the land with its sign, an icon for each stage,
 * and a guide in the corner of the screen. Planet is the entry and reuses Ground, Sign, Stage and
 * CampAt of the isles, but here the icons hear their own taps and show words instead of numbers.
 * Points of isle.Way belong to planet.Stages by index, and the last guardian takes the last point.
 * The heights and widths of the words also go to CampAt, so that the party hides none of them.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Managers;
using Vantoria.Content.World;

namespace Vantoria.Content.Screens.Map;

// The land of a planet lies in the night, with its stages and a guide.
internal static partial class IsleMap
{
    const float NightSize = 2300;

    /// <summary>The time until the honey chamber closes is below its words.</summary>
    const float TimeLeftOver = -102;

    /// <summary>Beside the honey chamber.</summary>
    static readonly Vector2 sleepersPlace = new(-74, 30);

    /// <summary>On a planet it is a little higher than on an isle.</summary>
    static readonly Vector2 partyMiddle = PartyMiddle + new Vector2(6, 13);

    /// <summary>Text about the rule of each kind of stage.</summary>
    static readonly Dictionary<FrontierBattleType, int> kinds = new()
    {
        [FrontierBattleType.Puzzle] = 2002459, [FrontierBattleType.Power] = 2002460, [FrontierBattleType.Technic] = 2002461,
        [FrontierBattleType.Boss] = 2002512, [FrontierBattleType.Bonus] = 2002478,
    };

    public static Template Planet(PlanetDef planet, string name, MapIsle isle, Texture painting, Texture night, Atlas marks, Atlas guide) =>
        Author.Template(name, o =>
        {
            var land = o.With<QorFrontierStageIconBase>();
            // On the root and not on the land, so that it keeps its size when the screen is turned
            // and the land shrinks.
            Sheet(o, "Night", night).At(0, 0, SkyZ).Scaled(NightSize, NightSize);
            var ground = o.Child("Land").With<QorScreenRotationStretch>(fit =>
                (fit.scaleStretch, fit.scaleH, fit.scaleV) = (true, new(Sideways, Sideways, 1), new(Upright, Upright, 1))).Object;
            Ground(ground, painting);
            Sign(ground, marks, planet.Spot.Name, StageRows.NameTexts + planet.Id, 312);
            land.ModelRoot = ground.Child("Party").Transform;
            // Needs a Bonus stage on the planet: without one the index is -1 and the lookup
            // throws.
            var chamber = isle.Way[Array.FindIndex(planet.Stages, stage => stage.Kind == FrontierBattleType.Bonus)];
            (Vector2, float, float)[] words =
                [.. planet.Stages.Select((stage, i) => (isle.Way[i], (float)WordsOver(stage), HalfOfWords(stage.Kind))), (chamber, TimeLeftOver, 30)];
            land.Stages = [.. planet.Stages.Select((stage, i) =>
            {
                var icon = ground.Child("StageIcon" + stage.Stage.Id).At(0, 0, StageZ).OnIsle(isle.Way[i] * Size).With<QorFrontierStageIcon>();
                Stage(icon.Object, icon, stage.Stage, marks, icon, "", nameof(icon.TapFrontierStageIcon));
                icon.Kind = stage.Kind;
                var isChamber = stage.Kind == FrontierBattleType.Bonus;
                icon.StageNumber = icon.Object.Text("Kind", kinds[stage.Kind], 0, WordsOver(stage), 22, Ink.White, isChamber ? 240 : 170);
                // Upright the land is small, and words are read with more effort than numbers.
                icon.StageNumber.Object.With<QorScreenRotationStretch>(fit =>
                {
                    fit.scaleStretch = true;
                    fit.scaleH = new(22, 22, 1);
                    // On the land this is 31 * 0.6 = 18.6, close to 22 * 0.87 = 19.1 sideways.
                    // CampAt reckons with letters 1.4 times as large upright, so both numbers
                    // belong together.
                    fit.scaleV = new(31, 31, 1);
                });
                if (isChamber)
                    icon.TimeLeft = icon.Object.Text("Left", "", 0, TimeLeftOver, 22, Ink.Number, 120);
                // Made before the sleeper, which takes the same burst.
                icon.Burst = RevealParts.Scraps(icon.Object.Child("Burst").At(0, 0, -40), scraps => RevealParts.Bursts(scraps, 20, 26, 330));
                if (isChamber)
                    icon.Sleeper = Sleeper(icon.Object.Child("Sleeper").At(sleepersPlace.X, sleepersPlace.Y, -8), guide, icon.Burst);
                // CampAt gives the middle of the party, but a stand point is where it stands, so
                // the difference is taken off.
                var camp = CampAt(isle, i, words, (chamber, sleepersPlace)) - partyMiddle;
                icon.StandPoint = icon.Object.Child("StandPoint").At(camp.X, camp.Y);
                return icon;
            })];
            if (planet.Guardian is { } last && Planets.PlaceOf(planet) == Planets.Ring.Length)
                land.Guardian = LastGuardian(ground, isle, planet, last, marks);
            // Fixed to the edge of the screen, outside the land, so it is neither moved nor scaled
            // with it.
            land.Guide = Guide(o.Edge("GuideEdge", AnchorSide.BottomLeft).At(0, 0, -540), guide);
            o.SetLayerTree((int)Layer.UI2D);
        });

    /// <summary>Those of the honey chamber are below it, because its sleeper sits beside it: over it the party would hide them.</summary>
    static int WordsOver(PlanetStageDef stage) => stage.Kind == FrontierBattleType.Bonus ? -72 : stage.Stage.Boss != null ? 62 : 52;

    /// <summary>Of the longest in all languages.</summary>
    static float HalfOfWords(FrontierBattleType kind) => kind switch
    {
        FrontierBattleType.Boss => 26,
        FrontierBattleType.Technic or FrontierBattleType.Bonus => 57,
        _ => 38,
    };

    /// <summary>
    /// Called only for a planet that has a guardian and whose place equals the length of the ring.
    /// Its icon lies on the last point of the way, so the way needs one point more than there are
    /// stages, or it would cover the last of them.
    /// </summary>
    static LastGuardianIcon LastGuardian(SceneObject ground, MapIsle isle, PlanetDef planet, StageDef stage, Atlas marks)
    {
        var icon = ground.Child("Guardian").At(0, 0, StageZ).OnIsle(isle.Way[^1] * Size).With<LastGuardianIcon>();
        Stage(icon.Object, icon, stage, marks, icon, "", nameof(icon.TapGuardian));
        (icon.PlanetId, icon.StageBefore) = (planet.Id, planet.LastBeforeGuardian.Id);
        icon.StageNumber = icon.Object.Text("Kind", kinds[FrontierBattleType.Boss], 0, 62, 22, Ink.White, 170);
        return icon;
    }

    /// <summary>
    /// Only the body hops: the snores hang on the outer object and stay where they are. The hop is
    /// switched off here and waits for something to start it.
    /// </summary>
    static ChamberSleeper Sleeper(SceneObject o, Atlas art, ParticleSystem burst) => o.With<ChamberSleeper>(sleeper =>
    {
        var body = o.Child("Body");
        sleeper.Picture = body.Mark(art, "sleeper", 0, 0, 84, 84);
        sleeper.Hop = body.With<PositionTween>(hop => (hop.From, hop.Method, hop.Enabled) = (new(0, 22, 0), TweenMethod.EaseInOut, false));
        (sleeper.Burst, sleeper.Silhouette) = (burst, Kit.Rgb(0x6A5A78));
        sleeper.Snores = o.Child("Snores").At(26, 36);
        // Each letter is higher, further right and larger: sizes 18, 23 and 28. Periods of 1.3,
        // 1.5 and 1.7 seconds keep them out of step.
        for (var i = 0; i < 3; i++)
        {
            var snore = sleeper.Snores.Text("Snore" + i, "z", 12 * i, 13 * i, 18 + 5 * i, Ink.White).Object;
            Drift(snore, 3, 5, 1.3f + .2f * i, TweenStyle.PingPong);
        }
    });

    /// <summary>
    /// Upright it sits 122 higher than sideways. The picture is a child of its own, so that the hop
    /// doesn't carry the touch area or the balloon along.
    /// </summary>
    static AlienUIManager Guide(SceneObject corner, Atlas art) => corner.Child("Guide").Both(74, 74, 74, 196).With<AlienUIManager>(bee =>
    {
        var o = bee.Object;
        var picture = o.Child("Bee");
        picture.Mark(art, "bee", 0, 0, 120, 120);
        bee.hop = picture.With<PositionTween>(hop =>
        {
            hop.From = new(0, 26, 0);
            hop.Duration = .5f;
            hop.Method = TweenMethod.BounceIn;
            hop.Enabled = false;
        });
        o.Touch(116, 116, bee, nameof(bee.PlayEmotionTrigger));
        // Between the first stages and the presents.
        var balloon = o.Child("Balloon").At(64, 38, -4);
        // The box is 380 wide around 196, so its left edge is at 6, and the balloon grows out of
        // the side next to the bee.
        bee.balloon = balloon.With<ScaleTween>(t =>
        {
            t.From = new(.01f, .01f, 1);
            t.To = Vector3.One;
            t.Duration = .2f;
            t.Enabled = false;
        });
        balloon.Box("paper", 196, 32, 380, 124, -5);
        bee.uiLabel = balloon.Text("Line", "", 196, 57, 21, Ink.Body, 340, 2);
        bee.uiLabel3 = balloon.Text("Gathered", "", 196, 16, 19, Ink.Soft, 340);
        bee.gageObject = balloon.Gauge("Honey", 196, -6, 330, 0xF4A83A, 18);
    });

    /// <summary>
    /// Unlike Ground it sets no size and doesn't follow the rotation; the caller has to scale it.
    /// The mesh is shared, but each sheet gets a material of its own for its texture.
    /// </summary>
    static SceneObject Sheet(SceneObject o, string name, Texture painting) => o.Child(name, sheet =>
    {
        sheet.With<MeshHolder>(holder => holder.SharedMesh = FadeCover.Quad);
        sheet.With<MeshRenderer>(renderer => renderer.SharedMaterial = new Material(Shader.Find("Effect/Blend")!)
        {
            Name = painting.Name,
            MainTexture = painting,
        });
    });
}
