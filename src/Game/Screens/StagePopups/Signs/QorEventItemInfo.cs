namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>A signboard on an isle with its special items.</summary>
public class QorEventItemInfo : Component
{
    /// <summary>Two things hang beside the middle, one alone in it.</summary>
    public const float Beside = 53;

    public Sprite Item1, Item2;

    /// <summary>The board, its words and its box.</summary>
    public Sprite GetIcon, Kanban, TreIcon;

    public void SetItemIcon(int stage)
    {
        GetExItemId(stage, out var first, out var second);
        GetIcon.Enabled = Kanban.Enabled = TreIcon.Enabled = first > 0;
        Item1.Transform.LocalPosition = Item1.Transform.LocalPosition with { X = second == 0 ? 0 : -Beside };
        SetItemInfo(first, Item1);
        SetItemInfo(second, Item2);
    }

    public void GetExItemId(int stage, out int first, out int second)
    {
        (first, second) =
            (Tables.GetIntFromLabel("stagedatas", stage, "kanban_item_id1"), Tables.GetIntFromLabel("stagedatas", stage, "kanban_item_id2"));
        if (first <= 0)
            (first, second) = (Math.Max(second, 0), 0);
    }

    public void SetItemInfo(int item, Sprite sprite)
    {
        sprite.Enabled = item > 0 && Tables.ContainsId("itemdatas", item);
        if (sprite.Enabled)
            QorIconManager2.Instance.ApplyIcon(sprite, User.GetIconID(item));
    }
}
