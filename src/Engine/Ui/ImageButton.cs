/*
 * Chooses a sprite name from the enabled, pressed and hovered state and gives it to Target;
 * property setters and pointer messages all end in ShowState, which decides.
 */
namespace Vantoria.Engine.Ui;

/// <summary>A button with a picture for each state.</summary>
public class ImageButton : Button
{
    public Sprite? Target;

    bool hovered, pressed;

    [field: Stored]
    public string NormalSprite { get; set { field = value; ShowState(); } } = "";

    [field: Stored]
    public string HoverSprite { get; set { field = value; ShowState(); } } = "";

    [field: Stored]
    public string PressedSprite { get; set { field = value; ShowState(); } } = "";

    /// <summary>Empty: the normal one in grey.</summary>
    [field: Stored]
    public string DisabledSprite { get; set { field = value; ShowState(); } } = "";

    internal override void Vanish()
    {
        hovered = pressed = false;
        ShowState();
    }

    /// <summary>
    /// With a disabled picture set, only Target escapes the grey, as its picture already shows the
    /// state.
    /// </summary>
    private protected override bool Greys(Sprite sprite) => DisabledSprite == "" || sprite != Target;

    private protected override void ShowState()
    {
        if (Target == null)
            return;
        // Pressed beats hovered: with PressedSprite empty, a held button shows NormalSprite, not
        // HoverSprite.
        var name = !IsEnabled ? DisabledSprite : pressed ? PressedSprite : hovered ? HoverSprite : NormalSprite;
        if (name == "")
            name = NormalSprite;
        // If NormalSprite is empty too, Target keeps its present sprite.
        if (name != "")
            Target.SpriteName = name;
    }

    void OnHover(bool over)
    {
        hovered = over;
        ShowState();
    }

    void OnPress(bool down)
    {
        pressed = down;
        ShowState();
    }
}
