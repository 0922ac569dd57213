/*
 * Deals the hands of a wave, lets one card be turned and books what it wins. SettingCards draws
 * selectCards ahead of play, and a second hand in reSelectCards when the first holds Royal or
 * Infinity. Pick shows a hand and waits until Choose sets nowSelectCardType and selectCardNow,
 * after a tap or when time runs out; Play then books that card and returns its skill name.
 * StartSelectCardSkill keeps this order, and goes through it once more when Play has left
 * numReloadSetCards above 0.
 */
using System.Collections;
using CardType = Vantoria.Game.Battle.Hud.Aiming.EvolvedGamblerCardUI.CardType;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>The cards: dealing, the choice, and the result of each kind.</summary>
public partial class QorEvolvedGamblerPlayerBattleController
{
    const int CardsWithoutRow = 5;

    public void ShowArrival(Vector3 position) => Show(arrivalSkillName, position);

    public void SelectTapCard(CardType cardType, SceneObject selectCardObj)
    {
        var place = selectCardObj.Transform.Position;
        Show(selectSkillName, place);
        // Kinds numbered above black share black's effect, so the list needs no entries for them.
        Show(cardSkillEffectNames.ElementAtOrDefault(Math.Min((int)cardType, (int)CardType.black)), place);
        Choose(cardType);
    }

    /// <summary>As many chances in a battle of one wave as in one of many.</summary>
    public void SettingCards()
    {
        var record = QorDynamicStatusManager.Instance.BattleData;
        var waves = Battle?.IsExWaveBattle() == true ? record.GetWaveCount() : record.GetWaveCountNotEx();
        // Party members get none of the cards that bring more.
        var isArmed = IsEquippedSpecialWeapon() && !isNpc;
        var (black, platinum, gold) = isArmed
            ? (Share(shinBlackCardRate), Share(shinPlatinumCardRate), Share(shinGoldCardRate))
            : (Share(blackCardRate), Share(platinumCardRate), Share(goldCardRate));
        var (royal, infinity) = isArmed ? (Share(royalCardRate), Share(infinityCardRate)) : (0, 0);
        // The row has to exist before the deal for its own card number to count, which is why
        // NotifyBattleInitialize creates it first.
        var count = evolvedGamblerCardUI.Alive()?.cardNum ?? CardsWithoutRow;
        // Normal cards take what the others leave of 100. Rates of 16, 32 and 48 over 2 waves give
        // 8, 16 and 24, and a rest of 52. Rates that add up to more than 100 leave 0, not a
        // negative weight.
        var rest = Math.Max(100 - black - platinum - gold - royal - infinity, 0);
        // Party members get no black ones. Any other may come in their place, and not only a normal one.
        selectCards = Deal(count, [isNpc ? 0 : black, platinum, gold, rest, royal, infinity]);
        // Four weights only, so a second hand can't hold Royal or Infinity and ask for a third.
        if (selectCards.Any(BringsMore))
            reSelectCards = Deal(NUM_RELOAD_CARDS_MAX, [black, platinum, gold, Math.Max(100 - black - platinum - gold, 0)]);

        // Whole numbers: 16 over 3 waves is 5, and the lost part goes to the normal cards. Without
        // waves all shares are 0, which avoids a division by 0 and leaves only normal cards.
        int Share(int rate) => waves == 0 ? 0 : rate / waves;
    }

    /// <summary>The place of a weight, or -1 when all are 0.</summary>
    int GetRandomCard(int[] weightTable)
    {
        // Walks through the weights and takes each one off the drawn number until it fits. With 8,
        // 16, 24 and 52, a draw of 30 becomes 22, then 6, which fits into 24: place 2.
        var drawn = Rand.Range(1, weightTable.Sum() + 1);
        for (var i = 0; i < weightTable.Length; i++)
        {
            if (weightTable[i] > 0 && drawn <= weightTable[i])
                return i;
            drawn -= weightTable[i];
        }
        return -1;
    }

    static bool BringsMore(int card) => (CardType)card is CardType.Royal or CardType.Infinity;

    /// <summary>The player's own dealer, a friend's, a member of the party.</summary>
    int Owner => isNpc ? 2 : IsFriend() ? 1 : 0;

    /// <summary>A body tells how many cards of one battle win something; all dealers share them.</summary>
    bool HasPlayedAllCards => GetAvatar()?.GetAvatarBody().Alive()?.Object.Get<QorVadiroPlayerBodyData>() is { } body
        && QorDynamicStatusManager.Instance.BattleData.EvolvedGamblerSlotData.CountCards() >= body.GetIntData(0);

    /// <summary>Without a choice the first one counts. Time stands still while something is struck.</summary>
    /// <param name="again">Cards of a second deal.</param>
    IEnumerator Pick(int[] cards, int again)
    {
        // Cleared for each hand; otherwise the choice from the first would end the wait for the
        // second at once.
        selectCardNow = false;
        if (evolvedGamblerCardUI.Alive() is not { } row || cardObject.Alive() is not { } shown)
        {
            Choose((CardType)cards.FirstOrDefault());
            yield break;
        }
        shown.SetActive(true);
        if (again > 0)
            row.InitEvolvedGamblerReloadCardUI(again);
        else
            row.InitEvolvedGamblerCardUI();
        StartRoutine(row.FadeInCards());
        yield return Wait.Seconds(row.admissionTime);
        var clock = Show(countDownSkillEffectNames.ElementAtOrDefault(0), Transform.Position + countDownPosition)?.Get<QorSkill2>();
        // Ends with the choice or when the time is used up, whichever comes first. Frames within a
        // hit stop take nothing off.
        for (var left = selectMaxTime; left > 0 && !selectCardNow; left -= IsInHitStop() ? 0 : Time.Frame)
            yield return null;
        if (clock.Alive() is { isEnd: false } running)
            running.CancelSkill();
        if (!selectCardNow)
        {
            // Time is up: the first card of the row is turned just as by a tap, with the same
            // effects. A row without cards falls back to the dealt hand.
            row.TapCardFlag(true);
            if (row.GetCardList() is [var card, ..])
                SelectTapCard(row.GetCardTypes()[0], card);
            else
                Choose((CardType)cards.FirstOrDefault());
        }
        yield return Wait.Seconds(waitFadeOut);
        yield return StartRoutine(row.FadeOutCards());
        shown.SetActive(false);
    }

    /// <summary>
    /// Sets the kind together with the flag that ends the wait in Pick, so Play finds the card that
    /// was chosen.
    /// </summary>
    void Choose(CardType card) => (nowSelectCardType, selectCardNow) = (card, true);

    /// <summary>Chooses the skill of the turned card and gives its reward.</summary>
    string? Play(int index)
    {
        // Has to run before the caller looks at numReloadSetCards, since booking Royal or Infinity
        // sets it.
        Book();
        // Royal and Infinity have no lists of their own and use the normal skills.
        targetStringNames = (nowSelectCardType, isNpc) switch
        {
            (CardType.gold, false) => goldCardSkillNames,
            (CardType.gold, true) => goldNpcCardSkillNames,
            (CardType.platinum, false) => platinumCardSkillNames,
            (CardType.platinum, true) => platinumNpcCardSkillNames,
            (CardType.black, false) => blackCardSkillNames,
            (CardType.black, true) => blackNpcCardSkillNames,
            (_, false) => normalCardSkillNames,
            _ => normalNpcCardSkillNames,
        };
        // An index beyond the list takes the last name: 7 in a list of 5 becomes 4. An empty list
        // gives null.
        return targetStringNames.ElementAtOrDefault(Math.Clamp(index, 0, Math.Max(targetStringNames.Length - 1, 0)));
    }

    void Book()
    {
        // Level is at least 1, so the loops below run at least once for a card that wins boxes.
        var (cards, owner, level) = (QorDynamicStatusManager.Instance.BattleData.EvolvedGamblerSlotData, Owner, Math.Max(skillLevel, 1));
        switch (nowSelectCardType)
        {
            case CardType.nomal:
                foreach (var result in (ReadOnlySpan<GamblerSlotType>)[GamblerSlotType.WEPON_FEVER, GamblerSlotType.ACCESORY_FEVER,
                    GamblerSlotType.DRESS_FEVER, GamblerSlotType.GOODS_FEVER])
                    Battle?.NotifyGambleSlotItem((int)result, level, Transform.Position);
                cards.AddUseCard(4, owner, false);
                cards.AddUseGuiData(2, level);
                break;
            case CardType.gold:
                cards.AddUseCard(3, owner, false);
                cards.AddUseGuiData(1, level);
                for (var i = 0; i < level; i++)
                    cards.SetDropGold(cards.nomalGoldCards.ElementAtOrDefault(owner), CardType.gold, owner);
                Battle?.NotifyWonBox(DropItemType.GoldBox, level, Transform.Position);
                break;
            case CardType.platinum:
                cards.AddUseCard(2, owner, false);
                cards.AddUseGuiData(0, level);
                for (var i = 0; i < level; i++)
                    cards.SetDropPlatinum(cards.nomalPlatinumCards.ElementAtOrDefault(owner), CardType.platinum, owner);
                Battle?.NotifyWonBox(DropItemType.PlatinumBox, level, Transform.Position);
                break;
            case CardType.black:
                cards.AddUseCard(1, owner, false);
                // Each pass asks for its own box, so boxes are reported one by one, while gold and
                // platinum report all of theirs in one call.
                for (var i = 0; i < level; i++)
                {
                    var box = cards.AddUseGuiDataBlackCard(cards.nomalBlackCard, 1);
                    Battle?.NotifyWonBox(box, 1, Transform.Position);
                }
                break;
            case CardType.Royal:
                // Wins nothing by itself; it only sets how many cards the second hand shows.
                numReloadSetCards = NUM_RELOAD_CARDS_THREE;
                break;
            case CardType.Infinity:
                numReloadSetCards = NUM_RELOAD_CARDS_MAX;
                break;
        }
    }

    int[] Deal(int count, int[] weights)
    {
        var cards = new int[count];
        for (var i = 0; i < count; i++)
        {
            // The places follow the order of the weights handed in: black, platinum, gold, normal,
            // Royal, Infinity. Place 3 and the -1 of an all-zero table both end as normal cards. A
            // change of order here must be made in SettingCards too.
            cards[i] = (int)(GetRandomCard(weights) switch
            {
                0 => CardType.black,
                1 => CardType.platinum,
                2 => CardType.gold,
                4 => CardType.Royal,
                5 => CardType.Infinity,
                _ => CardType.nomal,
            });
        }
        return cards;
    }
}
