using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

/// <summary>
/// The window with the ranks of a stage, in tiers of five: ordinary, technical, ultimate. It shows what the player has done and found in
/// them; a tap on a rank goes on towards its battle.
/// </summary>
public partial class QorRankListController : Component
{
    /// <summary>Ranks before the technical and the ultimate tier.</summary>
    internal const int TecnicalStart = 5, UltimateStart = 10;

    const int ShowBonusText = 2002164, HideBonusText = 2002165;

    static readonly Vector3 shown = new(0, 0, -1000), hidden = new(-5000, 0, -1000);

    /// <summary>Of the content, by the way in which the screen is held.</summary>
    const float SidewaysSize = 0.9f, UprightSize = 1.1f;

    /// <summary>The upright list is as large as this height allows; on a lower screen it shrinks.</summary>
    const float UprightHeight = 1091;

    public QorStageSelectManager sManager;

    public Label? StageName;

    /// <summary>By rank.</summary>
    public QorLevelBase[] LevelBase = [];

    /// <summary>By tier.</summary>
    public QorDropItemListWithStageButton[] DropItemListWithStageButton = [];

    /// <summary>Dims the list behind the list of drops.</summary>
    public QorMaskAnimation ma;

    public Panel Panel;
    public DragContents[] DragObject = [];
    public Label PCBButtonLabel;

    // By rank: the reward for all its missions, and the marks over it.
    public SceneObject[] IconRoot = [];
    public Sprite[] Clear = [];
    public Sprite[] NonItem = [];

    /// <summary>Cuts the tiers that are scrolled.</summary>
    public Panel OffsetPanel;

    public DraggablePanel DraggablePanel;

    /// <summary>Rating of the stage's best score.</summary>
    public Sprite ScoreS;

    public SceneObject Offset;

    /// <summary>A tap beside the window closes it.</summary>
    public BoxCollider DragArea;

    public BoxCollider PCBButtonCollider;

    /// <summary>Keep taps from the map.</summary>
    public BoxCollider[] HitBolck = [];

    /// <summary>The card of a stage with one tier, the same with a line of bonuses, and the card of a stage with more tiers.</summary>
    public SceneObject[] Papers = [];

    /// <summary>Carries the window; a small card stands lower.</summary>
    public SceneObject? Place;

    /// <summary>Position of each card, for the wide and the upright aspect.</summary>
    public float[] PaperPlaces = [], PaperPlacesUpright = [];

    public SceneObject AchivementButton;

    public StageCountDown? CountDown;
    public SceneObject DamageTrialPanel;
    public Label DamageTrialLabel;

    public Vector3 DefaultOffsetPos = new(0, 30, 0), HeightOffsetPos = new(0, 100, 0);

    /// <summary>Seconds; a longer press drags.</summary>
    public float JudgeTapSecond = 0.5f;

    public string[] RankSpriteName = ["ic_rankS_small", "ic_rankA_small", "ic_rankB_small", "ic_rankC_small"];

    readonly List<QorItemIcon> ItemIconScript = [];

    /// <summary>1 while the bonuses are shown.</summary>
    int paramtype;

    float TapStartTime = -1;

    StageTiers tiers;

    /// <summary>The stage has one tier.</summary>
    bool isLow;

    public enum STAGE_TYPE
    {
        NORMAL = 0,
        TECNICAL = 1,
        ULTIMATE = 2,
        MAX = 3,
    }

    static bool IsTutorialOver => User.KnowsTheWay;

    /// <summary>A new player has found nothing yet to count, and only the rank can be tapped.</summary>
    bool IsLesson => sManager.sTutorialManager.Alive() is { IsTutorial: true };

    int Stage => sManager.SelectStageID;

    bool IsUpright => sManager.GUIType != 0;

    protected override void CreationStep()
    {
        foreach (var root in IconRoot)
        {
            if (QorIconPoolManager.Instance.Alive()?.CreateItemIcon(
                id: 0, anime: false, newicon: false, level: 0, have: -1, use: -1, point: false, root.Transform) is not { } icon)
                continue;
            (icon.Transform.LocalPosition, icon.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
            var script = icon.Get<QorItemIcon>()!;
            script.StartInit = false;
            ItemIconScript.Add(script);
        }
        DisabledRankList();
    }

    public void EnabledRankList()
    {
        Object.SetActive(true);
        SetControls(true);
        OffsetPanel.Transform.LocalPosition = Vector3.Zero;
        FitScreen();
        CountDown.Alive()?.Show(Stage);
        AchivementButton.SetActive(IsTutorialOver && sManager.AchievementWithStageList != null
            && QorQuestAchievementManager.Instance.AchievementWithOneStageIDList.ContainsKey(Stage));
        StartRoutine(WaitInitRankList());
    }

    /// <summary>Fills the window for the selected stage.</summary>
    public void UpdateRankList(StageTiers of)
    {
        tiers = of;
        if (!IsTutorialOver)
            DraggablePanel.Enabled = false;
        StageName.Alive()?.Text = Rules.StageName(Stage);
        var limits = QorStageAdjuster.Instance;
        ShowTitle(0, true);
        ShowTitle(1, tiers.HasTechnical && !limits.isRankLimited(Stage, TecnicalStart));
        ShowTitle(2, tiers.HasUltimate && !limits.isRankLimited(Stage, UltimateStart));

        var ranks = Math.Min((tiers.Highest + 1) * TecnicalStart, limits.getLimitRank(Stage));
        for (var i = 0; i < LevelBase.Length; i++)
        {
            LevelBase[i].EraseBase();
            LevelBase[i].Object.SetActive(i < ranks);
            if (i < ranks)
                LevelBase[i].UpdateBase(Stage, i, tiers);
        }
        isLow = ranks <= TecnicalStart;
        foreach (var drag in DragObject)
            drag.Enabled = !isLow;

        PCBButtonCollider.Object.SetActive(!IsLesson && !Run.IsDamageTrialStage());
        UpdatePerfectClearBonus(ranks);
        var score = (int)Rules.GetUltimateScoreRank(Stage, User.GetStageClearData(Stage)?.HighScore ?? 0);
        ScoreS.Enabled = score < RankSpriteName.Length;
        if (ScoreS.Enabled)
            ScoreS.SpriteName = RankSpriteName[score];

        SetRankListPosition();
        FitScreen();
        InitOffsetPos();
        CreateEventBuffIcon();
        UpdateDropItemPercent();
        UpdateTargetItemIcon();
        StandRanks();
    }

    public void ChangeScreenRotation()
    {
        if (!Object.ActiveSelf)
            return;
        FitScreen();
        StandTiers();
        StandFound();
        InitOffsetPos();
        StandRanks();
    }

    public void DisabledRankList()
    {
        RecycleEventBuffIcon();
        paramtype = 0;
        SetControls(false);
        Panel.Transform.LocalPosition = hidden;
        ScoreS.Enabled = false;
        foreach (var level in LevelBase)
            level.EraseBase();
        foreach (var icon in ItemIconScript)
            icon.Object.SetActive(false);
        for (var tier = 0; tier < TitleObj.Length; tier++)
            ShowTitle(tier, false);
        DraggablePanel.DisableSpring();
        Object.SetActive(false);
    }

    /// <summary>The next rank after the one just played opens before the player's eyes.</summary>
    public void OpenLevelBaseStart()
    {
        var next = Run.SelectStageLV;
        if (next >= LevelBase.Length)
            return;
        DraggablePanel.Enabled = false;
        UpdateButtonCollider(false);
        sManager.StagePhase = sManager.PopUpPhase = STAGE_PHASE.OPEN_STAGE;
        InitOffsetPos();
        LevelBase[next].StartOpenEffect(Stage, next, true);
    }

    public void UpdateButtonCollider(bool state)
    {
        DragArea.Enabled = state;
        foreach (var block in HitBolck)
            block.Enabled = state;
        foreach (var level in LevelBase)
            level.UpdateButtonCollider(state);
    }

    public void FinOpenLevelBase() => DraggablePanel.Enabled = true;

    public void RecycleItemIcon()
    {
        foreach (var icon in ItemIconScript)
            QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(icon.Object, true);
        ItemIconScript.Clear();
    }

    public void TapPCBButton()
    {
        paramtype = 1 - paramtype;
        for (var i = 0; i < ItemIconScript.Count; i++)
        {
            var icon = ItemIconScript[i];
            var show = paramtype == 1 && LevelBase[i].Object.ActiveSelf;
            icon.Object.SetActive(show);
            icon.iconSprite.Enabled = show;
            icon.levelLabel.Alive()?.Enabled = show && !LevelBase[i].MissionClear;
            Clear[i].Enabled = show && LevelBase[i].MissionClear;
        }
        PCBButtonLabel.Text = Tables.GetText(paramtype == 1 ? HideBonusText : ShowBonusText);
    }

    public void PressDragArea() => TapStartTime = Time.SteadyNow;

    public void ClickDragArea()
    {
        var isTap = TapStartTime >= 0 && Time.SteadyNow - TapStartTime <= JudgeTapSecond;
        TapStartTime = -1;
        if (!isTap)
            return;
        QorSoundManager2.Instance.PlayPresetSe(ButtonSounds.No, 1, 1);
        sManager.sMenuController.TapBackButton(TapBackButtonType.MASK_AREA);
    }

    public void TapAchievementButton()
    {
        if (!QorDropItemListWithStageButton.IsFree(sManager, STAGE_PHASE.RANK_LIST) || !TakeTap())
            return;
        (sManager.AchievementWithStageButtonPos, sManager.AchievementWithStageID) = (Vector3.Zero, Stage);
        if (sManager.AchievementWithStageList.Alive() is { } list)
            (list.isSubjugationSTage, list.isRankList, list.OldPhase) = (false, true, sManager.OldPhase);
        sManager.sController.ChangeStagePhase(STAGE_PHASE.ACHIEVEMENT_WITH_STAGE, STAGE_PHASE.ACHIEVEMENT_WITH_STAGE);
    }

    public void TapDropItemListWithStageButton(int id)
    {
        if (!TakeTap())
            return;
        Run.RankWorldMapDropItemIDList = TempWorldMapDropItemIDList.GetValueOrDefault(id) ?? [];
        (sManager.DropItemWithStageButtonPos, sManager.DorpItemWithStageID) = (Vector3.Zero, id);
        sManager.DropItemWithStageList.Alive()?.OldPhase = sManager.OldPhase;
        sManager.sController.ChangeStagePhase(STAGE_PHASE.DROP_ITEM_WITH_STAGE_RANK, STAGE_PHASE.DROP_ITEM_WITH_STAGE_RANK);
    }

    void FitScreen()
    {
        var fit = IsUpright && UiRoot.Of(Transform) is { } root ? Math.Min(root.ManualHeight / UprightHeight, 1) : 1;
        var size = fit * (IsUpright ? UprightSize : SidewaysSize);
        (Offset.Transform.LocalPosition, Offset.Transform.LocalScale) = ((IsUpright ? HeightOffsetPos : DefaultOffsetPos) * fit, new(size, size, 1));
        var paper = !isLow ? 2 : buffRows > 0 ? 1 : 0;
        for (var i = 0; i < Papers.Length; i++)
            Papers[i].SetActive(i == paper);
        Place.Alive()?.Transform.LocalPosition = new(0, fit * (IsUpright ? PaperPlacesUpright : PaperPlaces).ElementAtOrDefault(paper), 0);
    }

    /// <summary>Accepts a tap that opens another window, for which the back key waits.</summary>
    bool TakeTap()
    {
        if (sManager.sMenuController.CheckWaitTap())
            return false;
        sManager.sMenuController.SetWaitTapBackKey();
        QorSoundManager2.Instance.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        return true;
    }

    void SetControls(bool on)
    {
        Panel.Enabled = OffsetPanel.Enabled = PCBButtonCollider.Enabled = DragArea.Enabled = on;
        foreach (var block in HitBolck)
            block.Enabled = on;
    }

    /// <summary>In its first frame the window is still being laid out.</summary>
    IEnumerator WaitInitRankList()
    {
        yield return Wait.FrameEnd;
        Panel.Transform.LocalPosition = shown;
    }

    /// <summary>Shows the reward for all missions of a rank.</summary>
    void UpdatePerfectClearBonus(int ranks)
    {
        for (var i = 0; i < ItemIconScript.Count; i++)
        {
            var icon = ItemIconScript[i];
            icon.bCollider.Alive()?.Enabled = false;
            icon.AllErase();
            NonItem[i].Enabled = i < ranks && Run.IsDamageTrialStage();
            if (i >= ranks)
                continue;
            icon.Init(Tables.GetIntFromLabel("perfectclearbonus", Stage, "clearbonus_rank" + (i + 1)), false, false, 0, -1, -1, false);
            icon.changeComit(false);
            icon.DisableZIcon();
            icon.DisableMaxSprite();
        }
        paramtype = 0;
        TapPCBButton();
    }
}
