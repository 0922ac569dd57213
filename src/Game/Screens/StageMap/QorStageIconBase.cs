namespace Vantoria.Game.Screens.StageMap;

/// <summary>Holds the areas of the world map with their stages.</summary>
public partial class QorStageIconBase : Component
{
    const int ClosedText = 2002456;

    /// <summary>Distance between neighbouring areas or event stages.</summary>
    internal const float Pitch = 1100;

    /// <summary>How high the areas stand above the middle of the strip.</summary>
    internal const float RowHeight = 90;

    public List<QorStageIcon> mStageIcon = [];

    /// <summary>Event stages hang here.</summary>
    public SceneObject EventBase;

    /// <summary>By area, from 0.</summary>
    public List<SceneObject> AreaTrans = [];

    public List<QorAreaIconController> AreaIconController = [];

    /// <summary>By area: play the effects of its opening.</summary>
    public List<QorSkillManager2?> SkillManager = [];

    /// <summary>Scraps fly from a stage that opens.</summary>
    public ParticleSystem? Burst;

    /// <summary>By area.</summary>
    public List<AreaMaterialEntry> AreaMatrrial = [];

    /// <summary>Animated objects of each area; inactive in a closed one.</summary>
    public List<SceneObject> AreaLife = [];

    public List<QorSearchPoint> SearchPoint = [];

    /// <summary>Would distract in the first tutorial.</summary>
    public List<SceneObject?> TutorialEraseObject = [];

    public Panel BasePanel;
    public Panel[] ChildPanel = [];

    // Stored without atlas and font, which the screen sets.
    public Sprite[] Sprites = [];
    public Label[] Labels = [];

    /// <summary>Seconds; a longer press drags.</summary>
    public float JudgeTapSecond = 0.5f;

    /// <summary>Grey of closed areas and of open ones.</summary>
    public float EraseColor = 0.11f, DrawColor = 0.59f;

    // By stage id as text.
    internal Dictionary<string, QorStageIcon> StageIconTable = [];
    internal Dictionary<string, QorStageIcon> EventStageIconTable = [];

    internal List<QorAreaIconController> EventAreaIconController = [];

    /// <summary>By the destination of the search.</summary>
    internal Dictionary<int, QorSearchPoint> SearchPointDic = [];

    MapBase sManager;

    /// <summary>-1 while nothing is pressed.</summary>
    float TapStartTime = -1;

    public List<QorStageIcon> StageIcon
    {
        get => mStageIcon;
        set => mStageIcon = value;
    }

    /// <summary>Materials of an area.</summary>
    public class AreaMaterialEntry
    {
        public List<Renderer> Matrrial = [];
    }

    public void Init()
    {
        StageIconTable = mStageIcon.ToDictionary(icon => icon.Name.Replace("StageIcon", ""));
        EventStageIconTable = [];
        EventAreaIconController.Clear();
        SearchPointDic.Clear();
        foreach (var point in SearchPoint)
            if (int.TryParse(point.Name.Replace("SearchPoint", ""), out var destination))
                SearchPointDic[destination] = point;
    }

    public void SetAtlasFont(MapBase manager)
    {
        sManager = manager;
        foreach (var sprite in Sprites)
            sprite.Atlas = manager.GUI16bit;
        foreach (var label in Labels)
            label.Font = manager.JpnFont;
    }

    public void SetAreaIconController()
    {
        sManager.AllAreaIconController.Clear();
        foreach (var area in AreaIconController)
        {
            sManager.AllAreaIconController[area.AreaNO] = area;
            area.SetUpMapleShipData(sManager);
        }
    }

    /// <summary>Opens and closes the stages as the player has reached them. The one that opens now stays closed until its effect.</summary>
    public void ShowProgress()
    {
        for (var i = Run.MaxAreaNum; i < AreaTrans.Count; i++)
            AreaIconController.ElementAtOrDefault(i).Alive()?.DisableObject();
        foreach (var stage in User.GetAllStageClearData()!.Values)
        {
            if (!StageIconTable.TryGetValue(stage.StageID.ToString(), out var icon))
                continue;
            icon.Init(sManager);
            if (stage.Open && stage.StageID != Run.OpenStageID && stage.StageID / 100 <= Run.MaxAreaNum)
                icon.UpdateIcon();
            else
                icon.EraseIcon();
        }
        ChangeStageAreaColor();
    }

    /// <summary>An area that opens now stays grey until its effect.</summary>
    public void ChangeStageAreaColor()
    {
        var opening = Run.OpenStageType == QorDynamicStatusManager.OPEN_STAGE_TYPE.AREA ? Run.OpenStageID / 100 : 0;
        for (var area = 1; area <= Math.Min(Run.MaxAreaNum, AreaMatrrial.Count); area++)
            SetAreaColor(area, area != opening && Run.OpenAreaList.Contains(area) ? DrawColor : EraseColor);
    }

    internal void SetAreaColor(int area, float grey)
    {
        if ((uint)(area - 1) >= AreaMatrrial.Count)
            return;
        foreach (var renderer in AreaMatrrial[area - 1].Matrrial)
            renderer.Material.Alive()?.Color = new(grey, grey, grey);
        AreaLife.ElementAtOrDefault(area - 1)?.SetActive(grey > EraseColor);
    }

    public void UpdateAreaDrawState(bool state)
    {
        foreach (var thing in TutorialEraseObject)
            thing.Alive()?.SetActiveTree(state);
    }

    /// <summary>Off while another screen lies over the map.</summary>
    public void UpdateBasePanel(bool state)
    {
        BasePanel.Enabled = state;
        foreach (var panel in ChildPanel)
            panel.Enabled = state;
    }

    /// <summary>An ordinary stage, seen from the strip.</summary>
    internal Vector3 PlaceOf(int stage)
    {
        var icon = StageIconTable.GetValueOrDefault(stage.ToString()).Alive()?.Transform.LocalPosition ?? default;
        return (icon + AreaTrans[stage / 100 - 1].Transform.LocalPosition) with { Z = 0 };
    }

    public static Vector3 GetEventStageIconPosition(int index) => new(-Pitch * (index + 1), RowHeight, 0);

    public void PressScreen()
    {
        TapStartTime = Time.SteadyNow;
        sManager.Strip.PressScreen();
    }

    public void TapStageButton(SceneObject stage) => Release(stage, icon =>
    {
        if (StageIconTable.GetValueOrDefault(icon.Name.Replace("Button", "")).Alive() is not { OpenStage: false })
            sManager.ChooseStage(icon);
        else if (sManager.InFront == STAGE_PHASE.SELECT_STAGE)
            QorPopUpManager.Instance.Hint(ClosedText);
    });

    public void TapShip(SceneObject ship)
    {
        foreach (var (stage, id) in sManager.TreasureEventID)
            if (sManager.TreasureShipList.GetValueOrDefault(id).Alive()?.Object == ship)
            {
                Release(ship, _ => sManager.ChooseShip(stage));
                return;
            }
    }

    public void TapMapleShipButton(SceneObject ship)
    {
        if (sManager is QorStageSelectManager map)
            Release(ship, map.sBattle.TapMapleShipButton);
    }

    void Release(SceneObject icon, Action<SceneObject> tap)
    {
        QorStageIcon.Release(sManager, icon, TapStartTime, JudgeTapSecond, tap);
        TapStartTime = -1;
    }
}
