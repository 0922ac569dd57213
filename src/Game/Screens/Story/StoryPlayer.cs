using System.Collections;

namespace Vantoria.Game.Screens.Story;

/// <summary>Puts a story on the screen, and notices when the player wants to be done with it.</summary>
internal sealed class StoryPlayer(Component owner)
{
    /// <summary>Two taps within it skip the story.</summary>
    public const float DOUBLE_TAP_TIME = 0.5f;

    /// <summary>Width over height of the design, in which a story is as large as it was painted.</summary>
    const float DesignAspect = 1.6677524f;

    const string Page = "P_SE_Page";

    SCREEN_ACPECT aspect;
    float oldTouchTime = float.MinValue;

    public SceneObject? StoryObject { get; private set; }

    /// <summary>When there is no object afterwards, the story doesn't exist.</summary>
    public IEnumerator Load(string name)
    {
        var patches = QorPatchManager.Instance;
        yield return patches.WaitLoadAssetBundleObject(owner.Object, name, false);
        if (patches.GetAssetBundleObject(owner.Object, name) is not SceneObject template)
            yield break;
        StoryObject = Objects.Instantiate(template, owner.Transform);
        StoryObject.Transform.LocalPosition = Vector3.Zero;
        Fit();
    }

    public void Start() => StoryObject.Alive()?.Get<QorStoryManager>()?.SceneInit(owner);

    public void FollowScreen()
    {
        if (aspect != QorSceneManager.Instance.ScreenAcpect)
            Fit();
    }

    /// <summary>True when the tap ends the story. Otherwise it turns the page.</summary>
    public bool Ends(bool hasEnded)
    {
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(Page, 1, 1);
        var before = oldTouchTime;
        oldTouchTime = Time.Now;
        if (hasEnded || oldTouchTime - before < DOUBLE_TAP_TIME)
            return true;
        StoryObject.Alive()?.Get<QorStoryManager>()?.TurnPage();
        return false;
    }

    public void Remove()
    {
        Objects.Destroy(StoryObject);
        StoryObject = null;
        oldTouchTime = float.MinValue;
    }

    void Fit()
    {
        aspect = QorSceneManager.Instance.ScreenAcpect;
        var scale = Math.Min(Rules.Display.Aspect / DesignAspect, 1);
        if (aspect == SCREEN_ACPECT.VERTICAL)
            scale *= Rules.Display.UprightAspect;
        if (StoryObject.Alive() is not { } story)
            return;
        story.Transform.LocalScale = new(scale, scale, 1);
        // Also for pages that are still inactive.
        foreach (var part in story.GetAllBelow<QorScreenRotationStretch>(inactive: true))
            part.ChangeScreenRotationStretch();
    }
}
