/*
 * Holds the settings and run state of a move made of hook shot, jet, attack and drop, the steps
 * that DeviceMoveMode names. The public fields tune each step with times, distances and easing.
 * The internal ones keep the targets, directions and rotations of the move under way. MoveType
 * selects between four variants, and some settings carry the name of the variant they belong to.
 */
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Hooks a foe, swings over it and comes back through it.</summary>
[StillToCome]
public partial class QorRozorizPlayerBattleController2 : QorPlayerBattleController2
{
    public MoveType moveType;
    public DeviceMoveMode deviceMoveMode;
    public bool tapSkillToDeviceAttack = true;
    public DeviceTargetMode deviceTargetMode;
    public DeviceAttackMode deviceAttackMode;
    /// <summary>
    /// The five names for a tap; the next line has the same five steps without it, so a step added
    /// to one needs its partner in the other.
    /// </summary>
    public string tapHookShotSkillName = "", tapDeviceMoveSkillName = "", tapAttackSkillName = "", tapAttack2SkillName = "", tapDropSkillName = "";
    public string hookShotSkillName = "", deviceMoveSkillName = "", attackSkillName = "", attack2SkillName = "", dropSkillName = "";
    /// <summary>
    /// Empty by default, so an index into them needs a length check first.
    /// </summary>
    public string[] normal2SkillNames = [], tap2SkillNames = [], equipNormal2SkillNames = [], equipTap2SkillNames = [];
    /// <summary>
    /// Up is the negative side: the defaults span 35 degrees, from 5 above to 30 below.
    /// </summary>
    public float autoMoveTargetUpAngle = -5, autoMoveTargetDownAngle = 30;
    public float autoMoveTargetDistMin = 10, autoMoveTargetDistMax = 15;
    public float autoJetTargetAngle = 45;
    public float hookShotTime = 0.2f;
    public float pullTime = 1.2f;
    public EaseType pullEaseType = EaseType.easeOutCubic;
    public EaseType jetEaseType = EaseType.easeOutQuad;
    public float jetPower = 1;
    public bool autoAttack = true;
    public float autoAttackValue = 0.01f;
    public float attackDist = 10, attackTime = 0.3f;
    public EaseType attackEaseType = EaseType.easeOutCubic;
    /// <summary>
    /// By default half of attackTime, as dirivi2ndAttackSkillTime is half of dirivi2ndAttackTime.
    /// </summary>
    public float attackSkillTime = 0.15f;
    public float diriviAttackRotationDelayTime = 0.6f, diriviAttackRotationTime = 0.2f;
    public float dirivi2ndAttackDist = 10, dirivi2ndAttackTime = 0.3f, dirivi2ndAttackSkillTime = 0.15f;
    public EaseType dirivi2ndAttackEaseType = EaseType.easeOutCubic;
    public float attackEndValue = 0.99f, attackEndForce = 0.2f;
    public EaseType rotationPullEaseType = EaseType.easeInQuart;
    /// <summary>
    /// The second value is a ratio, not a time like the delay beside it.
    /// </summary>
    public float rotationPullDelayTime, rotatoinPullEndTimeRatio = 0.65f;
    public float rotatoinAttackEndTime = 0.5f;
    public EaseType rotationAttackEndEaseType = EaseType.easeOutQuad;
    public Vector3 rizirerWireOffset;
    public bool attackDistSkillScale;
    public float skillEndWaitTime = 0.5f;
    public float offsetX = 8;
    public bool adjustNormalAttackCamera = true;
    public float itemHitRadius = 2;
    public bool enableLandingExtension = true, enableEscapeCollider;
    public float landingExtensionLength = 15, landingForceLength = 0.5f, landingHeight = 30, limitDropHeight = 10;

    internal int deviceAttackIndex;
    internal bool collisionOffFlag;
    internal int hookTargetId;
    /// <summary>
    /// Null while nothing is hooked, so check it before use; the id and the position are held in
    /// fields of their own.
    /// </summary>
    internal Transform? hookTarget;
    internal Vector3 hookTargetPosition, moveTargetPosition, jetTargetPosition;
    internal Vector3 pullDirection, jetDirection;
    internal float pullDist, jetDist, extensionLength, nowOffsetX;
    internal Vector3 attackStartPosition, attackDirection;
    internal int attackCount;
    internal Quaternion rotationStartQuat, rotationAttackEndQuat;
    internal Vector3 oldPos;

    /// <summary>
    /// A controller that sets no type is a Rure, the zero value.
    /// </summary>
    public enum MoveType
    {
        Rure = 0,
        Vudaz = 1,

        /// <summary>Attacks twice.</summary>
        Dirivi = 2,

        /// <summary>Hooks nothing and moves ahead.</summary>
        Rizirer = 3,
    }

    /// <summary>
    /// None is the resting value, and the numbers of the others follow the order of the move.
    /// </summary>
    public enum DeviceMoveMode
    {
        None = 0,
        HookShot = 1,
        Jet = 2,
        Attack = 3,
        Drop = 4,
    }

    /// <summary>
    /// WeakPoint is the default, being zero.
    /// </summary>
    public enum DeviceTargetMode
    {
        WeakPoint = 0,
        CenterPoint = 1,
    }

    public enum DeviceAttackMode
    {
        None = 0,
        TapSkill = 1,
        NormalSkill = 2,
    }
}
