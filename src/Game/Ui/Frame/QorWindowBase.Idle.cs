namespace Vantoria.Game.Ui.Frame;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorWindowBase
{
    public void SetStartPosition(Vector3 pos) => tPosition.Alive()?.From = pos;

    public void SetEndPosition(Vector3 pos) => tPosition.Alive()?.To = pos;

    public void SetStartRotation(Vector3 rot) => tRotation.Alive()?.From = rot;

    public void SetEndPRotation(Vector3 rot) => tRotation.Alive()?.To = rot;
}
