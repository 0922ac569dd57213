namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hushed Bramble: Stands behind hurdles. Until the last of them has fallen nothing reaches it.</summary>
public partial class QorBehemothEnemyBattleController2 : QorEnemyBattleController2
{
    public int maxShieldCount;

    public ShieldStack shields = new();

    public void RestoreShield() => shields.Restore(this, maxShieldCount, 1);

    public override void ResetData()
    {
        base.ResetData();
        RestoreShield();
    }
}
