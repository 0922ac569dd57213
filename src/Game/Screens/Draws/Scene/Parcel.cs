namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>
/// A drawn item, wrapped in cloth. The rotation and pictures of the draw's card control it: the cloth flies out as fast as the card turns, the cord
/// shows the item's worth, and then the parcel opens.
/// </summary>
public class Parcel : Component
{
    /// <summary>Seconds from the first sight to the place on the board.</summary>
    const float FallTime = .5f;

    /// <summary>Degrees a second at which the cloth stands out straight.</summary>
    const float FullSpin = 1500;

    /// <summary>By worth, from rope to gold.</summary>
    static readonly Color[] lights = [new(.8f, .7f, .9f, .35f), new(1, .62f, .36f, .6f), new(.72f, .86f, 1, .75f), new(1, .80f, .32f)];

    /// <summary>The card's: turned by it, and shown by it as soon as the worth and the thing may be seen.</summary>
    public Transform? turning;

    public Widget? worthShown, faceShown;

    /// <summary>0 rope, 1 copper, 2 silver, 3 gold.</summary>
    public int worth;

    public Transform holder, sack, neck, ruffle, cloth, thing;

    /// <summary>Light behind it, and over it for a moment. Beams come only out of gold.</summary>
    public Transform glow, flash, beams;

    /// <summary>Parts of the same cloth, and its possible materials: each parcel takes the next colour.</summary>
    public Renderer[] outsideParts = [], liningParts = [], insideParts = [], hemParts = [];

    /// <inheritdoc cref="outsideParts"/>
    public Material[] outsides = [], linings = [], insides = [];

    /// <summary>By worth.</summary>
    public Material[] hems = [];

    /// <summary>Hinged at the middle of the cloth.</summary>
    public Transform[] flaps = [];

    public SceneObject[] cords = [];

    public ParticleSystem? scraps;

    /// <summary>By number of the parcel; by worth; when it opens.</summary>
    public string[] dropSounds = [], cordSounds = [], openSounds = [];
    public string goldSound = "";

    /// <summary>The stage with the bell that it falls from.</summary>
    internal LoftStage? stage;

    /// <summary>Index among the parcels that fall together.</summary>
    internal int number;

    /// <summary>It is seen from behind once it is open.</summary>
    internal bool turnsRound;

    /// <summary>Start of the fall, relative to its place.</summary>
    Vector3 origin;

    float age = -1, knownFor = -1, openFor = -1, yaw, spin;
    bool hasLanded;

    bool IsGolden => worth == lights.Length - 1;

    /// <summary>Starts the fall from the bell.</summary>
    public void Drop()
    {
        if (age >= 0)
            return;
        age = 0;
        if (stage != null)
            origin = Transform.ToLocal(stage.Mouth) with { Z = 0 };
        holder.Object.SetActive(true);
        thing.Object.SetActive(false);
        cloth.Object.SetActive(false);
        cloth.LocalEuler = thing.LocalEuler = new(0, turnsRound ? 180 : 0, 0);
        ShowCord(0);
        Dye();
    }

    protected override void CreationStep() => holder.Object.SetActive(false);

    protected override void LateStep()
    {
        if (age < 0)
            return;
        age += Time.Frame;
        FollowTurn();
        if (knownFor < 0 && worthShown != null && worthShown.Enabled)
        {
            knownFor = 0;
            ShowCord(worth);
            Sound(cordSounds, worth);
        }
        else if (knownFor >= 0)
            knownFor += Time.Frame;
        if (openFor < 0 && faceShown != null && faceShown.Enabled)
            Open();
        else if (openFor >= 0)
            openFor += Time.Frame;

        Fall();
        if (openFor < 0)
            Wait();
        else
            Unfold();
        Shine();
    }

    void ShowCord(int number)
    {
        for (var i = 0; i < cords.Length; i++)
            cords[i].SetActive(i == number);
    }

    void Open()
    {
        openFor = 0;
        sack.Object.SetActive(false);
        cloth.Object.SetActive(true);
        thing.Object.SetActive(true);
        if (scraps != null)
            scraps.Play();
        if (!IsGolden)
        {
            Sound(openSounds, number);
            return;
        }
        stage.Alive()?.Shake(.16f);
        Sound([goldSound], 0);
    }

    void Dye()
    {
        var cloth = number % outsides.Length;
        Give(outsideParts, outsides[cloth]);
        Give(liningParts, linings[cloth]);
        Give(insideParts, insides[cloth]);
        Give(hemParts, hems[worth]);
        if (scraps != null)
            (scraps.StartColor, scraps.StartColor2) = (hems[worth].Color, outsides[cloth].Color);

        static void Give(Renderer[] parts, Material material)
        {
            foreach (var part in parts)
                part.SharedMaterial = material;
        }
    }

    static void Sound(string[] takes, int number)
    {
        if (takes.Length > 0)
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(takes[number % takes.Length], 1, 1);
    }

    /// <summary>Cloth is slower than the hand that turns it.</summary>
    void FollowTurn()
    {
        if (turning == null)
            return;
        var now = turning.LocalEuler.Y;
        var step = MathF.Abs(MathF.IEEERemainder(now - yaw, 360));
        yaw = now;
        // At full speed a frame turns it by more than half a circle, which looks like less.
        var speed = Time.Frame > 0 ? Math.Max(step / Time.Frame, age < 1.2f ? FullSpin * (1.2f - age) : 0) : 0;
        spin = Maths.Lerp(spin, Math.Min(speed / FullSpin, 1), Time.Frame * 9);
    }

    void Fall()
    {
        var t = Math.Min(age / FallTime, 1);
        // Straight down at first, then out to its place: a stream that fans out.
        var way = new Vector3(origin.X * (1 - t * t), origin.Y * (1 - t) * (1 + .35f * t), origin.Z * (1 - t));
        var land = age - FallTime;
        if (land > 0 && !hasLanded)
        {
            hasLanded = true;
            Sound(dropSounds, number);
        }
        if (land > 0)
            way.Y -= .45f * MathF.Exp(-7 * land) * MathF.Sin(16 * land);
        holder.LocalPosition = way;
        holder.LocalScale = new(Maths.Lerp(.35f, 1, t * 1.6f));
    }

    /// <summary>The more it is worth, the less it can keep still.</summary>
    void Wait()
    {
        var eager = knownFor < 0 ? 0 : Share((knownFor - .4f) / 1.7f) * worth / 3f;
        var pop = knownFor < 0 ? 0 : MathF.Exp(-8 * knownFor) * MathF.Cos(22 * knownFor);
        var breath = MathF.Sin(age * 17) * .06f * eager;
        // Squashes the parcel before it opens.
        var crouch = Share((knownFor - 2.0f) / .25f) * .16f;
        var wide = 1 + spin * .10f + pop * .08f + breath + crouch;
        sack.LocalScale = new(wide, 1 / wide + pop * .18f, wide);
        sack.LocalEuler = new(0, 0, MathF.Sin(age * 31) * 5.5f * eager);
        neck.LocalScale = new(1 + Math.Max(0, pop) * .7f);
        var flared = 1 + spin * .9f + eager * .25f * (1 + MathF.Sin(age * 23));
        ruffle.LocalScale = new(flared, 1.1f - spin * .45f, flared);
        ComeForward(eager);
    }

    /// <summary>Gold, out of the dark that falls on the others.</summary>
    void ComeForward(float way)
    {
        if (!IsGolden)
            return;
        holder.LocalPosition += new Vector3(0, .12f, -2.6f) * way;
    }

    void Unfold()
    {
        for (var i = 0; i < flaps.Length; i++)
        {
            var t = Math.Max(0, openFor - .035f * i);
            var closed = MathF.Exp(-7.5f * t) * MathF.Cos(13 * t);
            flaps[i].LocalEuler = new(-10 - 145 * closed, 0, 0);
        }
        cloth.LocalScale = new(Maths.LerpFree(1, .55f, MathF.Exp(-9 * openFor) * MathF.Cos(14 * openFor)));
        ComeForward(MathF.Exp(-4 * openFor));
        var up = Math.Max(0, openFor - .06f);
        var size = 1 - MathF.Exp(-8.5f * up) * MathF.Cos(15 * up);
        thing.LocalScale = new(size, size * (1 + .22f * MathF.Exp(-6 * up) * MathF.Sin(19 * up)), size);
    }

    void Shine()
    {
        var light = lights[worth];
        float hum = 0, burst = 0;
        if (openFor >= 0)
            (hum, burst) = (worth < 2 ? 0 : .55f + .12f * MathF.Sin(age * 3), MathF.Exp(-5 * openFor));
        else if (knownFor >= 0)
            (hum, burst) = (worth / 3f * (.35f + .65f * Share((knownFor - .3f) / 1.6f)) * (1 + .12f * MathF.Sin(age * 13)),
                MathF.Exp(-7 * knownFor) * .8f);
        Tint(glow, light, hum, 2.6f + hum * 1.2f);
        Tint(flash, light, burst, 1.2f + 2.6f * (1 - burst));
        Tint(beams, light, IsGolden ? Math.Min(1, hum * 1.1f + burst) : 0, 5.5f + 2 * burst);
        beams.LocalEuler = new(0, 0, age * 22);
    }

    static float Share(float t) => Math.Clamp(t, 0, 1);

    static void Tint(Transform sheet, Color light, float strength, float size)
    {
        sheet.Object.SetActive(strength > .01f);
        if (strength <= .01f)
            return;
        sheet.LocalScale = new(size);
        sheet.Object.Get<MeshRenderer>()!.Material!.Color = light with { A = light.A * Math.Min(strength, 1) };
    }
}
