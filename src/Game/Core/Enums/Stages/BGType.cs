namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Background position set of the battle background.</summary>
public enum BGType
{
    Default = 0,
    Event = 1,
}
