/*
 * Keeps four tables of bullet skill names by kind of foe, five entries each that start as null,
 * beside targets and a limit.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Another tool for each kind of foe.</summary>
[StillToCome]
public partial class QorWeaponDealerEnemyBattleController : QorRankUpEnemyBattleController
{
    public string[] zakoBulletSkillNames = new string[5], bossBulletSkillNames = new string[5], MVPBulletSkillNames = new string[5],
        treasureBulletSkillNames = new string[5];
    public List<QorPlayerBattleController2> myTargetList = [];
    public float skillRunLimit = 5;
}
