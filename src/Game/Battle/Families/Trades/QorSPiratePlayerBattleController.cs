namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Whenever a friend strikes, the ship above fires too.</summary>
[StillToCome]
public partial class QorSPiratePlayerBattleController : QorEvolvedPlayerBattleController
{
    public string[] autoSkillName = new string[5];
    public string[] myAutoSKillName = new string[5], leftMyAutoSKillName = new string[5];
    public string[] criticalShipSkillNames = new string[5];

    internal float skillEndTime;
}
