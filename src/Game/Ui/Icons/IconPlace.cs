namespace Vantoria.Game.Ui.Icons;

/// <summary>A place for one icon out of the pool. It is given back when the place is out of sight.</summary>
public class IconPlace : Component
{
    (int Item, int Level) shown;

    internal QorItemIcon? Icon { get; private set; }

    /// <summary>Shows only the icon and the item's level.</summary>
    internal void Show(int item, int level = 0)
    {
        if (Icon.Alive() is { } same && shown == (item, level))
        {
            same.SetColor(Color.White);
            // It may have learned everything since then.
            same.ShowMastery();
            return;
        }
        Clear();
        shown = (item, level);
        if (QorIconPoolManager.Instance.Alive()?.CreateItemIcon(item, false, false, level, -1, -1, false,
            Transform)?.Get<QorItemIcon>() is not { } icon)
            return;
        icon.Transform.LocalPosition = Vector3.Zero;
        icon.SetDisableAllText();
        icon.levelLabelTicketEnabled = false;
        // Tickets and hammers have written a number there already.
        if (level == 0)
            icon.levelLabel.Alive()?.Enabled = false;
        // A pet shows its attribute besides its skill. Weapons need no sign of their owner.
        if (!Rules.SupporterCategoryCheck(User.GetItemCategory(item)))
            icon.DisableZIcon();
        icon.bCollider.Alive()?.Enabled = false;
        Icon = icon;
    }

    /// <param name="thing">The item as its wearer has it, who may be somebody else; null for a companion's first weapon.</param>
    internal void Show(int item, QorInventoryInfo? thing)
    {
        Show(item, thing?.itemLevel ?? 0);
        Icon.Alive()?.ShowMastery(thing);
    }

    internal void Clear()
    {
        if (Icon.Alive() is { } used)
            QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(used.Object, true);
        Icon = null;
    }

    protected override void DisableStep() => Clear();
}
