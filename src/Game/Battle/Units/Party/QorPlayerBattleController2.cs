namespace Vantoria.Game.Battle.Units.Party;

/// <summary>A unit that the player pulls back and lets go: the princess kicks it into the stage.</summary>
public partial class QorPlayerBattleController2 : QorBattleController2
{
    const float hpDispOffsetY = 2;

    /// <summary>Skill level from 1; selects the tap, normal and death skills.</summary>
    public int skillLevel = 1;

    /// <summary>Tap skills by level.</summary>
    public string[]? tapSkillNames;

    public TapCameraMode tapCameraMode;
    public float cameraZoomSize = 20;
    public Vector3 cameraZoomOffset;

    /// <summary>Death skills by level; without an entry the unit uses the common one.</summary>
    public string[]? extendDeadSkillNames;

    public string? stageWinSkillName;

    /// <summary>Played at the first contact in flight.</summary>
    public string? hitSkillName;

    public string? forwardStepSkillName, backStepSkillName;
    public string? runningSkillName;
    public string? shotSkillName;

    /// <summary>A slower unit that touches something has ended its flight.</summary>
    public float shotEndSpeed = 0.1f;

    /// <summary>Search boxes, indexed by <see cref="SearchMode"/>; an optional seventh one is for coins.</summary>
    public QorEnemySearchBox?[] enemySeartchBoxs = new QorEnemySearchBox?[5];

    public SearchType enemySearchType;
    public SearchType coinSearchType;
    public bool useCoinSearchBox;

    public string? playerDeadDropItemAssetName, npcDeadDropItemAssetName;

    /// <summary>Height of the collider's centre above the unit's feet.</summary>
    public float colliderHeight = 0.7f;

    /// <summary>10000 is 100 %.</summary>
    public int addCriticalPower, addBlockPower;

    public string? transformSkillName;
    public string[]? otherSkillNames;
    public bool runNextWaveWinSkill = true;

    /// <summary>Limits the speed along the stage once the flight is over.</summary>
    public bool isSpecialSpeedLimit;

    public float specialSppedLimitValue = 10;
    public bool forceRestoreNextWave;
    public float ShotLimeYOffSet;
    public string sweetsShieldSkillName = "P_Player_Common:SweetsShield";
    public string sweetsShieldBreakSkillName = "P_Player_Common:SweetsShieldBreak";
    public bool useAvatarBodyHpPoint;

    /// <summary>Radians per second.</summary>
    public float maxAngularVelocity = 7;

    public float maxDepenetrationVelocity = 30;
    public EscapeCollisionInfo escapeCollisionInfo = new();

    /// <summary>Contacts slow the unit along the stage: by the first share when grazing, by the second when head-on.</summary>
    public bool useCollisionBreake;

    public Vector2 collisionBreakMinMax;

    public EventList OnBattleInitialize = new();
    public EventList OnBattleRetry = new();

    /// <summary>A window shows the unit's skill, from its beginning.</summary>
    public EventList OnSkillPreView = new();

    /// <summary>Tells whether the continue also makes the unit stronger.</summary>
    public BoolEvent OnContinue = new();

    public BodyAssetPath bodyAssetPath;

    /// <summary>The pull that was let go.</summary>
    internal Vector3 shootVector;

    /// <summary>It has run into something in its flight: there it was, and whether its blow has begun.</summary>
    [Passing]
    internal bool goHitAttack;
    protected Vector3 struckAt;
    [Passing]
    bool runHitAttack;

    internal bool powerUpSweets;

    /// <summary>The mark on the ground from which the unit is shot.</summary>
    internal Transform? playerComaTransform;

    internal Vector3 shotSetPosition;
    internal bool isNpc;

    internal bool waitForSkillFinish;
    internal QorPetBattleController? myPet;
    internal bool lockTapSkill;

    SearchMode nowEnemySearchMode;

    /// <summary>Place of the frame before, and the way since then.</summary>
    Vector3 fixedOldPos, fixedDirection;

    protected static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    /// <summary>Movement of the camera when the tap skill starts.</summary>
    public enum TapCameraMode
    {
        None = 0,
        AllCharacterCamera = 1,
        ZoomOut = 2,
    }

    /// <summary>The search box in use.</summary>
    public enum SearchMode
    {
        None = -1,
        TapSkill = 0,
        NormalSkillLv1 = 1,
        NormalSkillLv2 = 2,
        NormalSkillLv3 = 3,
        NormalSkillLv4 = 4,
        NormalSkillLv5 = 5,
    }

    public enum SearchType
    {
        Nearest = 0,
        Farthest = 1,
    }

    /// <summary>Reason why the unit walks by itself.</summary>
    public enum EventMoveType
    {
        ShotSet = 0,
        ShotWait = 1,
        Win = 2,
    }

    /// <summary>The folder of the unit's body.</summary>
    public enum BodyAssetPath
    {
        None = 0,
        NormalPlayer = 1,
        EvolvedPlayer = 2,
        FemalePlayer = 3,
        PlumoraNPC = 4,
        Collabo_Bc31x = 5,
        Collabo_Eva = 6,
        Collabo_FairyTail = 7,
        Collabo_Fate = 8,
        Collabo_Hagaren = 9,
        Collabo_Hatsune = 10,
        Collabo_IndexUnits = 11,
        Collabo_Lt3 = 12,
        Collabo_Magi = 13,
        Collabo_MagicGirls = 14,
        Collabo_Miku = 15,
        Collabo_ReZero = 16,
        Collabo_Rozoriz = 17,
        Collabo_SevenSin = 18,
        Collabo_SweetsHeroes = 19,
        Collabo_VadedezAveved = 20,
        Collabo_Vadiro = 21,
        Collabo_Veroza = 22,
        Collabo_Zedure = 23,
    }

    /// <summary>Collection of items by a unit that moves by itself.</summary>
    public enum ItemCheckMode
    {
        None = 0,

        /// <summary>All on its way since the last check.</summary>
        Line = 1,

        /// <summary>Takes the items at its current position only.</summary>
        Point = 2,
    }

    /// <summary>Settings for freeing a unit that is stuck in walls.</summary>
    public class EscapeCollisionInfo
    {
        public int stepCount = 3;
        public float stepLength = 5;
        public float checkRadius = 0.6f;
        public bool usePowerUpScale = true;
        public Vector3 searchStartDirection = Vector3.UnitY;

        /// <summary>Radius of the room that the unit needs.</summary>
        internal float RadiusOf(QorPlayerBattleController2 unit) =>
            checkRadius * (usePowerUpScale && unit.powerUpSweets ? unit.GetPowerUpScale() : 1);
    }

    /// <summary>Belongs to units that take items while they move by themselves.</summary>
    public class ItemCheckData
    {
        public ItemCheckMode m_Mode;
        public float m_HitRadius = 2;

        internal Vector3 m_OldPosition;

        public ItemCheckMode Mode => m_Mode;

        public float HitRadius => m_HitRadius;

        /// <summary>Has to be called after a teleport; otherwise all items on the line are taken.</summary>
        public void Reset(Vector3 position) => m_OldPosition = position;
    }
}
