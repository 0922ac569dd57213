using System.Collections;

namespace Vantoria.Game.Screens.Draws.Preview;

/// <summary>
/// Things laid out one after the other, over the screen that opened the preview: the wearer stands on the rug, the card has the details.
/// </summary>
/// <remarks>
/// As long as it lives, its owner hands it the back key by <see cref="TapBackButton"/>. It takes itself away when it has closed.
/// </remarks>
public class QorSlotScene2ItemPreView : Component
{
    const int OwnedText = 2095886, TitleText = 2095624;

    /// <summary>Depth in front of all parts of a room.</summary>
    const float Z = -1500;

    const float SlideTime = 0.31f;

    public PositionTween tweenPreview;
    public RoomEntrance Entrance;
    public QorBackButton BackButton;
    public RoomFigure Figure;

    public PageStrip Pages;

    /// <summary>Index of the page and number of pages.</summary>
    public Label labelPage;

    /// <summary>Two, which take turns: more are never seen.</summary>
    public QorCollectionItemPreviewInfo[] Frames = [];

    public SkillButton Skill;

    /// <summary>The page that each frame shows.</summary>
    int[] shown = [];

    /// <summary>It slides in or out.</summary>
    bool isSliding;

    SceneObject? endTarget;
    string endFunction = "";

    /// <summary>The calling screen. It decides whether an item is shown with the player's level.</summary>
    public enum SCENE_TYPE
    {
        SLOT = 0,
        EXCHANGE_ITEM = 2,
        POINT_EXCHANGE = 3,
        FRONTIER_EXCHANGE = 4,
        COLLECTION = 5,
        DROP_ITEM_LIST = 6,
        SLOT_LINEUP = 8,
        SLOT_REDRAW = 9,
    }

    internal SCENE_TYPE SceneType { get; private set; }

    internal int[] FeaturedProductItemID { get; private set; } = [];

    /// <summary>Opens a preview in front of a screen.</summary>
    /// <param name="items">The items to show; the list ends at the first 0.</param>
    /// <param name="closed">Optional method of the screen that is called afterwards.</param>
    /// <returns>Null when there is nothing to show.</returns>
    public static QorSlotScene2ItemPreView? Open(Template template, SceneObject screen, SCENE_TYPE kind, int[] items, string closed = "")
    {
        int[] known = [.. items.TakeWhile(item => item != 0).Where(IsKnown)];
        // Parts of a screen over the map lie far in front of the screen's own object.
        var front = screen.Get<QorSceneBase>()?.WindowBase.Alive()?.Transform ?? screen.Transform;
        if (known.Length == 0 || Instantiate(template, front) is not { } made)
            return null;
        if (made.Get<QorSlotScene2ItemPreView>() is not { } preview)
        {
            Log.Warn($"The template {template.Name} has no preview");
            Destroy(made);
            return null;
        }
        (made.Transform.LocalPosition, made.Transform.LocalScale) = (new(0, 0, Z), Vector3.One);
        (preview.SceneType, preview.endTarget, preview.endFunction) = (kind, screen, closed);
        preview.DrawItemPreView(known);
        return preview;

        static bool IsKnown(int item)
        {
            if (Tables.ContainsId("itemdatas", item))
                return true;
            Log.Warn($"There is no item {item} to look at");
            return false;
        }
    }

    /// <summary>Closes the innermost open part, or the preview itself.</summary>
    public void TapBackButton()
    {
        // A skill hears the key, too.
        if (isSliding || Skill.IsAtWork || QorPopUpManager.Instance.CheckDrawPopUp() || Array.Exists(Frames, frame => frame.GoBack()))
            return;
        PlaySound(ButtonSounds.No);
        Entrance.Close();
        StartRoutine(Slide(isOpening: false));
    }

    protected override void FrameStep()
    {
        if (!Pages.IsMoving)
            return;
        var left = (int)MathF.Floor(-Pages.Strip.Transform.LocalPosition.X / Pages.Width);
        Fill(left);
        Fill(left + 1);
    }

    static void PlaySound(string sound) => QorSoundManager2.Instance.Alive()?.PlayPresetSe(sound, 1, 1);

    void DrawItemPreView(int[] items)
    {
        FeaturedProductItemID = items;
        BackButton.SetTitleLabel(TitleText);
        LayOut();
        shown = [.. Frames.Select(_ => -1)];
        foreach (var frame in Frames)
            frame.Init(Transform);
        Skill.Screen = Transform;
        Pages.Turned = Arrive;
        Pages.Show(items.Length, 0);
        PlaySound(ButtonSounds.Yes);
        Entrance.Open();
        StartRoutine(Slide(isOpening: true));
    }

    /// <summary>Objects that are anchored to the screen's corners can only be placed while the preview is at its final position.</summary>
    void LayOut()
    {
        tweenPreview.Transform.LocalPosition = tweenPreview.To;
        PlaceCorners();
        tweenPreview.Transform.LocalPosition = tweenPreview.From;
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
    }

    void PlaceCorners()
    {
        foreach (var corner in Object.GetAllBelow<Anchor>(inactive: true))
        {
            corner.UiCamera = QorSceneManager.Instance.UICamera;
            corner.Apply();
        }
    }

    IEnumerator Slide(bool isOpening)
    {
        (isSliding, Pages.IsLocked) = (true, true);
        tweenPreview.Play(isOpening);
        yield return Wait.Seconds(SlideTime);
        (isSliding, Pages.IsLocked) = (false, false);
        if (isOpening)
        {
            // The device may have been turned on the way, which placed them too early.
            PlaceCorners();
            yield break;
        }
        if (endFunction != "")
            endTarget.Alive()?.Send(endFunction);
        Destroy(Object);
    }

    void Fill(int page)
    {
        var turn = page % Frames.Length;
        if (page < 0 || page >= FeaturedProductItemID.Length || shown[turn] == page)
            return;
        shown[turn] = page;
        var (frame, item) = (Frames[turn], FeaturedProductItemID[page]);
        frame.Object.SetActive(true);
        frame.Transform.LocalPosition = frame.Transform.LocalPosition with { X = Pages.Width * page };
        var owned = User.GetItemInfo(item);
        List<string> more = [.. ThingFacts.Origin(item, SceneType is SCENE_TYPE.SLOT or SCENE_TYPE.SLOT_LINEUP or SCENE_TYPE.SLOT_REDRAW)];
        // Hammers that were bought are only counted, and do not lie among the things.
        var category = (ItemCategory)User.GetItemCategory(item);
        var number = category == ItemCategory.HAMMER ? User.GoldHammerNum : owned?.itemNum ?? 0;
        if (number > 0 && category != ItemCategory.CHARA)
            more.Insert(0, Tables.GetText(OwnedText).Replace("%d", $"{number:N0}"));
        frame.Show(item, SceneType == SCENE_TYPE.COLLECTION ? owned : null, more);
    }

    void Arrive(int page)
    {
        Fill(page);
        for (var i = 0; i < Frames.Length; i++)
        {
            if (shown[i] == page)
                continue;
            shown[i] = -1;
            Frames[i].Object.SetActive(false);
        }
        labelPage.Text = FeaturedProductItemID.Length > 1 ? $"{page + 1}/{FeaturedProductItemID.Length}" : "";
        var item = FeaturedProductItemID[page];
        Skill.Offer(ShownSkill.Of(item, SceneType == SCENE_TYPE.COLLECTION));
        Figure.TryOn(item);
    }
}
