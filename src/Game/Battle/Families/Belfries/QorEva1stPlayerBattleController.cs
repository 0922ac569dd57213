namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Stands up once in a rage, with other skills.</summary>
public partial class QorEva1stPlayerBattleController : QorEvaPlayerBattleController
{
    internal RampageState rampageState;

    public enum RampageState
    {
        Normal = 0,
        WaitRampage = 1,
        Rampage = 2,
    }

    public bool IsRampageMode() => rampageState == RampageState.Rampage;
}
