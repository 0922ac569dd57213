namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Quilted Tower: Shakes out new quilts with some of its attacks.</summary>
public partial class QorEva10thEnemyBattleController : QorEvaEnemyBattleController
{
    /// <summary>Indices of the attacks that bring new quilts.</summary>
    public int[] restoreSkillIndexArray = [2, 4];

    bool CheckRestoreSkillIndex(int index) => restoreSkillIndexArray.Contains(index);

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        if (CheckRestoreSkillIndex(index))
            ATFieldSys.Init(this, fieldLevel);
    }
}
