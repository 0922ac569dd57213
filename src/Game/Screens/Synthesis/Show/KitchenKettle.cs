using static System.MathF;

namespace Vantoria.Game.Screens.Synthesis.Show;

/// <summary>The kettle: it gives when something falls into it, its lid rattles while it boils, and flies when the dish is done.</summary>
public class KitchenKettle : Component
{
    /// <summary>Rattles a second at full heat.</summary>
    const float Rattle = 11;

    /// <summary>Seconds in which the lid leaves the picture, and in which it falls onto the pot.</summary>
    const float Flight = 0.9f, Fall = 0.22f;

    /// <summary>From where the lid falls, in heights of the pot above it.</summary>
    const float Above = 5;

    public Transform Pot, Lid;
    public ParticleSystem Steam, Burst, GoldBurst;

    /// <summary>On the lid's ways: the clank of its landing.</summary>
    public string LidSound = "";

    /// <summary>It starts without its lid, which falls onto it with <see cref="Shut"/>.</summary>
    public bool StartsOpen;

    /// <summary>Heat of a kettle that isn't in use.</summary>
    public float RestingHeat;

    /// <summary>Seconds after which nothing trembles any more.</summary>
    const float LongAgo = 100;

    Vector3 closed;
    float bumpedAt = -LongAgo, shutAt = float.MaxValue, flownAt = float.MaxValue, phase;

    /// <summary>0 is cold; at the highest value it boils over.</summary>
    internal float Heat { get; set; }

    /// <summary>Something falls in, or jumps up and down with joy.</summary>
    internal void Bump() => bumpedAt = Time.Now;

    internal void Shut() => shutAt = Time.Now + Fall;

    internal void Fly(bool isGreat)
    {
        (flownAt, Heat) = (Time.Now, 0);
        Bump();
        (isGreat ? GoldBurst : Burst).Play();
    }

    /// <summary>The lid hops once: the same has come out again.</summary>
    internal void Rejoice()
    {
        Bump();
        Burst.Play();
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(LidSound, 1, 1);
    }

    protected override void CreationStep()
    {
        (closed, Heat) = (Lid.LocalPosition, RestingHeat);
        Lid.Object.SetActive(!StartsOpen);
        if (RestingHeat > 0)
            Steam.Play();
    }

    protected override void FrameStep()
    {
        var dent = Exp(-9 * (Time.Now - bumpedAt)) * Cos(20 * (Time.Now - bumpedAt));
        Pot.LocalScale = new(1 + 0.10f * dent, 1 - 0.16f * dent, 1 + 0.10f * dent);
        phase += Time.Frame * Rattle * (0.3f + Heat);
        if (Time.Now >= flownAt)
            MoveAway(Time.Now - flownAt);
        else if (shutAt < float.MaxValue)
            MoveDown(shutAt - Time.Now);
        if (Lid.Object.Active && flownAt > Time.Now && shutAt <= Time.Now | !StartsOpen)
            Shake(dent);
    }

    void MoveAway(float after)
    {
        Lid.Object.SetActive(after < Flight);
        var share = after / Flight;
        Lid.LocalPosition = closed + new Vector3(1.6f * share, 9 * share - 2 * share * share, 0);
        Lid.LocalEuler = new(0, 0, -620 * share);
    }

    void MoveDown(float before)
    {
        if (before <= 0)
        {
            if (Lid.LocalPosition != closed)
            {
                Lid.LocalPosition = closed;
                Bump();
                QorSoundManager2.Instance.Alive()?.PlayAssetSe(LidSound, 1, 1);
            }
            return;
        }
        Lid.Object.SetActive(true);
        Lid.LocalPosition = closed + new Vector3(0, Above * Min(before / Fall, 1), 0);
    }

    /// <summary>Tilts to one side and to the other in turn.</summary>
    void Shake(float dent)
    {
        var lift = Abs(Sin(phase)) * Heat + 0.7f * Max(-dent, 0);
        Lid.LocalPosition = closed + new Vector3(0, 0.16f * lift, 0);
        Lid.LocalEuler = new(0, 0, 9 * Heat * Sin(phase));
    }
}
