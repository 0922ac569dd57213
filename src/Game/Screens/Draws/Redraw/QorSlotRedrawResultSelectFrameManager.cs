namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>One result of a redraw, pegged to its line.</summary>
public class QorSlotRedrawResultSelectFrameManager : Component
{
    /// <summary>More copies of a companion count for nothing.</summary>
    const int MostCopies = 10;

    static readonly Vector3 copies = new(25, 25, 1);

    /// <summary>Parents of the icons. Each hangs from its peg on one of the two ropes.</summary>
    public Transform[] ItemIconTransforms = [];

    /// <summary>From one rope to the other, from one peg to the next, and how wide the pegs may stand together.</summary>
    public float Down, Pitch, Width;

    internal QorSlotRedrawResultSelectDialog RedrawDialog;

    readonly List<SceneObject> icons = [];

    internal void SetItemIcon(List<QorItemGetInfo> roll)
    {
        RecycleSlotItemIcon();
        var across = (roll.Count + 1) / 2;
        var size = Math.Min(Width / across / Pitch, 1);
        for (var place = 0; place < ItemIconTransforms.Length; place++)
        {
            var peg = ItemIconTransforms[place].Parent!;
            peg.Object.SetActive(place < roll.Count);
            if (place >= roll.Count)
                continue;
            var (row, column) = Math.DivRem(place, across);
            var last = (row == 0 ? across : roll.Count - across) - 1;
            (peg.LocalPosition, peg.LocalScale) = (new((column - last / 2f) * Pitch * size, -row * Down, 0), new(size, size, 1));
            var thing = roll[place];
            if (QorIconPoolManager.Instance.CreateItemIcon(thing.itemId, false, thing.newFlag, CopiesAt(roll, place), 0, 0, false,
                ItemIconTransforms[place])
                is { } icon)
                Dress(icon);
        }
    }

    void RecycleSlotItemIcon()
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
        // The number of copies is smaller than the face.
        icon.levelLabel.Alive()?.Transform.LocalScale = copies;
        icon.SetIconClick(Object, nameof(IconClick));
        // Pages beside the one in the middle are seen, too.
        icon.RangeCheck.Alive()?.isCheck = false;
    }

    /// <summary>Number of copies of a companion besides the first one.</summary>
    static int CopiesAt(List<QorItemGetInfo> roll, int place)
    {
        var id = roll[place].itemId;
        if (User.GetItemCategory(id) != (int)ItemCategory.CHARA)
            return 0;
        return Math.Min(User.GetItemNumInfo(id) + roll.Take(place).Count(thing => thing.itemId == id), MostCopies);
    }
}
