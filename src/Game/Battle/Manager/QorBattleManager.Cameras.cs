namespace Vantoria.Game.Battle.Manager;

// Choice of the camera that shows the battle.
public partial class QorBattleManager
{
    public Qor2DCameraController battleCameraScr;

    /// <summary>Lies over the main one and follows its place on the screen.</summary>
    public Camera? battle2DCamera;

    internal Camera? mainBattleCamera;

    /// <summary>The first turn begins with the camera far out, as the player has set it.</summary>
    internal bool isCameraOut;

    /// <summary>Skills show themselves with cameras of their own.</summary>
    public void SetBattleCamera(Camera? cam, bool enableFlag)
    {
        if (cam.Alive() is not { } next)
            return;
        mainBattleCamera.Alive()?.Enabled = false;
        mainBattleCamera = next;
        next.Enabled = enableFlag;
        if (QorSceneManager.Instance is { } scenes)
            TellRotation(scenes.ScreenAcpect);
    }

    public void ResetBattleCamera(bool enableFlag) => SetBattleCamera(battleCameraScr.GetCamera(), enableFlag);

    public void ChangeScreenRotation(QorSceneManager.SCREEN_ACPECT screenAspect)
    {
        battleCameraScr.SetScreenRotation(screenAspect, true);
        TellRotation(screenAspect);
        var withBonuses = PauseMenu.ShowsBonuses;
        setGUIRotation(screenAspect);
        if (withBonuses)
            PauseMenu.ShowBonuses();
    }

    // Notifies components on the camera's object of the screen's orientation.
    void TellRotation(QorSceneManager.SCREEN_ACPECT screenAspect) =>
        mainBattleCamera.Alive()?.Object.Send("SetVirtical", screenAspect == QorSceneManager.SCREEN_ACPECT.VERTICAL);

    /// <summary>The enemy that a shot meets first; null when all are dead.</summary>
    /// <param name="feelsBlows">Passes those on whom a shot would be wasted at this tide.</param>
    internal QorBattleController2? FindNextEnemy(bool feelsBlows = false)
    {
        QorBattleController2? next = null;
        foreach (var unit in enemyUnits)
        {
            if (feelsBlows && unit is TidalEnemyBattleController { IsGuarded: true })
                continue;
            if (unit.Alive() is { } enemy && enemy.IsRunning() && (next == null || enemy.Transform.Position.Z < next.Transform.Position.Z))
                next = enemy;
        }
        return next;
    }

    /// <summary>Allows or forbids camera control by the player.</summary>
    public void SetCameraControl(bool sw)
    {
        if (battleCameraScr.Alive() is { } camera)
            camera.isOperation = sw;
    }

    internal void ShowCameras(bool sw)
    {
        battleCameraScr.Alive()?.Object.SetActive(sw);
        battle2DCamera.Alive()?.Object.SetActive(sw);
    }

    internal void StartCameras()
    {
        ShowCameras(true);
        battleCameraScr.SetAllLimmit(true);
        battleCameraScr.NotifyStartBattle();
        ResetReplacementShader();
    }

    /// <summary>As many pictures a second as the player wants; the battle goes alike with any number.</summary>
    internal static void SetFrames(bool isBattle)
    {
        QorOptionSettings.Instance.Alive()?.ReflectionOptionFrameRate(isBattle);
        App.FrameLength = isBattle ? BattlePace.Frame : 0;
    }
}
