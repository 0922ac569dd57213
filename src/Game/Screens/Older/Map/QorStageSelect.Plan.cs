/*
 * Leads from the chosen stage by way of helper and party to the battle. TapSelectBacker opens the
 * helpers, TapFriendButton the party, and TapKickButton checks the party and leaves through
 * ChangeScene, with SendDeck before it if another party was picked. SceneMove bars a second
 * departure, and WaitPosrChangeCurrentDeck further taps while the server is asked. Both must be
 * cleared when a step fails, or the start button stays dead.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Older.Map;

// The helper, the party, and the start of the battle.
public partial class QorStageSelect
{
    const int IncompleteParty = 20000075, MissingMember = 20000058;

    void TapSelectBacker()
    {
        Uncover();
        WindowType = WINDOW_TYPE.HELPER;
        changeStageSelectState(PHASE.SELECT_BACKER);
        UIScr.UpdateMenuButtonState(false);
        UIScr.UpdateDragStageState(false);
        UpdateMask(true);
        ShowBackButton(HelperTitle);
        // SelectDeck counts from 1 and the helpers' argument from 0: party 3 is handed over as 2.
        // TapKickButton adds the 1 again.
        OpenHelpers(Run.SelectDeck - 1);
    }

    /// <summary>A helper was chosen.</summary>
    public void TapFriendButton()
    {
        WindowType = WINDOW_TYPE.PARTY;
        changeStageSelectState(PHASE.PARTY_INFO);
        OpenParty(PartyVerification!);
    }

    /// <summary>A party that the server doesn't know yet goes there first.</summary>
    public void TapKickButton()
    {
        // AwaitParty is handed this same method and stands behind the cheaper checks, so it is
        // asked only when a party exists and nothing else is under way.
        if (StagePhase != PHASE.PARTY_INFO || SceneMove || WaitPosrChangeCurrentDeck || CheckWaitTap() ||
            PartyVerification.Alive() is not { } party || AwaitParty(TapKickButton) || party.isStageStartBan)
            return;
        // Completeness is checked before the required member, so only one dialog appears. A
        // StageNeedNPC of -1 means that the stage requires nobody.
        if (!party.CheckNGDeck())
            Refuse(IncompleteParty);
        else if (StageNeedNPC != -1 && !party.GetSelectDeck().NpcIDs.Contains(StageNeedNPC))
            Refuse(MissingMember, [Tables.GetItemNameFromID(StageNeedNPC)]);
        else if (Run.SelectDeck == party.NowIndex + 1)
            StartRoutine(ChangeScene());
        else
        {
            Run.SelectDeck = party.NowIndex + 1;
            SendDeck(() => StartRoutine(ChangeScene()));
        }

        static void Refuse(int text, JsonList? names = null) =>
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), text, names);
    }

    /// <summary>
    /// SceneMove is set before the first wait, so a second call ends at once. DepartureRefused or
    /// ShowChangedParty clears it.
    /// </summary>
    public IEnumerator ChangeScene()
    {
        if (SceneMove)
            yield break;
        SceneMove = true;
        yield return Depart();
    }

    internal override void PostChangeCurrentDeck2() => SendDeck(() => { });

    protected override void GiveBack()
    {
        if (ResultEffectDraw)
            PlayerEndSkill();
        RecycleVisitors();
    }

    /// <summary>
    /// SceneMove is cleared first; while it is set, the menu and the start button ignore taps.
    /// </summary>
    protected override void DepartureRefused()
    {
        SceneMove = false;
        TapBattlePlanBackButton();
    }

    protected override void FollowTheDay()
    {
        // From the helpers back to the isles.
        TapBattlePlanBackButton();
        Net.WorldMap(FinReGetStageInfo);
    }

    /// <summary>
    /// There is nothing to wait for; yield break only makes this the routine that the base class
    /// expects.
    /// </summary>
    protected override IEnumerator ShowChangedParty()
    {
        CreateModel(false);
        SceneMove = false;
        Run.CgangeSelectDeck = true;
        PartyVerification!.ReSetPartyData();
        yield break;
    }

    /// <summary>
    /// next runs only if the server accepts the party. Otherwise the kept party is fetched and the
    /// player stays here; that callback ignores its code, so the flags are freed whatever it says.
    /// </summary>
    void SendDeck(Action next)
    {
        WaitPosrChangeCurrentDeck = true;
        QorNetWorkVariable.ForRoom(() => Net.ChangeCurrentDeck(code =>
        {
            if (code != ErrorCode.s_OK)
            {
                // The one that the server has kept rides on.
                Net.GetUserDeck(_ => Free());
                return;
            }
            Free();
            // Model and values are renewed before next, so a departure starts with the new party.
            CreateModel(false);
            UpdateParamater();
            next();
        }));

        void Free() => WaitPosrChangeCurrentDeck = PartyVerification!.MoveToAtherScene = false;
    }
}
