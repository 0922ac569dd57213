namespace Vantoria.Game.Battle.Manager;

// The objects that a battle consists of. Each has the state of what it does.
public partial class QorBattleManager
{
    internal BattleBeginning Beginning => field ??= new(this);
    internal BattlePlan Plan => field ??= new(this);
    internal ExpectedBattle Expected => field ??= new(this);
    internal StageLoader Stages => field ??= new(this);
    internal PartyLine PartyLine => field ??= new(this);
    internal Spares Spares => field ??= new(this);
    internal WaveEntrance Entrance => field ??= new(this);
    internal WaveChoice WaveChoice => field ??= new(this);
    internal WaveGoal Goal => field ??= new(this);
    internal WaveChange WaveChange => field ??= new(this);
    internal Victory Victory => field ??= new(this);
    internal readonly Tricks Tricks = new();
    internal Defeat Defeat => field ??= new(this);
    internal Continuation Continuation => field ??= new(this);
    internal BattleExit Exit => field ??= new(this);
    internal HeadInfo HeadInfo => field ??= new(this);
}
