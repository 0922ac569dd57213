namespace Vantoria.Game.Battle.Units;

/// <summary>A helper that a skill brings in; it attacks for some turns and leaves.</summary>
public partial class QorSummonBattleController2 : QorBattleController2
{
    /// <summary>Its own turns until it leaves; 0 or less: it stays.</summary>
    public int destroyTurnCount = 3;

    /// <summary>Seconds from its end to its death skill.</summary>
    public float destroySkillDelayTime = 0.5f;

    /// <summary>It leaves with what it hangs on.</summary>
    public bool destroyInvalidAttachLink;

    /// <summary>The first of its turns in which it attacks.</summary>
    public int skillStartTurn = 1;

    public bool isSkillHit;
    public bool isSearchTarget;

    /// <summary>It stays put once it has rested on the ground for a while.</summary>
    public bool fixThePositionWhenStopOnGround;

    public float fixThePositionMeasureTime = 0.5f;
    public bool disableCollisionIfStopped;

    /// <summary>From which an interrupted battle makes it again; without one it is not kept.</summary>
    public string? myAssetPath;

    public bool forceMuteki;

    /// <summary>It stands alone once it has taken over from the unit that called it.</summary>
    public bool isParent;

    /// <summary>A floor that it brings along.</summary>
    public SceneObject? floorCollider;

    public bool enableEnemySearch;
    public string customSearchSkill = "";
    public CharaMode[] searchMode = [];
    public bool dontUseGravity;

    /// <summary>By how many helpers of its kind it has replaced.</summary>
    public string[]? overwriteEnterSkillNames;
    public OverwriteNormalSkillName[]? overwriteNormalSkillNames;

    /// <summary>Above 0: share of the damage that it gives back.</summary>
    public float damageReflectRate;

    internal bool fixPositionFlag, disableCollisionFlag;
    internal int onGroundCount;
    internal float velocityZeroTime;
    internal Vector3 velocityOldPosition;

    /// <summary>Among those of the same attack order the highest attacks first.</summary>
    internal int subAttackOrder;

    internal UnitType parentUnitType;
    internal int parentSkillLevel = 1;
    internal string parentUnitName = "";
    internal bool parentCopyWeapon;

    /// <summary>An interrupted battle is taken up again: it is there already and does not enter.</summary>
    internal bool isRecovery;

    internal bool isSearching;
    internal int overwriteCount, overwriteSkillIndex;

    /// <summary>It hangs on a target, where it may replace one of its kind.</summary>
    [field: NotStored]
    public bool IsOverWriteObject { get; set; }

    public void SetSubAttackOrder(int suborder) => subAttackOrder = suborder;

    public int GetSubAttackOrder() => subAttackOrder;

    public void SetParentUnitType(UnitType ptype) => parentUnitType = ptype;

    public UnitType GetParentUnitType() => parentUnitType;

    public void SetCopyWeaponFlag(bool sw) => parentCopyWeapon = sw;

    public int GetParentSkillLevel() => parentSkillLevel;

    public void SetRecoveryFlag() => isRecovery = true;

    /// <summary>Its last turn is over.</summary>
    public bool CheckDestroy() => throw new NotImplementedException();

    public void RunDestroy() => throw new NotImplementedException();

    /// <summary>Sends away an older one of its kind from the same place; tells whether there was one.</summary>
    public bool CheckAttachObjectAndOverwrite() => throw new NotImplementedException();

    /// <summary>After it has replaced another.</summary>
    public void GoOverwriteEnterSkill() => throw new NotImplementedException();

    public void DoSearch() => throw new NotImplementedException();

    public void DoNormalSearch() => throw new NotImplementedException();

    public void DoCustomSearch() => throw new NotImplementedException();

    /// <summary>Skills by the level of the unit that called the helper.</summary>
    public class OverwriteNormalSkillName
    {
        public string[]? normalSkillNames;

        public string[]? NormalSkillNames => normalSkillNames;

        public string GetNormalSkillName(int index) =>
            normalSkillNames != null && (uint)index < normalSkillNames.Length ? normalSkillNames[index] : "";
    }
}
