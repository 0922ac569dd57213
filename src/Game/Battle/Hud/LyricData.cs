namespace Vantoria.Game.Battle.Hud;

/// <summary>A line of a song.</summary>
public class LyricData
{
    public string lyric = "";

    /// <summary>Seconds of the music.</summary>
    public float startTime;
}
