namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Has a <see cref="ThingRing"/> or <see cref="QorBitSystem"/> that does not know by itself how many things it shows.</summary>
interface IRinged
{
    int ThingsInRing { get; }
}
