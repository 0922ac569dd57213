namespace Vantoria.Game.Screens.Older;

/// <summary>Everything that can be worn, used or fed, with a page for the weapons of each trade.</summary>
public class QorCollectionItemListControl : QorListItemCollection
{
    /// <summary>Each time the page opens at its beginning.</summary>
    public override void SetActiveScene() => Pages.Show(itemList.Count, 0);

    private protected override (int Place, int Title)? PageOf(int category)
    {
        if (!Rules.WeaponCategoryCheck(category))
            return base.PageOf(category);
        // The higher form of a trade is found with it, where there is one below it.
        var job = QorUserDataUpdate.JobOfWeapons(category);
        var trade = Rules.ChangeTransJobIDtoNormalJobID(job);
        if (!Tables.ContainsId("itemdatas", trade))
            trade = job;
        return (Tables.GetIntFromLabel("itemdatas", trade, "sort"), Rules.GetJobCategoryTextID(trade));
    }
}
