/*
 * Keeps the state of a planet's area in fields that the rest of the assembly can read and set,
 * among them the open stage, the stage icons and the countdown. The methods keep none of these up
 * to date: each throws NotImplementedException.
 */
using System.Collections;

namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Shows the area of a planet and its stages.</summary>
public class QorPlanetAreaSelectController : Component
{
    internal bool IsLockWakeUpEffect;
    internal int openStageID;

    /// <summary>Until the bonus stage opens: in parts, and in seconds.</summary>
    internal readonly QorUtilClass.RemineTime remineTime = new();

    /// <summary>
    /// Stands apart from remineTime; nothing here keeps the two in step.
    /// </summary>
    internal int countTime;

    /// <summary>
    /// Starts empty and is never null; the icons change, but the list object stays.
    /// </summary>
    internal readonly List<QorStageIcon> StageIconList = [];
    internal Vector3 modelPositionOffset;

    /// <summary>
    /// Without a yield this is no iterator, so the exception comes at the call itself and not at
    /// the first step.
    /// </summary>
    public IEnumerator LoadArea(int areaId) => throw new NotImplementedException();

    public bool IsLoadSuccess() => throw new NotImplementedException();

    public void OnControllerDisable() => throw new NotImplementedException();

    public void PutAvater() => throw new NotImplementedException();

    public void UpdateSafeAreaCollider() => throw new NotImplementedException();

    public void PlanetAreaOpenCheck() => throw new NotImplementedException();

    public void StartBattleEndOpenArea() => throw new NotImplementedException();

    public void OpenFriendBonusDialog() => throw new NotImplementedException();

    public void CloseFriendBonusDialog(CallBackType type) => throw new NotImplementedException();

    public void CloseFrontierNewStagepOpenNotifyPopup() => throw new NotImplementedException();

    public int TargetBattleType(int stageID) => throw new NotImplementedException();

    public IEnumerator WaitGetBonusInfoFromStageId() => throw new NotImplementedException();
}
