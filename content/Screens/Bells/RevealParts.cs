/*
 * Makes the parts that a reveal is put together from and writes them into the fields of a
 * RevealShow. Build is the entry: it lays the dark over the screen, then hangs headline, stage,
 * stars and name plate into one body that can slide away as a whole. It returns the stage, the
 * body and the plate, so that a caller can hang more into them. Scraps, Bursts, Flap, Flash and
 * Light are smaller helpers, some of them used by callers too. The glowing sprites share one atlas
 * and the felt scraps one material.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Bells;

/// <summary>Parts of all reveals: the dark background, the headline, the rosette with the item, its stars and its name.</summary>
internal static class RevealParts
{
    /// <summary>From the dark behind everything to the words in front of the toys, which are thick.</summary>
    public const float ToyZ = -130, WordZ = -320;

    /// <summary>Depths: high hats and jumping figures pass behind the headline.</summary>
    const float MaskZ = 40, LightZ = 30, HeadZ = WordZ, StarZ = -300;

    /// <summary>
    /// Ten stars of 50 at a step of 54 make a row 536 wide.
    /// </summary>
    const int Stars = 10, StarStep = 54, GoOnText = 2095212;

    /// <summary>The felt that flies about, in design units.</summary>
    const float Scrap = 17;

    /// <summary>
    /// Shared by the sprites that Light makes.
    /// </summary>
    static readonly Atlas art = new() { Name = RevealArt.Name };

    /// <summary>
    /// Made when the first scraps ask for it, and then used by all of them as a shared material. A
    /// change to it shows in every particle system that Scraps has made.
    /// </summary>
    static readonly Lazy<Material> scrap = new(() =>
    {
        var picture = LoftArt.Scrap().ToPicture().ToTexture();
        picture.Name = "scrap";
        return new(Shader.Find("Effect/Blend")!) { Name = picture.Name, MainTexture = picture };
    });

    /// <returns>The part that moves aside together with the item, and the one that leaves at the end.</returns>
    public static (SceneObject Stage, SceneObject Body, SceneObject Plate) Build(SceneObject o, RevealShow show)
    {
        var mask = o.Pic("white", 0, 0, 3000, 3000, -20, "Mask").Object.At(0, 0, MaskZ);
        // Without a collider the dark could not be tapped, and the screen hangs its tap method on
        // this very object.
        mask.With<BoxCollider>();
        (show.MaskObject, show.MaskSprite) = (mask, mask.Get<Sprite>()!);
        // Starts with the tint but fully clear, which matches the 0 from which the fade below
        // begins.
        show.MaskSprite.Color = Kit.Rgb(0x170B33) with { A = 0 };
        show.MaskObjectTween = mask.Fades(0, .92f, .3f);

        // Beside the name, or at the lower edge of a screen that stands.
        show.goOnHint = o.GoOnHint().At(0, 0, WordZ).Both(352, -270, 0, -510);

        var body = o.Child("Body");
        // Headline, stage, stars and plate leave together, 1500 to the left. The dark and the hint
        // hang on the outer object and stay where they are.
        show.endMoveTweener = body.Slides(Vector3.Zero, new(-1500, 0, 0), QorNewItemGet.LeaveTime, TweenMethod.EaseIn);
        Headline(show, body);
        var stage = Stage(show, body.Child("Stage").Both(0, 30, 0, 165, 1.1f));
        // Stage has to run before this, since it sets show.stage. The stage and the show hold the
        // same row of stars.
        show.stage.Stars = show.stars = StarRow(body.Child("Stars").At(0, 0, StarZ).Both(0, -188, 0, -124));
        (show.headlineSound, show.arrivalSound, show.panelSound) = ("P_SE_Whoosh_1", "P_SE_Bounce_Felt_1", "P_SE_Window_Open");
        (show.soundEndAssetPath, show.soundEndVolume) = ("P_SE_Whoosh_2", .8f);
        return (stage, body, Plate(show, body.Child("PlatePlace").At(0, 0, WordZ).Both(0, -254, 0, -206)));
    }

    /// <summary>Says that a tap is waited for.</summary>
    public static SceneObject GoOnHint(this SceneObject o) => o.Child("GoOn", hint =>
    {
        hint.Box("pill", 0, 0, 200, 40).Alpha = .6f;
        hint.Text("Text", GoOnText, 0, 1, 20, Ink.White, 180).Says(GoOnText);
    }).Off();

    /// <summary>Scraps of felt, in a space whose unit is a design unit.</summary>
    public static ParticleSystem Scraps(SceneObject o, Action<ParticleSystem> set)
    {
        // With no start of its own, no loop and a rate of 0, the system throws nothing until the
        // caller gives it a burst or a rate. The caller's part runs last, so it can override what
        // is set here. Sizes run from 11.9 to 23.8.
        var scraps = o.With<ParticleSystem>(p =>
        {
            p.PlayAtStart = false;
            p.Loop = false;
            p.Rate = 0;
            p.Scale = ParticleScale.All;
            // Enough for the rain, which makes 60 a second for 1.6 seconds, about 96 scraps.
            p.Maximum = 200;
            (p.StartSize, p.StartRotation, p.Spin) = (MinMax.Between(Scrap * .7f, Scrap * 1.4f), MinMax.Between(0, 360), MinMax.Between(-320, 320));
            (p.StartColor, p.StartColor2) = (Kit.Rgb(0xFFC94A), Kit.Rgb(0xF0608A));
            set(p);
        });
        o.Get<ParticleRenderer>()!.SharedMaterial = scrap.Value;
        return scraps;
    }

    /// <summary>A burst to all sides.</summary>
    public static void Bursts(ParticleSystem p, float radius, int count, float speed)
    {
        p.Shape = EmitShape.Sphere;
        p.Radius = radius;
        // Scraps start at 40 to 100 percent of the speed, so 620 gives 248 to 620. The count
        // varies upwards by a quarter in whole numbers: 18 gives 18 to 22.
        p.StartSpeed = MinMax.Between(speed * .4f, speed);
        p.Drag = 1.3f;
        (p.Duration, p.StartLifetime, p.Bursts) = (.5f, MinMax.Between(.5f, 1.1f), [new() { Min = count, Max = count + count / 4 }]);
    }

    static void Headline(RevealShow show, SceneObject body)
    {
        const float lying = 262, upright = 470;
        var ribbon = body.Child("Headline").At(0, lying, HeadZ);
        ribbon.Box("ribbon", 0, 0, 460, 74);
        show.messageLabel = ribbon.Text("Text", "", 0, 6, 34, Ink.Title, 330);
        // The slide gets no ends here. They stand in the adjustment below, one pair for each way
        // of holding the screen. Their z repeats HeadZ because a slide sets the whole position;
        // with 0 the ribbon would fall behind the toys.
        show.headline = ribbon.Slides(default, default, .35f);
        ribbon.With<QorNewItemGetScreenAdjustment>(way =>
        {
            way.tween = show.headline;
            (way.hFrom, way.hTo) = (new(-1100, lying, HeadZ), new(0, lying, HeadZ));
            (way.vFrom, way.vTo) = (new(-700, upright, HeadZ), new(0, upright, HeadZ));
        });
    }

    /// <summary>
    /// Place holds the position for each aspect, and aside within it is what moves. What hangs on
    /// aside goes along with the item; the rain hangs on place and stays.
    /// </summary>
    static SceneObject Stage(RevealShow show, SceneObject place)
    {
        // Thrown to the left, it comes back and bounces off the place from which the panel has its room.
        var aside = place.Child("Aside");
        show.iconMoveObject = aside.With<QorUpgradePerformIconMove>(move =>
        {
            move.toPosition = -150;
            move.force = -26;
            move.attenuation = 1.6f;
            move.boundAttenuation = 9;
            move.fastThrowFlag = true;
            move.onlyLying = true;
        });
        show.stage = aside.With<RevealStage>(stage =>
        {
            stage.Rosettes = RevealArt.Rosettes;
            // Rays, rosette and shine lie at 30, 25 and 20 with rising depths, so each covers the
            // one before while all stay in front of the dark at 40.
            stage.Rays = aside.Light("rays", 1150, LightZ, 1);
            stage.Rays.Color = new(1, .82f, .5f);
            stage.Rosette = aside.Light(RevealArt.Rosettes[0], 450, LightZ - 5, 2);
            stage.Shine = aside.Light("halo", 400, LightZ - 10, 3);
            stage.Shine.Color = new(1, .92f, .78f, .5f);
            // Toy and icon both hang on this, so it comes before them, and whatever moves it moves
            // either one.
            stage.Body = aside.Child("Thing").At(0, 0, ToyZ).Transform;
            stage.Toy = stage.Body.Object.Child("Toy").With<ThingToy>(toy => (toy.FigureSize, toy.ThingSize) = (138, 215));
            stage.Icon = stage.Body.Object.Pic("", 0, 0, 190, 190, name: "Icon");
            stage.Box = Box(aside.Child("BoxPlace").At(0, -70, ToyZ));
            // At -70 the burst comes from behind the toy at -130, while the rain at -280 falls in
            // front of it.
            stage.Burst = Scraps(aside.Child("Burst").At(0, 0, ToyZ + 60), p => Bursts(p, 60, 18, 620));
            // Turned by 90 degrees about x, the box throws its scraps down the screen instead of
            // into it, from a strip 1000 wide and 420 above the middle.
            stage.Rain = Scraps(place.Child("Rain").At(0, 420, ToyZ - 150).Turned(90, 0, 0), p =>
            {
                p.Shape = EmitShape.Box;
                p.Box = new(1000, 60, 1);
                p.StartSpeed = MinMax.Between(180, 340);
                p.Drag = .3f;
                (p.Duration, p.Rate, p.StartLifetime) = (1.6f, 60, 3.2f);
            });
        });
        return aside;
    }

    static TreasureBox Box(SceneObject place)
    {
        const float size = 96;
        // Off from the start, and in a place of its own that keeps the position.
        return place.Child("Box").Off().With<TreasureBox>(box =>
        {
            // A little from above, so that one looks into it.
            box.Looks = [.. Enumerable.Range(0, Chests.Count).Select(i => box.Object.Child("Look" + i).Turned(-16, 180, 0).Scaled(size, size, size))];
            // Reads the looks set just above, so the order matters. Look and lid of one chest have
            // the same index.
            box.Lids = [.. box.Looks.Select((look, i) => Chests.AddTo(look, i).Transform)];
            (box.LandSound, box.OpenSound) = ("P_SE_Bounce_Wood_1", "P_SE_Chest");
        });
    }

    static RevealStars StarRow(SceneObject o) => o.With<RevealStars>(stars =>
    {
        stars.starDistance = StarStep;
        stars.StarSprite = [.. Enumerable.Range(0, Stars).Select(i => o.Piece("ic_itemget_star", 0, 0, 50, 50, 6, "Star" + i))];
        stars.Rings = [.. Enumerable.Range(0, Stars).Select(i => o.Light("ring", 62, 0, 4, "Ring" + i))];
        // Stars, rings and flashes are three arrays with the same index.
        stars.Rank8StarFlash = [.. stars.StarSprite.Select(Flash)];
        stars.Sounds = [.. Enumerable.Range(1, 5).Select(i => "P_SE_Star_" + i)];
        // A flash is a child of its star and vanishes with it. The rings hang beside the stars and
        // must be turned off themselves.
        foreach (var part in stars.StarSprite.Concat(stars.Rings))
            part.Object.Off();
    });

    /// <summary>Moves with its star, whose scale is its size.</summary>
    public static QorRank8StarFlash Flash(Sprite star)
    {
        var o = star.Object.Child("Flash");
        return o.With<QorRank8StarFlash>(flash =>
        {
            flash.FlashImage = Light(RevealArt.Flashes[0], 7);
            flash.FlashImageName = RevealArt.Flashes;
            flash.FadeImage = Light("halo", 8);
            flash.dispFadeImageOnInfo.planeeEndAlpha = .6f;
            flash.dispFadeImageOnInfo.planeAlphaTime = .2f;
            flash.dispFadeImageOffInfo.planeAlphaTime = .4f;
        });

        // Size 1 means as large as the star, because the parent's scale counts. It lies just in
        // front, with depths above the star's 6.
        Sprite Light(string sprite, int depth) => o.Light(sprite, 1, -1, depth);
    }

    static SceneObject Plate(RevealShow show, SceneObject place)
    {
        const float w = 440;
        var plate = place.Child("Plate");
        plate.Box("slot", 0, 0, w, 84);
        // The width of 290 leaves 75 free at either end, where a caller can put an icon or a
        // number.
        show.itemNameLabel = plate.Text("Name", "", 0, 13, 36, Ink.Body, w - 150);
        show.kindLabel = plate.Text("Kind", "", 0, -20, 20, Ink.Soft, w - 150);
        show.plate = plate.PopIn(.25f);
        return plate;
    }

    /// <summary>A number on the plate that turns over like a flap.</summary>
    public static (Label Before, Label Now, ScaleTween Turns) Flap(SceneObject plate)
    {
        var place = plate.Child("Plus").At(176, 12);
        // The new number has an object of its own, so the tween can squash it to a height of .001
        // while the old one keeps its shape.
        var now = place.Child("Now");
        return (place.Text("Before", "", 0, 0, 32, Ink.Soft, 70), now.Text("Text", "", 0, 0, 36, Ink.Number, 80),
            now.Grows(new(1, .001f, 1), Vector3.One, .35f, TweenMethod.BounceOut));
    }

    /// <summary>
    /// The sprite has no size of its own here; the scale makes it as large as asked. Without a name
    /// the object is called after its sprite, so repeated lights such as the rings pass a numbered
    /// one.
    /// </summary>
    public static Sprite Light(this SceneObject o, string sprite, float size, float z, int depth, string? name = null) =>
        o.Child(name ?? sprite).At(0, 0, z).Scaled(size, size).With<Sprite>(s => (s.Atlas, s.SpriteName, s.Depth) = (art, sprite, depth));
}
