namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>An effect of a unit on the party in one area.</summary>
public class PlaceBuff
{
    public int AreaId;

    public QorNpcBuff.Types Type;

    /// <summary>The first one of a list that holds where the battle is.</summary>
    internal static QorNpcBuff? Here(List<PlaceBuff> known, int job)
    {
        var area = QorBattleManager.Instance.Alive()?.nowAreaNo ?? 0;
        return area != 0 && known.Find(buff => buff.AreaId == area) is { } found ? new(found.Type, 0, job, charaNpcFlag: true) : null;
    }
}
