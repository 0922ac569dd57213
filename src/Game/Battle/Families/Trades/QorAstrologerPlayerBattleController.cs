/*
 * Declares the same planet settings and flags as the enemy astrologer, value for value, and adds
 * an enum that numbers the skill lists. The classes have different bases and share no fields, so a
 * change here does not reach the enemy.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Planets fall, each on another foe.</summary>
[StillToCome]
public partial class QorAstrologerPlayerBattleController : QorEvolvedPlayerBattleController
{
    public float planetLimitDistance = 50;
    public int smallPlanetRate = 50;
    public float delay1stPlanet = 0.5f;
    public float planetInterval = 0.2f;
    public string[] GooBigPlanetSkillNames = new string[5], ChokiBigPlanetSkillNames = new string[5], ParBigPlanetSkillNames = new string[5];
    public string[] GooSmallPlanetSkillNames = new string[5], ChokiSmallPlanetSkillNames = new string[5], ParSmallPlanetSkillNames = new string[5];
    public float delaySearchEnemy = 2;
    public float delayLastPlanet = 2;
    public float waitXLSpawnInterval = 0.8f;
    public float extendIntervalTimeXL = 5;

    internal bool extraSkillRunning;
    internal bool isXLPlanetWait;

    /// <summary>Lists of the own weapon.</summary>
    public enum ExSkillIndex
    {
        GooBigPlanet = 0,
        ChokiBigPlanet = 1,
        ParBigPlanet = 2,
        /// <summary>
        /// Small planets follow the order of the big ones, three higher: ChokiBigPlanet is 1,
        /// ChokiSmallPlanet is 4.
        /// </summary>
        GooSmallPlanet = 3,
        ChokiSmallPlanet = 4,
        ParSmallPlanet = 5,
        XLPlanet = 6,
        BGExtend = 7,
    }
}
