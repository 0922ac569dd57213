/*
 * Declares two ranking helpers, one giving an index for a percentage and one giving a text for an
 * index and a number.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public string GetRankingIDTxt(int index, int num) => throw new NotImplementedException();

    public int GetRankingIDIndex(int myPercent) => throw new NotImplementedException();
}
