namespace Vantoria.Game.Battle.Units;

/// <summary>A unit of the battle: its position, its strength and its actions.</summary>
public partial class QorBattleController2 : QorAssetBundleCollection
{
    /// <summary>Skills run at fixed occasions.</summary>
    public string? normalDamageSkillName, weakDamageSkillName, deadSkillName, enterSkillName, winSkillName, loseSkillName;

    /// <summary>Attacks, chosen by index.</summary>
    public List<string> normalSkillNames = [];

    /// <summary>Chosen from while the unit faces left.</summary>
    public List<string> leftNormalSkillNames = [];

    /// <summary>Event skills; the first one also shows a new level.</summary>
    public List<string> eventSkillNames = [];

    /// <summary>Gimmicks have it from the beginning, others get it in the battle.</summary>
    public string charaName = "";

    /// <summary>Kind of effect after its hits.</summary>
    public BlowEnding blowEnding;

    /// <summary>Text that tells what is special about it, shown before one of the first kicks; 0 where players see it by themselves.</summary>
    public int hintText;

    /// <summary>False also while its text speaks of others, and nobody is there.</summary>
    internal virtual bool HasHint => hintText > 0;

    public NormalSkillMode normalSkillMode;
    public DirMode dirMode;

    /// <summary>Which part of a unit with breakable parts this is; the body of an ordinary unit.</summary>
    public PartsType partsType;

    public QorPartsStatusData2? partsStatus1, partsStatus2, partsStatus3;

    /// <summary>No name on the bar of its hit points.</summary>
    public bool disableNameGUI;

    /// <summary>May leave the stage.</summary>
    public bool disableOutCheck;

    /// <summary>Faint defence rate, of 10000.</summary>
    public int faintDefenseRate;

    /// <summary>Attacks harder together with a friend.</summary>
    public bool isHeroConnectOn;

    public bool isCriticalDamageCut;

    /// <summary>Percent of a critical hit's damage.</summary>
    public float criticalDamageCutPowerRate;

    /// <summary>Chance to withstand instant death, of 10000.</summary>
    public int deathDamageBlockPowerRate;

    /// <summary>Takes away an effect of one type from itself and answers with a skill.</summary>
    public bool isAbsorptionDeBuf;
    public BuffType AbsorptionDeBufType;
    public string? AbsorptionAfterSkillName;

    /// <summary>The joint whose movement turns the unit smoothly.</summary>
    public Transform? myJointTransform;

    /// <summary>Prepared.</summary>
    public QorAvatar? myAvatar;
    public QorSkillManager2? mySkillManager;
    public RigidBody? myRigidbody;
    public List<Renderer> myRenderers = [];
    public List<Camera> myCameras = [];

    public ArrayListEvent OnGetAssetBandleName = new();
    public BattleControllerEvent turnEndEvent = new();
    public BattleControllerEvent changeBuffEvent = new();
    public BattleControllerEvent changeEquipEvent = new();
    public BattleCharaModeEvent OnChangedCharaMode = new();
    public StringEvent OnResume = new();
    public StringEvent OnRecovery = new();
    public StringEvent OnLateRecovery = new();

    internal UnitType myUnitType;

    internal int charaJob;
    internal bool charaNpcFlag;
    internal byte rare;
    internal int level = 1;

    /// <summary>Features; the battle adds those of the unit's side.</summary>
    public UnitFeature unitFeature;

    internal AttributeType attributeType;

    /// <summary>Light, dark and their kin.</summary>
    internal int newAttributeType;

    // Stage gimmicks have theirs in their templates; all others get them from tables.
    [Stored]
    internal float hpMaxPower = 10;

    [Stored]
    internal float atkPower = 5;

    [Stored]
    internal float defPower;

    internal UnitBonuses bonuses = new();

    /// <summary>Factor on the damage that other units throw back.</summary>
    internal float mReduceReflectDamageValue = 1;

    /// <summary>Hit points left.</summary>
    [Stored]
    internal float hpPower = 10;

    /// <summary>Starts with <see cref="overwriteHP"/> instead of all hit points.</summary>
    internal bool isHPOverwritten;
    internal float overwriteHP = 10;

    internal float hitRituPower = 1;

    /// <summary>Rows of the tables of resistances.</summary>
    internal int poisonResistNo = 1, stunResistNo;

    /// <summary>Change of the unit when few hit points are left.</summary>
    internal ChangeStateType changeType;
    internal int changePoint;
    internal bool changedState;
    internal float changeValue = 1;

    internal bool isZeroDef;

    internal int battleTurn;

    /// <summary>The unit's turn among the enemies.</summary>
    internal int atkOrder;

    public enum NormalSkillMode
    {
        Loop = 0,
        Clamp = 1,
        Random = 2,
    }

    public QorSkillManager2? GetSkillManager() => mySkillManager.Alive();

    public QorAvatar? GetAvatar() => myAvatar.Alive();

    public RigidBody? GetRigidbody() => myRigidbody.Alive();

    /// <summary>Skills and the battle know units by it.</summary>
    public int GetID() => Object.Id;

    public int GetTopOwnerID() => mySkillManager.Alive()?.GetTopOwnerID() ?? 0;

    public void SetUnitType(UnitType utype) => myUnitType = utype;

    public void AddBattleTurn() => battleTurn++;

    public void SetAttackOrder(int order) => atkOrder = order;

    public void SetCharacterName(string? cname) => charaName = cname ?? "";

    public string GetCharacterName() => charaName == "" ? "ERROR" : charaName;

    public void SetRare(byte param) => rare = param;

    public byte GetRare() => rare;

    public bool IsBoss() => rare is 7 or >= 2 and <= 5;

    public void SetJob(int jobid, int npcflag) => (charaJob, charaNpcFlag) = (jobid, npcflag != 0);

    public int GetJob() => charaJob;

    public bool IsNpc() => charaNpcFlag;

    public bool IsPlayer() => myAvatar.Alive()?.IsPlayer() == true;

    /// <summary>1 for the player, 2 for the friend, 0 for all others.</summary>
    public int GetPlayerType() => IsPlayer() ? 1 : IsFriend() ? 2 : 0;

    /// <summary>In the preview of a skill the unit's features tell it: there is no party.</summary>
    public int GetPlayerType(bool supportSkillPreview)
    {
        if (!supportSkillPreview || QorBattleManager.Instance.Alive()?.battleMode != QorBattleManager.BattleMode.Preview)
            return GetPlayerType();
        return CheckFeature(UnitFeature.Player) ? 1 : CheckFeature(UnitFeature.Friend) ? 2 : 0;
    }

    public void AddFeature(UnitFeature addFeature) => unitFeature |= addFeature;

    public void DeleteFeature(UnitFeature deleteFeature)
    {
        if (CheckFeature(deleteFeature))
            unitFeature &= ~deleteFeature;
    }
}
