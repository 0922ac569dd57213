namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Wrapped Humbug: Wrapped in papers that tear one by one; each one that tears throws the hit back.</summary>
public class QorSSSAlienSuperOfudaEnemyBattleController : QorSSSAlienEnemyBattleController
{
    public QorOnmyoujiSystem2 onmyoujiSystem = new();

    protected override QorOnmyoujiSystem2 Papers => onmyoujiSystem;
}
