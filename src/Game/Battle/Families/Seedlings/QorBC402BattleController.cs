namespace Vantoria.Game.Battle.Families.Seedlings;

/// <summary>A companion that is gone after one shot.</summary>
public partial class QorBC402BattleController : QorPuchiPlayerBattleController
{
    const int PlusForMaterial = 10;

    /// <summary>Whether it finds more material for the party.</summary>
    public bool IsUseMaterialUpBuff() => GetNpcPlusNum() >= PlusForMaterial;
}
