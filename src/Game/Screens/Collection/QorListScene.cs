/*
 * Runs a book with a cover of bookmarks and a page for each list. A tap on a bookmark goes through
 * Open, which makes the page from its template the first time and shows the stored one later, then
 * slides the cover away; CloseList goes the other way. ListScene changes at once, while the object
 * that has become hidden is switched off by a routine after the slide. Until the slide is over,
 * IsSliding blocks taps, so that the two directions don't overlap.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Collection;

/// <summary>The stitch book: everything that there is in the world, behind six bookmarks.</summary>
public class QorListScene : BookRoom
{
    const int BookTitle = 2002175;

    const int BookHelp = 27, RecipeHelp = 39;

    /// <summary>Seconds for which the cover slides.</summary>
    const float SlideTime = 0.31f;

    /// <summary>With the bookmarks; it lies over the pages and slides away.</summary>
    public SceneObject TopPanel;
    public PositionTween TopTween;

    public Transform ListBaseTrans;
    public Template ItemPrefab, NPCPrefab, StoryPrefab, RecipeListPrefab, HornorPrefab, ThiefItemPrefab;

    /// <summary>
    /// Pages stay here once made, so that a second visit finds them again. An entry can outlive its
    /// object, hence the Alive() wherever one is read.
    /// </summary>
    readonly Dictionary<LISTSCENE, BookPage> pages = [];

    float slidesUntil;

    public enum LISTSCENE
    {
        ITEM = 0,
        MEMBER = 1,
        STORY = 2,
        RECIPE = 3,
        TITLE = 4,
        TOP = 5,
        THIEFITEM = 6,
    }

    internal LISTSCENE ListScene { get; private set; } = LISTSCENE.TOP;

    /// <summary>
    /// Null at TOP, which has no entry here; by that TapBackButton and CloseList know that the
    /// cover is shown.
    /// </summary>
    internal BookPage? Page => pages.GetValueOrDefault(ListScene).Alive();

    bool IsSliding => Time.Now < slidesUntil;

    public override void ProcessStart()
    {
        base.ProcessStart();
        SetTitleLabel(BookTitle);
    }

    public void TapItem() => Open(LISTSCENE.ITEM, ItemPrefab, 0);

    public void TapMember() => Open(LISTSCENE.MEMBER, NPCPrefab, 2090041);

    public void TapStory() => Open(LISTSCENE.STORY, StoryPrefab, 2090040);

    public void TapRecipe() => Open(LISTSCENE.RECIPE, RecipeListPrefab, 4000215);

    public void TapTitle() => Open(LISTSCENE.TITLE, HornorPrefab, 2014022);

    public void TapThiefItem() => Open(LISTSCENE.THIEFITEM, ThiefItemPrefab, 0);

    public override void TapBackButton()
    {
        if (IsWaiting || IsSliding)
            return;
        if (Page is not { } page)
        {
            Close();
            return;
        }
        // The page gets the first chance: true means that it has used up this step back, and the
        // list stays open.
        if (page.GoBack())
            return;
        PlayBackSound();
        CloseList();
    }

    /// <summary>Back to the bookmarks.</summary>
    internal override void CloseList()
    {
        if (Page is not { } page)
            return;
        // From here on Page is null, so the page to put away was taken before and is handed to the
        // routine.
        ListScene = LISTSCENE.TOP;
        ShowHelp(BookHelp);
        SetTitleLabel(BookTitle);
        Lay(TopPanel);
        Slide(isOpening: false);
        StartRoutine(PutAway(page));
    }

    public override void AllRecycleItemIcon()
    {
        foreach (var page in pages.Values)
            page.Alive()?.Leave();
    }

    void Open(LISTSCENE list, Template template, int title)
    {
        if (ListScene != LISTSCENE.TOP || IsWaiting || IsSliding)
            return;
        if (pages.GetValueOrDefault(list).Alive() is { } known)
        {
            Lay(known.Object);
            known.SetActiveScene();
        }
        else
        {
            // Without a page the bookmark does nothing.
            if (Instantiate(template, ListBaseTrans) is not { } made || made.Get<BookPage>() is not { } page)
                return;
            pages[list] = page;
            Lay(made);
            // Init runs on an active object while ListScene is still TOP, so Page doesn't give the
            // new page yet. A title set in there is replaced below, unless title is 0.
            page.Init(this);
        }
        ListScene = list;
        ShowHelp(list == LISTSCENE.RECIPE ? RecipeHelp : BookHelp);
        if (title != 0)
            SetTitleLabel(title);
        Slide(isOpening: true);
        StartRoutine(TakeAwayTop());
    }

    void ShowHelp(int page) => OtherMainScene.Alive()?.HelpButton.Alive()?.HelpID = page;

    /// <summary>Inactive objects didn't get the event when the device was turned.</summary>
    static void Lay(SceneObject part)
    {
        part.SetActive(true);
        part.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
    }

    void Slide(bool isOpening)
    {
        // A change of SlideTime changes this lock and the waits of both routines together.
        slidesUntil = Time.Now + SlideTime;
        TopTween.Play(isOpening);
    }

    IEnumerator TakeAwayTop()
    {
        yield return Wait.Seconds(SlideTime);
        // The state is asked again after the wait: if the cover has come back meanwhile, it must
        // stay.
        TopPanel.SetActive(ListScene == LISTSCENE.TOP);
    }

    IEnumerator PutAway(BookPage page)
    {
        yield return Wait.Seconds(SlideTime);
        // The bookmarks react again in the frame in which this goes on.
        if (page == null || page == Page)
            yield break;
        // Its icons stay, and with them the place to which it was scrolled.
        page.Object.SetActive(false);
    }
}
