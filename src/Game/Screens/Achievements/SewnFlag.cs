namespace Vantoria.Game.Screens.Achievements;

/// <summary>Plays the completion of a flag: a needle finishes it, and then the reward drops off.</summary>
public class SewnFlag : Component
{
    /// <summary>Seconds from the first stitch to the last, and until the reward lies still.</summary>
    const float SewTime = .7f, DropTime = .35f;

    /// <summary>Stitches around the flag, and how far the needle dips.</summary>
    const float Stitches = 9, Dip = 5;

    const string Finished = "P_SE_Gift_Ring";

    /// <summary>The cloth's corners, which the needle follows.</summary>
    static readonly Vector2[] seam = [new(-35, 43), new(-35, -31), new(0, -42), new(35, -31), new(35, 43), new(-35, 43)];

    public Sprite Cloth, Picture;
    public Transform Needle;

    /// <summary>It falls from the flag to where it stands in the template.</summary>
    public Transform Reward;

    public float Fall = 120;

    Vector3 rest;
    float since = SewTime + DropTime;

    protected override void CreationStep() => rest = Reward.LocalPosition;

    internal void Sew(FlagLook look)
    {
        Cloth.Color = look.Cloth;
        QorIconManager2.Instance.Alive()?.ApplyIcon(Picture, look.Picture);
        since = 0;
        Draw();
    }

    protected override void FrameStep()
    {
        if (since >= SewTime + DropTime)
            return;
        var isSewn = since >= SewTime;
        since += Time.Frame;
        if (!isSewn && since >= SewTime)
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(Finished, 1, 1);
        Draw();
    }

    void Draw()
    {
        var sewn = Math.Min(since / SewTime, 1);
        Cloth.Alpha = sewn;
        Needle.Object.SetActive(sewn < 1);
        var way = sewn * (seam.Length - 1);
        var corner = Math.Min((int)way, seam.Length - 2);
        var place = Maths.Lerp(seam[corner], seam[corner + 1], way - corner);
        Needle.LocalPosition = new(place.X, place.Y + MathF.Abs(MathF.Sin(sewn * Stitches * MathF.PI)) * Dip, Needle.LocalPosition.Z);
        var dropped = Math.Clamp((since - SewTime) / DropTime, 0, 1);
        Reward.LocalPosition = rest with { Y = rest.Y + Fall * (1 - dropped) * (1 - dropped) };
        Reward.LocalScale = new(dropped > 0 ? Maths.Lerp(.3f, 1, dropped) : 0);
    }
}
