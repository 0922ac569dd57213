using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>
/// Prompt: The prompter turns no page, and all others hold still while he goes round them. At higher skill levels foes get crackers on top, which go
/// off one after another when the page turns.
/// </summary>
public class QorZedarePlayerBattleController : Spellbinder
{
    /// <summary>Radius of the search for his next target.</summary>
    const float NextFoe = 50;

    /// <summary>His first blow also strikes whoever is so near to its target.</summary>
    const float Near = 2.5f;

    /// <summary>Seconds of the step back before he swoops.</summary>
    const float StepBack = 0.5f;

    /// <summary>Towards the camera in the middle of a swoop, so that he passes in front of his target.</summary>
    const float Swing = 10;

    /// <summary>Seconds until he turns towards his last target, and until crackers explode that he did not light.</summary>
    const float Aim = 0.2f, LateFuse = 1;

    /// <summary>He jumps at his first target, or over when they are too close.</summary>
    public PuppetLeap Dash = new() { dashAttackStartTime = 0.9f };
    public PuppetLeap BackJump = new()
    {
        dashDelayTime = 0.26f, dashAttackHeightBy1m = 0, dashAttackMinHeight = 3, dashAttackHeightTime = 1, dashAttackStartTime = 0.9f,
    };
    public float backjumpCheckLength = 2;

    /// <summary>By skill level, as the crackers.</summary>
    public string[] attack1SkillName = [], attack2SkillName = [], attack3SkillName = [];

    /// <summary>Away from the next one, before he swoops.</summary>
    public Vector3 attack2BackMoveOffset;
    public float attack2BackMoveHeight, attack2MoveStartTime;

    /// <summary>End of the swoop, above and beyond the foe, and its middle.</summary>
    public Vector3 attack2EndPoint;
    public float attack2MoveMaxHeight;
    public EaseType attack2MoveEaseType;
    public float attack2EndTime;

    public ArcLanding Landing = new() { landingAddHeightBy1m = 0 };

    public string[] attack4BulletName = [];

    /// <summary>Offset of a cracker towards the camera, and the radius of its random offset around the foe.</summary>
    public float attack4BombOffsetX, attack4BombRandomSize;

    /// <summary>Seconds until the first one, from each to the next, and after them.</summary>
    public float attack4DelayTime = 0.1f, attack4BombOffsetTime, attack4EndTime;

    internal readonly List<QorExBulletBattleController> attack4BulletObjects = [];

    protected override IEnumerable<IEnumerator> Scenes()
    {
        if (!FindsFoe())
        {
            yield return LookAbout();
            yield break;
        }
        setSearchPositionAndDirection(hookTargetPosition, Transform.Forward.Z);
        yield return Visit();
        yield return Strike();
        // At first he goes on only to somebody whom he would leave out.
        if (vadiroAttackSkillLv >= 2 || StandsApart())
            yield return Swoop();
        if (vadiroAttackSkillLv >= 3)
            yield return StrikeOnceMore();
        if (attack4BulletObjects.Count == 0)
        {
            Attack.StopTime(false);
            yield return GoHome(Landing);
            yield break;
        }
        yield return Land(Landing);
        yield return TurnPage();
    }

    protected override void EndAct()
    {
        base.EndAct();
        startBomb(LateFuse);
    }

    protected override void EndVisit() => GetAvatar()?.ChangeFace(QorAvatar.LooksType.Blink);

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [Dash.dashMoveSkillName, BackJump.dashMoveSkillName], attack4BulletName);
    }

    IEnumerator Visit()
    {
        EnterStage();
        AddAttackHistory(hookTargetId);
        var way = hookTargetPosition.Z + Along(Dash.dashMoveOffset).Z - Transform.Position.Z;
        var leap = way * Facing < backjumpCheckLength ? BackJump : Dash;
        ExecSkill(true, leap.dashMoveSkillName);
        yield return waitTime(leap.dashDelayTime);

        Attack.StopTime(enableZedareTimeStop);
        Leap(leap, staysThere: false);
        yield return waitTime(leap.dashAttackStartTime);
    }

    IEnumerator Strike()
    {
        lockHookRotation(HookRotationMode.Ortho);
        yield return waitTime(PlayAtFoe(Now(attack1SkillName)));
        setBomb(fromLevel: 4);
    }

    IEnumerator Swoop()
    {
        ChooseNext();
        lockHookRotation(HookRotationMode.Pers);
        var length = MathF.Max(PlayAtFoe(Now(attack2SkillName)) - StepBack, 0.01f);
        var (from, size) = (Transform.Position, SkillScale);
        startMoveWithHeight2(from, from + Along(attack2BackMoveOffset * size), StepBack, EaseType.easeOutQuad, attack2BackMoveHeight, StepBack);
        yield return waitTime(attack2MoveStartTime);

        from = Transform.Position;
        var to = hookTargetPosition + Along(size * attack2EndPoint) with { X = 0 };
        startMoveWithHeight2(from, to, length, attack2MoveEaseType, attack2MoveMaxHeight + hookTargetPosition.Y - (from.Y + to.Y) / 2, length);
        for (float time = 0; time < length; time += IsInHitStop() ? 0 : Time.Frame)
        {
            moveXOffset = MathF.Sin(time / length * MathF.PI) * Swing;
            yield return null;
        }
        // The move may have ended before the swing did, and his next blow would fall in front of the stage.
        moveXOffset = 0;
        Attack.Mover.Arrive();
        yield return waitTime(attack2EndTime);
        unlockHookRotation();
        setBomb(fromLevel: 5);
    }

    IEnumerator StrikeOnceMore()
    {
        ChooseNext();
        var length = PlayAtFoe(Now(attack3SkillName));
        yield return waitTime(Aim);
        lockHookRotation(HookRotationMode.Pers);
        yield return waitTime(length - Aim);
        unlockHookRotation();
        setBomb(fromLevel: 5);
    }

    IEnumerator TurnPage()
    {
        Attack.StopTime(false);
        yield return waitTime(attack4DelayTime);
        startBomb(0);
        yield return waitTime(attack4EndTime);
    }

    bool StandsApart() => Battle?.enemyUnits.Exists(foe => foe.Alive()?.IsRunning() == true
        && Vector3.Distance(foe.GetTargetPoint(), hookTargetPosition) - foe.GetTargetRadius() > Near) == true;

    /// <summary>A target that he has not visited yet, while there is one.</summary>
    void ChooseNext()
    {
        unlockHookRotation();
        searchHookTargetDirection(true, NextFoe, 0, SortHookMode.Length, SearchHookMode.ExcludeAllID);
        AddAttackHistory(hookTargetId);
    }

    /// <summary>Attaches a cracker to the foe; it moves along until it explodes.</summary>
    void setBomb(int fromLevel)
    {
        if (vadiroAttackSkillLv < fromLevel || hookTarget.Alive() is not { } node)
            return;
        var offset = (Rand.InSphere * attack4BombRandomSize) with { X = attack4BombOffsetX };
        if (spawnBullet(Now(attack4BulletName), node.Position + offset, Maths.Euler(Rand.Range(-180f, 180), 0, 0), true,
            true) is not QorExBulletBattleController cracker)
            return;
        cracker.SetTargetTransform(node);
        cracker.SetTargetOffset(offset);
        attack4BulletObjects.Add(cracker);
    }

    /// <param name="offset">Seconds until the first one goes off.</param>
    void startBomb(float offset)
    {
        foreach (var cracker in attack4BulletObjects)
        {
            cracker.Alive()?.SetMoveEndTime(offset);
            offset += attack4BombOffsetTime;
        }
        attack4BulletObjects.Clear();
    }
}
