namespace Vantoria.Game.Battle.Stage;

public partial class QorPutSupporter2 : Component;
