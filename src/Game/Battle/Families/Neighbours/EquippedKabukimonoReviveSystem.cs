namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Revivals with the special weapon. Members of the party have them only where their template gives some.</summary>
public partial class EquippedKabukimonoReviveSystem : KabukimonoReviveSystem
{
    public EquippedKabukimonoReviveSystem() => (playerReviveCount, npcReviveCount) = (6, 0);

    protected override string Key => "equipped_revival_count";
}
