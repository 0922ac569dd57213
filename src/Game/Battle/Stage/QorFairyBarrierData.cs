namespace Vantoria.Game.Battle.Stage;

/// <summary>Sits on an enemy whose death ends the fairy barriers of its stage.</summary>
public partial class QorFairyBarrierData : Component
{
    public void RemoveFairyBarrier()
    {
        foreach (var gimmick in QorBattleManager.Instance.Alive()?.nowStageScr.Alive()?.myGimmicks ?? [])
        {
            if (gimmick.Alive() is QorFairyBarrierGimmick barrier)
                barrier.Wither();
        }
    }
}
