/*
 * Keeps the skill lists, scale rates and honey-wave state of a unit that inherits its weapon-first
 * skill choice from QorEvolvedPlayerBattleController.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Works at her table until it stands up.</summary>
[StillToCome]
public partial class QorBC662PlayerBattleController : QorEvolvedPlayerBattleController
{
    public string[] playerTapLeftSkillNames = [];
    public string[] npcTapSkillNames = [];
    public string[] npcTapLeftSkillNames = [];
    public string[] npcAttackSkillNames = [];
    public string[] npcAttackLeftSkillNames = [];
    public float baseScaleRate = 1;
    public float scaleUpRate = 1;
    public Vector2 offsetPositionHPGUI;

    internal GiantKillingSystem? giantKillingSystem;
    internal bool IsWaveForHoney;

    public enum ExSkillIndex
    {
        TapSkillForHoney = 0,
        /// <summary>
        /// One past the last real index, thus the number of entries: a second skill would take 1
        /// and move this to 2.
        /// </summary>
        Max = 1,
    }
}
