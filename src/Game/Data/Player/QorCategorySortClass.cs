namespace Vantoria.Game.Data.Player;

/// <summary>A page of a list: the items of one category.</summary>
public class QorCategorySortClass
{
    public int SortID;
    public int Category;
}
