using System.Collections;

namespace Vantoria.Game.Screens.Party.Search;

/// <summary>Drops the pet's finds out of its basket one by one. New ones are revealed afterwards.</summary>
public class QorSearchResultList : Component
{
    const string Drop = "P_SE_Draw_Drop_1";

    /// <summary>Seconds between two things.</summary>
    const float DropTime = 0.2f;

    public QorEmployeeSearch EmployeeSearch;
    public IconGrid List;
    public Label Names;
    public Template newItemGetPrefab;

    internal readonly List<QorSearchResultItemClass> GetItemIDList = [];

    int seen;

    /// <summary>Finds are shown: nothing can be tapped.</summary>
    internal bool ItemGetEndPerform { get; private set; }

    internal static IEnumerable<JsonTable> Finds(JsonTable reply, string list) =>
        reply.List(list)?.Tables().Where(find => find.Int("item_id") > 0) ?? [];

    /// <summary>Must be called before the finds are added to the inventory, because that decides which are new.</summary>
    internal void TakeFinds(JsonTable reply)
    {
        GetItemIDList.Clear();
        foreach (var (list, isByAid) in (ReadOnlySpan<(string, bool)>)[("item", false), ("elsi", true)])
        {
            foreach (var find in Finds(reply, list))
            {
                var id = find.Int("item_id");
                GetItemIDList.Add(new(id, isByAid, User.GetItemInfo(id) == null && !Rules.TicketCategoryCheck(User.GetItemCategory(id))
                    && !GetItemIDList.Exists(other => other.itemId == id)));
            }
        }
    }

    internal void DrawSearchResultList()
    {
        seen = 0;
        Names.Text = string.Join(QorDataTableManager.Comma,
            GetItemIDList.CountBy(find => find.itemId).Select(find => $"{Tables.GetItemNameFromID(find.Key)} ×{find.Value}"));
        // Their names tell everything at once.
        Unseen.Forget();
        List.Make = MakeIcon;
        StartRoutine(ShowFinds());
    }

    public void TapResultCloseButton()
    {
        if (EmployeeSearch.CanTap)
            EmployeeSearch.ShowSettings();
    }

    /// <summary>Told by the reveal.</summary>
    public void ItemGetPerformEnd() => ItemGetEndPerform = false;

    protected override void DisableStep()
    {
        ItemGetEndPerform = false;
        List.Alive()?.Clear();
    }

    IEnumerator ShowFinds()
    {
        ItemGetEndPerform = true;
        while (seen < GetItemIDList.Count)
        {
            yield return Wait.Seconds(DropTime);
            seen++;
            List.Show(seen);
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(Drop, 1, 1 + seen * 0.05f);
        }
        QorItemGetInfo[] news = [.. GetItemIDList.Where(find => find.isNew).Select(find => new QorItemGetInfo(find.itemId, true))];
        if (news.Length == 0 || EmployeeSearch.PutInFront(newItemGetPrefab)?.Get<QorNewItemGet>() is not { } reveal)
        {
            ItemGetEndPerform = false;
            yield break;
        }
        reveal.SetFinishEventReceiver(Object, nameof(ItemGetPerformEnd));
        reveal.Init([.. news], true, true, true);
        // The reveal destroys itself at its end, and also after an error.
        while (ItemGetEndPerform && reveal != null)
            yield return null;
        ItemGetEndPerform = false;
    }

    QorItemIcon? MakeIcon(int place)
    {
        var find = GetItemIDList[place];
        var icon = QorIconPoolManager.Instance.CreateItemIcon(find.itemId, false, find.isNew, 0, -1, -1, false, List.Transform)?.Get<QorItemIcon>();
        icon.Alive()?.CheckIconSet(find.auxiliary);
        return icon;
    }
}
