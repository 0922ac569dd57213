namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>A unit that can wear <see cref="Quilts"/>. Its bar tells how many are left.</summary>
public interface IQuilted : QorIBuffCountUpdater
{
    QorEvaATFieldSystem ATFieldSystem { get; }

    /// <summary>From 1; decides the number of quilts and the damage that each absorbs.</summary>
    int fieldLevel { get; }

    void QorIBuffCountUpdater.UpdateBuffCount(QorBattleHpGUI gui) => ATFieldSystem.Show(gui);
}
