namespace Vantoria.Game.Ui.Frame;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorHelpButton
{
    public void SetHelpButton(int id, TutorialCallBack? closed, TutorialCallBack? tapped, Vector3 position)
    {
        SetHelpID(id);
        SetCloseCallBack(closed);
        SetTapCallBack(tapped);
        SetPos(position);
    }
}
