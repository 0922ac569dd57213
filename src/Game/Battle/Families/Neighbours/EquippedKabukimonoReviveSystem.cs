namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>With the weapon that is made for the unit. Members of the party have such lives only where their template gives some.</summary>
public partial class EquippedKabukimonoReviveSystem : KabukimonoReviveSystem
{
    public EquippedKabukimonoReviveSystem() => (playerReviveCount, npcReviveCount) = (6, 0);

    protected override string Key => "equipped_revival_count";
}
