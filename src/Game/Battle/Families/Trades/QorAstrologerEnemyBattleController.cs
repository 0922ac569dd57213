/*
 * Declares the timing, distance and skill names for planets of two sizes and three kinds, with two
 * flags for what is in progress.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Its planets fall on the party.</summary>
[StillToCome]
public partial class QorAstrologerEnemyBattleController : QorRankUpEnemyBattleController
{
    public float planetLimitDistance = 50;
    public int smallPlanetRate = 50;
    public float delay1stPlanet = 0.5f;
    public float planetInterval = 0.2f;
    /// <summary>
    /// Five slots each, index 0 to 4, and null until filled, although the type says string.
    /// </summary>
    public string[] GooBigPlanetSkillNames = new string[5], ChokiBigPlanetSkillNames = new string[5], ParBigPlanetSkillNames = new string[5];
    public string[] GooSmallPlanetSkillNames = new string[5], ChokiSmallPlanetSkillNames = new string[5], ParSmallPlanetSkillNames = new string[5];
    public float delaySearchEnemy = 2;
    public float delayLastPlanet = 2;
    public float waitXLSpawnInterval = 0.8f;
    public float extendIntervalTimeXL = 5;

    internal bool extraSkillRunning;
    internal bool isXLPlanetWait;
}
