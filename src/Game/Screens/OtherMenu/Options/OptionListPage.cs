namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>A list of buttons, some of which appear later in the game. Visible ones close the gaps.</summary>
public abstract class OptionListPage : QorOtherBase
{
    const int ScrolledFrom = 5, HiddenY = -5000;
    const float Top = 188, Step = 84;

    /// <summary>In the order of the list.</summary>
    public SceneObject[] Buttons = [];

    public DraggablePanel? DraggablePanel;
    public ScrollBar? ScrollBar;

    readonly List<SceneObject> ButtonList = [];

    public override void ProcessStart() => DraggablePanel.Alive()?.UpdateBars();

    void SetButtons()
    {
        ButtonList.Clear();
        for (var i = 0; i < Buttons.Length; i++)
        {
            var isShown = IsShown(i);
            Buttons[i].SetActive(isShown);
            if (isShown)
                ButtonList.Add(Buttons[i]);
            else
                Buttons[i].At(0, HiddenY);
        }
        for (var i = 0; i < ButtonList.Count; i++)
            ButtonList[i].At(0, PlaceOf(i, ButtonList.Count));
        var isLong = ButtonList.Count >= ScrolledFrom;
        DraggablePanel.Alive()?.Enabled = isLong;
        ScrollBar.Alive()?.Alpha = isLong ? 1 : 0;
    }

    protected override void EnableStep()
    {
        base.EnableStep();
        SetButtons();
    }

    protected virtual bool IsShown(int button) => true;

    /// <summary>Few buttons stand in the middle.</summary>
    static float PlaceOf(int button, int count) => count switch
    {
        2 => 90 - 180 * button,
        3 => 140 - 140 * button,
        _ => Top - Step * button,
    };
}
