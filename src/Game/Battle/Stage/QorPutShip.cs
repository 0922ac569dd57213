namespace Vantoria.Game.Battle.Stage;

public partial class QorPutShip : Component;
