namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Whoever heals it brings a moth.</summary>
public partial class QorNightStarEnemyBattleController : QorRankUpEnemyBattleController
{
    public MothFlock papillons = new();

    public override float GetAtkPower() => base.GetAtkPower() * papillons.RateOf(this, skillLevel);

    public override void NotifyRecoveryHP(int useid, float recoveryValue)
    {
        base.NotifyRecoveryHP(useid, recoveryValue);
        papillons.AddPapillon(skillLevel);
    }

    public override void SetDeadMode()
    {
        base.SetDeadMode();
        papillons.DeletePapillons();
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        papillons.Resume(key);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        papillons.Recovery(key);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        papillons.Show(papillons.papillonCount);
    }

    protected override void LateStep()
    {
        base.LateStep();
        papillons.LateUpdate(this);
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        papillons.OnDisable();
    }
}
