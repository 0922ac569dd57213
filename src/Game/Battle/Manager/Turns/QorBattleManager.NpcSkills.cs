namespace Vantoria.Game.Battle.Manager;

// Kicks that skills of supporting members still wait for.
public partial class QorBattleManager
{
    internal void BattleNpcSkillSubKickCount()
    {
        foreach (var unit in playerUnits)
            unit.Alive()?.GetBattleNpcSkillComponent().Alive()?.SkillTurnSubtract();
    }

    /// <summary>Makes the skills of all members ready after a continue.</summary>
    internal void BattleNpcSkillSubKickCountInit()
    {
        foreach (var unit in playerUnits)
        {
            if (unit.Alive() is not { } member || member.GetBattleNpcSkillComponent().Alive() is not { } skill)
                continue;
            member.GoBattleNpcSkillRecoveryTurn();
            skill.InitResume();
        }
    }

    public bool IsBattleNpcSkillReady() => playerUnits.Exists(unit => unit.Alive()?.GetBattleNpcSkillComponent().Alive()?.IsEnable() == true);
}
