namespace Vantoria.Game.Battle.Skills;

/// <summary>A skill that runs: its elements one after another on its own clock, until its end time.</summary>
public partial class QorSkill2 : QorAssetBundleCollection
{
    /// <summary>A main skill is refused while one of a higher priority runs.</summary>
    public int priority;

    /// <summary>Seconds; below 0 only others end the skill.</summary>
    public float endTime;

    /// <summary>Seconds for which the unit waits before its next action.</summary>
    public float intervalTime;

    /// <summary>So many seconds before the end of that the next unit may strike out: its blow falls after those of this skill. 0 where it may not.</summary>
    public float leadTime;

    /// <summary>Sides that the skill can hit, seen from its owner.</summary>
    public bool hitEnemy, hitFriend, hitGimmick;

    /// <summary>Goes on while its unit stands still for the weight of a hit.</summary>
    public bool hitStopRunning;

    /// <summary>Effects on the owner at the skill's end.</summary>
    public bool stopAnimationAtTheEnd, stopAnimationImmediate, ownerDestroyAtTheEnd, ownerDeadAtTheEnd, ownerInvisibleAtTheEnd,
        opaqueAlphaAtTheEnd, colliderOnAtTheEnd;

    /// <summary>Skill and owner begin along the stage.</summary>
    public bool horizonCharacterStart;

    public SkillDirectionMode skillDirectionMode;

    /// <summary>Share of a unit's strength that its blows have by themselves: those of a skill for later turns are weak already.</summary>
    public float ownShare = 1;

    /// <summary>Strength of whatever it sends, as a share of its owner's.</summary>
    public float sentShare = 1;

    /// <summary>Kept with the template; nothing reads them.</summary>
    public float forwardStepDist, backStepDist;

    /// <summary>How the skill follows its owner.</summary>
    public LinkMode linkMode;

    /// <summary>A node of the owner's model, or a camera.</summary>
    public string linkNodeName = "";

    /// <summary>Prepared, as all below; highest priority first.</summary>
    public QorSkillBaseElement2[] skillElements = [];

    /// <summary>At least one element can hit units.</summary>
    public bool notifyCollision;

    public QorObjectTracer2? myObjectTracer;

    internal int uniqueID;

    /// <summary>Object ids of the unit at the top of the chain that caused the skill, and of the one that started it.</summary>
    internal int topOwnerID, ownerID;

    /// <summary>The manager that plays the skill; null for the unseen copy that is drawn once after loading.</summary>
    internal QorSkillManager2? parentSkillManagerScr;

    /// <summary>Seconds since the first element could run.</summary>
    internal float nowTime;

    internal bool isEnd;

    // The attack with which its elements strike.
    internal float atkPower;
    internal PartsType atkTarget;
    internal bool atkWeak;
    internal float atkWeakRitu;
    internal AttributeType atkAttributeType;
    internal int atkCriticalPower;
    internal int atkHitRitu = Chance.Sure;

    /// <summary>
    /// Share of a companion's strength in the moment in which it began; whatever it sends later has the same. None for owners who know no taps.
    /// </summary>
    internal float? moment;

    /// <summary>The player chose its place.</summary>
    internal bool IsOfTap => moment == 1;

    /// <summary>Physics layers, one bit each.</summary>
    internal int hitLayerMask;

    /// <summary>Object id of the only unit that can be hit; 0 for any.</summary>
    internal int hitTargetID;

    /// <summary>Key under which the finished skill is pooled for reuse. No caller may hold a reference to such a skill.</summary>
    internal object? servesFor;

    internal int skillTargetId;

    bool runFlag, hitStopFlag;
    int runFrameCount;

    /// <summary>Hears of each hit.</summary>
    SceneObject? sendMessageObject;

    Transform? skillTargetNode;
    Vector3 skillTargetPosition;

    /// <summary>How a skill that is started from its bundle turns itself and its owner along the stage.</summary>
    public enum SkillDirectionMode
    {
        None = 0,
        Target = 1,
        HorizonLR = 2,
        SkillLR_OwnerLR = 3,
        SkillL_OwnerL = 4,
        SkillR_OwnerR = 5,
    }

    public void SetTopOwnerID(int id) => topOwnerID = id;

    public int GetOwnerID() => ownerID;

    public void SetOwnerID(int id) => ownerID = id;

    public QorSkillManager2? GetSkillManager() => parentSkillManagerScr.Alive();

    public QorBattleController2? GetBattleController() => GetSkillManager()?.myBattleController.Alive();

    /// <summary>The manager of the whole unit when the owner is a part of one.</summary>
    public QorSkillManager2? GetTopSkillManager() => GetSkillManager()?.GetTopBattleController()?.mySkillManager.Alive();

    public bool IsEnd() => isEnd;

    public float GetNowTime() => nowTime;
}
