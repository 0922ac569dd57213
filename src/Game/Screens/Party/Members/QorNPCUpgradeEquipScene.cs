using System.Collections;

namespace Vantoria.Game.Screens.Party.Members;

/// <summary>The companions at home in the bunk room: one is chosen, trained for coins, or given another weapon.</summary>
public partial class QorNPCUpgradeEquipScene : TrainingScreen
{
    const int ListTitle = 2009005, ListHelp = 15, TrainingHelp = 16, WeaponHelp = 17;

    public QorBackButton BackButtonScr;
    public QorHelpButton HelpButton;

    /// <summary>Tells in the list that levels are cheaper today.</summary>
    public QorItemEquipUpgradeSupporterTicker SupporterTicker;

    /// <summary>Pages of the card; one of them is shown.</summary>
    public SceneObject ListPage, LVUPPage, EquipPage;

    public QorNPCUpgradeFrame UpgradeFrame;
    public QorNPCEquipChange NPCEquipChange;

    readonly OwnedMembers members = new();

    /// <summary>The player comes from a deck, for this companion alone, and goes back there.</summary>
    bool isForOne;

    /// <summary>Text with the reason why a companion can't take the new weapon that was made for him.</summary>
    int? refusal;

    /// <summary>Index in <see cref="SortNPCList"/>.</summary>
    int nowIndex;

    public enum SCENE_TYPE
    {
        LIST = 0,
        LVUP = 1,
        EQUIP = 2,
        BACK = 3,
    }

    internal SCENE_TYPE SceneType { get; private set; }

    internal List<QorNPCSortClass> SortNPCList => members.Shown;

    internal override Trainee Member => new(SortNPCList[nowIndex]);

    internal override bool CanLeaf => SortNPCList.Count > 1 && !isForOne;

    internal override bool IsBusy => base.IsBusy || Grown.IsShown || sort.Alive() != null;

    private protected override TrainingFrame Frame => UpgradeFrame;

    protected override IEnumerator Prepare()
    {
        var (chosen, hasNewWeapon, isParty) = Run.Handover.OpenTraining();
        isForOne = isParty && chosen != 0;
        GiftButton.SetActive(!isParty && QorSceneManager.Instance.CanShow(SCENE.MEMBER_PLUS_ONE));
        party = isParty ? Run.Handover.TempDeckInfo[Run.Handover.SelectOldDeck].NpcIDs : User.GetDeckInfo(Math.Max(Run.SelectDeck - 1, 0)).NpcIDs;
        FillList();
        // The filter may hide the companion for whom the player comes.
        if (chosen != 0 && GetListIndex(chosen) < 0)
            SortList(everybody: true);

        nowIndex = chosen == 0 ? -1 : GetListIndex(chosen);
        if (nowIndex < 0)
        {
            (nowIndex, isForOne) = (0, false);
            Show(SCENE_TYPE.LIST);
            yield break;
        }
        Show(SCENE_TYPE.LVUP);
        if (!hasNewWeapon)
            yield break;
        refusal = MayCarryOther(Member);
        if (refusal != null)
            yield break;
        Show(SCENE_TYPE.EQUIP);
        NPCEquipChange.ShowTaller();
    }

    protected override void Begin()
    {
        if (refusal is { } reason)
            Say(reason);
        else if (SceneType == SCENE_TYPE.LVUP)
            TeachTraining();
    }

    /// <summary>A companion of the list was tapped.</summary>
    internal void TapListButton(int job)
    {
        if (IsBusy || SceneType != SCENE_TYPE.LIST || GetListIndex(job) is not (>= 0 and var place))
            return;
        nowIndex = place;
        TurnTo(SCENE_TYPE.LVUP);
        TeachTraining();
    }

    internal override void Leaf(int by)
    {
        if (!CanLeaf)
            return;
        nowIndex = (nowIndex + by + SortNPCList.Count) % SortNPCList.Count;
        TurnTo(SCENE_TYPE.LVUP);
    }

    internal void TapEquipChangeButton()
    {
        if (MayCarryOther(Member) is { } refusal)
            Say(refusal);
        else
            TurnTo(SCENE_TYPE.EQUIP);
    }

    /// <summary>Text with the reason why a companion can't change his weapon; null when he can.</summary>
    internal int? MayCarryOther(Trainee member)
    {
        const int tooYoung = 20000081, keepsHis = 20000082;
        if (Rules.WeaponsFor(member.JobID) == default)
            return keepsHis;
        return member.FirstLevel < Run.NPCEquipChangeLevel ? tooYoung : null;
    }

    protected override void GoBack()
    {
        if (raised.isShowMove)
        {
            raised.TapOK();
            return;
        }
        switch (SceneType)
        {
            case SCENE_TYPE.LVUP when UpgradeFrame.GoBack():
                break;
            case SCENE_TYPE.LVUP when isForOne:
            case SCENE_TYPE.LIST:
                SceneType = SCENE_TYPE.BACK;
                StartRoutine(Close(Leave));
                break;
            case SCENE_TYPE.LVUP:
                StartRoutine(Close(() => TurnTo(SCENE_TYPE.LIST)));
                break;
            case SCENE_TYPE.EQUIP:
                StartRoutine(Close(ReturnFromWeapons));
                break;
        }
    }

    protected override void Refresh()
    {
        members.Renew();
        if (SceneType == SCENE_TYPE.LVUP && SortNPCList.Count > 0)
            UpgradeFrame.UpdateFrame(Member, isOther: false);
    }

    /// <summary>Purchases are sent to the server before the screen closes.</summary>
    IEnumerator Close(Action leave)
    {
        if (Books.Send() is { } answer)
        {
            yield return answer;
            if (!answer.IsGranted)
            {
                // Nothing is lost: it goes out again with the next step.
                isForOne = false;
                TurnTo(SCENE_TYPE.LIST);
                yield break;
            }
        }
        leave();
    }

    void ReturnFromWeapons()
    {
        if (growsTaller)
            StartRoutine(StartDrawTransEffect());
        else
            TurnTo(SCENE_TYPE.LVUP);
    }

    void TurnTo(SCENE_TYPE page)
    {
        Show(page);
        Rest();
    }

    void Show(SCENE_TYPE page)
    {
        SceneType = page;
        ListPage.SetActive(page == SCENE_TYPE.LIST);
        LVUPPage.SetActive(page == SCENE_TYPE.LVUP);
        EquipPage.SetActive(page == SCENE_TYPE.EQUIP);
        HelpButton.SetHelpID(page switch { SCENE_TYPE.LVUP => TrainingHelp, SCENE_TYPE.EQUIP => WeaponHelp, _ => ListHelp });
        BackButtonScr.SetTitleLabel(page == SCENE_TYPE.EQUIP ? Rules.GetJobCategoryTextID(Member.JobID) : ListTitle);
        Gold.Text = $"{NowGold:N0}";
        // Inactive parts didn't get the event when the device was turned.
        ChangeScreenRotation(QorSceneManager.Instance.ScreenAcpect);
        if (page == SCENE_TYPE.LIST)
        {
            SupporterTicker.SetupMemberUpGradeTicker();
            var last = SortNPCList.Count > 0 ? Member.Job : 0;
            SortList();
            nowIndex = Math.Max(GetListIndex(last), 0);
            ReCreateNPCList();
            // The player may have leafed on to somebody far away.
            List.Reveal(nowIndex);
        }
        else
            SupporterTicker.InitTicker();
        if (SortNPCList.Count == 0)
            return;
        ShowFigure();
        if (page == SCENE_TYPE.LVUP)
            UpgradeFrame.UpdateFrame(Member, isOther: true);
        else if (page == SCENE_TYPE.EQUIP)
            NPCEquipChange.UpdateNPCEquipChange(Member);
    }

    /// <summary>The first training is preceded by its explanation.</summary>
    static void TeachTraining()
    {
        if (SlotMark.TrainingHelp.Value == 1)
            return;
        QorPopUpManager.Instance.DrawHelp(TrainingHelp, () =>
        {
            SlotMark.TrainingHelp.Value = 1;
            Preferences.Save();
        });
    }
}
