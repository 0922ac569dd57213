namespace Vantoria.Game.Screens.Collection;

/// <summary>Details of an item. For a recipe the usual and the lucky result are shown.</summary>
public class QorCollectionItemPreviewInfo : Component
{
    /// <summary>Hardly more than a print on the linen.</summary>
    static readonly Color missing = new(0.36f, 0.28f, 0.2f, 0.3f);

    const int LinesAboveTraits = 4;

    public IconPlace Icon;
    public Label labelItemName, labelItemNameCategory;
    public QorMixedCheckItemParam Param;

    /// <summary>Traits of a companion, or of an item that changes a companion.</summary>
    public QorCharacteristicInfo CharacteristicInfo;

    public SceneObject ResultItemRoot;
    public QorMixedSelectItem NormalResultItem, DaiseikouResultItem;

    readonly QorMixedItemDataUnion recipe = new();

    SkillDetailButton[] Details =>
        [Param.Detail!, NormalResultItem.qorMixedCheckItemParam.Detail!, DaiseikouResultItem.qorMixedCheckItemParam.Detail!];

    /// <param name="screen">Windows open in front of it.</param>
    internal void Init(Transform screen)
    {
        foreach (var detail in Details)
            detail.Screen = screen;
    }

    /// <summary>False when no window of it is open.</summary>
    internal bool GoBack() => Array.Exists(Details, detail => detail.GoBack());

    /// <param name="own">The player's own item with its level; null for the basic form.</param>
    /// <param name="more">Additional lines: where the item comes from, or the number owned.</param>
    internal void Show(int item, QorInventoryInfo? own, IEnumerable<string> more)
    {
        var isRecipe = recipe.updateSelectMixedRecipeItemData(item);
        Show(item, own?.itemLevel ?? 0, ThingFacts.KindOf(item), isRecipe ? [] : WithMore(ThingFacts.Of(item, own), [.. more], LinesFor(item)));
        Icon.Show(item, own);
        ResultItemRoot.SetActive(isRecipe);
        if (!isRecipe)
            return;
        NormalResultItem.SetItemInfo(recipe.rid, isSlotItemPreView: true);
        QorMixedUtil.setDaiseikouResultItem(recipe, DaiseikouResultItem, isSlotPreView: true);
    }

    /// <summary>Common things are found in more places than there is room for.</summary>
    static List<string> WithMore(IEnumerable<string> facts, List<string> more, int most)
    {
        const int fewest = 2;
        List<string> lines = [.. facts.Where(words => words != "")];
        var room = Math.Max(most - lines.Count, fewest);
        lines.AddRange(more.Take(room));
        if (more.Count > room)
            lines[^1] += " …";
        return lines;
    }

    /// <summary>Uses texts of the screen.</summary>
    /// <param name="carried">By a companion of the player: it may give him other colours and traits.</param>
    internal void Show(int item, int level, string kind, IEnumerable<string> lines, int carried = 0)
    {
        ResultItemRoot.SetActive(false);
        (labelItemName.Text, labelItemNameCategory.Text) = (Tables.GetItemNameFromID(item), kind);
        Icon.Show(item, level);
        if (carried > 0)
            QorIconManager2.Instance.Alive()?.ApplyMemberIcon(Icon.Icon.Alive()?.iconSprite, item, carried);
        Param.Show(item, lines, LinesFor(item));
        CharacteristicInfo.RecycleCharacteristicIcon();
        if (TraitsOf(item) is var (job, weapon))
            CharacteristicInfo.CreateCharacteristicInfo(job, Math.Max(weapon, carried), QorCharacteristicInfo.LIST_TYPE.TwoRows, false, true, false, false);
    }

    internal void Darken() => Icon.Icon.Alive()?.SetColor(missing);

    protected override void DisableStep()
    {
        CharacteristicInfo.FoecrDeleateCharacteristicInfoText();
        CharacteristicInfo.RecycleCharacteristicIcon();
    }

    int LinesFor(int item) => TraitsOf(item) == null ? Param.Lines.Length : LinesAboveTraits;

    /// <summary>Most weapons leave their companion as he is.</summary>
    static (int Job, int Weapon)? TraitsOf(int item)
    {
        var category = User.GetItemCategory(item);
        if (category == (int)ItemCategory.CHARA)
            return (item, 0);
        // Companions out of storybooks have no second self: their tools change nothing either.
        var job = User.GetJobFromWeaponID(item);
        return Rules.CheckTransmigrationItem(item) && Rules.IsEvolvedJob(job) ? (job, item) : null;
    }
}
