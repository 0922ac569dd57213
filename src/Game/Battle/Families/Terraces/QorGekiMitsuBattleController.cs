namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Marjo: Her bale is still in the air when she has landed, and the turn waits for it.</summary>
public class QorGekiMitsuBattleController : QorGirlsPlayerBattleController
{
    /// <summary>Game time.</summary>
    float skillEndTime;

    public override bool IsWaitForSkillFinish() => Time.Now < skillEndTime || base.IsWaitForSkillFinish();

    public override void GoTapSkill(int index)
    {
        base.GoTapSkill(index);
        WaitForBale();
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        WaitForBale();
    }

    /// <summary>The bale is as large as it is, however large she has grown.</summary>
    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        if (UnitOf(bulletID) is not QorExBulletBattleController { moveType: QorExBulletBattleController.MoveType.CommanderWeapon } bale)
            return;
        (bale.Transform.LocalScale, bale.Transform.Rotation) = (Vector3.One, Quaternion.Identity);
        bale.SetEnemyTargetData(GetEnemyTargetID());
    }

    void WaitForBale()
    {
        if (GetSkillManager()?.GetRunningSkill() is { } skill)
            skillEndTime = Time.Now + skill.endTime;
    }
}
