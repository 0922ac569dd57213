namespace Vantoria.Game.Battle.Units.Princess;

// How it stands on the screens that show it: how far beside its place, and turned by how many degrees.
public partial class QorPetBattleController
{
    public float WorldMapDiff, EquipDiff, PetViewDiff, PetViewDiff_H;

    public bool adjustRotateAtWorldMap;
    public float adjustAngle_x, adjustAngle_y, adjustAngle_z;
    public float IdolAdjustAngle_x, IdolAdjustAngle_y = 180, IdolAdjustAngle_z;
    public Vector3 WinAdjustAngle = new(0, 180, 0), MoveAdjustAngle;
}
