namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Takes revivals from the unit.</summary>
public class QorSkillDownReviveCountElement : QorSkillBaseElement2
{
    public int downNum = 1;
    public string downCountSkillName = "";

    /// <summary>Also affects units that an iron heart guards.</summary>
    public bool isUseIronHeart;

    /// <summary>Leaves a unit alone that has this effect. A skill with several blows, each of which brings it, takes only one life.</summary>
    public BuffType unlessHas;

    public override void GetAssetBundles(List<string> list) => list.Add(downCountSkillName);

    public override void RunElement()
    {
        if (!recoveryFlag)
            DownReviveCount();
    }

    void DownReviveCount()
    {
        if (parentBattleController.Alive() is not { } unit || unit.GetReviveController() is not { CurrentRevivalCount: > 0 } controller
            || unlessHas != BuffType.None && unit.GetBuff(unlessHas) != null || !controller.DownRevivalCount(downNum, isUseIronHeart))
        {
            return;
        }
        unit.GoDirectSkill(downCountSkillName, false, false);
        QorSkillAddReviveCountElement.ShowGauge(unit);
        if (unit is QorRevivalEnemyBattleController { myUnitType: UnitType.Enemy } enemy)
            enemy.CheckItemDropAsReviveCount(GetTopOwnerBattleController(), Transform.Position);
    }
}
