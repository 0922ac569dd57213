namespace Vantoria.Game.Data.Running;

/// <summary>What becomes of a battle that ended with the game. The player decides at the login, and the map does it.</summary>
internal enum InterruptedBattle
{
    None,
    TakeUp,
    GiveUp,
}
