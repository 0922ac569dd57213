namespace Vantoria.Game.Battle.Skills;

/// <summary>
/// One thing that a skill does, with its place on the skill's clock. It never steps itself: its skill calls it, see <see cref="QorSkill2"/>.
/// </summary>
public partial class QorSkillBaseElement2 : Component
{
    /// <summary>Higher ones come first in each frame; equal ones keep their order in the template.</summary>
    public int priority;

    /// <summary>Second on the skill's clock at which the next run begins.</summary>
    public float runTime;

    /// <summary>Above 0 the element runs in each frame for so many seconds; otherwise a run is a single call.</summary>
    public float keepTime;

    /// <summary>Runs that are left; endless below 0.</summary>
    public int runCount = 1;

    /// <summary>Seconds from the end of a run to the next one.</summary>
    public float runIntervalTime;

    /// <summary>Longest random time added to the interval.</summary>
    public float runAddRandomIntervalTime;

    /// <summary>The element runs only for units with one of these features.</summary>
    public UnitFeature validUnitFeature;

    /// <summary>Units with one of these don't run it.</summary>
    public UnitFeature invalidUnitFeature;

    /// <summary>Prepared, as all below.</summary>
    public QorSkill2? parentSkill;

    /// <summary>The element can hit something.</summary>
    public bool isCollision;

    public RigidBody? myRigidbody;
    public ClipPlayer? myAnimation;

    internal QorSkillManager2? parentSkillManagerScr;
    internal QorBattleController2? parentBattleController;

    internal int runFrameCount;

    internal bool endFlag;

    /// <summary>True in the copy that is drawn once, invisibly, after loading: it plays no effects.</summary>
    internal bool onceFlag;

    /// <summary>The battle is being restored: effects that have already happened must not be repeated.</summary>
    internal bool recoveryFlag;

    /// <summary>The element ran in this frame.</summary>
    bool runningFlag;

    int backupRunCount;
    float backupRunTime;

    /// <summary>False while the skill is drawn once to warm it up, and while a battle is being restored.</summary>
    protected bool IsLive => !onceFlag && !recoveryFlag;

    public SceneObject myObject => Object;

    public Transform myTransform => Transform;

    protected override void CreationStep() => (backupRunCount, backupRunTime) = (runCount, runTime);

    protected virtual void editorSetup()
    {
        myRigidbody = Object.Get<RigidBody>();
        myAnimation = Object.Get<ClipPlayer>();
        if (myAnimation != null)
            (myAnimation.Enabled, myAnimation.PlayAtStart) = (false, false);
    }

    /// <summary>Adds the paths of the assets that the element needs. Empty ones are left out later.</summary>
    public virtual void GetAssetBundles(List<string> list) { }

    /// <summary>Called once before the skill's first frame, and again when the skill is reused.</summary>
    public virtual void SetupElement() { }

    /// <summary>Called in each frame of the skill, also after the element's end.</summary>
    public virtual void UpdateElement() { }

    public virtual void RunElement() { }

    /// <summary>The skill is broken off; <see cref="EndElement"/> follows.</summary>
    public virtual void StopElement() { }

    /// <summary>The skill is over.</summary>
    public virtual void EndElement() { }

    /// <summary>A run is over and another one will follow.</summary>
    public virtual void RepeatElement() { }

    /// <summary>Back to the state of the template.</summary>
    public virtual void Recycle()
    {
        (runCount, runTime) = (backupRunCount, backupRunTime);
        (parentSkillManagerScr, parentBattleController) = (null, null);
        endFlag = runningFlag = false;
    }

    public virtual int GetPriority() => priority;

    public virtual void SetEndFlag(bool flg) => endFlag = flg;
}
