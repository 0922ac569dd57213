namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>Creates the bonuses that a stage grants for the princess's clothes.</summary>
public static class QorSpecialStageDressBuffBuilder
{
    /// <summary>Null for a row of an unknown type.</summary>
    public static QorSpecialStageDressBuff? Create(QorTableData tdata, int tindex) =>
        (QorSpecialStageDressBuff.Types)tdata.GetIntFromIndex(tindex, "type") is
            >= QorSpecialStageDressBuff.Types.InstantDeathDefense and <= QorSpecialStageDressBuff.Types.RareEnemyUp and var type
            ? new(type, tdata.GetIntFromIndex(tindex, "val"), tdata.GetIntFromIndex(tindex, "d_id"), tdata.GetIntFromIndex(tindex, "txt_id"))
            : null;
}
