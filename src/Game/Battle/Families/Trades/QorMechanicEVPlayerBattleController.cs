/*
 * Holds scale factors, an NPC rate and two sets of five skill names, with a flag for a changed
 * scale.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Falls apart and puts itself together again.</summary>
[StillToCome]
public partial class QorMechanicEVPlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>
    /// Both factors are neutral at 1.
    /// </summary>
    public float baseScaleRate = 1;
    public float scaleUpRate = 1;
    public int NPCBreakSkillRate = 25;
    public string[] nonBreakSkillNames = new string[5];
    public string[] specialExDeadSkill = new string[5];

    internal bool scaleChanged;
}
