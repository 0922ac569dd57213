namespace Vantoria.Game.Battle.Skills;

// Called by the skill that runs the element.
public partial class QorSkillBaseElement2
{
    /// <summary>Random additions up to this are none.</summary>
    const float LeastRandomInterval = 0.01f;

    /// <summary>An animation is never halted wholly: at speed 0 it would count as ended.</summary>
    const float PausedSpeed = 0.0001f;

    /// <summary>True when the element's filter accepts the unit, or there is none.</summary>
    public bool CheckRunElement(QorBattleController2? bc) => bc == null
        || (validUnitFeature == UnitFeature.None || (bc.unitFeature & validUnitFeature) != 0) && (bc.unitFeature & invalidUnitFeature) == 0;

    public void SetSkillComponent(QorSkill2? skill) => parentSkill = skill;

    public void SetSkillManager(QorSkillManager2? sm)
    {
        parentSkillManagerScr = sm;
        parentBattleController = sm.Alive()?.myBattleController;
    }

    /// <summary>A run is over: true when it was the last one, otherwise the next one is planned.</summary>
    public bool CheckEnd(float nowTime)
    {
        if (runCount > 0)
            runCount--;
        if (runCount == 0)
            return true;

        runTime = nowTime + runIntervalTime;
        if (runAddRandomIntervalTime > LeastRandomInterval)
            runTime += Rand.Range(0, runAddRandomIntervalTime);
        RepeatElement();
        StopAnimation();
        return false;
    }

    public bool CheckEnabled() => Object.Active;

    public bool GetEndFlag() => endFlag;

    public void SetRunningFlag(bool sw) => runningFlag = sw;

    public bool IsRunning() => runningFlag && !endFlag;

    public void SetOnce() => onceFlag = true;

    public void SetRecovery() => recoveryFlag = true;

    public void ClearRunFrameCount() => runFrameCount = 0;

    /// <summary>The element's own animation begins with its first run.</summary>
    public void AddRunFrameCount()
    {
        if (runFrameCount == 0)
            PlayAnimation();
        runFrameCount++;
    }

    public int GetRunFrameCount() => runFrameCount;

    public void SetAnimation(ClipPlayer? anime) => myAnimation = anime;

    void PlayAnimation()
    {
        if (myAnimation == null)
            return;
        myAnimation.Enabled = true;
        myAnimation.Play();
    }

    public void StopAnimation()
    {
        if (myAnimation != null)
            myAnimation.Enabled = false;
    }

    /// <summary>The unit stands still for the weight of a hit.</summary>
    public virtual void PauseAnimation()
    {
        if (myAnimation != null && myAnimation.Enabled)
            SetAnimationSpeed(PausedSpeed);
    }

    public virtual void RestartAnimation()
    {
        if (IsRunning())
            SetAnimationSpeed(1);
    }

    void SetAnimationSpeed(float speed)
    {
        if (myAnimation == null)
            return;
        foreach (var state in myAnimation.States)
            state.Speed = speed;
    }
}
