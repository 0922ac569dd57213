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

    /// <summary>Seconds in which he reads a card.</summary>
    const float ReadingTime = 3;

    /// <summary>Seconds in which the map has other news.</summary>
    const float NewsTime = 7;

    /// <summary>After that many visits more the map has shown every card that had to wait for one.</summary>
    const int LaterVisits = 2;

    /// <summary>Seconds after which something hangs.</summary>
    const float Patience = 180;

    /// <summary>A Thursday, on which some isles visit and others leave.</summary>
    static readonly DateTime day = new(2026, 12, 24, 17, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// When he does it, and when he comes back, which all of them do at the same time. The half minute keeps times that are shown to the minute apart
    /// from their ends.
    /// </summary>
    static readonly TimeSpan untilDeed = TimeSpan.FromMinutes(4), untilReturn = TimeSpan.FromMinutes(40.5);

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

    /// <summary>The deed begins with the visit to the map, so the cards that wait there have nothing to do with it.</summary>
    bool isGreeted;

    /// <summary>Where the cards go that he has to close now.</summary>
    List<string> told = [];

    /// <summary>When the deed's request went out; not a number before.</summary>
    float sent;

    bool isRefused;

    /// <summary>How often the deed's request went out.</summary>
    int repeats;

    /// <summary>What the game believed the player to own before the deed; null once the server has told it anew.</summary>
    Dictionary<string, string>? ownedBefore;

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

    public static bool IsOnMap => QorSceneManager.Instance is { AddScene: null, isCreate: false } scenes && !QorPopUpManager.Instance.CheckDrawPopUp()
        && scenes.DrawScene switch
        {
            QorStageSelectManager { InitStageSelect: false, StagePhase: STAGE_PHASE.SELECT_STAGE } map => !map.sController.GeteffectFlg(),
            QorStageSelect { isSceneInit: false, SceneMove: false, InFront: STAGE_PHASE.SELECT_STAGE } => true,
            _ => false,
        };

    /// <summary>Some shows let the room be free for touches, which they take themselves.</summary>
    static bool IsStill => QorNetWorkManager.Instance is not { Pending.Count: > 0 } && QorSceneManager.Instance?.AddScene switch
    {
        QorSlotScene2 loft => loft.IsIdle || loft.finalMessagePopUp.isShowMove || loft.slotRedrawResultSelectDialog.showDlg,
        QorCasinoSlotScene { IsBusy: false } => Run.casinoInfo.casinoSlotData.slotState == SLOT_STATE.SS_BET,
        // The window stays open after a refusal, and the room behind it waits.
        QorProfileScene when Objects.First<QorProfileNameChange>() != null => true,
        RoomScreen room => !room.IsBusy,
        _ => true,
    };

    /// <param name="calm">What he sees whom nothing disturbs.</param>
    /// <param name="comesOften">He visits the map until it has told him everything.</param>
    public Sight Play(Deed deed, Disturbance disturbance, Sight? calm = null, bool comesOften = false)
    {
        (sight, diesAt, heard, UsualShow) = (new(), null, null, calm?.Show ?? 0);
        (sent, isRefused, repeats) = (float.NaN, false, 0);
        (told, isGreeted) = (sight.Windows, deed is { IsAtDoor: true, Room: SCENE.STAGE_SELECT });
        var start = day.AddHours(deed.Hours + disturbance.Starts);
        game.Return(beginning, start, player =>
        {
            disturbance.Has?.Invoke(player);
            deed.Has?.Invoke(player);
            sight.Before = Possessions.Of(player);
        });
        try
        {
            Spend(deed, disturbance, start);
        }
        catch (Death)
        {
            diesAt = null;
            sight.HasDied = true;
            Note(game.Crash);
        }
        WebRequest.Answer = null;
        (heard, told) = (sight.After, sight.Greetings);
        known = [];
        lastWindow = null;
        (sight.Stays, sight.HasOtherVisits, sight.IsOtherDay) = (disturbance.EndsBy == End.Stays, disturbance.Passes > 0, disturbance.Away > 0);
        Clock.Fix(start.AddHours(disturbance.Passes + disturbance.Away) + untilReturn);
        ComeBack(deed);
        heard = null;
        sight.Room = Look();
        sight.Owned = Possessions.Of(User);
        Note(() => game.Arrange(player => sight.Booked = Possessions.Of(player)));
        told = sight.Later;
        for (var visit = 0; visit < LaterVisits && (comesOften || calm != null && sight.LacksWindows(calm)); visit++)
        {
            game.Restart();
            Enter();
        }
        return sight;
    }

    /// <summary>He goes to the room and does it, until he has seen what came of it or the disturbance has ended the game.</summary>
    void Spend(Deed deed, Disturbance disturbance, DateTime start)
    {
        if (isGreeted)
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
        deed.First?.Invoke(this);
        Clock.Fix(start.AddHours(disturbance.Passes) + untilDeed);
        if (!deed.IsAtDoor)
            Listen();
        touched.Clear();
        ownedBefore = Possessions.Of(User);
        deed.Do(this);
        if (deed.Action == "")
        {
            Begin();
            if (disturbance.EndsBy == End.Dies)
                DieIn(UsualShow / 2);
        }
        Until(HasAsked);
        Watch();
        if (isRefused)
            TryAgain(deed);
        sight.Show = Time.Now - sent - Calm;
        heard = null;
        deed.Then?.Invoke(this);
        if (disturbance.EndsBy == End.Closes)
            Note(game.Restart);

        void Listen() => WebRequest.Answer = call =>
        {
            if (call.Address.EndsWith("/getstartgamedata", StringComparison.Ordinal))
                ownedBefore = null;
            if (!call.Address.EndsWith("/" + deed.Action, StringComparison.Ordinal))
                return null;
            repeats++;
            // Whatever was told until now is why it goes out once more.
            sight.Answers.Clear();
            if (float.IsNaN(sent))
                Begin();
            // The first request of a year also begins its day, which takes luck from what he does.
            if (disturbance.Passes > 0)
                game.EvenLuck();
            return disturbance.Answer?.Invoke(this, call);
        };

        void Begin()
        {
            (sent, heard) = (Time.Now, sight.During);
            known = [.. Signs(null)];
        }
    }

    /// <summary>He looks at the room once more.</summary>
    void ComeBack(Deed deed)
    {
        if (sight.Stays)
        {
            Leave();
            // The minutes have passed on the map, too.
            Map.ForceTimerUpdateEvent();
        }
        else
            Enter();
        if (deed.Room != SCENE.STAGE_SELECT)
        {
            // What was interrupted there goes on first.
            if (QorSceneManager.Instance.AddScene is RoomScreen && !deed.IsKept)
            {
                Watch();
                Leave();
            }
            Open(deed.Room);
        }
        if (deed.Look != null)
            deed.Look(this);
        else if (IsOnMap)
            ShowIsle(FirstStage);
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
    void TryAgain(Deed deed)
    {
        // He was asked whether to send it again, or the room has done so when it was left.
        if (repeats > 1)
            return;
        sight.InVain.UnionWith(sight.During);
        sight.During.Clear();
        (sent, heard) = (float.NaN, null);
        if (QorSceneManager.Instance?.DrawScene is QorTitleScene or QorLoginScene)
        {
            sight.Consequences.Add("the game has sent him back to the title");
            Enter();
        }
        // Where he can't leave before he has decided, he decides now.
        var isHeld = deed is { IsKept: true, First: not null };
        if (!isHeld && !IsOnMap && touched.FindLast(call => Taps.FindButton(call, out _)) is { } last)
        {
            var before = Signs(Shown);
            Touch(last);
            Wait(1);
            if (!HasAsked() && before.SetEquals(Signs(Shown)) && !QorPopUpManager.Instance.CheckDrawPopUp())
                sight.Consequences.Add($"{last} does nothing");
            ReadOn(() => true);
        }
        if (!isHeld && !HasAsked())
            Leave();
        // Some rooms keep it until they are left.
        if (!HasAsked())
        {
            if (ownedBefore is { } owned)
                foreach (var what in owned.Keys.Union(Possessions.Of(User).Keys))
                    if ((owned.GetValueOrDefault(what, "0"), Possessions.Of(User).GetValueOrDefault(what, "0")) is var (before, after) && before != after)
                        sight.Consequences.Add($"the game has {Possessions.NameOf(what)}: {after} and not {before}");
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
        // The map may have led him there at once.
        if (QorSceneManager.Instance is { AddScene: null })
            Map.sController.StartRoutine(Map.sController.ChangeAddingScene(room));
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
        // What moves is no sign of anything, and over the map one piece of news follows the other.
        foreach (var pause in (float[])[0, .7f, .7f, .7f, .. QorSceneManager.Instance.AddScene.Alive() == null ? [NewsTime, NewsTime] : Array.Empty<float>()])
        {
            Wait(pause);
            if (pause == 0)
                seen = Signs(Shown);
            else
                seen.IntersectWith(Signs(Shown));
        }
        return seen;
    }

    static bool IsSeen(Widget widget) => widget.Running && widget.Alpha > 0 && widget.Panel.Alive() is not { Alpha: <= 0 };

    /// <summary>Windows that have slid away are still there. The isles may lie anywhere.</summary>
    static bool IsOnScreen(Component part)
    {
        if (QorSceneManager.Instance?.DrawScene.Alive() is MapBase map && map.StageIconBase.Alive() is { } isles && part.Transform.IsBelow(isles.Transform))
            return true;
        if (UiInput.ViewOf(part.Object.Layer) is not { } camera)
            return false;
        var place = camera.WorldToScreen(part.Transform.Position);
        return place.X >= 0 && place.Y >= 0 && place.X <= Screen.Width && place.Y <= Screen.Height;
    }

    /// <summary>Texts and pictures by their places, below an object or everywhere.</summary>
    static HashSet<string> Signs(SceneObject? root)
    {
        HashSet<string> signs = [];
        foreach (var label in root.Alive()?.GetAllBelow<Label>() ?? Objects.All<Label>())
            if (IsSeen(label) && label.Text != "" && (root == null || IsOnScreen(label)))
                signs.Add($"{PathOf(label)}: \"{WordsOf(label)}\"");
        foreach (var icon in root.Alive()?.GetAllBelow<QorItemIcon>() ?? Objects.All<QorItemIcon>())
            if (icon.iconId > 0 && (root == null || IsOnScreen(icon)))
                signs.Add($"{PathOf(icon)}: icon of {Tables.GetItemNameFromID(icon.iconId)}");
        if (root != null)
            foreach (var sprite in root.GetAllBelow<Sprite>())
                if (IsSeen(sprite) && sprite.SpriteName != "" && IsOnScreen(sprite))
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

    static string WordsOf(Label label) => Font.StripCodes(Seconds().Replace(label.Text, "$1"));

    /// <summary>The seconds of a time that is shown to the second: the way there takes not always the same.</summary>
    [GeneratedRegex(@"(\d:?\d\d):\d\d")]
    private static partial Regex Seconds();

    string Describe() => $"{QorSceneManager.Instance?.DrawScene} {QorSceneManager.Instance?.AddScene} shows {string.Join(" | ",
        Objects.All<Label>().Where(label => label.Running && label.Text != "").Select(label => label.Text).Take(80))}\nbuttons: {string.Join(", ",
        Objects.All<ButtonMessage>().Where(button => Taps.IsReached(button.Object, out _)).Select(button => $"{button.Object.Name} ({button.FunctionName})"))}";

    sealed class Death : Exception;
}
