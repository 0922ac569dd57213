namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Cooldown of a dodge: the unit is invincible for a moment, and then can't dodge for a while.</summary>
public sealed class Escape
{
    static readonly BuffType[] holds = [BuffType.Stun, BuffType.Curse, BuffType.Hypnosis];

    /// <summary>Seconds left.</summary>
    float rest, unharmed;

    public bool IsUnharmed => unharmed > 0;

    /// <param name="isDamage">Sweets shield the unit from blows, but from nothing else.</param>
    internal bool CanBegin(QorPlayerBattleController2 unit, bool isDamage) => rest <= 0 && unit.IsRunning()
        && unit.nowMode is CharaMode.Shot or CharaMode.Standby or CharaMode.FrontBackStep
        && unit.IsBuff(holds) == BuffType.None && !(isDamage && unit.IsEnabledSweetsShield());

    internal void Begin(QorPlayerBattleController2 unit, float restTime, float unharmedTime)
    {
        (rest, unharmed) = (restTime, unharmedTime);
        if (unit.nowMode == CharaMode.Shot)
            unit.SetNowMode(CharaMode.Standby);
    }

    internal void Reset() => rest = unharmed = 0;

    /// <summary>Called in each frame.</summary>
    internal void LateStep(QorPlayerBattleController2 unit)
    {
        if (unit.IsInHitStop())
            return;
        rest = Math.Max(rest - Time.Frame, 0);
        unharmed = Math.Max(unharmed - Time.Frame, 0);
    }
}
