using System.Text.RegularExpressions;
using Vantoria.Engine.Ui;
using Vantoria.Game.Screens.Draws.Scene;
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

    static SceneObject Shown => (QorSceneManager.Instance.AddScene.Alive() ?? QorSceneManager.Instance.DrawScene)!.Object;

    static bool IsOnMap => QorSceneManager.Instance is { DrawScene: QorStageSelectManager { InitStageSelect: false, StagePhase: STAGE_PHASE.SELECT_STAGE } map,
        AddScene: null, isCreate: false } && !map.sController.GeteffectFlg() && !QorPopUpManager.Instance.CheckDrawPopUp();

    /// <summary>Some shows let the room be free for touches, which they take themselves.</summary>
    static bool IsStill => QorSceneManager.Instance?.AddScene switch
    {
        QorSlotScene2 loft => loft.IsIdle || loft.slotRedrawResultSelectDialog.showDlg,
        QorCasinoSlotScene { IsBusy: false } => Run.casinoInfo.casinoSlotData.slotState == SLOT_STATE.SS_BET,
        RoomScreen room => !room.IsBusy,
        _ => true,
    };

    public Sight Play(Deed deed, Disturbance disturbance, float usualShow = 0)
    {
        (sight, diesAt, heard, UsualShow) = (new(), null, null, usualShow);
        game.Return(beginning, day.AddHours(deed.Hours), player =>
        {
            deed.Has?.Invoke(player);
            sight.Before = Possessions.Of(player);
        });
        var sent = float.NaN;
        try
        {
            if (deed is { IsAtDoor: true, Room: SCENE.STAGE_SELECT })
                Listen();
            Enter();
            if (deed.Room != SCENE.STAGE_SELECT)
            {
                if (deed.IsAtDoor)
                    Listen();
                deed.Before?.Invoke();
                Open(deed.Room);
            }
            disturbance.InRoom?.Invoke(this);
            if (!deed.IsAtDoor)
                Listen();
            deed.Do(this);
            Until(() =>
            {
                if (float.IsNaN(sent) && Taps.FindButton("TapYes", out var yes))
                    TouchAt(yes);
                return !float.IsNaN(sent);
            });
            Watch();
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
        if (disturbance.EndsBy == End.Stays)
            Leave();
        else
            Enter();
        Clock.Fix(day.AddHours(deed.Hours) + untilReturn);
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
            if (float.IsNaN(sent))
            {
                (sent, heard) = (Time.Now, sight.During);
                known = [.. Signs(null)];
            }
            return disturbance.Answer?.Invoke(this, call);
        };
    }

    /// <summary>Brings a request to the server, and its answer back.</summary>
    public WebReply Forward(WebCall call)
    {
        using var answer = wire.PostAsync(call.Address, new FormUrlEncodedContent(call.Form)).Result;
        return new() { Status = (int)answer.StatusCode, Body = answer.Content.ReadAsByteArrayAsync().Result };
    }

    public void DieIn(float seconds) => diesAt = Time.Now + seconds;

    public void Dispose()
    {
        game.Dispose();
        wire.Dispose();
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
