namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Notices of event stages (4 is not used).</summary>
public enum EventStageNoticeType
{
    TreasureBoxAttack = 0,
    NightMareHalloween = 1,
    TreasureHouse = 2,
    IceLand = 3,
    GuerrillaBoss = 5,
}
