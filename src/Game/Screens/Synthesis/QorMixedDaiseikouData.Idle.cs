namespace Vantoria.Game.Screens.Synthesis;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorMixedDaiseikouData
{
    public bool getKoukaIndex(out int index)
    {
        index = IsChosen ? (int)koukaIndex : (int)KoukaIndex._NONE;
        return IsChosen;
    }
}
