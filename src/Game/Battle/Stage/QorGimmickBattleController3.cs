namespace Vantoria.Game.Battle.Stage;

/// <summary>Scenery that acts, with skills of its own.</summary>
public partial class QorGimmickBattleController3 : QorGimmickBattleController2
{
    /// <summary>A skill brought it into the battle.</summary>
    internal bool m_IsSpawnedGimmick;
}
