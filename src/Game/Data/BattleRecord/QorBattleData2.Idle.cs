namespace Vantoria.Game.Data.BattleRecord;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorBattleData2
{
    public const int AttackOrderMax = 10;
    public const int SLOT_LIMIT = 200;
    public const int LIMIT_SLOT_BOX = 99;
    public const int LIMIT_SLOT_EXP = 999;

    public QorGekiChitoseRouletteData GetGekiChitoseRouletteData => GekiChitoseRouletteData;

    public void SetPrincessAcceBuffData(int id, QorPrincessEquipItem.MainEffectType buffId, int value) => playerPrincessAcceID = id;

    public int GetTotalCrownCountEx() => (int)Sum(waveDatas, wave => wave.totalCrownCount);

    public int GetFriendPrincessAcceItemId() => friendInfo?.princessAcceItemId[0] ?? 0;
}
