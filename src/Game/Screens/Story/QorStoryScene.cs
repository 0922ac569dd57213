/*
 * Plays the story in Run.SelectStory as a scene of its own, then goes on to the battle or to stage
 * selection. SceneInit fixes the destination and starts Play, which loads the story through
 * StoryPlayer, fades in and starts its pages. After the last part QorStoryManager calls
 * GotoBattleScene by name; this only sets WatchEnd, and the next tap starts Leave. A double tap
 * leaves earlier.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Story;

/// <summary>A story before a battle or after one.</summary>
public class QorStoryScene : QorSceneBase
{
    const float FadeTime = 0.5f, Settled = 0.51f;

    /// <summary>Nothing to be skipped yet.</summary>
    internal bool WaitLoadStory = true;

    internal bool isRelease;

    SCENE GotoScene;

    /// <summary>The story has ended: the next tap leaves.</summary>
    bool WatchEnd;

    bool PlayFlag;

    StoryPlayer player;

    public override void SceneInit()
    {
        if (QorSpecialItemBGMManager.Instance is { } special)
        {
            special.StopAllBGMCoroutine();
            special.ResetEquipSpecialItemID();
        }
        QorSoundManager2.Instance.Alive()?.PlayAssetBgm("P_BGM_Title", 0.5f);
        // Must be read before Leave clears Run.isAfterBattle, or a story after a battle would lead
        // into BATTLE again.
        GotoScene = Run.isAfterBattle || Run.isFrontierTutorial ? SCENE.STAGE_SELECT : SCENE.BATTLE;
        StartRoutine(Play());
    }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();

    /// <summary>Told by the story.</summary>
    public void GotoBattleScene() => WatchEnd = true;

    protected override void CreationStep() => player = new(this);

    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += Tap;

    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= Tap;

    protected override void FrameStep()
    {
        if (PlayFlag)
            player.FollowScreen();
    }

    IEnumerator Play()
    {
        PlayFlag = true;
        yield return player.Load(Run.SelectStory);
        // A missing story doesn't hold the player up. WaitLoadStory stays true here, so taps do
        // nothing while the scene changes.
        if (player.StoryObject == null)
        {
            QorSceneManager.Instance.ChangeScene(GotoScene);
            yield break;
        }
        QorPopUpManager.Instance.DrawWaitCircle(false);
        QorFadeSingleton.Instance.FadeIn(FadeTime);
        yield return Wait.Seconds(Settled);
        player.Start();
        WaitLoadStory = false;
    }

    void Tap(Vector2 place)
    {
        if (WaitLoadStory || isRelease || !player.Ends(WatchEnd))
            return;
        isRelease = true;
        StartRoutine(Leave());
    }

    IEnumerator Leave()
    {
        yield return QorFadeSingleton.Instance.WaitTipsOut(FadeTime, true);
        PlayFlag = Run.isAfterBattle = false;
        Run.SelectStory = "";
        QorSceneManager.Instance.ChangeScene(GotoScene);
    }
}
