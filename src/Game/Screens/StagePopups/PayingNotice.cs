using System.Collections;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>A card over the map that gives the player items. New ones are revealed in front of it.</summary>
public abstract class PayingNotice : MapNotice
{
    internal static readonly Vector3 RevealPlace = new(0, 0, -1500);

    public Template newItemGetPrefab;

    /// <summary>Something new is shown: the back key waits.</summary>
    internal bool ItemGetEndPerform;

    /// <summary>Told by the reveal.</summary>
    public void ItemGetPerformEnd() => ItemGetEndPerform = false;

    protected IEnumerator Reveal(List<QorItemGetInfo> things)
    {
        if (things.Count == 0 || Instantiate(newItemGetPrefab, Transform)?.Get<QorNewItemGet>() is not { } reveal)
            yield break;
        ItemGetEndPerform = true;
        reveal.Transform.LocalPosition = RevealPlace;
        reveal.SetFinishEventReceiver(Object, nameof(ItemGetPerformEnd));
        reveal.Init(things, true, true, true);
        // The card leaves together with the last thing.
        while (ItemGetEndPerform && reveal != null && !reveal.IsLeaving)
            yield return null;
        ItemGetEndPerform = false;
    }
}
