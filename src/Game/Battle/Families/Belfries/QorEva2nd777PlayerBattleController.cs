namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Red Gable: Rings in another way when it is not in flight.</summary>
public partial class QorEva2nd777PlayerBattleController : QorEvaPlayerBattleController
{
    public string cutInAtNormalSkillNames = "";

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (Battle?.battleMode == QorBattleManager.BattleMode.Preview)
            SetDirMode(DirMode.Free, true);
        base.GoNormalSkill(index, isMain);
    }

    protected override string GetCutInSkillName(bool isTap) => isTap ? attackCutInSkillName : cutInAtNormalSkillNames;
}
