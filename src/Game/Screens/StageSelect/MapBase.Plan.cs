using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

// The screens for helpers and party, which are on the same strip as the isles; the strip slides to the chosen one.
public abstract partial class MapBase
{
    internal const int HelperTitle = 2014008;

    const int PartyTitle = 2002063;

    /// <summary>Positions of the plan: away while the map is free, with the helpers in front, and with the party in front.</summary>
    internal static readonly Vector3 PlanAway = default, PlanHelpers = new(-1512, 0, 0), PlanParty = new(-3024, 0, 0);

    /// <summary>Seconds in which the strip slides, and after which its rows and buttons lie below the finger that means them.</summary>
    public const float PlanTime = 0.18f, PlanSettles = 0.12f;

    public PositionTween? BattlePlanTween;
    public QorSelectBacker? SelectBacker;
    public QorPartyVerification? PartyVerification;

    /// <summary>Goes back from the open part.</summary>
    public QorBackButton? BackButtonScr;
    public PositionTween? BackButtonTween;

    /// <summary>Makes room for it.</summary>
    public PositionTween? MenuAwayTween;

    /// <summary>While it slides it takes no taps.</summary>
    public bool WaitBattlePanelTween { get; set; }

    /// <summary>Helpers or party lie over the isles.</summary>
    internal bool IsPlanOpen { get; private set; }

    /// <summary>The list of helpers is to be made anew, because others have come.</summary>
    public bool ResetHelperList { get; set; }

    internal void ShowBackButton(int title)
    {
        BackButtonScr.Alive()?.SetTitleLabel(title);
        SlideBackButton(isShown: true);
    }

    internal void HideBackButton() => SlideBackButton(isShown: false);

    internal void SlideBackButton(bool isShown)
    {
        BackButtonTween.Alive()?.Play(isShown);
        MenuAwayTween.Alive()?.Play(isShown);
    }

    /// <param name="deck">Index from 0 of the deck that the party check will show.</param>
    internal void OpenHelpers(int deck)
    {
        if (SelectBacker.Alive() is not { } helpers)
            return;
        helpers.EnabledSelectBacker();
        helpers.ResetList(ResetHelperList);
        helpers.SetFriend();
        QorBattleManager.Instance.Alive()?.Expected.ReadAhead(Run.SelectStageID);
        ResetHelperList = false;
        SlidePlan(PlanAway, PlanHelpers);
        if (PartyVerification.Alive() is { } party)
        {
            party.EnabledPartyVerification();
            party.EnableHelpButton(false);
            party.NowIndex = deck;
        }
        Run.CgangeSelectDeck = false;
    }

    internal void OpenParty(QorPartyVerification party)
    {
        SelectBacker.Alive()?.StopBaseMove();
        party.SetPartyData(Run.SelectFriendData);
        SlidePlan(PlanHelpers, PlanParty);
        BackButtonScr.Alive()?.StartChangeEffect(PartyTitle);
    }

    /// <summary>The finger was quicker than the party that slides in.</summary>
    /// <param name="setOut">Called once the party is there.</param>
    /// <returns>False when nothing slides.</returns>
    internal bool AwaitParty(Action setOut)
    {
        if (PartyVerification.Alive() is not { isMoveList: true } party)
            return false;
        StopRoutine(nameof(SetOutWhenThere));
        StartRoutine(nameof(SetOutWhenThere), SetOutWhenThere());
        return true;

        IEnumerator SetOutWhenThere()
        {
            while (party.isMoveList)
                yield return null;
            setOut();
        }
    }

    internal void ReturnToHelpers()
    {
        SlidePlan(PlanParty, PlanHelpers);
        BackButtonScr.Alive()?.StartChangeEffect(HelperTitle);
        SelectBacker.Alive()?.StartBaseMove();
        PartyVerification.Alive()?.EnableHelpButton(false);
    }

    internal void SlidePlan(Vector3 from, Vector3 to)
    {
        if (BattlePlanTween == null)
            return;
        // A finger may be quicker than the strip: it goes on from where it is.
        (BattlePlanTween.From, BattlePlanTween.To) = (BattlePlanTween.Enabled ? BattlePlanTween.Position : from, to);
        BattlePlanTween.Restart();
        IsPlanOpen = to != PlanAway;
        Strip.UpdateCursorUI();
        StartRoutine(nameof(Settle));
    }

    /// <summary>At once.</summary>
    internal void DropPlan()
    {
        BattlePlanTween.Alive()?.Position = PlanAway;
        IsPlanOpen = false;
    }

    IEnumerator Settle()
    {
        WaitBattlePanelTween = true;
        yield return Wait.Seconds(PlanSettles);
        WaitBattlePanelTween = false;
    }

    /// <summary>The strip has left the screen.</summary>
    public void WaitSelectBackerErase()
    {
        SelectBacker.Alive()?.DisabledSelectBacker();
        PartyVerification.Alive()?.DisabledPartyVerification();
        QorBattleManager.Instance.Alive()?.Expected.Forget();
    }

    /// <summary>A refused request is repeated when the player comes back to the map.</summary>
    public void startReGetHelperList() => QorNetWorkManager.Instance.GetHelperList(eCode =>
    {
        Run.GetHelperList = eCode != ErrorCode.s_OK;
        ResetHelperList = true;
    });
}
