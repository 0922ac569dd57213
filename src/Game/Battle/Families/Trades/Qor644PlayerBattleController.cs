/*
 * Declares two sets of skill names, first and second, and the ShotRouletteResult kept beside them.
 * Each list has a Left twin, so a change to one usually concerns its twin too.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>The player chooses between two sets of skills.</summary>
[StillToCome]
public partial class Qor644PlayerBattleController : QorEvolvedPlayerBattleController
{
    public string[] firstRouletteSkillNames = [], firstRouletteSkillNamesLeft = [];
    public string[] firstRouletteNpcSkillNames = [], firstRouletteNpcSkillNamesLeft = [];
    public string[] secondRouletteSkillNames = [], secondRouletteSkillNamesLeft = [];
    public string[] secondRouletteNpcSkillNames = [], secondRouletteNpcSkillNamesLeft = [];
    public ShotRouletteResult switchResult;
}
