using System.Globalization;
using Vantoria.Content.Road;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>The game itself from the map on, on any day, with a picture after each step.</summary>
internal static class DayPictures
{
    const int Columns = 2, Long = 960, Short = 540;

    /// <summary>A Wednesday evening on which much goes on.</summary>
    static readonly DateTime fullDay = new(2026, 12, 9, 18, 5, 0);

    /// <summary>Number of frames after which all animations and loads have ended.</summary>
    const int Frames = 80;

    /// <summary>Of what the last step brings, when all its pictures are wanted.</summary>
    static Film? film;

    /// <param name="args">
    /// "empty" for a new player, "half" for one who can still upgrade items; a time, as in 2026-12-12T18:05; "upright". Then steps: the name of a
    /// button or of the method that it calls, or of a phase of the map; "tap" for the middle of the screen; a place such as 480,90, from its lower
    /// left corner; "lost207" to simulate three defeats in that stage; a lesson, which the player then goes through; or "back".
    /// </param>
    public static int Run(string outFolder, string[] args)
    {
        (BuiltIn.Folder, Graphics.IsUnseen) = (Path.Combine(outFolder, "program"), true);
        var (isUpright, isEmpty, day) = (args.Contains("upright"), args.Contains("empty"), fullDay);
        List<string> steps = [];
        foreach (var arg in args.Where(arg => arg is not ("upright" or "empty" or "half" or "full" or "film")))
        {
            if (DateTime.TryParse(arg, CultureInfo.InvariantCulture, out var time))
                day = time;
            else
                steps.Add(arg);
        }

        var (width, height) = isUpright ? (Short, Long) : (Long, Short);
        using var game = new RoadGame(outFolder, 1, isRich: !isEmpty, day, film: new(Long, Short), isHalfWay: args.Contains("half"));
        if (isEmpty)
            game.Begin("Robin");
        else
            game.BeginRich();
        if (isUpright)
            RoadGame.TurnUpright();
        var map = Objects.First<QorStageSelectManager>()!;
        LeaveNews(map);

        var eye = new SceneObject("Eye").With<Eye>();
        var strip = new Strip(Columns, (steps.Count + Columns) / Columns, width, height);
        // File systems have an end.
        const int longest = 120;
        var name = string.Join(' ', (string[])["day", .. args]);
        var path = Path.Combine(outFolder, "look", name[..Math.Min(name.Length, longest)].TrimEnd());
        Look();
        foreach (var (i, step) in steps.Index())
        {
            if (args.Contains("film"))
            {
                Console.WriteLine(step);
                film = new(eye, $"{path} {i:00}.png");
                eye.IsOpen = true;
            }
            Take(map, step);
            Look();
        }
        strip.Save(path + ".png");
        foreach (var error in game.Errors.Distinct())
            Console.WriteLine(error);
        return 0;

        void Look()
        {
            for (var i = 0; i < Frames; i++)
                Step();
            film?.Save();
            film = null;
            eye.IsOpen = true;
            // New letters are drawn into their sheets first.
            Host.StepFrame();
            Host.StepFrame();
            eye.IsOpen = false;
            // While the device is turned only a film has room for it.
            if (eye.Seen!.Width == width)
                strip.Add(eye.Seen, new(width / 2f, height / 2f), -1);
            foreach (var button in Objects.All<ButtonMessage>()
                .Where(button => button.FunctionName != "" && button.Target.Alive()?.Active == false && Taps.IsReached(button.Object, out _)))
                Console.WriteLine($"{button.Object.Name} does nothing: {button.FunctionName} belongs to an inactive object");
        }
    }

    /// <summary>The windows over the map on the first visit of a day.</summary>
    static void LeaveNews(QorStageSelectManager map)
    {
        for (var rest = 0; rest < Frames; rest++)
        {
            Host.StepFrame();
            if (map.StagePhase == STAGE_PHASE.SELECT_STAGE && !map.sController.GeteffectFlg() && !QorPopUpManager.Instance.CheckDrawPopUp())
                continue;
            rest = 0;
            // A player who owns all items gets many announcements, so only one is shown.
            if (map.GetTask() is { Count: > 1 } waiting)
                waiting.RemoveRange(1, waiting.Count - 1);
            foreach (var way in (string[])["TapMask", "TapSkipButton", "TapSkipListOkButton", "TapOKButton", "TapCloseButton"])
                if (Taps.FindButton(way, out var place))
                    Touch(place);
        }
    }

    /// <summary>As for a player who has finished only the lessons before this one.</summary>
    static void Teach(QorStageSelectManager map, TutorialsType2 lesson)
    {
        User.SetTutorialsListAll(((1L << (int)lesson) - 1).ToString("x"));
        map.sTutorialManager.CheckTutorial();
        map.sTutorialManager.SetTutorialUI();
        map.sTutorialManager.SetArrow();
    }

    static void Take(QorStageSelectManager map, string step)
    {
        if (step == "back")
            map.sMenuController.inputBackButtonEvent();
        else if (step == "Escape")
            Input.Type(Key.Escape);
        else if (step == "turn")
        {
            QorSceneManager.Instance.FollowDevice();
            Screen.TurnDevice(QorSceneManager.IsUpright ? Orientation.LandscapeLeft : Orientation.Portrait);
        }
        else if (step == "tap")
            Touch(new(Screen.Width / 2f, Screen.Height / 2f));
        else if (step.Split(',') is [var x, var y] && int.TryParse(x, out var across) && int.TryParse(y, out var up))
            Touch(new(across, up));
        else if (step.StartsWith("lost", StringComparison.Ordinal) && int.TryParse(step[4..], out var stage))
        {
            for (var defeat = 0; defeat < 3; defeat++)
                DefeatsInRow.Lose(stage);
        }
        else if (Enum.TryParse<TutorialsType2>(step, out var lesson))
            Teach(map, lesson);
        else if (Enum.TryParse<STAGE_PHASE>(step, out var phase))
            map.sController.ChangeStagePhase(phase, phase);
        else if (Taps.FindButton(step, out var place))
            Touch(place);
        else if (Objects.All<ButtonMessage>()
            .FirstOrDefault(button => button.Object.Name == step && Taps.IsReached(button.Object, out place)) != null)
            Touch(place);
        else
            Console.WriteLine(
                $"There is no button {step}, only {string.Join(' ',
                    Objects.All<ButtonMessage>().Where(button => Taps.IsReached(button.Object, out _))
                        .Select(button => $"{button.Object.Name}:{button.FunctionName}").Distinct())}");
    }

    static void Touch(Vector2 place)
    {
        Input.Press(place);
        for (var i = 0; i < 3; i++)
            Step();
        Input.Release();
        for (var i = 0; i < 3; i++)
            Step();
    }

    static void Step()
    {
        Host.StepFrame();
        film?.Add();
    }
}
