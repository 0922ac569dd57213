using Vantoria.Content.Road.Returns;
using Vantoria.Engine.Ui;
using Vantoria.Game.Screens.StageMap;
using Vantoria.Game.Screens.StageSelect;
using Vantoria.Game.Screens.StageSelect.Menu;

namespace Vantoria.Content.Road.Restless;

// Where the restless hand goes on the map, when it begins, and how it comes back from the title.
internal sealed partial class Round
{
    /// <summary>In place of a room's button: what leads there from the map.</summary>
    public const string Visits = "visits", Ships = nameof(QorStageIconBaseMoveManager.TapMapleShipButton),
        Hunts = nameof(QorSubjugationSignboard.TapSubjugationSignboard), Beyond = nameof(QorStageSelectMenuController.TapMoveWorldButton);

    const int SecondsOfHour = 3600, SecondsOfDay = 24 * SecondsOfHour;

    /// <summary>What the player had before the last touch.</summary>
    Dictionary<string, string> owned = [];

    /// <summary>A request was refused or lost: what it was for is rightly not there.</summary>
    bool hasFailed;

    /// <summary>Half of all visits begin on the same evening, others on any day, and some just before midnight.</summary>
    DateTime ChooseTime() => dice.Range(0, 4) switch
    {
        0 => RestlessGame.Day.Date.AddDays(dice.Range(1, 15)).AddSeconds(-dice.Range(20, 90)),
        1 => RestlessGame.Day.AddDays(dice.Range(0, 14)).AddHours(dice.Range(0, 24)),
        _ => RestlessGame.Day,
    };

    /// <summary>Mostly for minutes, sometimes for hours or until shortly before midnight.</summary>
    int SecondsOfSleep() => dice.Range(0, 6) switch
    {
        0 => dice.Range(SecondsOfHour, 2 * SecondsOfDay),
        1 => Math.Max(SecondsOfDay - (int)Clock.Utc.TimeOfDay.TotalSeconds - dice.Range(1, 20), 1),
        _ => dice.Range(1, 1000),
    };

    /// <summary>Towards its place, while the isles lie free. False when it does something else there.</summary>
    bool SetsCourse()
    {
        if (!Evening.IsOnMap || Map is not { } map || map is QorStageSelectManager { DrawMapType: not DRAW_MAP_TYPE.WORLD_MAP }
            || dice.Range(0, 3) > 0)
            return false;
        if (room == Visits)
        {
            var isle = dice.Range(map.Strip.MinArea, 0);
            Tell($"goes to the visiting isle {-isle}");
            map.Strip.ComeBackTo(isle);
            return true;
        }
        if (!Taps.FindButton(room!, out var place))
            return false;
        Tell(room!);
        Touch(place);
        return true;
    }

    /// <summary>From the title back to the same record.</summary>
    bool EntersAgain()
    {
        const int calm = 20;
        Tell("begins again");
        for (var end = Time.RealNow + 6 * Patience; Time.RealNow < end; Step(calm))
        {
            if (!Host.IsRunning)
                return false;
            if (!IsAway)
                return true;
            if (!Taps.FindButton("TapYes", out var place) && !game.FindRecord(out place) && !Array.Exists(waysBack, way => Taps.FindButton(way, out place)))
            {
                if (Shown is not QorTitleScene)
                    continue;
                place = new(Screen.Width / 2f, Screen.Height / 2f);
            }
            Tell(Sights.NameAt(place));
            Touch(place);
        }
        Note($"no way back into the game: {Sights.Describe()}");
        return false;
    }

    /// <summary>At the title nothing may be lost that the player had before.</summary>
    void NoteLosses()
    {
        if (hasFailed)
            return;
        var now = Possessions.Of(User);
        foreach (var (what, had) in owned)
            if (now.GetValueOrDefault(what, "0") is var has && has != had && !(Number(has) is { } rest && Number(had) is { } before && rest > before))
                Note($"after the title the player has {Possessions.NameOf(what)}: {has}, before {had}");

        static long? Number(string text) => long.TryParse(text.Split(' ')[0], out var number) ? number : null;
    }
}
