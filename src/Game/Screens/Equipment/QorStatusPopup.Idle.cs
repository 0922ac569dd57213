namespace Vantoria.Game.Screens.Equipment;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorStatusPopup
{
    public bool isShowing() => showing;

    /// <summary>Receives the closing of the window.</summary>
    public void SetResponse(SceneObject? _target, string _function) => (target, function) = (_target, _function);
}
