namespace Vantoria.Game.Screens.Equipment.Status;

/// <summary>A piece of music that can be chosen.</summary>
public class QorBGMListMenu : Component
{
    public Label BGMName;

    /// <summary>Marks the piece that is playing.</summary>
    public SceneObject Playing;

    /// <param name="_id">Text id of the piece; 0 when the accessory has fewer pieces.</param>
    internal void SetBGMName(int _id)
    {
        Object.SetActive(_id > 0);
        if (_id > 0)
            BGMName.Text = Tables.GetText(_id);
    }

    internal void UpdateMenuState(bool _state) => Playing.SetActive(_state);
}
