namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Kettle: Whenever she runs into a foe it is decided at once whether the blow is a hard one. If so, she whistles first.</summary>
public partial class QorRamPlayerBattleController : QorReZeroPlayerBattleContoroller
{
    /// <summary>Critical hits of Ram: the chance that her body adds to her own.</summary>
    public QorCriticalSystem criticalSys = new();

    public override int GetAtkCriticalPower() => nowMode == CharaMode.HitSkill ? criticalSys.GetCriticalPower() : base.GetAtkCriticalPower();

    public override void GoHitSkill()
    {
        criticalSys.Judge();
        if (criticalSys.IsCritical())
            goSkill(criticalSys.GetCriticalHitSkillName(), true, false);
        else
            base.GoHitSkill();
    }

    public override void updateEnemySearch()
    {
        base.updateEnemySearch();
        if (nowMode.IsStriking())
            SearchingTarget();
    }

    public override void NotifySummonedByPrincessOrder() => Init();

    protected override void CreationStep()
    {
        base.CreationStep();
        OnBattleInitialize.Add(Init);
        OnBattleRetry.Add(Init);
    }

    void Init()
    {
        if (BodyData is { } body)
            criticalSys.SetAddCriticalPower(body.GetIntData(0));
    }
}
