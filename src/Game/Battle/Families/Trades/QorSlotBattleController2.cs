namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Three reels in front of the stage. They only show results that were drawn before.</summary>
public partial class QorSlotBattleController2 : QorBattleController2
{
    const float UsualAspect = 5f / 3;

    /// <summary>
    /// Places before the battle's camera, on a screen that lies and on one that stands. Height and scale are shares of half of the picture's height:
    /// they stay as they are when the camera comes nearer.
    /// </summary>
    public Vector3 slotPosH, slotPosV;
    public float slotScaleH, slotScaleV;

    /// <summary>Degrees.</summary>
    public Vector3 slotBaseRot;

    /// <summary>Seconds until the reels stop by themselves, in the first and in the second spin.</summary>
    public float slotIdleWaitStopTime, slotIdleWaitStopTime2;

    /// <summary>Seconds from the last effect until the reels leave.</summary>
    public float slotOutWaitTime, slotOutWaitTime2;

    /// <summary>Seconds between two rewards that come out.</summary>
    public float slotLoopEffectTimeDelay;

    /// <summary>The part of the field into which things come, from the gambler: ahead and up.</summary>
    public Vector2 slotLoopEffectRandomRangeMin, slotLoopEffectRandomRangeMax;

    public ClipPlayer? slotBodyAnim;
    public string[] slotAnimNames = ["01_in", "02_idle", "03_out"];

    /// <summary>Root of the reels and their frame.</summary>
    public Transform? slotTargetObjTrans;

    public string[] slotBoneReelNodeName = ["Bone_reel1", "Bone_reel2", "Bone_reel3"];
    public Transform?[] slotReelNodeTrans = new Transform?[3];

    public int slotReelImageNum = 8;

    /// <summary>Positions on a reel of the signs for the results 1 to 8.</summary>
    public int[] slotTempReelImage = [5, 7, 0, 4, 6, 2, 3, 1];

    /// <summary>Degrees a second.</summary>
    public float slotReelRoolSpeed = 800, slotReelRoolSpeed2 = 800;

    /// <summary>Seconds from the stop of one reel to that of the next: slow, quick, and all at once.</summary>
    public float[] reelStopTimeW = [0, 1, 1], reelStopTimeQ = [0, 0.5f, 0.5f], reelStopTimeM = [0, 0, 0];

    /// <summary>Chances in percent that a spin stops quickly: one that wins, and one that doesn't.</summary>
    public int defaultDownOdds = 30, ohMyGodDownOdds = 20;

    SlotState slotState;
    SlotReelState slotReelState;
    GamblerSlotType slotStopType = GamblerSlotType.OH_MY_GOD, slotStopMiracleType = GamblerSlotType.OH_MY_GOD;
    bool slotStopMiracle, isSlotMiracleRunning;
    bool slotReelStopState, slotReelStopState2;
    float[] slotReelRotX = new float[3];
    int slotDropNum, slotLoopEffectNumCount;
    float slotLoopEffectTimeCount;
    QorGamblerPlayerBattleController2? gamblerPlayerBattleController;

    readonly SlotReelCont[] reels = [new(), new(), new()];
    float[] stopTimes = [];

    /// <summary>End of the present state, when it lasts for a fixed time.</summary>
    float until;

    /// <summary>The pause button is hidden on its behalf.</summary>
    bool hidesPause;

    public enum SlotState
    {
        _AWAKE = 0,
        _START = 1,
        _IN = 2,
        _IDLE = 3,
        _OUT = 4,
        _MAX = 5,
    }

    /// <summary>States with a 2 belong to the second spin.</summary>
    public enum SlotReelState
    {
        _SHUFFLE = 0,
        _ROOL = 1,
        _STOP = 2,
        _STOP_EFFECT = 3,
        _STOP_EFFECT_END = 4,
        _END = 5,
        _ROOL2 = 6,
        _STOP2 = 7,
        _STOP_EFFECT2 = 8,
        _STOP_EFFECT2_END = 9,
        _END2 = 10,
        _EXIT = 11,
    }

    /// <summary>
    /// Places in the list of event skills. The show of a result has the result's own number, and more of it in a second spin, on a standing screen
    /// and for each thing that comes out.
    /// </summary>
    public enum EventSkillIndex
    {
        NONE = 0,
        SecondSpin = 10,
        SE_REEL_LEFT_STOP = 20,
        SE_REEL_CENTER_STOP = 21,
        SE_REEL_RIGHT_STOP = 22,
        SE_REEL_KAKUHEN_STOP = 23,
        SE_REEL_ROOL_LOOP = 24,
        SE_REEL_ROOL_LOOP_KAKUHEN = 25,
        Upright = 30,
        Thing = 50,
        UprightThing = 60,
    }

    sealed class SlotReelCont
    {
        public GamblerSlotType stopImgType = GamblerSlotType.OH_MY_GOD;
        public bool stop;
        public float stopTimeCount;
    }

    /// <summary>The player may stop them now.</summary>
    public bool isSlotRunning() => slotState == SlotState._IDLE && slotReelState is SlotReelState._ROOL or SlotReelState._ROOL2;

    public void tapStop() => slotReelState = slotReelState switch
    {
        SlotReelState._ROOL => SlotReelState._STOP,
        SlotReelState._ROOL2 => SlotReelState._STOP2,
        var other => other,
    };

    /// <summary>The reels stand; asked by their sound.</summary>
    public bool isReelStopState(bool is_kakuhen) => is_kakuhen ? slotReelStopState2 : slotReelStopState;

    protected override void CreationStep()
    {
        base.CreationStep();
        // The reels can't be hit and have no turn.
        (myUnitType, nowMode) = (UnitType.Bullet, CharaMode.Bullet);
    }

    protected override void StartStep()
    {
        base.StartStep();
        // Nothing was drawn for it when its skill is only shown.
        if (GetParentBattleController() is not QorGamblerPlayerBattleController2 { waitForSkillFinish: true } gambler
            || Battle is not { } battle || battle.battleCameraScr.Alive()?.GetCamera() is not { } camera)
        {
            Destroy(Object);
            return;
        }
        if (gambler.GetSlotBattleController() is { } older)
            Destroy(older.Object);
        gamblerPlayerBattleController = gambler;
        if (gambler.slotSkillPreview)
            gambler.SetRandomResultForSkillPreview();
        var drawn = ResultOf(gambler);
        slotStopMiracle = gambler.isPrincessMiracle && !gambler.slotSkillPreview;
        (slotStopType, slotStopMiracleType) = slotStopMiracle ? (GamblerSlotType.PRINCESS_MIRACLE, drawn) : (drawn, GamblerSlotType.OH_MY_GOD);
        slotDropNum = gambler.SlotDropNum;
        gambler.SetSlotBattleController(this);
        battle.AddPauseButtonInvisibleCount();
        hidesPause = true;

        slotTargetObjTrans.Alive()?.Parent = camera.Transform;
        Place();
        Shuffle();
        // The clip may not start by itself.
        Play(SlotState._IN, 0);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (slotState == SlotState._AWAKE)
            return;
        // Its owner has left the battle, or the battle has ended.
        if (gamblerPlayerBattleController.Alive() == null)
        {
            Destroy(Object);
            return;
        }
        switch (slotState)
        {
            case SlotState._IN when !IsShown:
                until = Time.Now + slotIdleWaitStopTime;
                Play(SlotState._IDLE, 1);
                break;
            case SlotState._OUT when !IsShown:
                Destroy(Object);
                return;
        }
        TurnReels();
    }

    protected override void LateStep()
    {
        base.LateStep();
        if (slotState == SlotState._AWAKE)
            return;
        Place();
        // His name would lie on the reels, also that of one who has just landed.
        if (slotState != SlotState._OUT)
            gamblerPlayerBattleController.Alive()?.CloseHpPoint();
    }

    protected override void DestructionStep()
    {
        base.DestructionStep();
        Destroy(slotTargetObjTrans.Alive()?.Object);
        if (hidesPause)
            Battle?.DelPauseButtonInvisibleCount();
        if (gamblerPlayerBattleController.Alive() is not { } gambler || gambler.GetSlotBattleController() != this)
            return;
        gambler.ClearSlotBattleController();
        if (slotState != SlotState._OUT)
            gambler.waitForSkillFinish = false;
    }

    protected override void editorSetup()
    {
        base.editorSetup();
        if (slotBodyAnim == null)
            slotBodyAnim = Object.GetAllBelow<ClipPlayer>(inactive: true).FirstOrDefault();
        var nodes = Object.GetAllBelow<Transform>(inactive: true);
        slotReelNodeTrans = Array.ConvertAll(slotBoneReelNodeName, name => nodes.FirstOrDefault(node => node.Name == name));
    }

    /// <summary>Results without a show have no name.</summary>
    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.RemoveAll(string.IsNullOrEmpty);
    }

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    /// <summary>The picture of a preview lies, however the screen is held.</summary>
    static bool IsUpright => Battle?.battleCameraScr.Alive()?.GetCamera() is { Aspect: < 1 };

    /// <summary>The clip of the state still plays.</summary>
    bool IsShown => slotBodyAnim.Alive()?.IsPlaying(slotAnimNames[slotState - SlotState._IN]) == true;

    /// <summary>Results of the Terraces' reels begin at 501.</summary>
    static GamblerSlotType ResultOf(QorGamblerPlayerBattleController2 gambler) =>
        gambler.SlotResult % 500 is >= 1 and <= 8 and var result ? (GamblerSlotType)result : GamblerSlotType.OH_MY_GOD;

    void Play(SlotState state, int clip)
    {
        slotState = state;
        slotBodyAnim.Alive()?.Play(slotAnimNames[clip]);
    }

    void Place()
    {
        if (slotTargetObjTrans.Alive() is not { } root || Battle?.battleCameraScr.Alive()?.GetCamera() is not { } camera)
            return;
        var place = IsUpright ? slotPosV : slotPosH;
        root.LocalPosition = place with { Y = place.Y * camera.Size };
        root.LocalEuler = slotBaseRot;
        root.LocalScale = new((IsUpright ? slotScaleV : slotScaleH) * camera.Size * camera.Aspect / UsualAspect);
    }
}
