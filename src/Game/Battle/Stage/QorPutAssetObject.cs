namespace Vantoria.Game.Battle.Stage;

public partial class QorPutAssetObject : Component;
