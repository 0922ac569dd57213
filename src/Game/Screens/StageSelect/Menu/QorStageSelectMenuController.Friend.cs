/*
 * Opens a friend's status over the map and takes it away again, both behind a dark screen.
 * DrawFriendStatus fades out, creates the status from its prefab and gives it the name of
 * EraseFriendStatus to call on closing. That method brings the map's own interface back, removes
 * the status and fades in. sManager.FriendStatus holds the open status, and it must be null again
 * before another can open.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Menu;

// A friend's status, seen over the map.
public partial class QorStageSelectMenuController
{
    /// <summary>Position in front of the map.</summary>
    static readonly Vector3 friendPlace = new(0, 0, -700);

    public void DrawFriendStatus() => DrawFriendStatus(Run.SelectFriendData.Int("friend_cd"));

    public void DrawFriendStatus(int cd)
    {
        if (sManager.FriendStatus == null && sManager.FriendStatusPrefab != null)
            StartRoutine(Open());

        IEnumerator Open()
        {
            // Kept and passed along twice, so the popup phase stays the same while the stage phase
            // changes. During SCENE_MOVE and ADD_SCENE the menu buttons and the back key are
            // ignored.
            var popup = sManager.PopUpPhase;
            Phases.ChangeStagePhase(STAGE_PHASE.SCENE_MOVE, popup);
            sManager.sMiscellaneous.StartSceneMoveFunc();
            // The wait is 0.2 seconds longer than the fade, so the interface is exchanged only in
            // the dark.
            yield return QorFadeSingleton.Instance.WaitBlackOut(Run.FadeTime + 0.2f);
            Phases.ChangeStagePhase(STAGE_PHASE.ADD_SCENE, popup);
            sManager.sMiscellaneous.EndSceneMoveFunc();
            sManager.sResumeController.CheckDisabledScene();
            sManager.FriendStatus = Instantiate(sManager.FriendStatusPrefab, sManager.Transform)!;
            sManager.FriendStatus.Transform.LocalScale = Vector3.One;
            var status = sManager.FriendStatus.Get<QorFrinedStatus>()!;
            status.StartDrawFriendStatus(cd, Object, nameof(EraseFriendStatus), friendPlace);
            status.NotEndFadeIn = true;
        }
    }

    /// <summary>Heard from the status when it closes.</summary>
    public void EraseFriendStatus()
    {
        StartRoutine(Close());

        IEnumerator Close()
        {
            // The rest must wait for this routine, so that the map's interface is back before the
            // status goes.
            yield return sManager.sMiscellaneous.StartRoutine(sManager.sMiscellaneous.ReStartUIFunc());
            if (sManager.AfterResume)
            {
                sManager.AfterResume = false;
                sManager.sResumeController.UpdateResumeScene();
            }
            else
                sManager.sResumeController.StartResumeCheck();
            Destroy(sManager.FriendStatus);
            sManager.FriendStatus = null;
            // The panel for friend requests lay beneath the status and is set up anew.
            if (sManager.StagePhase == STAGE_PHASE.FRIEND_REQUEST)
                sManager.AddFriend.Alive()?.InitPanel();
            if (sManager.sTutorialManager.IsTutorial)
                sManager.sTutorialManager.SetTutorialUI();
            QorFadeSingleton.Instance.FadeIn(Run.FadeTime);
        }
    }
}
