namespace Vantoria.Game.Screens.Synthesis;

/// <summary>One ingredient of a recipe, and the player's stock of it.</summary>
public class QorMixedMaterial
{
    /// <summary>The item; 0 where the recipe has no further one.</summary>
    public int mid;

    /// <summary>Number of pieces that the recipe needs.</summary>
    public int mnum;

    public int playerHaveNum;

    /// <summary>The last one of it is never cooked.</summary>
    public bool itemNumSubActive;

    int Usable => itemNumSubActive ? playerHaveNum - 1 : playerHaveNum;

    public bool isActive() => mid >= 1 && mnum > 0;

    public bool isHaveMaterial() => Usable > 0;

    /// <summary>Number of pieces that may be used.</summary>
    public int getPlayerHaveNum() => Math.Max(Usable, 0);

    /// <summary>Number of missing pieces.</summary>
    public int getPlayerNeedMaterialNum() => isActive() ? Math.Max(mnum - getPlayerHaveNum(), 0) : 0;

    public bool isHaveActive() => !isActive() || Usable >= mnum;
}
