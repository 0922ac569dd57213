using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The units of the battle, by kind and in the order in which they came.
public partial class QorBattleManager
{
    /// <summary>Builds the models of the party, the princess, the friend and the pets.</summary>
    public QorBattleCharacter bchara;

    internal QorPrincessBattleController2? princessUnit;

    /// <summary>Hidden models that carry the skills of the player's dress and of the friend's.</summary>
    internal QorPrincessBattleController2? princessSkillUnit, princessSkillFriendUnit;

    internal List<QorBattleController2> playerUnits = [];
    internal List<QorBattleController2> enemyUnits = [];
    internal List<QorBattleController2> gimmickUnits = [];
    internal List<QorBattleController2> summonUnits = [];
    internal List<QorBattleController2> coinUnits = [];
    internal List<QorBattleController2> itemUnits = [];
    internal List<QorBattleController2> supporterUnits = [];
    internal List<QorBattleController2> victoryGuestUnits = [];
    internal List<QorBattleController2> petUnits = [];

    /// <summary>Those of the wave before, while the next one comes.</summary>
    internal List<QorBattleController2>? backupEnemyUnits, backupGimmickUnits, backupCoinUnits, backupItemUnits, backupSupporterUnits, backupSummonUnits;

    /// <summary>Chosen to shoot in this turn; none while the player chooses.</summary>
    internal QorPlayerBattleController2? nowShotPlayer;

    /// <summary>Parent of all units.</summary>
    internal Transform? battleObjectsNode;

    public QorPlayerBattleController2? NowShotPlayer => nowShotPlayer;

    public void AddBattleObject(SceneObject obj, UnitType unittype) => throw new NotImplementedException();

    /// <summary>Places a model as a unit.</summary>
    public QorAvatar? setAvatar(string avaName, Vector3 pos, UnitType unittype, float addColliderHeight, int petId = 0, string petAvaName = "") =>
        throw new NotImplementedException();

    public int SearchPlayerUnitIndex(QorBattleController2? bc) => throw new NotImplementedException();

    public QorBattleController2? GetFriendBattleController() => throw new NotImplementedException();

    public void SetupTransformPlayer(QorPlayerBattleController2 beforeBc, QorPlayerBattleController2 afterBc, bool invisibleStart, string afterSkillName,
        float offsetY) => throw new NotImplementedException();

    public void CopyCharacterComponent(QorPlayerBattleController2 srcBc, QorPlayerBattleController2 dstBc) => throw new NotImplementedException();

    public void LoadAllPlayerAndPrincess(bool loadNpc) => throw new NotImplementedException();

    public IEnumerator WaitPlayerPrincessNpcFriendCharacter() => throw new NotImplementedException();

    internal void dispAllStageUnits(bool boss, bool resumeRecovery) => throw new NotImplementedException();

    public void UpdatePrincessAvatar() => throw new NotImplementedException();

    public void UpdatePrincessAppearanceAvatar(int princessItemId, int princessAcceId1, int princessAcceId2) => throw new NotImplementedException();

    /// <summary>Gives the player's figure the weapon that the player's character has now.</summary>
    public void UpdatePlayerAvatar() { }

    /// <summary>Tells the player's figure that a skill has a new level.</summary>
    public void UpdatePlayerSkillLevel() { }

    public void UpdatePlayerName() => throw new NotImplementedException();

    public void UpdatePlayerParam() => throw new NotImplementedException();

    public void UpdateNpcAvatar() => throw new NotImplementedException();

    public void UpdateNpcStatus() => throw new NotImplementedException();
}
