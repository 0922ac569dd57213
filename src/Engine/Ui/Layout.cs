namespace Vantoria.Engine.Ui;

/// <summary>Updates the positions of widgets, as the first step of drawing a frame.</summary>
static class Layout
{
    static readonly List<CellLayout> waiting = [];

    public static void Connect()
    {
        // At the end of a run: who starts the next one may have chosen a script before.
        Host.OnStop(static () => Font.Script = FontScript.Japanese);
        Host.On(FramePhase.Draw, Run);
    }

    public static void Later(CellLayout cells)
    {
        if (!waiting.Contains(cells))
            waiting.Add(cells);
    }

    static void Run()
    {
        WorldSize.ApplyAll();
        Anchor.ApplyChanged();
        waiting.RemoveAll(Reposition);
        Viewport.ApplyAll();
        DrawnWidgets.Update();
    }

    /// <summary>False while it is switched off: it is laid out when it comes back.</summary>
    static bool Reposition(CellLayout cells)
    {
        if (cells == null)
            return true;
        if (!cells.Running)
            return false;
        cells.Reposition();
        return true;
    }
}
