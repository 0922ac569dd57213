namespace Vantoria.Game.Data.BattleRecord;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorGekiChitoseRouletteData
{
    public long GetCoinRate(GamblerSlotType result) => result switch
    {
        GamblerSlotType.GEKI_C_JACK_POT => JACK_POT_COIN_RATE,
        GamblerSlotType.GEKI_C_FANTASTIC => FANTASTIC_COIN_RATE,
        GamblerSlotType.GEKI_C_LUCKY => LUCKY_COIN_RATE,
        GamblerSlotType.GEKI_C_MISS => MISS_COIN_RATE,
        _ => 0,
    };
}
