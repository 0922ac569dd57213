namespace Vantoria.Game.Battle.Manager;

// What shows a great blow, and what the party has found out by its blows.
public partial class QorBattleManager
{
    public BlowShow? blowShow;
    public BattlePace? pace;

    /// <summary>The party has found a weak spot in this battle. Nobody knows of one that was taken up again, so it counts as found there.</summary>
    [Passing]
    internal bool isWeakSpotHit;

    /// <summary>The player has started a skill in flight, in the same sense.</summary>
    [Passing]
    internal bool isTapUsed;

    /// <summary>A member has got hit points back, in the same sense.</summary>
    [Passing]
    internal bool isPartyHealed;

    /// <summary>Flat kicks in this battle that came back from something in front of all foes.</summary>
    [Passing]
    internal int kicksSentBack;

    internal void ShowBlow(QorBattleController2 struck, float damage, in QorAddDamageData hit, bool dead)
    {
        isWeakSpotHit |= hit.Weak && struck.myUnitType == UnitType.Enemy;
        Tally.ShowBlow(struck, damage, hit, dead);
    }
}
