using System.Text;
using Vantoria.Content.Road.Returns;
using Vantoria.Engine.Ui;
using Vantoria.Game.Screens.Draws.Scene;
using Vantoria.Game.Screens.Story;

namespace Vantoria.Content.Road.Restless;

/// <summary>One visit of the restless hand. All that it does follows from the seed.</summary>
/// <param name="room">The menu's button that leads there, or <see cref="Battle"/>; none for the map.</param>
internal sealed partial class Round(RestlessGame game, string? room, int seed)
{
    const int MostTouches = 60;

    /// <summary>Seconds in which something must be free to be touched again, however long a show is.</summary>
    const float Patience = 20;

    /// <summary>Frames after which most things have arrived, and every veil has faded.</summary>
    const int Calm = 45, Fading = 20;

    /// <summary>So often the back key leads one step back.</summary>
    const int MostSteps = 40;

    static readonly HttpClient wire = new();

    /// <summary>How the server can fail: what the player may try again, and what is refused for good.</summary>
    static readonly ErrorCode[] refusals = [ErrorCode.e_ServerBusy, ErrorCode.e_CheetItem, ErrorCode.e_CampaignEndError];

    /// <summary>What is logged rightly, since requests are refused and lost on purpose.</summary>
    static readonly string[] expected = ["The request", "The server has not confirmed", "Game Restart", "SendBattlePlanning()", "SendBattleRecovery()"];

    readonly Dictionary<string, int> known = [];
    RandState dice = new(seed);

    /// <summary>What happens to the next request.</summary>
    Trouble trouble;

    int errors;
    bool isStuck;

    enum Trouble
    {
        None,
        Late,
        Refused,

        /// <summary>The server never hears of it.</summary>
        Lost,

        /// <summary>Only the answer is lost.</summary>
        Unheard,
    }

    public int Seed => seed;

    /// <summary>Only then the records are compared.</summary>
    public bool HasReturned { get; private set; }

    public List<string> Touches { get; } = [];

    /// <summary>What went wrong, and after how many touches.</summary>
    public List<(string Text, int After)> Faults { get; } = [];

    /// <summary>Back at the title.</summary>
    static bool IsAway => !Host.IsRunning || QorSceneManager.Instance.Alive() == null || Shown is QorTitleScene or QorLoginScene;

    static QorSceneBase? Shown => QorSceneManager.Instance.Alive()?.DrawScene.Alive();

    static MapBase? Map => Shown as MapBase;

    /// <summary>It is read on by touches anywhere, and may be long. The book tells them, too.</summary>
    static bool IsStory => Shown is QorStoryScene || Objects.First<QorStoryController>() is { PlayFlag: true };

    public void Play()
    {
        try
        {
            var (time, hasFingers) = (ChooseTime(), dice.Range(0, 4) == 0);
            Tell($"begins on {time:ddd d MMM HH:mm:ss}{(hasFingers ? " with two fingers" : "")}");
            game.Begin(time, hasFingers);
            errors = game.Errors.Count();
            WebRequest.Answer = Disturb;
            for (var touch = 0; touch < (IsOut ? MostInBattle : MostTouches) && !IsAway && !isStuck; touch++)
                DoSomething();
            trouble = Trouble.None;
            HasReturned = !isStuck && ReturnsToMap();
            if (!HasReturned && !isStuck && IsAway && EntersAgain() && ReturnsToMap())
            {
                HasReturned = true;
                NoteLosses();
            }
            if (HasReturned)
                foreach (var difference in game.Compare())
                    Note(difference);
        }
        catch (Exception e)
        {
            Note(e.ToString());
        }
        WebRequest.Answer = null;
    }

    void Note(string fault) => Faults.Add((fault, Touches.Count));

    void Step(int frames = 1)
    {
        for (; frames > 0; frames--)
        {
            game.Step();
            game.Questions.Answer(ref dice);
            WatchBattle();
        }
        foreach (var error in game.Errors.Skip(errors).Where(error => !Array.Exists(expected, error.StartsWith)))
            Note(error);
        errors = game.Errors.Count();
    }

    void DoSomething()
    {
        // Half of the time it is much too quick.
        var pause = dice.Range(0, 2) == 0 ? dice.Range(1, 12) : dice.Range(20, 60);
        Step(pause);
        // In the dark nobody reads.
        if (pause > Calm && Sights.Touchable().Any())
        {
            // What moves is no fault.
            var texts = Sights.TextFaults().ToHashSet();
            Step(8);
            texts.IntersectWith(Sights.TextFaults());
            foreach (var text in texts)
                Note(text);
        }
        if (IsAway)
            return;
        if (!IsOut && User.DeckInfo != null)
            owned = Possessions.Of(User);
        if (room is Visits or Ships or Hunts or Beyond)
        {
            if (SetsCourse())
                return;
        }
        else if (room != null && Evening.IsOnMap && Taps.FindButton(nameof(QorStageSelectMenuController.TapMenuOpenButton), out _))
        {
            if (room == Battle)
            {
                SetOut();
                return;
            }
            Tell($"opens {room}");
            Map!.TapMenuButton(room);
            return;
        }
        if (ReadyToThrow() is { } shooter && dice.Range(0, 3) > 0)
        {
            Pull(shooter);
            return;
        }
        if (UiInput.Typing != null && dice.Range(0, 2) == 0)
        {
            Write();
            return;
        }
        switch (dice.Range(0, 36))
        {
            case < 3:
                Tell("Escape");
                Input.Type(Key.Escape);
                Step(2);
                break;
            case < 5:
                trouble = (Trouble)dice.Range((int)Trouble.Late, (int)Trouble.Unheard + 1);
                Tell($"the next answer: {trouble}");
                break;
            case 5:
                Tell("turns the device");
                Turn();
                break;
            case 6:
                Tell("sleeps");
                Sleep();
                break;
            case 7:
                var (from, way) = (Anywhere(), dice.Range(0, 2) == 0 ? new Vector2(0, dice.Range(-300f, 300f)) : new(dice.Range(-400f, 400f), 0));
                Tell($"drags {Sights.NameAt(from)} by {way}");
                Drag(from, way);
                break;
            case < 13:
                var place = Anywhere();
                Tell($"{Sights.NameAt(place)} at {place}");
                Touch(place);
                break;
            case < 15 when Find() is { } thing:
                Tell($"{thing.Name}, twice");
                Touch(thing.Place);
                Touch(thing.Place);
                break;
            case < 17 when Find() is { } first && Find() is { } second:
                Tell($"{first.Name}, and at once {second.Name}");
                Touch(first.Place);
                Touch(second.Place);
                break;
            case < 19 when Find() is { } list:
                Flick(list.Name, list.Place);
                break;
            case < 22 when Find() is { } held:
                Hold(held.Name, held.Place);
                break;
            default:
                if (Find() is not { } other)
                    break;
                Tell(other.Name);
                Touch(other.Place);
                break;
        }
    }

    void Tell(string touch)
    {
        Touches.Add($"{Time.Now:0.0} {touch}");
        game.TakePicture($"{seed} {Touches.Count:00}");
    }

    static void Turn()
    {
        QorSceneManager.Instance.FollowDevice();
        Screen.TurnDevice(QorSceneManager.IsUpright ? Orientation.LandscapeLeft : Orientation.Portrait);
    }

    void Sleep()
    {
        Host.SetPaused(true);
        RoadGame.Pass(SecondsOfSleep());
        Host.SetPaused(false);
    }

    void Touch(Vector2 place)
    {
        Input.Press(place);
        Step(dice.Range(1, 4));
        Input.Release();
        Step();
    }

    /// <summary>Lists take touches themselves, wherever something lies in them.</summary>
    Vector2 Anywhere() => new(dice.Range(0, Screen.Width), dice.Range(0, Screen.Height));

    void Drag(Vector2 from, Vector2 way)
    {
        const int steps = 6;
        Input.Press(from);
        for (var step = 1; step <= steps; step++)
        {
            Step();
            Input.MoveTo(from + way * step / steps);
        }
        Step();
        Input.Release();
        Step();
    }

    /// <summary>Something that can be touched, first of all what it doesn't know yet; null when nothing can be for long.</summary>
    (string Name, SceneObject Thing, Vector2 Place)? Find()
    {
        for (float end = Time.Now + Patience, tap = Time.Now + Patience / 4; !IsAway; Step(4))
        {
            var free = Sights.Touchable().ToList();
            // Or no battle would last.
            if (Shown is QorBattleScene && dice.Range(0, 8) > 0)
                free.RemoveAll(thing => thing.Name.Contains(WayHome));
            if (free.Count > 0)
            {
                var least = free.Min(thing => known.GetValueOrDefault(thing.Name));
                free.RemoveAll(thing => known.GetValueOrDefault(thing.Name) > least + 1);
                var thing = free[dice.Range(0, free.Count)];
                if (Sights.VeilOver(thing.Place) != null)
                {
                    // One that fades gives the touches free before.
                    Step(Fading);
                    if (Sights.VeilOver(thing.Place) is { } veil && Taps.IsReached(thing.Thing, out _))
                        Note($"{thing.Name} reacts below {veil}");
                }
                known[thing.Name] = known.GetValueOrDefault(thing.Name) + 1;
                return thing;
            }
            if (ReadyToThrow() != null || IsStory)
                return null;
            // Some shows go on after a touch anywhere.
            if (Time.Now > tap)
            {
                tap += Patience / 4;
                Touch(new(Screen.Width / 2f, Screen.Height / 2f));
            }
            if (Time.Now > end)
            {
                isStuck = true;
                Tell("waits in vain");
                Step();
                Note($"nothing can be touched for {Patience} seconds: {Sights.Describe()}");
                return null;
            }
        }
        return null;
    }

    /// <summary>The back key alone leads there. False when it does not, or when the hand has gone elsewhere.</summary>
    bool ReturnsToMap()
    {
        const int calm = 40;
        Tell("goes back");
        for (var steps = 0; !IsAway; steps++)
        {
            Step(calm);
            if (IsOut)
                EndBattle();
            if (isStuck)
                return false;
            for (var end = Time.RealNow + LongestBattle; IsStory && !IsAway && Time.RealNow < end;)
            {
                Touch(new(Screen.Width / 2f, Screen.Height / 2f));
                Step(calm);
            }
            if (Evening.IsOnMap)
            {
                // It may begin to tell something.
                Step(calm);
                if (Evening.IsOnMap && QorNetWorkManager.Instance is { Pending.Count: 0 })
                    return true;
            }
            if (IsAway)
                return false;
            if (steps == MostSteps)
            {
                Note($"Escape does not lead back to the map: {Sights.Describe()}");
                return false;
            }
            // When a request fails while the game comes back from a pause, Escape would lead to the title. The patient bell keeps everybody who has
            // not chosen yet, and its card leads there, as that of the gift bell does. Elsewhere Escape answers a
            // question with no, which may lead back to it.
            var isHeld = QorInputManager.Instance.AllStopInput || steps > MostSteps / 2 && QorPopUpManager.Instance.IsDialogOpen
                || Map?.InFront is QorStageSelectController.STAGE_PHASE.ENJOY_SLOT_POPUP or QorStageSelectController.STAGE_PHASE.SLOT_REDRAW_REDUME
                || QorSceneManager.Instance.AddScene is QorSlotScene2 { slotRedrawResultSelectDialog.showDlg: true };
            if (isHeld && (Taps.FindButton("TapYes", out var answer) || Taps.FindButton("TapOK", out answer) || Taps.FindButton("TapOKButton", out answer)
                || Taps.FindButton("TapOkButton", out answer) || Taps.FindButton("TapSlotRedrawSelectDecide", out answer)))
            {
                Touch(answer);
                continue;
            }
            Input.Type(Key.Escape);
        }
        return false;
    }

    WebReply? Disturb(WebCall call)
    {
        if (!call.Address.Contains("/api/", StringComparison.Ordinal))
            return null;
        var now = trouble;
        Touches.Add($"{Time.Now:0.0}     asks {call.Address[(call.Address.LastIndexOf('/') + 1)..]}{(now == Trouble.None ? "" : $": {now}")}");
        trouble = Trouble.None;
        hasFailed |= now is Trouble.Refused or Trouble.Lost or Trouble.Unheard;
        switch (now)
        {
            case Trouble.None:
                return null;
            case Trouble.Refused:
                return new() { Body = Encoding.UTF8.GetBytes($$"""{"stat":0,"errcode":{{(int)refusals[dice.Range(0, refusals.Length)]}}}""") };
            case Trouble.Lost:
                return new() { Error = "cut" };
        }
        using var answer = wire.PostAsync(call.Address, new FormUrlEncodedContent(call.Form)).Result;
        return now == Trouble.Unheard ? new() { Error = "cut" } : new()
        {
            Status = (int)answer.StatusCode,
            Body = answer.Content.ReadAsByteArrayAsync().Result,
            Frames = (int)(dice.Range(1f, 8f) / Time.RealFrame),
        };
    }
}
