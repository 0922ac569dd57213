namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>A page of the collection that only shows. For whoever builds templates; none uses it so far.</summary>
public class QorOtherCollection : QorOtherBase
{
    public override void TapBackButton()
    {
        if (!PopUps.CheckDrawPopUp())
            Reverse();
    }
}
