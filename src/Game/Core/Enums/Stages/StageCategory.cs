namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Bounds of stage categories: normal stages, treasure ships (the old range began at 70), tiara ship.</summary>
public enum StageCategory
{
    NormalStageMin = 1,
    NormalStageMax = 7,
    TreasureShipMin = 20,
    TreasureShipMinOld = 70,
    TreasureShipMax = 89,
    TiareShip = 90,
}
