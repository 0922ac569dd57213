namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>Rolls over its targets and strikes while it touches them. Hard ones slow it down.</summary>
public class QorPlanetBulletBattleController : QorExBulletBattleController
{
    /// <summary>Resistance class of units that can't be stunned.</summary>
    const int HardStunResist = 7;

    static readonly Collider?[] touched = new Collider?[32];

    /// <summary>Attribute of the planet, independent of its owner's; the owner chooses a target by it, and by the size.</summary>
    public AttributeType planetAttribute;
    public bool isSmall;

    /// <summary>Radius of its hits.</summary>
    public float hitScale;

    public string moveAttackSKillName = "", hardHitSkillName = "";

    /// <summary>Share of its speed near a hard unit.</summary>
    public float slowRate = 0.5f;

    /// <summary>The planet does not hit on its way.</summary>
    public bool doneFinalSkill;

    public bool hitGimmick;

    /// <summary>Seconds between two blows.</summary>
    public float skillIntervalTime;

    public bool isNextWaveDeath;

    float tempSpeed, lastDoneTime;
    bool isSlow, isOnceOwnDeath;
    QorBattleObjectRotator? rotator;

    public override void updateMove()
    {
        if (isNextWaveDeath && !isOnceOwnDeath && QorBattleManager.Instance.Alive()?.battleState == QorBattleManager.BattleState.NextWave)
        {
            isOnceOwnDeath = true;
            SetForceEndFlag();
        }
        if (IsInHitStop())
            return;
        if (AimsOnward())
            SetMoveVec(Maths.Normal(targetPos with { X = 0 } - Transform.Position with { X = 0 }));

        var count = PhysicsWorld.OverlapSphere(Transform.Position with { X = 0 }, hitScale, touched, GetHitLayerMask(false, true, hitGimmick, true));
        var around = touched.AsSpan(0, Math.Min(count, touched.Length));
        if (count > 0 && !doneFinalSkill && Time.Now > lastDoneTime + skillIntervalTime)
        {
            lastDoneTime = Time.Now;
            goSkill(moveAttackSKillName, false, false);
        }
        SlowDown(IsAnyHard(around));
        around.Clear();
        base.updateMove();
    }

    /// <summary>The steeper it falls, the slower it rolls on.</summary>
    protected override Vector3 AlongGround(Vector3 way) => way;

    protected override void StartStep()
    {
        base.StartStep();
        rotator = Object.GetBelow<QorBattleObjectRotator>();
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        attributeType = planetAttribute;
        if (rotator.Alive() is not { } wheel)
            return;
        if (IsInHitStop())
            wheel.StopRotate();
        else if (!wheel.IsRotate())
            wheel.StartRotate();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.Add(moveAttackSKillName);
    }

    static bool IsAnyHard(ReadOnlySpan<Collider?> around)
    {
        foreach (var collider in around)
        {
            if (UnitOf(collider!.BodyId) is { } unit && (unit.stunResistNo == HardStunResist || unit.CheckFeature(UnitFeature.Undead)))
                return true;
        }
        return false;
    }

    void SlowDown(bool slow)
    {
        if (slow == isSlow)
            return;
        isSlow = slow;
        if (slow)
            (tempSpeed, moveSpeed) = (moveSpeed, moveSpeed * slowRate);
        else
            moveSpeed = tempSpeed;
    }
}
