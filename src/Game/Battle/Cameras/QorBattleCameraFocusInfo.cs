namespace Vantoria.Game.Battle.Cameras;

/// <summary>Where the camera looks while a unit does something.</summary>
public class QorBattleCameraFocusInfo
{
    public CameraMode cameraMode;
    public float cameraHokanTime = 0.3f;

    /// <summary>A size, or how much the box around several units grows.</summary>
    public float cameraSize;

    /// <summary>Asked for again at every step.</summary>
    public bool keep;

    public enum CameraMode
    {
        None = 0,
        AllAndCharacter = 1,
        CharacterLock = 2,
        CharacterAndSelectList = 3,
        AllEnemy = 4,
        AllEnemyAndCharacter = 5,
        AllSupporterAndCharacter = 6,
        AllSupporter = 7,
        CharacterPosition = 8,
        CharacterAndTarget = 9,
        CharacterAndFrontAllCharacter = 10,
        CharacterAndFrontAllEnemys = 11,
        CharacterAndFrontAllPlayers = 12,
        Target = 13,
        AllPlayer = 14,
        AllPlayerAndCharacter = 15,
        TargetEnableForcus = 16,
    }
}
