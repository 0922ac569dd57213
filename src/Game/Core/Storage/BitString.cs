namespace Vantoria.Game.Core.Storage;

/// <summary>Up to 32 bits: how many, and which.</summary>
public record struct BitString(int len, int val);
