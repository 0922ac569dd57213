namespace Vantoria.Game.Battle.Units;

/// <summary>A group of breakable parts with hit points of its own.</summary>
public partial class QorPartsStatusData2
{
    public float hpPower;
}
