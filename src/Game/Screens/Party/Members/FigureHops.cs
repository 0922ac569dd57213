namespace Vantoria.Game.Screens.Party.Members;

/// <summary>Lets a figure hop for joy, once for each value that has risen, each time with a higher tone.</summary>
public class FigureHops : Component
{
    const int Most = 5;

    /// <summary>Seconds and design units of a hop.</summary>
    const float HopTime = 0.3f, Height = 56;

    const string Landing = "P_SE_Bounce_Wood_1";

    /// <summary>In semitones, from the scale of the rooms' bells.</summary>
    static readonly int[] tones = [0, 2, 4, 7, 9];

    int hops, landed;
    float began;

    /// <returns>Seconds until the last landing.</returns>
    internal float Hop(int gained)
    {
        (hops, landed, began) = (Math.Min(gained, Most), 0, Time.Now);
        return hops * HopTime;
    }

    protected override void FrameStep()
    {
        if (landed >= hops)
            return;
        var passed = (Time.Now - began) / HopTime;
        while (landed < hops && passed >= landed + 1)
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(Landing, 1, MathF.Pow(2, tones[landed++] / 12f));
        var within = passed - landed;
        Transform.LocalPosition = Transform.LocalPosition with { Y = landed < hops ? 4 * Height * within * (1 - within) : 0 };
    }
}
