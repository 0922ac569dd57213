namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Synchronises the clips of two parts of the scenery. Available to template authors; no template uses it yet.</summary>
public class QorStageAnimationSync : Component
{
    public ClipPlayer? SyncAnimation;

    protected override void StartStep()
    {
        if (SyncAnimation == null || Get<ClipPlayer>() is not { } own)
            return;
        foreach (var state in own.States)
        {
            if (SyncAnimation[state.Name] is { } other)
                state.Time = other.Time;
        }
    }
}
