/*
 * Declares the bullet skill names of a player unit by kind of foe, in plain, tap, evolved and
 * evolved tap sets, together with its run limits and shield values. Each table has five entries,
 * which are null until filled.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Another tool for each kind of foe.</summary>
[StillToCome]
public partial class QorWeaponDealerPlayerBattleController : QorEvolvedPlayerBattleController
{
    public string[] zakoBulletSkillNames = new string[5], bossBulletSkillNames = new string[5], MVPBulletSkillNames = new string[5],
        treasureBulletSkillNames = new string[5];
    public string[] tapZakoBulletSkillNames = new string[5], tapBossBulletSkillNames = new string[5], tapMVPBulletSkillNames = new string[5],
        tapTreasureBulletSkillNames = new string[5];
    /// <summary>
    /// The evolved sets have no MVP table. ToolsByFoe answers for such a foe with the boss names
    /// when its own MVP table is empty.
    /// </summary>
    public string[] evolvedZakoBulletSkillNames = new string[5], evolvedBossBulletSkillNames = new string[5],
        evolvedTreasureBulletSkillNames = new string[5];
    public string[] evolvedTapZakoBulletSkillNames = new string[5], evolvedTapBossBulletSkillNames = new string[5],
        evolvedTapTreasureBulletSkillNames = new string[5];
    public List<QorBattleController2> myTargetList = [];
    public float skillRunLimit = 5;
    /// <summary>
    /// Starts at twice skillRunLimit.
    /// </summary>
    public float skillRunLimitExEquip = 10;
    public int[] startShieldCounts = [];
    public float shieldPower = 10000;

    internal bool bulletSkillRunnning;
    internal float skillRunTime;
    internal bool doneSearchByFrame;
    internal GiantKillingSystem? giantKillingSystem;
    internal bool useShield;
}
