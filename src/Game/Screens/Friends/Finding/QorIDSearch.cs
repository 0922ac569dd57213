using System.Globalization;

namespace Vantoria.Game.Screens.Friends.Finding;

/// <summary>The nine digits of a friend's code on beads: typed, pasted, or picked from the beads below.</summary>
public class QorIDSearch : Component
{
    const int ShortText = 20000014, OwnText = 20000015;

    /// <summary>Invisible text field over the string of beads.</summary>
    public TextInput SearchID;

    /// <summary>One for each digit.</summary>
    public Label[] Beads = [];

    /// <summary>Below the digits that are still missing.</summary>
    public SceneObject[] Threads = [];

    /// <summary>The beads below, and the one that takes the last digit back: dark when there is no room, or nothing to take.</summary>
    public Button[] Digits = [];
    public Button Erase;

    /// <summary>Grey until the code is complete.</summary>
    public RestingButton SearchButton;

    public QorAddFriend AddFriend;

    public void SetIDSearch()
    {
        SearchID.Text = "";
        ShowBeads("");
    }

    /// <summary>Each bead is called as its digit.</summary>
    public void TapBead(SceneObject bead)
    {
        if (!AddFriend.IsBusy && SearchID.Text.Length < Beads.Length)
            Write(SearchID.Text + bead.Name);
    }

    public void TapErase()
    {
        if (!AddFriend.IsBusy && SearchID.Text != "")
            Write(SearchID.Text[..^1]);
    }

    public void TapSearchButton()
    {
        if (AddFriend.IsBusy)
            return;
        SearchID.Selected = false;
        if (SearchID.Text.Length != Beads.Length)
        {
            RoomScreen.Say(ShortText);
            return;
        }
        var code = int.Parse(Rules.DecodeFriendCode(SearchID.Text), CultureInfo.InvariantCulture);
        if (code == User.GetFriendCode())
            RoomScreen.Say(OwnText);
        else
            AddFriend.Search(code);
    }

    protected override void CreationStep() => SearchID.Changed.Add(ShowBeads);

    void Write(string digits)
    {
        SearchID.Text = digits;
        ShowBeads(digits);
    }

    void ShowBeads(string digits)
    {
        for (var i = 0; i < Beads.Length; i++)
        {
            var isThere = i < digits.Length;
            Beads[i].Text = isThere ? digits[i].ToString() : "";
            Beads[i].Transform.Parent!.Object.SetActive(isThere);
            Threads[i].SetActive(!isThere);
        }
        var isComplete = digits.Length == Beads.Length;
        foreach (var digit in Digits)
            digit.IsEnabled = !isComplete;
        Erase.IsEnabled = digits != "";
        SearchButton.Show(!isComplete);
    }
}
