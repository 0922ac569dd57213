namespace Vantoria.Game.Screens.Synthesis.Stove;

/// <summary>The ingredients of a recipe. During an event a badge marks those that drop more often.</summary>
public class IngredientGrid : IconGrid
{
    public Template CostOffPrefab;

    readonly Dictionary<QorItemIcon, SceneObject> badges = [];

    protected override void Dress(QorItemIcon icon, bool passes)
    {
        base.Dress(icon, passes);
        var drop = Run.MaterialDropUpPatch ? Tables.GetIntFromLabel("mixed_itemdatas", icon.iconId, "drop_up") : 0;
        if (drop == 0 || Instantiate(CostOffPrefab, icon.Transform)?.Get<QorCostOffPopUp>() is not { } badge)
            return;
        badge.SetUpMessage(drop, flashing: true, isdrop: true);
        badges[icon] = badge.Object;
    }

    protected override void GiveBack(QorItemIcon icon)
    {
        // The icon goes to another screen.
        if (icon != null && badges.Remove(icon, out var badge))
            Destroy(badge);
        base.GiveBack(icon!);
    }
}
