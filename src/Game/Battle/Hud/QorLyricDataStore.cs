namespace Vantoria.Game.Battle.Hud;

/// <summary>The words of a stage's song.</summary>
public class QorLyricDataStore : Component
{
    public bool NoTitle;

    /// <summary>Lines in the order in which they are sung.</summary>
    public LyricData?[] lyricDatas = [];

    /// <summary>Index of the last line that has begun; 0 before the first.</summary>
    public int GetLyricIndex(float time)
    {
        var last = 0;
        for (var i = 0; i < lyricDatas.Length; i++)
        {
            if (lyricDatas[i] is not { } line)
                continue;
            if (line.startTime >= time)
                break;
            last = i;
        }
        return last;
    }

    public string GetLyric(float time) => lyricDatas.ElementAtOrDefault(GetLyricIndex(time))?.Words ?? "";
}
