namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Kinds of treasure challenge.</summary>
public enum TreasureChallengType
{
    NewUser = 3000,
    LimitedTimeOffer = 3001,
}
