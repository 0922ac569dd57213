/*
 * Keeps the values that shape a jump, with easing of its own for the horizontal and the vertical
 * part, and the internal state of a jump under way.
 */
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>One jump, as far as the foe stands.</summary>
[StillToCome]
public partial class QorKnightPlayerBattleController : QorEvolvedPlayerBattleController
{
    public float maxJumpHeight = 5;
    public float maxJumpDistance = 10;
    public float jumpStartTime = 0.3f;
    public float jumpTime = 2;
    /// <summary>
    /// By default a quarter of jumpTime.
    /// </summary>
    public float riseTime = 0.5f;
    public EaseType horizonEase = EaseType.easeOutQuad;
    public EaseType verticalEase = EaseType.easeOutQuad;
    public float stepLength = 2.5f;
    public float frontAdjust = 3;
    public float minJumpRate = 0.2f;
    public float jumpEndLimit = 5;

    internal float targetZDist;
    internal bool isJumping;
}
