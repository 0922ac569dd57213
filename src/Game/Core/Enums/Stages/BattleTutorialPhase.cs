namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Phases of the battle tutorial.</summary>
public enum BattleTutorialPhase
{
    None = 0,
    LoseInfo = 500,
    SendServer1 = 501,
}
