/*
 * Holds the starting point of a chain of windows as plain values: the phase before each window,
 * the tapped button and the list it belongs to. OpenPhase in QorStageSelectController feeds it
 * through RecordWayBack. Init starts a new chain, and the Once setters then keep the first phase
 * they are given. SavePlayerPrefs writes the chain under keys of one slot, and LoadPlayerPrefs
 * puts it back when a stage or its list is reopened. Both must agree on the key names and on the
 * bits of Flag.
 */
using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StageSelect.Menu;

/// <summary>Remembers where a chain of lists and pop-ups began, so that the way back leads there. It outlives a battle.</summary>
public class QorStageSelectMenuEventReturn
{
    /// <summary>
    /// The slot number follows and then the name of the value, so slot 2 keeps its rank phase under
    /// "er2beforeRankListPhase". The names begin with a letter, so slots 1 and 11 cannot share a
    /// key.
    /// </summary>
    const string PP_KEY_HEAD = "er";

    /// <summary>
    /// These bits are stored as one number, so each must keep its value or saved chains are read
    /// wrongly.
    /// </summary>
    [Flags]
    enum Flag
    {
        PassageStageSelectComposite = 1,
        ButtonIsNormal = 2,
        ButtonIsFromList = 4,
        ButtonIsFirst = 8,
    }

    /// <summary>
    /// NONE means that nothing is recorded yet. Any other value stays until Init,
    /// InitBeforeRankListPhase or LoadPlayerPrefs replaces it.
    /// </summary>
    public STAGE_PHASE beforeRankListPhase { get; private set; }
    public STAGE_PHASE beforeNeedCoinPhase { get; private set; }
    public STAGE_PHASE beforeSelectBackerPhase { get; private set; }
    STAGE_PHASE beforeEquipRecommendItemListPhase { get; set; }
    STAGE_PHASE beforeEquipRecommendUseConfirmPhase { get; set; }
    STAGE_PHASE beforeEquipRecommendDeckConfirmPhase { get; set; }
    STAGE_PHASE beforeEquipRecommendIntrusionBattlePhase { get; set; }

    public bool isPassageStageSelectComposite { get; set; }
    public int selectCompositeGroupID { get; set; }
    public bool isPassageEventStageList { get; private set; }

    /// <summary>The button whose tap started the chain, and the kind of tap: a replay needs both.</summary>
    public string eventStageButtonID { get; private set; } = "";
    public bool eventStageButtonIsNormal { get; private set; } = true;
    public bool eventStageButtonIsFromList { get; private set; }
    public bool eventStageButtonIsFirst { get; private set; }

    public STAGE_TYPE listStageType { get; private set; }
    public int selectStageID { get; private set; }

    public void SetBeforeRankListPhaseOnce(STAGE_PHASE phase) => beforeRankListPhase = First(beforeRankListPhase, phase);

    public void SetBeforeNeedCoinPhaseOnce(STAGE_PHASE phase) => beforeNeedCoinPhase = First(beforeNeedCoinPhase, phase);

    public void SetBeforeSelectBackerPhaseOnce(STAGE_PHASE phase) => beforeSelectBackerPhase = First(beforeSelectBackerPhase, phase);

    public void SetBeforeEquipRecommendItemListPhaseOnce(STAGE_PHASE phase) =>
        beforeEquipRecommendItemListPhase = First(beforeEquipRecommendItemListPhase, phase);

    public void SetBeforeEquipRecommendUseConfirmPhaseOnce(STAGE_PHASE phase) =>
        beforeEquipRecommendUseConfirmPhase = First(beforeEquipRecommendUseConfirmPhase, phase);

    public void SetBeforeEquipRecommendDeckConfirmPhaseOnce(STAGE_PHASE phase) =>
        beforeEquipRecommendDeckConfirmPhase = First(beforeEquipRecommendDeckConfirmPhase, phase);

    public void SetBeforeEquipRecommendIntrusionBattlePhaseOnce(STAGE_PHASE phase) =>
        beforeEquipRecommendIntrusionBattlePhase = First(beforeEquipRecommendIntrusionBattlePhase, phase);

    /// <summary>
    /// Setting the three phases to NONE is what lets the Once setters record again. The kind of tap
    /// and selectStageID are left as they were.
    /// </summary>
    public void Init(bool isPassageEventStageList)
    {
        eventStageButtonID = "";
        beforeRankListPhase = beforeNeedCoinPhase = beforeSelectBackerPhase = STAGE_PHASE.NONE;
        isPassageStageSelectComposite = false;
        selectCompositeGroupID = 0;
        this.isPassageEventStageList = isPassageEventStageList;
        listStageType = STAGE_TYPE.NONE;
    }

    /// <summary>
    /// Forgets only the phase before the ranks, so the next opening of the ranks records a new one
    /// while the rest of the chain stays.
    /// </summary>
    public void InitBeforeRankListPhase() => beforeRankListPhase = STAGE_PHASE.NONE;

    /// <summary>
    /// Leaves eventStageButtonIsFromList at its earlier value, so that flag says nothing about a
    /// normal tap.
    /// </summary>
    public void SetTapStageButtonPrms(string id, bool isFirst) =>
        (eventStageButtonID, eventStageButtonIsFirst, eventStageButtonIsNormal) = (id, isFirst, true);

    public void SetTapEventStageIDButtonPrms(string id, bool isFromList, bool isFirst) =>
        (eventStageButtonID, eventStageButtonIsFromList, eventStageButtonIsFirst, eventStageButtonIsNormal) = (id, isFromList, isFirst, false);

    public void SetCheckWeekLimitStagePrms(STAGE_TYPE type, int id) => (listStageType, selectStageID) = (type, id);

    public bool IsSetEventStageButtonID() => eventStageButtonID != "";

    public void SavePlayerPrefs(int slotNo)
    {
        var head = PP_KEY_HEAD + slotNo;
        // Phases and list types are stored as the numbers of their enums. Renumbering an enum
        // would change the meaning of what is already saved.
        Preferences.SetInt(head + "beforeSelectBackerPhase", (int)beforeSelectBackerPhase);
        Preferences.SetInt(head + "beforeNeedCoinPhase", (int)beforeNeedCoinPhase);
        Preferences.SetInt(head + "beforeRankListPhase", (int)beforeRankListPhase);
        Preferences.SetInt(head + "selectCompositeGroupID", selectCompositeGroupID);
        // After a battle the list of all events is no longer behind the stage.
        isPassageEventStageList = false;
        Preferences.SetString(head + "eventStageButtonID", eventStageButtonID);
        Preferences.SetInt(head + "listStageType", (int)listStageType);
        Preferences.SetInt(head + "selectStageID", selectStageID);
        // A first tap on a normal button, with no list and no composite stage, gives 2 + 8 = 10.
        Preferences.SetInt(head + "flags", (int)(Set(Flag.PassageStageSelectComposite, isPassageStageSelectComposite)
            | Set(Flag.ButtonIsNormal, eventStageButtonIsNormal) | Set(Flag.ButtonIsFromList, eventStageButtonIsFromList)
            | Set(Flag.ButtonIsFirst, eventStageButtonIsFirst)));
        Preferences.Save();
    }

    public void LoadPlayerPrefs(int slotNo)
    {
        // The head must be built as in SavePlayerPrefs. isPassageEventStageList has no key and is
        // not changed here.
        var head = PP_KEY_HEAD + slotNo;
        beforeSelectBackerPhase = (STAGE_PHASE)Preferences.GetInt(head + "beforeSelectBackerPhase");
        beforeNeedCoinPhase = (STAGE_PHASE)Preferences.GetInt(head + "beforeNeedCoinPhase");
        beforeRankListPhase = (STAGE_PHASE)Preferences.GetInt(head + "beforeRankListPhase");
        selectCompositeGroupID = Preferences.GetInt(head + "selectCompositeGroupID");
        eventStageButtonID = Preferences.GetString(head + "eventStageButtonID");
        listStageType = (STAGE_TYPE)Preferences.GetInt(head + "listStageType");
        selectStageID = Preferences.GetInt(head + "selectStageID");
        // Reverses the sum made on saving: 10 sets ButtonIsNormal and ButtonIsFirst and clears the
        // other two.
        var flags = (Flag)Preferences.GetInt(head + "flags");
        isPassageStageSelectComposite = flags.HasFlag(Flag.PassageStageSelectComposite);
        eventStageButtonIsNormal = flags.HasFlag(Flag.ButtonIsNormal);
        eventStageButtonIsFromList = flags.HasFlag(Flag.ButtonIsFromList);
        eventStageButtonIsFirst = flags.HasFlag(Flag.ButtonIsFirst);
    }

    /// <summary>
    /// With NONE stored, RANK_LIST is taken; a later PARTY_INFO then leaves RANK_LIST in place.
    /// Passing NONE records nothing, so the next call can still set the phase.
    /// </summary>
    static STAGE_PHASE First(STAGE_PHASE stored, STAGE_PHASE phase) => stored == STAGE_PHASE.NONE ? phase : stored;

    /// <summary>
    /// A flag that is off gives 0, which adds nothing when the results are joined with |.
    /// </summary>
    static Flag Set(Flag flag, bool on) => on ? flag : 0;
}
