namespace Vantoria.Game.Ui;

/// <summary>Makes a scroll bar follow the list that the player drags.</summary>
public partial class QorScrollBarController : Component
{
    /// <summary>Design units beyond an end for which the bar would shrink to nothing.</summary>
    const float Give = 10000;

    public ScrollBar Bar;
    public Transform List;

    /// <summary>Position of the list when scrolled to its beginning.</summary>
    public float StartPos;

    /// <summary>Length of the way to its end.</summary>
    public float Limit;

    /// <summary>Whether the list scrolls horizontally.</summary>
    public bool isH = true;

    /// <summary>The list is longer than its window.</summary>
    bool isStart;

    /// <summary>The part of the list that is seen at once.</summary>
    float barSize;

    protected override void FrameStep()
    {
        if (!isStart)
            return;
        var place = isH ? -List.LocalPosition.X : List.LocalPosition.Y;
        Bar.Value = Limit == 0 ? 0 : Math.Clamp((place - StartPos) / Limit, 0, 1);
        Bar.BarSize = GetNowBarSize(place);
    }

    /// <param name="num">Rows that are seen at once.</param>
    /// <param name="limit">Length of the way from the first row to the last.</param>
    public void SetScrollBar(Transform list, ScrollBar bar, int num, int total, bool isH, float limit)
    {
        (List, Bar, this.isH, Limit) = (list, bar, isH, Math.Abs(limit));
        StartPos = isH ? list.LocalPosition.X : list.LocalPosition.Y;
        var most = Math.Max(num, total);
        barSize = most == 0 ? 1 : (float)num / most;
        isStart = barSize < 1;
        (bar.BarSize, bar.Value, bar.Alpha) = (barSize, isStart ? 0 : 1, isStart ? 1 : 0);
    }

    /// <summary>The bar gives way while the list is pulled past an end.</summary>
    float GetNowBarSize(float pos)
    {
        var overshoot = pos < StartPos ? StartPos - pos
            : pos > StartPos + Limit ? Math.Abs(pos) - Math.Abs(StartPos + Limit)
            : 0;
        return barSize - overshoot / Give;
    }
}
