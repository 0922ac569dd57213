using System.Collections;
using CardType = Vantoria.Game.Battle.Hud.Aiming.EvolvedGamblerCardUI.CardType;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Copper Fortune: Deals cards; the player turns one. Once in a wave: then the dealer steps aside until the next.</summary>
public partial class QorEvolvedGamblerPlayerBattleController : QorEvolvedPlayerBattleController, ICardDealer
{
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
    public float waitFadeOut;

    /// <summary>The same rates with the weapon that is made for the dealer.</summary>
    public int shinBlackCardRate = 8, shinPlatinumCardRate = 32, shinGoldCardRate = 40, royalCardRate = 8, infinityCardRate = 8;

    /// <summary>Cards of a second deal.</summary>
    public int NUM_RELOAD_CARDS_MAX = 5;
    public int NUM_RELOAD_CARDS_THREE = 3;

    internal EvolvedGamblerCardUI? evolvedGamblerCardUI;

    /// <summary>Has played in this wave.</summary>
    [Lasts("evo_gb_skill")]
    internal bool useSkill;

    [Passing]
    string[] targetStringNames = [];

    SceneObject? cardObject;

    /// <summary>The next touch begins the game.</summary>
    bool collisionAttackFlag;

    [Passing]
    bool selectCardNow;
    [Passing]
    CardType nowSelectCardType;

    int numReloadSetCards;

    public class MilionairePreviewSkillSetting
    {
        public string skillName = "";
    }

    [field: NotStored]
    [field: Passing]
    public int[] selectCards { get; private set; } = [];

    [field: NotStored]
    [field: Passing]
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

    /// <summary>A hand of cards is neither a skill nor an attack in steps.</summary>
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
        // Who has only played his hand is back in the next wave, also where the fallen stay down.
        if (nowMode.IsInLine())
            forceRestoreNextWave = true;
        else if (nowMode == CharaMode.Out)
            forceRestoreNextWave = false;
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        if (cardObject == null && Battle is { battleMode: not QorBattleManager.BattleMode.Preview } battle)
        {
            if (battle.battleShotUIManager.Alive() is { } windows
                && QorPatchManager.Instance.GetAssetBundleObject(Object, cardPrefabName) is SceneObject template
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
            Retire();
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
    }

    protected override void DestructionStep()
    {
        Destroy(cardObject.Alive());
        base.DestructionStep();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [cardPrefabName, skillBeforeName, skillBeforeNPCName, skillAfterName], cardSkillEffectNames, countDownSkillEffectNames,
            [.. previewSkillSettings.Concat(previewNpcSkillSettings).Select(preview => preview.skillName)]);
    }

    bool IsOffStage => Battle?.CheckStageOut(Transform.Position) == true;

    /// <summary>Nobody is left to be struck. The cards still win boxes, but everybody waits for them.</summary>
    static bool IsAwaited => Battle?.battleMode == QorBattleManager.BattleMode.Game && IsDecided;

    void Touch()
    {
        if (!goHitAttack && collisionAttackFlag && nowMode is CharaMode.Shot or CharaMode.Standby or CharaMode.PreViewShot)
            BeginBlow();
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
            Retire();
    }

    IEnumerator EndOf(string? skill)
    {
        if (!IsAwaited && goSkill(skill, true, false) != null)
            yield return Ending();
    }

    IEnumerator Ending()
    {
        var patience = new Patience();
        while (base.IsSkillInterval() && patience.With(this))
            yield return null;
    }

    void DealAnew()
    {
        ResetSkillStatus();
        SettingCards();
        useSkill = false;
    }

    SceneObject? Show(string? skill, Vector3 place) => GoDirectSkill(skill, false, place, Quaternion.Identity, 0);
}
