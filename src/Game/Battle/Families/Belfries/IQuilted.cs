namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>A unit that can wear <see cref="Quilts"/>. Its bar tells how many are left.</summary>
public interface IQuilted : QorIBuffCountUpdater
{
    QorEvaATFieldSystem ATFieldSystem { get; }

    /// <summary>From 1: how many there are and what they bear.</summary>
    int fieldLevel { get; }

    void QorIBuffCountUpdater.UpdateBuffCount(QorBattleHpGUI gui) => ATFieldSystem.Show(gui);
}
