namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Nip: Drills in and drills out, and brings a jewel up with him.</summary>
public class QorMikuVadirol2014PlayerBattleController : QorHatsunePlayerBattleController;
