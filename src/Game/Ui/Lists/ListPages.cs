namespace Vantoria.Game.Ui.Lists;

/// <summary>Pages with a list each. Three lists take turns: more pages are never seen.</summary>
public abstract class ListPages<TList, TThing> : PageStrip where TList : ListWindow<TThing> where TThing : Component
{
    public TList[] Frames = [];

    /// <summary>The page that each list shows; -1 for none.</summary>
    int[] shown = [];

    /// <summary>The list of the page that is seen.</summary>
    internal TList? Front => Frames.ElementAtOrDefault(Array.IndexOf(shown, Page));

    protected override void CreationStep()
    {
        base.CreationStep();
        shown = [.. Frames.Select(_ => -1)];
    }

    internal void Lock(bool isLocked)
    {
        IsLocked = isLocked;
        foreach (var frame in Frames)
            frame.IsLocked = isLocked;
    }

    /// <summary>Fills the pages anew after a change.</summary>
    /// <param name="fromTop">False: the visible one stays where it was scrolled to.</param>
    internal void Refresh(bool fromTop = false)
    {
        for (var i = 0; i < Frames.Length; i++)
        {
            if (shown[i] == Page)
                Fill(Frames[i], Page, fromTop);
            else
                Clear(i);
        }
    }

    /// <summary>Things have come or gone, and perhaps whole pages. The visible page stays where it was scrolled to.</summary>
    /// <param name="place">Its place now; -1 when it is gone.</param>
    internal void Renew(int count, int place)
    {
        var front = place < 0 ? -1 : Array.IndexOf(shown, Page);
        for (var i = 0; i < Frames.Length; i++)
        {
            if (i != front)
                Clear(i);
        }
        if (front >= 0)
        {
            shown[front] = place;
            Fill(Frames[front], place, fromTop: false);
        }
        Show(count, place < 0 ? Page : place);
    }

    /// <summary>Returns all pages to the pool.</summary>
    internal void Clear()
    {
        for (var i = 0; i < Frames.Length; i++)
            Clear(i);
    }

    /// <summary>A page comes into sight, or has changed.</summary>
    private protected abstract void Fill(TList list, int page, bool fromTop);

    private protected override void ShowPages()
    {
        if (Count == 0)
            return;
        var left = IsMoving ? (int)MathF.Floor(-Strip.Transform.LocalPosition.X / Width) : Page;
        var right = IsMoving ? left + 1 : left;
        for (var i = 0; i < Frames.Length; i++)
            if (shown[i] < 0 || shown[i] != PageAt(left) && shown[i] != PageAt(right))
                Clear(i);
        ShowPage(left);
        ShowPage(right);
    }

    /// <summary>Page at a place, or -1 for none. Where the ends meet, the last page lies before the first one, too.</summary>
    int PageAt(int place) => place >= 0 && place < Count ? place : EndsMeet ? (place + Count) % Count : -1;

    void ShowPage(int place)
    {
        var page = PageAt(place);
        if (page < 0)
            return;
        var turn = Array.IndexOf(shown, page);
        var isNew = turn < 0;
        if (isNew)
            turn = Array.IndexOf(shown, -1);
        var frame = Frames[turn];
        frame.Transform.LocalPosition = frame.Transform.LocalPosition with { X = Width * place };
        if (!isNew)
            return;
        shown[turn] = page;
        frame.Object.SetActive(true);
        Fill(frame, page, fromTop: true);
    }

    void Clear(int frame)
    {
        shown[frame] = -1;
        Frames[frame].Clear();
        Frames[frame].First = null;
        Frames[frame].Object.SetActive(false);
    }
}
