namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Pennymoth, Goldpip, Tin Minnow and Glaze Mouse: In the last of its acts it runs off, with all that it carries.</summary>
public class FleetingEnemyBattleController : QorEnemyBattleController2
{
    public override void GoNormalSkill(int index, bool isMain)
    {
        if (index < normalSkillNames.Count - 1 || QorBattleManager.Instance.Alive() is not { battleMode: QorBattleManager.BattleMode.Game })
            base.GoNormalSkill(index, isMain);
        else
            RunAway();
    }
}
