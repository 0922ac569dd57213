namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A thing that does nothing but stand there to be hit.</summary>
public class QorDummyGimmick : QorGimmickBattleController2;
