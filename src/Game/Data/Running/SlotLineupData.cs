namespace Vantoria.Game.Data.Running;

/// <summary>One possible result of a draw, and its probability.</summary>
public class SlotLineupData
{
    public int ItemID;

    // Percent: in a single draw, a single redraw, eleven draws, eleven redraws.
    public float Normal;
    public float Retry;
    public float Normal11;
    public float Retry11;

    public int Category;
    public int Rare;
    public int NewFlag;
}
