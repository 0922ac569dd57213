namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>One costume off for each leap, and always in the same order.</summary>
public class QorElzaScarletEnemyBattleController : QorFairyTailEnemyBattleController
{
    public QorElzaSystem elzaSystem = new();

    public override void GoNormalSkill(int index, bool isMain) => elzaSystem.StartAttack(QorBattleCommon.AttackType.NormalSkill, 0, 1);

    public override void battleChangeMode(CharaMode oldmode)
    {
        elzaSystem.ChangeMode();
        base.battleChangeMode(oldmode);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        elzaSystem.Init(this);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(elzaSystem.SkillNames.Where(name => name != ""));
    }
}
