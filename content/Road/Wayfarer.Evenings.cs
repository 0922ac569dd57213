using Vantoria.Content.World;

namespace Vantoria.Content.Road;

// What happens once a day: presents, letters, the pet's search, the kitchen, and stages that come and go.
internal sealed partial class Wayfarer
{
    void EndEvening()
    {
        var next = Clock.Utc.Date.AddDays(1).AddHours(18);
        Clock.Fix(next);
        diary.Now.Days++;
    }

    void BeginEvening()
    {
        evening = Clock.Utc;
        var purse = Money();
        game.Ask(Server.WorldMap);
        game.Ask(Server.GetNewsList);
        game.Ask(Server.GetQuestListData);
        game.Refresh();
        Earn(purse);
    }

    /// <summary>Stages that are open today.</summary>
    static IEnumerable<(StageDef Stage, int Rank)> Visits() => [];
}
