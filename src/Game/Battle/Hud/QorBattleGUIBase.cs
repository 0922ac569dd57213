namespace Vantoria.Game.Battle.Hud;

/// <summary>A window of the battle: turns with the screen and tells the battle which button was pressed.</summary>
public class QorBattleGUIBase : TweenedWindow
{
    // Panels that are drawn.
    public Panel[]? myPanels;
    public Camera[]? myCameras;
    public Widget[]? myWidgets;
    public Table[]? myTables;
    public DraggablePanel[]? myDraggablePanels;
    public QorRangeSpecification[]? myRangeSpecifications;

    /// <summary>The part belongs to the way in which the screen is held; otherwise nothing of it is seen or touched.</summary>
    bool isDisp = true;

    protected override Camera? WindowCamera => QorSceneManager.Instance.Alive()?.UICamera.Alive() ?? Camera.Main;

    protected override void CreationStep()
    {
        isDisp = true;
        base.CreationStep();
    }

    public override void editorSetup()
    {
        base.editorSetup();
        myPanels = [.. GetAllBelow<Panel>(inactive: true)];
        myCameras = [.. GetAllBelow<Camera>(inactive: true)];
        myWidgets = [.. GetAllBelow<Widget>(inactive: true)];
        myTables = [.. GetAllBelow<Table>(inactive: true)];
        myDraggablePanels = [.. GetAllBelow<DraggablePanel>(inactive: true)];
        myRangeSpecifications = [.. GetAllBelow<QorRangeSpecification>(inactive: true)];
    }

    public virtual void SetActive(bool sw) => setActive(sw);

    public virtual void ChangeScreenRotation(ScreenRotation sr)
    {
        if (targetScreenRotation != ScreenRotation.All)
            changeDisp(sr == targetScreenRotation);
    }

    public override void setButtonEnabled(bool sw) => base.setButtonEnabled(sw && isDisp);

    public override void setActive(bool sw)
    {
        var seen = sw && isDisp;
        Enable(myPanels, seen);
        Enable(myCameras, seen);
        Enable(myWidgets, seen);
        Enable(myTables, seen);
        Enable(myDraggablePanels, seen);
        Enable(myRangeSpecifications, seen);
        activeFlag = sw;
    }

    public void changeDisp(bool sw)
    {
        isDisp = sw;
        setActive(activeFlag);
        setButtonEnabled(enabledButton);
    }

    /// <summary>The one way in which a button of the window tells the battle that it was pressed.</summary>
    public void pushButton(BattleMenu id, int data)
    {
        if (TakePress())
            QorBattleManager.Instance.Alive()?.NortifyMenuButton(id, data);
    }

    static void Enable(Component[]? parts, bool on)
    {
        foreach (var part in parts ?? [])
            part.Alive()?.Enabled = on;
    }
}
