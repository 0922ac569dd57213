/*
 * Sets up a battle for tests and holds the moves they share: starting it with named companions,
 * letting one strike, letting time pass, hurting or felling units, and measuring damage. A test
 * calls Begin first, because battle is null until then and Foe, Member and Strengthen read it. The
 * fields stage, rank and hasOwnWeapon are read by Begin, so they have to be set before it. Time
 * moves on where a helper calls Host.StepFrame, so a skill that has just been started needs
 * Seconds or the timed Tap before its effect can be checked.
 */
using Vantoria.Content.Preview;
using Vantoria.Content.World;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Tests.Companions;

/// <summary>A battle in which companions are tried: it stands still until a test moves somebody.</summary>
public abstract class TradeField(int framesPerSecond = 40) : IDisposable
{
    const int Level = 10;

    private protected readonly BattleGround ground = new(SharedBundles.Packed(), seed: 1, framesPerSecond: framesPerSecond);

    protected QorBattleManager battle = null!;

    protected int stage = 307, rank = 1;

    protected bool hasOwnWeapon;

    /// <summary>
    /// Looked up anew at each use: when the first entry leaves enemyUnits, the same expression
    /// means another unit.
    /// </summary>
    protected QorBattleController2 Foe => battle.enemyUnits[0];

    public void Dispose() => ground.Dispose();

    /// <returns>The first of them, on the field.</returns>
    protected QorPlayerBattleController2 Begin(params string[] names)
    {
        BattleGround.SetParty([.. names.Select(name => Units.Named(name).Job)]);
        // Looks up names[0] alone, so hasOwnWeapon concerns the first companion and not those
        // named after it.
        Objects.First<QorBattleTest3>()!.npcWeapon1 = hasOwnWeapon ? Units.Named(names[0]).OwnWeaponId : 0;
        battle = ground.Begin(stage, Level, hasHelper: false, rank);
        // The limit turns a battle that does not open into a failed test instead of an endless
        // loop.
        for (var end = Time.Now + 60; battle.battleState != State.Battle || !battle.Choice.IsOpen; Host.StepFrame())
            Assert.True(Time.Now < end, "The battle does not begin.");
        // The player waits for his shot, or the battle would be lost.
        foreach (var name in names)
            Member(name).SetNowMode(CharaMode.Standby);
        Host.StepFrame();
        return Member(names[0]);
    }

    /// <summary>Beside the first foe.</summary>
    protected void Tap(QorPlayerBattleController2 unit, float seconds, Action? eachFrame = null, float distance = 2.6f)
    {
        // With 2.6 the unit stands at the foe's Z minus 2.6, on the side of smaller Z. The move
        // comes before SearchingTarget, so that the target is sought from where the blow starts.
        unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, distance);
        unit.SearchingTarget();
        unit.SetNowMode(CharaMode.TapSkill);
        unit.GoTapSkill();
        for (var end = Time.Now + seconds; Time.Now < end;)
        {
            Host.StepFrame();
            eachFrame?.Invoke();
        }
    }

    protected QorPlayerBattleController2 Member(string name) =>
        (QorPlayerBattleController2)battle.playerUnits.First(unit => unit.GetJob() == Units.Named(name).Job);

    /// <summary>
    /// Strikes from where the unit stands and returns without stepping a frame. Tests count levels
    /// from 1 and GoTapSkill from 0, so level 3 becomes 2. Tap(unit, 3) picks this overload,
    /// Tap(unit, 3f) the one that moves the unit and waits.
    /// </summary>
    protected static void Tap(QorPlayerBattleController2 unit, int level = 1)
    {
        unit.SearchingTarget();
        unit.SetNowMode(CharaMode.TapSkill);
        unit.GoTapSkill(level - 1);
    }

    protected static void Seconds(float time)
    {
        for (var end = Time.Now + time; Time.Now < end;)
            Host.StepFrame();
    }

    /// <summary>
    /// Adds the victim's defence to the power, so with a defence of 30 the usual blow carries 130.
    /// Hit points are compared with no frame in between; many tests ignore the result and want just
    /// the blow.
    /// </summary>
    protected static bool IsUnhurtBy(QorBattleController2 struck, QorBattleController2 assailant, float power = 100, BuffType kind = BuffType.None)
    {
        var before = struck.hpPower;
        struck.AddDamage(new(assailant, power + struck.defPower, AttributeType.None, PartsType.Body, struck.GetTargetPoint(), false, 1, null,
            Game.Battle.Units.Chance.Sure, false, false, false, AttackFeature.None, false, 0) { BuffMetaData = kind });
        return struck.hpPower == before;
    }

    /// <summary>
    /// Goes around AddDamage, so there is no assailant and nothing that answers or stops a blow is
    /// asked.
    /// </summary>
    protected static void Fell(QorBattleController2 unit)
    {
        unit.hpPower = 0;
        unit.SetDeadMode();
    }

    protected void EndTurn()
    {
        var end = battle.StartRoutine(battle.TurnEnd.TellParty())!;
        for (var late = Time.Now + 15; !end.Done; Host.StepFrame())
            Assert.True(Time.Now < late, "The turn does not end.");
    }

    /// <summary>
    /// Raises the maximum too, so hpPower &lt; hpMaxPower afterwards means that somebody was
    /// struck. Units that join later are not touched.
    /// </summary>
    protected void Strengthen()
    {
        foreach (var one in battle.enemyUnits.Concat(battle.playerUnits))
            one.hpMaxPower = one.hpPower = 1_000_000;
    }

    protected static void Lay(QorBattleController2 unit, BuffType effect, float power = 1, string invalid = "", string turnEnd = "") =>
        unit.SetSkillBuff(effect,
            QorBuff2.RestTurnTypes.Default, 1, power, 1, "", invalid, "", "", "", turnEnd, unit.GetID(), AttributeType.None, NewAttributeType.None);

    /// <summary>What all foes lose by one skill.</summary>
    protected float Taken(QorPlayerBattleController2 unit, bool inTurn = false, float distance = 2.6f)
    {
        // The same seed, full hit points and no defence at each call make two results comparable.
        // Foes at 999,000, 998,500 and 1,000,000 afterwards give 2,500.
        Rand.Seed(7);
        Rehearsal.HideWeakSpots(battle);
        foreach (var foe in battle.enemyUnits)
            (foe.hpMaxPower, foe.hpPower, foe.defPower) = (1_000_000, 1_000_000, 0);
        // Counts for a turn; the timed Tap below moves the unit again, to the given distance.
        unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2);
        if (inTurn)
        {
            unit.SearchingTarget();
            unit.SetNowMode(CharaMode.SecondSkill);
            unit.GoNormalSkill();
            Seconds(3);
        }
        else
            Tap(unit, seconds: 3, distance: distance);
        return battle.enemyUnits.Sum(foe => 1_000_000 - foe.hpPower);
    }
}
