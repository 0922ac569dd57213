namespace Vantoria.Game.Battle.Units.Princess;

// How it is turned on the world map: beside the party, and alone on a search. Degrees.
public partial class QorPetBattleController
{
    public bool adjustRotateAtWorldMap;
    public float adjustAngle_x, adjustAngle_y, adjustAngle_z;
    public float IdolAdjustAngle_x, IdolAdjustAngle_y = 180, IdolAdjustAngle_z;
}
