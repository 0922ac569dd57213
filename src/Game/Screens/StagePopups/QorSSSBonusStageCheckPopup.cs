namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Names the bonus stages that are open. Each is told once in half a day.</summary>
public class QorSSSBonusStageCheckPopup : MapNotice
{
    const int TitleText = 2002494, HeaderText = 2002496, FirstLine = 2002431, AllOpenText = 2002495;

    const int BonusStages = 3, HoursBetween = 12;

    public Label titleLabel, messageLabel;

    static QorOptionSettings Options => QorOptionSettings.Instance;

    /// <summary>It doesn't stand in the queue of the map's effects any more.</summary>
    public override void GoBack(TapBackButtonType type) => Close(Phases.ReturnToMap);

    protected override bool Fill()
    {
        titleLabel.Text = Tables.GetText(TitleText);
        messageLabel.Text = InitText([.. Enumerable.Range(0, BonusStages).Select(TakeDue)]);
        return true;
    }

    /// <param name="flg">The stages to be told of.</param>
    public string InitText(bool[] flg) => Array.TrueForAll(flg, isTold => isTold)
        ? Tables.GetText(AllOpenText)
        : string.Join('\n',
            Enumerable.Range(0, flg.Length).Where(i => flg[i]).Select(i => Tables.GetText(FirstLine + i)).Prepend(Tables.GetText(HeaderText)));

    static bool TakeDue(int stage)
    {
        var (slot, now) = (User.SelectSlot, Rules.GetOffsetNowClientTime());
        if (!Run.GetBonusStageOpenList(stage) || long.TryParse(Options.GetSSSBonusStageCheckTime(slot, stage), out var due) && due > now.Ticks)
            return false;
        Options.SetSSSBonusStageCheckTime(now.AddHours(HoursBetween).Ticks, slot, stage);
        return true;
    }
}
