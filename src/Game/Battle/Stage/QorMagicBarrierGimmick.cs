namespace Vantoria.Game.Battle.Stage;

/// <summary>A barrier of the stage that softens hits on all inside.</summary>
public partial class QorMagicBarrierGimmick : QorGimmickBattleController2;
