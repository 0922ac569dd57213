namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>Opens the page that tells the rules of a contest.</summary>
public class QorLimitRankingURLButton : IsleButton
{
    string URL = "";

    /// <summary>Of the contest that runs on a stage; empty when nothing can be opened.</summary>
    internal static string PageOf(int stage) =>
        Run.InSessionLimitRankingIDList.TryGetValue(stage, out var ranking)
        && Tables.GetStringFromLabel("mst_limit_ranking_datas", ranking, "url") is { } page
        && page.StartsWith("http", StringComparison.Ordinal) ? page : "";

    public void SetUpLimitRankingURLData(QorStageSelectManager _sManager, int _StageID) =>
        (sManager, StageID, URL) = (_sManager, _StageID, PageOf(_StageID));

    protected override void Open()
    {
        if (URL != "")
            sManager.DrawWebView(URL);
    }
}
