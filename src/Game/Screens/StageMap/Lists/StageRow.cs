namespace Vantoria.Game.Screens.StageMap.Lists;

/// <summary>A row of a timetable: the stage, its drops, the player's progress, and its remaining time.</summary>
public abstract class StageRow : Component
{
    const string Done = "%";

    /// <summary>Colour of a share to which nothing is missing.</summary>
    const string Whole = "[2E7F3C]";

    /// <summary>The isle in its boat, or the companion that the stage demands.</summary>
    public Sprite Icon;
    public QorBattleRouletteIcon Face;

    public Label StageName;

    /// <summary>Missions, drops and feats, each beside its sign.</summary>
    public Label Missions, Drops, Feats;

    /// <summary>On paper of its own, which is there with the words.</summary>
    public Label LimitTime;

    /// <summary>Icons of temporary bonuses.</summary>
    public Sprite[] Bonuses = [];

    public SceneObject New, Clear, TargetIcon;

    static readonly Dictionary<WorldMapEventBuffLargeCategory, string> kites = new()
    {
        [WorldMapEventBuffLargeCategory.Drop] = "kite_drop",
        [WorldMapEventBuffLargeCategory.Exp] = "kite_exp",
        [WorldMapEventBuffLargeCategory.Cost] = "kite_cost",
        [WorldMapEventBuffLargeCategory.Crown] = "kite_crown",
        [WorldMapEventBuffLargeCategory.EX_Battle] = "kite_battle",
    };

    /// <summary>A kite for each kind of bonus.</summary>
    internal static string KiteOf(WorldMapEventBuffLargeCategory bonus) => kites.GetValueOrDefault(bonus, "kite_other");

    internal int StageID { get; private set; }

    /// <summary>Remaining time; null for a permanent stage.</summary>
    protected abstract StageTime? Left { get; }

    protected override void EnableStep() => MapBase.TimerUpdateEvent += UpdateTime;

    protected override void DisableStep() => MapBase.TimerUpdateEvent -= UpdateTime;

    protected void Show(int place, string name, bool isNew)
    {
        StageID = place;
        StageName.Text = name;
        QorEventStageIconManager.Instance.Alive()?.ApplyIcon(Icon, place);
        int? missions = StageProgress.Missions(place), drops = StageProgress.Drops(place), feats = StageProgress.Feats(place);
        ShowShare(Missions, missions);
        ShowShare(Drops, drops);
        ShowShare(Feats, feats);
        ShowBonuses(place);
        UpdateTime();

        var isWanted = QorOptionSettings.Instance.GetTargetItemId() is > 0 and var wanted && Run.Gains.DropsOf(place).Contains(wanted);
        TargetIcon.SetActive(isWanted);
        New.SetActive(!isWanted && isNew && missions is not > 0);
        Clear.SetActive(!isWanted && missions == 100 && drops is null or 100 && feats is null or 100);
    }

    protected virtual void UpdateTime() => Tell(Left?.Words ?? "");

    protected void Tell(string words)
    {
        LimitTime.Text = words;
        LimitTime.Transform.Parent!.Object.SetActive(words != "");
    }

    static void ShowShare(Label label, int? percent)
    {
        label.Transform.Parent!.Object.SetActive(percent != null);
        label.Text = (percent == 100 ? Whole : "") + percent + Done;
    }

    void ShowBonuses(int place)
    {
        List<WorldMapEventBuffLargeCategory> given = Run.Gains.MarksOfStage.GetValueOrDefault(place) ?? [];
        for (var i = 0; i < Bonuses.Length; i++)
        {
            Bonuses[i].Object.SetActive(i < given.Count);
            if (i < given.Count)
                Bonuses[i].SpriteName = KiteOf(given[i]);
        }
    }
}
