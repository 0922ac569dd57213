namespace Vantoria.Game.Battle.Units.Party;

/// <summary>
/// The cord between the finger and the toy. It snaps back into the toy in the frame in which the finger lets go, and raises dust: the hand is answered
/// before the kick can be.
/// </summary>
public sealed class PullCord : Component
{
    /// <summary>X in front of the waiting party and behind whoever is thrown.</summary>
    const float Depth = 9.5f;

    /// <summary>Of the mark above the soles.</summary>
    const float MarkHeight = 0.5f;

    const int Points = 9;

    /// <summary>Seconds until the loose end has come back; by then the toy is kicked.</summary>
    const float SnapTime = 0.1f;

    /// <summary>How far the loose cord swings aside, as a share of its length.</summary>
    const float Swing = 0.16f;

    /// <summary>Width of the slack cord, and of one that is pulled as far as it goes.</summary>
    const float Slack = 0.17f, Taut = 0.1f;

    public LineRenderer cord;

    /// <summary>Wool that is torn off at the finger.</summary>
    public ParticleSystem scraps;

    /// <summary>Below the toy.</summary>
    public ParticleSystem dust;

    Vector3 belt, hand;
    bool isHeld;
    float loose;

    protected override void CreationStep() => (cord.Count, cord.Enabled) = (Points, false);

    // Runs after the modes of this frame.
    protected override void LateStep()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        var thrown = battle.nowShotPlayer.Alive();
        var mode = thrown == null ? CharaMode.None : thrown.nowMode;
        if (mode == CharaMode.Pull && battle.GetArrowObject().Alive() is { } arrow)
        {
            (isHeld, loose) = (true, 0);
            belt = arrow.Transform.Position with { X = Depth };
            hand = belt - thrown!.GetShotVector();
            cord.StartWidth = cord.EndWidth = Maths.Lerp(Slack, Taut, thrown.GetPullRatio());
            Draw(0);
        }
        else if (isHeld)
        {
            isHeld = false;
            if (mode is CharaMode.ShotWait or CharaMode.Shot)
                Snap();
            else
                cord.Enabled = false;
        }
        else if (cord.Enabled)
        {
            loose += Time.Frame / SnapTime;
            Draw(loose);
        }
    }

    void Snap()
    {
        scraps.Transform.Rotation = Maths.FromTo(Vector3.UnitZ, Maths.Normal(belt - hand));
        Burst(scraps, hand);
        Burst(dust, belt with { Y = belt.Y - MarkHeight });
        loose = 0.3f;
        Draw(loose);

        static void Burst(ParticleSystem wool, Vector3 place)
        {
            wool.Transform.Position = place;
            wool.Stop();
            wool.Play();
        }
    }

    /// <param name="share">Of the way back that the loose end has gone.</param>
    void Draw(float share)
    {
        cord.Enabled = share < 1;
        var way = (hand - belt) * MathF.Max(1 - share, 0);
        var aside = new Vector3(0, -way.Z, way.Y) * (Swing * MathF.Sin(share * MathF.PI));
        for (var i = 0; i < Points; i++)
        {
            var along = i / (Points - 1f);
            cord.SetPoint(i, belt + way * along + aside * MathF.Sin(along * MathF.Tau));
        }
    }
}
