namespace Vantoria.Game.Battle.Skills;

/// <summary>Runs the skills of a unit, or of anything else that shows them: one main skill at a time and any number beside it.</summary>
public partial class QorSkillManager2 : Component
{
    /// <summary>A main skill that begins with the object; the path counts first.</summary>
    public string autoStartSkillAssetPath = "";

    public SceneObject? autoStartSkillPrefab;

    /// <summary>Prepared, as are all below: components of the same object.</summary>
    public QorAvatar? myAvatar;

    public RigidBody? myRigidbody;
    public QorBattleController2? myBattleController;

    /// <summary>Object id; the top owner is another one for a unit that was spawned.</summary>
    internal int uniqueID, topOwnerID;

    internal float skillScaleSize = 1;

    /// <summary>Seconds; stands still with the unit.</summary>
    float nowTime;

    /// <summary>True on the copy that is drawn once, invisibly, after loading: it starts no skill.</summary>
    bool onceFlag;

    protected override void CreationStep()
    {
        uniqueID = topOwnerID = Object.Id;
        QorSkillPoolManager.Instance.Alive()?.AddSkillManager(this);
    }

    protected override void StartStep()
    {
        nowTime = 0;
        if (autoStartSkillAssetPath != "")
            ExecMainAssetSkill(autoStartSkillAssetPath);
        else if (autoStartSkillPrefab != null)
            ExecMainSkill(autoStartSkillPrefab);
    }

    protected override void FrameStep()
    {
        if (hitStopFlag && Time.Now >= hitStopEndTime)
            EndHitStop();
        if (zedareTimeStopFlag)
            return;
        if (!hitStopFlag)
        {
            nowTime += Time.Frame;
            if (runMoving)
                StepMove();
        }
        // The skill's object may have been destroyed without ending the skill.
        if (nowSkillFlag && nowSkillScr == null)
            ClearMainSkill();
    }

    protected override void DestructionStep() => QorSkillPoolManager.Instance.Alive()?.RemoveSkillManager(this);

    protected virtual void editorSetup()
    {
        myAvatar = Object.Get<QorAvatar>();
        myRigidbody = Object.Get<RigidBody>();
        myBattleController = Object.Get<QorBattleController2>();
    }

    public void OnceDisp() => onceFlag = true;

    public int GetID() => uniqueID;

    public void SetTopOwnerID(int id) => topOwnerID = id;

    public int GetTopOwnerID() => topOwnerID;

    public QorAvatar? GetAvatar() => myAvatar.Alive();

    public RigidBody? GetRigidbody() => myRigidbody.Alive();

    public QorBattleController2? GetBattleController() => myBattleController.Alive();

    /// <summary>The whole unit that this one is a part of, or this one.</summary>
    public QorBattleController2? GetTopBattleController() =>
        myBattleController.Alive() is { } own ? own.parentBattleController.Alive() ?? own : null;

    public QorAvatarWeakPoint? GetWeakPoint(Collider? col) => GetAvatar()?.GetWeakPoint(col);

    public void ChangeMaterial(Material? newMaterial) => GetAvatar()?.ChangeMaterial(newMaterial);

    public void ChangeMaterial(Material? newMaterial, int rIndex) => GetAvatar()?.ChangeMaterial(newMaterial, rIndex);

    public void SetSkillScale(float scl) => skillScaleSize = scl;

    public float GetSkillScale() => skillScaleSize;

    public Vector3 GetSkillScaleVector() => new(skillScaleSize);

    public float GetModelScale() => Transform.LocalScale.Z;

    public Vector3 GetModelScaleVector() => new(GetModelScale());

    public void ResetData() => GetBattleController()?.ResetData();

    /// <summary>Takes the whole owner away; a model goes back to where the models are kept.</summary>
    public void DestroySkillEnd()
    {
        if (GetAvatar() is { } avatar)
            QorAvatarManager.Instance.Alive()?.RecycleAvatar(avatar);
        else
            Destroy(Object);
    }
}
