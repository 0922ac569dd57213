namespace Vantoria.Game.Data.Running;

/// <summary>Whom the next battle hunts. The battle takes its enemies and their strength from it, and reports it.</summary>
/// <param name="Enemy">Row of the hunted enemy and its company; 0 when the battle is no hunt.</param>
/// <param name="FriendBonus">Times by which friends who have played lately make the party stronger.</param>
/// <param name="FriendPoints">What that bonus was calculated from, for the player to read.</param>
internal readonly record struct ChosenHunt(int Enemy, int Level, float FriendBonus = 1, int FriendPoints = 0)
{
    public static ChosenHunt None => new(0, 0);

    public bool IsOn => Enemy > 0;

    /// <summary>Nobody falls below the level at which all begin.</summary>
    public static bool CanCostLevels => SlotMark.HuntersLevelAfterDefeat.Value < SlotMark.HuntersLevel.Value;
}
