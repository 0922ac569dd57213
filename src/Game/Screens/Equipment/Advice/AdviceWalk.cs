using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater;
using static Vantoria.Game.Screens.WorldMap.QorEquipRecommendController;

namespace Vantoria.Game.Screens.Equipment.Advice;

/// <summary>Equipment that a stage recommends and the player hasn't put on yet.</summary>
internal sealed class AdviceWalk
{
    readonly List<EquipRecommendItem> open;

    /// <summary>The princess's goods, worn or not.</summary>
    readonly List<int> goods;

    public AdviceWalk(List<EquipRecommendItem> advised, EquipRecommendState state, QorDeckInfo deck)
    {
        open = advised.FindAll(thing => thing.IsUsable && !thing.IsNpc);
        goods = [.. open.Where(thing => thing is { iTEM_TYPE: ITEM_TYPE.P_ACCSE_1, IsSupporter: false }).Select(thing => thing.ItemID)];
        if (IsChoice)
            return;
        foreach (var worn in open.FindAll(thing => StageAdvice.IsIn(deck, thing, state)))
            Take(worn.ItemID);
    }

    public bool IsOver => open.Count == 0;

    /// <summary>The next hook; pets come last.</summary>
    public EquipRecommendItem Next => open.MinBy(Order)!;

    /// <summary>Pets have a list of their own, so the player has to say which one he wants to see.</summary>
    public bool IsThingOrPet => IsChoice && open.Exists(thing => thing.IsSupporter) && !Next.IsSupporter;

    /// <summary>Any hook will do, until the player has decided for one enemy.</summary>
    public bool IsChoice => open.Exists(StageAdvice.IsEnough) || open.Exists(thing => thing.EnemyId != open[0].EnemyId);

    /// <summary>True when the list shows the item at this step.</summary>
    public bool Offers(int item) => Find(item) is { } thing && (IsChoice || Order(thing) == Order(Next));

    /// <summary>Called when the item was put on: removes recommendations for the same slot and for other enemies.</summary>
    public void Take(int item)
    {
        if (Find(item) is not { } taken)
            return;
        if (StageAdvice.IsEnough(taken))
            open.Clear();
        open.RemoveAll(thing => thing == taken || thing.EnemyId != taken.EnemyId
            || Order(thing) == Order(taken) && taken.iTEM_TYPE != ITEM_TYPE.P_ACCSE_1);
    }

    /// <summary>The player no longer has it.</summary>
    public void Forget(int item) => open.RemoveAll(thing => thing.ItemID == item);

    /// <summary>The hook for the next goods where several are needed. One alone may hang on either: the player says which.</summary>
    public ITEM_TYPE? FreeGoodsHook(QorDeckInfo deck) => IsChoice || goods.Count < 2 || Next.IsSupporter || Next.iTEM_TYPE != ITEM_TYPE.P_ACCSE_1 ? null
        : goods.Contains(deck.PrincessAccesID[0]) ? ITEM_TYPE.P_ACCSE_2 : ITEM_TYPE.P_ACCSE_1;

    static int Order(EquipRecommendItem thing) => thing.IsSupporter ? int.MaxValue : (int)thing.iTEM_TYPE;

    EquipRecommendItem? Find(int item) =>
        open.Find(thing => thing.ItemID == item) ?? open.Find(thing => thing.IsChara && thing.ItemID == User.GetItemCategory(item));
}
