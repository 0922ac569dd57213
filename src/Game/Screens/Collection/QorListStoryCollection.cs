namespace Vantoria.Game.Screens.Collection;

/// <summary>All stories that the player has come past. A tap tells one again.</summary>
public class QorListStoryCollection : BookPage
{
    const string Stages = "stagedatas", Further = "storylistadddata", None = "none";

    /// <summary>Opened, but not yet beaten, they have told nothing.</summary>
    const int FirstPlanetStage = 71501, FrontierStage = 201101;

    /// <summary>The outer isles' own stories tell themselves.</summary>
    const int FirstPlanet = 300101;

    /// <summary>From this rank on two stages tell a second pair of stories.</summary>
    const int SecondStories = 7;

    /// <summary>Sort keys of stages whose stories don't follow their numbers.</summary>
    static readonly Dictionary<int, int> places = new()
    {
        [74105] = 78507, [74605] = 78502, [75202] = 76402, [78101] = 78503, [78105] = 78504, [78401] = 78505, [78405] = 78506, [78701] = 78508,
    };

    /// <summary>Second stories by stage: before it, and after it.</summary>
    internal static readonly Dictionary<int, ((string Story, int Title) Before, (string Story, int Title) After)> Second = new()
    {
        [78701] = (("P_K_NazonoUchusen_T1", 5120036), ("P_K_NazonoUchusen_T2", 5120037)),
        [74105] = (("P_K_uchukara_T1", 5120032), ("P_K_uchukara_T2", 5120033)),
    };

    public RowList List;
    public QorStoryController storyController;

    readonly List<QorCollectionObjectInfo> storyList = [];

    public override void Init(BookRoom listScene)
    {
        base.Init(listScene);
        // A story fills the screen, not the page.
        storyController.Transform.SetParent(listScene.Transform, keepWorld: false);
        List.Make = place =>
        {
            var row = List.Take<QorListStoryIcon>();
            row.SettingIconList(storyList[place], this);
            return row;
        };
        SetActiveScene();
    }

    /// <summary>New stories may have been unlocked.</summary>
    public override void SetActiveScene()
    {
        storyList.Clear();
        CreateStoryListData();
        CreateStoryListAddData();
        List.Show(storyList.Count);
    }

    /// <summary>While one is told, only the story hears.</summary>
    internal override bool GoBack() => storyController.BGCollider.Enabled;

    internal void Tell(string story)
    {
        if (storyController.BGCollider.Enabled || QorFadeSingleton.Instance.isFade)
            return;
        Run.SelectStory = story;
        storyController.SceneInit();
    }

    void CreateStoryListData()
    {
        if (Tables.GetTableData(Stages) is not { } stages || User.GetAllStageClearData() is not { } records)
            return;
        foreach (var record in records.Values)
        {
            var id = record.StageID;
            var isTold = record.Clear == 1 || record.OpenRank > 1 && id is not (FirstPlanetStage or FrontierStage);
            if (!isTold || !stages.ContainsId(id))
                continue;
            if (stages.GetStringFromId(id, "story_after") is not (null or "" or None))
                Add(id, isAfter: true);
            if (stages.GetStringFromId(id, "story_before") is not (null or "" or None))
                Add(id, isAfter: false);
            if (record.OpenRank < SecondStories || !Second.ContainsKey(id))
                continue;
            Add(id, isAfter: true, isSecond: true);
            Add(id, isAfter: false, isSecond: true);
        }
        // Told on the way to the planets, whether or not the stage was ever entered.
        if (User.GetTutorialsList(TutorialsType2.FinFrontierTutorial) && stages.ContainsId(FrontierStage)
            && !storyList.Exists(story => story.dataId == FrontierStage && !story.storyFlag))
            Add(FrontierStage, isAfter: false);
        AddPlanets();
        storyList.Sort((x, y) => (x.sortId, x.specialFlag, x.storyFlag).CompareTo((y.sortId, y.specialFlag, y.storyFlag)));
    }

    void AddPlanets()
    {
        if (Tables.GetTableData("planet_datas") is not { } planets)
            return;
        for (var row = 0; row < planets.GetDataCount(); row++)
        {
            var planet = planets.GetIntFromIndex(row, "planet_id");
            var boss = planets.GetIntFromIndex(row, "open_boss_stage_id");
            if (planet == FirstPlanet || boss < 1 || !Rules.CheckClearSSSOpenBossStage(planet) || storyList.Exists(story => story.dataId == boss))
                continue;
            if (Tables.GetStringFromLabel(Stages, boss, "story_after") is not (null or "" or None))
                Add(boss, isAfter: true);
        }
    }

    void CreateStoryListAddData()
    {
        // The list of further stories opens after the first story of the isles.
        if (storyList.Count == 0 || Tables.GetTableData(Further) is not { } further)
            return;
        var rows = Enumerable.Range(0, further.GetDataCount()).Where(row => further.GetIntFromIndex(row, "flag") == 1)
            .OrderBy(row => further.GetIntFromIndex(row, "sort"));
        storyList.AddRange(rows.Select(row => new QorCollectionObjectInfo
        {
            dataId = further.GetIntFromIndex(row, "id"),
            storyFlag = true,
            specialFlag = true,
        }));
    }

    void Add(int stage, bool isAfter, bool isSecond = false) => storyList.Add(new()
    {
        dataId = stage, sortId = places.GetValueOrDefault(stage, stage), storyFlag = isAfter, specialFlag = isSecond,
    });
}
