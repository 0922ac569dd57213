/*
 * Gives the rest of the game one way to the score attack rules: the members pass their calls to a
 * single ScoreAttack object, which is built on first use and then kept.
 */
namespace Vantoria.Game.Battle.Manager;

// Forwards notifications of turns and units to <see cref="ScoreAttack"/>.
public partial class QorBattleManager
{
    internal ScoreAttack ScoreAttack => field ??= new(this);

    public bool IsScoreAttackBattle() => ScoreAttack.IsPlayed;

    public bool IsScoreAttackActivityBattle() => ScoreAttack.Counts;

    public void ScoreAttackInitializeTapSkillParallelKillCount() => ScoreAttack.BeginShot();

    public void ScoreAttackIncrementTapSkillParallelKillCount() => ScoreAttack.CountTapSkillKill();

    public void ScoreAttackJudgeTapSkillParallelKill() => ScoreAttack.EndShot();

    public void ScoreAttackJudgeTapSkillAllKill(int battleTurn) => ScoreAttack.EndWave(battleTurn);

    public void ScoreAttackJudgeNoDamageStageClear(QorBattleController2 unit) => ScoreAttack.NoteDamage(unit);

    /// <summary>
    /// Reads nowShotPlayer at the moment of the call, so it must still name the shooter.
    /// </summary>
    public void ScoreAttackJudgeNoUsePlayerAndFriendCharacter() => ScoreAttack.NoteShotOf(nowShotPlayer);
}
