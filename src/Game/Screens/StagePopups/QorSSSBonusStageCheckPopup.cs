namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Names the bonus stages that are open. Each is told once in half a day.</summary>
public class QorSSSBonusStageCheckPopup : MapNotice
{
    const int TitleText = 2002494, HeaderText = 2002496, OpenText = 2002431, AllOpenText = 2002495;

    const int BonusStages = 3, FirstPlanet = 300101, FirstChamber = 201501, HoursBetween = 12;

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
            Enumerable.Range(0, flg.Length).Where(i => flg[i]).Select(Line).Prepend(Tables.GetText(HeaderText)));

    static string Line(int stage) =>
        Tables.GetText(OpenText).Put("%s", Tables.GetText(Tables.GetIntFromLabel("planet_datas", FirstPlanet + stage, "planet_name")));

    internal static bool AnyDue() => Enumerable.Range(0, BonusStages).Any(IsDue);

    // The time for a player who was never told is the present one: only what is read after it is not earlier.
    static bool IsDue(int stage) => Run.PlanetBonuses.IsOpen(FirstChamber + stage * 1000)
        && (!long.TryParse(Options.GetSSSBonusStageCheckTime(User.SelectSlot, stage), out var due) || due <= Rules.GetOffsetNowClientTime().Ticks);

    static bool TakeDue(int stage)
    {
        if (!IsDue(stage))
            return false;
        Options.SetSSSBonusStageCheckTime(Rules.GetOffsetNowClientTime().AddHours(HoursBetween).Ticks, User.SelectSlot, stage);
        return true;
    }
}
