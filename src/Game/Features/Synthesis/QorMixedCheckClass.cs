namespace Vantoria.Game.Features.Synthesis;

/// <summary>One item of the synthesis screens: a material, a stone or what came out.</summary>
public class QorMixedCheckClass
{
    public int itemId;
    public int itemLevel;
    public int itemNum;
    public int itemExp;

    /// <summary>Of what came out, its gauge.</summary>
    public int itemMaxExp;

    public int itemMaster;
    public int SortID;

    /// <summary>How many the recipe needs.</summary>
    public int UseNum;

    /// <summary>The player has enough of them.</summary>
    public bool isHaveMaterialActive;
}
