/*
 * Shows one item with its icon, name and a line of facts, or an empty tray with NonIcon for an ID
 * below 1. Show sets all parts on each call, so the same tray can go from one item to another.
 */
namespace Vantoria.Game.Screens.Party.Search;

/// <summary>One item of a search: the pet, the map or an aid.</summary>
public class SearchTray : Component
{
    const int LevelText = 2000001;

    const string Aids = "mst_search_items";

    public IconPlace Icon;

    /// <summary>Seen as long as nothing is chosen.</summary>
    public SceneObject NonIcon;

    public Label ItemName, Paramater;

    /// <param name="item">Below 1 for nothing.</param>
    internal void Show(int item)
    {
        NonIcon.SetActive(item < 1);
        if (item < 1)
        {
            Icon.Clear();
            ItemName.Text = Paramater.Text = "";
            return;
        }
        Icon.Show(item);
        ItemName.Text = Tables.GetItemNameFromID(item);
        Paramater.Text = FactsOf(item);
    }

    static string FactsOf(int item)
    {
        // The aids table is asked first; an item that is neither in it nor a pet gets an empty
        // line.
        if (Tables.GetTableData(Aids) is { } aids && aids.ContainsId(item))
            return Rules.CreateParamaterText(aids, item);
        if (!Rules.SupporterCategoryCheck(User.GetItemCategory(item)))
            return "";
        var level = User.GetItemLevel(item);
        return $"{Tables.GetText(LevelText)
            .Replace("%d", level.ToString())}   {string.Join("   ", ThingFacts.Strength(item, level))}   {QorFriendBase.PetSkillOf(item, level)}";
    }
}
