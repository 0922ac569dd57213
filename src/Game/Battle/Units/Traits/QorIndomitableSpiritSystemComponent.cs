/*
 * Binds a unit to spiritSystem and passes on the attack rate found there; isUseBodyComponent
 * decides whether CreationStep or SetUp does the binding.
 */
namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Makes its unit stronger the fewer hit points it has left, in more steps.</summary>
public class QorIndomitableSpiritSystemComponent : QorCharacterComponentBase
{
    public QorIndomitableSpiritSystem spiritSystem = new();

    public override float AttackRate => spiritSystem.GetCurrentAtkUpRate();

    protected override void CreationStep()
    {
        base.CreationStep();
        // With the flag set, userBC is not handed over here; the system gets its unit from the
        // argument of SetUp instead.
        if (!isUseBodyComponent)
            spiritSystem.SetUp(userBC);
    }

    protected override void editorSetup()
    {
        base.editorSetup();
        spiritSystem.NormalizeSettings();
    }

    public override void SetUp(QorBattleController2 bc)
    {
        base.SetUp(bc);
        if (isUseBodyComponent)
            spiritSystem.SetUp(bc);
    }

    public QorIndomitableSpiritSystem GetSystem() => spiritSystem;
}
