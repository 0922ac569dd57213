namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Heading of a kind of events in their list, with an explanation.</summary>
public class QorEventStageTitle : Component
{
    public Label Title, Text;

    internal QorEventStageTitle SetTitle(int id, int text)
    {
        (Title.Text, Text.Text) = (Tables.GetText(id), $"{Tables.GetText(text)}\n{Tables.GetText(text + 1)}".Trim());
        return this;
    }
}
