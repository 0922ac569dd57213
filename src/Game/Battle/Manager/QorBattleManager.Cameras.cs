namespace Vantoria.Game.Battle.Manager;

// Which camera shows the battle.
public partial class QorBattleManager
{
    public Qor2DCameraController battleCameraScr;

    /// <summary>Lies over the main one and follows its place on the screen.</summary>
    public Camera? battle2DCamera;

    internal Camera? mainBattleCamera;

    /// <summary>The first turn begins with the camera far out, as the player has set it.</summary>
    internal bool isCameraOut;

    public void SetBattleCamera(Camera? cam, bool enableFlag) => throw new NotImplementedException();

    public void ResetBattleCamera(bool enableFlag) => throw new NotImplementedException();
}
