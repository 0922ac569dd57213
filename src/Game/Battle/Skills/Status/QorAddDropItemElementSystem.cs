/*
 * Run announces one kind of drop at a place through the battle manager, then books it in the
 * battle's record. Coins carry a value for each piece, while the experience kinds are sent as
 * fever slots of the gamble.
 */
namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>One kind of drops that a skill adds to the battle.</summary>
public class QorAddDropItemElementSystem
{
    public AddItemType addItemType;
    public int addNum;

    public int addCoinValue;

    public enum AddItemType
    {
        None = 0,
        Coin = 1,
        WeaponExp = 2,
        DressExp = 3,
        AccesoryExp = 4,
        GoodsExp = 5,
    }

    public void Run(QorBattleManager battle, QorBattleData2 record, Vector3 place)
    {
        if (addItemType == AddItemType.None)
            return;
        if (addItemType == AddItemType.Coin)
        {
            battle.NotifyAddCoin(addNum, addCoinValue, place);
            // Widened to long before multiplying, so a large number of valuable coins can't
            // overflow int.
            record.goldSumDropItemSystem += (long)addNum * addCoinValue;
        }
        else
        {
            battle.NotifyGambleSlotItem((int)(addItemType switch
            {
                AddItemType.WeaponExp => GamblerSlotType.WEPON_FEVER,
                AddItemType.DressExp => GamblerSlotType.DRESS_FEVER,
                AddItemType.AccesoryExp => GamblerSlotType.ACCESORY_FEVER,
                _ => GamblerSlotType.GOODS_FEVER,
            }), addNum, place);
        }
        // None has returned above, so the lowest index is 0 for Coin and the highest 4 for
        // GoodsExp.
        record.summaryDropItemSystem[(int)addItemType - 1] += addNum;
    }
}
