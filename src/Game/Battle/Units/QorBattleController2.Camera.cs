namespace Vantoria.Game.Battle.Units;

/// <summary>Brings a unit and what matters to it into the picture.</summary>
public partial class QorBattleController2
{
    /// <summary>One of the unit's own cameras.</summary>
    public Camera? SearchCamera(string cname) => throw new NotImplementedException();

    public void AdjustBattleCamera(QorBattleCameraFocusInfo? focusInfo, List<int>? focusIds) => throw new NotImplementedException();

    public void AdjustBattleCamera(QorBattleCameraFocusInfo.CameraMode cameraMode, float hokanTime, float cameraSize, List<int>? focusIds,
        bool freeY, bool limitOff, Qor2DCameraController.EndLimitMode endLimitMode, bool enablePreView) => throw new NotImplementedException();

    public void EncapsulateCharacterId(ref Bounds bounds, int id, float addsize) => throw new NotImplementedException();

    public void EncapsulateCharacterDirection(ref Bounds bounds, QorBattleController2? tbc, float addsize, Vector3 basePos, Vector3 baseNormal) =>
        throw new NotImplementedException();

    public bool GetCharacterBounds(ref Bounds bounds, int id, float addsize) => throw new NotImplementedException();

    public Bounds GetBounds() => throw new NotImplementedException();

    public Bounds GetBounds(float size) => throw new NotImplementedException();

    public Bounds GetBoundsExtent(float addSize) => throw new NotImplementedException();
}
