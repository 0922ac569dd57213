namespace Vantoria.Game.Battle.Skills;

// The life of a running skill. In each frame all elements are updated first; then those whose time has come run.
public partial class QorSkill2
{
    const float EndlessEndTime = 0.01f, ShownOnceTime = 1;

    /// <summary>However short its end time, a skill is seen.</summary>
    const int FewestFrames = 3;

    /// <summary>Seconds in which an owner that was faded out is seen again.</summary>
    const float AppearTime = 0.5f;

    protected override void CreationStep()
    {
        base.CreationStep();
        uniqueID = Object.Id;
        QorSkillPoolManager.Instance.Alive()?.AddSkill(this);
    }

    protected override void StartStep() => SetupElements();

    protected override void DestructionStep()
    {
        base.DestructionStep();
        QorSkillPoolManager.Instance.Alive()?.RemoveSkill(this);
    }

    protected override void FrameStep()
    {
        if (isEnd)
            return;
        var owner = GetSkillManager();
        if (StandsStill(owner))
        {
            if (!hitStopFlag)
                PauseElements();
            return;
        }
        if (hitStopFlag)
            RestartElements();
        if (runFlag)
            nowTime += Time.Frame;
        else if (IsDoneAssetBundle())
            BeginTimeline();
        else
            return;
        GoOnward();

        foreach (var element in skillElements)
        {
            if (element != null)
                element.UpdateElement();
        }
        if (!RunElements(owner))
            return;

        runFrameCount++;
        if (endTime >= 0 && endTime <= nowTime && runFrameCount >= FewestFrames || owner == null && endTime <= 0)
            EndSkill();
    }

    /// <summary>The owner stands still, and the skill with it.</summary>
    protected internal virtual bool checkParentHitStop() => GetSkillManager()?.IsHitStop() == true;

    protected virtual void startSkill() { }

    protected virtual void skillEndProcess() { }

    protected virtual void destroyOwner() => GetSkillManager()?.DestroySkillEnd();

    protected internal virtual void destroyMine()
    {
        if (servesFor is null || QorSkillPoolManager.Instance.Alive() is not { } pool)
        {
            QorObjectPoolManager.Instance.Alive()?.DestroyPooled(Object);
            return;
        }
        pool.RemoveSkill(this);
        pool.spent.Keep(servesFor, this);
    }

    /// <summary>The skill is over now.</summary>
    public void EndSkill()
    {
        skillEndProcess();
        if (GetSkillManager() is { } owner)
        {
            owner.ClearSkill(this);
            if (ownerDestroyAtTheEnd)
                destroyOwner();
            else
                LeaveOwner(owner);
        }
        foreach (var element in skillElements)
            element.Alive()?.EndElement();
        isEnd = true;
        destroyMine();
    }

    /// <summary>Breaks the skill off.</summary>
    public void CancelSkill()
    {
        foreach (var element in skillElements)
            element.Alive()?.StopElement();
        EndSkill();
    }

    /// <summary>Called on the copy that is drawn once, invisibly, after loading: it stays until it is removed.</summary>
    public void OnceDisp()
    {
        foreach (var element in skillElements)
        {
            if (element != null)
                element.SetOnce();
            else
                Log.Warn("不正なスキル->" + Object.Name);
        }
        StayLonger();
    }

    /// <summary>Rebuilds the state of a restored battle, without repeating effects that have already happened.</summary>
    public void SetRecovery()
    {
        foreach (var element in skillElements)
            element.Alive()?.SetRecovery();
        StayLonger();
    }

    /// <summary>Begins a further life, after <see cref="RePooled"/>.</summary>
    public void Recycle()
    {
        QorSkillPoolManager.Instance.Alive()?.AddSkill(this);
        SetupElements();
    }

    /// <summary>Forgets its life.</summary>
    public void RePooled()
    {
        topOwnerID = ownerID = 0;
        (nowTime, runFlag, isEnd, runFrameCount, hitStopFlag) = (0, false, false, 0, false);
        (sendMessageObject, skillTargetId, foeBeside, moment, wayOn) = (null, 0, 0, null, Vector3.Zero);
        (atkPower, atkTarget, atkWeak, atkWeakRitu, atkAttributeType) = (0, PartsType.Body, false, 1, AttributeType.None);
        foreach (var element in skillElements)
            element.Alive()?.Recycle();
        QorSkillPoolManager.Instance.Alive()?.RemoveSkill(this);
    }

    bool StandsStill(QorSkillManager2? owner) => owner != null && !hitStopRunning && checkParentHitStop();

    void SetupElements()
    {
        foreach (var element in skillElements)
        {
            if (element == null)
                continue;
            element.ClearRunFrameCount();
            element.SetupElement();
            element.SetRunningFlag(false);
            element.StopAnimation();
        }
    }

    void PauseElements()
    {
        hitStopFlag = true;
        foreach (var element in skillElements)
            element.Alive()?.PauseAnimation();
    }

    void RestartElements()
    {
        hitStopFlag = false;
        foreach (var element in skillElements)
            element.Alive()?.RestartAnimation();
    }

    void BeginTimeline()
    {
        (nowTime, runFlag, runFrameCount) = (0, true, 0);
        var unit = GetBattleController();
        foreach (var element in skillElements)
        {
            if (element != null && !element.CheckRunElement(unit))
                element.runCount = 0;
        }
        startSkill();
        foeBeside = FindFoeBeside();
        QorSkillPoolManager.Instance.Alive()?.GetBattleController(topOwnerID)?.ChaseSince(ref chased);
    }

    /// <summary>Its lasting and its deadly effects don't come any more.</summary>
    internal void LeaveNothing()
    {
        foreach (var element in skillElements)
        {
            if (element is LastingEffectElement or QorSkillBuffElement2 or DeadlyElement or QorSkillCleanDamageElement or QorSkillAttributeChangeElement
                or QorSkillRuleBreakerElement or QorSkillDownReviveCountElement or QorSkillDownReviveCountBuffElement
                or QorSkillResurrectionPenetrateBuffElement or QorSkillHpPercentSpawnElement)
                element.runCount = 0;
        }
    }

    /// <summary>False when the rest of the frame is left out: an element has stopped the owner, or has ended the skill.</summary>
    bool RunElements(QorSkillManager2? owner)
    {
        foreach (var element in skillElements)
        {
            if (element != null)
            {
                element.SetRunningFlag(false);
                if (!element.GetEndFlag())
                    RunElement(element);
            }
            // An element that ran after the skill's end would never be undone.
            if (isEnd || StandsStill(owner))
                return false;
        }
        return true;
    }

    // An element may turn the skill's clock, so it is read anew each time.
    void RunElement(QorSkillBaseElement2 element)
    {
        if (element.keepTime > 0)
        {
            if (nowTime < element.runTime)
                return;
            RunOnce(element);
            if (nowTime > element.runTime + element.keepTime)
                checkEnd(element);
            return;
        }

        while (nowTime >= element.runTime)
        {
            RunOnce(element);
            // An endless one without a pause runs once in each frame.
            if (isEnd || checkEnd(element) || element.runCount < 0 && element.runTime <= nowTime)
                return;
        }
    }

    static void RunOnce(QorSkillBaseElement2 element)
    {
        if (element.runCount == 0)
            return;
        element.AddRunFrameCount();
        element.SetRunningFlag(true);
        element.RunElement();
    }

    /// <summary>Called after a run; true when it was the element's last one.</summary>
    bool checkEnd(QorSkillBaseElement2 element)
    {
        if (element.GetEndFlag())
            return true;
        if (!element.CheckEnd(nowTime))
            return false;
        element.ClearRunFrameCount();
        element.SetEndFlag(true);
        element.StopAnimation();
        return true;
    }

    void LeaveOwner(QorSkillManager2 owner)
    {
        if (stopAnimationAtTheEnd)
            owner.GetAvatar()?.StopSkillAnimation(stopAnimationImmediate);
        if (owner.GetBattleController() is not { } unit)
            return;
        if (colliderOnAtTheEnd && !unit.IsDead())
            unit.SetColliderHit(true);
        if (opaqueAlphaAtTheEnd)
            unit.SetAlphaAnimation(1, AppearTime, false);
        if (!ownerInvisibleAtTheEnd)
            return;
        unit.SetDisplay(false, true);
        // The fallen leave no bar in the air.
        if (unit.IsDead())
            unit.CloseHpPoint();
        if (owner.GetRigidbody() is { IsKinematic: false } body)
        {
            body.Stop();
            body.IsKinematic = true;
        }
    }

    void StayLonger()
    {
        if (endTime < EndlessEndTime)
            endTime = ShownOnceTime;
    }
}
