namespace Vantoria.Game.Core.Enums;

/// <summary>Levels of a category tree; no behaviour is attached.</summary>
public enum NodeCategory
{
    Root = 0,
    Category1 = 1,
    Category2 = 2,
    Category3 = 3,
    Category4 = 4,
    Category5 = 5,
}
