/*
 * Fills the texts, icons and price that accompany the item in ItemInfo. SettingStart first reads
 * category and rank from the item table, because the headline, name, panel and attribute icon
 * branch on them. It then writes those parts and finally opens the stage with the item's icon and
 * rank. The player's own inventory entry is looked up only when inventoryFlag is set, and
 * otherwise passed on as null.
 */
using static Vantoria.Game.Core.Enums.Things.ItemCategory;

namespace Vantoria.Game.Screens.Draws.Reveal;

// Texts about the present item.
public partial class QorNewItemGet
{
    const int NewCompanionText = 2095640, KnownCompanionText = 2095641, NewPetText = 2095642, NewDressText = 2095643, NewToolText = 2095644,
        GotText = 2095645, EvolvedText = 2095646, ChangedText = 2095647, PresentText = 2095651;

    public ScaleTween newSpriteTweener;

    /// <summary>Number of items.</summary>
    public Label itemClearanceLabel;

    /// <summary>Attribute of companions, pets and weapons.</summary>
    public Sprite zIcon;
    public Atlas? atlas01, atlas02;

    public Label[] infoLabels = [];

    /// <summary>The companion that carries this weapon.</summary>
    public QorBattleRouletteIcon cIcon;

    public SceneObject priceObject;
    public Label labelSellCoin;

    bool IsCharacter => ItemInfo.itemId <= LastCompanion;

    /// <summary>Money and tickets are never marked as new.</summary>
    bool IsNew => ItemInfo.newFlag && (ItemCategory)Category is not (GoldTicket or ContinueTicket or SlotLevelGold or SlotGold
        or FriendTicket or PremiumTicket
        or SLOT_REDRAW_TICKET or NAVIGATING_TICKET or MEDAL or CASINO_CP_LIMIT_UP or MEMBER_PLUS_ONE);

    /// <summary>
    /// Relies on ShowPanel filling the labels from the first one on and blanking the rest: an empty
    /// first label means no facts at all.
    /// </summary>
    bool HasPanel => infoLabels.Length > 0 && infoLabels[0].Text != "";

    void SettingStart()
    {
        var item = ItemInfo.itemId;
        var owned = ItemInfo.inventoryFlag ? User.GetItemInfo(item) : null;
        (Category, Rank) = (Value("category"), Value("rank"));
        // HeadlineOf reads this, so it has to be set before the headline is chosen.
        isKnown = IsCharacter && IsDoubleUp(item);

        ReSetTweener();
        Rewind(newSpriteTweener);

        messageLabel.Text = Tables.GetText(HeadlineOf(item));
        ShowName(item, owned);
        ShowPanel(item, owned);
        SetAttributeSprite(item, zIcon);
        PreparePlus();
        stars.Prepare(Rank);
        stage.Open(item, Value("icon"), Rank, BoxLook);
    }

    int Value(string column) => Tables.GetIntFromLabel("itemdatas", ItemInfo.itemId, column);

    /// <summary>
    /// The first match wins: a companion with a PlusOneItemID gets PresentText even when it is
    /// already known, and an evolved item is announced as such even when it is new.
    /// </summary>
    int HeadlineOf(int item) =>
        IsCharacter ? PlusOneItemID > 0 ? PresentText : isKnown ? KnownCompanionText : NewCompanionText
        : EvolutionType ? EvolvedText
        : OtherEvolutionTYpe ? ChangedText
        : !IsNew ? GotText
        : Rules.SupporterCategoryCheck(Category) ? NewPetText
        : Rules.CheckPrincessDressCategory(Category) ? NewDressText
        : ThingFacts.CarrierOf(item) > 0 ? NewToolText
        : GotText;

    void ShowName(int item, QorInventoryInfo? owned)
    {
        var name = (ItemCategory)Category == SlotLevelGold
            ? User.GetCoinClearanceRateLevelString(item, SlotType, true, Tables.GetItemNameFromID(item)) : Tables.GetItemNameFromID(item);
        itemNameLabel.Text = owned is { itemLevel: > 0 } && !IsCharacter ? $"{name} +{owned.itemLevel}" : name;
        kindLabel.Text = ThingFacts.KindOf(item);
        // The clearance column holds the count for tickets, but the price for other things, see
        // ShowPanel.
        var count = Rules.TicketCategoryCheck(Category) ? Value("clearance") : 1;
        itemClearanceLabel.Text = count > 1 ? $"×{count:N0}" : "";
    }

    void ShowPanel(int item, QorInventoryInfo? owned)
    {
        const int mostLines = 4;
        // Of a ticket this is its count, and nobody buys it.
        var price = Rules.CheckPrincessDressCategory(Category) || Rules.TicketCategoryCheck(Category) ? 0 : Value("clearance");
        var line = 0;
        if (!IsCharacter)
        {
            // Facts beyond the last label are dropped, so line counts only those written.
            foreach (var fact in ThingFacts.InLines([.. ThingFacts.Of(item, owned).Where(fact => fact != "")], infoLabels[0], mostLines))
            {
                if (line < infoLabels.Length)
                    infoLabels[line++].Text = fact;
            }
        }
        // The price takes a line of its own below the facts. With three facts and a price this is
        // 4, which puts the price three line heights below the first label.
        var lines = line + (price > 0 ? 1 : 0);
        for (; line < infoLabels.Length; line++)
            infoLabels[line].Text = "";
        FitPaper(lines);
        priceObject.SetActive(price > 0);
        labelSellCoin.Text = $"{price:N0}";
        priceObject.Transform.LocalPosition =
            priceObject.Transform.LocalPosition with { Y = infoLabels[0].Transform.LocalPosition.Y - (lines - 1) * lineHeight };
        // Without a living icon list the carrier counts as 0, which hides its icon.
        var carrier = QorCharaIconList.Instance.Alive() != null ? ThingFacts.CarrierOf(item) : 0;
        cIcon.Object.SetActive(carrier > 0);
        if (carrier > 0)
            EnableCharaIcon(carrier);
    }

    void EnableCharaIcon(int job)
    {
        cIcon.SetDrawLevel(false);
        cIcon.SetIconJob(job, false);
        cIcon.SetAttribute(-1);
    }

    void SetAttributeSprite(int item, Sprite zicon)
    {
        var isTool = Rules.WeaponCategoryCheck(Category);
        var isPet = Rules.SupporterCategoryCheck(Category);
        // The comparison with MaxOriginalNPCID applies to weapons only; companions and pets need
        // just the open rank.
        zicon.Enabled = Rules.CheckOpenRank6() && (IsCharacter || isPet || isTool && Category > Run.MaxOriginalNPCID);
        if (!zicon.Enabled)
            return;
        // A weapon's category serves as the number of its companion, a pet's attribute comes from
        // its own table, and a companion stands for itself.
        var owner = isTool ? Category : isPet ? Tables.GetIntFromLabel("supporter_data", Tables.GetSupporterDataID(item), "Attribute") : item;
        var atlas = Rules.IsNewAttributeTypeAtJob(owner) ? atlas02 : atlas01;
        // If the chosen atlas is missing, the sprite keeps its present one.
        if (atlas != null)
            zicon.Atlas = atlas;
        zicon.SpriteName = isPet ? Run.zIcon(owner) : Rules.GetCharaAttributeIcon(owner);
    }
}
