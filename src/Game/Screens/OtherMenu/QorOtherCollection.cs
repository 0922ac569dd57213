namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>A page of the collection without functions. For template authors; no template uses it yet.</summary>
public class QorOtherCollection : QorOtherBase
{
    public override void TapBackButton()
    {
        if (!PopUps.CheckDrawPopUp())
            Reverse();
    }
}
