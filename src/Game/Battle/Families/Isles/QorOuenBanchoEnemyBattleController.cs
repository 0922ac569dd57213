namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hushed Fennel: Does not stay down, and strikes harder each time it has got up.</summary>
public partial class QorOuenBanchoEnemyBattleController : RisingEnemyBattleController, QorIBuffCountUpdater
{
    /// <summary>Depends on the number of lives left.</summary>
    public QorAdversitySystem adversitySystem = new();

    float Rage => adversitySystem.GetAtkUpRate(0, spRobotReviveSys.ReviveController.CurrentRevivalCount);

    public override float GetAtkPower() => base.GetAtkPower() * Rage;

    public void UpdateBuffCount(QorBattleHpGUI gui) => gui.hpAnimation.Alive()?.ShowAdversityIcon(Rage > 1, Rage);

    /// <summary>It needs no target: it stamps where it stands.</summary>
    public override void updateEnemySearch() => isTargetPos = false;
}
