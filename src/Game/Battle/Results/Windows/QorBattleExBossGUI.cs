/*
 * Runs the two cards on which a battle offers an extra boss wave. Init resets both cards, fills in
 * the rewards and marks the danger; TapNextButton swaps the first card for the second, whose
 * answers both end in Choose, which reports one of them and raises ChoiceEnd. Init has to run
 * before each offer, as it lowers ChoiceEnd again. GetDangerType and ShowDanger are static and
 * need no window: they weigh levels and estimated damage by numbers from the text table and set a
 * given sprite.
 */
using System.Globalization;

namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>Offers the extra wave: its rewards, its danger, and the choice.</summary>
public partial class QorBattleExBossGUI : QorBattleGUIBase
{
    // Numbers of the start-up list: whether a danger is shown at all, and below which difference of the levels.
    const int ShowsDanger = 800000924, UltraDangerOfBoss = 800000925, DangerOfBoss = 800000926, UltraDangerOfExBoss = 800000927,
        DangerOfExBoss = 800000928;

    // Parameters for the estimated damage of the player's hits.
    const int FirstPercent = 800002041, FirstFactor = 800002042, SecondPercent = 800002043, SecondSkillPercent = 800002044, SecondFactor = 800002045;

    /// <summary>The offer, and the choice.</summary>
    public SceneObject? window1, window2;
    public PositionTween? window1Tween, window2Tween;

    public Sprite? itemIcon1, itemIcon2;
    public Label? itemNameLabel1, itemNameLabel2;
    public BoxCollider? nextButtonBox, cancelButtonBox, okButtonBox;
    public SceneObject? itemObject1, itemObject2;
    public Sprite? DangerSprite;

    /// <summary>The same mark on the card with the choice.</summary>
    public Sprite? DangerOfChoice;

    /// <summary>Icons of the values that a dress increases.</summary>
    public Sprite? subParam1, subParam2;

    bool DangerSpriteFlag;

    /// <summary>Strength of an enemy compared with the player.</summary>
    public enum DangerTypes
    {
        None = 0,
        Danger = 1,
        UltraDanger = 2,
    }

    /// <summary>
    /// False from Init until an answer is given. While it is true Choose ignores taps, so OK
    /// followed by Cancel reports only the first.
    /// </summary>
    public bool ChoiceEnd { get; private set; }

    static QorBattleManager Battle => QorBattleManager.Instance;

    public void Init()
    {
        ChoiceEnd = false;
        if (window1.Alive() is not { } offer || window2.Alive() is not { } choice)
        {
            // Without a window for the choice, the wave is accepted.
            TapOkButton();
            return;
        }
        SetTweenPositionFrom();
        EnableButtonWindow1(true);
        EnableButtonWindow2(false);
        offer.SetActiveTree(true);
        choice.SetActiveTree(false);

        GetExItemId(out var first, out var second);
        SetItemInfo(first, itemIcon1, itemNameLabel1, subParam1);
        SetItemInfo(second, itemIcon2, itemNameLabel2, subParam2);
        // An id of 0 or less means no reward. With ids 0 and 512 the first object is hidden and
        // the second moves to the middle; with two rewards both keep their places, and with none
        // both are hidden.
        if (first <= 0)
            DisableItemObject(itemObject1);
        else if (second <= 0)
            CenteringItemObject(itemObject1);
        if (second <= 0)
            DisableItemObject(itemObject2);
        else if (first <= 0)
            CenteringItemObject(itemObject2);

        var danger = StrongestOfLastWave() is > 0 and var enemy ? GetDangerType(true, enemy, true) : DangerTypes.None;
        DangerSpriteFlag = ShowDanger(DangerSprite, danger);
        ShowDanger(DangerOfChoice, danger);
    }

    public void TapNextButton()
    {
        window1Tween.Alive()?.Restart();
        // The first card stays active until its tween has run, or it would vanish at once; without
        // a tween the delay is 0. Its button goes off right away, so a second tap can't start the
        // change again.
        CallLater(nameof(DisableWindow1), window1Tween.Alive()?.Duration ?? 0);
        EnableButtonWindow1(false);
        window2.Alive()?.SetActiveTree(true);
        window2Tween.Alive()?.Restart();
        // "Yes" comes to where the second of two quick clicks would land.
        CallLater(nameof(ActiveButtonWindow2), Math.Max(window2Tween.Alive()?.Duration ?? 0, SecondClick.Seconds));
    }

    public void TapOkButton() => Choose(BattleMenu.ExBossOk);

    public void TapCancelButton() => Choose(BattleMenu.ExBossCancel);

    public void GetExItemId(out int itemId1, out int itemId2)
    {
        // Each rank reads two neighbouring columns: Normal 1 and 2, Technical 3 and 4. Any other
        // rank, or a missing battle manager, falls to 5 and 6.
        var first = Battle?.nowRankType switch { BattleRankType.Normal => 1, BattleRankType.Technical => 3, _ => 5 };
        (itemId1, itemId2) = (Item(first), Item(first + 1));

        static int Item(int number) => Tables.GetIntFromLabel("stagedatas", Run.SelectStageID, "ex_boss_item_id" + number);
    }

    public void SetItemInfo(int itemId, Sprite? itemIcon, Label? itemNameLabel, Sprite? subParam)
    {
        if (itemId < 1 || itemIcon.Alive() is not { } icon || itemNameLabel.Alive() is not { } label)
            return;
        // Enabled doubles as the answer whether the table knows the id: an unknown one hides the
        // icon, writes "None Item" and stops before icon and badge are looked up.
        icon.Enabled = Tables.ContainsId("itemdatas", itemId);
        label.Text = icon.Enabled ? Tables.GetItemNameFromID(itemId) : "None Item";
        if (!icon.Enabled)
            return;
        QorIconManager2.Instance.Alive()?.ApplyIcon(icon, User.GetIconID(itemId));
        if (subParam.Alive() is { } badge)
            QorGenericFunction.Instance.UpdateDressSubParamIcon(itemId, badge, 1);
    }

    void CenteringItemObject(SceneObject? go)
    {
        if (go.Alive()?.Transform is { } place)
            place.LocalPosition = place.LocalPosition with { X = 0 };
    }

    void DisableItemObject(SceneObject? go) => go.Alive()?.SetActiveTree(false);

    void EnableButtonWindow1(bool flag) => nextButtonBox.Alive()?.Enabled = flag;

    void EnableButtonWindow2(bool flag)
    {
        okButtonBox.Alive()?.Enabled = flag;
        cancelButtonBox.Alive()?.Enabled = flag;
    }

    void SetTweenPositionFrom()
    {
        window1Tween.Alive()?.Play(false);
        window2Tween.Alive()?.Play(false);
    }

    /// <summary>Estimates the danger from the difference in levels; none for an enemy that one hit would kill.</summary>
    public static DangerTypes GetDangerType(bool isExBoss, int enemyId, bool isBattle)
    {
        // Positive when the player is ahead. If the thresholds were -20 and -10, level 50 against
        // 65 gives -15, not below -20 but below -10: Danger; against 75 it gives -25: UltraDanger.
        // The ultra threshold is tested first because a difference below the smaller number is
        // below both.
        var difference = PlayerLevel(isBattle) - Enemy("lv_rank");
        var danger = difference < Number(isExBoss ? UltraDangerOfExBoss : UltraDangerOfBoss) ? DangerTypes.UltraDanger
            : difference < Number(isExBoss ? DangerOfExBoss : DangerOfBoss) ? DangerTypes.Danger : DangerTypes.None;
        if (danger == DangerTypes.None || Tables.GetIntFromLabel("enemys", enemyId, "stun_resist") == (int)StunRegist.TreasureBox)
            return danger;

        const float unknownDefence = 100_000_000;
        // A negative def_rank is replaced by 100,000,000, which with positive factors drives the
        // estimate far below zero, so the danger stays.
        float attack = PlayerAttack(isBattle), defence = Enemy("def_rank") is >= 0 and var known ? known : unknownDefence;
        // With attack 1000, defence 200, a first hit of 100 percent and factor 2, and a second of
        // 150 percent, skill 200 percent and factor 1, the estimate is 2 * (1000 - 200) + (3000 -
        // 200) = 4400. Health 4000 clears the danger, 5000 keeps it. Neither part is cut off at
        // zero.
        return BlowOf(attack, defence) > Enemy("hp_rank") ? DangerTypes.None : danger;

        int Enemy(string column) => Tables.GetIntFromLabel("enemys", enemyId, column + Run.SelectStageLV);
    }

    /// <returns>There is a danger to show.</returns>
    internal static bool ShowDanger(Sprite? mark, DangerTypes danger)
    {
        if (mark.Alive() is not { } sprite)
            return false;
        sprite.Enabled = danger != DangerTypes.None;
        if (sprite.Enabled)
        {
            sprite.SpriteName = danger == DangerTypes.Danger ? "ic_danger" : "ic_danger2";
            sprite.Transform.LocalScale = new(danger == DangerTypes.Danger ? 122 : 170, 61, 1);
        }
        return sprite.Enabled;
    }

    void DisableWindow1() => window1.Alive()?.SetActiveTree(false);

    void ActiveButtonWindow2() => EnableButtonWindow2(true);

    protected override void StartStep() => Battle?.battleExBossGUI = this;

    protected override void DestructionStep()
    {
        // Clears the manager's reference only while it still points here, so a window that has
        // registered since keeps its place.
        if (Battle?.battleExBossGUI == this)
            Battle.battleExBossGUI = null;
    }

    /// <summary>The player's, by the numbers of the start-up list.</summary>
    static float BlowOf(float attack, float defence) =>
        Number(FirstFactor) * (Number(FirstPercent) * 0.01f * attack - defence)
        + Number(SecondFactor) * (Number(SecondPercent) * 0.01f * attack * Number(SecondSkillPercent) * 0.01f - defence);

    /// <summary>
    /// Text that can't be parsed counts as 0. The invariant culture reads 0.5 the same way whatever
    /// the device's language.
    /// </summary>
    static float Number(int text) => float.TryParse(Tables.GetText(text), CultureInfo.InvariantCulture, out var number) ? number : 0;

    static int PlayerLevel(bool isBattle)
    {
        var level = QorUserStatusManager.Instance.GetLevel();
        return !isBattle ? OfStage().AdjustPlayerLevel(level) : Battle?.AdjustFixedDeckStagePlayerLevel(level) ?? level;
    }

    static int PlayerAttack(bool isBattle)
    {
        var character = QorUserStatusManager.Instance.CharaInfo;
        // The fallback to the player's own character belongs to the battle branch only, as ??
        // binds tighter than the conditional. No character at all gives attack 0.
        return (!isBattle ? OfStage().AdjustPlayerCharacterInfo(character) : Battle?.AdjustFixedDeckStagePlayerCharacterInfo(character)
            ?? character)?.charaAtk ?? 0;
    }

    /// <summary>The party that some stages lend to the player.</summary>
    static QorFixedDeckStageBattleData OfStage()
    {
        var stage = new QorFixedDeckStageBattleData();
        stage.InitializeSet(Run.SelectStageID);
        return stage;
    }

    int StrongestOfLastWave()
    {
        // No mark is wanted while the number is 0 or unreadable. An empty or missing list of waves
        // gives 0 as well.
        if (Number(ShowsDanger) == 0 || Run.BattleData.waveDatas is not [.., var last])
            return 0;
        var (strongest, highest) = (0, 0);
        foreach (var pop in last.enemyPops)
        {
            var rank = Tables.GetIntFromLabel("enemys", pop.enemyID, "lv_rank" + Run.SelectStageLV);
            // Strictly greater, so the first of equals wins and a level of 0 or less is not
            // chosen: levels 40, 55, 55 yield the second enemy.
            if (rank > highest)
                (strongest, highest) = (pop.enemyID, rank);
        }
        return strongest;
    }

    void Choose(BattleMenu answer)
    {
        if (ChoiceEnd)
            return;
        pushButton(answer, 0);
        EnableButtonWindow2(false);
        ChoiceEnd = true;
        DangerSprite.Alive()?.Enabled = DangerSpriteFlag;
    }
}
