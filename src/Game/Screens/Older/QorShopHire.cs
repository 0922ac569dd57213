using System.Collections;

namespace Vantoria.Game.Screens.Older;

/// <summary>The older training: companions stand in a row, and each tap buys a level for the one in front.</summary>
public class QorShopHire : TrainingScreen
{
    const int Title = 2011000;

    /// <summary>Seconds for which the list must rest before a companion is loaded, so that passing ones are skipped.</summary>
    const float Passing = 0.2f;

    public QorBackButton BackButtonScr;
    public QorHireFrame HireFrame;

    /// <summary>Scrolls the list quickly.</summary>
    public Slider horizontalScrollBar;

    /// <summary>The place in the row, of how many.</summary>
    public Label Place;

    /// <summary>Shown with a companion to train, and the object shown otherwise.</summary>
    public SceneObject Card, Nobody;

    readonly OwnedMembers members = new();

    internal int NowIndex { get; private set; }

    internal List<QorNPCSortClass> NPCList => members.All;

    internal override Trainee Member => new(NPCList[NowIndex]);

    internal override bool CanLeaf => NPCList.Count > 1;

    private protected override TrainingFrame Frame => HireFrame;

    public void OnHorizontalBar(float value)
    {
        var place = (int)MathF.Round(value * (NPCList.Count - 1));
        if (!IsBusy && !HireFrame.HasWindow && place != NowIndex)
            Show(place, Passing);
    }

    internal override void Leaf(int by)
    {
        if (CanLeaf)
            Show((NowIndex + by + NPCList.Count) % NPCList.Count);
    }

    protected override IEnumerator Prepare()
    {
        // From his party the player comes for one of them, and goes back there.
        var (chosen, _, _) = Run.Handover.OpenTraining();
        BackButtonScr.SetTitleLabel(Title);
        Fill();
        if (NPCList.FindIndex(entry => Rules.GetBaseJobID(entry.JobID) == Rules.GetBaseJobID(chosen)) is > 0 and var place)
            Show(place);
        yield break;
    }

    protected override void Refresh()
    {
        // A screen that is being left keeps its list.
        if (!SceneMove)
            Fill();
    }

    protected override void GoBack()
    {
        if (raised.isShowMove)
            raised.TapOK();
        else if (!HireFrame.GoBack())
            StartRoutine(Close());
    }

    /// <summary>Sends the purchases to the server before the screen closes.</summary>
    IEnumerator Close()
    {
        if (Books.Send() is { } answer)
        {
            yield return answer;
            if (!answer.IsGranted)
            {
                Books.Forget();
                Fill();
                yield break;
            }
        }
        Leave();
    }

    /// <summary>All companions as stored on the server, in the order of their trades.</summary>
    void Fill()
    {
        members.Fill();
        NPCList.Sort((one, other) => one.Sort.CompareTo(other.Sort));
        Card.SetActive(NPCList.Count > 0);
        Nobody.SetActive(NPCList.Count == 0);
        horizontalScrollBar.Object.SetActive(CanLeaf);
        Gold.Text = $"{NowGold:N0}";
        if (NPCList.Count > 0)
            Show(Math.Min(NowIndex, NPCList.Count - 1));
    }

    /// <param name="waits">Seconds until he steps onto the rug.</param>
    void Show(int place, float waits = 0)
    {
        NowIndex = place;
        Place.Text = $"{place + 1}/{NPCList.Count}";
        horizontalScrollBar.Value = CanLeaf ? (float)place / (NPCList.Count - 1) : 0;
        CancelCalls(nameof(ShowFigure));
        CallLater(nameof(ShowFigure), waits);
        HireFrame.UpdateFrame(Member, isOther: true);
    }
}
