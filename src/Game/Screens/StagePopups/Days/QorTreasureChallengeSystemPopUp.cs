namespace Vantoria.Game.Screens.StagePopups.Days;

/// <summary>Seven boxes on a shelf: what is in them, which are open, and the time until the next can be opened.</summary>
public class QorTreasureChallengeSystemPopUp : MapNotice
{
    const int AllOpenText = 2002216, ReadyText = 2002217, NextText = 2095964, NewText = 2095968, FirstTitle = 2095966, MoreTitle = 2095967;

    static readonly Color later = new(0.62f, 0.58f, 0.58f);

    /// <summary>In their order. What was taken out is stamped.</summary>
    public QorLoginItemIcon[] Boxes = [];

    /// <summary>Around the next box.</summary>
    public SceneObject NextFrame;

    public Label Title, TimeText;

    /// <summary>Tells that boxes follow each other, which the last one doesn't need.</summary>
    public Label Rule;

    int shownSeconds = -1;

    QorTreasureChallengeSystemContoller Challenges => sManager.TreasureChallengeSystemController!;

    protected override void FrameStep()
    {
        if (Challenges.Tapped is not { IsHeld: true, IsFinished: false } chain
            || (int)chain.Left.TotalSeconds is var seconds && seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        TimeText.Text = seconds == 0 && !chain.IsTooLate ? Tables.GetText(ReadyText)
            : Tables.GetText(chain.IsTooLate ? NewText : NextText).Put("%s", QorTreasureChallengeButton.Written(TimeSpan.FromSeconds(seconds)));
    }

    /// <summary>Ignored while an item is being revealed.</summary>
    public override void GoBack(TapBackButtonType type)
    {
        if (!Challenges.ItemGetEndPerform)
            Close(Phases.GeteffectFlg() ? null : Phases.ReturnToMap);
    }

    /// <summary>The chain may have ended meanwhile, or there may be another.</summary>
    public void ResumeTCListPopUp()
    {
        if (!Fill())
            TapCloseButton();
    }

    protected override bool Fill()
    {
        if (Challenges.Tapped is not { IsHeld: true } chain)
            return false;
        shownSeconds = -1;
        Title.Text = Tables.GetText(chain.Type == TreasureChallengType.NewUser ? FirstTitle : MoreTitle);
        for (var i = 0; i < Boxes.Length; i++)
        {
            Boxes[i].Object.SetActive(i < chain.Chain.Length);
            if (i >= chain.Chain.Length)
                continue;
            Boxes[i].Show(i + 1, Tables.GetIntFromLabel("mst_achievements", chain.Chain[i], "item_id_1"), isOpen: true,
                isStamped: i < chain.AchievementIndex);
            if (i > chain.AchievementIndex)
                Boxes[i].ItemIcon.Icon.Alive()?.SetColor(later);
        }
        NextFrame.SetActive(!chain.IsFinished);
        if (!chain.IsFinished)
            NextFrame.Transform.LocalPosition = Boxes[chain.AchievementIndex].Transform.LocalPosition;
        Rule.Enabled = !chain.IsFinished;
        TimeText.Text = chain.IsFinished ? Tables.GetText(AllOpenText) : "";
        return true;
    }
}
