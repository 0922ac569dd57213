namespace Vantoria.Game.Screens.Synthesis;

/// <summary>The results of a recipe's great success: three effects, of which the player chooses one.</summary>
public partial class QorMixedDaiseikouDataList
{
    public const int initValue = QorMixedDaiseikouData.initValue;

    /// <summary>Odds of a recipe that never succeeds greatly.</summary>
    public const int errorOddsValue = -1;

    /// <summary>Names all that it can make at once; 0 where it makes one thing.</summary>
    public int daiseikou_text_id;

    /// <summary>Hundredths of a percent.</summary>
    public int odds = errorOddsValue;

    public readonly QorMixedDaiseikouData[] data = [new(), new(), new()];

    /// <summary>Effect of the last result.</summary>
    public Type TypeIndex = Type._NONE;

    public enum Type
    {
        _NONE = -1,
        _MIN = 0,
        _A = 0,
        _B = 1,
        _C = 2,
        _MAX = 3,
    }

    public bool isDaiseikouActive() => odds > errorOddsValue;

    public bool isDaiseikouDataAllActive() => Array.TrueForAll(data, effect => effect.isAllActive());

    public int getFirstTypeAndKoukaResultItem() => data[0].getFirstKoukaResultItem();

    QorMixedDaiseikouData? getDaiseikouData() => getDaiseikouData((int)TypeIndex);

    QorMixedDaiseikouData? getDaiseikouData(int index) => data.ElementAtOrDefault(index);

    /// <summary>The last result.</summary>
    public bool getChoiceRid2(out int rid)
    {
        rid = initValue;
        return getDaiseikouData()?.getRid2(out rid) == true;
    }

    /// <summary>Remembers which effect has made the thing. One that the recipe does not name changes nothing.</summary>
    public void setChoice(int respons_rid2)
    {
        for (var type = 0; type < data.Length; type++)
        {
            if (Array.IndexOf(data[type].rid2, respons_rid2) is >= 0 and var kouka)
            {
                (TypeIndex, data[type].koukaIndex) = ((Type)type, (QorMixedDaiseikouData.KoukaIndex)kouka);
                return;
            }
        }
    }
}
