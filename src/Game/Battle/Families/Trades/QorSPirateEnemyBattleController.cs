/*
 * Adds five critical ship skills and a camera reset to an enemy whose skill level also runs over
 * five steps.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Its ship fires.</summary>
[StillToCome]
public partial class QorSPirateEnemyBattleController : QorRankUpEnemyBattleController
{
    public string[] criticalShipSkillNames = new string[5];
    public string cameraResetSkill = "";
}
