namespace Vantoria.Game.Screens.Casino;

/// <summary>A way to another place of the medal house, or out of it.</summary>
public class QorCasinoStageListButton : Component
{
    const int ClosedText = 20000113;

    public RoomScreen Screen;

    /// <summary>Other is the hall.</summary>
    public CasinoGameType Place;

    /// <summary>Of a list that has to stand before it leads anywhere.</summary>
    public QorCasinoStageList? List;

    /// <summary>Seen while something special goes on there.</summary>
    public Label? CasinoCampainLabel;

    SCENE Leads => Place switch
    {
        CasinoGameType.Slot => SCENE.CASINO_SLOT,
        CasinoGameType.Poker => SCENE.CASINO_POKER,
        CasinoGameType.Exchange => SCENE.CASINO_PRIZE,
        CasinoGameType.Other => SCENE.CASINO_ENTRANCE,
        _ => SCENE.STAGE_SELECT,
    };

    protected override void StartStep()
    {
        var isSpecial = Rules.CheckInSessionCasinoCampain(out var text, (int)Place);
        CasinoCampainLabel.Alive()?.Object.SetActive(isSpecial);
        if (isSpecial)
            CasinoCampainLabel.Alive()?.Text = Tables.GetText(text);
    }

    public void TapStageButton()
    {
        if (Screen.IsBusy || List.Alive()?.CanTap == false)
            return;
        if (Place is CasinoGameType.Slot or CasinoGameType.Poker or CasinoGameType.Exchange)
        {
            var closed = Rules.CasinoAdmissionLimitCheck((int)Place, out var isOpen, out _);
            if (isOpen != 1 || !QorSceneManager.Instance.CanShow(Leads))
            {
                QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), ClosedText, closed);
                return;
            }
            Run.SelectStageID = (int)Place;
        }
        List.Alive()?.TapBackButton();
        Run.Handover.NextAddScene = Leads;
        Screen.Leave();
    }
}
