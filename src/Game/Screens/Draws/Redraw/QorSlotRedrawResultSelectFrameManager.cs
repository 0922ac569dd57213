namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>One roll of a redraw, pegged to its line.</summary>
public class QorSlotRedrawResultSelectFrameManager : Component
{
    /// <summary>More copies of a companion count for nothing.</summary>
    const int MostCopies = 10;

    /// <summary>Places on the line; a single thing hangs in the last one, in the middle.</summary>
    public SceneObject[] Pegs = [];

    internal QorSlotRedrawResultSelectDialog RedrawDialog;

    readonly List<SceneObject> icons = [];

    internal void SetItemIcon(List<QorItemGetInfo> roll)
    {
        RecycleSlotItemIcon();
        var first = roll.Count == 1 ? Pegs.Length - 1 : 0;
        for (var place = 0; place < Pegs.Length; place++)
        {
            var thing = roll.ElementAtOrDefault(place - first);
            Pegs[place].SetActive(thing != null);
            if (thing != null && QorIconPoolManager.Instance.CreateItemIcon(thing.itemId, false, thing.newFlag, CopiesAt(roll, place - first), 0, 0, false,
                Pegs[place].Transform) is { } icon)
                Dress(icon);
        }
    }

    internal void RecycleSlotItemIcon()
    {
        foreach (var icon in icons)
            QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(icon, true);
        icons.Clear();
    }

    public void IconClick(SceneObject icon) => RedrawDialog.TapItemInfoButton(icon.Get<QorItemIcon>()!.iconId);

    protected override void DestructionStep() => RecycleSlotItemIcon();

    void Dress(SceneObject o)
    {
        icons.Add(o);
        o.Transform.LocalPosition = Vector3.Zero;
        var icon = o.Get<QorItemIcon>()!;
        icon.DisableMaxSprite();
        icon.SetIconClick(Object, nameof(IconClick));
        // Pages beside the one in the middle are seen, too.
        icon.RangeCheck.Alive()?.isCheck = false;
    }

    /// <summary>Those of a companion that the player would have besides the first.</summary>
    static int CopiesAt(List<QorItemGetInfo> roll, int place)
    {
        var id = roll[place].itemId;
        if (User.GetItemCategory(id) != (int)ItemCategory.CHARA)
            return 0;
        return Math.Min(User.GetItemNumInfo(id) + roll.Take(place).Count(thing => thing.itemId == id), MostCopies);
    }
}
