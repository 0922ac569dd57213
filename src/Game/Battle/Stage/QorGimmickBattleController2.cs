using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>Something in a stage that can be hit or that acts by itself.</summary>
public partial class QorGimmickBattleController2 : QorBattleController2
{
    /// <summary>Units fly into it without starting their hit skill.</summary>
    public bool disablePlayerHitAttack;

    /// <summary>Hidden until something wakes it.</summary>
    public bool startSleepMode;

    /// <summary>A destroyed one stays where it is, and may even stay solid.</summary>
    public bool stayOnStageAfterDestroy, stayColliderAfterDestroy;

    /// <summary>Played in place of the death skill when a battle is taken up again in which it was destroyed already.</summary>
    public string recoveryDeadSkill = "";

    public string sleepToStandbySkillName = "", standbytoSleepSkillName = "";

    /// <summary>With whom it fades when a skill darkens the stage.</summary>
    public enum FadeTargetOption
    {
        None = 0,
        AsPlayer = 1,
        AsEnemy = 2,
        AsEverything = 3,
    }

    public virtual FadeTargetOption fadeTargetOption => FadeTargetOption.None;

    public virtual bool isFadeTarget => false;

    public virtual void InitGimmick(string gname, QorStage2 stage) { }

    public int GetSubjugationGimmickId() => 0;

    public void SetGimmickStatus(float maxhp, float hp, float atk, float def) { }

    public virtual void SetRankStatus(int rank) { }

    public virtual IEnumerator WaitForUpdatingByGimmickTurn() { yield break; }

    /// <param name="force">Also when it is awake.</param>
    public virtual void SetStandbyMode(bool force) => ChangeMode(CharaMode.Standby, sleepToStandbySkillName, force);

    public virtual void SetSleepMode(bool force) => ChangeMode(CharaMode.Sleep, standbytoSleepSkillName, force);

    /// <summary>All gimmicks of a battle that was taken up again are as they were.</summary>
    public virtual void AfterRecoverySkillUse() { }

    void ChangeMode(CharaMode mode, string skill, bool force)
    {
        if (nowMode is CharaMode.Dead or CharaMode.DeadOut or CharaMode.Resurrection || nowMode == mode && !force)
            return;
        SetNowMode(mode);
        GoDirectSkill(skill, false, false);
    }
}
