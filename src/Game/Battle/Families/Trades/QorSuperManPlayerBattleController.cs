namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Vanishes, and steps out somewhere else.</summary>
[StillToCome]
public partial class QorSuperManPlayerBattleController : QorEvolvedPlayerBattleController
{
    public string[] extraDamageSkillName = new string[5];
    public string[] secondForceExtraDamageSkillName = new string[5];
    public int teleportRate = 100;
    public string teleportStartSkillName = "";
    public float teleportStartIntervalTime = 0.3f;
    public string teleportEndSkillName = "";
    public float teleportEndIntervalTime = 0.3f;
    public float teleportWaitTime = 0.3f;
    public float teleportIntervalTime = 1;
    public float teleportMutekiTime = 0.1f;
    public bool teleportEnableEscapeCollider;

    internal float teleportDisableTime;
    internal float mutekiTime;
    internal bool collisionOffFlag;
    internal bool gravityOffFlag;

    /// <summary>One way from here to there.</summary>
    public struct TeleportData
    {
        public Vector3 teleportPosition;
        public float teleportWaitTime;
        public bool startCheckGravity, endCheckGravity;

        /// <summary>It arrives aslant.</summary>
        public bool targetRotation;

        public float targetAngle;
        public bool endCollisionOn, disableEndSkill;

        /// <summary>Above 0 it looks ahead, below 0 back, at 0 as before.</summary>
        public int endDirection;

        public bool enableEscapeCollider;
    }
}
