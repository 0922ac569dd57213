namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Plays counted on a stage that can be cleared twice. Nothing uses it yet.</summary>
public enum PlayCountTypeAtClearTwoTime
{
    None = 0,
    One = 1,
    Two = 2,
}
