using System.Collections;

namespace Vantoria.Game.Screens.StageMap.Lists;

/// <summary>A list of stages on a card over the map. It comes from below and keeps its rows until it has gone.</summary>
public abstract class StageTable : Component
{
    const float SlideTime = 0.31f;

    public MapBase sManager;
    public PositionTween Tween;
    public RowList Rows;

    internal bool IsMoving => Tween.Enabled;

    protected override void CreationStep()
    {
        Rows.Make = MakeRow;
        Object.SetActive(false);
    }

    protected abstract Component MakeRow(int place);

    protected void SlideIn()
    {
        StopRoutine(nameof(Hide));
        Object.SetActive(true);
        Tween.Play();
    }

    protected void SlideOut()
    {
        if (!Object.Active)
            return;
        Tween.Play(forward: false);
        sManager.SetWaitTapBackKey();
        StartRoutine(nameof(Hide), Hide());
    }

    IEnumerator Hide()
    {
        yield return Wait.Seconds(SlideTime);
        Rows.Clear();
        Object.SetActive(false);
    }
}
