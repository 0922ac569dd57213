namespace Vantoria.Game.Screens.StageSelect;

// First steps of the map's start: registers the device for messages, and resets a look whose items were sold.
public partial class QorStageSelectMiscellaneous
{
    internal static void SettleStartData()
    {
        EndGetStartGameDataFunc();
        CheckHavePlayerTransWeapon();
        CheckPrincessAppearance();
    }

    static void EndGetStartGameDataFunc()
    {
        if (User.getTerminalType() != TerminalType.Android || QorFCMManager.finishFcmInit)
            return;
        QorFCMManager.Initialize();
        QorFCMManager.OnTokenReceivedAction = QorStageSelectNetwork.PostDeviceToken;
        QorFCMManager.finishFcmInit = true;
    }

    void remoteRegistrationFailedEvent(string error) => QorLogManager.Instance?.Log("remoteRegistrationFailedEvent: " + error);

    public static void CheckHavePlayerTransWeapon() => Run.CheckHavePlayerTransWeapon();

    /// <summary>A look whose items were sold falls back to the worn equipment.</summary>
    static void CheckPrincessAppearance()
    {
        var goods = (User.GetPrincessAppearanceGoods(0), User.GetPrincessAppearanceGoods(1));
        if (User.GetItemInfo(User.PrincessAppearanceDress) != null && IsThere(goods.Item1) && IsThere(goods.Item2))
            return;
        ForgetPrincessAppearance();

        static bool IsThere(int id) => id == 0 || User.GetItemInfo(id) != null;
    }

    internal static void ForgetPrincessAppearance()
    {
        User.SetPrincessAppearanceDress(QorUserData.PlainDress);
        User.SetPrincessAppearanceGoods(0, 0);
        User.SetPrincessAppearanceGoods(1, 0);
        User.SetUsePrincessAppearance(false);
    }
}
