namespace Vantoria.Game.Data.Player;

/// <summary>An item of a reward that is shown with an effect.</summary>
public class QorNewGetEffectfromRewardClass
{
    public int itemID;

    /// <summary>False for another copy of a member.</summary>
    public bool newFlg;
}
