namespace Vantoria.Game.Data.Running;

/// <summary>A material and how much of it is used.</summary>
public class QorItemIconData
{
    public int ItemId;
    public int UseNum;
}
