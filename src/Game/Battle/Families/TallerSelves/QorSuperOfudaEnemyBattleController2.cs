namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Ring of Notes: Paper turns round it and answers.</summary>
public class QorSuperOfudaEnemyBattleController2 : WrappedEnemy
{
    public QorOnmyoujiSystem2 onmyoujiSystem = new();

    protected override QorOnmyoujiSystem2 Papers => onmyoujiSystem;
}
