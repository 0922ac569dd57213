namespace Vantoria.Game.Battle.Stage;

/// <summary>The stage of a wave whose particles are hidden at first. Available to template authors; no template uses it yet.</summary>
public class QorStage2_AllComponentsSet : QorStage2
{
    protected override void editorSetup()
    {
        base.editorSetup();
        myParticleSystems = GetAllBelow<ParticleSystem>(inactive: true);
    }
}
