/*
 * Plays a fixed draw of ten on a clock of its own and notes each sound with its time instead of
 * playing it. Begin builds the loft, the words, the cards and the reveal; StartStep then starts
 * Play, which rings the bell, starts one Turn for each card and calls Reveal for the new ones in
 * turn. The routines mostly set targets and start times, and FrameStep works out card angles,
 * bells and camera from them. OpenAll sets isTapped, which ends each wait made with Until, so that
 * running routines hurry to their end.
 */
using System.Collections;
using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Things;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.World;
using static System.MathF;

namespace Vantoria.Content.Preview;

/// <summary>
/// A draw of ten from the pull at the rope to the first reveal, with the waits of the game's own cards and reveal. Nothing here decides
/// anything: it stands in for the classes that will turn the cards.
/// </summary>
internal sealed class DrawTrial : Component
{
    /// <summary>Seconds from the tap to the cards; the answer of the server has come by then.</summary>
    const float CardsAt = .7f;

    /// <summary>
    /// Seconds after CardsAt: card i starts at .2 + .05 * i, so the last of ten starts .65 later.
    /// </summary>
    const float FirstStart = .2f, NextStart = .05f;

    /// <summary>What was drawn, and the worth of its cord.</summary>
    static readonly (string Toy, int Item, int Worth, bool IsNew)[] drawn =
    [
        ("", 2510002, 0, false), ("Felt Fox", 0, 1, true), ("", 2020002, 2, false), ("", 960001, 0, false), ("Moss Mouse", 0, 1, false),
        ("", 1020001, 0, false), ("Bell Owl", 0, 2, true), ("Juniper", 0, 3, true), ("", 2520001, 0, false), ("Quill", 0, 3, false),
    ];

    /// <summary>
    /// In the order of drawn: the same index gives a card's parcel and what it holds.
    /// </summary>
    readonly List<(Parcel Parcel, Sprite Worth, Sprite Face)> cards = [];
    /// <summary>
    /// Angles about the upright axis in degrees. Entries stay after their time is over and go only
    /// when OpenAll clears the list.
    /// </summary>
    readonly List<(Transform Node, float From, float To, float Time, float Power, float Start)> turns = [];
    BellLoft loft = null!;
    PackedToys toys = null!;
    SceneObject words = null!;
    RevealStage reveal = null!;
    Transform dark = null!, wave = null!;
    LoftLights lights = null!;
    bool isUpright, isTapped;
    float began, jubileeAt = -1, shakeAt = -9, shake;

    /// <summary>
    /// Counts from StartStep, not from Begin.
    /// </summary>
    public float Passed => Time.Now - began;

    /// <summary>What was heard so far, and when.</summary>
    public List<(float Time, string Name)> Heard { get; } = [];

    /// <summary>The player's tap while the cards turn: each stops and shows what it has.</summary>
    public void OpenAll()
    {
        isTapped = true;
        // Without this, FrameStep would write the old angles over the 180 set below.
        turns.Clear();
        StartRoutine(Darken(0, .2f));
        foreach (var (parcel, worth, face) in cards)
        {
            // A card still waiting for its delay won't drop by itself any more, because Turn skips
            // that once isTapped is set.
            if (!parcel.IsFalling)
                Drop(parcel);
            parcel.turning!.LocalEuler = new(0, 180, 0);
            (worth.Enabled, face.Enabled) = (false, true);
        }
        Hear("P_SE_Draw_Open_1");
        Hear("P_SE_Gift_3");
    }

    public static DrawTrial Begin(string contentFolder, string outFolder, int width, int height)
    {
        // FrameStep uses loft and reveal without a check, so all of this must be set before the
        // first step. The order counts: AddWords needs the loft's eye, AddCards needs toys and
        // lights, and both ask isUpright for their places.
        var trial = new SceneObject("Draw").Add<DrawTrial>();
        (trial.toys, trial.isUpright) = (new(outFolder), height > width);
        trial.loft = new(trial.Transform, width, height);
        trial.lights = new(Light(LoftArt.Halo()), Light(LoftArt.Ring()), Light(LoftArt.Rays()), Light(LoftArt.Scrap()));
        trial.AddWords(contentFolder, width, height);
        trial.AddCards();
        // Nearer to the eye than the cards at z 0. The view is about 8.6 units high there, so 60
        // leaves ample room at the sides.
        trial.dark = trial.Object.Sheet("Dark", Texture.White, "Effect/Blend").At(0, 0, -1.5f).Scaled(60, 60).Off().Transform;
        trial.wave = trial.Object.Light("Wave", trial.lights.Ring, 1.2f).Off().Transform;
        trial.reveal = new(trial.Transform, trial.lights, trial.isUpright);
        return trial;
    }

    /// <summary>All cameras, from back to front.</summary>
    public Camera[] Cameras => [loft.Eye, words.Transform.Parent!.Object.GetBelow<Camera>()!];

    protected internal override void StartStep()
    {
        began = Time.Now;
        StartRoutine(Play());
    }

    protected internal override void FrameStep()
    {
        // Later entries are written last and win: a card's half turn overrules its long turn,
        // which is over but still in the list.
        foreach (var (node, from, to, time, power, start) in turns)
        {
            var t = Math.Clamp((Time.Now - start) / time, 0, 1);
            // Power 2 slows towards the end: halfway through its time a turn of 3600 has reached
            // 2700. Power 1 is even.
            node.LocalEuler = new(0, from + (to - from) * (1 - Pow(1 - t, power)), 0);
        }
        // Until a companion is revealed the second value stays -1, with which Set leaves the extra
        // ringing out.
        loft.Set(Passed, jubileeAt < 0 ? -1 : Time.Now - jubileeAt);
        var since = Time.Now - shakeAt;
        var tremble = shake * Exp(-9 * since);
        // Counted from the eye's resting place, not from its last one, so shakes can't add up to a
        // drift. After .1 seconds about 41% of the strength is left.
        loft.Eye.Object.At(tremble * .5f * Sin(since * 71), tremble * Sin(since * 57), -BellLoft.Distance + tremble * 2.2f);
        reveal.Step();
    }

    /// <summary>
    /// A new shake replaces the one before; they don't add up.
    /// </summary>
    void Shake(float strength) => (shake, shakeAt) = (strength, Time.Now);

    IEnumerator Play()
    {
        Hear("P_SE_Draw_Pull");
        // The rope gives way at .33, as in BellLoft.Set; the ring follows .2 later.
        yield return Wait.Seconds(.33f + .2f);
        Hear("P_SE_Gift_Ring");
        Shake(.22f);
        StartRoutine(Spread());
        // .53 has passed already, so the cards begin at .7.
        yield return Wait.Seconds(CardsAt - .53f);
        for (var i = 0; i < cards.Count; i++)
            StartRoutine(Turn(i, FirstStart + NextStart * i));
        // While golden cords are seen and their parcels shut, everything else steps back.
        yield return StartRoutine(Until(3.1f));
        if (!isTapped)
            StartRoutine(Darken(.62f, .9f));
        yield return StartRoutine(Until(1.75f));
        if (!isTapped)
            StartRoutine(Darken(0, .3f));
        // The three waits end at about 6.9 seconds. The last card is done at .7 + .65 + 2 + 2.05 +
        // .75 = 6.15, so no reveal cuts into a turn. Whoever changes a wait in Turn must check
        // this sum.
        yield return StartRoutine(Until(1.35f));
        if (isTapped)
            yield return Wait.Seconds(1);
        // Who skips what is known already sees only the new ones.
        for (var i = 0; i < drawn.Length; i++)
            if (drawn[i].IsNew)
                yield return StartRoutine(Reveal(i));
    }

    void Drop(Parcel parcel)
    {
        // Taken at the moment of the fall, since Set keeps moving the great bell.
        parcel.origin = loft.Mouth - parcel.Transform.Position;
        parcel.Drop();
    }

    /// <summary>So many seconds, or until the player taps.</summary>
    IEnumerator Until(float seconds)
    {
        // After a tap this ends without waiting even one frame.
        for (var t = 0f; t < seconds && !isTapped; t += Time.Frame)
            yield return null;
    }

    /// <summary>
    /// With a later time given, the list is no longer in order of time: a drop at 1.35 is noted as
    /// 1.77, before sounds that come sooner.
    /// </summary>
    void Hear(string sound, float later = 0) => Heard.Add((Passed + later, sound));

    /// <summary>As the cards do it: a long turn that dies down, the worth, half a turn.</summary>
    IEnumerator Turn(int number, float delay)
    {
        var (parcel, worth, face) = cards[number];
        yield return StartRoutine(Until(delay));
        if (!isTapped)
        {
            Drop(parcel);
            // Ten whole turns, so that the card rests at 0 again and the half turn can start there
            // without a jump.
            turns.Add((parcel.turning!, 0, 3600, 3, 2, Time.Now));
            Hear($"P_SE_Draw_Drop_{number % 5 + 1}", .42f);
        }
        yield return StartRoutine(Until(1.8f + .2f));
        if (!isTapped)
        {
            worth.Enabled = true;
            // Worth 0 to 3 asks for cord sounds 1 to 4. The breath is heard once, though two cards
            // have worth 3.
            Hear($"P_SE_Draw_Cord_{drawn[number].Worth + 1}");
            if (drawn[number].Worth == 3 && Heard.TrueForAll(one => one.Name != "P_SE_Draw_Breath"))
                Hear("P_SE_Draw_Breath", .15f);
        }
        yield return StartRoutine(Until(2.05f));
        if (!isTapped)
            turns.Add((parcel.turning!, 0, 180, .75f, 1, Time.Now));
        // Half of the .75 that the turn takes: the card is at 90 degrees, edge on, when the worth
        // gives way to the face.
        yield return StartRoutine(Until(.375f));
        if (!isTapped)
        {
            (worth.Enabled, face.Enabled) = (false, true);
            Hear(drawn[number].Worth == 3 ? "P_SE_Gift_3" : $"P_SE_Draw_Open_{number % 3 + 1}");
            if (drawn[number].Worth == 3)
                Shake(.16f);
        }
        yield return StartRoutine(Until(.375f));
        // Not bound to isTapped, so that the mark also appears after a tap.
        if (drawn[number].IsNew)
            yield return StartRoutine(Pop(words.Transform.FindBelow("New" + number)!));
    }

    /// <summary>The stroke of the bell can be seen.</summary>
    IEnumerator Spread()
    {
        wave.Object.SetActive(true);
        wave.Position = loft.Mouth with { Z = .4f };
        for (var t = 0f; t < .7f; t += Time.Frame)
        {
            // Grows from 3 to about 37 in .7 seconds, fastest at first, while its opacity falls
            // from .8 to 0.
            wave.LocalScale = new(3 + 44 * Pow(t, .75f));
            wave.Object.Get<MeshRenderer>()!.Material!.Color = new(1, .88f, .6f, .8f * (1 - t / .7f));
            yield return null;
        }
        wave.Object.SetActive(false);
    }

    IEnumerator Darken(float to, float time)
    {
        var sheet = dark.Object.Get<MeshRenderer>()!.Material!;
        // Goes on from the opacity now seen, so that a change of mind doesn't jump. A sheet that
        // is off counts as 0.
        var from = dark.Object.ActiveSelf ? sheet.Color.A : 0;
        dark.Object.SetActive(true);
        for (var t = 0f; t < time; t += Time.Frame)
        {
            sheet.Color = new(.07f, .03f, .16f, Maths.Lerp(from, to, t / time));
            yield return null;
        }
        // The loop ends short of the target, so it is set exactly here; at 0 the sheet is switched
        // off.
        sheet.Color = new(.07f, .03f, .16f, to);
        dark.Object.SetActive(to > 0);
    }

    static IEnumerator Pop(Transform node)
    {
        node.Object.SetActive(true);
        for (var t = 0f; t < .5f; t += Time.Frame)
        {
            // Starts at 0, passes its goal to about 1.16 after .15 seconds, then settles at 1.
            node.LocalScale = new(1 - Exp(-11 * t) * Cos(17 * t));
            yield return null;
        }
        node.LocalScale = Vector3.One;
    }

    /// <summary>One thing in the middle of the screen, step by step as the reveal goes.</summary>
    IEnumerator Reveal(int number)
    {
        var toy = drawn[number].Toy;
        // A name that isn't among the pets must be a unit's English name, or First throws below.
        var pet = Pets.All.FirstOrDefault(pet => pet.Name.En == toy);
        var stars = pet == null ? 6 : pet.Rank + 1;
        reveal.Open(toys, toy, pet == null ? 1 : 1.35f, stars);
        // The words are drawn over the loft, so the marks would stay in front of the reveal. Only
        // new cards have one, hence the check for null.
        for (var i = 0; i < cards.Count; i++)
            words.Transform.FindBelow("New" + i)?.Object.SetActive(false);
        Write("Says", pet == null ? "A new companion!" : "A new pet!");
        Write("Name", toy);
        Write("Trade", pet == null ? Units.All.First(unit => unit.Name.En == toy).Trade.En : "Pet");
        yield return Wait.Seconds(.5f);
        StartRoutine(Slide(Part("Headline")));
        Hear("P_SE_Whoosh_1");
        yield return Wait.Seconds(.7f);
        reveal.Arrive();
        Hear("P_SE_Bounce_Felt_1", .1f);
        StartRoutine(Pop(Part("Plate")));
        yield return Wait.Seconds(.5f);
        StartRoutine(Pop(Part("Badge")));
        yield return Wait.Seconds(.4f);
        var knocks = 0;
        foreach (var star in RevealStage.PopOrder(stars))
        {
            // The sixth star repeats sound 5. ShakeLater isn't waited for, so the knocks keep
            // their beat of .14.
            reveal.Knock(star);
            Hear($"P_SE_Star_{Math.Min(++knocks, 5)}", .13f);
            StartRoutine(ShakeLater(.1f, .05f));
            yield return Wait.Seconds(.14f);
        }
        yield return Wait.Seconds(.3f);
        if (pet != null)
        {
            Write("Attack", $"+{pet.Attack}");
            Write("Health", $"+{pet.Health}");
            StartRoutine(Pop(Part("Panel")));
            Hear("P_SE_Window_Open");
            yield return Wait.Seconds(.3f);
            Part("Badge").Object.SetActive(false);
            reveal.MoveAside();
            yield return Wait.Seconds(.5f);
        }
        else
        {
            // The mask gives the loft free for a moment: all bells ring.
            jubileeAt = Time.Now;
            Shake(.2f);
        }
        reveal.Rejoice();
        Hear($"P_SE_Gift_{Math.Min(stars - 1, 5)}");
        // A companion gets longer because the bells ring on: after 4 seconds their extra swing is
        // still up to 2.7 degrees.
        yield return Wait.Seconds(pet == null ? 4 : 1.2f);

        // As after the player's tap.
        reveal.Leave();
        Hear("P_SE_Whoosh_2");
        // Off again, so that the next reveal can bring each in afresh.
        foreach (var part in (ReadOnlySpan<string>)["Headline", "Plate", "Badge", "Panel"])
            Part(part).Object.SetActive(false);
        yield return Wait.Seconds(.6f);
    }

    Transform Part(string name) => words.Transform.FindBelow(name)!;

    void Write(string label, string text) => Part(label).Object.Get<Label>()!.Text = text;

    IEnumerator ShakeLater(float delay, float strength)
    {
        yield return Wait.Seconds(delay);
        Shake(strength);
    }

    static IEnumerator Slide(Transform node)
    {
        node.Object.SetActive(true);
        // Comes from 1100 units to the left and runs about 55 past its place. The exact place is
        // put back at the end, because the next reveal reads it here again.
        var rest = node.LocalPosition;
        for (var t = 0f; t < .6f; t += Time.Frame)
        {
            node.LocalPosition = rest - new Vector3(1100 * Exp(-9 * t) * Cos(8 * t), 0, 0);
            yield return null;
        }
        node.LocalPosition = rest;
    }

    void AddCards()
    {
        for (var i = 0; i < drawn.Length; i++)
        {
            var (toy, item, worth, _) = drawn[i];
            // Design units become the loft's units, which holds at z 0 only: -300, 70 gives about
            // -4.6, 1.08.
            var place = Place(i) / BellLoft.Unit;
            var card = Object.Child("Card" + i).At(place.X, place.Y);
            // Gives 0, 3, 1, 4, 2 for the first five and 1, 4, 2, 5, 3 for the others, so no
            // neighbours share a number.
            var parcel = Parcels.Add(card, i * 3 % 5 + i / 5, worth, lights);
            (parcel.worthShown, parcel.faceShown) = (Switch(card), Switch(card));
            // The parcel holds the same two sprites, so switching them in Turn or OpenAll reaches
            // it, too.
            cards.Add((parcel, (Sprite)parcel.worthShown, (Sprite)parcel.faceShown));
            Put(parcel.thing.Object, toy, item);
        }
    }

    void Put(SceneObject thing, string toy, int item)
    {
        // An entry of drawn has either an item or a toy's name; 0 means that the name counts.
        if (item != 0)
        {
            var model = new Model(null, 2400);
            Thing.Of(item)(model);
            thing.Child("Item").Turned(0, 180, 0).Scaled(1.25f, 1.25f, 1.25f).Shape("Model", model.Build(), 0xFFFFFF);
            return;
        }
        var size = Pets.All.Any(pet => pet.Name.En == toy) ? 1.1f : .84f;
        var figure = thing.Child("Toy").At(0, -.86f, 0).Turned(0, 90, 0).Scaled(size, size, size);
        toys.Put(toy, figure.Transform);
    }

    /// <summary>The places of ten cards: two rows, or two columns.</summary>
    Vector2 Place(int i) => isUpright ? new(i < 5 ? -105 : 105, 280 - 140 * (i % 5)) : new(-300 + 150 * (i % 5), i < 5 ? 70 : -80);

    static Texture Light(Canvas canvas) => canvas.ToPicture().ToTexture();

    /// <summary>
    /// Gets no picture here; only its Enabled is used, off at first.
    /// </summary>
    static Sprite Switch(SceneObject card) => card.Child("Switch").With<Sprite>(sprite => sprite.Enabled = false);

    void AddWords(string contentFolder, int width, int height)
    {
        var top = isUpright ? 400 : 264;
        var low = isUpright ? -350 : -260;
        var template = Author.Template("Words", o =>
        {
            // Places stay in design units here, unlike in AddCards, because the words have a root
            // in such units.
            for (var i = 0; i < drawn.Length; i++)
                if (drawn[i].IsNew)
                    Badge(o.Child("New" + i).At(Place(i).X + 44, Place(i).Y + 54, -20).Off(), 1);
            var headline = o.Child("Headline").At(0, top, -20).Off();
            headline.Box("ribbon", 0, 0, 450, 70);
            headline.Text("Says", "A new companion!", 0, 6, 34, Ink.Title, 340);
            var plate = o.Child("Plate").At(0, low, -20).Off();
            plate.Box("slot", 0, 0, 400, 76);
            plate.Text("Name", "Juniper", 0, 11, 36, Ink.Body, 380);
            plate.Text("Trade", "Star reader", 0, -18, 18, Ink.Soft, 380);
            var panel = o.Child("Panel").At(isUpright ? 0 : 388, isUpright ? -462 : 40, -20).Off();
            panel.Box("paper", 0, 0, isUpright ? 400 : 290, isUpright ? 130 : 190, -10);
            foreach (var (place, name, title) in (ReadOnlySpan<(int, string, string)>)[(1, "Attack", "Attack"), (-1, "Health", "HP")])
            {
                panel.Text(name + "Title", title, isUpright ? -150 : -110, place * 30, 26, Ink.Soft, 120, pivot: Pivot.Left);
                panel.Text(name, "+0", isUpright ? 150 : 110, place * 30, 40, Ink.Number, 130, pivot: Pivot.Right);
            }
            Badge(o.Child("Badge").At(150, isUpright ? 210 : 150, -20).Off(), 1.7f);
        });
        var space = Object.Child("Words");
        // Drawn after the loft, and clears only depth, so the loft's picture stays behind the
        // words.
        space.Child("Camera").At(0, 0, -100).With<Camera>(c => (c.Orthographic, c.Size, c.Far, c.Clear, c.Depth, c.Mask) =
            (true, 1, 200, ClearMode.Depth, 5, 1 << (int)Layer.UI2D));
        // The same height as the loft's eye shows at z 0, so marks meet their cards. In whole
        // numbers: 1280 by 720 gives 614, 720 by 1280 gives 1091.
        var root = space.Child("Root").With<UiRoot>(r => r.ManualHeight = 614 * height / Math.Min(width, height));
        words = Objects.Instantiate(TemplatePictures.Packed(contentFolder, template).Single(), root.Transform);
        // The eye of the loft sees everything but the words.
        words.SetLayerTree((int)Layer.UI2D);
        // Made below the root to take on its scale, then moved beside the camera: Cameras looks
        // for that below the parent of the words.
        words.Transform.SetParent(space.Transform, keepWorld: true);
        loft.Eye.Mask = ~(1 << (int)Layer.UI2D);
    }

    static void Badge(SceneObject o, float size)
    {
        // Size 1.7 makes about 112 by 54, with the letters grown alike.
        o.Box("badge_new", 0, 0, 66 * size, 32 * size);
        o.Text("Text", "NEW", 0, 1, 20 * size, Ink.White);
    }
}
