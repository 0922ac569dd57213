using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>The last look at the party before a battle: the stage, the deck that will fight, and the chosen helper.</summary>
public partial class QorPartyVerification : Component
{
    const string Stages = "stagedatas", FixedDecks = "mst_fixed_deck_stage_datas";

    const int Members = 4;

    const int DropBuffText = 2002077, CoinBuffText = 2002076, TicketsText = 2007005, NoTicketText = 2007006;

    public MapBase sManager;

    public Label StageLabel, WaveNumLabel, WaveNumTitle;

    /// <summary>By mission of the chosen rank.</summary>
    public Sprite[] MissionStar = [];

    public string DoneStar = "ic_star02_b", OpenStar = "ic_star02_a";

    /// <summary>Temporary bonuses of the stage; shown in turn with the party's strength.</summary>
    public Label BuffLabel;

    public Panel[] ParamPanel = [];
    public Panel[] MainPanel = [];
    public BoxCollider[] bCollider = [];

    /// <summary>Over the start button of a party that may not enter the stage.</summary>
    public Sprite BanKakuseiButtonSPrite;

    public SceneObject NaviTicketRoot;
    public Label NaviTicketLabel;
    public CheckBox NaviCheckBox;
    public BoxCollider NavigationTicketCollider;

    /// <summary>Tells that the aiming line costs a ticket here, until the player has chosen it once.</summary>
    public SceneObject? NaviHint;

    /// <summary>Bonus from friends on some stages, and on planets.</summary>
    public QorFriendBoostInfo FriendBoostInfo;

    public SceneObject FriendBoostInfoRoot;
    public QorFriendBonusInfo FriendBonusInfo;

    /// <summary>Arrows to the neighbouring decks.</summary>
    public SceneObject[] Arrow = [];

    public QorHelpButton? DressHelpButton;

    /// <summary>Explains why the stage costs a ticket.</summary>
    public SceneObject? _gobjKaiTokuBtn;

    /// <summary>Leads to where the party is changed.</summary>
    public SceneObject? ChangeButton;

    public StageCountDown? CountDown;

    /// <summary>The deck on screen, from 0, and how many there are.</summary>
    internal int NowIndex, MaxIndex = 1;

    internal bool isMoveList, isStageStartBan, MoveToAtherScene;

    /// <summary>The next party check begins with the navigation ticket unticked.</summary>
    internal bool InitNaviticketStatus = true;

    /// <summary>The chosen helper, as the server described them.</summary>
    JsonTable FriendData = [];

    /// <summary>The buff takes turns with the figures.</summary>
    bool UpdatePanel;

    int type;
    float shownFor;

    /// <summary>Where the player goes once the server knows the deck.</summary>
    public enum MOVE_TYPE
    {
        PARTY = 0,
        EQUIP_PLAYER = 1,
        EQUIP_PRINCESS = 2,
    }

    static bool IsTutorialOver => User.KnowsTheWay;

    bool IsInFront => sManager.InFront == STAGE_PHASE.PARTY_INFO;

    /// <summary>The finger points into the battle: whoever went to a room would come back to the map, and choose stage and helper anew.</summary>
    bool IsLesson => sManager is QorStageSelectManager { sTutorialManager: { IsTutorial: true } };

    protected override void CreationStep()
    {
        BanKakuseiButtonSPrite.Enabled = false;
        DisabledPartyVerification();
    }

    protected override void FrameStep()
    {
        if (!UpdatePanel || !IsInFront)
            return;
        shownFor += Time.Frame;
        if (shownFor < Run.BattleInfoChangeWaitTime)
            return;
        shownFor = 0;
        ShowPanel(1 - type);
    }

    public void DisabledPartyVerification()
    {
        SetControls(false);
        Object.SetActive(false);
    }

    public void EnabledPartyVerification()
    {
        Object.SetActive(true);
        SetControls(true);
    }

    public void SetPartyData(JsonTable? friend)
    {
        if (friend == null)
            return;
        Run.SelectFixedDeckStage = Tables.ContainsId(FixedDecks, Run.SelectStageID);
        (FriendData, MaxIndex) = (friend, Run.OpenDeckNum);
        FriendBonusInfo.Init(Run.SelectStageID, null);
        LetGo();
        if (InitNaviticketStatus)
            // The ticket also rings a bell: only who ticks the box for this battle gives it away.
            NaviCheckBox.IsChecked = false;
        InfoUpdate();
        UpdatePartyData();
        UpdateNPCInfo();
        UpdateHelperInfo();
        CheckBattleStartButtonBanSpriteState();
        foreach (var arrow in Arrow)
            arrow.SetActive(IsTutorialOver && MaxIndex > 1);
        EnableHelpButton(IsTutorialOver);
        CountDown.Alive()?.Show(Run.SelectStageID);
        UpdateFriendBoost();
        _gobjKaiTokuBtn.Alive()?.SetActive(sManager.EventStageisSecond);
        // Where the stage lends them all, nobody whom the player could choose would fight.
        ChangeButton.Alive()?.SetActive(!IsLesson && QorStageSelectMenuController.CanOpen("Party")
            && !Array.TrueForAll(FixedSPrite, given => given.Enabled));
    }

    /// <summary>Another screen may have changed the party.</summary>
    public void ReSetPartyData()
    {
        if (Run.CgangeSelectDeck)
            NowIndex = Run.SelectDeck - 1;
        Run.CgangeSelectDeck = false;
        MaxIndex = Run.OpenDeckNum;
        UpdatePartyData();
        UpdateNPCInfo();
        UpdateFriendBoost();
        CharaIcon[5].RestartPercentLabelFlashing();
        ShowTicketRow();
        CheckBattleStartButtonBanSpriteState();
    }

    /// <summary>Some stages don't allow certain members.</summary>
    public void CheckBattleStartButtonBanSpriteState()
    {
        isStageStartBan = Rules.IsRefused(LeaderJob) || Enumerable.Range(0, Members).Any(place => Rules.IsRefused(MemberAt(place, out _)));
        BanKakuseiButtonSPrite.Enabled = isStageStartBan;
    }

    void UpdateFriendBoost()
    {
        var isBoosted = QorFriendBoostInfo.IsBoosted(Run.SelectStageID);
        FriendBoostInfoRoot.SetActive(isBoosted);
        if (isBoosted)
            FriendBoostInfo.SetFriendBoostInfo(Run.SelectStageID);
    }

    public void EnableHelpButton(bool enable) => DressHelpButton.Alive()?.Object.SetActive(enable);

    public void UpdateButtonState(bool enable, float wait)
    {
        foreach (var area in bCollider)
            area.Enabled = enable;
        StartRoutine(ShowIcons());

        IEnumerator ShowIcons()
        {
            yield return Wait.Seconds(wait);
            foreach (var icon in CharaIcon)
                icon.SeticonRenderer(enable);
        }
    }

    public void ResetPanel() => ShowPanel(0);

    public QorDeckInfo GetSelectDeck() => User.GetDeckInfo(NowIndex);

    public void TapUseNavigationButton()
    {
        if (!IsTutorialOver || !IsInFront)
            return;
        SlotMark.AimingLine.Value = 1;
        UpdateNavigationTicketButton(NaviCheckBox.IsChecked);
    }

    /// <summary>The label tells how many tickets will be left, and without any where to find them.</summary>
    void UpdateNavigationTicketButton(bool isChecked)
    {
        Run.UseNavigationTicket = isChecked;
        NaviTicketLabel.Text = Tables.GetText(User.NavigatingTicketNum > 0 ? TicketsText : NoTicketText)
            .Replace("%d", $"{User.NavigatingTicketNum - (isChecked ? 1 : 0):N0}");
        // It would cover the bonus from friends.
        NaviHint.Alive()?.SetActive(User.NavigatingTicketNum > 0 && SlotMark.AimingLine.Value == 0 && !FriendBonusInfo.Root.ActiveSelf
            && !QorFriendBoostInfo.IsBoosted(Run.SelectStageID));
    }

    void InfoUpdate()
    {
        StageLabel.Text = WaveNumLabel.Text = BuffLabel.Text = "";
        foreach (var star in MissionStar)
            star.Enabled = false;
        var stage = Run.SelectStageID;
        if (!Tables.ContainsId(Stages, stage))
            return;
        StageLabel.Text = NameOf(stage);
        WaveNumLabel.Text = Tables.GetIntFromLabel(Stages, stage, "max_wave").ToString();
        ShowMissions(stage);
        ShowPanel(0);
        ShowBuff(stage);
        ShowTicketRow();
    }

    static string NameOf(int stage)
    {
        const int longNames = 10_000_000;
        var enemy = Run.Hunt.Enemy;
        if (enemy != 0)
            return Tables.GetText(Tables.GetIntFromLabel("mst_subjugation_enemys", enemy, "enemydata_text_id"))
                .Replace("%d", Run.Hunt.Level.ToString());
        var name = Tables.GetIntFromLabel(Stages, stage, "stage_name_id");
        return Tables.GetText(name + longNames) is { Length: > 0 } special ? special : Tables.GetText(name);
    }

    void ShowMissions(int stage)
    {
        if (Run.Hunt.IsOn || sManager.IsVisitorStage
            || Run.SelectStageEventType is EventStageType.FrontierStage or EventStageType.FrontierOneTime or EventStageType.DamageTrial
            || User.GetStageClearData(stage)?.Mission.ElementAtOrDefault(Run.SelectStageLV - 1) is not { } missions)
            return;
        for (var i = 0; i < Math.Min(MissionStar.Length, missions.Count); i++)
            (MissionStar[i].SpriteName, MissionStar[i].Enabled) = (missions[i] == 1 ? DoneStar : OpenStar, true);
    }

    void ShowBuff(int stage)
    {
        var map = sManager.StageIconBaseScript;
        var icons = Rules.IsEventStage(stage) ? map.EventStageIconTable : map.StageIconTable;
        var buff = !sManager.IsVisitorStage && icons.TryGetValue(stage.ToString(), out var icon) ? icon.BuffType : QorStageIcon.BUFF_TYPE.NONE;
        (shownFor, UpdatePanel) = (0, buff != QorStageIcon.BUFF_TYPE.NONE);
        if (UpdatePanel)
            BuffLabel.Text = buff == QorStageIcon.BUFF_TYPE.DROP
                ? Tables.GetText(DropBuffText)
                : Tables.GetText(CoinBuffText).Replace("%d", Tables.GetIntFromLabel("mst_buff_time", stage, "buff_a_val").ToString());
    }

    /// <summary>On the first ranks of the first area the way of a shot is shown for nothing.</summary>
    void ShowTicketRow()
    {
        var isFree = Run.SelectStageID / 100 == 1 && Run.SelectStageLV == 1;
        NaviTicketRoot.SetActive(!isFree);
        NavigationTicketCollider.Enabled = User.NavigatingTicketNum > 0;
        UpdateNavigationTicketButton(!isFree && NaviCheckBox.IsChecked);
    }

    void ShowPanel(int shown)
    {
        type = shown;
        for (var i = 0; i < ParamPanel.Length; i++)
            ParamPanel[i].Enabled = i == shown;
    }

    void SetControls(bool on)
    {
        foreach (var panel in MainPanel)
            panel.Enabled = on;
        foreach (var area in bCollider)
            area.Enabled = on;
        foreach (var icon in CharaIcon)
            icon.SeticonRenderer(on);
    }
}
