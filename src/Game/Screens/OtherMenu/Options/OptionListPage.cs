namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>A list of buttons, some of which appear later in the game. Visible ones close the gaps.</summary>
public abstract class OptionListPage : QorOtherBase
{
    const int ScrolledFrom = 5, HiddenY = -5000;
    const float Top = 188, Step = 84;

    /// <summary>Height of the window on a lying screen.</summary>
    const float Lying = 470;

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
        var window = DraggablePanel.Alive()?.Get<Panel>()?.ClipRange ?? new(0, 0, 0, Lying);
        for (var i = 0; i < ButtonList.Count; i++)
            ButtonList[i].At(0, PlaceOf(i, ButtonList.Count, window));
        var isLong = ButtonList.Count >= ScrolledFrom;
        DraggablePanel.Alive()?.Enabled = isLong;
        ScrollBar.Alive()?.Alpha = isLong ? 1 : 0;
    }

    public override void LayoutSetting(SCREEN_ACPECT screenAcpect)
    {
        base.LayoutSetting(screenAcpect);
        SetButtons();
    }

    protected virtual bool IsShown(int button) => true;

    /// <summary>Few buttons stand in the middle, and further apart in a higher window.</summary>
    static float PlaceOf(int button, int count, Vector4 window) => count switch
    {
        2 => window.Y + (90 - 180 * button) * window.W / Lying,
        3 => window.Y + (140 - 140 * button) * window.W / Lying,
        _ => Top - Step * button,
    };
}
