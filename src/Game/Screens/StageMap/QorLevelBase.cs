using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

/// <summary>One rank of a stage, to be chosen. Its object is named "LevelBase" and the rank: the start of the stage reads it from there.</summary>
public partial class QorLevelBase : Component
{
    const int AnyLevelText = 2002305, FirstWinText = 20000171, FirstWinOnIsleText = 20000172;

    // By tier.
    public string BaseName = "bt_stagepanel_grassland", BaseName6 = "bt_stagepanel_sky2", BaseName11 = "bt_stagepanel_red";

    public Sprite Base, Number, Rank;

    /// <summary>One for each mission.</summary>
    public Sprite[] Star = [];

    /// <summary>Where stars will be. The damage trial has none to win.</summary>
    public SceneObject? StarPlaces;

    /// <summary>Over a closed rank.</summary>
    public Sprite BaseMask;

    public Sprite New;
    public Label LevelLabel;

    /// <summary>Turns the rank over when it opens.</summary>
    public RotationTween tRotation;

    /// <summary>Pulses the mark of a new rank.</summary>
    public ScaleTween tScale;

    public MapBase sManager;
    public BoxCollider bCollider;

    /// <summary>Seconds; a longer press drags the list.</summary>
    public float JudgeTapSecond = 0.5f;

    /// <summary>Font size of the level: with four digits and with fewer.</summary>
    public float smallSize = 20, originsize = 24;

    internal bool MissionClear;

    bool openFlg;

    /// <summary>To be won before this one opens.</summary>
    int rankBefore;

    /// <summary>On all stages of the isle.</summary>
    bool isForIsle;

    /// <summary>-1 while nothing is pressed.</summary>
    float TapStartTime = -1;

    /// <param name="lv">The rank, from 0.</param>
    public void UpdateBase(int sID, int lv, StageTiers tiers)
    {
        var tier = lv / QorRankListController.TecnicalStart;
        MissionClear = false;
        Base.Enabled = true;
        if (!tiers.Has(tier))
        {
            EraseBase();
            return;
        }

        var stage = User.GetStageClearData(sID);
        openFlg = stage != null && lv < stage.OpenRank && tiers.IsOpen(tier);
        rankBefore = tiers.IsOpen(tier) ? lv : tier * QorRankListController.TecnicalStart;
        isForIsle = tier == 1 && !tiers.IsOpen(tier) && Run.SelectBattleType == BattleType.NormalBattle;
        bCollider.Enabled = true;
        Base.SpriteName = CheckBase(lv);
        Number.SpriteName = "img_stagenumber_" + (lv + 1);
        Number.Enabled = Rank.Enabled = true;
        BaseMask.Enabled = !openFlg;
        UpdateRecommendationLevel(sID, lv);

        var missions = openFlg ? stage!.Mission.ElementAtOrDefault(lv) : null;
        var done = 0;
        for (var i = 0; i < Star.Length; i++)
        {
            Star[i].Enabled = missions != null && i < missions.Count && missions[i] != 0;
            done += Star[i].Enabled ? 1 : 0;
        }
        MissionClear = done == Star.Length;
        StarPlaces.Alive()?.SetActive(!Run.IsDamageTrialStage());
        UpdateNewSprite(openFlg && done == 0 && !User.GetTapRankofTheStageList(sID, lv));
    }

    public void EraseBase()
    {
        Base.Enabled = Number.Enabled = Rank.Enabled = BaseMask.Enabled = LevelLabel.Enabled = bCollider.Enabled = false;
        foreach (var star in Star)
            star.Enabled = false;
        UpdateNewSprite(false);
    }

    string CheckBase(int lv) =>
        lv < QorRankListController.TecnicalStart ? BaseName : lv < QorRankListController.UltimateStart ? BaseName6 : BaseName11;

    void UpdateNewSprite(bool state) => New.Enabled = tScale.Enabled = state;

    /// <summary>The level of the stage's strongest enemy.</summary>
    void UpdateRecommendationLevel(int sID, int lv)
    {
        var boss = Tables.GetIntFromLabel("stagedatas", sID, "stage_boss_id");
        if (boss == 0)
        {
            LevelLabel.Text = Tables.GetText(AnyLevelText);
            LevelLabel.Enabled = true;
            return;
        }
        var column = "lv_rank" + (lv + 1);
        if (boss < 0 || !Tables.ContainsId("enemys", boss) || !Tables.ContainsKey("enemys", column))
            return;
        var level = Tables.GetIntFromLabel("enemys", boss, column);
        var size = level > 999 ? smallSize : originsize;
        LevelLabel.Transform.LocalScale = LevelLabel.Transform.LocalScale with { X = size, Y = size };
        LevelLabel.Text = "Lv " + level;
        LevelLabel.Enabled = true;
    }

    /// <summary>A closed rank tells what opens it.</summary>
    public void UpdateButtonCollider(bool state) => bCollider.Enabled = state && Base.Enabled;

    public void StartOpenEffect(int sID, int lv, bool isErase)
    {
        if (isErase)
            EraseBase();
        Base.Enabled = Number.Enabled = Rank.Enabled = LevelLabel.Enabled = true;
        openFlg = false;
        StartRoutine(WaitRotation(sID, lv));
    }

    public void TapLevelBaseList() => TapStartTime = Time.SteadyNow;

    public void TapStageStartButton(SceneObject level)
    {
        var isTap = TapStartTime >= 0 && Time.SteadyNow - TapStartTime <= JudgeTapSecond;
        TapStartTime = -1;
        if (!isTap)
            return;
        if (!openFlg)
        {
            TellBefore(rankBefore, isForIsle);
            return;
        }
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        sManager.ChooseRank(level);
    }

    internal static void TellBefore(int rank, bool isForIsle = false)
    {
        // The first lesson leads to the only open rank.
        if (!User.KnowsTheWay)
            return;
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);
        QorPopUpManager.Instance.Hint(isForIsle ? FirstWinOnIsleText : FirstWinText, rank);
    }

    IEnumerator WaitRotation(int stage, int lv)
    {
        const float step = 0.5f;
        yield return Wait.Seconds(step);
        tRotation.Play();
        QorSoundManager2.Instance.PlayAssetSe("P_SE01_008", 1, 2);
        yield return Wait.Seconds(step);

        Run.SelectBattleType = ChosenStage.TakeKind(stage);
        UpdateBase(stage, lv, sManager.TiersOf(stage));
        bCollider.Enabled = BaseMask.Enabled = false;
        tRotation.Play(false);
        yield return Wait.Seconds(step);

        bCollider.Enabled = true;
        sManager.RankOpened();
    }
}
