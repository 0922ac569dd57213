namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Knocks back at whoever knocks it.</summary>
public class QorGraveGimmick : QorGimmickBattleController3
{
    public string revengeSkillName = "";

    /// <summary>Kinds of attackers that are answered.</summary>
    public UnitType[] targetType = [UnitType.None];

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        if (revengeSkillName != "")
            abnames.Add(revengeSkillName);
    }

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        GoRevengeSkill(addDamageData.TopAssailantBc);
        return base.AddDamage(addDamageData);
    }

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        GoRevengeSkill(addDamageData.TopAssailantBc);
        return base.AddPercentDamage(addDamageData);
    }

    /// <summary>What it throws flies at whom it answers.</summary>
    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        (UnitOf(bulletID) as QorExBulletBattleController).Alive()?.SetEnemyTargetData(targetId);
    }

    public void GoRevengeSkill(QorBattleController2? targetBC)
    {
        if (targetBC == null || targetBC == this || !IsRunning() || Array.IndexOf(targetType, targetBC.myUnitType) < 0)
            return;
        SetEnemyTargetData(targetBC.GetID());
        GoDirectSkill(revengeSkillName, true, false);
    }
}
