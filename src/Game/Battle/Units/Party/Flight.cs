using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

/// <summary>The flight of one companion: from the kick to the first hit, the tap or the standstill.</summary>
internal sealed class Flight(QorPlayerBattleController2 unit)
{
    /// <summary>Time in seconds before which a unit that stands still doesn't count as stopped.</summary>
    const float ShortestFlight = 0.5f;

    /// <summary>A unit that hangs somewhere without touching anything is done after this.</summary>
    const float LongestFlight = 10;

    /// <summary>What is touched sooner is the ground that the unit leaves.</summary>
    const float TakeOff = 0.1f;

    /// <summary>A flight that has bounced off something and leads to nobody ends after so many seconds: that long a tap may still save it.</summary>
    const float LastChance = 0.5f, LastChanceAmongCrates = 0.8f;

    /// <summary>Seconds of a flight from which on that time passes faster among crates: whoever still hops about there has had several chances.</summary>
    const float UsualFlight = 2;

    /// <summary>Units per second along the stage. Whoever is slower only hops on the spot, and a tap has twice as long when it would strike.</summary>
    const float Crawl = 1.5f;

    /// <summary>Somebody so near, or who would be after so many seconds, may still be struck.</summary>
    const float NearEnough = 2, Outlook = 2;

    /// <summary>A tap so soon after the shot belongs to the finger that let go.</summary>
    const float FirstTap = 0.06f;

    /// <summary>It has touched something: from now on it may come to rest.</summary>
    [Passing]
    public bool MayRest;

    /// <summary>The unit stops where it reaches this line, for the tutorial to speak.</summary>
    public float? LessonLine;

    float begin;

    [Passing]
    bool hasBounced;

    /// <summary>It has run into something that a steeper flight would have passed.</summary>
    [Passing]
    bool isBlocked;

    /// <summary>Seconds for which the flight has led to nobody.</summary>
    [Passing]
    float astray;

    /// <summary>Height at which the flight began, and how far along the stage it has come.</summary>
    [Passing]
    float startY, farthestZ;

    /// <summary>Its skill was set off: nothing else ends it.</summary>
    bool isTapped;

    /// <summary>Game time from which on a tap sets off the skill.</summary>
    public float TapsFrom { get; private set; }

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    public void Expect() => TapsFrom = Time.Now + FirstTap;

    public void Tap() => isTapped = true;

    public void StopAtLesson()
    {
        if (LessonLine is not { } line || unit.Transform.Position.Z < line)
            return;
        LessonLine = null;
        unit.GetRigidbody()?.IsKinematic = true;
    }

    public void Touch(in Contact c)
    {
        hasBounced |= Time.Now > begin + TakeOff;
        isBlocked |= Blocks(c);
    }

    public IEnumerator Run()
    {
        (isTapped, MayRest) = (false, false);
        while (unit.IsHitStop)
            yield return null;

        if (unit.GetRigidbody() is { } body && Battle is { } battle)
        {
            body.UseGravity = true;
            body.AddImpulse(Vector3.Transform(unit.shootVector, Maths.AngleAxis(battle.shotHoseiAngle, -Vector3.UnitX)) * battle.shotPower);
        }
        unit.SetDir(Vector3.UnitZ);
        unit.SetDirMode(DirMode.MoveRight, false);
        Battle?.battleCameraScr.Alive()?.SetAutoCameraToObjectLock(unit.Object, 100);
        (begin, startY, farthestZ, hasBounced, isBlocked, astray) = (Time.Now, unit.Transform.Position.Y, unit.Transform.Position.Z, false, false, 0);
        unit.GetAvatar()?.SetColliderLayer((int)Layer.Player);
        unit.Pull.ForgetLesson();

        for (var flight = 0f; ;)
        {
            if (!unit.IsHitStop)
            {
                if (unit.nowMode != CharaMode.Shot)
                    yield break;
                if (IsOver(flight))
                {
                    End();
                    yield break;
                }
            }
            yield return null;
            farthestZ = MathF.Max(farthestZ, unit.Transform.Position.Z);
            if (!unit.IsHitStop)
                flight += Time.Frame;
        }
    }

    bool IsOver(float flight)
    {
        var late = Time.Now > begin + LongestFlight;
        if (flight <= ShortestFlight)
        {
            MayRest = late;
            return false;
        }
        MayRest |= late;
        if (isTapped || Battle is not { } battle || battle.CheckTutorialTapPhase() || unit.GetRigidbody() is not { } body)
            return false;
        var (chance, pace) = SlidesCrates(battle) ? (LastChanceAmongCrates, MathF.Max(flight / UsualFlight, 1)) : (LastChance, 1);
        astray = hasBounced && Straying(battle, body.Velocity.Z) is > 0 and var share ? astray + share * pace * Time.Frame : 0;
        return MayRest && body.Velocity.Length() < unit.shotEndSpeed || astray > chance;
    }

    /// <summary>Share of this moment that counts for <see cref="LastChance"/>: 0 when it leads to somebody. Where no foe is left, it flies for treasures.</summary>
    /// <param name="speed">Along the stage.</param>
    float Straying(QorBattleManager battle, float speed)
    {
        return !battle.enemyUnits.Exists(static foe => foe.Alive()?.IsRunning() == true) ? 0
            : AreFar(battle.enemyUnits) && AreFar(battle.gimmickUnits) ? 1
            : MathF.Abs(speed) < Crawl ? .5f : 0;

        bool AreFar(List<QorBattleController2> units)
        {
            foreach (var other in units)
            {
                // A train that waits for its turn is no aim.
                if (other.Alive()?.IsRunning() != true || other is QorCoasterGimmick)
                    continue;
                var way = other.GetTargetPoint().Z - unit.Transform.Position.Z;
                var ahead = way * speed > 0 ? MathF.Abs(speed) * Outlook : 0;
                if (MathF.Abs(way) - other.GetTargetRadius() < NearEnough + ahead)
                    return false;
            }
            return true;
        }
    }

    /// <summary>They do so only as long as somebody flies.</summary>
    static bool SlidesCrates(QorBattleManager battle) => battle.gimmickUnits.Exists(static thing => thing is QorMoveBlockGimmick);

    void End()
    {
        QorPlayerBattleController2.ScoreAttack?.AddNoTapNoHitCount();
        if (Battle is { } battle && IsSentBack(battle))
            battle.Hints.NoteSentBack();
        unit.SetNowMode(CharaMode.Standby);
    }

    /// <summary>Companions make way when somebody else flies, and nobody can fly over what hangs high up.</summary>
    bool Blocks(in Contact c)
    {
        const float steep = .7f, high = 3;
        return c.Normal.Z < -steep && c.Point.Y < startY + high
            && QorSkillPoolManager.Instance.Alive()?.GetSkillManager(c.Object.Id)?.GetBattleController() is not QorPlayerBattleController2;
    }

    /// <summary>A flat kick has run into something that stands before all foes.</summary>
    bool IsSentBack(QorBattleManager battle)
    {
        const float recoil = 1;
        return isBlocked && unit.shootVector.Y < unit.shootVector.Z && unit.Transform.Position.Z < farthestZ - recoil
            && battle.enemyUnits.TrueForAll(foe => foe.Alive()?.IsRunning() != true || foe.Transform.Position.Z > farthestZ);
    }
}
