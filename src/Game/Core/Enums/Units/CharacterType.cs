namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Owner of the character for which an avatar is built.</summary>
public enum CharacterType
{
    Player = 0,
    Friend = 1,
    Npc = 2,
}
