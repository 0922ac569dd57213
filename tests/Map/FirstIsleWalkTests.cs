using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Results;
using Vantoria.Game.Screens.Draws.Scene;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Map.Tests;

/// <summary>Somebody who knows nothing plays the first isle: what comes between the battles, and how the map fills.</summary>
public sealed class FirstIsleWalkTests : IDisposable
{
    const int FirstBell = 107;

    /// <summary>Windows that wait for an answer, from a victory to the free map. What was won is looked at in them.</summary>
    const int MostWindows = 4;

    /// <summary>Seconds without a window after which the map counts as free.</summary>
    const float Calm = 3;

    /// <summary>Answers to windows, the most welcome first.</summary>
    static readonly string[] answers = ["TapOKButton", "TapCloseButton", "TapOkButton", "TapCancelButton"];

    readonly WalkedGame game = new();
    readonly List<string> windows = [];
    readonly HashSet<string> known = [];
    string last = "";

    static QorStageSelectManager? Map => Objects.First<QorStageSelectManager>();

    /// <summary>Each stands for something that a new player has to get to know.</summary>
    static IEnumerable<string> Signs => Eyes.Buttons().Select(button => button.Split(' ')[0] switch
    {
        "Info" => "letters",
        "Slot" => "bells",
        "Party" => "party",
        "Event" or "Cloth" or "turn_back" => "visiting isles",
        "Medal" when button.Contains("TreasureChallenge") => "boxes",
        var name when name.Contains("treasure_ship") => "ships",
        _ => "",
    }).Where(sign => sign != "").Distinct();

    public void Dispose() => game.Dispose();

    /// <param name="isCurious">Looks at all that is new.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_a_victory_a_new_player_answers_few_windows_and_finds_one_new_thing(bool isCurious)
    {
        game.EnterLogin();
        game.Touch("Begin");
        var story = new StringBuilder();
        for (var stage = 101; stage <= FirstBell; stage++)
        {
            EnterBattle(stage);
            windows.Clear();
            last = "";
            Win();
            ReachMap(isCurious);
            string[] signs = [.. Signs];
            story.AppendLine($"{stage}: {string.Join(", ", windows)}; on the map: {string.Join(", ", signs)}");
            // Who wins with so few kicks is praised for it, too.
            Assert.True(windows.Count(window => window != nameof(STAGE_PHASE.ACHIEVEMENT_CLEAR)) <= MostWindows, story.ToString());
            Assert.True(signs.Except(known).Count() <= 1, story.ToString());
            if (isCurious && signs.Contains("letters") && !known.Contains("letters"))
            {
                Touch(Eyes.ButtonPlaces().First(button => button.Name == "Info").Place);
                game.Until(() => Answer(isCurious));
                ReachMap(isCurious);
            }
        }
        // Also whoever had no room for it after a victory has heard of it before the boss.
        Assert.True(QorUserStatusManager.Instance.GetTutorialsList(TutorialsType2.MemberUpgrade), story.ToString());
        // The last one comes with the bell, unless a lesson does.
        Assert.True(Signs.Contains("boxes") || windows.Contains("help"), story.ToString());
        Assert.Empty(game.Run.Errors);
    }

    void EnterBattle(int stage) => game.Until(() =>
    {
        game.SkipStory();
        if (WalkedGame.Shown is QorBattleScene)
            return true;
        if (Answer(isCurious: false) || Map is not { } map)
            return false;
        if (map.ArrowScript.Alive()?.Mark.Alive() is { } mark)
        {
            // Whoever came back from there would have to begin the way into the battle anew.
            Assert.DoesNotContain("party", Signs);
            var place = QorSceneManager.Instance.UICamera.WorldToScreen(mark.Position);
            Touch(new(place.X, place.Y));
            return false;
        }
        foreach (var step in (string[])["Kick", "HelperRow(Clone)", "LevelBase1", $"{stage}Button"])
        {
            if (Eyes.ButtonPlaces().FirstOrDefault(button => button.Name == step) is { Name: not null } button)
            {
                known.UnionWith(Signs);
                Touch(button.Place);
                break;
            }
        }
        return false;
    });

    void Win()
    {
        var battle = QorBattleManager.Instance;
        game.Until(() =>
        {
            game.TryShoot();
            foreach (var unit in battle.enemyUnits)
                unit.hpPower = Math.Min(unit.hpPower, 1);
            return battle.battleState == BattleState.WinGUI;
        });
    }

    void ReachMap(bool isCurious)
    {
        var since = Time.Now;
        game.Until(() =>
        {
            game.SkipStory();
            if (Answer(isCurious) || !game.IsMapFree || !Eyes.IsOnMap() || Map!.GetTask()!.Count > 0)
                since = Time.Now;
            return Time.Now - since > Calm;
        });
    }

    /// <returns>False when nothing is in front.</returns>
    bool Answer(bool isCurious)
    {
        if (QorPopUpManager.Instance.CheckDrawtutorials())
        {
            Note("help");
            game.ReadHelp();
        }
        // What was won is shown in front of the window that tells of it.
        else if (Objects.First<QorNewItemGet>() != null)
            Touch(Taps.FindButton("TouchSkillPreviewPause", out var next) ? next : new(480, 320));
        else if (Objects.First<QorTicketGetPerform>() != null)
            Touch(new(5, 5));
        else if (Objects.All<ResultCutIn>().Any(news => news.enableTap))
        {
            Note("new level");
            Touch(new(5, 5));
        }
        else if (Taps.FindButton("TapNextButton", out var on))
        {
            Note("victory");
            Touch(on);
        }
        else if (Taps.FindButton("getAllAction", out var all))
        {
            Note("results");
            Touch(all);
        }
        else if (QorSceneManager.Instance is { isCreate: false, AddScene: var room } && room != null)
        {
            // Nobody leaves a room that is still dark.
            if (!room.SceneMove)
                Leave(room);
        }
        else
            return AnswerMap(isCurious);
        return true;
    }

    bool AnswerMap(bool isCurious)
    {
        if (Map is not { } map || !map.sController.GeteffectFlg() && !map.DrawItemMasterNotice)
            return false;
        foreach (var answer in (string[])[isCurious ? "TapYesButton" : "TapNOButton", .. answers])
        {
            if (!Taps.FindButton(answer, out var place))
                continue;
            Note($"{map.StagePhase}{(map.StagePhase == STAGE_PHASE.GENERIC_MESSAGE ? $" {map.sTutorialManager.TutorialsType}" : "")}");
            Touch(place);
            return true;
        }
        return false;
    }

    void Leave(QorSceneBase room)
    {
        // The first ring ends its lesson.
        if (room is QorSlotScene2 { TutorialManager.NowTutorials: true })
        {
            foreach (var step in (string[])["TapSlotOK", "Tap1RunButton", "TapOK"])
            {
                if (Taps.FindButton(step, out var place))
                {
                    Touch(place);
                    return;
                }
            }
        }
        game.Run.Seconds(1);
        Input.Type(Key.Escape);
        game.Run.Seconds(1);
        foreach (var answer in (string[])["TapYes", "TapOK"])
            if (Taps.FindButton(answer, out var place))
                Touch(place);
    }

    void Touch(Vector2 place)
    {
        game.TouchAt(place);
        game.Run.Seconds(0.7f);
    }

    /// <summary>A window may need more than one touch.</summary>
    void Note(string window)
    {
        if (window != last)
            windows.Add(last = window);
    }
}
