/*
 * Keeps the same fields and defaults as QorBC662PlayerBattleController. Neither class derives from
 * the other, so a change in one reaches the other only by hand.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>The table, on two legs.</summary>
[StillToCome]
public partial class QorBC662RoboPlayerBattleController : QorEvolvedPlayerBattleController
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
}
