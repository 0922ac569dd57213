/*
 * Offers a friend request to the helper that Fill takes from Acquaintance; without one, Fill
 * returns false and sets nothing up. TapOkButton sends the request and holds isNowOk until End
 * clears it, so back, OK and status taps do nothing meanwhile. A granted request passes through a
 * dialog to FinishRequest, which reloads the helper list before End closes the notice.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks whether the helper of a won battle shall become a friend.</summary>
public class QorStageSelectAddFriend : MapNotice
{
    const int TitleText = 4000073, SentText = 20000045;

    /// <summary>The server's value for a request after a battle.</summary>
    const int AfterBattle = 2;

    const int HelpPage = 1005;

    public Label TitleLabel;

    /// <summary>Shows the player.</summary>
    public QorFriendBase Helper;

    /// <summary>The server is asked.</summary>
    bool isNowOk;

    bool IsBusy => isNowOk || IsMoving;

    public override void GoBack(TapBackButtonType type)
    {
        if (!IsBusy)
            Close();
    }

    protected override bool Fill()
    {
        TitleLabel.Text = Tables.GetText(TitleText);
        if (Acquaintance.Take() is not { } helper)
            return false;
        Run.IsLessonNext = true;
        Helper.SetMyData(helper);
        Helper.EnabledSet();
        InitPanel();
        // Any other map type fails this pattern, so the help page opens only on this map during
        // that one lesson.
        if (Map is QorStageSelectManager { sTutorialManager: { IsTutorial: true, TutorialsType: TutorialsType2.Battle1_3 } })
            QorPopUpManager.Instance.DrawHelp(HelpPage, () => { });
        return true;
    }

    public void InitPanel() => Helper.ChangeDispNoAnim(isDress: true);

    public void TapOkButton()
    {
        if (IsBusy)
            return;
        // Set before the request goes out, so that a second tap can't send another.
        isNowOk = true;
        QorNetWorkVariable.ForRoom(() => QorNetWorkManager.Instance.RequestFriendcd(Helper.FriendCode, AfterBattle, eCode =>
        {
            // Both must hold: s_OK with a RequestResult of 0 closes the notice without the dialog.
            if (eCode == ErrorCode.s_OK && Run.RequestResult == 1)
                QorPopUpManager.Instance.CreateDialog(DialogType.C_OK, _ => FinishRequest(), SentText, null);
            else
                End();
        }));
    }

    public void TapFriendStatus()
    {
        if (!IsBusy)
            Map.DrawFriendStatus(Helper.FriendCode);
    }

    void FinishRequest()
    {
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);
        QorPopUpManager.Instance.RemoveDialog();
        Map.startReGetHelperList();
        End();
    }

    void End()
    {
        isNowOk = false;
        Close();
    }
}
