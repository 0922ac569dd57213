namespace Vantoria.Game.Battle.Manager;

// What units ask and tell when the battle is played for points.
public partial class QorBattleManager
{
    internal ScoreAttack ScoreAttack => field ??= new(this);

    public bool IsScoreAttackActivityBattle() => ScoreAttack.Counts;

    public void ScoreAttackIncrementTapSkillParallelKillCount() => ScoreAttack.CountTapSkillKill();
}
