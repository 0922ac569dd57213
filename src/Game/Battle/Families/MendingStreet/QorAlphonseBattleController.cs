using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.MendingStreet;

/// <summary>Patchwork: Runs, jumps at them, and falls on the units below.</summary>
public class QorAlphonseBattleController : Puppet
{
    const float BodyRadius = 0.5f, ShortestFall = 0.1f;

    public PuppetLeap Dash = new();

    /// <summary>Speed of the run in units a second, and its shortest and longest time.</summary>
    public float dashMoveSpeed = 30;
    public Vector2 dashMoveSpeedMinMax;

    /// <summary>By skill level.</summary>
    public string[] dashAttackHitSkillName = [], downAttackSkillName = [];

    public string downSkillName = "";

    /// <summary>He is so far above where he lands.</summary>
    public float alphonseColliderSize = 0.9f;

    public float downSpeed, downMaxLength = 30;
    public EaseType downMoveEaseType;

    /// <summary>From the foe on which he has fallen.</summary>
    public SafeJump Home = new();

    [Passing]
    bool isOnFoe;

    protected override IEnumerable<IEnumerator> Scenes()
    {
        if (!FindsFoe(weakPoint: false))
        {
            yield return LookAbout();
            yield break;
        }
        yield return Run();
        yield return Play(Now(dashAttackHitSkillName));
        // Whom he has felled by running into him he need not fall on.
        if (UnitOf(hookTargetId)?.IsRunning() != true)
        {
            // Otherwise he would be above the next one within a frame.
            unlockHookTarget();
            if (FindsFoe(weakPoint: false))
                yield return Run();
        }
        yield return Fall();
        yield return Crash();
    }

    /// <summary>The weapon stays in his hand after the attack.</summary>
    protected override void EndAct() { }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [Dash.dashMoveSkillName]);
    }

    IEnumerator Run()
    {
        EnterStage();
        yield return waitHitStop();
        ExecSkill(true, Dash.dashMoveSkillName);
        yield return waitTime(Dash.dashDelayTime);
        var way = ((hookTargetPosition - Transform.Position) with { X = 0 }).Length();
        Dash.dashMoveTime = Dash.dashAttackHeightTime = Math.Clamp(way / dashMoveSpeed, dashMoveSpeedMinMax.X, dashMoveSpeedMinMax.Y);
        Leap(Dash, staysThere: true);
        yield return waitTime(Dash.dashMoveTime);
    }

    IEnumerator Fall()
    {
        unlockHookTarget();
        QorBattleManager.Instance.Alive()?.EscaleColisionCharacter(this);
        var start = Transform.Position;
        // On the ground, on an object or on a foe, the first in the way.
        var mask = GetHitLayerMask(hitFriend: false, hitEnemy: true, hitGimmick: true, includeWeakPoint: false) | 1 << (int)Layer.Default;
        var isHit = PhysicsWorld.SphereCast(start with { X = 0 }, BodyRadius, -Vector3.UnitY, out var below, downMaxLength, mask);
        // He has jumped through the board above his foe, and falls through it, too.
        if (isHit && below.Collider.Object.Layer == (int)Layer.Default && below.Point.Y > hookTargetPosition.Y)
            isHit = PhysicsWorld.SphereCast(start with { X = 0, Y = hookTargetPosition.Y }, BodyRadius, -Vector3.UnitY, out below, downMaxLength, mask);
        isOnFoe = isHit && below.Collider.Object.Layer == (int)Layer.Enemy;
        var to = start with { X = 0,
            Y = (isHit ? below.Point.Y : start.Y - downMaxLength) + alphonseColliderSize * (GetSkillManager()?.GetModelScale() ?? 1) };
        var time = MathF.Max(MathF.Abs(start.Y - to.Y) / downSpeed, ShortestFall);
        startMove(start, to, time, downMoveEaseType);
        ExecSkill(true, downSkillName);
        yield return waitTime(time);
    }

    IEnumerator Crash()
    {
        setVadiroMove(isOnFoe, true, true);
        yield return waitHitStop();
        yield return Play(Now(downAttackSkillName));
        // He would stand on its head until his next turn.
        if (isOnFoe)
            yield return Home.Leave(this, isOnFoe: true);
    }
}
