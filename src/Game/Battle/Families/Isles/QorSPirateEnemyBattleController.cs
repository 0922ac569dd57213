/*
 * Judges once per normal skill whether the attack is critical; that one result then picks the
 * skill's name by direction and level, and the enter skills of star bullets spawned afterwards.
 */
namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hushed Pike: Its stars are lucky now and then.</summary>
public partial class QorSPirateEnemyBattleController : QorRankUpEnemyBattleController
{
    public QorCriticalSystem criticalSys = new();

    /// <summary>By skill level: the appearance of the stars of a critical attack.</summary>
    public string[] criticalShipSkillNames = [];

    public override int GetAtkCriticalPower() => criticalSys.GetCriticalPower();

    public override void GoNormalSkill(int index, bool isMain)
    {
        criticalSys.Judge();
        // At skillLevel 1 this asks for index 0. An empty name leaves the attack to the base
        // class, but a critical result still holds for its bullets.
        var lucky = !criticalSys.IsCritical() ? ""
            : CheckRightDirection() ? criticalSys.GetCriticalNormalSkillName(skillLevel - 1)
                : criticalSys.GetCriticalLeftNormalSkillName(skillLevel - 1);
        if (lucky != "")
            goSkill(lucky, isMain, false);
        else
            base.GoNormalSkill(index, isMain);
    }

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        if (criticalSys.IsCritical() && UnitOf(bulletID) is QorExBulletBattleController star)
            star.extraEnterSkillName = criticalShipSkillNames;
    }
}
