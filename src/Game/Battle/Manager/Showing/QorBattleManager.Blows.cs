namespace Vantoria.Game.Battle.Manager;

// What shows a great blow, and what the party has found out by its blows.
public partial class QorBattleManager
{
    public BlowShow? blowShow;
    public BattlePace? pace;

    internal void ShowBlow(QorBattleController2 struck, float damage, in QorAddDamageData hit, bool dead)
    {
        Tricks.HitsWeakSpots |= hit.Weak && struck.myUnitType == UnitType.Enemy;
        Tally.ShowBlow(struck, damage, hit, dead);
    }
}
