using System.Collections;

namespace Vantoria.Game.Screens.Casino;

/// <summary>The hall of the medal house. Its doors lead to the games, the prizes and back to the map.</summary>
public class QorCasinoEntrance : RoomScreen
{
    public QorCasinoCommonGUI CasinoCommonGUI;
    public QorCasinoPurchase CasinoPurchase;

    /// <summary>Told by the till.</summary>
    public void UpdateCasinoPurchase() => CasinoCommonGUI.RefreshUI();

    protected override IEnumerator Prepare()
    {
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        var answer = Ask(done => QorNetWorkAPI.Instance.CasinoInfo((int)CasinoGameType.Slot, done));
        yield return answer;
        if (answer.IsGranted)
            CasinoCommonGUI.RefreshUI();
        else
            Leave();
    }

    protected override void Begin() => CasinoPurchase.ReturnFromShop(QorCasinoInfo.CHANGE_TYPE.ENTRANCE);

    protected override void GoBack()
    {
        if (!CasinoPurchase.GoBack())
            Leave();
    }

    protected override IEnumerator GoDark() => QorFadeSingleton.Instance.WaitTipsOut(Run.FadeTime, true);
}
