namespace Vantoria.Game.Ui.Sorting;

/// <summary>Explains sorting and filters once for each kind of list.</summary>
internal static class SortLesson
{
    const int ThingsHelp = 46, CompanionsHelp = 59, SaleHelp = 61;

    const int Flags = 3;

    /// <summary>The player's record has a flag for each, but the last two share one.</summary>
    public enum List
    {
        Equipment = 0,
        Materials = 1,
        Companions = 2,
        Sale = 3,
    }

    /// <summary>The window with the choice has opened.</summary>
    public static void Explain(List list)
    {
        var flag = Math.Min((int)list, Flags - 1);
        if (User.GetFilterSortAutoHelpFlg(flag) != 0)
            return;
        User.SetFilterSortAutoHelpFlg(1, flag);
        QorPopUpManager.Instance.DrawHelp(list switch { List.Companions => CompanionsHelp, List.Sale => SaleHelp, _ => ThingsHelp }, () => { });
    }
}
