namespace Vantoria.Game.Screens.Party.Search;

/// <summary>Sums up a search before it begins.</summary>
public class QorSearchStartCheckDialog : SearchQuestion
{
    public QorEmployeeSearch EmployeeSearch;
    public SearchTray Supporter, Map, AuxiliaryItem;
    public Label ScaleTime;

    public void DrawSearchStartCheckDialog()
    {
        Ask(EmployeeSearch.StartPostAPI);
        var settings = EmployeeSearch.SSD;
        Supporter.Show(settings.SupporterID);
        Map.Show(settings.SearchDestination);
        AuxiliaryItem.Show(settings.AuxiliaryItem);
        ScaleTime.Text = QorSearchScale.TimeText(settings, settings.SearchTimeType);
    }
}
