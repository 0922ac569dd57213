using System.Collections;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>
/// Batten: Comes down on his foe on a rope, and is back on the boards. Then sandbags go up everywhere; with the pulley that is made for him he ties
/// them up instead.
/// </summary>
public class QorKyokoPlayerBattleController : Puppet
{
    public PuppetLeap Rope = new();

    /// <summary>He stays with his foe until he has struck.</summary>
    public bool dashAttackLockAfter = true;

    /// <summary>By skill level.</summary>
    public string[] dashAttackHitSkillName = [];

    public ArcLanding Landing = new();

    public string spearAttackSkillName = "", spearBulletAssetName = "";

    /// <summary>Rows of sandbags by skill level, each beyond the last one to both sides.</summary>
    public int[] spearLevelNum = [];

    /// <summary>Distance from the companion to the first sandbag, and from there to the next.</summary>
    public Vector3 spearSpawnPos;
    public float spearWidthInteval;

    /// <summary>Seconds until he pulls, until the first row, from row to row, and after the last one.</summary>
    public float spearAttackDelayTime, spearSpawnDelayTime, spearPopIntervalTime, spearAttackWaitTime;

    /// <summary>Skills by skill level with the pulley that is made for him.</summary>
    public string[] amikomiSkillNames = [];
    public float amikomiAttackDelayTime;

    /// <summary>On his rope he swings on.</summary>
    protected internal override float WayOnward => Attack.MayLeaveStage ? WayBeside(Rope.dashMoveOffset) : base.WayOnward;

    protected override IEnumerable<IEnumerator> Scenes()
    {
        if (!FindsFoe())
        {
            yield return LookAbout();
            yield break;
        }
        yield return ComeDown();
        if (CheckSpecualWeapon())
            yield return TieUp();
        else
            yield return PullSandbags();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [Rope.dashMoveSkillName, spearBulletAssetName]);
    }

    /// <summary>Played in one scene, so that no target stays in the air.</summary>
    IEnumerator ComeDown()
    {
        EnterStage();
        ExecSkill(true, Rope.dashMoveSkillName);
        yield return waitTime(Rope.dashDelayTime);
        Leap(Rope, dashAttackLockAfter);
        yield return waitTime(Rope.dashAttackStartTime);
        yield return Play(Now(dashAttackHitSkillName));
        unlockHookTarget();
        yield return Land(Landing);
    }

    IEnumerator PullSandbags()
    {
        yield return waitTime(spearAttackDelayTime);
        ExecSkill(true, spearAttackSkillName);
        yield return waitTime(spearSpawnDelayTime);
        var first = Transform.Position + spearSpawnPos;
        // Whoever he came down on may have fallen of it.
        if (MathF.Abs(targetPos.Z - first.Z) <= QorSkill2.FarthestNext)
            first.Z = targetPos.Z;
        for (var row = 0; row < spearLevelNum.ElementAtOrDefault(vadiroAttackSkillLv - 1); row++)
        {
            if (row > 0)
                yield return waitTime(spearPopIntervalTime);
            var aside = new Vector3(0, 0, row * spearWidthInteval);
            Raise(first + aside);
            if (row > 0)
                Raise(first - aside);
        }
        yield return waitTime(spearAttackWaitTime);
    }

    IEnumerator TieUp()
    {
        yield return waitTime(amikomiAttackDelayTime);
        yield return Play(ByLevel(amikomiSkillNames, skillLevel - 1));
    }

    void Raise(Vector3 from) => spawnBullet(spearBulletAssetName, from, Quaternion.Identity, copyAtkPower: true, usePowerUp: false);
}
