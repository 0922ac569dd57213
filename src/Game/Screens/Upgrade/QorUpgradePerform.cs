using System.Collections;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>
/// Plays the animation of a higher level: a hammer strikes the item, its stars appear, and the old values stand beside the new ones.
/// </summary>
public class QorUpgradePerform : RevealShow
{
    const float HeadlineAfter = 0.5f, HammerAfter = 0.7f, StarsAfter = 0.3f, MoveAfter = 0.3f, ValuesAfter = 0.5f, LeaveTime = 0.6f;

    /// <summary>Strikes, in the beat of the forge's music, and how long the hammer is on its way down.</summary>
    const int Strikes = 3;
    const float Beat = 0.36f, Fall = 0.13f;

    const int FlashingRank = 7;

    /// <summary>Swings over the thing, and is gone when the work is done. Hidden for companions and pets.</summary>
    public RotationTween hammer;
    public ThingToy hammerToy;
    public int hammerItem;

    public ParticleSystem sparks;
    public string strikeSound = "", rankSound = "";

    /// <summary>The old and the new values, line by line.</summary>
    public Label[] oldLabels = [], newLabels = [];

    /// <summary>Lead from one to the other.</summary>
    public SceneObject[] steps = [];

    /// <summary>Levels beside the name.</summary>
    public Label itemOldLevelLabel, itemNewLevelLabel;
    public ScaleTween tweenNewLevelLabel;

    /// <summary>Experience of a pet before the upgrade. Must be set before the start.</summary>
    public int OldLevelGage;

    public int ItemId { get; private set; }

    int NewLv { get; set; }

    int OldLv { get; set; }

    /// <param name="newLv">The present level plus 1.</param>
    /// <param name="oldLv">The previous level plus 1.</param>
    /// <returns>False without anything to show; the receiver of its end has been notified then, and the object is destroyed.</returns>
    public bool Init(int itemId, int newLv, int oldLv, bool autoDelete, int _PrincessAccseNo)
    {
        (ItemId, NewLv, OldLv, AutoDeleteFlag) = (itemId, newLv - 1, oldLv - 1, autoDelete);
        if (!ErrorCheck() || !SettingStart())
        {
            FinishPerform();
            Release();
            return false;
        }
        PlayFlag = true;
        RestrictionControll(true);
        MaskObjectTween.Restart();
        StartRoutine(nameof(startEvent), startEvent());
        return true;
    }

    protected override void Touch()
    {
        if (!EnableTap)
            return;
        EnableTap = false;
        StopRoutine(nameof(startEvent));
        StartRoutine(enbdEvent());
        Play(soundEndAssetPath, soundEndVolume);
    }

    bool SettingStart()
    {
        if (!Tables.ContainsId("itemdatas", ItemId))
        {
            Log.Error($"ItemDataError: {ItemId}");
            return false;
        }
        (Category, Rank) = (Value("category"), Value("rank"));
        ReSetTweener();
        itemNameLabel.Text = Tables.GetItemNameFromID(ItemId);
        kindLabel.Text = ThingFacts.KindOf(ItemId);
        (itemOldLevelLabel.Text, itemNewLevelLabel.Text) = ($"+{OldLv}", $"+{NewLv}");
        (itemOldLevelLabel.Enabled, itemNewLevelLabel.Enabled) = (true, false);
        Compare();
        stars.Prepare(Rank);
        stage.Open(ItemId, Value("icon"), Rank);
        return true;
    }

    int Value(string column) => Tables.GetIntFromLabel("itemdatas", ItemId, column);

    /// <summary>Shows only the changed values.</summary>
    void Compare()
    {
        var isPet = Rules.SupporterCategoryCheck(Category);
        // The level has used up the experience, but pets keep the remainder.
        var before = ThingFacts.Of(ItemId, At(OldLv, isPet ? OldLevelGage : Value($"expball_lv{OldLv}")));
        var now = ThingFacts.Of(ItemId, At(NewLv, isPet ? User.GetItemInfo(ItemId)?.itemGage ?? 0 : 0));
        var line = 0;
        foreach (var (old, fact) in before.Zip(now))
        {
            if (old != fact && line < newLabels.Length)
                (oldLabels[line].Text, newLabels[line++].Text) = (old, fact);
        }
        FitPaper(line);
        for (var i = 0; i < steps.Length; i++)
        {
            steps[i].SetActive(i < line);
            if (i >= line)
                oldLabels[i].Text = newLabels[i].Text = "";
        }
    }

    QorInventoryInfo At(int level, int experience) => new(ItemId, level, 1, experience, 0, experience);

    IEnumerator startEvent()
    {
        yield return Wait.Seconds(HeadlineAfter);
        EnableTap = true;
        headline.Restart();
        Play(headlineSound);
        stage.Arrive();
        Play(arrivalSound);
        plate.Restart();
        Rewind(hammer);
        if (!stage.Toy.IsFigure)
            hammerToy.Show(hammerItem);
        yield return Wait.Seconds(HammerAfter);

        for (var i = 0; i < Strikes; i++)
        {
            hammer.Restart();
            yield return Wait.Seconds(Fall);
            stage.Strike();
            sparks.Play();
            Play(stage.Toy.IsFigure ? arrivalSound : strikeSound);
            hammer.Play(forward: false);
            yield return Wait.Seconds(Beat - Fall);
        }
        hammerToy.Remove();

        yield return stars.Knock();
        yield return Wait.Seconds(StarsAfter);
        if (Rank >= FlashingRank)
            stars.StartFlashes();
        OpenPanel();
        yield return Wait.Seconds(MoveAfter);
        iconMoveObject.Alive()?.Play();
        yield return Wait.Seconds(ValuesAfter);

        (itemOldLevelLabel.Enabled, itemNewLevelLabel.Enabled) = (false, true);
        tweenNewLevelLabel.Restart();
        stage.Rejoice(false);
        Play(rankSound);
    }

    IEnumerator enbdEvent()
    {
        endMoveTweener.Restart();
        MaskObjectTween.Play(false);
        yield return Wait.Seconds(LeaveTime);
        FinishPerform();
        if (AutoDeleteFlag)
            Release();
    }
}
