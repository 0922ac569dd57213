namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>Hushed Ruffle: One costume off for each leap, and always in the same order.</summary>
public class QorElzaScarletEnemyBattleController : QorFairyTailEnemyBattleController
{
    public QorElzaSystem elzaSystem = new();

    public override void GoNormalSkill(int index, bool isMain) => elzaSystem.StartAttack(QorBattleCommon.AttackType.NormalSkill, 0, 1);
}
