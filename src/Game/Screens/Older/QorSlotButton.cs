namespace Vantoria.Game.Screens.Older;

/// <summary>A bell in the list.</summary>
public class QorSlotButton : Component
{
    const int EndsText = 2015015, Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    /// <summary>From the longest unit to the shortest, with its text.</summary>
    static readonly (int Seconds, int Text)[] units = [(Day, 2002083), (Hour, 2002084), (Minute, 2002085)];

    public Label buttonLabel, timeLabe, ticketLabel;
    public Sprite ticketSPrite;

    /// <summary>Marks a running campaign.</summary>
    public SceneObject campaignIcon;

    QorSlotScene parentSlotScene;

    /// <summary>Of the name, above the time that is left. Alone it stands in the middle.</summary>
    public float NameY;

    internal int slotId { get; private set; }

    public void PushSlotButton() => parentSlotScene.PushSlotButton(slotId);

    internal void Show(QorSlotInfo bell, QorSlotScene screen)
    {
        (parentSlotScene, slotId) = (screen, bell.slotId);
        buttonLabel.Text = Tables.GetText(bell.slotTextId);
        timeLabe.Text = bell is { DisplayLimitTime: 1, LimitTime: not -1 } ? TimeLeft(bell.LimitTime) : "";
        buttonLabel.Transform.LocalPosition = buttonLabel.Transform.LocalPosition with { Y = timeLabe.Text == "" ? 0 : NameY };
        ticketLabel.Text = $"×{bell.useTicketCount}";
        ticketSPrite.SpriteName = QorSlotFrameManager.getTicketImageName(bell.slotType);
        campaignIcon.SetActive(bell.nowCampaignFlag);
    }

    static string TimeLeft(int seconds)
    {
        var unit = Array.Find(units, unit => seconds >= unit.Seconds) is { Seconds: > 0 } found ? found : units[^1];
        return $"{Tables.GetText(EndsText)}{seconds / unit.Seconds}{Tables.GetText(unit.Text)}";
    }
}
