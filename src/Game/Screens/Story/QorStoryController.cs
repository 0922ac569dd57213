/*
 * Replays the story in Run.SelectStory on top of the current screen, without a scene change.
 * SceneInit switches the music and starts Play, which fades to black, loads the story through
 * StoryPlayer and starts its pages. A tap that ends the story starts Leave, which hides it behind
 * another fade and calls SceneRelease to remove it and bring back the map music.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Story;

/// <summary>Shows a story again, over the collection book.</summary>
public partial class QorStoryController : Component
{
    /// <summary>
    /// Settled is slightly longer than FadeTime, so a wait after FadeIn ends only once the fade is
    /// over.
    /// </summary>
    const float FadeTime = 0.5f, Settled = 0.51f;

    /// <summary>Keeps touches from the screen below.</summary>
    public BoxCollider BGCollider;

    public Sprite BG;

    internal bool initWaitFlag, PlayFlag;

    bool WatchEnd, isRelease;

    StoryPlayer player;

    public void SceneInit()
    {
        QorSpecialItemBGMManager.Instance.Alive()?.StopAllBGMCoroutine();
        QorSoundManager2.Instance.Alive()?.PlayAssetBgm("P_BGM_Title", 0.5f);
        StartRoutine(Play());
    }

    public void SceneRelease()
    {
        Rules.ChangeWorldMapBGM(true, null, true);
        player.Remove();
    }

    protected override void CreationStep()
    {
        player = new(this);
        BGCollider.Enabled = BG.Enabled = false;
    }

    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += Tap;

    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= Tap;

    protected override void FrameStep()
    {
        if (PlayFlag)
            player.FollowScreen();
    }

    IEnumerator Play()
    {
        BGCollider.Enabled = initWaitFlag = PlayFlag = true;
        isRelease = WatchEnd = false;
        yield return QorFadeSingleton.Instance.WaitBlackOut(FadeTime);
        BG.Enabled = true;
        yield return player.Load(Run.SelectStory);
        if (player.StoryObject == null)
        {
            initWaitFlag = false;
            yield return Leave();
            yield break;
        }
        QorFadeSingleton.Instance.FadeIn(FadeTime);
        yield return Wait.Seconds(Settled);
        player.Start();
        initWaitFlag = false;
    }

    void Tap(Vector2 place)
    {
        // Ends stands last because it acts as well as asks: it plays the page sound, stores the
        // tap time and may turn the page. A tap refused by the flags must not count as half of a
        // double tap.
        if (isRelease || initWaitFlag || !PlayFlag || !player.Ends(WatchEnd))
            return;
        isRelease = true;
        StartRoutine(Leave());
    }

    IEnumerator Leave()
    {
        yield return QorFadeSingleton.Instance.WaitBlackOut(FadeTime);
        BGCollider.Enabled = BG.Enabled = false;
        SceneRelease();
        QorFadeSingleton.Instance.FadeIn(FadeTime);
        yield return Wait.Seconds(Settled);
        WatchEnd = PlayFlag = false;
    }
}
