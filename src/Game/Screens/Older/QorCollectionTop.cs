using static Vantoria.Game.Screens.OtherMenu.QorOtherBase.OTHER_TYPE;

namespace Vantoria.Game.Screens.Older;

/// <summary>The collection of the older menu: three bookmarks, each of which leads to a page of its own.</summary>
public class QorCollectionTop : BookRoom
{
    public override void ProcessStart()
    {
        base.ProcessStart();
        SetTitleLabel(OtherMainScene!.GetEntryTitleId(otherType));
    }

    public void TapItemButton() => Open(OT_COLLECTION_ITEM);

    public void TapNPCButton() => Open(OT_COLLECTION_NPC);

    public void TapStoryButton() => Open(OT_COLLECTION_STORY);

    public override void TapBackButton()
    {
        if (!IsWaiting)
            Close();
    }

    void Open(OTHER_TYPE page)
    {
        if (!IsWaiting)
            Go(page);
    }
}
