using System.Collections;
using CardType = Vantoria.Game.Battle.Hud.Aiming.EvolvedGamblerCardUI.CardType;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Copper Fortune: Deals cards; the player turns one. Once in a wave: then the dealer steps aside until the next.</summary>
public partial class QorEvolvedGamblerPlayerBattleController : QorEvolvedPlayerBattleController, ICardDealer
{
    const int CardsWithoutRow = 5;

    /// <summary>The row of cards.</summary>
    public string cardPrefabName = "";

    /// <summary>Skills before the cards are dealt, and after the attack.</summary>
    public string skillBeforeName = "", skillBeforeNPCName = "";
    public string skillAfterName = "";

    /// <summary>Seconds for the choice.</summary>
    public float selectMaxTime = 5;

    /// <summary>Seconds after a change of mode in which the dealer may still lie against something.</summary>
    public float groundCollisionLockTime = 0.1f;

    /// <summary>Percent for one battle, shared among its waves.</summary>
    public int blackCardRate = 16, platinumCardRate = 32, goldCardRate = 48;

    /// <summary>By skill level: the skill of each kind of card.</summary>
    public string[] normalCardSkillNames = new string[5], goldCardSkillNames = new string[5], platinumCardSkillNames = new string[5],
        blackCardSkillNames = new string[5];
    public string[] normalNpcCardSkillNames = new string[5], goldNpcCardSkillNames = new string[5], platinumNpcCardSkillNames = new string[5],
        blackNpcCardSkillNames = new string[5];

    public MilionairePreviewSkillSetting[] previewSkillSettings = [], previewNpcSkillSettings = [];

    /// <summary>A card comes; a card is turned.</summary>
    public string arrivalSkillName = "", selectSkillName = "";

    /// <summary>By kind of the turned card.</summary>
    public string[] cardSkillEffectNames = new string[4];

    /// <summary>The first one runs while the player chooses, at a place from the dealer.</summary>
    public string[] countDownSkillEffectNames = new string[5];
    public Vector3 countDownPosition;

    /// <summary>Seconds from the choice until the cards leave.</summary>
    public float waitFadeOut = 1;

    /// <summary>The same rates with the weapon that is made for the dealer.</summary>
    public int shinBlackCardRate = 8, shinPlatinumCardRate = 32, shinGoldCardRate = 40, royalCardRate = 8, infinityCardRate = 8;

    /// <summary>Cards of a second deal.</summary>
    public int NUM_RELOAD_CARDS_MAX = 5;
    public int NUM_RELOAD_CARDS_THREE = 3;

    internal EvolvedGamblerCardUI? evolvedGamblerCardUI;

    /// <summary>Has played in this wave.</summary>
    internal bool useSkill;

    string[] targetStringNames = [];

    SceneObject? cardObject;

    /// <summary>The next touch begins the game.</summary>
    bool collisionAttackFlag;

    bool selectCardNow;
    CardType nowSelectCardType;

    int numReloadSetCards;

    public class MilionairePreviewSkillSetting
    {
        public string skillName = "";
    }

    [field: NotStored]
    public int[] selectCards { get; private set; } = [];

    [field: NotStored]
    public int[] reSelectCards { get; private set; } = [];

    public override void GoNormalSkill(int index, bool isMain) => Begin(index);

    public override void GoTapSkill(int index)
    {
        if (!goHitAttack && collisionAttackFlag)
            Begin(index);
    }

    public override void GoHitSkill()
    {
        if (IsOffStage)
            return;
        base.GoHitSkill();
        if (collisionAttackFlag)
            Begin(skillLevel - 1);
    }

    public override bool IsSkillInterval() => waitForSkillFinish || base.IsSkillInterval();

    public override bool IsTapSkillInterval() => waitForSkillFinish;

    public override bool CheckOneMoreAttack() => false;

    /// <summary>While playing cards he can't be thrown out of the stage.</summary>
    public override void SetOutMode(bool deadHeart)
    {
        if (!useSkill || nowMode == CharaMode.Shot)
            base.SetOutMode(deadHeart);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        collisionAttackFlag = nowMode is CharaMode.Shot or CharaMode.PreViewShot
            || collisionAttackFlag && nowMode is CharaMode.Standby or CharaMode.HitSkill or CharaMode.TapSkill;
        if (nowMode is CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut)
            ResetSkillStatus();
        if (nowMode == CharaMode.Out)
            forceRestoreNextWave = false;
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        if (cardObject == null && Battle is { battleMode: not QorBattleManager.BattleMode.Preview } battle)
        {
            if (battle.battleShotUIManager.Alive() is { } windows && QorPatchManager.Instance.GetAssetBundleObject(Object, cardPrefabName) is SceneObject template
                && Instantiate(template, windows.Transform) is { } row)
            {
                cardObject = row.At(0, 0);
                evolvedGamblerCardUI = row.Get<EvolvedGamblerCardUI>();
                evolvedGamblerCardUI.Alive()?.bc = this;
                row.SetActive(false);
            }
            SettingCards();
        }
        forceRestoreNextWave = true;
        return base.NotifyBattleInitialize();
    }

    public override void NortifySetupNextWaveState()
    {
        base.NortifySetupNextWaveState();
        DealAnew();
    }

    public override void NotifyBattleRetry()
    {
        base.NotifyBattleRetry();
        DealAnew();
        forceRestoreNextWave = true;
    }

    public override void NotifyBattleContinue(bool powerUpFlag)
    {
        base.NotifyBattleContinue(powerUpFlag);
        DealAnew();
        forceRestoreNextWave = true;
    }

    public override void NotifyBattleWin()
    {
        base.NotifyBattleWin();
        Object.SetActive(true);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        store.SetBool(key + "evo_gb_skill", useSkill);
        for (var i = 0; i < selectCards.Length; i++)
            store.SetInt(key + "evo_card" + i, selectCards[i]);
        for (var i = 0; i < reSelectCards.Length; i++)
            store.SetInt(key + "evo_card_re" + i, reSelectCards[i]);
        store.SetBool(key + "evo_gb_nw", forceRestoreNextWave);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        useSkill = store.GetBool(key + "evo_gb_skill");
        for (var i = 0; i < selectCards.Length; i++)
            selectCards[i] = store.GetInt(key + "evo_card" + i);
        if (selectCards.Any(BringsMore))
            reSelectCards = [.. Enumerable.Range(0, NUM_RELOAD_CARDS_MAX).Select(i => store.GetInt(key + "evo_card_re" + i))];
        forceRestoreNextWave = store.GetBool(key + "evo_gb_nw");
    }

    /// <summary>In a restored battle a gambler who has already played stands aside.</summary>
    public override void RecoveryAfter()
    {
        base.RecoveryAfter();
        if (useSkill && IsField())
            StepAside();
    }

    public void ShowArrival(Vector3 position) => Show(arrivalSkillName, position);

    public void SelectTapCard(CardType cardType, SceneObject selectCardObj)
    {
        var place = selectCardObj.Transform.Position;
        Show(selectSkillName, place);
        Show(cardSkillEffectNames.ElementAtOrDefault(Math.Min((int)cardType, (int)CardType.black)), place);
        Choose(cardType);
    }

    /// <summary>As many chances in a battle of one wave as in one of many.</summary>
    public void SettingCards()
    {
        var record = QorDynamicStatusManager.Instance.BattleData;
        var waves = Battle?.IsExWaveBattle() == true ? record.GetWaveCount() : record.GetWaveCountNotEx();
        var isArmed = IsEquippedSpecialWeapon();
        var (black, platinum, gold) = isArmed
            ? (Share(shinBlackCardRate), Share(shinPlatinumCardRate), Share(shinGoldCardRate)) : (Share(blackCardRate), Share(platinumCardRate), Share(goldCardRate));
        var (royal, infinity) = isArmed && !isNpc ? (Share(royalCardRate), Share(infinityCardRate)) : (0, 0);
        if (isNpc)
            black = 0;
        var count = evolvedGamblerCardUI.Alive()?.cardNum ?? CardsWithoutRow;
        selectCards = Deal(count, [black, platinum, gold, Math.Max(100 - black - platinum - gold - royal - infinity, 0), royal, infinity]);
        if (selectCards.Any(BringsMore))
            reSelectCards = Deal(NUM_RELOAD_CARDS_MAX, [black, platinum, gold, Math.Max(100 - black - platinum - gold, 0)]);

        int Share(int rate) => waves == 0 ? 0 : rate / waves;
    }

    /// <summary>The place of a weight, or -1 when all are 0.</summary>
    int GetRandomCard(int[] weightTable)
    {
        var drawn = Rand.Range(1, weightTable.Sum() + 1);
        for (var i = 0; i < weightTable.Length; i++)
        {
            if (weightTable[i] > 0 && drawn <= weightTable[i])
                return i;
            drawn -= weightTable[i];
        }
        return -1;
    }

    void ResetSkillStatus()
    {
        StopRoutine(nameof(StartSelectCardSkill));
        cardObject.Alive()?.SetActive(false);
        if (waitForSkillFinish)
            GetSkillManager()?.EndSkill();
        waitForSkillFinish = false;
        SetMuteki(false);
    }

    protected override void ContactStep(Contact c)
    {
        base.ContactStep(c);
        Touch();
    }

    protected override void TouchingStep(Contact c)
    {
        base.TouchingStep(c);
        if (Time.Now >= modeStartTime + groundCollisionLockTime)
            Touch();
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        ResetSkillStatus();
        if (powerUpSweets)
            StartBodyScalingOut(true);
    }

    protected override void DestructionStep()
    {
        Destroy(cardObject.Alive());
        base.DestructionStep();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        string?[] own =
        [
            .. normalCardSkillNames, .. goldCardSkillNames, .. platinumCardSkillNames, .. blackCardSkillNames, .. normalNpcCardSkillNames, .. goldNpcCardSkillNames,
            .. platinumNpcCardSkillNames, .. blackNpcCardSkillNames, cardPrefabName, skillBeforeName, skillBeforeNPCName, skillAfterName, arrivalSkillName,
            selectSkillName, .. cardSkillEffectNames, .. countDownSkillEffectNames, .. previewSkillSettings.Select(preview => preview.skillName),
            .. previewNpcSkillSettings.Select(preview => preview.skillName),
        ];
        abnames.AddRange(own.Where(name => !string.IsNullOrEmpty(name))!);
    }

    static bool BringsMore(int card) => (CardType)card is CardType.Royal or CardType.Infinity;

    bool IsOffStage => Battle?.CheckStageOut(Transform.Position) == true;

    /// <summary>The player's own dealer, a friend's, a member of the party.</summary>
    int Owner => isNpc ? 2 : IsFriend() ? 1 : 0;

    /// <summary>A body tells how many cards of one battle win something; all dealers share them.</summary>
    bool HasPlayedAllCards => GetAvatar()?.GetAvatarBody().Alive()?.Object.Get<QorVadiroPlayerBodyData>() is { } body
        && QorDynamicStatusManager.Instance.BattleData.EvolvedGamblerSlotData.CountCards() >= body.GetIntData(0);

    void Touch()
    {
        if (goHitAttack || !collisionAttackFlag || nowMode is not (CharaMode.Shot or CharaMode.Standby or CharaMode.PreViewShot))
            return;
        // The game begins with the next frame, like any blow: a contact is no place to make objects.
        (goHitAttack, struckAt) = (true, Transform.Position);
    }

    void Begin(int index)
    {
        collisionAttackFlag = false;
        if (IsOffStage || !IsRunning() || waitForSkillFinish)
            return;
        (useSkill, waitForSkillFinish) = (true, true);
        GetRigidbody()?.IsKinematic = true;
        StartRoutine(nameof(StartSelectCardSkill), StartSelectCardSkill(index));
    }

    IEnumerator StartSelectCardSkill(int index)
    {
        SetMuteki(true);
        numReloadSetCards = 0;
        // The blow of the one that was run into comes first.
        yield return Ending();
        if (Battle?.battleMode == QorBattleManager.BattleMode.Preview)
        {
            var previews = isNpc ? previewNpcSkillSettings : previewSkillSettings;
            yield return EndOf(previews.Length == 0 ? null : previews[Rand.Range(0, previews.Length)].skillName);
        }
        else
        {
            if (HasPlayedAllCards)
            {
                Array.Clear(selectCards);
                Array.Clear(reSelectCards);
            }
            yield return EndOf(isNpc ? skillBeforeNPCName : skillBeforeName);
            yield return Pick(selectCards, 0);
            var first = Play(index);
            if (numReloadSetCards > 0)
            {
                yield return EndOf(first);
                yield return Pick(reSelectCards, numReloadSetCards);
                first = Play(index);
            }
            yield return EndOf(first);
        }
        yield return EndOf(skillAfterName);
        SetMuteki(false);
        waitForSkillFinish = false;
        if (Battle?.battleMode != QorBattleManager.BattleMode.Preview)
            StepAside();
    }

    /// <summary>Without a choice the first one counts. Time stands still while something is struck.</summary>
    /// <param name="again">Cards of a second deal.</param>
    IEnumerator Pick(int[] cards, int again)
    {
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
        for (var left = selectMaxTime; left > 0 && !selectCardNow; left -= IsInHitStop() ? 0 : Time.Frame)
            yield return null;
        if (clock.Alive() is { isEnd: false } running)
            running.CancelSkill();
        if (!selectCardNow)
        {
            row.TapCardFlag(true);
            if (row.GetCardList() is [var card, ..])
                SelectTapCard(row.GetCardTypes()[0], card);
            else
                Choose((CardType)cards.FirstOrDefault());
        }
        yield return Wait.Seconds(waitFadeOut);
        shown.SetActive(false);
    }

    void Choose(CardType card) => (nowSelectCardType, selectCardNow) = (card, true);

    /// <summary>Chooses the skill of the turned card and gives its reward.</summary>
    string? Play(int index)
    {
        Book();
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
        return targetStringNames.ElementAtOrDefault(Math.Clamp(index, 0, Math.Max(targetStringNames.Length - 1, 0)));
    }

    void Book()
    {
        var (cards, owner, level) = (QorDynamicStatusManager.Instance.BattleData.EvolvedGamblerSlotData, Owner, Math.Max(skillLevel, 1));
        switch (nowSelectCardType)
        {
            case CardType.nomal:
                foreach (var result in (ReadOnlySpan<GamblerSlotType>)[GamblerSlotType.WEPON_FEVER, GamblerSlotType.ACCESORY_FEVER, GamblerSlotType.DRESS_FEVER, GamblerSlotType.GOODS_FEVER])
                    Battle?.NotifyGambleSlotItem((int)result, level, Transform.Position);
                cards.AddUseCard(4, owner, false);
                cards.AddUseGuiData(2, level);
                break;
            case CardType.gold:
                cards.AddUseCard(3, owner, false);
                cards.AddUseGuiData(1, level);
                for (var i = 0; i < level; i++)
                    cards.SetDropGold(cards.nomalGoldCards.ElementAtOrDefault(owner), CardType.gold, owner);
                break;
            case CardType.platinum:
                cards.AddUseCard(2, owner, false);
                cards.AddUseGuiData(0, level);
                for (var i = 0; i < level; i++)
                    cards.SetDropPlatinum(cards.nomalPlatinumCards.ElementAtOrDefault(owner), CardType.platinum, owner);
                break;
            case CardType.black:
                cards.AddUseCard(1, owner, false);
                for (var i = 0; i < level; i++)
                    cards.AddUseGuiDataBlackCard(cards.nomalBlackCard, 1);
                break;
            case CardType.Royal:
                numReloadSetCards = NUM_RELOAD_CARDS_THREE;
                break;
            case CardType.Infinity:
                numReloadSetCards = NUM_RELOAD_CARDS_MAX;
                break;
        }
    }

    IEnumerator EndOf(string? skill)
    {
        if (goSkill(skill, true, false) != null)
            yield return Ending();
    }

    IEnumerator Ending()
    {
        var patience = new Patience();
        while (base.IsSkillInterval() && patience.With(this))
            yield return null;
    }

    int[] Deal(int count, int[] weights)
    {
        var cards = new int[count];
        for (var i = 0; i < count; i++)
        {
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

    void DealAnew()
    {
        ResetSkillStatus();
        SettingCards();
        useSkill = false;
    }

    void StepAside()
    {
        SetNowMode(CharaMode.DeadOut);
        Object.SetActive(false);
    }

    SceneObject? Show(string? skill, Vector3 place) => GoDirectSkill(skill, false, place, Quaternion.Identity, 0);
}
