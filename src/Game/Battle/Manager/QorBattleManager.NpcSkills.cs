namespace Vantoria.Game.Battle.Manager;

// Kicks that skills of supporting members still wait for.
public partial class QorBattleManager
{
    internal void BattleNpcSkillSubKickCount() => throw new NotImplementedException();

    internal void BattleNpcSkillSubKickCountInit() => throw new NotImplementedException();

    public bool IsBattleNpcSkillReady() => throw new NotImplementedException();
}
