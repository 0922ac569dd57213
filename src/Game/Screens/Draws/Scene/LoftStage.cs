using static System.MathF;

namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>Where the bells hang. The eye goes up to them when a rope is pulled, and what falls out of the great one fills the screen.</summary>
public class LoftStage : Component
{
    /// <summary>Design units for one unit of what was modelled.</summary>
    public const float Unit = 65;

    /// <summary>Seconds from the pull until the great bell has made room and parcels may fall.</summary>
    public const float OpenAt = 1;

    /// <summary>Seconds in which the eye moves, and in which the rope resists.</summary>
    const float LookTime = .25f, Give = .33f;

    const float StrokeAt = Give + .2f, WaveTime = .7f;

    /// <summary>Over the screen, out of sight.</summary>
    const float Above = 1250;

    /// <summary>All that is seen of it; the pull moves it.</summary>
    public Transform Room;

    /// <summary>Parcels hang below it.</summary>
    public Transform Floor;

    /// <summary>The upper edge of the screen.</summary>
    public Transform Edge;

    /// <summary>By their ropes: the great bell first.</summary>
    public Transform[] Bells = [];

    /// <summary>The body of the great bell, on its rope.</summary>
    public Transform Great;

    public Transform Rope;

    /// <summary>The stroke can be seen.</summary>
    public Sprite Wave;

    /// <summary>Between what is golden and everything else.</summary>
    public Sprite Dark;

    public string PullSound = "", StrokeSound = "";

    float pulledAt = -1, closedAt = -1, jubileeAt = -1, shakenAt = -9, shake, dark, darkTo, darkTime = 1;
    bool hasStruck;

    /// <summary>Where parcels come from, in the world.</summary>
    public Vector3 Mouth => Great.ToWorld(new(0, -.6f, 0));

    /// <summary>The rope is pulled, the bell strikes and is drawn up.</summary>
    public void Pull()
    {
        (pulledAt, closedAt, jubileeAt, hasStruck, dark, darkTo) = (Time.Now, -1, -1, false, 0, 0);
        Room.Object.SetActive(true);
        Sound(PullSound);
        FrameStep();
    }

    /// <summary>The eye goes back down.</summary>
    public void Close()
    {
        if (pulledAt >= 0 && closedAt < 0)
            closedAt = Time.Now;
    }

    /// <summary>All bells ring.</summary>
    public void Celebrate()
    {
        jubileeAt = Time.Now;
        Shake(.2f);
    }

    /// <summary>Everything but what is golden steps back behind a dark sheet; 0 takes it away.</summary>
    public void Darken(float alpha, float seconds) => (darkTo, darkTime) = (alpha, Max(seconds, .01f));

    /// <summary>The picture trembles.</summary>
    public void Shake(float strength) => (shake, shakenAt) = (strength, Time.Now);

    protected override void StartStep() => Room.Object.SetActive(pulledAt >= 0);

    protected override void FrameStep()
    {
        if (pulledAt < 0)
            return;
        var (time, gone) = (Time.Now - pulledAt, closedAt < 0 ? 0 : (Time.Now - closedAt) / LookTime);
        if (gone >= 1)
        {
            pulledAt = -1;
            Room.Object.SetActive(false);
            return;
        }
        if (time >= StrokeAt && !hasStruck)
        {
            hasStruck = true;
            Sound(StrokeSound);
            Shake(.22f);
        }
        MoveRoom(time, gone);
        MoveRope(time);
        MoveGreat(time);
        Swing(time, jubileeAt < 0 ? -1 : Time.Now - jubileeAt);
        MoveLight(time - StrokeAt);
    }

    static float Smooth(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }

    static void Sound(string name)
    {
        if (name != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(name, 1, 1);
    }

    void MoveRoom(float time, float gone)
    {
        var away = 1 - Smooth(time / LookTime) + gone * gone;
        var since = Time.Now - shakenAt;
        var tremble = shake * Unit * Exp(-9 * since);
        Room.LocalPosition = new(tremble * .5f * Sin(since * 71), tremble * Sin(since * 57) + away * Above, 0);
    }

    void MoveRope(float time)
    {
        var pull = time < Give ? 1.5f * Pow(time / Give, 2.2f) : 1.5f * Exp(-4 * (time - Give)) * Cos(9 * (time - Give));
        var away = Smooth((time - .8f) / .55f);
        Rope.LocalPosition = new(258 + away * 105, 62 + (away * 8 - pull) * 70, Rope.LocalPosition.Z);
    }

    /// <summary>From the middle of the screen up to its edge.</summary>
    void MoveGreat(float time)
    {
        var up = Smooth((time - .55f) / .5f);
        var beam = Bells[0];
        beam.LocalPosition = beam.LocalPosition with { Y = Maths.LerpFree(277, Edge.LocalPosition.Y - 13, up) + 23 * Sin(up * PI) };
        Great.LocalPosition = new(0, Maths.LerpFree(-240, -66, up), 0);
        var size = Maths.LerpFree(157, 86, up);
        Great.LocalScale = new(size, size, Great.LocalScale.Z);
    }

    void Swing(float time, float jubilee)
    {
        var after = time - Give;
        for (var i = 0; i < Bells.Length; i++)
        {
            var angle = i > 0
                ? after < 0 ? 0 : 3.5f * Sin(4 * after + i) * Exp(-.5f * after)
                : after < 0 ? -13 * Pow(time / Give, 2) : -13 * Cos(6.2f * after) * (1 + 1.1f * Min(1, after)) * Exp(-.75f * after);
            if (jubilee >= 0)
                angle += 20 * Sin(7.5f * jubilee + i * 1.1f) * Min(1, jubilee * 4) * Exp(-.5f * jubilee);
            Bells[i].LocalEuler = new(0, 0, angle);
        }
    }

    void MoveLight(float sinceStroke)
    {
        Wave.Enabled = sinceStroke is >= 0 and < WaveTime;
        if (Wave.Enabled)
        {
            var size = Unit * (3 + 44 * Pow(sinceStroke, .75f));
            Wave.Transform.LocalScale = new(size, size, 1);
            Wave.Alpha = .8f * (1 - sinceStroke / WaveTime);
        }
        dark = darkTo > dark ? Min(darkTo, dark + Time.Frame / darkTime) : Max(darkTo, dark - Time.Frame / darkTime);
        Dark.Enabled = dark > 0;
        Dark.Alpha = dark;
    }
}
