namespace Vantoria.Game.Battle.Manager;

/// <summary>Skills that members have besides their flight: each waits for some kicks.</summary>
internal sealed class WaitingSkills(BattleField field)
{
    public bool IsOneReady() => field.Party.Exists(unit => SkillOf(unit)?.IsEnable() == true);

    public void CountKick()
    {
        foreach (var unit in field.Party)
            SkillOf(unit)?.SkillTurnSubtract();
    }

    /// <summary>Nobody has to wait any more.</summary>
    public void MakeReady()
    {
        foreach (var unit in field.Party)
        {
            if (SkillOf(unit) is not { } skill)
                continue;
            unit.GoBattleNpcSkillRecoveryTurn();
            skill.InitResume();
        }
    }

    static QorBattleNpcSkillComponent? SkillOf(QorBattleController2? unit) => unit.Alive()?.GetBattleNpcSkillComponent().Alive();
}
