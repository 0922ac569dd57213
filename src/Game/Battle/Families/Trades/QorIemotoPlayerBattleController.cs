/*
 * Holds the settings and state of a unit with three kinds of attack: normal, close range and fixed
 * damage. The latter two have their own tap, normal and left skill names, while the weapon-first
 * choice of names is inherited. Further fields describe a move to a landing place and its
 * progress.
 */
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Near, far or hard: three lessons.</summary>
[StillToCome]
public partial class QorIemotoPlayerBattleController : QorEvolvedPlayerBattleController
{
    public float closeRangeLine = 10;
    public float scaleUpRate = 1.5f;
    public Vector3 offsetCRLinePos;
    /// <summary>
    /// The slots are null until filled.
    /// </summary>
    public string[] closeRangeTapSkillNames = new string[5], closeRangeSkillNames = new string[5], closeRangeLeftSkillNames = new string[5];
    public int fixDamageRate = 50;
    /// <summary>
    /// Floats of this size lie 8 apart, so adding 3 to it changes nothing.
    /// </summary>
    public float fixDamageDefense = 100000000;
    public string[] fixDamageTapSkillNames = new string[5], fixDamageSkillNames = new string[5], fixDamageLeftSkillNames = new string[5];
    public float evoCloseRangeLine = 10, evoCloseRangeLineMaxY = 5, evoCloseRangeLineMinY = 5;
    public string evoHitSkillName = "";
    public UnitFeature evoUnitFeature;
    public float landingAddHeightBy1m = 0.333f;
    public EaseType landingMoveEaseType = EaseType.linear;
    public float outLandingMoveTime = 1;
    public float outLandingHeight = 4;
    public float outLandingHeightTime = 1;
    public Vector3 outLandingSearchPos = new(0, 50, 0);
    public float outLandingSearchHeight = 100;
    /// <summary>
    /// The larger number comes first, so X is not the minimum.
    /// </summary>
    public Vector2 baseOutLandingSearchLength = new(10, -10);
    public string outLandingStartSkillName = "", outLandingEndSkillName = "";
    /// <summary>
    /// All three are vectors, the flag included: it holds a number for each axis, not a single yes
    /// or no.
    /// </summary>
    public Vector3 moveHookTargetOffset, moveHookLockAfter, lockHookTargetFlag;

    internal bool dataLoaded;
    internal bool invalidOnmyouji;
    internal Vector3 evoOffsetCRLinePos;
    internal GiantKillingSystem? giantKillingSystem;
    internal Vector3 moveStartPos, moveEndPos, moveNowPos;
    internal float moveNowHeight, moveHeightTime, moveTargetHeight;

    public enum SkillType
    {
        /// <summary>
        /// Zero, so a SkillType that nobody has set reads as Normal.
        /// </summary>
        Normal = 0,
        CloseRange = 1,
        FixDamage = 2,
    }
}
