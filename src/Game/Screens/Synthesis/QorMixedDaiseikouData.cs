namespace Vantoria.Game.Screens.Synthesis;

/// <summary>The results of a great success for one effect that the player can choose: one of three items.</summary>
public partial class QorMixedDaiseikouData
{
    /// <summary>Value when the recipe names no item.</summary>
    public const int initValue = 0;

    public readonly int[] rid2 = new int[(int)KoukaIndex._MAX];

    /// <summary>The last result.</summary>
    public KoukaIndex koukaIndex = KoukaIndex._NONE;

    /// <summary>The effect in one line.</summary>
    public int princessSubParamTextID;

    public enum KoukaIndex
    {
        _NONE = -1,
        _MIN = 0,
        _00 = 0,
        _01 = 1,
        _02 = 2,
        _MAX = 3,
    }

    bool IsChosen => koukaIndex is >= KoukaIndex._MIN and < KoukaIndex._MAX;

    public bool getRid2(out int rid)
    {
        rid = IsChosen ? rid2[(int)koukaIndex] : initValue;
        return IsChosen;
    }

    public bool isAllActive() => Array.TrueForAll(rid2, rid => rid > initValue);

    public int getFirstKoukaResultItem() => rid2[0];

    public bool haveItemChk(int n) => haveItemNumChk(n) > 0;

    int haveItemNumChk(int n) => User.GetItemNumInfo(rid2[n]);
}
