/*
 * Plays the battles of PlayedBattle on stage 303, with nothing added to the title.
 */
namespace Vantoria.Bench.Battle;

sealed class OrdinaryBattle() : PlayedBattle(303, "");
