/*
 * Declares the lap times, three rising rates and skill names for a dial-driven blow. By default
 * the npc lap takes 1 against 3.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>A dial decides how hard the blow comes down.</summary>
[StillToCome]
public partial class QorAxePlayerBattleController : QorEvolvedPlayerBattleController
{
    public float rouletteLapTime = 3;
    public float npcRouletteLapTime = 1;
    public int addRateNormal = 2800;
    public int addRateGood = 5000;
    public int addRateExcellent = 10000;
    public ShotRouletteResult fixedShotRouletteResult;
    public string excellentParallelSkillName = "";
    /// <summary>
    /// Five null slots until filled, index 0 to 4.
    /// </summary>
    public string[] npcNormalSkillNames = new string[5];
    public string[] npcTapSkillNames = new string[5];
}
