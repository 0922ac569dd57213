using System.Collections;

namespace Vantoria.Game.Screens.Friends.Profile;

/// <summary>The player's own card, over the map: name, equipment, and the friend codes.</summary>
public class QorProfileScene : RoomScreen
{
    public QorProfileMyStatus MyStatus;
    public RoomFigure Figure;

    /// <summary>Windows of other networks.</summary>
    public ProfileLinks Links;

    /// <summary>The windows of the card hear the back key themselves.</summary>
    internal override bool IsBusy => base.IsBusy || MyStatus.HasWindow;

    /// <summary>Also told by the windows that change a name or a title.</summary>
    public void SetMyData()
    {
        MyStatus.InitFlag = false;
        MyStatus.SetMyData();
    }

    protected override IEnumerator Prepare()
    {
        Links.Clear();
        SetMyData();
        Figure.ShowPlayer(User.GetJobID(), User.GetWeaponItemId());
        yield break;
    }

    protected override void GoBack()
    {
        if (Links.IsOpen)
            Links.TapBackButton();
        else
            Leave();
    }
}
