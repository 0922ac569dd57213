/*
 * Plays item reveals on demand from the numbers and switches in its fields. StartStep runs
 * MakeReady, which loads the world, the shared bundles and the avatar presets in turn, and only
 * then sets testReady. From then on Test starts a reveal whenever IsEnd finds none alive.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Draws.Reveal;

/// <summary>Test scene: reveals items without changing the inventory.</summary>
public class QorNewItemGetTest : QorBattleTest2
{
    public int[] getItemID = [];

    /// <summary>The gift that a companion has opened; -1 for none.</summary>
    public int memberPlusOneID = -1;

    public bool newFlag = true, newItemGetMask = true, useSkillPreview, DebugDoubleCount;

    /// <summary>The box out of which the first one comes; below 0 for none.</summary>
    public int boxLook = -1;

    public Template ItemGetPrefab;

    QorNewItemGet? ItemGetObject;

    bool testReady;

    public bool IsReady() => testReady;

    /// <summary>
    /// True before the first test too; afterwards it relies on both Init calls passing autoDelete
    /// as true, so that the reveal destroys itself after its last item.
    /// </summary>
    public bool IsEnd() => ItemGetObject.Alive() == null;

    public void Test()
    {
        if (!testReady)
            Log.Write("no ready..");
        else if (IsEnd())
            ItemGetObject = NewItemGetExec();
    }

    protected override void StartStep() => StartRoutine(MakeReady());

    IEnumerator MakeReady()
    {
        yield return null;
        yield return StartRoutine(LoadWorld());
        yield return StartRoutine(LoadSharedBundles());
        yield return StartRoutine(QorAvatarManager.Instance.LoadPresets());
        if (User.SelectSlot < 0)
            User.SelectSlot = 0;
        setPlayerDebugData();
        testReady = true;
    }

    QorNewItemGet? NewItemGetExec()
    {
        if (Instantiate(ItemGetPrefab, QorSceneManager.Instance.Root.Transform).Get<QorNewItemGet>() is not { } show)
            return null;
        (show.DebugDoubleCount, show.BoxLook) = (DebugDoubleCount, boxLook);
        // With a gift, only the first number is revealed, as not new and without skill preview, so
        // getItemID must not be empty here.
        if (memberPlusOneID != -1)
            show.Init(getItemID[0], false, true, newItemGetMask, memberPlusOneID);
        else
            show.Init([.. getItemID.Select(id => new QorItemGetInfo(id, newFlag))], useSkillPreview, true, newItemGetMask);
        return show;
    }
}
