namespace Vantoria.Bench.Battle;

/// <summary>The water comes and goes, boats bob on it, and the party lies on them.</summary>
sealed class BattleAtHighWater() : PlayedBattle(10003, ", on a stage with gimmicks");
