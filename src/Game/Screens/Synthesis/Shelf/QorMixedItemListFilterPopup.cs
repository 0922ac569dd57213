namespace Vantoria.Game.Screens.Synthesis.Shelf;

/// <summary>Asks which recipes are of interest. The others hang at the end of their pages.</summary>
public class QorMixedItemListFilterPopup : SlidingDialog
{
    /// <summary>From the one that leaves everything in its place to the strictest.</summary>
    static readonly RecipeFilter[] choices =
    [
        new(ShowsOwned: true, ShowsFull: true), new(ShowsOwned: true, ShowsFull: false), new(ShowsOwned: false, ShowsFull: false),
    ];

    /// <summary>In the order of the choices.</summary>
    public SceneObject[] Buttons = [];
    public Sprite[] Marks = [];

    Action? changed;

    internal void ShowPopup(Action changed)
    {
        if (!Open())
            return;
        this.changed = changed;
        ShowChoice();
    }

    public void TapChoice(SceneObject button)
    {
        if (!CanTap)
            return;
        choices[Array.IndexOf(Buttons, button)].Store();
        ShowChoice();
        changed?.Invoke();
        ClosePopup();
    }

    public void ClosePopup()
    {
        if (!isMoving && isShowMove)
            Close();
    }

    void ShowChoice()
    {
        // The map's count of recipes knows further ones.
        var chosen = Math.Max(Array.IndexOf(choices, RecipeFilter.Stored), 0);
        for (var i = 0; i < Marks.Length; i++)
            Marks[i].Enabled = i == chosen;
    }
}
