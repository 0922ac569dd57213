using System.Text;
using System.Text.RegularExpressions;
using Vantoria.Engine.Ui;
using Vantoria.Game.Screens.Draws.Scene;
using Vantoria.Game.Screens.Friends.Profile;
using Vantoria.Server.Players;
using static Vantoria.Content.Road.Returns.Disturbance;
using SLOT_STATE = Vantoria.Game.Data.Running.QorCasinoSlotData.SLOT_STATE;

namespace Vantoria.Content.Road.Returns;

/// <summary>The same evening of the same player, as often as needed: he does one thing in one room, and comes back to it.</summary>
internal sealed partial class Evening : IDisposable
{
    /// <summary>Seconds in which nothing happens: whatever the room had to show is over.</summary>
    const float Calm = 2;

    /// <summary>Where something moves for ever, it is no show.</summary>
    const float LongestShow = 30;

    /// <summary>Seconds after which something hangs.</summary>
    const float Patience = 180;

    /// <summary>A Thursday, on which some isles visit and others leave.</summary>
    static readonly DateTime day = new(2026, 12, 24, 17, 0, 0, DateTimeKind.Utc);

    /// <summary>When he comes back, which all of them do at the same time.</summary>
    static readonly TimeSpan untilReturn = TimeSpan.FromMinutes(40);

    /// <summary>They only go on. A question is answered by the deed itself.</summary>
    static readonly string[] waysOn =
    [
        "TouchSkillPreviewPause", "TapSkipButton", "TapSkipListOkButton", "OnNextButton", "TapOK", "TapOKButton", "TapOkButton", "TapCloseButton",
        "TapCloseLevelBase", "TapMaskScreen", "TapMask", nameof(WebViewer.Close),
    ];

    readonly RoadGame game;
    readonly HttpClient wire = new();
    readonly Dictionary<string, byte[]> beginning;

    Sight sight = new();
    float? diesAt;

    /// <summary>Where the texts go that appear now, apart from those that are known; null when nobody listens.</summary>
    HashSet<string>? heard;

    HashSet<string> known = [];
    int frames;
    string? lastWindow;

    /// <summary>When the deed's request went out; not a number before.</summary>
    float sent;

    bool isRefused;

    /// <summary>How often the deed's request went out.</summary>
    int repeats;

    int windowsBefore;

    public Evening(string outFolder)
    {
        game = new(outFolder, seed: 1, isRich: true, day: day, isHalfWay: true);
        // Each visit to the map has a window of its own to show, until there is none left.
        for (var visit = 0; visit < 3; visit++)
        {
            Enter();
            game.Restart();
        }
        Enter();
        game.Arrange(Furnish);
        beginning = game.Remember();
    }

    /// <summary>Seconds that the room takes to show what the deed has brought, when nothing disturbs it.</summary>
    public float UsualShow { get; private set; }

    public static RoomScreen Room => (RoomScreen)QorSceneManager.Instance.AddScene!;

    /// <summary>Null while the game begins again.</summary>
    static SceneObject? Shown => (QorSceneManager.Instance?.AddScene.Alive() ?? QorSceneManager.Instance?.DrawScene).Alive()?.Object;

    static bool IsOnMap => QorSceneManager.Instance is { DrawScene: QorStageSelectManager { InitStageSelect: false, StagePhase: STAGE_PHASE.SELECT_STAGE } map,
        AddScene: null, isCreate: false } && !map.sController.GeteffectFlg() && !QorPopUpManager.Instance.CheckDrawPopUp();

    /// <summary>Some shows let the room be free for touches, which they take themselves.</summary>
    static bool IsStill => QorSceneManager.Instance?.AddScene switch
    {
        QorSlotScene2 loft => loft.IsIdle || loft.slotRedrawResultSelectDialog.showDlg,
        QorCasinoSlotScene { IsBusy: false } => Run.casinoInfo.casinoSlotData.slotState == SLOT_STATE.SS_BET,
        // The window stays open after a refusal, and the room behind it waits.
        QorProfileScene when Objects.First<QorProfileNameChange>() != null => true,
        RoomScreen room => !room.IsBusy,
        _ => true,
    };

    public Sight Play(Deed deed, Disturbance disturbance, float usualShow = 0)
    {
        (sight, diesAt, heard, UsualShow) = (new(), null, null, usualShow);
        (sent, isRefused, repeats) = (float.NaN, false, 0);
        var start = day.AddHours(deed.Hours + disturbance.Starts);
        game.Return(beginning, start, player =>
        {
            disturbance.Has?.Invoke(player);
            deed.Has?.Invoke(player);
            sight.Before = Possessions.Of(player);
        });
        try
        {
            if (deed is { IsAtDoor: true, Room: SCENE.STAGE_SELECT })
                Listen();
            Enter();
            if (disturbance is { Name: "none", Passes: > 0 })
            {
                game.Restart();
                Clock.Fix(start.AddHours(disturbance.Passes));
                Enter();
            }
            if (deed.Room != SCENE.STAGE_SELECT)
            {
                if (deed.IsAtDoor)
                    Listen();
                deed.Before?.Invoke();
                Open(deed.Room);
            }
            if (disturbance is { Name: not "none", Passes: > 0 })
                Clock.Fix(start.AddHours(disturbance.Passes));
            if (!deed.IsAtDoor)
                Listen();
            var owned = Possessions.Of(User);
            touched.Clear();
            deed.Do(this);
            Until(HasAsked);
            Watch();
            if (isRefused)
                TryAgain(deed, owned);
            sight.Show = Time.Now - sent - Calm;
            heard = null;
            deed.Then?.Invoke(this);
            if (disturbance.EndsBy == End.Closes)
                Note(game.Restart);
        }
        catch (Death)
        {
            diesAt = null;
            Note(game.Crash);
        }
        WebRequest.Answer = null;
        heard = sight.After;
        known = [];
        lastWindow = null;
        (sight.Stays, sight.HasOtherVisits) = (disturbance.EndsBy == End.Stays, disturbance.Passes > 0);
        if (sight.Stays)
            Leave();
        else
            Enter();
        Clock.Fix(start.AddHours(disturbance.Passes) + untilReturn);
        if (deed.Room != SCENE.STAGE_SELECT)
        {
            Open(deed.Room);
            deed.Look?.Invoke(this);
        }
        heard = null;
        sight.Room = Look();
        sight.Owned = Possessions.Of(User);
        Note(() => game.Arrange(player => sight.Booked = Possessions.Of(player)));
        return sight;

        void Listen() => WebRequest.Answer = call =>
        {
            if (!call.Address.EndsWith("/" + deed.Action, StringComparison.Ordinal))
                return null;
            repeats++;
            if (float.IsNaN(sent))
            {
                (sent, heard, windowsBefore) = (Time.Now, sight.During, sight.Windows.Count);
                known = [.. Signs(null)];
            }
            return disturbance.Answer?.Invoke(this, call);
        };
    }

    /// <summary>Brings a request to the server, and its answer back.</summary>
    public WebReply Forward(WebCall call)
    {
        using var answer = wire.PostAsync(call.Address, new FormUrlEncodedContent(call.Form)).Result;
        var body = answer.Content.ReadAsByteArrayAsync().Result;
        isRefused |= body.AsSpan().StartsWith("{\"stat\":0"u8);
        return new() { Status = (int)answer.StatusCode, Body = body };
    }

    /// <summary>In place of the server, once.</summary>
    public WebReply? Refuse(ErrorCode code)
    {
        if (isRefused)
            return null;
        isRefused = true;
        return new() { Body = Encoding.UTF8.GetBytes($$"""{"stat":0,"errcode":{{(int)code}}}""") };
    }

    public void DieIn(float seconds) => diesAt = Time.Now + seconds;

    public void Dispose()
    {
        game.Dispose();
        wire.Dispose();
    }

    /// <summary>Nothing has happened yet, and the room still serves him.</summary>
    void TryAgain(Deed deed, Dictionary<string, string> owned)
    {
        // He was asked whether to send it again, or the room has done so when it was left.
        if (repeats > 1)
        {
            sight.Windows.RemoveRange(windowsBefore, sight.Windows.Count - windowsBefore);
            return;
        }
        foreach (var what in owned.Keys.Union(Possessions.Of(User).Keys))
            if ((owned.GetValueOrDefault(what, "0"), Possessions.Of(User).GetValueOrDefault(what, "0")) is var (before, after) && before != after)
                sight.Consequences.Add($"the game has {Possessions.NameOf(what)}: {after} and not {before}");
        sight.InVain.UnionWith(sight.During);
        sight.During.Clear();
        // That he was told why is no fault.
        sight.Windows.RemoveRange(windowsBefore, sight.Windows.Count - windowsBefore);
        (sent, heard) = (float.NaN, null);
        if (QorSceneManager.Instance?.DrawScene is QorTitleScene or QorLoginScene)
        {
            sight.Consequences.Add("the game has sent him back to the title");
            Enter();
        }
        if (!IsOnMap && touched.FindLast(call => Taps.FindButton(call, out _)) is { } last)
        {
            var before = Signs(Shown);
            Touch(last);
            Wait(1);
            if (!HasAsked() && before.SetEquals(Signs(Shown)) && !QorPopUpManager.Instance.CheckDrawPopUp())
                sight.Consequences.Add($"{last} does nothing");
            ReadOn(() => true);
        }
        if (!HasAsked())
        {
            Leave();
            deed.Before?.Invoke();
            if (deed.Room != SCENE.STAGE_SELECT)
                Open(deed.Room);
            (deed.Again ?? deed.Do)(this);
            Until(HasAsked);
        }
        Watch();
    }

    /// <summary>Answers with yes until the request goes out.</summary>
    bool HasAsked()
    {
        if (float.IsNaN(sent) && Taps.FindButton("TapYes", out var yes))
            TouchAt(yes);
        return !float.IsNaN(sent);
    }

    /// <summary>What the game has logged is lost with its run.</summary>
    void Note(Action end)
    {
        sight.Errors.AddRange(game.Errors.Distinct());
        end();
    }

    /// <summary>From the title to the calm map.</summary>
    void Enter()
    {
        game.LeaveTitle();
        Until(() => QorSceneManager.Instance?.DrawScene is QorLoginScene { SceneMove: false, StopAllTap: false } login && login.SLotName[2].Text != "");
        var login = Objects.First<QorLoginScene>()!;
        login.TapSlotButton(login.Button[2].Object);
        // Some things lead from the map into their room at once.
        ReadOn(() => IsOnMap || QorSceneManager.Instance is { AddScene: RoomScreen } or { DrawScene: QorTitleScene });
        if (QorSceneManager.Instance.DrawScene is QorTitleScene)
        {
            sight.Windows.Add("The game has sent him back to the title.");
            Enter();
        }
    }

    void Open(SCENE room)
    {
        if (QorSceneManager.Instance is { AddScene: not null })
            return;
        var map = Objects.First<QorStageSelectManager>()!;
        map.sController.StartRoutine(map.sController.ChangeAddingScene(room));
        ReadOn(() => QorSceneManager.Instance is { AddScene: RoomScreen, isCreate: false });
    }

    void Leave()
    {
        for (var step = 0; !IsOnMap; step++)
        {
            if (step == 20)
                throw new TimeoutException($"No way back to the map: {Describe()}");
            Input.Type(Key.Escape);
            Wait(1);
            ReadOn(() => true);
        }
    }

    void Step()
    {
        game.Go();
        Hear();
        if (Time.Now >= diesAt)
            throw new Death();
    }

    /// <summary>Keeps the words that appear, and the things in pictures.</summary>
    void Hear()
    {
        if (heard == null || ++frames % 8 != 0)
            return;
        foreach (var sign in Signs(null))
            if (known.Add(sign))
                heard.Add(sign[(sign.IndexOf(": ", StringComparison.Ordinal) + 2)..]);
    }

    HashSet<string> Look()
    {
        HashSet<string> seen = [];
        for (var look = 0; look < 4; look++)
        {
            // What moves is no sign of anything.
            if (look == 0)
                seen = Signs(Shown);
            else
                seen.IntersectWith(Signs(Shown));
            Wait(.7f);
        }
        return seen;
    }

    static bool IsSeen(Widget widget) => widget.Running && widget.Alpha > 0 && widget.Panel.Alive() is not { Alpha: <= 0 };

    /// <summary>Texts and pictures by their places, below an object or everywhere.</summary>
    static HashSet<string> Signs(SceneObject? root)
    {
        HashSet<string> signs = [];
        foreach (var label in root.Alive()?.GetAllBelow<Label>() ?? Objects.All<Label>())
            if (IsSeen(label) && label.Text != "")
                signs.Add($"{PathOf(label)}: \"{Font.StripCodes(Seconds().Replace(label.Text, "$1"))}\"");
        foreach (var icon in root.Alive()?.GetAllBelow<QorItemIcon>() ?? Objects.All<QorItemIcon>())
            if (icon.iconId > 0)
                signs.Add($"{PathOf(icon)}: icon of {Tables.GetItemNameFromID(icon.iconId)}");
        if (root != null)
            foreach (var sprite in root.GetAllBelow<Sprite>())
                if (IsSeen(sprite) && sprite.SpriteName != "")
                    signs.Add($"{PathOf(sprite)}: picture {sprite.SpriteName}");
        return signs;

        string PathOf(Component part)
        {
            var path = part.Object.Name;
            for (var above = part.Transform.Parent; above != null && above.Object != root; above = above.Parent)
                path = $"{above.Object.Name}/{path}";
            return path;
        }
    }

    /// <summary>The seconds of a time that is shown to the second: the way there takes not always the same.</summary>
    [GeneratedRegex(@"(\d:?\d\d):\d\d")]
    private static partial Regex Seconds();

    string Describe() => $"{QorSceneManager.Instance?.DrawScene} {QorSceneManager.Instance?.AddScene} shows {string.Join(" | ",
        Objects.All<Label>().Where(label => label.Running && label.Text != "").Select(label => label.Text).Take(80))}\nbuttons: {string.Join(", ",
        Objects.All<ButtonMessage>().Where(button => Taps.IsReached(button.Object, out _)).Select(button => $"{button.Object.Name} ({button.FunctionName})"))}";

    sealed class Death : Exception;
}
