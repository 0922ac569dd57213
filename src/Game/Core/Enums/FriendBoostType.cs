namespace Vantoria.Game.Core.Enums;

/// <summary>The stat pair raised by a friend boost.</summary>
public enum FriendBoostType
{
    AtkAndHp = 0,
}
