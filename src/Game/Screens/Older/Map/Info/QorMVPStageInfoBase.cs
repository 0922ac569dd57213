namespace Vantoria.Game.Screens.Older.Map.Info;

/// <summary>Tells of a stage with a boss that all players fight together: its remaining hit points and time.</summary>
public class QorMVPStageInfoBase : StageInfoWindow
{
    const int PlayersText = 4000071, HoursText = 4000068, MinutesText = 4000069, HpText = 4000070;

    /// <summary>Hit points for each percent that is told.</summary>
    const int Percent = 100;

    public Label Players, TimeLeft, HpLeft;

    public void TapStartButton() => StartRank(1);

    protected override void Fill()
    {
        if (Run.EntryMVPBoass?.Tables().FirstOrDefault(boss => boss.Int("area_id") == StageID / 100) is not { } told)
            return;
        var left = TimeSpan.FromSeconds(told.Int("remaining_time"));
        Players.Text = MissionText.Put(Tables.GetText(PlayersText), told.Int("participants_num"));
        TimeLeft.Text = (int)left.TotalHours + Tables.GetText(HoursText) + left.Minutes + Tables.GetText(MinutesText);
        HpLeft.Text = MissionText.Put(Tables.GetText(HpText), (told.Int("remaining_hp") + Percent - 1) / Percent);
    }
}
