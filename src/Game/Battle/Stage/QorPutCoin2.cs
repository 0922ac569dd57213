namespace Vantoria.Game.Battle.Stage;

public partial class QorPutCoin2 : Component;
