namespace Vantoria.Game.Screens.Friends.Letters;

/// <summary>The number of new letters on a tab.</summary>
public class QorInfoTab : Component
{
    public Label NewInfo;

    public void SetNewInfo(int num)
    {
        Object.SetActive(num > 0);
        NewInfo.Text = num > 0 ? $"{num}" : "";
    }
}
