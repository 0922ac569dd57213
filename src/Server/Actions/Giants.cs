using System.Text.Json.Nodes;
using Vantoria.Server.Players;

namespace Vantoria.Server.Actions;

/// <summary>
/// From Friday to Sunday a giant walks over one of the isles. All players fight it together: each battle won on its isle is a hit, and all players
/// with a hit get a letter with a present when it falls.
/// </summary>
internal sealed class Giants(Realm realm)
{
    /// <summary>A giant's strength, of which others take so much until it leaves, and each blow of the player so much.</summary>
    const int Strength = 10_000, WornDownByOthers = 8000, Blow = 500;

    const int FirstHelpers = 12, HelpersAnHour = 3;

    const int StagesOfArea = 100;

    /// <summary>The setting with the present.</summary>
    const int Present = 800009001;

    /// <summary>First day of the first visit, a Friday.</summary>
    static readonly DateTime firstVisit = new(2021, 1, 1);

    static readonly TimeSpan week = TimeSpan.FromDays(7), stay = TimeSpan.FromDays(3);

    /// <summary>Time for which the map still shows the giant's end.</summary>
    static readonly TimeSpan talk = TimeSpan.FromDays(1);

    public JsonArray List(Player player)
    {
        var (number, passed) = Visit(player, realm.Now);
        var area = AreaOf(number);
        if (passed >= stay + talk || !player.Stages.ContainsKey(area * StagesOfArea + 1))
            return [];
        var blows = BlowsOf(player, number);
        return
        [
            new JsonObject
            {
                ["area_id"] = area,
                ["boss_id"] = number,
                ["participants_num"] = FirstHelpers + (int)Math.Min(passed.TotalHours, stay.TotalHours) * HelpersAnHour + (blows > 0 ? 1 : 0),
                ["remaining_time"] = (int)Math.Max((stay - passed).TotalSeconds, 0),
                ["remaining_hp"] = StrengthLeft(passed, blows),
            },
        ];
    }

    /// <summary>Counts a won battle as a blow against the giant that was there when it began.</summary>
    public void Strike(Player player, Battle battle)
    {
        var (number, passed) = Visit(player, battle.At);
        var blows = BlowsOf(player, number);
        if (passed >= stay || battle.Stage / StagesOfArea != AreaOf(number) || StrengthLeft(passed, blows) == 0)
            return;
        player.Giant = new() { Visit = number, Blows = blows + 1 };
        if (StrengthLeft(passed, blows + 1) > 0)
            return;
        Letters.Send(realm, player, new Letter { Kind = LetterKind.GiftOfMakers, Title = Letters.GiftTitle, Item = realm.World.Setting(Present) });
    }

    static (int Number, TimeSpan Passed) Visit(Player player, DateTime time)
    {
        var since = Realm.LocalTime(player, time) - firstVisit;
        var number = (int)(since / week);
        return (number, since - number * week);
    }

    int AreaOf(int visit) => visit % realm.World["areadata"].Rows.Count() + 1;

    static int BlowsOf(Player player, int visit) => player.Giant.Visit == visit ? player.Giant.Blows : 0;

    static int StrengthLeft(TimeSpan passed, int blows)
    {
        var others = (int)(WornDownByOthers * Math.Min(passed / stay, 1));
        return Math.Max(Strength - others - blows * Blow, 0);
    }
}
