namespace Vantoria.Game.Battle.Stage;

/// <summary>Comes to a unit's help by itself.</summary>
public partial class QorAutoNPCController : QorAssetBundleCollection
{
    public QorBattleController2? m_Target;
}
