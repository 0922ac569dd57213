namespace Vantoria.Game.Ui.Frame;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorUtilCollider
{
    public BoxCollider[] GetColliderList() => boxColliderList;

    /// <inheritdoc cref="UpdateColliderList"/>
    public void GetColliderMakeList() => UpdateColliderList();

    /// <summary>Makes room for a state of each button, all false.</summary>
    public void updateAllBoxColliderState() => boxColliderListState = new bool[boxColliderList.Length];

    // Buttons keep their own state: these two only exist because layouts and older code call them.
    public void updateBoxColliderState(int index, bool state) { }
}
