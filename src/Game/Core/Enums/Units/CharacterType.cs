namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Whose character an avatar is built for.</summary>
public enum CharacterType
{
    Player = 0,
    Friend = 1,
    Npc = 2,
}
