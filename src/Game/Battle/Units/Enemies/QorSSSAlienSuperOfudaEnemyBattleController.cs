namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Wrapped Humbug: Wrapped in papers that tear one by one; each one that tears throws the hit back.</summary>
public class QorSSSAlienSuperOfudaEnemyBattleController : QorSSSAlienEnemyBattleController
{
    public QorOnmyoujiSystem2 onmyoujiSystem = new();

    protected override QorOnmyoujiSystem2 Papers => onmyoujiSystem;

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) => base.AddDamage(Soaked(addDamageData));

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData) => base.AddPercentDamage(Soaked(addDamageData));

    /// <summary>The treat of its planet goes through paper. Otherwise aim would count for nothing: the papers alone outlast half a party.</summary>
    QorAddDamageData Soaked(QorAddDamageData hit)
    {
        if (IsHeroAttack(hit.TopAssailantBc.Alive()))
            hit.AttackFeature = AttackFeature.InvalidSuperOnmyouji;
        return hit;
    }
}
