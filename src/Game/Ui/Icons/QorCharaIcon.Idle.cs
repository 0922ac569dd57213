namespace Vantoria.Game.Ui.Icons;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorCharaIcon
{
    public void SetPress(SceneObject? target, string function) => (PressTarget, functionNamePress) = (target, function);
}
