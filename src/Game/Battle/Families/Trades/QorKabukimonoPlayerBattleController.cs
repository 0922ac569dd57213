namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Falls, changes the mask, and was never down.</summary>
[StillToCome]
public partial class QorKabukimonoPlayerBattleController : QorEvolvedPlayerBattleController
{
    public string[] specialWeaponLeftNormalSkillNames = new string[5];
    public QorReviveController reviveController;
    public int playerReviveCount = 4;
    public int npcReviveCount = 2;
}
