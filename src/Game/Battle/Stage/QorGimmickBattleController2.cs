using System.Collections;
using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage;

/// <summary>A piece of the stage that takes part in the battle: it can be hit and broken, and may act in a turn of its own.</summary>
public partial class QorGimmickBattleController2 : QorBattleController2
{
    public bool replaceMass;

    /// <summary>Above 0: of its body, if it is to be replaced.</summary>
    public float mass;

    /// <summary>Nothing pushes it.</summary>
    public bool isFix;

    /// <summary>Order of its turn among the gimmicks, up to 10.</summary>
    public int gimmickAtkOrder;

    /// <summary>Units fly into it without starting their hit skill.</summary>
    public bool disablePlayerHitAttack;

    /// <summary>Skills aim at foes and not at it: a blow brings little, or undoes what the player has done.</summary>
    public bool isNoSkillTarget;

    /// <summary>A destroyed one stays where it is, and may even stay solid.</summary>
    public bool stayOnStageAfterDestroy, stayColliderAfterDestroy;

    /// <summary>Played in place of the death skill when a battle is taken up again in which it was destroyed already.</summary>
    public string recoveryDeadSkill = "";

    /// <summary>Does not act until something wakes it.</summary>
    public bool startSleepMode;

    public string sleepToStandbySkillName = "", standbytoSleepSkillName = "";
    public TriggerColliderMode triggerColliderMode;

    internal SpringJoint? mySpringJoint;

    QorGimmickExpansionData? gimmickExpansionData;

    /// <summary>Layer of its colliders while it is visible; null for that of its object.</summary>
    protected virtual Layer? ColliderLayer => null;

    /// <summary>Reaction to a unit that flies through one of its areas.</summary>
    public enum TriggerColliderMode
    {
        None = 0,
        SetStandby = 1,
    }

    /// <summary>Group with which the gimmick fades when a skill darkens the stage.</summary>
    public enum FadeTargetOption
    {
        None = 0,
        AsPlayer = 1,
        AsEnemy = 2,
        AsEverything = 3,
    }

    public virtual FadeTargetOption fadeTargetOption => FadeTargetOption.None;

    public virtual bool isFadeTarget => false;

    protected override void CreationStep()
    {
        base.CreationStep();
        isSpeedLimit = true;
        mySpringJoint = Object.Get<SpringJoint>();
        if (mySpringJoint != null)
        {
            mySpringJoint.Spring *= QorEnemyBattleController2.springPowerUnity5;
            mySpringJoint.Damper *= QorEnemyBattleController2.springDamperUnity5;
        }
        gimmickExpansionData = Object.Get<QorGimmickExpansionData>();
        if (Object.Get<QorGimmickAttachData>() is { Unbreakable: true })
            SetMuteki(true);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        NoteSpeed();
    }

    protected override void DestructionStep()
    {
        base.DestructionStep();
        DestroyPartsObject();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.Add(recoveryDeadSkill);
    }

    public override void ResetData()
    {
        base.ResetData();
        nowMode = normalSkillNames.Count > 0 && !startSleepMode ? CharaMode.Standby : CharaMode.Sleep;
        atkOrder = gimmickAtkOrder;
    }

    /// <summary>Whatever is aimed at a thing that nothing can harm would be lost to the foes.</summary>
    public override bool IsSkillSearchTarget() => !isNoSkillTarget && !IsMuteki() && TakesBlows && CanBeTouched;

    /// <summary>False for a thing on which blows have no effect.</summary>
    internal virtual bool TakesBlows => true;

    /// <summary>Blows go through areas, and miss what belongs to the landscape.</summary>
    bool CanBeTouched => GetAvatar()?.myColliders is not { Length: > 0 } colliders
        || Array.Exists(colliders, collider => collider.Alive() is { IsTrigger: false } solid && solid.Object.Layer == (int)Layer.Gimmick);

    public override void SetDisplay(bool sw, bool linkcollider)
    {
        base.SetDisplay(sw, linkcollider);
        if (sw && ColliderLayer is { } layer)
            GetAvatar()?.SetColliderLayer((int)layer);
    }

    /// <summary>Called when its stage is loaded. The name identifies it in a snapshot.</summary>
    public virtual void InitGimmick(string gname, QorStage2 stage)
    {
        GetAvatar()?.SetAvatarName(gname);
        // The wave with which a battle begins, or is taken up again, is never shown anew.
        if (ColliderLayer is { } layer)
            GetAvatar()?.SetColliderLayer((int)layer);
        if (GetRigidbody() is { } body)
        {
            if (replaceMass && mass > 0)
                body.Mass = mass;
            if (isFix)
                body.IsKinematic = true;
        }
        QorBattleManager.Instance.Alive()?.AddBattleObject(Object, UnitType.Gimmick);
        foreach (var group in PartGroups)
            InitPartsRendererToStageBG(stage, group);
    }

    /// <summary>The parts take on the colours of the stage.</summary>
    void InitPartsRendererToStageBG(QorStage2 stage, QorPartsStatusData2? pstatus)
    {
        foreach (var part in pstatus?.partsObjects ?? [])
            stage.AddBgRenderer(part.GetAvatar()?.GetRendererList()?.OfType<Renderer>().ToList());
    }

    /// <summary>Something has come into an area that reports to the gimmick.</summary>
    public void NotifyTriggerEnter(Collider other)
    {
        if (triggerColliderMode == TriggerColliderMode.SetStandby)
            SetStandbyMode(false);
    }

    /// <summary>Where kinds of gimmicks move or act between two turns.</summary>
    public virtual IEnumerator WaitForUpdatingByGimmickTurn() { yield break; }

    /// <param name="force">Also restarts a gimmick that is awake.</param>
    public virtual void SetStandbyMode(bool force) => ChangeMode(CharaMode.Standby, sleepToStandbySkillName, force);

    public virtual void SetSleepMode(bool force) => ChangeMode(CharaMode.Sleep, standbytoSleepSkillName, force);

    /// <summary>All gimmicks of a battle that was taken up again are as they were.</summary>
    public virtual void AfterRecoverySkillUse() { }

    public virtual void SetGimmickDead()
    {
        SetDeadMode();
        GoDeadSkill();
    }

    public override void SetDeadMode()
    {
        foreach (var group in PartGroups)
            group.Dead(group.callDeadModeIfParentDead);
        SetNowMode(CharaMode.Dead);
        GetAvatar()?.SetColliderLayer((int)(stayColliderAfterDestroy ? Layer.Default : Layer.Dead));
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        if (nowMode is CharaMode.Dead or CharaMode.DeadOut)
            ReleaseJoint();
    }

    public override void notifyDamage(float alldamage, float turedamage, bool dead, bool weak)
    {
        base.notifyDamage(alldamage, turedamage, dead, weak);
        if (!dead || mySpringJoint == null)
            return;
        ReleaseJoint();
        GetRigidbody()?.UseGravity = true;
    }

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (allowReflect)
            ReflectDamage(addDamageData.TopAssailantBc, alldamage, false);
        return base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
            addDamageData, modifiedHpPower);
    }

    /// <summary>Poison and sleep mean nothing to a thing.</summary>
    public override bool CheckAddBuff(BuffType bufftype) => base.CheckAddBuff(bufftype) && !QorBuff2.IsBadBuff(bufftype);

    protected bool CanChange(CharaMode mode, bool force) => !IsDead() && (force || nowMode != mode);

    void ChangeMode(CharaMode mode, string skill, bool force)
    {
        if (!CanChange(mode, force))
            return;
        SetNowMode(mode);
        GoDirectSkill(skill, false, false);
    }

    void ReleaseJoint()
    {
        if (mySpringJoint.Alive() is { } joint)
            (joint.Spring, joint.Damper, joint.ConnectedBody) = (0, 0, null);
    }
}
