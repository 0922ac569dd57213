namespace Vantoria.Game.Ui.Timing;

/// <summary>The minutes that are left; light red when there are few, since it stands on a dark sign.</summary>
public class QorUpdateLimitTime : Component
{
    /// <summary>Seconds.</summary>
    const int Soon = 120;

    public Label LimitTime;

    /// <summary>Text before the number (ato) and after it (fun).</summary>
    string ato = "", fun = "";

    public void SetLimitTime(int seconds)
    {
        var text = $"{ato}{seconds / 60}{fun}";
        LimitTime.Text = seconds >= Soon ? text : $"[FF9A8A]{text}[-]";
    }

    protected override void CreationStep()
    {
        // Some languages have the blank already.
        ato = Tables.GetText(2002082).TrimEnd() + " ";
        fun = Tables.GetText(2002085);
    }
}
