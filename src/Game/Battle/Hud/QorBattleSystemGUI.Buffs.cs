/*
 * Shows the party's bonuses on label panels, group by group, in a routine that a touch can cut
 * short. StartBuffEvent takes the item entries from ValuesOf and the texts of the deck effects
 * from DeckTexts, starts the panels, and waits in AfterLast before it goes on to the next group.
 * EndBonuses, which answers a touch, stops the routine and hides the panels. HideBonuses alone
 * only clears them, and a running routine goes on with its next group.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Hud;

// Announces the party's new bonuses, one group after another.
public partial class QorBattleSystemGUI
{
    const float Gap = 0.3f;
    const int NoResurrection = 800001900;

    /// <summary>Seconds for which one group is shown.</summary>
    public float buffDispTime = 1;

    public QorBuffLabelGUI? playerBuffGUI, friendBuffGUI, npcBuffGUI, specialStageDressBuffGUI, stageGUI;

    /// <summary>Two, which take turns.</summary>
    public QorBuffLabelGUI?[] deckEffectGUI = [];

    /// <summary>
    /// Set from the start of the announcement until a touch; the routine's own end leaves it set,
    /// so the next touch still hides the panels.
    /// </summary>
    bool isTelling;

    IEnumerable<QorBuffLabelGUI?> BuffPanels => [playerBuffGUI, friendBuffGUI, npcBuffGUI, specialStageDressBuffGUI, stageGUI, .. deckEffectGUI];

    /// <summary>
    /// Announces the party's bonuses, but not where the pull is explained: its words stand in the same place. Whoever already pulls wants to play.
    /// </summary>
    public IEnumerator StartBuffEvent()
    {
        if (Battle?.CheckTutorial() == true || Battle?.nowShotPlayer.Alive()?.GetNowMode() is CharaMode.Pull or CharaMode.Shot)
            yield break;
        var record = QorDynamicStatusManager.Instance.BattleData;
        var player = QorUserStatusManager.Instance.Alive()?.GetPlayerCharacterInfo();
        var friend = record.friendInfo;
        // Set before the wait for the missions, so a touch during that wait already cancels the
        // announcement.
        isTelling = true;
        // The missions lie over the same place.
        while (Battle?.battleMenuMissionGUI.Alive()?.activeFlag == true)
            yield return null;
        // Player and friend are started without a wait between them, so one wait serves both; if
        // neither starts, the next group follows at once.
        var isOwn = playerBuffGUI.Alive()?.StartEvent(buffDispTime, ValuesOf(record.PlayerPrincessBuff, player, isFriend: false)) == true;
        var isOther = friendBuffGUI.Alive()?.StartEvent(buffDispTime, ValuesOf(record.FriendPrincessBuff, friend, isFriend: true)) == true;
        if (isOwn || isOther)
            yield return AfterLast();

        if (record.NpcBuffs.Count > 0 && npcBuffGUI.Alive()?.StartNpcEvent(buffDispTime) is > 0 and var needed)
            yield return AfterLast(needed);
        if (record.LabelGUISpecialStageDressBuffs.Count > 0 && specialStageDressBuffGUI.Alive()?.StartSpecialStageDressEvent(buffDispTime) == true)
            yield return AfterLast();
        // The first text goes to panel 1, the next to 0, then 1 again. A text whose panel does not
        // start is skipped and leaves the turn as it is. DeckTexts returns nothing unless there
        // are exactly two panels, which keeps both indexes valid.
        var panel = 1;
        foreach (var text in DeckTexts())
        {
            if (deckEffectGUI[panel].Alive()?.StartDeckEffectEvent(buffDispTime, text) != true)
                continue;
            panel ^= 1;
            yield return AfterLast();
        }
        if (stageGUI != null && Battle?.IsNoneResurrectionBattle() == true && !QorBattleManager.HasAttributes)
            stageGUI.StartDeckEffectEvent(buffDispTime, QorDataTableManager.Instance.GetText(NoResurrection));
    }

    /// <summary>Whoever touches the screen wants to play.</summary>
    internal void EndBonuses()
    {
        if (!isTelling)
            return;
        isTelling = false;
        // The routine is stopped on the battle manager, so it has to be started there and not on
        // this component.
        Battle?.StopRoutine(nameof(StartBuffEvent));
        HideBonuses();
    }

    void HideBonuses()
    {
        foreach (var panel in BuffPanels)
            panel.Alive()?.Hide();
    }

    IEnumerator AfterLast() => AfterLast(buffDispTime);

    /// <summary>A wave that is being announced comes first.</summary>
    IEnumerator AfterLast(float needed)
    {
        // With the default time this is 1 + 0.3 = 1.3 seconds.
        yield return Wait.Seconds(needed + Gap);
        while (waveGUI.Alive()?.isViewing == true)
            yield return null;
    }

    /// <summary>Dresses, accessories and the companion.</summary>
    static QorBuffLabelGUI.UIValue[] ValuesOf(QorPrincessEquipItems worn, QorCharacterInfo? who, bool isFriend)
    {
        var values = new List<QorBuffLabelGUI.UIValue>();
        var (dress, second) = (worn.getData(QorItemEquipPrincessStatus.PRINCESS_TYPE.DRESS),
            worn.getData(QorItemEquipPrincessStatus.PRINCESS_TYPE.DRESS_2));
        // The second dress is told only inside the first one's entry: without a main bonus on the
        // first, it is left out too.
        if (dress.IsExistBuffMain)
            values.Add(new(dress.ItemId, dress.MainValue, !isFriend, second.IsExistBuffMain, second.MainValue, false));
        if (!isFriend && worn.getData(QorItemEquipPrincessStatus.PRINCESS_TYPE.ACCSE_1) is { IsExistBuffMain: true } accessory)
            values.Add(new(accessory.ItemId, accessory.MainValue, false, false, 0, false));
        if (worn.getData(QorItemEquipPrincessStatus.PRINCESS_TYPE.MYACCSE) is { IsExistBuffMain: true } own)
            values.Add(new(own.ItemId, own.MainValue, false, false, 0, true));
        if (who != null && QorGenericFunction.Instance.CheckSupporterHaveEffectSkill(who.supporterItemId))
        {
            // A friend's level comes with the friend's data; the player's own is looked up among
            // the user's items.
            var level = isFriend ? who.supporterItemLv : User.GetItemLevel(who.supporterItemId);
            values.Add(new(who.supporterItemId, QorBuffLabelGUI.SupporterEffectID, false, false, 0, false) { supLevel = level });
        }
        return [.. values];
    }

    /// <summary>
    /// Effects of the party's members that count in this battle, by their titles: those of two members with the same title both count.
    /// </summary>
    internal List<string> DeckTexts()
    {
        if (Battle is not { } battle || deckEffectGUI.Length != 2)
            return [];
        // Of several effects of this type with equal rates, the first is kept.
        const QorDeckEffectData.EffectTypes reduction = QorDeckEffectData.EffectTypes.PowerfulEnemyDamageReduction;
        // Only the best one counts.
        var shield = battle.m_DeckEffectDatas.Where(effect => effect.EffectType == reduction).MaxBy(effect => effect.EffectRate);
        // The chosen reduction passes whatever the battle's kind; other effects about attributes
        // pass only in an attribute battle. Effects with the same BoundaryCount form one group,
        // which goes under the title of its first effect. Groups with equal titles are then merged
        // and equal lines counted: two groups titled T with the line A each give one text, T above
        // "A (×2)".
        return
        [
            .. battle.m_DeckEffectDatas
                .Where(effect => effect.EffectType == reduction ? effect == shield : !effect.IsAboutAttributes || battle.IsAttributeBattle())
                .GroupBy(effect => effect.BoundaryCount).GroupBy(member => member.First().TitleGuiText, member => member.Select(effect => effect.EffectGuiText))
                .Select(title => string.Join('\n', title.SelectMany(lines => lines).CountBy(line => line)
                    .Select(line => line.Value > 1 ? $"{line.Key} (×{line.Value})" : line.Key).Prepend(title.Key))),
        ];
    }
}
