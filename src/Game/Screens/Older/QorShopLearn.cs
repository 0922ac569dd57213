using System.Collections;

namespace Vantoria.Game.Screens.Older;

/// <summary>
/// The older lessons: the player learns more of the skill of his trade. The server hears of all levels at once when he leaves, or the program rests.
/// </summary>
public class QorShopLearn : RoomScreen
{
    const int Title = 2012000;

    public QorBackButton BackButtonScr;
    public Label Gold;
    public QorLearnFrame LearnFrame;

    /// <summary>The learning companion.</summary>
    public RoomFigure Figure;

    /// <summary>The server is hearing of them.</summary>
    bool isPosting;

    /// <summary>Price of all levels that haven't been reported to the server yet.</summary>
    internal long TotalNeedGold { get; private set; }

    /// <summary>Includes the levels learned here.</summary>
    internal int NowLevel { get; private set; }

    internal long NowGold => User.Gold - TotalNeedGold;

    /// <summary>A skill preview is not left while it loads: half of it would stay behind.</summary>
    internal override bool IsBusy => base.IsBusy || !SkillPreview.IsLoaded;

    internal static int Weapon => User.GetDeckInfo(Math.Max(Run.SelectDeck - 1, 0)).WeaponID;

    static int Job => User.GetJobFromWeaponID(Weapon);

    static int StoredLevel => User.GetSkillLevel(Job - 1);

    /// <summary>Another level was learned.</summary>
    internal void FinLevelUpSkill(long price, int level)
    {
        (NowLevel, TotalNeedGold) = (level, TotalNeedGold + price);
        Gold.Text = $"{NowGold:N0}";
        Figure.ShowPlayer(Job, Weapon, level);
        Figure.Cheer();
    }

    protected override IEnumerator Prepare()
    {
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        BackButtonScr.SetTitleLabel(Title);
        Figure.ShowPlayer(Job, Weapon);
        Take();
        LearnFrame.Announce(Job);
        yield break;
    }

    protected override void Begin() => LearnFrame.Init(Job);

    protected override void KeepChanges() => StartRoutine(Post());

    protected override void GoBack()
    {
        if (!LearnFrame.CloseWindow())
            StartRoutine(Close());
    }

    protected override void CleanUp() => LearnFrame.StopPreView();

    IEnumerator Close()
    {
        var learned = NowLevel;
        yield return StartRoutine(Post());
        // After a refusal the player sees his old level before the screen closes.
        if (NowLevel == learned)
            Leave();
        else
            LearnFrame.StartLevelUPSkill();
    }

    IEnumerator Post()
    {
        if (isPosting || NowLevel == StoredLevel)
            yield break;
        isPosting = true;
        yield return LearnFrame.Post(this, TotalNeedGold, NowLevel);
        isPosting = false;
        Take();
    }

    /// <summary>Reads the level that the server knows.</summary>
    void Take()
    {
        (NowLevel, TotalNeedGold) = (StoredLevel, 0);
        Gold.Text = $"{NowGold:N0}";
    }
}
