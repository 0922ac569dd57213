namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Heads the events of a kind in their list, and says what they are.</summary>
public class QorEventStageTitle : Component
{
    public Label Title, Text;

    internal QorEventStageTitle SetTitle(int id, int text)
    {
        (Title.Text, Text.Text) = (Tables.GetText(id), $"{Tables.GetText(text)}\n{Tables.GetText(text + 1)}".Trim());
        return this;
    }
}
