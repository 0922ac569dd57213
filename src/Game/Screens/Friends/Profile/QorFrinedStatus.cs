using System.Collections;

namespace Vantoria.Game.Screens.Friends.Profile;

/// <summary>
/// Another player before the mirrors of the dressing loft. The caller passes the friend code, and destroys the object when it has closed.
/// </summary>
public class QorFrinedStatus : Component
{
    const int TitleText = 2003014;

    /// <summary>All that is seen. It comes in the dark.</summary>
    public SceneObject Body;

    public QorRankingFriendStatusScene StatusScene;
    public QorBackButton BackButton;
    public RoomEntrance Entrance;

    /// <summary>The mask is dark already, and the caller fades it out again.</summary>
    internal bool NotEndFadeIn;

    /// <summary>The profile waits for the server, opens or closes.</summary>
    internal bool SceneMove;

    SceneObject? parent;
    string callMethod = "";

    static QorFadeSingleton Fades => QorFadeSingleton.Instance;

    /// <param name="_method">Message sent to the parent after closing, or when the player was not found.</param>
    public void StartDrawFriendStatus(int friendCd, SceneObject _parent, string _method, Vector3 _pos)
    {
        (parent, callMethod, SceneMove) = (_parent, _method, true);
        (Transform.LocalPosition, Transform.LocalScale) = (_pos, Vector3.One);
        QorNetWorkAPI.Instance.GetRankingUserStatusData(friendCd, answer =>
        {
            if (this == null)
                return;
            if (answer != ErrorCode.s_OK || Run.tempUserStatusData is not { isValid: true } status)
            {
                // The next player who is looked at was not asked for his princess.
                Run.FriendStatusDrawPrincessStatus = false;
                TellParent();
                return;
            }
            status.friendCd = friendCd;
            StartRoutine(Open(status));
        });
    }

    /// <summary>The button, or the device's back key.</summary>
    public void TapBackButton()
    {
        // A skill hears the key, too.
        if (SceneMove || StatusScene.Skill.IsAtWork || QorPopUpManager.Instance.CheckDrawPopUp())
            return;
        RoomScreen.PlayBackSound();
        SceneMove = true;
        StartRoutine(Close());
    }

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += TapBackButton;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= TapBackButton;

    internal IEnumerator Open(UserStatusData status)
    {
        if (!NotEndFadeIn)
            yield return Fades.WaitBlackOut(Run.FadeTime);
        Body.SetActive(true);
        foreach (var corner in Body.GetAllBelow<Anchor>(inactive: true))
        {
            corner.UiCamera = QorSceneManager.Instance.UICamera;
            corner.Apply();
        }
        Body.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        BackButton.SetTitleLabel(TitleText);
        StatusScene.Skill.Screen = Body.Transform;
        StatusScene.SetUserStatusData(status);
        Entrance.Open();
        Fades.FadeIn(Run.FadeTime);
        yield return Wait.Seconds(Run.FadeTime);
        SceneMove = false;
    }

    IEnumerator Close()
    {
        Entrance.Close();
        yield return Fades.WaitBlackOut(Run.FadeTime);
        Body.SetActive(false);
        if (!NotEndFadeIn)
            Fades.FadeIn(Run.FadeTime);
        TellParent();
    }

    void TellParent() => parent.Alive()?.Send(callMethod);
}
