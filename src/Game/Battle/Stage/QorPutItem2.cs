namespace Vantoria.Game.Battle.Stage;

public partial class QorPutItem2 : Component;
