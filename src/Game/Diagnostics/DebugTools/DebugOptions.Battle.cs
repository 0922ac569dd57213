/*
 * Lets a developer pick an enemy, a gimmick and a player by number, read their values and make
 * units attack. The chosen enum values serve as positions in the unit lists of QorBattleManager,
 * and Unit turns a missing manager, list or entry into null. The status texts then say that
 * nothing was found, and the attacks do nothing.
 */
using CategoryAttribute = System.ComponentModel.CategoryAttribute;

namespace Vantoria.Game.Diagnostics.DebugTools;

// Units of the running battle: their state, and attacks out of turn. They may be gone at any moment, so they are asked for anew each time.
public partial class DebugOptions
{
    const string Battle = "Battle";

    /// <summary>
    /// The order matters: Enemy1 is 0, the first place in the list. The same holds for gimmicks and
    /// players.
    /// </summary>
    public enum EnemyNumber
    {
        Enemy1, Enemy2, Enemy3, Enemy4, Enemy5, Enemy6, Enemy7, Enemy8, Enemy9, Enemy10,
    }

    public enum GimmickNumber
    {
        Gimmick1, Gimmick2, Gimmick3, Gimmick4, Gimmick5,
    }

    public enum PlayerNumber
    {
        Player1, Player2, Player3, Player4, Player5, Player6,
    }

    /// <summary>
    /// Passed on as a number from 0, so Level1 reaches the skill calls as 0.
    /// </summary>
    public enum PlayerSkillLv
    {
        Level1, Level2, Level3, Level4, Level5,
    }

    [Category(Battle), DisplayName("Enemy Number"), Sort(0)]
    public EnemyNumber CurrentEnemyNumber { get; set; }

    [Category(Battle), DisplayName("Gimmick Number"), Sort(2)]
    public GimmickNumber CurrentGimmickNumber { get; set; }

    [Category(Battle), DisplayName("Player Number"), Sort(3)]
    public PlayerNumber CurrentPlayerNumber { get; set; }

    [Category(Battle), DisplayName("Player Skill Lv"), Sort(4)]
    public PlayerSkillLv CurrentPlayerSkillLv { get; set; }

    [Category("EnemyStatus"), DisplayName("EnemyStatus")]
    public string EnemyStatus => Status(currentEnemy);

    [Category("GimmickStatus"), DisplayName("GimmickStatus")]
    public string GimmickStatus => Status(currentGimmick);

    [Category("PlayerStatus"), DisplayName("PlayerStatus")]
    public string PlayerStatus => Status(currentPlayer);

    static QorBattleManager? Manager => QorBattleManager.Instance.Alive();

    QorBattleController2? currentEnemy => Unit(Manager?.enemyUnits, (int)CurrentEnemyNumber);

    QorBattleController2? currentGimmick => Unit(Manager?.gimmickUnits, (int)CurrentGimmickNumber);

    /// <summary>
    /// Also null when the unit in that place is of another controller type.
    /// </summary>
    QorPlayerBattleController2? currentPlayer => Unit(Manager?.playerUnits, (int)CurrentPlayerNumber) as QorPlayerBattleController2;

    /// <summary>Null unless the unit waits.</summary>
    QorPlayerBattleController2? Ready => currentPlayer is { } player && player.Check2ndSkillExec() ? player : null;

    /// <summary>
    /// Starts without a readiness check, unlike the player attacks, which go through Ready.
    /// </summary>
    [Category(Battle), DisplayName("Enemy Attack"), Sort(1)]
    public void EnemyAttack() => currentEnemy?.GoNormalSkill();

    [Category(Battle), DisplayName("Player Attack"), Sort(5)]
    public void PlayerAttack() => Ready?.GoNormalSkill((int)CurrentPlayerSkillLv, true);

    [Category(Battle), DisplayName("Player Tap Attack"), Sort(6)]
    public void PlayerTapAttack() => Ready?.GoTapSkill((int)CurrentPlayerSkillLv);

    /// <summary>
    /// A number past the end gives null: with three enemies, Enemy5 finds none.
    /// </summary>
    static QorBattleController2? Unit(List<QorBattleController2>? units, int number) => units?.ElementAtOrDefault(number).Alive();

    /// <summary>
    /// Numbers show at most two decimals, so 12.50 appears as 12.5.
    /// </summary>
    static string Status(QorBattleController2? unit) => unit == null
        ? "---- Not Found ----"
        : $"Name : {unit.Object.Name}\nMaxHP : {unit.GetMaxHp():0.##}\nNowHP : {unit.hpPower:0.##}\nAtk : {unit.GetAtkPower():0.##}\nDef : {unit.GetDefPower():0.##}\n";
}
