namespace Vantoria.Game.Screens.Party.Search;

/// <summary>Asks once before a search: who goes, and when it is back, or that it will not come back.</summary>
public class QorSearchStartCheckDialog : SearchQuestion
{
    const int ReturnsText = 2019044, LeavesText = 2019045, UsedUpText = 2019046;

    public QorEmployeeSearch EmployeeSearch;
    public SearchTray Supporter;
    public Label Plan;

    public void DrawSearchStartCheckDialog()
    {
        Ask(EmployeeSearch.StartPostAPI);
        var settings = EmployeeSearch.SSD;
        Supporter.Show(settings.SupporterID);
        Plan.Text = Tables.GetText(QorDisappearSupporterUtl.IsDisappearSupporter(settings.SupporterID) ? LeavesText : ReturnsText)
            .Put("%s", QorSearchScale.PlainTime(settings));
        if (settings.AuxiliaryItem > 0)
            Plan.Text += "\n" + Tables.GetText(UsedUpText).Put("%s", Tables.GetItemNameFromID(settings.AuxiliaryItem));
    }
}
