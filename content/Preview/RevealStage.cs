/*
 * Animates the reveal of one thing at a time, from moments that are noted rather than from running
 * routines. Open prepares the toy and its hidden stars; Arrive, Knock, MoveAside, Rejoice and
 * Leave mostly write down the time of their event. Step must then be called for each frame: it
 * works out every position, size and colour from the time since those events. Open comes first,
 * and a further Open replaces the toy and the stars while the veil stays.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Toys;
using static System.MathF;

namespace Vantoria.Content.Preview;

/// <summary>What stands in the middle of the screen while one thing is shown: a felt sun, the thing itself, and its stars.</summary>
internal sealed class RevealStage
{
    /// <summary>Seconds that a star flies before it knocks in.</summary>
    const float Flight = .13f;

    /// <summary>
    /// In the measure of the screen, which BellLoft.At converts.
    /// </summary>
    const float StarsApart = 70;

    /// <summary>Petals, those between, and the disc: by how much it is worth.</summary>
    static readonly (int Petal, int Between, int Disc)[] dyes =
        [(0xF0C8A0, 0xE08A5A, 0x5A8AC0), (0xDCE6F6, 0x8AB4E8, 0x4E6AB0), (0xFFC44E, 0xF0708A, 0x6E5AC4)];

    readonly Transform root, veil, sun, rays, shine;
    readonly Texture[] rosettes;
    /// <summary>
    /// Ordered from left to right; Knock takes an index into this list.
    /// </summary>
    readonly List<(Transform Star, Transform Flash, Vector3 Place)> stars = [];
    /// <summary>
    /// When each star was sent off. A star without an entry stays hidden.
    /// </summary>
    readonly Dictionary<int, float> knocked = [];
    readonly ParticleSystem rain;
    readonly Texture ring;
    readonly float middle, low, size, room;
    Transform? hero;
    /// <summary>
    /// A negative time means that the event has not happened. lastKnock lies far enough back for
    /// its shake to have faded.
    /// </summary>
    float veiledAt = -1, arrivedAt, rejoicedAt, leftAt, movedAt, lastKnock = -9;
    bool isGreat;

    /// <summary>
    /// Builds the parts that all things share and leaves them switched off until Open. An upright
    /// screen has no room at the side, so there MoveAside shifts nothing.
    /// </summary>
    public RevealStage(Transform above, LoftLights lights, bool isUpright)
    {
        ring = lights.Ring;
        (middle, low, size, room) = isUpright ? (40, -250, 1.15f, 0) : (26, -190, 1, 100);
        root = above.Object.Child("Reveal").Off().Transform;
        veil = root.Object.Sheet("Veil", Texture.White, "Effect/Blend").At(0, 0, -2).Scaled(60, 60).Transform;
        rays = root.Object.Light("Rays", lights.Rays, -2.4f).Transform;
        // Made once for each dye, so Open merely changes the texture of the sun.
        rosettes = Array.ConvertAll(dyes, dye => LoftArt.Rosette(dye.Petal, dye.Between, dye.Disc).ToPicture().ToTexture());
        sun = root.Object.Sheet("Sun", rosettes[0], "Effect/Blend").Transform;
        shine = root.Object.Light("Shine", lights.Halo, 0).Transform;
        rain = root.Object.Scraps(lights.Scraps, Rain);
    }

    /// <summary>From the middle outwards: positions from the left.</summary>
    public static IEnumerable<int> PopOrder(int count)
    {
        // Steps grow by one and change sides: 5 gives 2, 1, 3, 0, 4 and 4 gives 1, 2, 0, 3. An
        // even count begins left of the middle.
        var at = (count + 1) / 2;
        for (var i = 0; i < count; i++)
            yield return (at += (count % 2 == 0) == (i % 2 == 1) ? i : -i) - 1;
    }

    public void Open(PackedToys toys, string toy, float larger, int count)
    {
        root.Object.SetActive(true);
        // The veil fades in for the first thing and is not restarted for those that follow.
        if (veiledAt < 0)
            veiledAt = Time.Now;
        (arrivedAt, rejoicedAt, leftAt, movedAt, isGreat) = (-1, -1, -1, -1, count > 5);
        if (hero != null)
            Objects.Destroy(hero.Object);
        hero = root.Object.Child("Hero").Transform;
        // The toy keeps its own turn and size on a child, because Step overwrites the scale of the
        // hero.
        toys.Put(toy, hero.Object.Child("Toy").Turned(0, 90, 0).Scaled(larger, larger, larger).Transform);
        hero.Object.SetActive(false);
        // Up to 3 stars take the first rosette, 4 the second, 5 and more the third.
        sun.Object.Get<MeshRenderer>()!.Material!.MainTexture = rosettes[Math.Clamp(count - 3, 0, rosettes.Length - 1)];
        foreach (var (star, flash, _) in stars)
        {
            Objects.Destroy(star.Object);
            Objects.Destroy(flash.Object);
        }
        stars.Clear();
        // Old entries would send the new stars off at once, as the indices are the same.
        knocked.Clear();
        for (var i = 0; i < count; i++)
        {
            // Centred on the screen: 5 stars stand at -140, -70, 0, 70 and 140.
            var at = BellLoft.At((i - (count - 1) / 2f) * StarsApart, low, -6);
            var star = root.Object.Shape("Star", Parcels.Star, 0xFFFFFF).Turned(0, 180, 0).Off().Transform;
            stars.Add((star, root.Object.Light("Flash", ring, 0).Off().Transform, at));
        }
    }

    /// <summary>
    /// Needs an earlier Open, which makes the hero.
    /// </summary>
    public void Arrive()
    {
        arrivedAt = Time.Now;
        hero!.Object.SetActive(true);
    }

    /// <summary>
    /// Step does the flying. A second call for the same star starts its flight again.
    /// </summary>
    public void Knock(int star) => knocked[star] = Time.Now;

    /// <summary>Makes room for what is told about it.</summary>
    public void MoveAside() => movedAt = Time.Now;

    public void Rejoice()
    {
        rejoicedAt = Time.Now;
        if (isGreat)
            rain.Play();
        hero!.Object.GetBelow<ClipPlayer>()!.CrossFade("win", .08f);
        // A toy with avatar skins also changes its face; the face is the second material.
        if (hero.Object.GetBelow<QorAvatarSkinEquip>() is { } skin)
            hero.Object.GetBelow<SkinnedMeshRenderer>()!.Materials[1].MainTexture = skin.faceTextures[(int)QorAvatar.LooksType.Joy];
    }

    public void Leave() => leftAt = Time.Now;

    public void Step()
    {
        if (veiledAt < 0 || hero == null)
            return;
        float here = Since(arrivedAt), joy = Since(rejoicedAt), moved = Since(movedAt), left = Since(leftAt);
        // The highest ranks let the loft be seen for a moment, with all its bells ringing.
        var clear = isGreat && joy >= 0 ? .62f * BellLoft.Smooth(joy / .3f) * (1 - BellLoft.Smooth((joy - 1.5f) / .3f)) : 0;
        // Full after .3 seconds at .86 opacity. While the loft is let through, .38 of that is
        // left, about .33.
        veil.Object.Get<MeshRenderer>()!.Material!.Color = new(.09f, .045f, .20f, .86f * Math.Clamp(Since(veiledAt) / .3f, 0, 1) * (1 - clear));

        var knock = Exp(-14 * (Time.Now - lastKnock));
        // Zero at arrival, about 1.09 a quarter of a second later, then settling at 1. Each knock
        // adds up to .045 and the joy .12, both fading.
        var grown = here < 0 ? 0 : 1 - Exp(-9 * here) * Cos(12 * here) + knock * .045f + (joy < 0 ? 0 : .12f * Exp(-5 * joy) * Cos(15 * joy));
        // Thrown to its side, it bounces once.
        var x = moved < 0 ? 0 : -room * (1 - Exp(-9 * moved) * Abs(Cos(11 * moved)));
        // Leaves to the left ever faster: 1500 after .3 seconds.
        x -= left < 0 ? 0 : 1500 * left * left / .09f;
        var turn = Since(veiledAt);
        // The lower limit keeps the scale above zero before the arrival.
        Place(sun, x, middle, -3, 470 * size * Max(grown, .001f), turn * 7);
        Place(rays, x, middle, -2.6f, 1250 * size * Max(grown, .001f), -turn * 11);
        rays.Object.Get<MeshRenderer>()!.Material!.Color = new(1, .82f, .5f, joy < 0 ? .35f : isGreat ? .9f : .5f);
        Place(shine, x, middle, -3.4f, 380 * size, 0);
        shine.Object.Get<MeshRenderer>()!.Material!.Color = new(1, .9f, .75f, .38f * grown);
        hero.LocalPosition = BellLoft.At(x, middle - 158 * size, -5);
        if (here >= 0)
        {
            // It jumps out of the rosette towards the player.
            var land = Exp(-7 * here) * Cos(14 * here);
            hero.LocalScale = new Vector3(1.36f * size) * new Vector3(1 - land, 1 - land * .8f + .10f * Exp(-6 * here) * Sin(20 * here), 1 - land);
        }
        // The stars stay put when the thing moves aside, and follow it just when it leaves.
        for (var i = 0; i < stars.Count; i++)
            if (knocked.TryGetValue(i, out var time))
                Fly(stars[i], Time.Now - time, left < 0 ? 0 : x);
    }

    /// <summary>
    /// Gives -1 for what has not happened, so callers test the sign.
    /// </summary>
    static float Since(float time) => time < 0 ? -1 : Time.Now - time;

    void Fly((Transform Star, Transform Flash, Vector3 Place) one, float t, float x)
    {
        one.Star.Object.SetActive(true);
        var way = Math.Clamp(t / Flight, 0, 1);
        var after = t - Flight;
        // The step that first passes the landing is less than one frame late; the half frame more
        // is a margin, so the knock is not missed.
        if (after >= 0 && after < Time.Frame * 1.5f)
            lastKnock = Time.Now;
        var dent = after < 0 ? 0 : Exp(-12 * after) * Cos(26 * after);
        // Comes from nearer the viewer and from above, and is pressed in for a moment where it
        // lands.
        one.Star.LocalPosition = one.Place + new Vector3(x / BellLoft.Unit, .5f * (1 - way), -4.5f * (1 - way) + dent * .5f);
        one.Star.LocalEuler = new(0, 180, 170 * (1 - way) + 12 * dent);
        one.Star.LocalScale = new(.84f * (1 + 1.5f * (1 - way) + .35f * dent));
        one.Flash.Object.SetActive(after is >= 0 and < .35f);
        one.Flash.LocalPosition = one.Place + new Vector3(0, 0, .4f);
        one.Flash.LocalScale = new(1 + 7 * after);
        one.Flash.Object.Get<MeshRenderer>()!.Material!.Color = new(1, .85f, .45f, Math.Clamp(1 - after / .35f, 0, 1));
    }

    static void Place(Transform node, float x, float y, float z, float size, float turn)
    {
        node.LocalPosition = BellLoft.At(x, y, z);
        // Undoes the perspective: at a tenth of Distance nearer, the scale is .9, so the size on
        // the screen remains as asked.
        node.LocalScale = new(size / BellLoft.Unit * (BellLoft.Distance + z) / BellLoft.Distance);
        node.LocalEuler = new(0, 0, turn);
    }

    static void Rain(ParticleSystem p)
    {
        // Turned to face down, so the scraps fall from above the screen's middle.
        p.Object.At(0, 6, -5).Turned(90, 0, 0);
        (p.Duration, p.Rate, p.Shape, p.Box, p.StartSpeed) = (1.6f, 75, EmitShape.Box, new(15, 1, 1), MinMax.Between(4, 7));
        (p.StartLifetime, p.GravityModifier, p.Drag, p.StartSize) = (3.4f, .2f, .4f, MinMax.Between(.2f, .4f));
        (p.StartColor, p.StartColor2) = (Kit.Rgb(0xFFC94A), Kit.Rgb(0xF0608A));
    }
}
