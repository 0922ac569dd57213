namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>How long a stage of the planets stays open. For whoever builds templates; none uses it so far.</summary>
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
