using System.Collections;

namespace Vantoria.Game.Screens.Synthesis.Show;

/// <summary>
/// The dish is cooked: the recipe is thrown into the kettle, then the ingredients in pairs; the lid rattles, everything holds its breath, and the lid
/// flies. From the first splash on a touch ends it.
/// </summary>
public class QorMixedMovie : Component
{
    /// <summary>Seconds. The kettle comes, the recipe is read, pairs follow each other, it boils, nothing stirs, and the dish is looked at.</summary>
    public float startWaitTime = 0.5f, recipeCenterWaitTime = 0.8f, sourceDelayTime = 0.34f, BoilingTime = 1.3f,
        BreathTime = 0.45f, endWaitTime = 1.7f;

    /// <summary>Seconds after a touch.</summary>
    const float CancelTime = 0.5f;

    /// <summary>Design units.</summary>
    const float FigureLower = 84;

    /// <summary>Seconds between the bells of a great success, and between two knocks of the lid.</summary>
    const float BellStep = 0.13f, KnockStep = 0.17f;

    public ScaleTween Entrance;
    public KitchenKettle Kettle;
    public ThrownIngredient Recipe;

    /// <summary>As many as a recipe can need, on the left and on the right by turns.</summary>
    public ThrownIngredient[] Sources = [];

    /// <summary>Rises out of the steam.</summary>
    public PositionTween Rising;
    public ScaleTween Growing;
    public ThingToy Result;
    public Sprite ResultIcon;

    /// <summary>Texts of a success: plain, or in gold.</summary>
    public ScaleTween spritesSuccess, spritesBigSuccess;

    /// <summary>Light behind a great success.</summary>
    public Sprite Rays;

    /// <summary>Everything fades after a touch.</summary>
    public ColorTween screenTween;

    public string startSe = "", recipeSe = "", sourceSe = "", panelSe = "", breathSe = "", resultSe = "", endFanfareSe = "", cancelSe = "";

    /// <summary>All bells of a great success, one after the other.</summary>
    public string[] Bells = [];

    /// <summary>Set before the start.</summary>
    public bool isBigSuccess;

    /// <summary>The animation runs; a touch may end it.</summary>
    internal bool isAnimation, enableCancel;

    internal bool isCancel;

    /// <summary>Yield the routine to wait for the end of the animation.</summary>
    /// <param name="resultItemId">The usual result.</param>
    /// <param name="reusltBigSuccessID">The actual result.</param>
    public IEnumerator StartMixMove(int resultItemId, int recipeItemId, List<int> sourceItemIds, int reusltBigSuccessID)
    {
        (isAnimation, enableCancel, isCancel) = (true, false, false);
        StartRoutine(nameof(StartMixMoveSub),
            StartMixMoveSub(reusltBigSuccessID > 0 ? reusltBigSuccessID : resultItemId, recipeItemId, sourceItemIds));
        while (isAnimation)
            yield return null;
        if (isCancel)
        {
            screenTween.Restart();
            Play(cancelSe);
            yield return Wait.Seconds(CancelTime);
        }
    }

    void cancelEvent()
    {
        StopRoutine(nameof(StartMixMoveSub));
        (isAnimation, isCancel) = (false, true);
    }

    /// <summary>Too early, it means nothing.</summary>
    public void inputTouchDownEvent(Vector2 pos)
    {
        if (isAnimation && enableCancel && !isCancel && QorPopUpManager.Instance.Alive()?.CheckDrawPopUp() != true)
            cancelEvent();
    }

    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += inputTouchDownEvent;

    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= inputTouchDownEvent;

    protected override void FrameStep()
    {
        ResultIcon.Enabled = !Result.IsThere;
        Rays.Transform.LocalEuler = new(0, 0, Time.Now * 14);
    }

    IEnumerator StartMixMoveSub(int result, int recipe, List<int> sources)
    {
        Prepare(result, recipe, sources);
        Entrance.Restart();
        Play(startSe);
        yield return Wait.Seconds(startWaitTime);

        Recipe.Appear();
        yield return Wait.Seconds(recipeCenterWaitTime);
        enableCancel = true;
        Recipe.Jump();
        yield return Splash(recipeSe);

        for (var i = 0; i < sources.Count; i += 2)
        {
            Sources[i].Jump();
            if (i + 1 < sources.Count)
                Sources[i + 1].Jump();
            StartRoutine(Splash(sourceSe));
            yield return Wait.Seconds(sourceDelayTime);
        }
        yield return Wait.Seconds(ThrownIngredient.Flight);

        Kettle.Shut();
        yield return Boil();
        Play(breathSe);
        yield return Wait.Seconds(BreathTime);

        Kettle.Fly(isBigSuccess);
        Play(resultSe);
        ShowResult();
        for (var i = 0; isBigSuccess && i < Bells.Length; i++)
        {
            Play(Bells[i]);
            yield return Wait.Seconds(BellStep);
        }
        if (isBigSuccess)
            Play(endFanfareSe);
        yield return Wait.Seconds(endWaitTime);
        isAnimation = false;
    }

    void Prepare(int result, int recipe, List<int> sources)
    {
        Recipe.Prepare(recipe);
        for (var i = 0; i < sources.Count; i++)
            Sources[i].Prepare(sources[i]);
        QorIconManager2.Instance.Alive()?.ApplyIcon(ResultIcon, User.GetIconID(result));
        Result.Show(result);
        Rays.Enabled = false;
        foreach (var words in (ReadOnlySpan<ScaleTween>)[spritesSuccess, spritesBigSuccess])
            words.Object.SetActive(false);
    }

    IEnumerator Splash(string sound)
    {
        yield return Wait.Seconds(ThrownIngredient.Flight);
        Kettle.Bump();
        Play(sound);
    }

    /// <summary>Hotter and hotter, until all of a sudden nothing moves.</summary>
    IEnumerator Boil()
    {
        Kettle.Steam.Play();
        for (var passed = 0f; passed < BoilingTime; passed += KnockStep)
        {
            Kettle.Heat = passed / BoilingTime;
            if (passed > KnockStep)
                Play(panelSe, Kettle.Heat);
            yield return Wait.Seconds(KnockStep);
        }
        Kettle.Heat = 0;
        Kettle.Steam.Stop();
    }

    void ShowResult()
    {
        // Figures stand on their place, and would reach into the words.
        Result.Transform.LocalPosition = Result.Transform.LocalPosition with { Y = Result.IsFigure ? -FigureLower : 0 };
        Rising.Restart();
        Growing.Restart();
        Rays.Enabled = isBigSuccess;
        var words = isBigSuccess ? spritesBigSuccess : spritesSuccess;
        words.Object.SetActive(true);
        words.Restart();
        if (isBigSuccess)
            Result.Rejoice();
    }

    static void Play(string sound, float volume = 1)
    {
        if (sound != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, volume, 1);
    }
}
