/*
 * Passes on the attack rate that its adversity system computes, once that system has been bound to
 * a unit on one of two paths, chosen by isUseBodyComponent.
 */
namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Makes its unit stronger the fewer hit points it has left.</summary>
public class QorAdversitySystemComponent : QorCharacterComponentBase
{
    public QorAdversitySystem adversitySystem = new();

    public override float AttackRate => adversitySystem.GetCurrentAtkUpRate();

    protected override void CreationStep()
    {
        base.CreationStep();
        // Binds userBC only while the flag is false.
        if (!isUseBodyComponent)
            adversitySystem.SetUp(userBC);
    }

    protected override void editorSetup()
    {
        base.editorSetup();
        adversitySystem.NormalizeSettings();
    }

    public override void SetUp(QorBattleController2 bc)
    {
        base.SetUp(bc);
        // With the flag set, creation skipped the binding, so the system gets its unit only here.
        if (isUseBodyComponent)
            adversitySystem.SetUp(bc);
    }

    public QorAdversitySystem GetSystem() => adversitySystem;
}
