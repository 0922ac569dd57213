namespace Vantoria.Game.Ui.Rooms;

/// <summary>Other words on a button for a moment after the tap, where nothing else shows that it worked.</summary>
public class TappedWords : Component
{
    const float Seconds = 1.5f;

    public SceneObject Usual, Tapped;

    public void Tell()
    {
        Show(isTapped: true);
        CancelCalls();
        CallLater(nameof(Rest), Seconds);
    }

    protected override void DisableStep() => Rest();

    void Rest() => Show(isTapped: false);

    void Show(bool isTapped)
    {
        Usual.SetActive(!isTapped);
        Tapped.SetActive(isTapped);
    }
}
