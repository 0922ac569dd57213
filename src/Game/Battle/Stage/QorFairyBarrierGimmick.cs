namespace Vantoria.Game.Battle.Stage;

/// <summary>A barrier of the stage that guards all inside.</summary>
public partial class QorFairyBarrierGimmick : QorGimmickBattleController2;
