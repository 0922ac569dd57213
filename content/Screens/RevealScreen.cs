/*
 * Builds, in code, the template that shows a received item, and hands every moving part to the
 * QorNewItemGet component on its root. The template starts with a dark mask; beside it a body
 * holds the headline, the stage, the stars, the name plate and the panel. Each helper takes that
 * component and a parent, makes its objects and stores them in the component's fields for use at
 * run time. Stage has to run before the stars are passed on, since it sets show.stage. The lights
 * share one atlas and the scraps of felt share one material.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Hud;

namespace Vantoria.Content.Screens;

/// <summary>How everything is shown that the player gets: each thing before a rosette, with stars, name and panel around it.</summary>
internal static class RevealScreen
{
    /// <summary>
    /// The star sprites are 50 wide, so a step of 54 leaves 4 units between neighbours, and ten of
    /// them span 9 * 54 = 486 from first centre to last.
    /// </summary>
    const int Stars = 10, StarStep = 54, NewText = 2005250, Gift = 2570001;

    /// <summary>From the dark behind everything to the words in front of the toys, which are thick.</summary>
    const float MaskZ = 40, LightZ = 30, HeadZ = 15, ToyZ = -130, StarZ = -300, WordZ = -320;

    /// <summary>The felt that flies about, in design units.</summary>
    const float Scrap = 17;

    /// <summary>
    /// Static initializers run from top to bottom, so this and the material below must stay above
    /// Template, whose building uses both.
    /// </summary>
    static readonly Atlas art = new() { Name = RevealArt.Name };

    /// <summary>
    /// Made at the first use of its Value, when the first emitter is built, and then kept for the
    /// later ones.
    /// </summary>
    static readonly Lazy<Material> scrap = new(() =>
    {
        var picture = LoftArt.Scrap().ToPicture().ToTexture();
        picture.Name = "scrap";
        return new(Shader.Find("Effect/Blend")!) { Name = picture.Name, MainTexture = picture };
    });

    /// <summary>
    /// Initialized once, so whoever reads it gets the same template; SamplerWall hands it on for
    /// its rewards.
    /// </summary>
    public static Template Template { get; } = BattleWindows.Piece("P_NewItemGet", o =>
    {
        var show = o.With<QorNewItemGet>();
        // The mask hangs on the root and not on the body, so it stays in place when the body
        // slides away.
        var mask = o.Pic("white", 0, 0, 3000, 3000, -20, "Mask").Object.At(0, 0, MaskZ);
        (show.MaskObject, show.MaskSprite) = (mask, mask.Get<Sprite>()!);
        // The colour starts with alpha 0, where the fade below begins, so no dark shows before the
        // fade runs.
        show.MaskSprite.Color = Kit.Rgb(0x170B33) with { A = 0 };
        mask.Touch(1, 1, show, nameof(show.TapMaskScreen));
        show.MaskObjectTween = mask.Fades(0, .88f, .3f);

        var body = o.Child("Body");
        // Takes the whole body 1500 units to the left at the end. Whatever has to leave with it
        // must hang below body.
        show.endMoveTweener = body.Slides(Vector3.Zero, new(-1500, 0, 0), .45f, TweenMethod.EaseIn);
        Headline(show, body);
        // Both takes the place for a lying screen first, then the one for an upright screen: here
        // y 30 and y 190.
        Stage(show, body.Child("Stage").Both(0, 30, 0, 190));
        show.stars = StarsOf(body.Child("Stars").At(0, 0, StarZ).Both(0, -188, 0, -96));
        // The stage and the show work on the same RevealStars. This line needs show.stage, which
        // the call of Stage above has set.
        show.stage.Stars = show.stars;
        Plate(show, body.Child("PlatePlace").At(0, 0, WordZ).Both(0, -254, 0, -176));
        // On a lying screen the panel stands to the right of the toy, on an upright one below the
        // name plate.
        Panel(show, body.Child("PanelPlace").At(0, 0, WordZ).Both(318, 116, 0, -262));

        (show.skillPreviewH, show.skillPreviewV) = (SkillShowWindow.OfNewcomer, SkillShowWindow.OfNewcomer);
        (show.headlineSound, show.arrivalSound, show.panelSound) = ("P_SE_Whoosh_1", "P_SE_Bounce_Felt_1", "P_SE_Window_Open");
        // Gives the names P_SE_Gift_1 to P_SE_Gift_5, in that order.
        show.rankSounds = [.. Enumerable.Range(1, 5).Select(i => "P_SE_Gift_" + i)];
        (show.soundEndAssetPath, show.soundEndVolume) = ("P_SE_Whoosh_2", .8f);
    });

    static void Headline(QorNewItemGet show, SceneObject body)
    {
        const float lying = 262, upright = 432;
        var ribbon = body.Child("Headline").At(0, lying, HeadZ);
        ribbon.Box("ribbon", 0, 0, 460, 74);
        show.messageLabel = ribbon.Text("Text", "", 0, 6, 34, Ink.Title, 330);
        // The tween gets empty ends here, because they depend on how the screen is turned; the
        // adjustment below holds a pair for each way.
        show.headline = ribbon.Slides(default, default, .35f);
        ribbon.With<QorNewItemGetScreenAdjustment>(way =>
        {
            // These ends are whole positions, so each repeats HeadZ; without it the ribbon would
            // slide at depth 0. Lying, it comes from x -1100 at height 262, upright from -700 at
            // 432.
            way.tween = show.headline;
            (way.hFrom, way.hTo) = (new(-1100, lying, HeadZ), new(0, lying, HeadZ));
            (way.vFrom, way.vTo) = (new(-700, upright, HeadZ), new(0, upright, HeadZ));
        });
    }

    static void Stage(QorNewItemGet show, SceneObject place)
    {
        // Thrown to the left, it comes back and bounces off the place from which the panel has its room.
        var aside = place.Child("Aside");
        // Moves Aside, and with it the lights, the toy, the box, the badge and the gift. The place
        // above it keeps the offset for the screen's direction, so the two do not overwrite each
        // other.
        show.iconMoveObject = aside.With<QorUpgradePerformIconMove>(move =>
            (move.toPosition, move.force, move.attenuation, move.boundAttenuation, move.fastThrowFlag, move.onlyLying) = (-150, -26, 1.6f, 9, true, true));
        show.stage = aside.With<RevealStage>(stage =>
        {
            stage.Rosettes = RevealArt.Rosettes;
            stage.Rays = aside.Light("rays", 1150, LightZ, 1);
            stage.Rays.Color = new(1, .82f, .5f);
            // Starts with the first rosette of the list. The three lights step forward by 5 units
            // each, at 30, 25 and 20, while their depths rise from 1 to 3.
            stage.Rosette = aside.Light(RevealArt.Rosettes[0], 450, LightZ - 5, 2);
            stage.Shine = aside.Light("halo", 400, LightZ - 10, 3);
            stage.Shine.Color = new(1, .92f, .78f, .5f);
            // Toy and icon both hang below this one transform, so moving or scaling it treats a
            // thing alike, whichever of the two shows it.
            stage.Body = aside.Child("Thing").At(0, 0, ToyZ).Transform;
            stage.Toy = stage.Body.Object.Child("Toy").With<ThingToy>(toy => (toy.FigureSize, toy.ThingSize) = (138, 215));
            stage.Icon = stage.Body.Object.Pic("", 0, 0, 190, 190, name: "Icon");
            stage.Box = Box(aside.Child("BoxPlace").At(0, -70, ToyZ));
            // Lies at -130 + 60 = -70, so the 18 to 24 scraps burst out from behind the toy.
            stage.Burst = Scraps(aside.Child("Burst").At(0, 0, ToyZ + 60), p =>
            {
                (p.Shape, p.Radius, p.StartSpeed, p.Drag) = (EmitShape.Sphere, 60, MinMax.Between(260, 620), 1.2f);
                (p.Duration, p.StartLifetime, p.Bursts) = (.5f, MinMax.Between(.6f, 1.2f), [new() { Min = 18, Max = 24 }]);
            });
            // Hangs on the place and not on Aside, so it does not follow the throw. The quarter
            // turn points the box emitter downwards; 60 scraps a second for 1.6 seconds make about
            // 96, below the maximum of 200.
            stage.Rain = Scraps(place.Child("Rain").At(0, 420, ToyZ - 150).Turned(90, 0, 0), p =>
            {
                (p.Shape, p.Box, p.StartSpeed, p.Drag) = (EmitShape.Box, new(1000, 60, 1), MinMax.Between(180, 340), .3f);
                (p.Duration, p.Rate, p.StartLifetime) = (1.6f, 60, 3.2f);
            });
        });

        // The outer object holds the position and the inner one the tilt and the growth.
        var badge = aside.Child("BadgePlace").At(142, 142, WordZ).Child("Badge").Turned(0, 0, -9);
        badge.Box("badge_new", 0, 0, 118, 54);
        badge.Text("Text", NewText, 0, 2, 28, Ink.White, 96).Says(NewText);
        show.newSpriteTweener = badge.Grows(new(.001f), Vector3.One, .3f, TweenMethod.BounceOut);

        var gift = aside.Child("Gift");
        // The slide moves the outer object while the swing below turns the inner one, so both can
        // run at once. The gift ends at z -260, in front of the toy at -130.
        show.doubleUpIconTweener = gift.Slides(new(700, 260, ToyZ - 130), new(0, -20, ToyZ - 130), .42f, TweenMethod.EaseIn);
        var toy = gift.Child("Toy");
        // Something in it wants to get out.
        toy.Swings(7, .09f);
        show.doubleUpToy = toy.With<ThingToy>(toy => toy.ThingSize = 110);
        (show.doubleUpGift, show.doubleUpSound) = (Gift, "P_SE_LevelUp");
        // Bursts 10 units in front of the spot where the gift's slide ends.
        show.doubleUpBurst = Scraps(aside.Child("GiftBurst").At(0, -20, ToyZ - 140), p =>
        {
            (p.Shape, p.Radius, p.StartSpeed, p.Drag) = (EmitShape.Sphere, 30, MinMax.Between(200, 520), 1.4f);
            (p.Duration, p.StartLifetime, p.Bursts) = (.5f, MinMax.Between(.5f, 1), [new() { Min = 24, Max = 30 }]);
        });
    }

    static TreasureBox Box(SceneObject place)
    {
        const float size = 96;
        // The box starts switched off; its looks are all built below it beforehand, one for each
        // kind of chest.
        return place.Child("Box").Off().With<TreasureBox>(box =>
        {
            // A little from above, so that one looks into it.
            box.Looks = [.. Enumerable.Range(0, Chests.Count).Select(i => box.Object.Child("Look" + i).Turned(-16, 180, 0).Scaled(size, size, size))];
            // Walks the looks in their order, so Lids[i] belongs to Looks[i]. Looks must be filled
            // first.
            box.Lids = [.. box.Looks.Select((look, i) => Chests.AddTo(look, i).Transform)];
            (box.LandSound, box.OpenSound) = ("P_SE_Bounce_Wood_1", "P_SE_Chest");
        });
    }

    static RevealStars StarsOf(SceneObject o) => o.With<RevealStars>(stars =>
    {
        stars.starDistance = StarStep;
        // All the stars are made at the same spot; starDistance, set above, carries the step for
        // spreading them.
        stars.StarSprite = [.. Enumerable.Range(0, Stars).Select(i => o.Piece("ic_itemget_star", 0, 0, 50, 50, 6, "Star" + i))];
        stars.Rings = [.. Enumerable.Range(0, Stars).Select(i => o.Light("ring", 62, 0, 4, "Ring" + i))];
        // There are five sounds for ten stars, so the two indexes do not run in step.
        stars.Sounds = [.. Enumerable.Range(1, 5).Select(i => "P_SE_Star_" + i)];
        // Only the single stars and rings are switched off; their parent stays on, and RevealStars
        // with it.
        foreach (var part in stars.StarSprite.Concat(stars.Rings))
            part.Object.Off();
    });

    static void Plate(QorNewItemGet show, SceneObject place)
    {
        const float w = 440;
        var plate = place.Child("Plate");
        plate.Box("slot", 0, 0, w, 84);
        // The name is 440 - 150 = 290 wide and starts at -145, which leaves 9 units beside the
        // element icon, whose right edge is at -154.
        show.itemNameLabel = plate.Text("Name", "", 0, 13, 36, Ink.Body, w - 150);
        show.kindLabel = plate.Text("Kind", "", 0, -20, 20, Ink.Soft, w - 150);
        show.itemClearanceLabel = plate.Text("Count", "", w / 2 - 14, 0, 32, Ink.Number, 70, pivot: Pivot.Right);
        // Has to exist before the next line, which takes the sprite's atlas for both atlas fields.
        show.zIcon = plate.Piece("zicon_m_00", 44 - w / 2, 0, 44, 44, 4, "Element");
        (show.atlas01, show.atlas02) = (show.zIcon.Atlas, show.zIcon.Atlas);
        var plus = plate.Child("Plus").At(w / 2 - 44, 12);
        show.oldLevelLabel = plus.Text("Before", "", 0, 0, 32, Ink.Soft, 70);
        // Stands on the same spot as the old level, and unfolds there from almost no height.
        var now = plus.Child("Now");
        show.newLevelLabel = now.Text("Text", "", 0, 0, 36, Ink.Number, 80);
        show.newPercentLabel = now.Text("Percent", "", 0, -31, 20, Ink.Number, 80);
        // Like a flap.
        show.tweenNewLevelLabel = now.Grows(new(1, .001f, 1), Vector3.One, .35f, TweenMethod.BounceOut);
        // The tween sits on the plate and not on its place, whose position changes with the
        // screen's direction.
        show.plate = plate.PopIn(.25f);
    }

    static void Panel(QorNewItemGet show, SceneObject place)
    {
        // Half the width is 180, so left is -154. Lines of 360 - 52 = 308 then end at 154, with a
        // margin of 26 on either side.
        const float w = 360, left = 26 - w / 2;
        (show.paperRim, show.lineHeight) = (36, 36);
        var panel = place.Child("Panel");
        // With its pivot at the top the paper hangs from the panel's origin and grows downwards.
        // Its 180 units are a rim of 36 and four lines of 36.
        var paper = panel.Box("paper", 0, 0, w, 180, -10);
        (paper.Pivot, show.paper) = (Pivot.Top, paper);
        // Reads lineHeight, so that must be set before. The four lines lie at -36, -72, -108 and
        // -144.
        show.infoLabels = [.. Enumerable.Range(0, 4).Select(i => panel.Text("Fact" + i, "", left, -i * show.lineHeight - 36, 24, width: w - 52, pivot: Pivot.Left))];
        show.cIcon = panel.Child("Carrier").At(w / 2 - 30, 6, -10).Portrait(60);
        show.priceObject = panel.Child("Price").At(left, 0);
        // The coin is 26 wide with its centre at 13, so it begins flush with the lines; the number
        // follows 8 units after it.
        show.priceObject.Pic("ic_coin", 13, 0, 26, 26);
        show.labelSellCoin = show.priceObject.Text("Count", "", 34, 0, 21, Ink.Soft, 120, pivot: Pivot.Left);
        show.panel = panel.PopIn(.25f);
    }

    /// <summary>Felt that flies about, in a space whose unit is a design unit.</summary>
    static ParticleSystem Scraps(SceneObject o, Action<ParticleSystem> set)
    {
        // The common values come first and the caller's after them, so set can replace any of
        // them, as the rain does with Rate. Nothing plays by itself: whoever holds the system has
        // to start it.
        var scraps = o.With<ParticleSystem>(p =>
        {
            (p.PlayAtStart, p.Loop, p.Rate, p.Scale, p.Maximum) = (false, false, 0, ParticleScale.All, 200);
            (p.StartSize, p.StartRotation, p.Spin) = (MinMax.Between(Scrap * .7f, Scrap * 1.4f), MinMax.Between(0, 360), MinMax.Between(-320, 320));
            (p.StartColor, p.StartColor2) = (Kit.Rgb(0xFFC94A), Kit.Rgb(0xF0608A));
            set(p);
        });
        // The material is shared, so a change to it shows in each emitter made here.
        o.Get<ParticleRenderer>()!.SharedMaterial = scrap.Value;
        return scraps;
    }

    /// <summary>
    /// The sprite gets its size through the scale of its object, so anything hung below it would be
    /// enlarged too. Without a name the object is called after its sprite; the star rings pass
    /// names to stay distinct.
    /// </summary>
    static Sprite Light(this SceneObject o, string sprite, float size, float z, int depth, string? name = null) =>
        o.Child(name ?? sprite).At(0, 0, z).Scaled(size, size).With<Sprite>(s => (s.Atlas, s.SpriteName, s.Depth) = (art, sprite, depth));
}
