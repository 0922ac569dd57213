using System.Globalization;
using Vantoria.Game.Screens.Friends.Profile;

namespace Vantoria.Game.Screens.Friends;

/// <summary>The player's own card: name, title and strength, and the codes with which friends find him and his record moves.</summary>
public class QorProfileMyStatus : Component
{
    const int OnlyHereText = 2095206;

    public Label PlayerName, Honor, Level, Atk, HP, labelFriendCode, labelFriendPassCode;

    public QorBattleRouletteIcon Icon;
    public WornInTurn Worn;

    /// <summary>What the codes are good for.</summary>
    public Label Advice;

    /// <summary>Distance by which the card moves up for the buttons below it.</summary>
    public float NetworkRoom = 44;

    /// <summary>The pass code, and the button that asks for it.</summary>
    public SceneObject textFriendPassCode, buttonFriendPassCode;

    /// <summary>The windows for the title and for a new name, and where they open.</summary>
    public SceneObject? HornorTemplate, NameChangeTemplate, WindowParent;

    /// <summary>The page that holds the card; hears of a new title or name.</summary>
    public SceneObject endCallObject;

    /// <summary>Buttons of other networks, below the card; hidden when the player uses none.</summary>
    public NetworkButtons Networks;
    public SceneObject? WithoutNetworks;
    public ProfileLinks Links;

    /// <summary>The card is filled.</summary>
    internal bool InitFlag;

    /// <summary>A title or a name is being chosen. One window at a time.</summary>
    internal bool HasWindow => WindowParent != null && WindowParent.GetBelow<ProfileWindow>() != null;

    /// <summary>In the format that players exchange.</summary>
    public static string ShownFriendCode => Written(User.GetFriendCode());

    /// <inheritdoc cref="ShownFriendCode"/>
    internal static string Written(int friendCode) =>
        int.Parse(Rules.ShuffleFriendCode(friendCode.ToString(CultureInfo.InvariantCulture)), CultureInfo.InvariantCulture)
            .ToString("#,##0", CultureInfo.InvariantCulture);

    public void SetMyData()
    {
        if (InitFlag)
            return;
        InitFlag = true;
        PlayerName.Text = User.getUserName();
        Honor.Text = User.GetTitleName();
        Icon.SetIconJob(User.GetJobID(), isNpc: false);
        Icon.SetLevel(User.GetLevel());
        Worn.Show();
        Level.Text = User.GetLevel().ToString(CultureInfo.InvariantCulture);
        Atk.Text = Rules.PutACommaInNumbers(User.GetAtk());
        HP.Text = Rules.PutACommaInNumbers(User.GetHp());
        if (QorNetWorkVariable.Instance.IsOwnServer)
            Advice.Text = Tables.GetText(OnlyHereText);
        ShowNetworks();
        InitTakeover();
    }

    public void ResetData()
    {
        if (InitFlag)
            InitTakeover();
        else
            SetMyData();
    }

    void InitTakeover()
    {
        labelFriendCode.Text = ShownFriendCode;
        ShowPassCode("");
    }

    public void TapFriendCodeCopy() => Device.Clipboard = labelFriendCode.Text.Replace(",", "");

    /// <summary>The pass code is asked for, and seen, only when the player wants it.</summary>
    public void TapTakeoverView() => QorNetWorkVariable.Instance.TakeoverView(answer =>
    {
        if (this != null && answer == ErrorCode.s_OK)
            ShowPassCode(User.GetFriendPassCode());
    });

    public void TapHornorButton()
    {
        if (Open<QorProfileHornor>(HornorTemplate) is { } titles)
            titles.endCallObject = endCallObject;
    }

    public void TapNameChangeButton()
    {
        if (Open<QorProfileNameChange>(NameChangeTemplate) is { } name)
            name.endCallObject = endCallObject;
    }

    public void TapTwitterButton() => Links.Open(twitter: true);

    public void TapFacebookButton() => Links.Open(twitter: false);

    T? Open<T>(SceneObject? template) where T : Component
    {
        if (template == null || WindowParent == null || HasWindow || endCallObject.Get<QorOtherProfile>() is { } page && !page.TryOpenWindow())
            return null;
        return Instantiate(template, WindowParent.Transform).At(0, 0).Get<T>();
    }

    void ShowNetworks()
    {
        var any = Networks.Show(LinkedNetwork.Twitter.IsKnown, LinkedNetwork.FaceBook.IsKnown);
        Name(Networks.TwitterButton, LinkedNetwork.Twitter);
        Name(Networks.FacebookButton, LinkedNetwork.FaceBook);
        WithoutNetworks.Alive()?.SetActive(!any);
        Transform.LocalPosition = Transform.LocalPosition with { Y = any ? NetworkRoom : 0 };

        static void Name(SceneObject button, LinkedNetwork network) =>
            button.GetBelow<Label>(inactive: true)!.Text = Tables.GetText(network.IsLinked ? network.InviteText : network.NameText);
    }

    void ShowPassCode(string code)
    {
        labelFriendPassCode.Text = code;
        textFriendPassCode.SetActive(code != "");
        buttonFriendPassCode.SetActive(code == "");
    }
}
