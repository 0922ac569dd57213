namespace Vantoria.Game.Screens.Upgrade;

// What the card and the anvil beside it show.
public partial class QorItemUpGrade
{
    const int MissingText = 2095880, ReachedText = 2095881, NothingText = 2095882, NothingPassesText = 2095802;

    const float AnvilTop = 50;

    /// <summary>What lies on the anvil, and who stands behind it, while the panel is open.</summary>
    public SceneObject Forge;
    public ThingToy OnAnvil;

    public Label ItemName;
    public ValueChange Level;

    /// <summary>What the thing does, and what it would do.</summary>
    public Label Param, NextParam;

    public GrowthGauge Growth;
    public Label Point;

    public MaterialShelf Shelf;
    public IconGrid Grid;

    /// <summary>In place of materials: why there are none.</summary>
    public SceneObject EmptyMessageObj;
    public Label EmptyMessage;

    public PriceButton UpGradeButton;
    public QorCostOffPopUp CostOffPopUp;

    /// <summary>What is in, and what a choice that reaches so far would add.</summary>
    internal void ShowGrowth(GrowthGauge gauge, int reached, bool atOnce = false)
    {
        float needed = Math.Max(Choice.Needed, 1);
        var had = User.GetItemInfo(SelectItemID)!.itemGage;
        gauge.Show(had / needed, (reached - had) / needed, atOnce);
    }

    /// <summary>In words, for a gauge that reaches so far.</summary>
    internal string Missing(int reached) => Tables.GetText(reached < Choice.Needed ? MissingText : ReachedText)
        .Replace("%p0", $"{User.GetItemLevel(SelectItemID) + 1}").Replace("%p1", $"{Choice.Needed - reached:N0}");

    void LightForge(bool on)
    {
        Forge.SetActive(on);
        EquipScene.Figure.Object.SetActive(!on);
        // They would look out above the card.
        EquipScene.EquipChange!.Kinds.Object.SetActive(!on);
        if (!on)
            return;
        OnAnvil.Show(SelectItemID);
        // Dolls stand on it.
        OnAnvil.Transform.LocalPosition = OnAnvil.Transform.LocalPosition with { Y = OnAnvil.IsFigure ? AnvilTop : AnvilTop + OnAnvil.ThingSize / 4 };
    }

    void ShowThing()
    {
        var owned = User.GetItemInfo(SelectItemID)!;
        ItemName.Text = Tables.GetItemNameFromID(SelectItemID);
        Level.Show(owned.itemLevel, owned.itemLevel + 1);
        var next = new QorInventoryInfo(SelectItemID, owned.itemLevel + 1, 1, 0, 0, 0);
        var facts = ThingFacts.Of(SelectItemID, owned, hasGauge: true).Zip(ThingFacts.Of(SelectItemID, next, hasGauge: true));
        (Param.Text, NextParam.Text) = facts.FirstOrDefault(fact => fact.First != fact.Second);
        ShowGrowth(Growth, Choice.Gauge, atOnce: true);
        if (Run.ItemUpGradeCostOff)
            Rules.SetCostOffPopUp(SelectItemID, CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
    }

    void ShowMaterials(bool fromTop)
    {
        Grid.Show(Choice.Materials.Count, Choice.Passed, 0, fromTop);
        EmptyMessageObj.SetActive(Choice.Passed == 0);
        EmptyMessage.Text = Tables.GetText(Choice.Materials.Count == 0 ? NothingText : NothingPassesText);
    }

    void ShowChoice()
    {
        foreach (var (place, icon) in Grid.Shown)
            icon.SelectIconSet(Choice.Materials[place].UseNum > 0);
        Shelf.Show(Choice.Chosen);
        ShowGrowth(Growth, Choice.Gauge);
        Point.Text = Missing(Choice.Gauge);
        if (Choice.Chosen.Any())
            UpGradeButton.Show(Choice.Price, User.Gold);
        else
            UpGradeButton.Rest();
    }

    QorItemIcon? CreateIcon(QorItemClass material)
    {
        var icon = QorIconPoolManager.Instance.CreateItemIcon(material.itemId, false, false, 0, AnvilChoice.SpareOf(material), material.UseNum,
            material.itemId == SelectItemID, null)?.Get<QorItemIcon>();
        if (icon == null)
            return null;
        icon.SetDisableUse(true);
        icon.DisableMaxSprite();
        icon.DisableZIcon();
        icon.SelectIconSet(material.UseNum > 0);
        return icon;
    }
}
