namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Lets clips of two parts of the scenery run in step. For whoever builds templates; none uses it so far.</summary>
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
