namespace Vantoria.Game.Screens.Synthesis;

/// <summary>One item of the synthesis screens: a material, a stone or what came out.</summary>
public class QorMixedCheckClass : ItemEntry
{
    /// <summary>How many the recipe needs.</summary>
    public int UseNum;

    /// <summary>The player has enough of them.</summary>
    public bool isHaveMaterialActive;
}
