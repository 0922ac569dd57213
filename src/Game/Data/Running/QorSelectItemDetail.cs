namespace Vantoria.Game.Data.Running;

/// <summary>One of the things that a hammer improves together, as the server hears of it.</summary>
public class QorSelectItemDetail
{
    public List<QorItemIconData> UseMaterialList = [];
}
