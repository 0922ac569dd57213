namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>Gives the view to a camera of the unit's own. Without one it gives the view back.</summary>
public abstract class CameraElement : QorSkillBaseElement2
{
    public string cameraName = "";

    /// <summary>It takes the place on the screen that the present one has.</summary>
    public bool useMainCameraSetting;

    public sealed override void RunElement()
    {
        if (onceFlag || recoveryFlag || QorBattleManager.Instance.Alive() is not { } battle)
            return;
        if (string.IsNullOrEmpty(cameraName))
            battle.ResetBattleCamera(true);
        else if (parentSkillManagerScr.Alive()?.GetBattleController() is { } unit)
            Show(battle, unit);
    }

    protected abstract void Show(QorBattleManager battle, QorBattleController2 unit);

    protected void TakePlace(Camera camera, QorBattleManager battle)
    {
        if (useMainCameraSetting && battle.mainBattleCamera.Alive() is { } main)
            (camera.Rect, camera.Depth) = (main.Rect, main.Depth);
    }
}
