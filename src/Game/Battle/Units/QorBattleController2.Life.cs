using System.Collections;

namespace Vantoria.Game.Battle.Units;

/// <summary>How a unit comes, lives from frame to frame and goes.</summary>
public partial class QorBattleController2
{
    /// <summary>Units per second, and the share of it that is left to a unit that is as fast.</summary>
    const float maxVelocity = 10, slowdownVelocityRitu = 0.9f;

    /// <summary>Game time that no battle reaches.</summary>
    const float UntilNextMode = 100000000;

    // A fixed interval, not a random one, because a battle repeats from its seed.
    const float OutCheckInterval = 0.225f;

    internal bool onceFlag;

    /// <summary>Fast movement is slowed in this mode.</summary>
    internal bool isSpeedLimit;

    /// <summary>Game time until which speed is not limited.</summary>
    internal float invalidSkillSpeedLimitTime;

    /// <summary>Drag that skills have added.</summary>
    internal float addRigidbodyDrag;

    /// <summary>Contacts in this frame.</summary>
    internal int collisionStayCount;

    /// <summary>The node that the unit follows; below it the id of its owner.</summary>
    internal Transform? attachTransform;

    /// <summary>Each start of the program gives other ids.</summary>
    [Passing]
    internal int attachObjectId;

    /// <summary>The whole unit that this one is a part of.</summary>
    internal QorBattleController2? parentBattleController;

    float nextOutCheckTime;

    /// <summary>The loaded model has not been announced yet.</summary>
    bool isNotifiedLoaded;

    float initRigidbodyDrag;

    protected override void CreationStep()
    {
        base.CreationStep();
        TakeTraits(this);
        bonuses = new();
        foreach (var group in PartGroups)
            CreateParts(group);
        if (GetRigidbody() is { } body)
        {
            (initRigidbodyDrag, addRigidbodyDrag) = (body.Drag, 0);
            SetRigidbodyMaxVelocity();
        }
        FindDataComponents();
        if (NewAttributeComponent.Alive() is { } attribute)
            (attributeType, newAttributeType) = (AttributeType.None, attribute.newAttributeType);
        isNotifiedLoaded = true;
    }

    protected override void FrameStep()
    {
        var body = GetRigidbody();
        if (body != null)
            SetRigidbodyMaxVelocity();
        // A body that is loaded is put on in the model's own step, after this one.
        if (isNotifiedLoaded && CheckLoading() && GetAvatar()?.CheckLoadingEquipState() != true)
            NortifyLoaded();
        if (IsInHitStop())
            return;

        attack?.FrameStep();
        if (isLate)
            isLate = IsBusy;
        updateEnemySearch();
        UpdateDirection(false);
        if (!disableOutCheck && attack is not { MayLeaveStage: true }
            && myUnitType is UnitType.Player or UnitType.Enemy or UnitType.Parts or UnitType.Gimmick or UnitType.Npc)
        {
            UpdateOutCheck();
        }
        isSpeedLimit = nowMode is not (CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait or CharaMode.Shot or CharaMode.Bullet
            or CharaMode.PreViewShot or CharaMode.PreViewSet);
        // A resting body feels neither contacts nor triggers that come to it.
        if (body != null && body.IsSleeping)
            body.WakeUp();
    }

    protected override void PhysicsStep()
    {
        if (isSpeedLimit && invalidSkillSpeedLimitTime < Time.Now && GetRigidbody() is { IsKinematic: false, UseGravity: true } body
            && body.Velocity.LengthSquared() >= maxVelocity * maxVelocity)
        {
            body.Velocity *= slowdownVelocityRitu;
        }
    }

    protected override void LateStep()
    {
        if (attachTransform.Alive() is { } node)
        {
            Transform.Position = node.Position;
            Transform.LocalRotation = node.Rotation;
            Transform.LocalScale = node.WorldScale;
        }
        collisionStayCount = 0;
        attack?.LateStep();
    }

    protected override void ContactStep(Contact c) => collisionStayCount++;

    protected override void TouchingStep(Contact c) => collisionStayCount++;

    protected override void editorSetup()
    {
        base.editorSetup();
        myAvatar = Object.Get<QorAvatar>();
        mySkillManager = Object.Get<QorSkillManager2>();
        myRigidbody = Object.Get<RigidBody>();
        myRenderers = [.. Object.GetAllBelow<Renderer>(inactive: true)];
        myCameras = [.. Object.GetAllBelow<Camera>(inactive: true)];
        foreach (var camera in myCameras)
            camera.Enabled = false;
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        foreach (var group in PartGroups)
            group.GetAssetBundleNames(abnames);

        FindDataComponents();
        if (BehemothShieldData.Alive() is { } shield)
            AddNames(abnames, shield.m_BreakShieldSkillName, shield.m_ShieldSkillName);
        AddNames(abnames, GetLeadAttackSkillName());
        if (ATFieldData.Alive() is { } field)
            AddNames(abnames, field.m_ShieldSkillName, field.m_BreakShieldSkillName);
        AddNames(abnames, Object.Get<QorBattleNpcSkillComponent>()?.battleNpcSkillName);
        AddNames(abnames, [.. Object.Get<ThrownToy>()?.AssetNames ?? [], .. Object.Get<QorGutsSystemComponent>()?.GetAssetBundleNames() ?? []]);
        foreach (var owner in (IEnumerable<Component>)[this, .. Object.GetAll<QorCharacterComponentBase>()])
            abnames.AddRange(TraitsOf(owner).SelectMany(trait => trait.AssetNames));
        OnGetAssetBandleName.Raise(abnames);
    }

    /// <summary>Notes that one unseen copy was drawn to warm up: the unit need not be shown for it again.</summary>
    public virtual void OnceDisp() => onceFlag = true;

    public virtual void DestroyWithScaleAnimation(float animeTime)
    {
        if (animeTime < 0.001f)
        {
            Destroy(Object);
            return;
        }
        Destroy(Object, animeTime);
        Tween.Scale(Object, new() { To = new Vector3(0.01f), Time = animeTime, Ease = EaseType.easeOutQuad, Local = true });
    }

    /// <summary>Resets a pooled unit for reuse. Changes the mode without notifying listeners.</summary>
    public virtual void ResetData()
    {
        (nowMode, modeStartTime) = (CharaMode.None, 0);
        Gaze.Forget();
        normalSkillIndex = -1;
        nextOutCheckTime = 0;
        isTargetPos = changedState = false;
        hpPower = isHPOverwritten ? overwriteHP : hpMaxPower;
        battleTurn = collisionStayCount = 0;
        bonuses = new();
    }

    public bool CheckLoading() => IsDoneAssetBundle() && GetAvatar()?.CheckLoading() != false;

    void UpdateOutCheck()
    {
        if (Time.Now < nextOutCheckTime || QorBattleManager.Instance.Alive() is not { } battle || !CanFallOut(battle.battleState))
            return;
        if (CanFallOut(nowMode) && battle.CheckStageOut(Transform.Position))
            SetOutMode(true);
        nextOutCheckTime = Time.Now + OutCheckInterval;
    }

    public void ResetRigidbodyDrag()
    {
        if (GetRigidbody() is { } body)
            (body.Drag, addRigidbodyDrag) = (initRigidbodyDrag, 0);
    }

    public void AddRigidbodyDrag(float addDrag)
    {
        if (IsBattle() && GetRigidbody() is { } body)
            (body.Drag, addRigidbodyDrag) = (Math.Max(body.Drag + addDrag, 0), Math.Max(addRigidbodyDrag + addDrag, 0));
    }

    public void ResetRigidbodyVelocity(bool isKinematicOff)
    {
        if (GetRigidbody() is not { } body)
            return;
        if (isKinematicOff)
            body.IsKinematic = false;
        body.Stop();
    }

    /// <summary>Overridden by units with a speed limit.</summary>
    public virtual void SetRigidbodyMaxVelocity() { }

    /// <summary>Lifts the speed limit for so many seconds; with 0 until the mode changes.</summary>
    public void SetInvalidSkillSpeedLimit(float dtime) => invalidSkillSpeedLimitTime = dtime >= 0.001f ? Time.Now + dtime : UntilNextMode;

    public void ResetInvalidSkillSpeedLimit() => invalidSkillSpeedLimitTime = 0;

    public bool IsActive() => Object.Active;

    public bool IsInHitStop() => mySkillManager.Alive()?.IsHitStop() == true;

    /// <summary>Sets the unit at the root of the owner's chain.</summary>
    public void SetParentBattleController(QorBattleController2? parentbc)
    {
        while (parentbc.Alive()?.parentBattleController.Alive() is { } above)
            parentbc = above;
        parentBattleController = parentbc;
    }

    public QorBattleController2? GetParentBattleController() => parentBattleController.Alive();

    public QorBattleController2 GetTopBattleController() => parentBattleController.Alive() ?? this;

    /// <summary>Sets the owner itself, not the root of its chain.</summary>
    public void SetBattleController(QorBattleController2? bc)
    {
        if (bc != null)
            parentBattleController = bc;
    }

    public void AttachNode(Transform? node, int bcid)
    {
        (attachTransform, attachObjectId) = (node, bcid);
        if (GetRigidbody() is { } body)
            body.IsKinematic = true;
    }

    public void DetachNode()
    {
        attachObjectId = 0;
        // A node that is gone still holds the unit.
        if (ReferenceEquals(attachTransform, null))
            return;
        attachTransform = null;
        if (GetRigidbody() is { } body)
            body.IsKinematic = false;
    }

    /// <summary>Waits a time that stands still during the unit's hit stops.</summary>
    public IEnumerator WaitForSeconds(float seconds)
    {
        while (seconds > 0)
        {
            yield return null;
            if (!IsInHitStop())
                seconds -= Time.Frame;
        }
    }

    static bool CanFallOut(QorBattleManager.BattleState state) => state is not (QorBattleManager.BattleState.Init
        or QorBattleManager.BattleState.Enter
        or QorBattleManager.BattleState.Win or QorBattleManager.BattleState.WinGUI or QorBattleManager.BattleState.Restart
        or QorBattleManager.BattleState.Result or QorBattleManager.BattleState.PreView or QorBattleManager.BattleState.NextWave
        or QorBattleManager.BattleState.ResumeRecovery);

    static bool CanFallOut(CharaMode mode) => mode is not (CharaMode.Enter or CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait or CharaMode.Out
        or CharaMode.Win or CharaMode.Lose or CharaMode.RouletteWait or CharaMode.DeadOut or CharaMode.Transform or CharaMode.PreViewShot
        or CharaMode.LoseAWave or CharaMode.PreViewSet);

    static void AddNames(List<string> abnames, params ReadOnlySpan<string?> names)
    {
        foreach (var name in names)
        {
            if (!string.IsNullOrEmpty(name))
                abnames.Add(name);
        }
    }
}
