using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>Shows the area of a planet and its stages.</summary>
[StillToCome]
public class QorPlanetAreaSelectController : Component
{
    internal bool IsLockWakeUpEffect;
    internal int openStageID;

    /// <summary>Until the bonus stage opens: in parts, and in seconds.</summary>
    internal readonly QorUtilClass.RemineTime remineTime = new();

    internal int countTime;

    internal readonly List<QorStageIcon> StageIconList = [];
    internal Vector3 modelPositionOffset;

    public IEnumerator LoadArea(int areaId) { yield break; }

    public bool IsLoadSuccess() => false;

    public void OnControllerDisable() { }

    public void PutAvater() { }

    public void UpdateSafeAreaCollider() { }

    public void PlanetAreaOpenCheck() { }

    public void StartBattleEndOpenArea() { }

    public void OpenFriendBonusDialog() { }

    public void CloseFriendBonusDialog(CallBackType type) { }

    public void CloseFrontierNewStagepOpenNotifyPopup() { }

    public int TargetBattleType(int stageID) => 0;

    public IEnumerator WaitGetBonusInfoFromStageId() { yield break; }
}
