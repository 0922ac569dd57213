namespace Vantoria.Game.Ui.Sorting;

/// <summary>Explains sorting and filters once for each kind of list.</summary>
internal static class SortLesson
{
    const int ThingsHelp = 46, CompanionsHelp = 59, SaleHelp = 61;

    /// <summary>Those of things are numbered like the flags in the player's record; that of companions has one of its own.</summary>
    public enum List
    {
        Equipment = 0,
        Materials = 1,
        Sale = 2,
        Companions = 3,
    }

    /// <summary>The window with the choice has opened.</summary>
    public static void Explain(List list)
    {
        if (list == List.Companions ? User.GetMemberFilterSortAutoHelpFlg() : User.GetFilterSortAutoHelpFlg((int)list) != 0)
            return;
        if (list == List.Companions)
            User.SetMemberFilterSortAutoHelpFlg();
        else
            User.SetFilterSortAutoHelpFlg(1, (int)list);
        QorPopUpManager.Instance.DrawHelp(list switch { List.Companions => CompanionsHelp, List.Sale => SaleHelp, _ => ThingsHelp }, () => { });
    }
}
