/*
 * Holds no rate of its own: each read of AttackRate asks maxpowerSystem, which is given its unit
 * by CreationStep or SetUp, depending on isUseBodyComponent.
 */
namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Makes its unit stronger the more hit points it has.</summary>
public class QorMaxpowerSystemComponent : QorCharacterComponentBase
{
    public QorMaxpowerSystem maxpowerSystem = new();

    public override float AttackRate => maxpowerSystem.GetCurrentAtkUpRate();

    protected override void CreationStep()
    {
        base.CreationStep();
        if (!isUseBodyComponent)
            maxpowerSystem.SetUp(userBC);
    }

    protected override void editorSetup()
    {
        base.editorSetup();
        maxpowerSystem.NormalizeSettings();
    }

    public override void SetUp(QorBattleController2 bc)
    {
        base.SetUp(bc);
        // The reverse of the test in CreationStep, so that for a given value of the flag only one
        // of the two binds.
        if (isUseBodyComponent)
            maxpowerSystem.SetUp(bc);
    }

    public QorMaxpowerSystem GetSystem() => maxpowerSystem;
}
