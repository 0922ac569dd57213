namespace Vantoria.Game.Screens.StageMap;

/// <summary>One stage on the world map.</summary>
public partial class QorStageIcon : Component
{
    public int StageID;

    /// <summary>Carries the picture.</summary>
    public SceneObject? ImageBase;

    public Label? StageNumber;
    public BoxCollider bCollider;

    /// <summary>The picture pops up when the stage opens.</summary>
    public ScaleTween ImageBaseScale;

    public SceneObject? EventModelBase;

    /// <summary>The party stands here, and the label of an event hangs here.</summary>
    public SceneObject? StandPoint;

    public Transform? ItemInfoTra, LimitRankingTrans, URLButtonTrans;
    public SceneObject? CoinDungeonEventMark;

    /// <summary>For the wide and the upright aspect.</summary>
    public SceneObject?[] Effect = new SceneObject?[2];

    public List<PlusStageEffect> PlusEffect = [];
    public QorAreaIconController? AreaIconController;

    /// <summary>Plays the effect of the stage's opening.</summary>
    public QorSkillManager2? SkillManager;

    // Event icons are stored without their atlas.
    public Sprite[] Sprite = [];
    public string[] SpriteName = [];
    public string AtlasName = "";

    /// <summary>Seconds; a longer press drags the map.</summary>
    public float JudgeTapSecond = 0.5f;

    internal MapBase sManager;
    internal bool OpenStage;

    /// <summary>Shows how long the stage stays; only some have it.</summary>
    internal SceneObject? Timilimit;

    internal BUFF_TYPE BuffType = BUFF_TYPE.NONE;

    SceneObject? BuffIconObject;

    /// <summary>-1 while nothing is pressed.</summary>
    float TapStartTime = -1;

    static readonly string[] buffTimes = ["buff_a_on", "buff_a_off", "buff_b_on", "buff_b_off"];

    public enum BUFF_TYPE
    {
        COIN = 0,
        DROP = 2,
        NONE = 99,
    }

    /// <summary>A further effect of an event.</summary>
    public class PlusStageEffect
    {
        public SceneObject?[] Effect = new SceneObject?[2];
    }

    bool IsEvent => Rules.IsEventStage(StageID);

    public void Init(MapBase manager) => sManager = manager;

    /// <summary>A closed stage in its place tells why it can't be entered.</summary>
    public void UpdateColliderState(bool state) => bCollider.Enabled = state && (OpenStage || Closed.Alive() != null);

    public void UpdateImageState(bool state)
    {
        ImageBase.Alive()?.Get<Sprite>()?.Enabled = state;
        StageNumber.Alive()?.Enabled = state;
        ShowState(state);
    }

    public void EraseIcon()
    {
        OpenStage = false;
        UpdateColliderState(true);
        UpdateImageState(false);
    }

    public void UpdateIcon()
    {
        OpenStage = true;
        UpdateImageState(true);
        UpdateColliderState(true);
        CheckStageBuff();
        UpdateEventEffect(true);
    }

    public void UpdateStageBuff(bool state) => BuffIconObject.Alive()?.SetActive(state);

    void DestroyStageBuff()
    {
        Destroy(BuffIconObject);
        BuffType = BUFF_TYPE.NONE;
    }

    public void ResetStageBuff()
    {
        DestroyStageBuff();
        CheckStageBuff();
    }

    /// <summary>For some hours the stage gives more coins, for some it drops more.</summary>
    void CheckStageBuff()
    {
        const string times = "mst_buff_time";
        if (!User.GetTutorialsList(TutorialsType2.FinishTutorial) || !Tables.ContainsId(times, StageID))
            return;

        var phase = (BUFF_TYPE)PhaseOf(Clock.Unix + Rules.Schedules.Ahead - Tables.GetIntFromLabel(times, StageID, "epoc_start_time"),
            Array.ConvertAll(buffTimes, column => Tables.GetIntFromLabel(times, StageID, column)));
        if (phase is not (BUFF_TYPE.COIN or BUFF_TYPE.DROP) || sManager.BuffIconPrefab == null)
            return;
        BuffType = phase;
        BuffIconObject = Instantiate(sManager.BuffIconPrefab);
        BuffIconObject.Get<QorBuffIcon>()?.SetBuffIcon(Transform, (int)phase, IsEvent);
    }

    /// <summary>Index of the running duration; -1 for none.</summary>
    internal static int PhaseOf(int passed, int[] durations)
    {
        int cycle = durations.Sum(), end = 0;
        if (cycle != 0)
            passed %= cycle;
        return Array.FindIndex(durations, duration => passed <= (end += duration));
    }

    void AllEfectErase()
    {
        foreach (var effect in Effect)
            effect.Alive()?.SetActive(false);
        foreach (var plus in PlusEffect)
            foreach (var effect in plus.Effect)
                effect.Alive()?.SetActive(false);
    }

    public void UpdateEventEffect(bool state)
    {
        if (!IsEvent)
            return;
        AllEfectErase();
        var aspect = QorSceneManager.IsUpright ? 1 : 0;
        if (!state || AreaIconController != null && !AreaIconController.DrawState)
            return;
        Effect[aspect].Alive()?.SetActive(true);
        foreach (var plus in PlusEffect)
            plus.Effect[aspect].Alive()?.SetActive(true);
    }

    public List<QorAvatar>? GetOnTreasureShip(int area) => sManager.TreasureShipArea.GetValueOrDefault(area);

    public void CheckCoinDungeonEventMark() => SetCoinDungeonEventMark(Run.PurchaseTimeLimitedStageFlag);

    public void SetCoinDungeonEventMark(bool state) => CoinDungeonEventMark.Alive()?.SetActive(state);

    public void SetUIAtlas(Atlas atlas)
    {
        for (var i = 0; i < Sprite.Length; i++)
            (Sprite[i].Atlas, Sprite[i].SpriteName) = (atlas, SpriteName[i]);
    }

    public void PressScreen()
    {
        TapStartTime = Time.SteadyNow;
        sManager.Strip.PressScreen();
    }

    public void TapEventStageButton(SceneObject stage) => Release(stage, sManager.ChooseEvent);

    /// <summary>Explains temporary isles.</summary>
    public void TapGuideButton() => sManager.ExplainEvents();

    public void TapCasinoStageButton(SceneObject stage)
    {
        if (sManager is QorStageSelectManager map)
            Release(stage, map.sBattle.TapCasinoStageButton);
    }

    void Release(SceneObject icon, Action<SceneObject> tap)
    {
        Release(sManager, icon, TapStartTime, JudgeTapSecond, tap);
        TapStartTime = -1;
    }

    /// <summary>A short press chooses the object; a long one was a drag of the map.</summary>
    internal static void Release(MapBase manager, SceneObject icon, float pressed, float longestTap, Action<SceneObject> tap)
    {
        if (pressed < 0)
            return;
        if (Time.SteadyNow - pressed <= longestTap && !UiInput.IsDrag)
        {
            QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.Yes, 1, 1);
            tap(icon);
            manager.Strip.ClearMoveStageIcon();
        }
        else
            manager.Strip.TapHitArea();
    }
}
