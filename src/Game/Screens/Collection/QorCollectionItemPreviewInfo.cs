namespace Vantoria.Game.Screens.Collection;

/// <summary>All there is to know about a thing, on paper. A recipe lays out what comes of it, usually and with luck.</summary>
public class QorCollectionItemPreviewInfo : Component
{
    /// <summary>Hardly more than a print on the linen.</summary>
    static readonly Color missing = new(0.36f, 0.28f, 0.2f, 0.3f);

    public IconPlace Icon;
    public Label labelItemName, labelItemNameCategory;
    public QorMixedCheckItemParam Param;

    /// <summary>Of a companion, and of what changes one.</summary>
    public QorCharacteristicInfo CharacteristicInfo;

    public SceneObject ResultItemRoot;
    public QorMixedSelectItem NormalResultItem, DaiseikouResultItem;

    readonly QorMixedItemDataUnion recipe = new();

    SkillDetailButton[] Details =>
        [Param.Detail!, NormalResultItem.qorMixedCheckItemParam.Detail!, DaiseikouResultItem.qorMixedCheckItemParam.Detail!];

    /// <param name="screen">In front of it windows open.</param>
    internal void Init(Transform screen)
    {
        foreach (var detail in Details)
            detail.Screen = screen;
    }

    /// <summary>False when no window of it is open.</summary>
    internal bool GoBack() => Array.Exists(Details, detail => detail.GoBack());

    /// <param name="own">The player's, with its level; null for its basic form.</param>
    /// <param name="more">Tells what it does not do: where it comes from, or how many there are.</param>
    internal void Show(int item, QorInventoryInfo? own, IEnumerable<string> more)
    {
        var isRecipe = recipe.updateSelectMixedRecipeItemData(item);
        Show(item, own?.itemLevel ?? 0, ThingFacts.KindOf(item), isRecipe ? [] : [.. ThingFacts.Of(item, own), .. more]);
        ResultItemRoot.SetActive(isRecipe);
        if (!isRecipe)
            return;
        NormalResultItem.SetItemInfo(recipe.rid, isSlotItemPreView: true);
        QorMixedUtil.setDaiseikouResultItem(recipe, DaiseikouResultItem, isSlotPreView: true);
    }

    /// <summary>With the screen's own words.</summary>
    internal void Show(int item, int level, string kind, IEnumerable<string> lines)
    {
        ResultItemRoot.SetActive(false);
        (labelItemName.Text, labelItemNameCategory.Text) = (Tables.GetItemNameFromID(item), kind);
        Icon.Show(item, level);
        Param.Show(item, lines);
        CharacteristicInfo.RecycleCharacteristicIcon();
        if (TraitsOf(item) is var (job, weapon))
            CharacteristicInfo.CreateCharacteristicInfo(job, weapon, QorCharacteristicInfo.LIST_TYPE.TwoRows, false, true, false, false);
    }

    internal void Darken() => Icon.Icon.Alive()?.SetColor(missing);

    protected override void DisableStep()
    {
        CharacteristicInfo.FoecrDeleateCharacteristicInfoText();
        CharacteristicInfo.RecycleCharacteristicIcon();
    }

    /// <summary>Most weapons leave their companion as he is.</summary>
    static (int Job, int Weapon)? TraitsOf(int item)
    {
        var category = Tables.GetIntFromLabel("itemdatas", item, "category");
        if (category == (int)ItemCategory.CHARA)
            return (item, 0);
        return Rules.CheckTransmigrationItem(item) ? (User.GetJobFromWeaponID(item), item) : null;
    }
}
