/*
 * Lists the companions and opens details of an owned one. Init builds the entries once, and the
 * row list then asks for its rows by place. A tapped row comes back through EnablePreview, which
 * locks the list until the sheet reports that it has closed.
 */
namespace Vantoria.Game.Screens.Collection;

/// <summary>All companions. Missing ones are shadows without a name.</summary>
public class QorListNPCCollection : BookPage
{
    public RowList List;

    /// <summary>Owned of all.</summary>
    public Label labelNpcCount;

    public QorListNPCPreView NPCPreView;

    readonly List<QorCollectionObjectInfo> npcList = [];

    public override void Init(BookRoom listScene)
    {
        base.Init(listScene);
        // Comes before the count and the rows, which both read npcList; without the item table it
        // stays empty and the label reads 0/0.
        CreateNpcListData();
        labelNpcCount.Text = $"{npcList.Count(member => member.possessionFlag)}/{npcList.Count}";
        NPCPreView.Init(listScene, () => List.IsLocked = false);
        List.Make = place =>
        {
            var row = List.Take<QorListNPCIcon>();
            row.SettingIconList(npcList[place], this);
            return row;
        };
        List.Show(npcList.Count);
    }

    internal override bool GoBack() => NPCPreView.GoBack();

    internal void EnablePreview(QorInventoryInfo member)
    {
        // A locked list drops further taps, so an open sheet keeps its companion.
        if (List.IsLocked)
            return;
        List.IsLocked = true;
        NPCPreView.SettingNpcPreview(member);
    }

    void CreateNpcListData()
    {
        if (Tables.GetTableData("itemdatas") is not { } items)
            return;
        foreach (var id in Run.CharacterIDList)
        {
            if (!items.ContainsId(id) || items.GetIntFromId(id, "category") != 0 || !Rules.getCalendarCollectOpenItem(id))
                continue;
            // Evolved companions are listed only when the player has them.
            if (Rules.IsEvolvedJob(id) && User.GetItemInfo(id) == null)
                continue;
            npcList.Add(new() { dataId = id, sortId = items.GetIntFromId(id, "sort"), dataObject = User.GetItemInfo(id) });
        }
        // False sorts before true, so owned companions lead, and sort numbers decide within each
        // group: an owned 7 stands before a missing 2.
        npcList.Sort((x, y) => (!x.possessionFlag, x.sortId).CompareTo((!y.possessionFlag, y.sortId)));
    }
}
