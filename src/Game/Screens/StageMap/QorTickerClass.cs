namespace Vantoria.Game.Screens.StageMap;

/// <summary>A line of news that runs over the map.</summary>
public record QorTickerClass(string text, string url)
{
    const string None = "NON";

    public bool HasPage => url is not ("" or None);
}
