namespace Vantoria.Game.Data.Player;

/// <summary>An item of an achievement that is shown with an effect.</summary>
public class QorNewGetEffectfromAchievementClass
{
    public int itemID;

    /// <summary>False for another copy of a member.</summary>
    public bool newFlg;

    /// <summary>Copies of the member so far; -1 for a new item.</summary>
    public int getMemberNum = -1;
}
