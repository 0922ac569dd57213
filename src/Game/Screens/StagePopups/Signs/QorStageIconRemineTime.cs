namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>Remaining time of a stage on a planet. For template authors; no template uses it yet.</summary>
public class QorStageIconRemineTime : Component
{
    public Label timeLabel;

    public void Init(QorUtilClass.RemineTime? time)
    {
        Object.SetActive(time is { ExistTime: true });
        if (time is { ExistTime: true })
            timeLabel.Text = $"{time.hourTime:00}:{time.minutesTime:00}:{time.secondTime:00}";
    }
}
