namespace Vantoria.Game.Battle.Manager;

// The objects that a battle consists of, in the order in which it needs them. Each has the state of what it does.
public partial class QorBattleManager
{
    // Everybody may ask the first two; they ask nobody.
    internal readonly BattleField Field = new();
    internal readonly BattleRules BattleRules = new();
    internal SideBoxes Boxes => field ??= new(Field);
    internal UnitSearch UnitSearch => field ??= new(Field);
    internal Footing Footing => field ??= new(this);
    internal ElbowRoom ElbowRoom => field ??= new(this);

    // It begins, or goes on where the program has ended.
    internal ExpectedBattle Expected => field ??= new(this);
    internal BattlePlan Plan => field ??= new(this);
    internal BattleBeginning Beginning => field ??= new(this);
    internal StageLoader Stages => field ??= new(this);
    internal PartyLine PartyLine => field ??= new(this);
    internal PartyEffects PartyEffects => field ??= new(Field, BattleRules);
    internal StageBonuses StageBonuses => field ??= new(this);
    internal readonly DressBonuses DressBonuses = new();
    internal readonly BattleTickets Tickets = new();
    internal BattleKeeper Keeper => field ??= new(this);
    internal TakenUpBattle TakenUp => field ??= new(this);

    // A wave comes in.
    internal Spares Spares => field ??= new(this);
    internal WaveEntrance Entrance => field ??= new(this);
    internal WaveChoice WaveChoice => field ??= new(this);

    // Its turns.
    internal FirstTurn FirstTurn => field ??= new(this);
    internal ShotOrder ShotOrder => field ??= new(this);
    internal readonly ShooterChoice Choice = new();
    internal PlayerTurns PlayerTurns => field ??= new(this);
    internal PrincessOrders PrincessOrders => field ??= new(this);
    internal WaitingSkills WaitingSkills => field ??= new(Field);
    internal FormChange FormChange => field ??= new(this);
    internal PetTurns Pets => field ??= new(this);
    SupporterTurns Supporters => field ??= new(this);
    internal FriendTurns Friends => field ??= new(this);
    internal SummonTurns Summons => field ??= new(this);
    FoeTurns Foes => field ??= new(this);
    GimmickTurns Gimmicks => field ??= new(this);
    internal StageWatch Watch => field ??= new(this);
    internal TurnEnd TurnEnd => field ??= new(this);
    internal EffectClocks EffectClocks => field ??= new(Field);
    internal FinalSpell FinalSpell => field ??= new(this);

    // What is seen, heard and read meanwhile.
    internal PauseMenu PauseMenu => field ??= new(this);
    internal HeadInfo HeadInfo => field ??= new(this);
    internal BattleHints Hints => field ??= new(this);
    internal BattleTutorial Tutorial => field ??= new(this);
    internal BattleMusic Music => field ??= new(this);
    Standstill Standstill => field ??= new(this);

    // What is done and found.
    internal Tally Tally => field ??= new(this);
    internal Drops Drops => field ??= new(this);
    internal readonly Tricks Tricks = new();
    internal ScoreAttack ScoreAttack => field ??= new(this);
    internal FrontierFeats Frontier => field ??= new(this);

    // The wave ends, and in the end the battle.
    internal WaveGoal Goal => field ??= new(this);
    internal WaveChange WaveChange => field ??= new(this);
    internal Victory Victory => field ??= new(this);
    internal Defeat Defeat => field ??= new(this);
    internal Continuation Continuation => field ??= new(this);
    internal BattleReport Report => field ??= new(this);
    internal BattleExit Exit => field ??= new(this);

    // In the place of all this.
    internal PreviewBattle Preview => field ??= new(this);
}
