/*
 * Holds the settings and state of a unit that jumps to a landing place between its attacks. The
 * jump has its own skills, times, easing and search area, and two flags tell a running skill from
 * a running jump skill.
 */
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>After every blow a leap to the next safe place.</summary>
[StillToCome]
public partial class QorCyberHeroPlayerBattleController : QorEvolvedPlayerBattleController
{
    public float safeLandDepth = 100;
    public string safeJumpSkillName = "";
    public string safeJumpEndSkillName = "";
    public float safeJumpWait = 0.2f;
    public float safeJumpTime = 1;
    public float safeJumpEnd = 1;
    public EaseType safeJumpEase = EaseType.easeInOutQuad;
    public float safeJumpHeight = 5;
    public Vector3 landingSearchPos = new(0, 20, 5);
    public float landingSearchHeight = 100;
    /// <summary>
    /// X is the larger number and Y the smaller, so whoever reads this as a range must not take X
    /// for the minimum.
    /// </summary>
    public Vector2 landingSearchWidth = new(10, -10);
    public float waitJumpSkillTime = 1;
    public QorITweenSystem tweenSys = new();
    public string overLoadSkillNames = "";
    public Transform? skill3DCameraRoot;
    public Vector3 normalScale = new(1, 1, 1);
    public Vector3 powerUpScale = new(0.4f, 0.4f, 0.4f);
    public string[] npcNormalSkilNames = [], npcLeftNormalSkilNames = [], npcTapSkilNames = [];

    internal bool SkillRunning;
    internal bool JumpSkillRunning;

    /// <summary>Lists of the own weapon.</summary>
    public enum ExSkillIndex
    {
        /// <summary>
        /// The numbers serve as list positions, so a new member must not shift the present ones.
        /// </summary>
        LeftAttackSkill = 0,
        DeadSkill = 1,
        Yobi = 2,
    }
}
