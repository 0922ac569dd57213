namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Revivals that the player's own character and a friend have more often than members of the party.</summary>
public partial class KabukimonoReviveSystem : ReviveSystem
{
    public int playerReviveCount = 4, npcReviveCount = 2;

    protected override int CountFor(QorBattleController2 unit) => unit.GetPlayerType() != 0 ? playerReviveCount : npcReviveCount;
}
