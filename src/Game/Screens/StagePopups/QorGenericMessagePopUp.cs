/*
 * Plays the cards that messages holds for AchievementID and then acts on the last answer. Fill
 * shows the first card; the buttons and the back key all end in Answer, which closes the card and
 * hands Close what comes next: another card, Finish or SkipAll. The wish to skip takes a detour
 * through CheckTutorialSkipSecond, whose question is answered in SkipAll. AchievementID, step and
 * SecondTutorialSkip hold the place in this path.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Announces new features one after another, and may offer to open them at once.</summary>
public class QorGenericMessagePopUp : MapNotice
{
    const int SkipText = 2002161, SkipSecondText = 2002163, OpensText = 2002154;

    /// <summary>Titles and words, one card after the other.</summary>
    static readonly Dictionary<int, (int Title, int Text)[]> messages = new()
    {
        [QorStageSelectTutorialManager.SlotOpenAchievement] = [(2002138, 2002139)],
        [QorStageSelectTutorialManager.gotoEquipTutorial] = [(2002144, 2002145)],
        [QorStageSelectTutorialManager.FinishTutorial] = [(2002152, 2002153), (OpensText, 2002155)],
        [QorStageSelectTutorialManager.ItemMixed] = [(OpensText, 2002159)],
        [QorStageSelectTutorialManager.MemberUpGrade] = [(OpensText, 2002156)],
        [QorStageSelectTutorialManager.SkillUpGrade] = [(OpensText, 2002157)],
        [QorStageSelectTutorialManager.ItemUpGrade] = [(OpensText, 2002158)],
        [QorStageSelectTutorialManager.MemberEquip] = [(OpensText, 2002160)],
        [QorStageSelectTutorialManager.SearchSupporter] = [(OpensText, 2002191)],
        [QorStageSelectTutorialManager.TutorialSkip] = [(SkipText, 2002162)],
    };

    /// <summary>Tutorials that follow the answer yes.</summary>
    static readonly Dictionary<int, TutorialsType2> lessons = new()
    {
        [QorStageSelectTutorialManager.gotoEquipTutorial] = TutorialsType2.EquipChange,
        [QorStageSelectTutorialManager.MemberUpGrade] = TutorialsType2.MemberUpgrade,
        [QorStageSelectTutorialManager.SkillUpGrade] = TutorialsType2.SkillUpgrade,
        [QorStageSelectTutorialManager.ItemUpGrade] = TutorialsType2.ItemUpgrade,
        [QorStageSelectTutorialManager.MemberEquip] = TutorialsType2.MemberEquip,
        [QorStageSelectTutorialManager.SearchSupporter] = TutorialsType2.SearchSupporter,
    };

    /// <summary>The present message.</summary>
    internal int AchievementID;

    public Label TitleLabel, MessageLabel;

    /// <summary>One button, or two for a question.</summary>
    public SceneObject OkButton, NoButton, YesButton;

    int step;

    /// <summary>Until then a click was meant for what has opened the card.</summary>
    float restsUntil;

    /// <summary>The player wants to skip all lessons, and is asked once more.</summary>
    bool SecondTutorialSkip;

    /// <summary>
    /// ItemMixed, for example, has no lesson and gets the single button, while ItemUpGrade has one
    /// and gets yes and no.
    /// </summary>
    bool Asks => lessons.ContainsKey(AchievementID) || AchievementID == QorStageSelectTutorialManager.TutorialSkip;

    QorStageSelectTutorialManager Lessons => sManager.sTutorialManager;

    /// <summary>Told by the lessons after the first yes.</summary>
    public void CheckTutorialSkipSecond()
    {
        // From here on Answer leads to SkipAll and no longer to Finish.
        SecondTutorialSkip = true;
        SetShown(true);
        Tell(SkipText, SkipSecondText);
        tPosition.Play();
    }

    public void TapOKButton() => Answer(false);

    public void TapYesButton() => Answer(true);

    public void TapNOButton() => Answer(false);

    /// <summary>For a question this means no.</summary>
    public override void GoBack(TapBackButtonType type) => Answer(false);

    protected override bool Fill()
    {
        step = 0;
        // Without cards for the id nothing is written, and false is returned.
        if (!messages.TryGetValue(AchievementID, out var cards))
            return false;
        Tell(cards[0].Title, cards[0].Text);
        return true;
    }

    /// <summary>
    /// FinishTutorial has two cards: at step 0 index 1 finds the second, at step 1 index 2 gives an
    /// empty pair whose Title is 0, and Finish follows.
    /// </summary>
    void Answer(bool yes)
    {
        if (Time.Now < restsUntil)
            return;
        // Has to be tested first: the branches below would take this for an answer to the first
        // question and pass it to CheckSkipTutorial.
        if (SecondTutorialSkip)
            Close(() => SkipAll(yes));
        else if (messages[AchievementID].ElementAtOrDefault(step + 1) is { Title: > 0 } next)
            Close(() =>
            {
                step++;
                SetShown(true);
                Tell(next.Title, next.Text);
                tPosition.Play();
            });
        else
            Close(() => Finish(yes));
    }

    /// <summary>
    /// The answer counts only for TutorialSkip and for messages with a lesson; the other cases
    /// ignore it.
    /// </summary>
    void Finish(bool yes)
    {
        switch (AchievementID)
        {
            case QorStageSelectTutorialManager.SlotOpenAchievement: Phases.CheckNextStageEffect(); break;
            case QorStageSelectTutorialManager.FinishTutorial: Lessons.SendFinishTutorial(); break;
            case QorStageSelectTutorialManager.ItemMixed: Lessons.GotoItemMixed(); break;
            case QorStageSelectTutorialManager.TutorialSkip: Lessons.CheckSkipTutorial(yes); break;
            // Indexing throws for an id without a lesson, so a new message needs either a case of
            // its own or an entry in lessons.
            default: Lessons.SendFinishTutorial(lessons[AchievementID], yes); break;
        }
    }

    void SkipAll(bool yes)
    {
        SecondTutorialSkip = false;
        if (yes)
        {
            Lessons.CheckSecondSkipTutorial();
            return;
        }
        // No leads back to the first question: it is set as the map's task again before the
        // effects are checked.
        AchievementID = QorStageSelectTutorialManager.TutorialSkip;
        sManager.SetTask(STAGE_PHASE.GENERIC_MESSAGE);
        Phases.CheckEffectCount();
    }

    /// <summary>
    /// AchievementID must be set before this, since Asks chooses the buttons by it. Each card
    /// starts its own rest against early taps.
    /// </summary>
    void Tell(int title, int text)
    {
        restsUntil = Time.Now + SecondClick.Seconds;
        (TitleLabel.Text, MessageLabel.Text) = (Tables.GetText(title), Tables.GetText(text));
        OkButton.SetActive(!Asks);
        NoButton.SetActive(Asks);
        YesButton.SetActive(Asks);
    }
}
