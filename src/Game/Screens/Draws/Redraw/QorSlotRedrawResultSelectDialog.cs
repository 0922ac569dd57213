namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>The rolls of a redraw, each on a line of its own. The player takes one of them, or rings for another.</summary>
public class QorSlotRedrawResultSelectDialog : SlidingDialog
{
    internal SceneObject? messageObj;
    internal string messageName = "";
    internal int slotIdd;

    public int SlotId => slotIdd;

    /// <summary>Before the first roll of a redraw.</summary>
    public void Init() => throw new NotImplementedException();

    public void AddList(List<QorItemGetInfo> roll) => throw new NotImplementedException();

    /// <summary>Who hears when the player has decided.</summary>
    public void SetMessage(SceneObject obj, string message) => (messageObj, messageName) = (obj, message);

    /// <summary>Shows what was added, the newest roll first.</summary>
    public void Setup(int slotId) => throw new NotImplementedException();

    public void ShowDialog() => throw new NotImplementedException();

    /// <param name="isFinish">The player has decided; otherwise another roll follows.</param>
    public void CloseDialog(bool isFinish) => throw new NotImplementedException();
}
