using System.Collections;

namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Is mist where a blow would land, and comes down somewhere else.</summary>
public class QorMerlinPlayerBattleController : Qor7SinPlayerBattleController
{
    /// <summary>The cosine of 30°.</summary>
    const float SteepestGround = 0.866f;

    static readonly int solid = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.Gimmick, (int)Layer.Enemy);

    public string teleportStartSkillName = "", teleportEndSkillName = "";

    /// <summary>Seconds until it is gone, for which it is gone, and from its return on until it is over.</summary>
    public float teleportStartIntervalTime = 0.3f, teleportWaitTime = 0.3f, teleportEndIntervalTime = 0.3f;

    /// <summary>Seconds from one escape to the next, and in which nothing harms it.</summary>
    public float teleportIntervalTime = 1, teleportMutekiTime = 0.1f;

    /// <summary>Where the search for a free place begins, from the unit, and how far it may begin beside that.</summary>
    public Vector3 escapeStartOffsetPos = new(0, 5, -5);
    public float escapeRandomOffsetZ;

    /// <summary>Above that place, from the least to the most.</summary>
    public Vector2 escapeRandomOffsetY = new(3, 8);

    /// <summary>How far it looks to one side and then to the other, and from which height.</summary>
    public float escapeFirstSearchZ = -15, escapeSecondSearchZ = 10, escapeSearchLengthY = 15;

    /// <summary>Does not come down inside of others.</summary>
    public bool escapeEnableEscapeCollider;

    readonly Escape escape = new();

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        if (!addDamageData.ReflectDamage)
        {
            if (CanEscapeTeleport(isDamage: true))
                GoEscapeTeleport();
            if (escape.IsUnharmed)
                return QorDamageData.Refused(NotifyBlockType.BattleController);
        }
        return base.AddDamage(addDamageData);
    }

    /// <summary>Whatever else somebody would do to it does not find it either.</summary>
    public override bool CheckAddBuff(BuffType bufftype)
    {
        var isBad = QorBuff2.IsBadBuff(bufftype);
        if (isBad && IsInMagicBarrier())
            return false;
        if (isBad && CanEscapeTeleport(isDamage: false))
            GoEscapeTeleport();
        return !escape.IsUnharmed && base.CheckAddBuff(bufftype);
    }

    public bool CanEscapeTeleport(bool isDamage) => escape.CanBegin(this, isDamage) && Battle?.IsInvalidatedDamageByAutoNPC(this) != true;

    public void GoEscapeTeleport()
    {
        var place = FreePlace();
        if (nowMode == CharaMode.Shot && Battle?.IsScoreAttackActivityBattle() == true)
            QorDynamicStatusManager.Instance.Alive()?.BattleData.ultimateInfo.AddNoTapNoHitCount();
        escape.Begin(this, teleportIntervalTime, teleportMutekiTime);
        Attack.Play(StartTeleport(place));
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        escape.Reset();
        return base.NotifyBattleInitialize();
    }

    public override void NortifySetupNextWaveState()
    {
        base.NortifySetupNextWaveState();
        Attack.End();
        escape.Reset();
    }

    protected override void LateStep()
    {
        base.LateStep();
        escape.LateStep(this);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [teleportStartSkillName, teleportEndSkillName]);
    }

    Vector3 FreePlace()
    {
        if (Battle is not { } battle)
            return Transform.Position;
        var start = escapeStartOffsetPos + new Vector3(0, 0, Rand.Range(-escapeRandomOffsetZ, escapeRandomOffsetZ));
        if (!battle.CalcLandingPosition(GetSkillManager(), colliderHeight, start, escapeFirstSearchZ, escapeSecondSearchZ, hitOther: true, escapeSearchLengthY,
            out var place, retry: true, clamp: false, SteepestGround, checkScreenArea: true))
        {
            place = Transform.Position;
        }
        var above = place + new Vector3(0, Rand.Range(escapeRandomOffsetY.X, escapeRandomOffsetY.Y), 0);
        return battle.ClampScreen(PhysicsWorld.CheckSphere(above, colliderHeight, solid) ? place : above) with { X = 0 };
    }

    IEnumerator StartTeleport(Vector3 place)
    {
        Attack.SetGravity(false);
        Attack.SetCollider(false);
        goSkill(teleportStartSkillName, true, false);
        yield return Attack.WaitTime(teleportStartIntervalTime);
        Attack.SetVisible(false);
        yield return null;
        Transform.Position = place;
        if (escapeEnableEscapeCollider)
            Battle?.EscaleColisionCharacter(this);
        FixedLeftRightTransform();
        yield return Attack.WaitTime(teleportWaitTime);
        goSkill(teleportEndSkillName, true, false);
        Attack.SetVisible(true);
        yield return Attack.WaitTime(teleportEndIntervalTime);
    }
}
