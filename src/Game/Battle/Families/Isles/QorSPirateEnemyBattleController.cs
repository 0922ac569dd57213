namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hushed Pike: Its stars are lucky now and then.</summary>
public partial class QorSPirateEnemyBattleController : QorRankUpEnemyBattleController
{
    public QorCriticalSystem criticalSys = new();

    /// <summary>By skill level: the appearance of the ship that a critical attack calls.</summary>
    public string[] criticalShipSkillNames = [];

    QorExBulletBattleController? spaceShip;

    public override int GetAtkCriticalPower() => criticalSys.GetCriticalPower();

    public override void GoNormalSkill(int index, bool isMain)
    {
        spaceShip = null;
        criticalSys.Judge();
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
        if (UnitOf(bulletID) is not QorExBulletBattleController ship)
            return;
        spaceShip = ship;
        if (criticalSys.IsCritical())
            ship.extraEnterSkillName = criticalShipSkillNames;
    }

    /// <summary>The last ship disappears when the unit falls.</summary>
    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (IsRunning() || spaceShip.Alive() is not { } ship)
            return;
        ForceStopSkill();
        ship.ForceStopSkill();
        spaceShip = null;
    }
}
