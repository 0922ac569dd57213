using System.Collections;

namespace Vantoria.Game.Battle.Units;

/// <summary>Skills that a unit runs, and the enemy that it aims at.</summary>
public partial class QorBattleController2
{
    const string changeStateAttackUpSkillName = "P_Common:Change_type_04_";
    const string changeStateDefUpSkillName = "P_Common:Change_type_05_";
    const string changeStateToGoo = "P_Common:Change_type_01_";
    const string changeStateToChoki = "P_Common:Change_type_02_";
    const string changeStateToPar = "P_Common:Change_type_03_";

    /// <summary>The chosen attack; -1 before the first choice.</summary>
    internal int normalSkillIndex = -1;

    internal float secondSkillTime;

    /// <summary>The enemy aimed at; 0 without one.</summary>
    internal int targetId;

    /// <summary>Where it was when it was chosen.</summary>
    internal Vector3 targetPos;
    internal float targetR;
    internal float targetDist;
    internal bool isTargetPos;

    internal float nextUpdateEnemySearchTime;

    /// <summary>Starts a skill; null when it could not be started or has to be loaded first.</summary>
    public virtual SceneObject? goSkill(string? skillname, bool isMain, bool isWait) => null;

    public SceneObject? goSkillTarget(string? skillname, bool isMain, int tarId, float atkPowerRate, Vector3 position, Quaternion rotation) =>
        throw new NotImplementedException();

    public void goSkillTarget(string? skillname, bool isMain, int tarId, float atkPowerRate) => throw new NotImplementedException();

    /// <summary>As a unit's main skill, without strength.</summary>
    public SceneObject? GoDirectSkill(SceneObject? template) => throw new NotImplementedException();

    public SceneObject? GoDirectSkill(string? skillname, bool isMain, Vector3 position, Quaternion rotation, float atkPowerRate) =>
        goSkillTarget(skillname, isMain, 0, atkPowerRate, position, rotation);

    public SceneObject? GoDirectSkill(string? skillname, bool isMain, bool isWait) => goSkill(skillname, isMain, isWait);

    public SceneObject? GoDirectSkill(string? skillname) => goSkill(skillname, true, false);

    public virtual void GoNormalDamageSkill() => goSkill(normalDamageSkillName, false, false);

    public virtual void GoWeakDamageSkill() => goSkill(weakDamageSkillName, false, false);

    public virtual void GoDeadSkill() => goSkill(deadSkillName, true, false);

    public virtual void GoBattleRecoveryDeadSkill() => goSkill(deadSkillName, true, false);

    public virtual void GoEnterSkill() => goSkill(enterSkillName, true, false);

    public virtual void GoWinSkill() => goSkill(winSkillName, true, false);

    public virtual void GoLoseSkill() => goSkill(loseSkillName, true, false);

    /// <summary>Shown when a unit changes with few hit points left.</summary>
    public virtual string GetChangeStateSkillName() => throw new NotImplementedException();

    public void GoChangeStateSkill() => throw new NotImplementedException();

    /// <summary>0 small, 1 middle, 2 big.</summary>
    public int GetModelSizeType() => throw new NotImplementedException();

    /// <summary>Chooses the next attack.</summary>
    public virtual void SelectNormalSkill() => throw new NotImplementedException();

    public virtual void GoNormalSkill() => throw new NotImplementedException();

    public virtual void GoNormalSkill(int index, bool isMain) => throw new NotImplementedException();

    public void GoNormalSkill(int index) => GoNormalSkill(index, true);

    /// <summary>Runs the chosen attack again.</summary>
    public void GoNormalSkillNowIndex() => throw new NotImplementedException();

    public int GetNormalSkillNowIndex() => normalSkillIndex;

    public void SetNormalSkillNowIndex(int index) => normalSkillIndex = index;

    public string? GetNormalSkillName(int index) => throw new NotImplementedException();

    public bool CheckExecNormalSkillNowIndex() => throw new NotImplementedException();

    public virtual int GetNromalSkillSequenceCount() => 1;

    public virtual void GoNormalSkillSequence(int sequenceNo) => GoNormalSkill();

    public virtual void GoEventSkill(int index, bool isWaitLoading) => GoEventSkill(index, true, isWaitLoading);

    public void GoEventSkill(int index, bool isMain, bool isWaitLoading) => throw new NotImplementedException();

    public virtual void GoLevelUpSkill(Vector3 targetPosition) => throw new NotImplementedException();

    public virtual void GoAbsorptionSkill() => goSkill(AbsorptionAfterSkillName, true, true);

    public virtual IEnumerator CheckAndGoAbsorptionSkill() => throw new NotImplementedException();

    public string GetLeadAttackSkillName() => throw new NotImplementedException();

    public void SetDoneLeadAttackSkill() => throw new NotImplementedException();

    public bool IsDoneLeadAttackSkill() => throw new NotImplementedException();

    public virtual string GetLeadEnterSkillName() => "";

    public virtual void GoLeadEnterSkill() { }

    public virtual void CancelLeadEnterSkill() => throw new NotImplementedException();

    public void GoBuff2ndAttack() => throw new NotImplementedException();

    public string? GetBuff2ndAttackSkillName() => throw new NotImplementedException();

    public virtual bool IsSkillInterval() => throw new NotImplementedException();

    public virtual bool IsSkillHit() => myUnitType != UnitType.Bullet;

    public virtual bool IsSkillSearchTarget() => true;

    public virtual void StopSkill() => throw new NotImplementedException();

    public virtual void StopSkill(string skillName) => throw new NotImplementedException();

    public void StopSkillAnimation(bool immediate) => throw new NotImplementedException();

    /// <summary>Cancels the running skill instead of ending it.</summary>
    public void ForceStopSkill() => throw new NotImplementedException();

    public virtual int GetEnemyTargetID() => targetId;

    public virtual Vector3 GetEnemyTargetPoint() => targetPos;

    public virtual float GetEnemyTargetRadius() => targetR;

    public virtual Transform? GetEnemeyTargetTransform() => throw new NotImplementedException();

    public void SetEnemyTargetID(int id) => targetId = id;

    public void SetEnemyTargetData(int id) => throw new NotImplementedException();

    public bool CheckEnemyTarget() => isTargetPos;

    /// <summary>Where kinds of units look for an enemy; in every frame.</summary>
    public virtual void updateEnemySearch() { }

    /// <summary>The nearest or farthest unit of a kind.</summary>
    public virtual bool searchTargetPoint(bool far, UnitType ttype, out Vector3 outpos, out float outr, out float outdist, out int outtargetid) =>
        throw new NotImplementedException();

    public Vector3 GetTargetPoint() => myAvatar.Alive()?.GetTargetPoint() ?? Transform.Position;

    public void GetTargetPointAndRadius(out Vector3 targetPos, out float targetR) => throw new NotImplementedException();

    public void GetTargetPointAndCameraRadius(out Vector3 targetPos, out float cameraR) => throw new NotImplementedException();

    public float GetTargetRadius() => myAvatar.Alive()?.GetTargetRadius() ?? 1;

    public Transform GetTargetTransform() => myAvatar.Alive()?.GetTargetTransform() ?? Transform;
}
