namespace Vantoria.Game.Battle.Stage;

public partial class QorPutTiara : Component;
