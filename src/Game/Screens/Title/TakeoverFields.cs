using System.Globalization;

namespace Vantoria.Game.Screens.Title;

/// <summary>The two codes of a take-over while they are typed: invalid characters are removed from the fields.</summary>
public class TakeoverFields
{
    const int FriendCodeLength = 9, VectorLength = 8, OwnCodeText = 20000015;

    static readonly Color inactive = new(0.3f, 0.3f, 0.3f, 1);

    public TextInput inputLabelFriendCode, inputLabelFriendPassCode;
    public BoxCollider buttonBoxRun;
    public Label labelRun;
    public Sprite? backRun;

    string oldInputFriendCode = "", oldInputFriendPassCode = "";

    int FriendCode => int.Parse(Rules.DecodeFriendCode(QorOtherAPI.ExtractsStringOfNumber(oldInputFriendCode)), CultureInfo.InvariantCulture);

    /// <summary>Whether both codes are complete.</summary>
    public bool CheckRun() => oldInputFriendCode.Replace(",", "") is { Length: FriendCodeLength } code && QorOtherAPI.IsMatchNumber(code)
        && QorOtherAPI.IsMatchAlphanumeric(oldInputFriendPassCode);

    /// <summary>The player of the record itself would only lose what the device keeps for him, such as favourites and names of parties.</summary>
    internal bool RefuseOwn(int slot)
    {
        // A record that has moved away leaves its code in the slot.
        if (!User.IsAnableUserData(slot) || FriendCode != User.GetFriendCode(slot))
            return false;
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), OwnCodeText, null);
        return true;
    }

    internal void Check()
    {
        if (inputLabelFriendCode.Text != oldInputFriendCode)
            inputLabelFriendCode.Text = oldInputFriendCode = Grouped(inputLabelFriendCode.Text);
        if (inputLabelFriendPassCode.Text != oldInputFriendPassCode)
            inputLabelFriendPassCode.Text = oldInputFriendPassCode = QorOtherAPI.ExtractsStringOfAlphanumeric(Narrow(inputLabelFriendPassCode.Text));
        ShowRun(CheckRun());
    }

    internal void EndTyping() => inputLabelFriendCode.Selected = inputLabelFriendPassCode.Selected = false;

    internal void ShowRun(bool isReady)
    {
        if (buttonBoxRun.Enabled == isReady)
            return;
        buttonBoxRun.Enabled = isReady;
        ShowReady(labelRun, isReady);
        backRun.Alive()?.Object.GetAbove<ImageButton>()?.IsEnabled = isReady;
    }

    internal static void ShowReady(Label label, bool isReady)
    {
        label.Color = isReady ? Color.White : inactive;
        // Grey letters can only be read without their dark line.
        label.Effect = isReady ? TextEffect.Outline : TextEffect.None;
    }

    internal void Send(NetWorkCallBack callback)
    {
        var iv = QorOtherTripleDES.GenerateIV(VectorLength);
        QorNetWorkVariable.Instance.TakeoverRun(FriendCode, QorOtherTripleDES.TripleDesEncode(oldInputFriendPassCode, iv), iv, callback);
    }

    /// <summary>Japanese input methods write digits and letters as wide as the other signs.</summary>
    static string Narrow(string typed) => string.Concat(typed.Select(letter => letter is >= '！' and <= '～' ? (char)(letter - '！' + '!') : letter));

    internal static string Grouped(string typed)
    {
        var digits = QorOtherAPI.ExtractsStringOfNumber(Narrow(typed));
        return digits == "" ? "" : int.Parse(digits[..Math.Min(digits.Length, FriendCodeLength)], CultureInfo.InvariantCulture)
            .ToString("#,##0", CultureInfo.InvariantCulture);
    }
}
