namespace Vantoria.Game.Battle.Stage;

/// <summary>On an enemy on whose life the fairy barriers of its stage depend.</summary>
public partial class QorFairyBarrierData : Component
{
    public void RemoveFairyBarrier()
    {
        foreach (var gimmick in QorBattleManager.Instance.Alive()?.nowStageScr.Alive()?.myGimmicks ?? [])
        {
            if (gimmick.Alive() is QorFairyBarrierGimmick)
                Destroy(gimmick.Object);
        }
    }
}
