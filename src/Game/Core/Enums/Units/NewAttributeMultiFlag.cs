namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Off/on switch named for multiple new attributes; no behaviour is attached.</summary>
public enum NewAttributeMultiFlag
{
    Off = 0,
    On = 1,
}
