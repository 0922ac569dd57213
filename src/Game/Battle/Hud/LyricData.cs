namespace Vantoria.Game.Battle.Hud;

/// <summary>A line of a song.</summary>
public class LyricData
{
    public string lyric = "";

    /// <summary>Text id in the player's language; 0 when it is the same in all.</summary>
    public int textId;

    /// <summary>Seconds of the music.</summary>
    public float startTime;

    internal string Words => textId > 0 ? QorDataTableManager.Instance.Alive()?.GetText(textId) ?? "" : lyric;
}
