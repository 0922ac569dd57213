using System.Collections;
using Vantoria.Game.Screens.Party.Members;

namespace Vantoria.Game.Screens.Party.PlusOne;

/// <summary>Gift boxes on the rug: the player chooses a box, and then the companion who opens it.</summary>
public class QorMemberPlusOneScene : RoomScreen
{
    const int FirstLesson = 1040;

    public QorBackButton BackButton;

    /// <summary>The box, and then the companions who may open it.</summary>
    public RoomFigure Figure;

    /// <summary>Pages of the card; one of them is shown.</summary>
    public SceneObject BoxPage, MemberPage;

    public RowList ItemIconListMove;
    public MemberChoice MemberListMove;
    public QorMemberListPopUp MemberListPopUp;
    public QorMemberPlusConfirmationDialog MemberPlusConfirmationDialog;
    public QorMemberUpGradeConfirmationDialog MemberUpGradeConfirmationDialog;
    public Template NewGetPrefab;

    List<GiftBox> boxes = [];
    QorNewItemGet? reveal;

    /// <summary>Index in <see cref="boxes"/>; -1 before the choice.</summary>
    int chosen = -1;

    internal GiftBox? Box => boxes.ElementAtOrDefault(chosen);

    int SelectCharaID { get; set; }

    internal override bool IsBusy => base.IsBusy || reveal.Alive() != null;

    SlidingDialog[] Windows => [MemberPlusConfirmationDialog.Traits, MemberPlusConfirmationDialog, MemberListPopUp, MemberUpGradeConfirmationDialog];

    protected override IEnumerator Prepare()
    {
        Run.Handover.OpenGifts();
        ItemIconListMove.Make = place =>
        {
            var row = ItemIconListMove.Take<GiftBoxRow>();
            row.Show(boxes[place], () => Choose(place));
            return row;
        };
        ShowBoxes();
        yield break;
    }

    protected override void Begin()
    {
        // Explained once there is one to open.
        if (boxes.Count == 0 || !User.GetTutorialsList(TutorialsType2.FinishTutorial) || User.GetTutorialsList(TutorialsType2.MemberPlusOne))
            return;
        QorPopUpManager.Instance.DrawHelp(FirstLesson, () =>
        {
            User.SetTutorialsList(TutorialsType2.MemberPlusOneGet);
            User.SetTutorialsList(TutorialsType2.MemberPlusOne);
            QorNetWorkAPI.Instance.SaveUserTutorial(_ => { });
        });
    }

    /// <summary>Lists all companions who can open the box.</summary>
    public void TapMemberListButton()
    {
        if (!IsBusy && Box is { } box)
            MemberListPopUp.SetMemberListPopUp(box);
    }

    /// <summary>A companion was tapped.</summary>
    internal void TapListButton(int member)
    {
        if (IsBusy || Box is not { } box)
            return;
        SelectCharaID = member;
        var level = User.GetItemLevel(member);
        Figure.ShowMember(member, Rules.GetNPCWeapon(member, level), Rules.GetNPCSkillLevel(member, level));
        MemberPlusConfirmationDialog.SetMemberPlusConfirmationDialo(member, box.Id);
    }

    /// <summary>The question was answered with yes.</summary>
    internal void Open() => StartRoutine(StartMemberPlusEffect());

    /// <summary>The question was answered with no: the box is looked at again.</summary>
    internal void Stay() => ShowBox();

    /// <summary>Told by the reveal.</summary>
    public void FinNewGetEffect()
    {
        reveal = null;
        Unseen.Forget();
        ShowBoxes();
        if (User.GetTutorialsList(TutorialsType2.MemberUpgrade) && TrainingPrice.CanRise(SelectCharaID))
            MemberUpGradeConfirmationDialog.Offer(SelectCharaID);
    }

    /// <summary>The companion goes on to the rope.</summary>
    internal void Train()
    {
        Run.Handover.TrainAfterGift(SelectCharaID);
        Leave();
    }

    protected override void GoBack()
    {
        if (Array.Find(Windows, window => window.isShowMove) is { } open)
        {
            open.Object.Send(nameof(QorMemberListPopUp.TapCancelButton));
            return;
        }
        if (chosen < 0)
            Leave();
        else
            ShowBoxes();
    }

    void Choose(int place)
    {
        if (IsBusy)
            return;
        chosen = place;
        BoxPage.SetActive(false);
        MemberPage.SetActive(true);
        ChangeScreenRotation(QorSceneManager.Instance.ScreenAcpect);
        ShowBox();
        MemberListMove.SetMemberList(Box!);
        Rest();
    }

    /// <summary>As many as there are now, and none of them chosen.</summary>
    void ShowBoxes()
    {
        (boxes, chosen) = (GiftBox.AllOwned(), -1);
        MemberPage.SetActive(false);
        BoxPage.SetActive(true);
        ChangeScreenRotation(QorSceneManager.Instance.ScreenAcpect);
        ItemIconListMove.Show(boxes.Count);
        ShowBox();
        Rest();
    }

    void ShowBox()
    {
        if ((Box ?? boxes.FirstOrDefault()) is { } box)
            Figure.TryOn(box.Id);
    }

    IEnumerator StartMemberPlusEffect()
    {
        // Both selves of a companion have the same plus, which is kept with the first.
        var member = Rules.GetBaseJobID(SelectCharaID);
        Unseen.Expect();
        var answer = Ask(done => QorNetWorkAPI.Instance.MemberPlusOne(Box!.Id, member, done));
        yield return answer;
        if (!answer.IsGranted)
        {
            // The server may know of fewer boxes.
            ShowBoxes();
            yield break;
        }
        reveal = PutInFront(NewGetPrefab)!.Get<QorNewItemGet>()!;
        reveal.SetFinishEventReceiver(Object, nameof(FinNewGetEffect));
        reveal.Init(member, useSkillPreview: false, autoDelete: true, blackMask: true, plusOneID: Box!.Id);
    }
}
