/*
 * Hosts a single BookPage: the first start initialises it, later starts only activate it again,
 * and disabling the room makes it leave.
 */
namespace Vantoria.Game.Screens.Older;

/// <summary>One list of the older collection, on a page of its own.</summary>
public class QorCollectionScene : BookRoom
{
    public BookPage List;

    bool isKnown;

    public override void ProcessStart()
    {
        base.ProcessStart();
        SetTitleLabel(OtherMainScene!.GetEntryTitleId(otherType));
        if (isKnown)
            List.SetActiveScene();
        else
            List.Init(this);
        isKnown = true;
    }

    public override void TapBackButton()
    {
        // While waiting, the list isn't even asked; otherwise the room closes only when GoBack
        // returns false.
        if (!IsWaiting && !List.GoBack())
            Close();
    }

    public override void AllRecycleItemIcon() => List.Leave();

    protected override void DisableStep()
    {
        base.DisableStep();
        List.Leave();
    }
}
