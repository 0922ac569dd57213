namespace Vantoria.Game.Screens.Casino.Reels;

/// <summary>Requests and reports of the reels to the server.</summary>
internal static class QorCasinoNetwork
{
    static QorCasinoInfo Casino => Run.casinoInfo;

    /// <summary>The reels decide the next spin for the bet that lies there, so the server has to know it before.</summary>
    public static void Plan(NetWorkCallBack done)
    {
        var slot = Casino.casinoSlotData;
        if (slot.toldBet == Casino.betMedal)
        {
            PlanTold(done);
            return;
        }
        slot.listBetNumber = [Casino.betMedal];
        Report(code =>
        {
            if (code == ErrorCode.s_OK)
                PlanTold(done);
            else
                done(code);
        });
    }

    /// <summary>Reports the played results.</summary>
    public static void Report(NetWorkCallBack done)
    {
        Casino.RecoveryStamina();
        QorNetWorkAPI.Instance.CasinoSlotResult((int)CasinoGameType.Slot, code =>
        {
            if (code == ErrorCode.s_OK)
            {
                Casino.executionCount = 0;
                Casino.casinoSlotData.ResultRecvClear();
            }
            done(code);
        });
    }

    static void PlanTold(NetWorkCallBack done) => QorNetWorkAPI.Instance.CasinoSlotPlanning((int)CasinoGameType.Slot, code =>
    {
        if (code == ErrorCode.s_OK)
        {
            Casino.executionCount = 0;
            Casino.casinoSlotData.PlanRecvClear();
        }
        done(code);
    });

    /// <summary>Ends an interrupted game: medals already won are paid, remaining free spins are lost.</summary>
    public static void SendCasinoAbort(NetWorkCallBack done)
    {
        if (!Casino.IsLoadResumeData() || !Casino.IsCasinoToken() || Casino.GemeType != CasinoGameType.Slot)
        {
            done(ErrorCode.s_OK);
            return;
        }
        Casino.casinoSlotData.UpdateDefeatInfo();
        Casino.casinoSlotData.PostCalcResult(isAbort: true);
        Report(done);
    }
}
