namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>
/// A shot with a path of its own: it appears, flies and ends, each with its skills. Only those skills hit units, on the side and with the attack
/// power of its owner.
/// </summary>
public partial class QorExBulletBattleController : QorBattleController2
{
    /// <summary>Seconds after its flight at which any remaining shot is destroyed.</summary>
    const float Patience = 10;

    /// <summary>The way it flies.</summary>
    public MoveType moveType;

    /// <summary>Units in a second.</summary>
    public float moveSpeed = 1;

    /// <summary>A factor of the speed, over so many seconds.</summary>
    public bool useMoveSpeedCurve;
    public Curve? moveSpeedCurve;
    public float moveSpeedCurveMaxTime = 2;

    public RotationMode rotationMode;

    /// <summary>Seconds and units; without a value above 0 it flies on.</summary>
    public float maxMoveTime = 10, maxMoveLength = 100;

    /// <summary>A bigger owner shoots farther.</summary>
    public bool refPowerUpScale;

    internal Status nowStatus;
    internal MoveMode nowMoveMode;
    internal Vector3 nowMoveVector = Vector3.UnitZ;

    internal float nowMoveLength;

    internal Vector3 spawnPosition;

    /// <summary>Turn rate from 0 to 1, which turns at once.</summary>
    float nowHomingPower = 1;

    float nowMoveTime, nowMoveSpeed;

    /// <summary>The limits of this flight.</summary>
    float fixedMaxMoveTime, fixedMaxMoveLength;

    /// <summary>Position on the way without the arc's height.</summary>
    Vector3 nowMovePosition;

    public enum MoveType
    {
        StraightZ = 0,
        Homing100 = 1,
        Reflection = 2,
        Bound = 3,
        Missile = 4,
        None = 5,
        TargetLock = 6,
        TakoBomb = 7,
        BackToOwner = 8,
        StraightLimitZ = 9,
        VictoryGuest = 10,
        ArchimedeanSpiral = 11,
        AstrologicalPlanet = 12,
        CommanderWeapon = 13,
        Homing3D = 14,
        ReflectionCorrectAspect = 15,
        Homing3DChangeValueTargetSize = 16,
        Curve = 17,
    }

    public enum MoveMode
    {
        Stop = 0,
        Straight = 1,
        Homing = 2,
        Reflection = 3,
        Bound = 4,
        Missile = 5,
        None = 6,
        TargetLock = 7,
        BackToOwner = 8,
        StraightLimit = 9,
        ArchimedeanSpiral = 10,
        Homing3D = 11,
        ReflectionCorrectAspect = 12,
        Homing3DChangeValueTargetSize = 13,
    }

    public enum Status
    {
        None = 0,
        Spawn = 1,
        Move = 2,
        Dead = 3,
    }

    public enum RotationMode
    {
        None = 0,
        MoveDirection = 1,
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        if (moveType != MoveType.TakoBomb)
            (nowStatus, myUnitType, nowMode) = (Status.None, UnitType.Bullet, CharaMode.Bullet);
    }

    protected override void StartStep()
    {
        base.StartStep();
        setStatus(Status.Spawn);
        SetAutoDestroy();
        if (changeMoveEndModeSpecialSituation != ChangeMoveEndModeSpecialSituation.EnemyAndCoinAllDeadAtBulletMoving)
            return;
        // A shot that starts after all enemies have fallen isn't ended by that.
        disableEnemyAllDeadCheck = QorBattleManager.Instance.Alive()?.CheckAliveEnemyCount() == 0;
        if (disableEnemyAllDeadCheck)
            disableCoinAllGetCheck = IsCoinAllGet();
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        updateMove();
    }

    protected override void LateStep()
    {
        base.LateStep();
        updatePierce();
    }

    protected override void DestructionStep()
    {
        base.DestructionStep();
        destroySpawnSkill();
        // What goes with the shot would go on striking, unseen, where it was last.
        if (GetSkillManager()?.GetRunningSkill() is { } flight && QorObjectTracer2.IsLinkMode(flight.linkMode))
            flight.EndSkill();
    }

    /// <summary>Overridden by shots that only end by themselves.</summary>
    public virtual void SetAutoDestroy()
    {
        if (moveType is not (MoveType.TakoBomb or MoveType.VictoryGuest))
            Destroy(Object, maxMoveTime + Patience);
    }

    public void SetMoveVec(Vector3 v) => nowMoveVector = v;

    public Vector3 GetMoveVec() => nowMoveVector;

    float GetMaxMoveTime() => maxMoveTime * LimitScale(maxMoveTime);

    float GetMaxMoveLength() => maxMoveLength * LimitScale(maxMoveLength);

    public float GetNowMoveLength() => nowMoveLength;

    public Vector3 GetSpawnPosition() => spawnPosition;

    /// <summary>Ends the flight so many seconds from now.</summary>
    public void SetMoveEndTime(float offsetTime) => fixedMaxMoveTime = nowMoveTime + offsetTime;

    public void SetForceEndFlag() => forceMoveEnd = true;

    float LimitScale(float limit) =>
        refPowerUpScale && limit > 0 && GetTopBattleController() is QorPlayerBattleController2 owner
            ? owner.GetSkillManager()?.skillScaleSize ?? 1 : 1;
}
