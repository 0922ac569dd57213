namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>A page of the collection that only shows.</summary>
public class QorOtherCollection : QorOtherBase
{
    public override void TapBackButton()
    {
        if (!PopUps.CheckDrawPopUp())
            Reverse();
    }
}
