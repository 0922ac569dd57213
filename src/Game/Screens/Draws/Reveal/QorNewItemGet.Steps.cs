using System.Collections;

namespace Vantoria.Game.Screens.Draws.Reveal;

// The steps of the reveal for one item, and the effect of taps on them.
public partial class QorNewItemGet
{
    const float HeadlineAfter = 0.5f, ThingAfter = 0.7f, BadgeAfter = 0.5f, StarsAfter = 0.4f, PanelAfter = 0.3f, MoveAfter = 0.3f, JoyAfter = 0.5f;

    /// <summary>After a tap has laid everything out, until the next one goes on.</summary>
    const float TapPause = 0.2f;

    /// <summary>From the tap until the thing is off the screen; the mask fades meanwhile. After a battle several things come, one after another.</summary>
    public const float LeaveTime = 0.25f;

    const float MaskFadeTime = 0.25f, MaskFadeAfterSkill = 0.6f;

    /// <summary>A page of help about gifts that make companions stronger.</summary>
    const int PlusOneHelp = 1039;

    bool hasShownPlusOne;

    /// <summary>The player has tapped an entrance away: what follows is laid out as soon as it comes. At the bells each has its own.</summary>
    internal bool IsHurried { get; set; }

    /// <summary>The last thing is on its way out, and nothing follows it.</summary>
    internal bool IsLeaving { get; private set; }

    public enum ItemDrawEffectType
    {
        NONE = 0,
        EFFECT_START = 1,
        FONT_EFFECT = 2,
        ICON_EFFECT_START = 3,
        NEW_EFFECT = 4,
        STAR_POP = 5,
        ITEM_INFO = 6,
        NPC_DOUBLE_2ND = 7,
        RANK_EFFECT = 8,
    }

    /// <summary>The present animation, which decides the effect of a tap.</summary>
    internal ItemDrawEffectType EffectType { get; private set; }

    bool IsLaidOut => EffectType is ItemDrawEffectType.NONE or ItemDrawEffectType.ITEM_INFO or ItemDrawEffectType.RANK_EFFECT;

    protected override void Touch()
    {
        if (!IsLaidOut)
        {
            IsHurried = QorSlotType == QorSlotTypes.None;
            StopRoutine(nameof(startEvent));
            StartRoutine(nameof(startEvent), StopGetEffect());
            return;
        }
        if (!EnableTap)
            return;
        (EnableTap, EffectType) = (false, ItemDrawEffectType.NONE);
        StopRoutine(nameof(startEvent));
        StartRoutine(nameof(enbdEvent), enbdEvent());
        Play(soundEndAssetPath, soundEndVolume);
    }

    IEnumerator startEvent()
    {
        (EffectType, EnableTap) = (ItemDrawEffectType.EFFECT_START, false);
        SettingStart();
        if (IsHurried)
        {
            Play(arrivalSound);
            yield return StopGetEffect();
            yield break;
        }
        yield return Wait.Seconds(HeadlineAfter);

        EffectType = ItemDrawEffectType.FONT_EFFECT;
        headline.Restart();
        Play(headlineSound);
        yield return Wait.Seconds(ThingAfter);

        EffectType = ItemDrawEffectType.ICON_EFFECT_START;
        stage.Arrive();
        Play(arrivalSound);
        plate.Restart();
        yield return Wait.Seconds(BadgeAfter);

        if (IsNew)
        {
            EffectType = ItemDrawEffectType.NEW_EFFECT;
            newSpriteTweener.Restart();
            yield return Wait.Seconds(StarsAfter);
        }

        EffectType = ItemDrawEffectType.STAR_POP;
        yield return stars.Knock();
        yield return Wait.Seconds(PanelAfter);
        if (isKnown)
            yield return startNPCDoubleEffect();
        yield return startItemInfoEffect();
    }

    /// <summary>Everything is there at once; only the panel and the joy still come.</summary>
    IEnumerator StopGetEffect()
    {
        EffectType = ItemDrawEffectType.NONE;
        headline.Settle();
        plate.Settle();
        if (IsNew)
            newSpriteTweener.Settle();
        stage.Arrive();
        stars.Settle();
        if (isKnown)
            TurnPlusOver();
        yield return Wait.Seconds(TapPause);
        EnableTap = true;
        yield return startItemInfoEffect();
    }

    IEnumerator startItemInfoEffect()
    {
        if (HasPanel)
        {
            EffectType = ItemDrawEffectType.ITEM_INFO;
            hasShownPlusOne |= (ItemCategory)Category == ItemCategory.MEMBER_PLUS_ONE;
            OpenPanel();
            yield return Wait.Seconds(MoveAfter);
            iconMoveObject.Alive()?.Play();
            yield return Wait.Seconds(JoyAfter);
        }
        startRankEffect();
    }

    IEnumerator enbdEvent()
    {
        endMoveTweener.Restart();
        var gone = Time.Now + LeaveTime;
        var showsSkill = ShowsSkill;
        if (queueItemInfo.Count == 0 && !showsSkill)
        {
            MaskObjectTween.Play(false);
            IsLeaving = !hasShownPlusOne;
            yield return Wait.Seconds(MaskFadeTime);
            SendMaskEndEvent();
        }
        if (hasShownPlusOne)
            yield return ExplainPlusOne();
        while (Time.Now < gone)
            yield return null;

        if (showsSkill)
        {
            yield return ShowSkill();
            if (queueItemInfo.Count == 0)
            {
                MaskObjectTween.Play(false);
                yield return Wait.Seconds(MaskFadeAfterSkill);
                SendMaskEndEvent();
            }
        }

        slotDisplayCharaIdList.Add(ItemInfo.itemId);
        BoxLook = -1;
        if (ShowNext())
            yield break;
        FinishPerform();
        if (AutoDeleteFlag)
            Release();
    }

    /// <summary>The first gift for a companion is followed by its explanation.</summary>
    IEnumerator ExplainPlusOne()
    {
        hasShownPlusOne = false;
        if (!User.GetTutorialsList(TutorialsType2.FinishTutorial) || User.GetTutorialsList(TutorialsType2.MemberPlusOneGet))
            yield break;
        var isRead = false;
        QorPopUpManager.Instance.DrawHelp(PlusOneHelp, () =>
        {
            User.SetTutorialsList(TutorialsType2.MemberPlusOneGet);
            // After a failed request the explanation comes again another time.
            QorNetWorkAPI.Instance.SaveUserTutorial(_ => isRead = true);
        });
        while (!isRead)
            yield return null;
    }
}
