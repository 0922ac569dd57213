using System.Collections;

namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Lets a unit vanish and reappear elsewhere. It dodges hits that way and can't be found for a moment.</summary>
public class Vanishing : UnitPart
{
    public string TeleportStartSkillName = "", TeleportEndSkillName = "";

    /// <summary>Skills that replace them once sweets have made the unit large.</summary>
    public string TeleportStartSkillNameLarge = "", TeleportEndSkillNameLarge = "";

    /// <summary>Seconds until it is gone, for which it is gone, and from its return on until it is over.</summary>
    public float TeleportStartIntervalTime, TeleportWaitTime, TeleportEndIntervalTime;

    /// <summary>Seconds from one escape to the next, and in which nothing harms it.</summary>
    public float TeleportIntervalTime, TeleportMutekiTime;

    /// <summary>Chance in percent to dodge a hit that can be dodged.</summary>
    public int TeleportRate = 100;

    /// <summary>Steps out where it was.</summary>
    public bool StaysThere;

    /// <summary>Search for another place after a dodge.</summary>
    public FreePlace EscapePlace = new() { StartOffset = new(0, 5, -5), Above = new(3, 8) };

    /// <summary>Does not step out inside of others.</summary>
    public bool EnableEscapeCollider;

    /// <summary>Towards the eye, while it is on its way.</summary>
    public float OffsetX;

    readonly Escape escape = new();

    /// <summary>Reflected damage can't be dodged.</summary>
    internal bool Avoids(QorPlayerBattleController2 unit, in QorAddDamageData hit)
    {
        if (hit.ReflectDamage || !IsGone(unit, isDamage: true))
            return false;
        QorBattleManager.Instance.Alive()?.ShowBlock(hit.Hitpos, isMissed: true);
        return true;
    }

    /// <summary>Also dodges bad effects.</summary>
    internal bool Avoids(QorPlayerBattleController2 unit, BuffType effect) =>
        QorBuff2.IsBadBuff(effect) ? IsGone(unit, isDamage: false) : escape.IsUnharmed;

    internal void Reset() => escape.Reset();

    internal override void LateStep() => escape.LateStep((QorPlayerBattleController2)Unit);

    /// <summary>Steps of the unit's attack, which restores gravity and collider at its end.</summary>
    /// <param name="side">Direction after the teleport; 0: unchanged.</param>
    /// <param name="tilt">Degrees.</param>
    /// <param name="isHurried">The unit appears at once.</param>
    internal IEnumerator Go(QorPlayerBattleController2 unit, Vector3 place, int side = 0, float tilt = 0,
        bool isHurried = false, bool isSilent = false)
    {
        unit.Attack.LeavePlane(takeGravity: true, takeCollider: true, OffsetX);
        Play(TeleportStartSkillName, TeleportStartSkillNameLarge);
        yield return unit.Attack.WaitTime(TeleportStartIntervalTime);
        unit.Attack.SetVisible(false);
        yield return null;

        unit.Transform.Position = place with { X = 0 };
        // After a victory there is room, and nobody falls back to the ground.
        if (EnableEscapeCollider && unit.nowMode != CharaMode.Win)
            QorBattleManager.Instance.Alive()?.EscaleColisionCharacter(unit);
        if (side > 0)
            unit.FixedRightTransform();
        else if (side < 0)
            unit.FixedLeftTransform();
        else
            unit.FixedLeftRightTransform();
        if (tilt != 0)
            unit.Transform.Rotation = Maths.AngleAxis(tilt, unit.Transform.Right) * unit.Transform.Rotation;
        unit.Attack.StandStill();
        if (!isHurried)
            yield return unit.Attack.WaitTime(TeleportWaitTime);

        if (!isSilent)
            Play(TeleportEndSkillName, TeleportEndSkillNameLarge);
        unit.Attack.SetVisible(true);
        yield return unit.Attack.WaitTime(TeleportEndIntervalTime);

        void Play(string skill, string large) => unit.goSkill(unit.powerUpSweets && large != "" ? large : skill, true, false);
    }

    bool IsGone(QorPlayerBattleController2 unit, bool isDamage)
    {
        if (escape.CanBegin(unit, isDamage) && QorBattleManager.Instance.Alive()?.IsInvalidatedDamageByAutoNPC(unit) != true
            && (TeleportRate >= 100 || Rand.Range(0, 100) < TeleportRate))
        {
            var place = StaysThere ? unit.Transform.Position : EscapePlace.Find(unit, unit.Transform.Position);
            if (unit.nowMode == CharaMode.Shot && QorBattleManager.Instance.Alive()?.IsScoreAttackActivityBattle() == true)
                QorDynamicStatusManager.Instance.Alive()?.BattleData.ultimateInfo.AddNoTapNoHitCount();
            escape.Begin(unit, TeleportIntervalTime, TeleportMutekiTime);
            unit.Attack.Play(Go(unit, place), isAwaited: false);
        }
        return escape.IsUnharmed;
    }
}
