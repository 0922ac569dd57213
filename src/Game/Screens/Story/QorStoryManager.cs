namespace Vantoria.Game.Screens.Story;

/// <summary>Plays the parts of a story one after the other.</summary>
public class QorStoryManager : Component
{
    public List<TweenController> Tween = [];

    /// <summary>-1 before the first.</summary>
    internal int NowTween = -1;

    internal bool TweenCounting;

    /// <summary>Hears the end.</summary>
    Component? Parent;

    /// <summary>Seconds in the running part.</summary>
    float TweenCount;

    public void SceneInit(Component? parent)
    {
        Parent = parent;
        NowTween = -1;
        StartNextTween();
    }

    /// <summary>Ends the running part; its movements are where they lead at once.</summary>
    internal void TurnPage()
    {
        // A movement that hasn't begun would not be ended.
        if (TweenCounting && TweenCount > 0)
            TweenCount = Math.Max(TweenCount, Tween[NowTween].TotalEndTime);
    }

    void StartNextTween()
    {
        if (++NowTween < Tween.Count)
        {
            Tween[NowTween].Show(true);
            (TweenCount, TweenCounting) = (0, true);
        }
        else
            Parent.Alive()?.Object.Send(nameof(QorStoryScene.GotoBattleScene));
    }

    protected override void CreationStep()
    {
        foreach (var part in Tween)
            part.FindParts();
    }

    protected override void FrameStep()
    {
        if (!TweenCounting)
            return;
        TweenCount += Time.Frame;
        var part = Tween[NowTween];
        part.Move(TweenCount);
        if (TweenCount < part.TotalEndTime)
            return;
        TweenCounting = false;
        StartNextTween();
    }
}
