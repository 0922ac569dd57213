namespace Vantoria.Game.Screens.Title;

/// <summary>
/// The exchange of items for material points: its texts and the player's points. The exchange itself is closed.
/// Nothing uses it yet.
/// </summary>
public partial class QorMagicpotSystem
{
    public enum ConvertTypes
    {
        ItemToCoin = 0,
        ItemToPoint = 1,
    }

    public enum TextIds
    {
        ConvertToPoint = 2002193,
        Convert = 2002194,
        PointTitle = 2002195,
        UnitPrice = 2002196,
        ManyDoYouConvert = 2002197,
        PointSum = 2002198,
        PointSumIs = 2002199,
        DoYouWantToConvertReally = 2002200,
    }

    public long GetPoint() => User.MaterialPoint;
}
