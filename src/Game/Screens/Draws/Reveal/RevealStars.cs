using System.Collections;
using static System.MathF;

namespace Vantoria.Game.Screens.Draws.Reveal;

/// <summary>The rarity of a thing, in stars that fly in and knock into their places one after the other, from the middle outwards.</summary>
public class RevealStars : Component
{
    /// <summary>Seconds that a star flies.</summary>
    const float Flight = 0.13f;

    /// <summary>Seconds in which the ring around a knock spreads.</summary>
    const float RingTime = 0.35f;

    /// <summary>More stars knock faster.</summary>
    const int LongRank = 10;

    const float LongHurry = 0.8f;

    const float FlashStep = 0.05f, FlashPause = 2;

    /// <summary>Stars from the left, and a ring of light for each.</summary>
    public Sprite[] StarSprite = [], Rings = [];

    /// <summary>Design units and seconds from one star to the next.</summary>
    public int starDistance;

    public float starPopInterval_s = 0.14f;

    /// <summary>Light that runs over the stars of the highest ranks.</summary>
    public QorRank8StarFlash[] Rank8StarFlash = [];

    /// <summary>One sound for each star, with a rising pitch.</summary>
    public string[] Sounds = [];

    float[] knockedAt = [];
    Vector3 starSize, ringSize;
    int rank;

    /// <summary>The time of the last knock, for objects that shake with it.</summary>
    public float LastKnock { get; private set; } = float.MinValue;

    /// <summary>Makes room for so many and one more; none is seen yet.</summary>
    public void Prepare(int newRank)
    {
        StopFlashes();
        rank = Math.Clamp(newRank, 0, StarSprite.Length - 1);
        Rules.UpdateRankStarSpriteIconBig(rank, StarSprite);
        for (var i = 0; i < StarSprite.Length; i++)
        {
            knockedAt[i] = float.MaxValue;
            StarSprite[i].Object.SetActive(false);
            Rings[i].Object.SetActive(false);
        }
    }

    /// <summary>Ends when the last star has found its place.</summary>
    public IEnumerator Knock()
    {
        var pause = starPopInterval_s * (rank == LongRank ? LongHurry : 1);
        for (var turn = 0; turn <= rank; turn++)
        {
            knockedAt[QorTicketGetPerform.StarAt(rank, turn)] = Time.Now + Flight;
            yield return Wait.Seconds(Flight);
            LastKnock = Time.Now;
            if (Sounds.Length > 0)
                QorSoundManager2.Instance.Alive()?.PlayAssetSe(Sounds[Math.Min(turn, Sounds.Length - 1)], 1, 1);
            yield return Wait.Seconds(Max(pause - Flight, 0));
        }
    }

    /// <summary>All are there at once.</summary>
    public void Settle()
    {
        for (var i = 0; i <= rank; i++)
            knockedAt[i] = Math.Min(knockedAt[i], Time.Now - 1);
    }

    public void StartFlashes() => StartRoutine(nameof(Flash), Flash());

    protected override void CreationStep()
    {
        knockedAt = new float[StarSprite.Length];
        Array.Fill(knockedAt, float.MaxValue);
        if (StarSprite.Length > 0)
            (starSize, ringSize) = (StarSprite[0].Transform.LocalScale, Rings[0].Transform.LocalScale);
    }

    protected override void FrameStep()
    {
        for (var i = 0; i < knockedAt.Length; i++)
        {
            if (Time.Now >= knockedAt[i] - Flight)
                Move(i, Time.Now - knockedAt[i]);
        }
    }

    /// <param name="after">Seconds since the knock.</param>
    void Move(int number, float after)
    {
        var (star, ring) = (StarSprite[number], Rings[number]);
        float away = after < 0 ? -after / Flight : 0, dent = after < 0 ? 0 : Exp(-12 * after) * Cos(26 * after);
        var place = new Vector3((number - rank / 2f) * starDistance, 90 * away, 0);
        star.Object.SetActive(true);
        star.Transform.LocalPosition = place;
        star.Transform.LocalEuler = new(0, 0, 170 * away + 12 * dent);
        star.Transform.LocalScale = starSize * (1 + 1.7f * away + 0.35f * dent);
        var spreads = after is >= 0 and < RingTime;
        ring.Object.SetActive(spreads);
        if (!spreads)
            return;
        ring.Transform.LocalPosition = place;
        ring.Transform.LocalScale = ringSize * (0.4f + 2.6f * after / RingTime);
        ring.Alpha = 1 - after / RingTime;
    }

    IEnumerator Flash()
    {
        while (true)
        {
            for (var i = 0; i <= rank && i < Rank8StarFlash.Length; i++)
            {
                Rank8StarFlash[i].StartFlashEffect();
                Rank8StarFlash[i].StartFadeEffect();
                yield return Wait.Seconds(FlashStep);
            }
            yield return Wait.Seconds(FlashPause);
        }
    }

    void StopFlashes()
    {
        StopRoutine(nameof(Flash));
        foreach (var flash in Rank8StarFlash)
        {
            flash.StopFlashEffect();
            flash.InitializeFlashEffect();
            flash.StopFadeEffect();
            flash.InitializeFadeEffect();
        }
    }
}
