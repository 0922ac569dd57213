/*
 * Builds the kettle and the template of the cooking show around it. Kettle is an extension that
 * puts model, steam and two bursts on an object at a given size; the kitchen calls it directly and
 * the show's template calls it with a larger one. The template hands its objects, tweens and sound
 * names to a QorMixedMovie, and this class plays nothing by itself. Kettles share one steam
 * material, made on first use.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Kitchen;

/// <summary>The kettle, as it stands in the kitchen and as it cooks during the show.</summary>
internal static class KettleShow
{
    /// <summary>Ingredients of the longest recipe.</summary>
    const int Most = 12;

    /// <summary>
    /// Smaller is nearer: words lie before the thrown things, and those before the kettle.
    /// </summary>
    const float WordZ = -320, ThingZ = -200, KettleZ = -60;

    const int DoneText = 2095962, GreatText = 2095963;

    /// <summary>
    /// Shared by rays and halo, which take their pictures from it by name.
    /// </summary>
    static readonly Atlas reveal = new() { Name = RevealArt.Name };

    /// <summary>
    /// Lazy, so the texture is drawn once, when the first kettle is built, and each puff of each
    /// kettle uses the same material. A change to it shows on all of them.
    /// </summary>
    static readonly Lazy<Material> steam = new(() =>
    {
        // The circle is white, so that the colour can come from the particles: steam and gold
        // share it.
        var picture = new Canvas(-40, -40, 40, 40, 2).Fill(Shape.Circle(0, 0, 22), 0xFFFFFF, .8f, 14).ToPicture().ToTexture();
        picture.Name = "steam";
        return new(Shader.Find("Effect/Blend")!) { Name = picture.Name, MainTexture = picture };
    });

    /// <summary>Its feet are at the origin.</summary>
    /// <param name="size">Half of its width, in design units.</param>
    public static KitchenKettle Kettle(this SceneObject o, float size, float heat = 0) => o.With<KitchenKettle>(kettle =>
    {
        // A little from above, so that one looks into it.
        var (pot, lid) = Kettles.AddTo(o.Child("Look").Turned(16, 180, 0).Scaled(size, size, size));
        // Pot and lid are kept apart so that the component can move them separately.
        kettle.Pot = pot.Transform;
        kettle.Lid = lid.Transform;
        kettle.RestingHeat = heat;
        kettle.LidSound = "P_SE_Bounce_Brass_1";
        // The model is scaled by size, but the puffs hang on the unscaled object, so the height of
        // the rim has to be multiplied here.
        var above = Kettles.Edge * size;
        kettle.Steam = Puffs("Steam", above + 6, 0xFFF6E8, p =>
        {
            p.Loop = true;
            // A larger kettle steams more: 8.125 puffs a second at size 50, and 13 at size 128.
            p.Rate = 5 + size / 16;
            p.Duration = 2;
            p.StartLifetime = MinMax.Between(1.1f, 1.9f);
            (p.StartSpeed, p.StartSize) = (MinMax.Between(size * .5f, size), MinMax.Between(size * .5f, size * .9f));
        });
        // Overrides the common settings with a single burst; the golden one has about twice as
        // many puffs.
        kettle.Burst = Puffs("Burst", above, 0xFFF6E8, p => Bursts(p, 16));
        kettle.GoldBurst = Puffs("GoldBurst", above, 0xFFC94A, p => Bursts(p, 34));

        // Sets what steam and bursts have in common and then calls set, so that the caller's
        // values win: the steam turns Loop on, and bursts widen Angle from 14 to 32.
        ParticleSystem Puffs(string name, float y, int color, Action<ParticleSystem> set)
        {
            // The cone points along z, and the turn by -90 about x makes it blow upwards. The
            // negative z brings it towards the viewer.
            var puffs = o.Child(name).At(0, y, -size * .4f).Turned(-90, 0, 0).With<ParticleSystem>(p =>
            {
                // Nothing comes out until the component plays it.
                p.PlayAtStart = false;
                p.Loop = false;
                p.Scale = ParticleScale.All;
                // Has to stay above the largest burst, 45 puffs, or some would be dropped.
                p.Maximum = 80;
                p.Shape = EmitShape.Cone;
                p.Radius = size * .45f;
                p.Angle = 14;
                (p.StartRotation, p.Spin, p.Drag) = (MinMax.Between(0, 360), MinMax.Between(-50, 50), .5f);
                (p.StartColor, p.StartColor2) = (Kit.Rgb(color) with { A = .75f }, Kit.Rgb(0xFFFFFF) with { A = .6f });
                // A puff begins at .35 of its size, is full after 30 percent of its life and
                // shrinks to nothing at the end, so it doesn't vanish suddenly.
                p.SizeOverLife = new() { Enabled = true, Curve = Curve.Of((0, .35f), (.3f, 1), (.6f, .95f), (1, 0)), XMultiplier = 1 };
                set(p);
            });
            // Relies on the renderer that comes with the particle system.
            puffs.Object.Get<ParticleRenderer>()!.SharedMaterial = steam.Value;
            return puffs;
        }

        void Bursts(ParticleSystem p, int count)
        {
            // No steady stream, so the burst is all that comes out.
            p.Rate = 0;
            p.Duration = .5f;
            // The division is in whole numbers: 16 gives 16 to 21 puffs, 34 gives 34 to 45.
            p.Bursts = [new() { Min = count, Max = count + count / 3 }];
            p.StartLifetime = MinMax.Between(.7f, 1.5f);
            p.StartSpeed = MinMax.Between(size * 2, size * 6);
            p.StartSize = MinMax.Between(size * .6f, size * 1.5f);
            p.Angle = 32;
            p.Drag = 1.6f;
        }
    });

    /// <summary>
    /// Set once, when the class is first used. Static initializers run from top to bottom, so
    /// reveal and steam must stay above it in case the builder runs at once.
    /// </summary>
    public static Template Template { get; } = BattleWindows.Piece("P_MixMovie", o =>
    {
        const float size = 128;
        var movie = o.With<QorMixedMovie>();
        var ground = o.Pic("white", 0, 0, 3000, 3000, -20, "Ground").Object.At(0, 0, 60);
        ground.With<BoxCollider>();
        ground.Get<Sprite>()!.Color = Kit.Rgb(0x2A1420);
        var dusk = ground.Fades(0, .88f, .3f);
        // Applies the start of the fade now, so that the ground isn't seen at full strength before
        // the tween's first step.
        dusk.Sample(0, false);
        dusk.Enabled = true;

        // The first pair is the place on a lying screen, the second on an upright one. The stage's
        // origin is the floor on which the kettle stands.
        var stage = o.Child("Stage").Both(0, -252, 0, -230);
        movie.Rays = Light("rays", 1300, 1300, new(1, .82f, .5f, .8f));
        movie.Rays.Object.At(0, 330, 40);
        Light("halo", 560, 150, new(1, .55f, .2f, .75f)).Object.At(0, 10, 38);
        var pot = stage.Child("KettlePlace").At(0, 0, KettleZ);
        // The tween sits on the kettle's parent, so it doesn't get in the way of what the kettle
        // does with its own transform.
        movie.Entrance = pot.Grows(new(.001f), Vector3.One, .45f, TweenMethod.BounceOut);
        movie.Kettle = pot.Child("Kettle").Kettle(size);
        movie.Kettle.StartsOpen = true;

        // At the height of the rim, so the places of recipe, ingredients and result below count
        // from there and follow a change of size.
        var mouth = stage.Child("Mouth").At(0, Kettles.Edge * size, ThingZ);
        movie.Recipe = Thrown(mouth.Child("Recipe").At(0, 190), 150);
        // Even numbers go left, odd ones right, and two share a row. Source 0 is at (-190, 40),
        // source 2 at (-250, 100), source 5 at (190, 160). As x repeats after two rows and y after
        // three, the six rows give twelve different places.
        movie.Sources = [.. Enumerable.Range(0, Most).Select(i =>
        {
            var (side, row) = (i % 2 == 0 ? -1 : 1, i / 2);
            return Thrown(mouth.Child("Source" + i).At(side * (190 + row % 2 * 60), 40 + row % 3 * 60), 120);
        })];

        var risen = mouth.Child("Risen");
        // Position and scale are moved by two tweens on the same object, so toy and icon rise and
        // grow together.
        movie.Rising = risen.Slides(new(0, -60, 0), new(0, 132, 0), .6f);
        // Invisibly small but active, because inactive objects load nothing.
        movie.Growing = risen.Grows(new(.001f), Vector3.One, .45f, TweenMethod.BounceOut);
        // Sets the start scale at once instead of leaving it to the tween's first step.
        risen.Transform.LocalScale = movie.Growing.From;
        movie.Result = risen.Child("Toy").With<ThingToy>(toy => (toy.FigureSize, toy.ThingSize) = (125, 200));
        movie.ResultIcon = risen.Pic("", 0, 0, 170, 170, name: "Icon");

        var words = o.Child("Words").At(0, 0, WordZ).Both(0, 250, 0, 340);
        movie.spritesSuccess = Words("Done", DoneText, 44, Ink.White);
        movie.spritesBigSuccess = Words("Great", GreatText, 62, Ink.Number);
        // Lies 60 before the words, so it covers them too when it closes. It is disabled until the
        // show needs it.
        movie.screenTween = o.Pic("white", 0, 0, 3000, 3000, 40, "Curtain").Object.At(0, 0, WordZ - 60).With<ColorTween>(t =>
        {
            t.From = Kit.Rgb(0x2A1420) with { A = 0 };
            t.To = Kit.Rgb(0x2A1420);
            t.Duration = .35f;
            t.Enabled = false;
        });
        // The disabled tween doesn't colour the sprite, so it has to be made transparent here or
        // it would hide the show from the start.
        movie.screenTween.Get<Sprite>()!.Color = Kit.Rgb(0x2A1420) with { A = 0 };

        movie.startSe = "P_SE_Curtain";
        movie.recipeSe = "P_SE_Splash_1";
        movie.sourceSe = "P_SE_Splash_2";
        movie.panelSe = "P_SE_Bounce_Brass_2";
        movie.breathSe = "P_SE_Whoosh_1";
        movie.resultSe = "P_SE_Gift_Ring";
        movie.endFanfareSe = "P_SE_LevelUp";
        movie.cancelSe = "P_SE_Whoosh_2";
        // The second argument of Range is a count: the names end in 1 to 5.
        movie.Bells = [.. Enumerable.Range(1, 5).Select(i => "P_SE_Star_" + i)];

        // The sprite gets its size through the object's scale, w by h.
        Sprite Light(string name, float w, float h, Color color) => stage.Child(name).Scaled(w, h).With<Sprite>(light =>
        {
            light.Atlas = reveal;
            light.SpriteName = name;
            light.Depth = 1;
            light.Color = color;
        });

        // The object starts switched off, so whoever plays the returned tween must switch it on as
        // well.
        ScaleTween Words(string name, int text, float height, Ink ink)
        {
            var place = words.Child(name).Off();
            place.Text("Text", text, 0, 0, height, ink, 560);
            return place.Grows(new(.001f), Vector3.One, .4f, TweenMethod.BounceOut);
        }
    });

    /// <summary>
    /// Toy and icon share one place. With size 150 a figure is 90, a thing 150 and the icon 120;
    /// with 120 they are 72, 120 and 96.
    /// </summary>
    static ThrownIngredient Thrown(SceneObject o, float size) => o.With<ThrownIngredient>(thrown =>
    {
        thrown.Toy = o.Child("Toy").With<ThingToy>(toy => (toy.FigureSize, toy.ThingSize) = (size * .6f, size));
        thrown.Icon = o.Pic("", 0, 0, size * .8f, size * .8f, name: "Icon");
    });
}
