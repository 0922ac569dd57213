namespace Vantoria.Game.Ui.Timing;

/// <summary>The time that is left; light red when it is short, since it stands on a dark sign.</summary>
public class QorUpdateLimitTime : Component
{
    /// <summary>Seconds.</summary>
    const int Soon = 120;

    public Label LimitTime;

    public void SetLimitTime(int seconds, string words) => LimitTime.Text = seconds >= Soon ? words : $"[FF9A8A]{words}[-]";
}
