using System.Collections;

namespace Vantoria.Game.Battle.Units;

/// <summary>What a unit is doing, death and return from it.</summary>
public partial class QorBattleController2
{
    /// <summary>Changed only by <see cref="SetNowMode"/>.</summary>
    internal CharaMode nowMode;

    internal float modeStartTime;

    public CharaMode GetNowMode() => nowMode;

    public virtual void SetNowMode(CharaMode mode) => throw new NotImplementedException();

    /// <summary>Also the modes of all its parts.</summary>
    public void SetNowModeWithParts(CharaMode mode) => throw new NotImplementedException();

    /// <summary>After every change of the mode.</summary>
    public virtual void battleChangeMode(CharaMode oldmode) => throw new NotImplementedException();

    public virtual void SetDeadMode() => throw new NotImplementedException();

    /// <summary>Takes the unit out of the battle.</summary>
    public virtual void SetOutMode(bool deadHeart) => throw new NotImplementedException();

    public void SetPlayerUnitDeadForMission() => throw new NotImplementedException();

    public virtual void NotifyTurnEnd() => throw new NotImplementedException();

    public virtual IEnumerator StartResurrection() => throw new NotImplementedException();

    public virtual IEnumerator WaitForTurnEndProcess() => throw new NotImplementedException();

    public virtual bool IsWaitForTurnEndProcess() => nowMode == CharaMode.Resurrection;

    public virtual void GoBattleRecoveryDeadBuff() => throw new NotImplementedException();

    public void RestartDeadSkillBuffIdle() => throw new NotImplementedException();

    public void ResetAllSkillBuff(bool forced) => throw new NotImplementedException();

    public bool IsDead() => nowMode is CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut or CharaMode.Resurrection;

    public bool IsResurrection() => Object.Active && nowMode == CharaMode.Resurrection;

    /// <summary>Alive and on the stage.</summary>
    public bool IsRunning() => Object.Active && nowMode is not (CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut or CharaMode.LoseAWave
        or CharaMode.Runaway or CharaMode.Resurrection);

    /// <summary>On the stage in a mode in which it takes part in the fight.</summary>
    public bool IsBattle() => Object.Active && nowMode is CharaMode.Shot or CharaMode.HitSkill or CharaMode.TapSkill or CharaMode.Standby
        or CharaMode.SecondSkill or CharaMode.FrontBackStep or CharaMode.Bullet or CharaMode.Transform or CharaMode.Surprise or CharaMode.Sleep
        or CharaMode.PreViewShot or CharaMode.PreViewSet;

    /// <summary>May start a second skill.</summary>
    public bool Check2ndSkillExec() => IsRunning() && nowMode == CharaMode.Standby;

    public bool Is2ndSkillRunning() => IsRunning() && nowMode is CharaMode.SecondSkill or CharaMode.FrontBackStep;

    public virtual bool Is2ndAttackMode() => false;

    public bool Is2ndAttackEnd() => !IsRunning() || !IsSkillInterval() && !Is2ndAttackMode();

    public bool IsCompleteBattleAction() => throw new NotImplementedException();

    public virtual bool IsWaitForSkillFinish() => false;

    /// <summary>A fifth of the hit points or fewer are left.</summary>
    public bool CheckDying() => throw new NotImplementedException();
}
