namespace Vantoria.Game.Ui.Sorting;

/// <summary>Explains sorting and filters once for each kind of list.</summary>
internal static class SortLesson
{
    const int ThingsHelp = 46, CompanionsHelp = 59;

    /// <summary>The player's record has a flag for each.</summary>
    public enum List
    {
        Equipment = 0,
        Materials = 1,
        Companions = 2,
    }

    /// <summary>The window with the choice has opened.</summary>
    public static void Explain(List list)
    {
        if (User.GetFilterSortAutoHelpFlg((int)list) != 0)
            return;
        User.SetFilterSortAutoHelpFlg(1, (int)list);
        QorPopUpManager.Instance.DrawHelp(list == List.Companions ? CompanionsHelp : ThingsHelp, () => { });
    }
}
