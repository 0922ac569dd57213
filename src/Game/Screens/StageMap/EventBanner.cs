/*
 * Wraps the ID of one banner row and looks up the rest on demand in the tables, the player's
 * records and the state of the run, so a value can change between two reads. The row's type
 * decides whether the banner is there, which text it has and what a tap opens. For achievement
 * banners, one filtered list of IDs feeds the progress, the finished text and the next goal.
 */
namespace Vantoria.Game.Screens.StageMap;

/// <summary>A row of the table of events that are told of on the map.</summary>
internal readonly record struct EventBanner(int ID)
{
    const string Banners = "worldmap_event_details_datas", Feats = "mst_achievements";

    const int ProgressText = 2003028;

    /// <summary>Value of a row without a date.</summary>
    const string NoDate = "non";

    /// <summary>
    /// Numbers must match the table's type column, which is cast without a check. A number not
    /// named here, such as 5, counts as there, and opening it does nothing.
    /// </summary>
    enum Kind
    {
        Feats = 0,
        Calendar = 1,
        TimedBoxes = 2,
        FirstBoxes = 3,
        Bell = 4,
        Page = 6,
        Browser = 7,
    }

    public string Picture => Tables.GetStringFromLabel(Banners, ID, "btn_pict_id") ?? "";

    public string Title => Tables.GetText(Int("title_text_id"));

    /// <summary>
    /// The type is tested first because other kinds can use the achievement column for something
    /// else, as the bell does.
    /// </summary>
    public string Text => Tables.GetText(Int(HasFeats && Progress == 100 ? "done_text_id" : "text_id"));

    public string Date => Tables.GetStringFromLabel(Banners, ID, "date") is { } date and not NoDate ? date : "";

    public bool HasFeats => Type == Kind.Feats;

    /// <summary>The boxes of new players are gone when all are open. Nobody is called to planets before he can sail there.</summary>
    public bool IsThere => Type switch
    {
        Kind.FirstBoxes => User.GetTutorialsList(TutorialsType2.FinishTutorial)
            && Run.NewUserTreausreChallengeAchievementIDList.Exists(box => !User.GetClearAchievementList().Contains(box)),
        Kind.Feats => Rules.CheckOpenFrontierLevel()
            || !FeatIDs.Take(1).Any(id => Rules.IsPlanetStage(Tables.GetIntFromLabel(Feats, id, "mStageID1"))),
        _ => true,
    };

    /// <summary>Completed achievements of the event in percent, of those that this player can reach.</summary>
    public int Progress
    {
        get
        {
            var feats = FeatIDs.ToList();
            // Whole-number division rounds down: 2 of 3 gives 66, and 100 appears only when all
            // are completed. An empty list gives 0 instead of a division by zero.
            return feats.Count == 0 ? 0 : 100 * feats.FindAll(User.GetClearAchievementList().Contains).Count / feats.Count;
        }
    }

    /// <summary>
    /// The row holds a first ID and a count: 500 and 3 give 500, 501 and 502, before the filter
    /// drops some. The filter runs again on each enumeration.
    /// </summary>
    public IEnumerable<int> FeatIDs => Enumerable.Range(Int("achievement_id"), Int("list_num"))
        .Where(id => Tables.GetIntFromLabel(Feats, id, "mflg") != 0 && Rules.CheckAchievementCharaType(id, User.UserType));

    Kind Type => (Kind)Int("type");

    /// <summary>The first place where a feat is still open; 0 for none.</summary>
    public int Goal => FeatIDs.Where(id => !User.GetClearAchievementList().Contains(id)).Select(id => Tables.GetIntFromLabel(Feats, id, "mStageID1"))
        .Order().FirstOrDefault(stage => stage > 0 && (!Rules.IsEventStage(stage) || (Rules.IsPlanetStage(stage) ? Rules.CheckOpenFrontierLevel()
            : Rules.GetEventStageData(stage) != null)));

    public string ProgressInWords(int percent) => Tables.GetText(ProgressText).Replace("%d", percent.ToString());

    public void Open(QorStageSelectManager map)
    {
        var boxes = map.TreasureChallengeSystemController;
        switch (Type)
        {
            case Kind.Feats: map.sController.ChangeStagePhase(STAGE_PHASE.EVENT_BANNER_INFO, STAGE_PHASE.EVENT_BANNER_INFO); break;
            case Kind.Calendar: map.sController.ChangeStagePhase(STAGE_PHASE.LOGIN_BONUS, STAGE_PHASE.LOGIN_BONUS); break;
            case Kind.TimedBoxes: boxes.Alive()?.LimitedTimeOfferButton.Alive()?.TapTreasureChallengeButton(); break;
            case Kind.FirstBoxes: boxes.Alive()?.NewUserButton.Alive()?.TapTreasureChallengeButton(); break;
            case Kind.Bell:
                // Here the achievement column holds a frame index, stored before the menu is
                // tapped so that it is already set when the tap is handled.
                Run.EventSlotMainFrameIndex = Int("achievement_id");
                map.sMenuController.TapMenuButton("Slot");
                break;
            case Kind.Page or Kind.Browser: map.DrawWebView(Tables.GetStringFromLabel(Banners, ID, "url") ?? ""); break;
        }
    }

    int Int(string column) => Tables.GetIntFromLabel(Banners, ID, column);
}
