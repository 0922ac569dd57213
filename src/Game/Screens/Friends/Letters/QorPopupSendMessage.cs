using System.Collections;

namespace Vantoria.Game.Screens.Friends.Letters;

/// <summary>A sheet on which the player writes to a friend, or answers a letter.</summary>
public class QorPopupSendMessage : RoomWindow
{
    const int RefusedText = 20000019, SentText = 20000020;

    /// <summary>Letters of most other scripts than the Latin one count twice.</summary>
    const int Longest = 320, Widest = 2;

    public RoomScreen Screen;
    public Label FriendName, Length;
    public TextInput Message;

    string friendCode = "";

    /// <summary>Length of a text on the sheet; characters outside ASCII are wider.</summary>
    internal static int LengthOf(string text)
    {
        var length = 0;
        foreach (var letter in text)
            length += letter < 0x80 ? 1 : Widest;
        return length;
    }

    public void SetSendMessage(string UserName, string friendCD)
    {
        if (!Open())
            return;
        // A letter that was left by mistake is still there.
        if (friendCode != friendCD)
            Message.Text = "";
        (FriendName.Text, friendCode) = (UserName, friendCD);
        ShowLength(Message.Text);
    }

    public void TapOkButton()
    {
        if (!CanTap || Screen.IsBusy)
            return;
        Message.Selected = false;
        var text = Message.Text.Trim();
        if (LengthOf(text) is < 1 or > Longest)
            RoomScreen.Say(RefusedText);
        else
            StartRoutine(Post(text));
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Message.Changed.Add(ShowLength);
    }

    protected override void Opened() => Message.Selected = true;

    void ShowLength(string text)
    {
        var length = LengthOf(text);
        Length.Text = $"{length}/{Longest}";
        Length.Color = length > Longest ? RoomColors.Worse : FriendName.Color;
    }

    /// <summary>After an error the text is kept.</summary>
    IEnumerator Post(string text)
    {
        var answer = Screen.Ask(done => QorNetWorkAPI.Instance.PostFriendMessage(text, friendCode, done));
        yield return answer;
        if (!answer.IsGranted)
            yield break;
        friendCode = "";
        Close();
        RoomScreen.Say(SentText);
    }
}
