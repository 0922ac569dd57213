/*
 * Holds the tuning of a safe jump, from its skill names and easing to the search for a landing
 * place, beside internal delays and flags that start at zero and false.
 */
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>One of four further blades follows each cut.</summary>
[StillToCome]
public partial class QorKengouPlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>
    /// Zero in all five places until configured.
    /// </summary>
    public float[] deathDamageRate = new float[5];
    public float safeLandDepth = 100;
    public string safeJumpSkillName = "";
    public string safeJumpEndSkillName = "";
    public float safeJumpWait = 0.2f;
    public float safeJumpTime = 1;
    public EaseType safeJumpEase = EaseType.easeInOutQuad;
    public float safeJumpHeight = 5;
    public Vector3 landingSearchPos = new(0, 20, 5);
    public float landingSearchHeight = 100;
    /// <summary>
    /// The first value is the larger one, so X must not be taken for the lower bound.
    /// </summary>
    public Vector2 landingSearchWidth = new(10, -10);
    public QorITweenSystem tweenSys = new();

    internal bool extraSkillRunning;
    internal float delayAtNormalSkill;
    internal float delayAtTapSKill;
    internal float delayAtEvoNormalSkill;
    internal float delayAtEvoTapSKill;
    internal bool dataLoaded;
}
