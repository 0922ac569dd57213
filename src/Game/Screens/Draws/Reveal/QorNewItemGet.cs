using System.Collections;

namespace Vantoria.Game.Screens.Draws.Reveal;

/// <summary>Shows something that the player has got for the first time, until it is tapped away.</summary>
public class QorNewItemGet : Component
{
    /// <summary>Until a tap is taken, so that nobody misses what there is to see.</summary>
    const float OpeningTime = 0.4f;

    const float MaskAlpha = 0.75f, MaskTime = 0.25f;

    public QorMaskAnimation? mask;

    /// <summary>Brings in what is shown.</summary>
    public ScaleTween? opening;

    public Sprite? icon;
    public Label? nameLabel;

    /// <summary>A row of them: as many are seen as the item's rarity says.</summary>
    public SceneObject?[] stars = [];

    /// <summary>From one star to the next; the row is kept in the middle.</summary>
    public float starWidth;

    public string soundAssetPath = "";

    /// <summary>Something evolved and did not come new. Set before the start.</summary>
    public bool EvolutionType, OtherEvolutionTYpe;

    /// <summary>A caller's own dark, lifted for the highest ranks in place of the reveal's, and who is told then. Set before the start.</summary>
    public Tweener? Rank6OverFadeMask;

    /// <inheritdoc cref="Rank6OverFadeMask"/>
    public SceneObject? Rank6OverFadeMaskSendObj;

    /// <inheritdoc cref="Rank6OverFadeMask"/>
    public string Rank6OverFadeMaskCallFuncName = "";

    internal bool isOpen;

    SceneObject? receiver;
    string receiverMethod = "";
    bool deletes;

    /// <returns>False when there is nothing to show.</returns>
    public bool Init(int itemId, bool useSkillPreview, bool autoDelete, bool blackMask)
    {
        if (Tables is not { } tables || !tables.ContainsId("itemdatas", itemId))
            return false;
        deletes = autoDelete;
        QorIconManager2.Instance.Alive()?.ApplyIcon(icon, tables.GetIntFromLabel("itemdatas", itemId, "icon"));
        nameLabel.Alive()?.Text = tables.GetItemNameFromID(itemId);
        var rank = tables.GetIntFromLabel("itemdatas", itemId, "rank");
        for (var i = 0; i < stars.Length; i++)
        {
            if (stars[i].Alive() is not { } star)
                continue;
            star.SetActive(i <= rank);
            star.Transform.LocalPosition = star.Transform.LocalPosition with { X = (i - rank / 2f) * starWidth };
        }
        if (blackMask)
            mask.Alive()?.StartMask(MaskTime, MaskAlpha);
        opening.Alive()?.Restart();
        if (soundAssetPath != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(soundAssetPath, 1, 1);
        CallLater(nameof(Open), OpeningTime);
        return true;
    }

    /// <summary>The gift box in place of the companion's second picture.</summary>
    public bool Init(int itemId, bool useSkillPreview, bool autoDelete, bool blackMask, int plusOneID) => throw new NotImplementedException();

    public bool Init(List<QorItemGetInfo> items, bool useSkillPreview, bool autoDelete, bool blackMask) => throw new NotImplementedException();

    public bool Init(List<QorItemGetInfo> items, bool useSkillPreview, bool autoDelete, QorSlotScene.SlotType _slotType, bool blackMask) =>
        throw new NotImplementedException();

    /// <param name="notPlaySkillViewItemIds">Companions whose skill was shown before, in a draw that can be repeated.</param>
    /// <returns>False when there was nothing to show; who waits for the end has been told then, and the reveal is gone.</returns>
    public bool Init(
        List<QorItemGetInfo> items, bool useSkillPreview, bool autoDelete, QorSlotScene.SlotType _slotType, bool blackMask, QorSlotTypes qorSlotType,
        List<int>? notPlaySkillViewItemIds) => throw new NotImplementedException();

    /// <summary>Who hears that everything has been shown, with this reveal.</summary>
    public void SetFinishEventReceiver(SceneObject? go, string callMethodName) => throw new NotImplementedException();

    /// <summary>Draws the reveal in front of the second layer of widgets, for screens that lie there.</summary>
    public void SetAllChildrenLayer(int _layer) => throw new NotImplementedException();

    public bool IsPlay() => throw new NotImplementedException();

    public int GetItemCountFromQueue() => throw new NotImplementedException();

    /// <summary>Ends what a companion shows of its skill.</summary>
    public void TapMaskScreen() => throw new NotImplementedException();

    public void Release() => throw new NotImplementedException();

    /// <summary>Who hears that the screen is free again.</summary>
    public void SetMaskFadeEventReceiver(SceneObject? go, string callMethodName) => (receiver, receiverMethod) = (go, callMethodName);

    internal void Open() => isOpen = true;

    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += Close;

    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= Close;

    void Close(Vector2 position)
    {
        if (!isOpen)
            return;
        isOpen = false;
        StartRoutine(Leave());
    }

    IEnumerator Leave()
    {
        opening.Alive()?.Play(false);
        mask.Alive()?.CloseMask(MaskTime);
        yield return Wait.Seconds(MaskTime);
        if (receiverMethod != "")
            receiver.Alive()?.Send(receiverMethod);
        if (deletes)
            Destroy(Object);
    }
}
