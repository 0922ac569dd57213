using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>
/// The list from which the player takes a helper into the battle: the recommended one, none, or one of the other players. Its rows
/// stay from visit to visit until the server sends other helpers.
/// </summary>
public partial class QorSelectBacker : Component
{
    public MapBase sManager;

    public Template FriendBasePrefab, NPCFriendBasePrefab, EmptyFriendBasePrefab;

    /// <summary>The rows hang here.</summary>
    public SceneObject Offset;

    /// <summary>Takes the touches beside the rows.</summary>
    public BoxCollider DragArea;

    /// <summary>Keeps the rows between their ends.</summary>
    public DraggablePanel DraggablePanel;

    public Panel MainPanel, LabelPanel;
    public Label StageLabel;

    /// <summary>Below the name of a ship: what it is. Nothing else tells that before the helpers.</summary>
    public Label ShipLabel;

    public StageCountDown? CountDown;

    internal readonly List<QorFriendBase> ScrList = [];
    internal QorNPCFriendBase? NPCFriendBase;

    QorEmptyFriendBase? EmptyFriendBase;

    /// <summary>Row of the helper who awakens on this stage; 0 for none.</summary>
    int helpID;

    /// <summary>The weapon with which that helper comes.</summary>
    int spWeaponId;

    /// <summary>Design units by which the name makes room for the line below it.</summary>
    const float Lift = 9;

    const int ShipText = 2095891, RunawayText = 2095892, StrongroomText = 2095893;

    static bool IsUpright => QorSceneManager.IsUpright;

    bool IsDressOrder => SortType < 2;

    protected override void CreationStep()
    {
        SortType = User.SortHelperType;
        DisabledSelectBacker();
    }

    public void EnabledSelectBacker()
    {
        if (drawDressFilter)
            return;
        Object.SetActive(true);
        DragArea.Enabled = MainPanel.Enabled = LabelPanel.Enabled = true;
        Offset.SetActive(true);
        foreach (var row in ScrList)
            row.EnabledFriendBase();
        UpdateParamPanelChangeState();
        ShowFilterButton();
    }

    public void DisabledSelectBacker()
    {
        // The map may begin anew while it is open.
        if (drawDressFilter)
            dressFilterPopup.Alive()?.Drop();
        DragArea.Enabled = MainPanel.Enabled = LabelPanel.Enabled = false;
        Offset.SetActive(false);
        Object.SetActive(false);
    }

    /// <summary>Makes the list anew when other helpers have come.</summary>
    public void ResetList(bool isDestroy)
    {
        if (Run.ResetHelperList || isDestroy)
        {
            foreach (var row in ScrList)
                Destroy(row.Object);
            ScrList.Clear();
            RemoveRecommended();
            Destroy(EmptyFriendBase.Alive()?.Object);
            EmptyFriendBase = null;
        }
        Run.ResetHelperList = false;
        DraggablePanel.ResetPosition();
    }

    public void SetFriend()
    {
        if (Run.SelectStageID <= 0 || !Tables.ContainsId("stagedatas", Run.SelectStageID))
            return;
        helpID = GetMhsid();
        StopRoutine(nameof(CreateFriendList));
        StartRoutine(nameof(CreateFriendList));
    }

    /// <summary>The player comes back from the party.</summary>
    public void StartBaseMove()
    {
        DragArea.Enabled = true;
        DraggablePanel.Enabled = !CheckTutorial();
        foreach (var row in Rows())
        {
            row.SetAttribute();
            row.SecondInit();
            row.ChangeDispType(IsDressOrder);
        }
    }

    public void StopBaseMove()
    {
        DragArea.Enabled = false;
        DraggablePanel.Speed = Vector2.Zero;
    }

    public void ChangeScreenRotation()
    {
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        if (ScrList.Count == 0)
            return;
        // A list that was scrolled begins with the same helper.
        var top = MainPanel.ClipRange.Y + MainPanel.ClipRange.W / 2;
        var first = top < 0 ? ScrList.Find(row => row.Transform.LocalPosition.Y < top) : null;
        var place = first.Alive()?.Transform.LocalPosition.Y;
        SetPos();
        if (place is { } before)
            DraggablePanel.Move(new(0, before - first!.Transform.LocalPosition.Y));
    }

    /// <summary>A row was tapped.</summary>
    public void TapFriendButton()
    {
        if (IsInFront())
            sManager.ChooseHelper();
    }

    public void TapNpcFriendResetButton()
    {
        if (IsInFront())
            sManager.AskHelperAgain();
    }

    /// <summary>False in the minutes before the recommended helper has rested: paying to skip the wait would be a waste then.</summary>
    public static bool CheckNPCFriendResetTime()
    {
        const int hourText = 4000316, windowText = 4000317;
        var window = Tables.GetText(windowText) is var text && int.TryParse(text, out var minutes) ? minutes : 0;
        var now = Rules.GetOffsetNowClientTime();
        int.TryParse(Tables.GetText(hourText), out var hour);
        var passed = (int)(now.AddMinutes(window) - now.Date.AddHours(hour)).TotalMinutes;
        return passed < 1 || passed >= window;
    }

    bool IsInFront() => sManager.InFront == STAGE_PHASE.SELECT_BACKER;

    /// <summary>A new player sees only helpers.</summary>
    bool CheckTutorial() =>
        sManager is QorStageSelectManager { sTutorialManager: { IsTutorial: true, TutorialsType: < TutorialsType2.MemberUpgrade } };

    IEnumerable<QorFriendBase> Rows() => NPCFriendBase == null ? ScrList : ScrList.Append(NPCFriendBase.FriendBase);

    void NameStage()
    {
        var isRunaway = Run.IsChaseTreasureShipBattle();
        var isShip = isRunaway || sManager is QorStageSelectManager { IsTreasureShipStage: true };
        StageLabel.Text = Rules.StageName(Run.SelectStageID);
        StageLabel.Transform.LocalPosition = StageLabel.Transform.LocalPosition with { Y = isShip ? Lift : 0 };
        ShipLabel.Text = !isShip ? "" : Tables.GetText(isRunaway ? RunawayText
            : Run.SelectBattleType == BattleType.ExTreasureShip ? StrongroomText : ShipText);
    }

    IEnumerator CreateFriendList()
    {
        NameStage();
        var isTutorial = CheckTutorial();
        RemoveRecommended();
        if (!isTutorial)
        {
            AddRecommended();
            if (EmptyFriendBase == null)
                EmptyFriendBase = Row(EmptyFriendBasePrefab).Get<QorEmptyFriendBase>()!;
            (EmptyFriendBase.SelectBacker, EmptyFriendBase.FunctionName) = (this, nameof(TapFriendButton));
        }
        if (ScrList.Count == 0)
            yield return AddHelpers();
        else
            foreach (var row in ScrList)
            {
                row.SetAttribute();
                row.SecondInit();
            }
        foreach (var row in Rows())
            row.ShowStrength();
        UpdateParamPanelChangeState();
        SetPos();
        DraggablePanel.Enabled = !isTutorial;
        SortButton.SetActive(!isTutorial);
        ShowFilterButton();
        CountDown.Alive()?.Show(Run.SelectStageID);
    }

    IEnumerator AddHelpers()
    {
        var isSlow = QorQualityManager.Instance.Alive()?.CheckLowPerformance() == true;
        foreach (var helper in Run.HelperList?.Tables() ?? [])
        {
            var row = Row(FriendBasePrefab).Get<QorFriendBase>()!;
            (row.SelectBacker, row.FunctionName) = (this, nameof(TapFriendButton));
            row.SetMyData(helper);
            row.EnabledSet();
            ScrList.Add(row);
            if (isSlow)
                yield return Wait.Seconds(0.01f);
        }
        SortList();
    }

    SceneObject Row(Template template) => Instantiate(template, Offset.Transform)!;
}
