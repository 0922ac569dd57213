namespace Vantoria.Game.Ui;

/// <summary>Particles that are left to end by themselves. For template authors; no template uses it yet.</summary>
public class QorFadeOutEmitter : QorFadeOutBase
{
    protected override void deriveAwake() { }

    protected override void deriveStart() { }

    protected override void deriveUpdate() { }

    protected override void deriveRecycle() { }
}
