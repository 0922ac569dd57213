namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Forty Winks: Sleeps through his own defeat, and swings his bed post when he wakes.</summary>
public class QorSubaruPlayerBattleController : SleepingPlayerBattleController;
