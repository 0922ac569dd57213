/*
 * Holds the settings and state of a unit with three kinds of kick, each with its own names for the
 * right and left side.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>The player picks one of three skills.</summary>
[StillToCome]
public partial class QorHawkManPlayerBattleController : QorEvolvedPlayerBattleController
{
    public ShotRouletteResult switchResult;
    /// <summary>
    /// Each array has five null slots until filled, so a name must be checked before use.
    /// </summary>
    public string[] sunKickSkillName = new string[5], stormKickSkillName = new string[5], thunderKickSkillName = new string[5];
    public string[] sunKickSkillNameLeft = new string[5], stormKickSkillNameLeft = new string[5], thunderKickSkillNameLeft = new string[5];
    public Transform? skill3DCameraRoot;
    public Vector3 normalScale = new(1, 1, 1);
    public Vector3 powerUpScale = new(0.4f, 0.4f, 0.4f);
    /// <summary>
    /// May be null, like the camera root.
    /// </summary>
    public Transform? bodyColliderTransform;

    internal Vector3 colliderBasePosition;
    internal GiantKillingSystem? giantKillingSystem;
}
