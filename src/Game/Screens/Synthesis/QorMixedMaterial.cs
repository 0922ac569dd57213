namespace Vantoria.Game.Screens.Synthesis;

/// <summary>One ingredient of a recipe, and what the player has of it.</summary>
public class QorMixedMaterial
{
    /// <summary>The item; 0 where the recipe has no further one.</summary>
    public int mid;

    /// <summary>How many go into the kettle.</summary>
    public int mnum;

    public int playerHaveNum;

    /// <summary>The last one of it is never cooked.</summary>
    public bool itemNumSubActive;

    int Usable => itemNumSubActive ? playerHaveNum - 1 : playerHaveNum;

    public bool isActive() => mid >= 1 && mnum > 0;

    public bool isHaveMaterial() => Usable > 0;

    /// <summary>As many as may be cooked.</summary>
    public int getPlayerHaveNum() => Math.Max(Usable, 0);

    /// <summary>How many are missing.</summary>
    public int getPlayerNeedMaterialNum() => isActive() ? Math.Max(mnum - getPlayerHaveNum(), 0) : 0;

    public bool isHaveActive() => !isActive() || Usable >= mnum;
}
