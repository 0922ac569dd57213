namespace Vantoria.Game.Data.Running;

// What was won comes into the inventory, also weapons that open another job.
public partial class QorDynamicStatusManager
{
    internal UntoldGifts Untold { get; private set; } = new();

    /// <summary>Categories of the job-change weapons that the player owns.</summary>
    internal List<int> HavePlayerTransWeapon = [];

    /// <summary>Achievements that are out of service count too.</summary>
    public bool IsDebugAchievement { get; set; }

    /// <summary>Adds items of a reply to the inventory.</summary>
    public void SetItemData(JsonList? items)
    {
        foreach (var item in items?.Tables() ?? [])
            if (CanBeKept(item.Int("item_id")))
                User.SaveItemData(item);
    }

    public void CheckHavePlayerTransWeapon()
    {
        HavePlayerTransWeapon.Clear();
        foreach (var item in User.InventoryInfoDict.Keys.Where(item => Tables.ContainsId("itemdatas", item)))
        {
            var category = CategoryOf(item);
            if (category > MaxOriginalNPCID && Rules.CategoryCheck(category) && Rules.CheckWeaponCategory(category))
                AddOnce(HavePlayerTransWeapon, category);
        }
    }

    internal static bool CanBeKept(int item) => Tables.ContainsId("itemdatas", item) && Rules.CheckStackItem(CategoryOf(item));

    internal static int CategoryOf(int item) => Tables.GetIntFromLabel("itemdatas", item, "category");
}
