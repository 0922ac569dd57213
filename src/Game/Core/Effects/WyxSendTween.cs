namespace Vantoria.Game.Core.Effects;

/// <summary>Plays the tweeners of one group when a button tells it to. For template authors; no template uses it yet.</summary>
public class WyxSendTween : Component
{
    /// <summary>Null: its own object.</summary>
    public SceneObject? tweenTarget;

    public int tweenGroup;
    public PlayDirection playDirection = PlayDirection.Forward;
    public bool resetOnPlay, includeChildren;

    readonly List<Tweener> mTweens = [];

    public enum PlayDirection
    {
        Reverse = -1,
        Toggle = 0,
        Forward = 1,
    }

    /// <summary>The sign is the direction, the rest the group, so that a button needs a single number.</summary>
    public void PlayGroup(int tweenGroupAndForward)
    {
        if (Math.Abs(tweenGroupAndForward) != tweenGroup)
            return;

        var target = tweenTarget != null ? tweenTarget : Object;
        if (!target.Active)
            target.SetActiveTree(true);
        if (includeChildren)
            target.GetAllBelow(mTweens);
        else
        {
            mTweens.Clear();
            mTweens.AddRange(target.GetAll<Tweener>());
        }

        foreach (var tween in mTweens)
        {
            if (tween.TweenGroup != tweenGroup)
                continue;
            if (playDirection == PlayDirection.Toggle)
                tween.Toggle();
            else
                tween.Play(tweenGroupAndForward >= 0 != (playDirection == PlayDirection.Reverse));
            if (resetOnPlay)
                tween.Reset();
        }
    }

    protected override void CreationStep()
    {
        if (tweenTarget == null)
            tweenTarget = Object;
    }
}
