namespace Vantoria.Game.Screens.Draws.Reveal;

// Effects and sounds by the item's rarity.
public partial class QorNewItemGet
{
    /// <summary>From six stars on something new fills the screen for a moment; from eight on its stars go on flashing.</summary>
    const int RareRank = 5, FlashingRank = 7;

    /// <summary>Seconds until the dark comes back that was lifted for something rare.</summary>
    public float Rank6OverEfcMaskFadeReturnTime = 1.5f;

    /// <summary>The caller's mask, lifted in place of the reveal's; the receiver gets the seconds until it returns. Set before the start.</summary>
    public Tweener? Rank6OverFadeMask;

    /// <inheritdoc cref="Rank6OverFadeMask"/>
    public SceneObject? Rank6OverFadeMaskSendObj;

    /// <inheritdoc cref="Rank6OverFadeMask"/>
    public string Rank6OverFadeMaskCallFuncName = "";

    /// <summary>By rank; the last one is used for all higher ranks.</summary>
    public string[] rankSounds = [];

    /// <summary>Reaction of the room behind to a companion of the highest ranks.</summary>
    internal Action? RoomRejoices;

    void startRankEffect()
    {
        EffectType = ItemDrawEffectType.RANK_EFFECT;
        var isRare = Rank >= RareRank && IsNew;
        stage.Rejoice(isRare);
        if (rankSounds.Length > 0)
            Play(rankSounds[Math.Min(Rank, rankSounds.Length - 1)]);
        if (isRare)
            LiftDark();
        if (Rank >= FlashingRank)
            stars.StartFlashes();
        if (Rank >= FlashingRank || Rules.MakesPrincessSpeak(ItemInfo.itemId))
            QorPrincessVoiceManager.Instance.Alive()?.PlayGetStar8DressVoice(1, 1);
        EnableTap = true;
    }

    /// <summary>The room behind takes part in it.</summary>
    void LiftDark()
    {
        RoomRejoices?.Invoke();
        if (Rank6OverFadeMask.Alive() is { } dark)
        {
            dark.Play(false);
            if (Rank6OverFadeMaskCallFuncName != "")
                Rank6OverFadeMaskSendObj.Alive()?.SendNeeded(Rank6OverFadeMaskCallFuncName, Rank6OverEfcMaskFadeReturnTime);
            return;
        }
        MaskObjectTween.Play(false);
        CallLater(nameof(starRankOver6SkillEfcPlayEnd), Rank6OverEfcMaskFadeReturnTime);
    }

    void starRankOver6SkillEfcPlayEnd()
    {
        // The last thing may be leaving, and the dark with it.
        if (EnableTap || queueItemInfo.Count > 0)
            MaskObjectTween.Play();
    }
}
