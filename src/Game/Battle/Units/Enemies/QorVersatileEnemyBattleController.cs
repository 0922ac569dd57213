/*
 * Asks a QorVersatileEnemyFieldData on the same object for a skill whenever a normal attack is
 * due, and falls back to the base sequence if there is none or its answer is empty.
 */
namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Patch Bag: A component on the same object defines its actions instead of an attack.</summary>
public class QorVersatileEnemyBattleController : QorEnemyBattleController2
{
    QorVersatileEnemyFieldData? VersatileEnemyFieldData { get; set; }

    protected override void CreationStep()
    {
        base.CreationStep();
        VersatileEnemyFieldData = Get<QorVersatileEnemyFieldData>();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        // Looked up afresh, so the names don't depend on CreationStep having run.
        if (Get<QorVersatileEnemyFieldData>() is { } data)
            abnames.AddRange(data.GetAssetBundleNames());
    }

    public override void GoNormalSkillSequence(int sequenceNo)
    {
        if (VersatileEnemyFieldData.Alive()?.ChooseSkill(this) is { Length: > 0 } skill)
            GoDirectSkill(skill);
        else
            base.GoNormalSkillSequence(sequenceNo);
    }
}
