namespace Vantoria.Game.Screens.Synthesis;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorMixedDaiseikouDataList
{
    public bool getType(out int type)
    {
        var isChosen = getDaiseikouData() != null;
        type = isChosen ? (int)TypeIndex : (int)Type._NONE;
        return isChosen;
    }

    public bool getChoiceActive() => getChoiceRid2(out _);
}
