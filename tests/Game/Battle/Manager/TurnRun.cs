/*
 * Sets up a battle in its first turn with a stage, a camera and a princess, and lets tests fill it
 * with units and play it by touch. Add, Summon and Player all go through Join, which gives each
 * unit an Acting. When the battle asks a unit for a skill, Acting notes time and name in Told and
 * keeps the unit busy for a while. Shoot goes through Choose and Pull and then lets go; EndTurn
 * waits for what follows.
 */
using Vantoria.Game.Battle.Cameras;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>A wave that is played turn by turn with a real finger. Units tell each skill that they use instead of running it.</summary>
sealed class TurnRun : IDisposable
{
    readonly UnitRun units = new();

    public TurnRun()
    {
        Run.Make<QorInputManager>();
        Wave = Run.Make<QorWaveStage>();
        Stage = Run.Make<QorStage2>();
        // One object serves as the area of both the princess and the players.
        Stage.PrincessAreaObject = Stage.playerAreaObject = new SceneObject("Princess area");
        Battle.Field.Waves = Wave;
        Battle.Field.Stage = Stage;
        Battle.Field.Node = new SceneObject("Objects").Transform;
        Battle.battleTurn = 1;
        Battle.firstWaveEndFlag = true;
        Battle.battleCameraScr = Run.Make<Qor2DCameraController>(camera =>
        {
            camera.isQuickAdjust = true;
            // Touches are worked out through this camera, see OnScreen. It looks along x, so a
            // pull along z runs across the screen.
            var lens = camera.nowCamera = camera.Object.Add<Camera>();
            (lens.Orthographic, lens.Size, lens.IsMain) = (true, 8, true);
            camera.Transform.Position = new(-20, 5, 0);
            camera.Transform.LookAt(new(0, 5, 0));
        });
        Battle.Field.Princess = Run.Make<QorPrincessBattleController2>();
        units.Rules.State.BattleData.Init(clearFriendInfo: true);
    }

    public RulesRun Rules => units.Rules;

    public HeadlessRun Run => Rules.Run;

    public QorBattleManager Battle => units.Battle;

    public QorWaveStage Wave { get; }

    public QorStage2 Stage { get; }

    /// <summary>The turns and units in which skills were used.</summary>
    public List<string> Told { get; } = [];

    /// <summary>
    /// Each unit that went through Join, including helpers, which Join puts on no side of the
    /// battle.
    /// </summary>
    public List<QorBattleController2> All { get; } = [];

    public Fighter Third { get; set; } = null!;

    /// <summary>
    /// Cuts at the first space only, so names may have spaces: "0.20 of the last" gives "of the
    /// last".
    /// </summary>
    public string Names() => string.Join(", ", Told.Select(line => line[(line.IndexOf(' ') + 1)..]));

    public void Dispose() => units.Dispose();

    public Actor Add(string name, List<QorBattleController2> side, int order = 0, float skillTime = 0.2f) =>
        Join(units.Unit<Actor>(), name, side, order, skillTime);

    public Helper Summon(string name, int order, UnitType owner)
    {
        // Helpers enter the battle by themselves.
        var helper = Join(units.Unit<Helper>(), name, [], order, 0.2f);
        helper.parentUnitType = owner;
        // Ranks helpers that share an order, and is asked for anew with each summon.
        helper.subAttackOrder = Battle.GetNextSummonSubAttackOrder(order);
        return helper;
    }

    public Fighter Player(string name)
    {
        var fighter = Join(units.Unit<Fighter>(UnitType.Player), name, Battle.playerUnits, 0, 0.2f);
        // The mode of a unit waiting to be chosen; tests that skip the choice set another.
        fighter.nowMode = CharaMode.RouletteWait;
        return fighter;
    }

    public void Begin() => Battle.changeBattleState(QorBattleManager.BattleState.Battle);

    /// <summary>Chooses a fighter as soon as the choice is open.</summary>
    public void Choose(Fighter fighter)
    {
        // The choice may open some frames later, so an ID set at once could come too early.
        Run.Until(() => Battle.Choice.IsOpen);
        Battle.setPlayerID(fighter.GetID());
        Run.Frames(1);
    }

    /// <summary>
    /// Leaves the finger down, so a test can look at the aim before the release. Press and move get
    /// a frame each, so that the battle sees a touch and then a drag of 5 back along z.
    /// </summary>
    public void Pull(Fighter fighter)
    {
        Input.Press(OnScreen(fighter.GetShotPosition()));
        Run.Frames(1);
        Input.MoveTo(OnScreen(fighter.GetShotPosition() - new Vector3(0, 0, 5)));
        Run.Frames(1);
    }

    public void Shoot(Fighter fighter)
    {
        Choose(fighter);
        Pull(fighter);
        Input.Release();
        Run.Frames(1);
    }

    /// <summary>Runs until the next turn has begun or the battle has ended.</summary>
    public void EndTurn()
    {
        // Remembered before any frame runs, since the battle raises it meanwhile. The second
        // condition ends the wait when no further turn comes.
        var turn = Battle.battleTurn;
        Run.Until(() => Battle.battleTurn > turn || Battle.battleState != QorBattleManager.BattleState.Battle);
    }

    T Join<T>(T unit, string name, List<QorBattleController2> side, int order, float skillTime) where T : QorBattleController2, IActor
    {
        unit.Object.Name = name;
        unit.Acting = new(this, skillTime);
        // Needs some name, because Acting.Use ignores an empty one and the unit would never show
        // up in Told.
        unit.normalSkillNames = ["hits"];
        unit.atkOrder = order;
        unit.disableOutCheck = true;
        // Replaced on a test's wish is only Acting; the skill manager stays tied to this unit.
        unit.mySkillManager = unit.Object.With<QorSkillManager2>(skills => skills.myBattleController = unit);
        side.Add(unit);
        All.Add(unit);
        return unit;
    }

    public Vector2 OnScreen(Vector3 place)
    {
        var at = Battle.battleCameraScr.GetCamera().WorldToScreen(place);
        return new(at.X, at.Y);
    }

    /// <summary>
    /// Lets Join hand an Acting to the three unit types, whose base classes differ.
    /// </summary>
    public interface IActor
    {
        Acting Acting { get; set; }
    }

    public sealed class Acting(TurnRun run, float skillTime)
    {
        /// <summary>
        /// Time at which the current action is over; it stays 0 until the first skill, so a new
        /// unit is not busy.
        /// </summary>
        float end;

        public float SkillTime { get; set; } = skillTime;

        /// <summary>Seconds before its end in which the next one may act.</summary>
        public float Lead { get; set; }

        public bool IsBusy => Time.Now < end;

        /// <summary>
        /// True from Lead plus inSeconds before the end, and also after it. With an end at 1.05, a
        /// Lead of 0.3 and inSeconds 0, that is from 0.75 on. A Lead of 0 turns it off.
        /// </summary>
        public bool LetsOthersStrike(float inSeconds) => Lead > 0 && end - Time.Now <= Lead + inSeconds;

        public SceneObject? Use(QorBattleController2 unit, string? skill)
        {
            // A call without a skill name leaves no line in Told and doesn't make the unit busy.
            if (string.IsNullOrEmpty(skill))
                return null;
            run.Told.Add($"{Time.Now:0.00} {unit.Object.Name}");
            // The length of a unit's action depends on chance, too.
            end = Time.Now + SkillTime + Rand.Range(0, 0.1f);
            return null;
        }
    }

    public sealed class Actor : QorBattleController2, IActor
    {
        public Acting Acting { get; set; } = null!;

        public override SceneObject? goSkill(string? skillname, bool isMain, bool isWait) => Acting.Use(this, skillname);

        /// <summary>
        /// Reports the pretended action as a skill still running, so the battle waits for it.
        /// </summary>
        public override bool IsSkillInterval() => Acting.IsBusy;
    }

    public sealed class Helper : QorSummonBattleController2, IActor
    {
        public Acting Acting { get; set; } = null!;

        public override SceneObject? goSkill(string? skillname, bool isMain, bool isWait) => Acting.Use(this, skillname);

        public override bool IsSkillInterval() => Acting.IsBusy;
    }

    /// <summary>Lands half a second after its shot.</summary>
    public sealed class Fighter : QorPlayerBattleController2, IActor
    {
        public Acting Acting { get; set; } = null!;

        public override SceneObject? goSkill(string? skillname, bool isMain, bool isWait) => Acting.Use(this, skillname);

        public override bool IsSkillInterval() => Acting.IsBusy;

        /// <summary>
        /// Of the three unit types just this one passes Lead on, so setting it on an Actor or
        /// Helper changes nothing.
        /// </summary>
        internal override bool LetsOthersStrike(float inSeconds) => Acting.LetsOthersStrike(inSeconds);

        protected override void FrameStep()
        {
            base.FrameStep();
            // Ends the flight by time alone, wherever the unit is. The base step runs first, so a
            // shot that it has already ended is left as it is.
            if (nowMode == CharaMode.Shot && Time.Now >= modeStartTime + 0.5f)
                SetNowMode(CharaMode.Standby);
        }
    }
}
