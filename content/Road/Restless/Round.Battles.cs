/*
 * Lets the hand set out to a random battle, throw properly or pull wildly in it, and leave it
 * again, while a watch notes a battle that stands still. SetOut picks the stage and whether the
 * party shall fall, Pull makes one move with a shooter, and EndBattle repeats GoOn until the
 * battle, its results and its story are over. WatchBattle compares a hash of the battle's state
 * with the last one and plays on itself before it complains. Both it and EndBattle set isStuck,
 * which stops the watch and the playing on.
 */
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;
using Vantoria.Engine.Ui;
using Vantoria.Game.Screens.Story;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Road.Restless;

// The restless hand in a battle.
internal sealed partial class Round
{
    /// <summary>In place of a room's button.</summary>
    public const string Battle = "battle";

    const string WayHome = "TapWorldButton";

    const int MostInBattle = 150;

    const int HuntersLevel = 25;

    /// <summary>Seconds in which a battle that is played properly is over, and its results are read.</summary>
    const float LongestBattle = 1500;

    /// <summary>They lead out of a battle, the first ones before the others.</summary>
    static readonly string[] waysOut =
    [
        "TapYes", "TapOK", "TapOKButton", "TapOkButton", "TapHelpBackButton", "OnCloseButton", "TapCancelButton", "TapCancelButton0", "TapBackButton",
        "TapNextButton", WayHome, "TapSkipButton", "TapPauseButton",
    ];

    /// <summary>They lead back into it.</summary>
    static readonly string[] waysBack =
    [
        "TapOK", "TapOKButton", "TapOkButton", "TapHelpBackButton", "OnCloseButton", "TapCancelButton", "TapCancelButton0", "TapBackButton",
        "TapNo", "TapResumeButton", "TapNextButton", "TapSkipButton",
    ];

    /// <summary>
    /// Throws properly, and takes the round's seed so that a round can be repeated.
    /// </summary>
    readonly Marksman marksman = new(Sparring.Good, seed);
    /// <summary>
    /// The last hash from Life, and in livedAt the real time at which it last changed or no battle
    /// was running.
    /// </summary>
    int life;
    float livedAt;
    /// <summary>
    /// Set while WatchBattle plays on by itself: the frames that pass meanwhile must not start the
    /// same watch again.
    /// </summary>
    bool isInsisting;

    /// <summary>The party falls in the second turn, as it seldom would by itself.</summary>
    bool isFrail;

    /// <summary>In a battle, at its results or in a story around it.</summary>
    static bool IsOut => Shown is QorBattleScene or QorBattleResultScene or QorStoryScene;

    static QorBattleManager Field => QorBattleManager.Instance;

    /// <summary>
    /// Null unless a throw can begin at once: the battle runs, its menu is closed, and the shooter
    /// is alive and set. The scene is asked first, so the field is only read in a battle.
    /// </summary>
    static QorPlayerBattleController2? ReadyToThrow() => Shown is QorBattleScene && Field.battleState == BattleState.Battle
        && !Field.PauseMenu.IsOpen && Field.nowShotPlayer.Alive() is { nowMode: CharaMode.Set } shooter ? shooter : null;

    void SetOut()
    {
        // Only hunts whose stage has a row in the current events; without event data there are
        // none.
        var hunts = World.Hunts.All.Where(hunt => Run.StageEventData?.Tables().Any(row => row.Int("stage_id") == hunt.Stage.Id) == true);
        // Pairs of stage and rank. A young record gets neither planets nor hunts, and a pair that
        // comes from two sources counts once, or it would be drawn more often.
        var open = Stages.All.Concat(game.IsYoung ? [] : Sparring.Chosen("planets")).SelectMany(Wayfarer.Ranks).Concat(Wayfarer.Visits())
            .Concat(game.IsYoung ? [] : hunts.Select(hunt => (hunt.Stage, 1))).Distinct().ToList();
        var (stage, rank) = open[dice.Range(0, open.Count)];
        // Stays 0 for a stage that is no hunt, and then no prey is handed over below.
        var foes = Array.Find(World.Hunts.All, hunt => hunt.Stage == stage)?.Foes.Length ?? 0;
        isFrail = dice.Range(0, 3) == 0;
        Tell($"sets out to {stage.Id}, rank {rank}{(isFrail ? ", in vain" : "")}");
        trouble = Trouble.None;
        // The foe's number is the stage's with one more digit: stage 7 with three foes gives 70,
        // 71 or 72.
        game.SetOut(stage.Id, rank, foes > 0 ? (stage.Id * 10 + dice.Range(0, foes), HuntersLevel) : default);
    }

    /// <summary>
    /// One time in six it turns the wheel; the rest is shared equally between a proper throw and a
    /// wild pull, five in twelve each.
    /// </summary>
    void Pull(QorPlayerBattleController2 shooter)
    {
        if (dice.Range(0, 6) == 0)
        {
            var along = dice.Range(-150f, 150f);
            Tell($"turns the wheel by {along}");
            Drag(new(Screen.Height * .12f, Screen.Height * .88f), new(along, along));
            return;
        }
        if (dice.Range(0, 2) == 0)
        {
            Tell($"throws {shooter.Name}");
            marksman.Shoot(Field, shooter);
            return;
        }
        var place = Field.battleCameraScr.GetCamera().WorldToScreen(shooter.GetShotPosition());
        var (from, steps) = (new Vector2(place.X, place.Y), dice.Range(0, 8));
        var way = new Vector2(dice.Range(-400f, 400f), dice.Range(-300f, 300f));
        // Of eight ends four disturb the pull while the finger is still down; 4 to 7 just let go.
        var end = dice.Range(0, 8);
        var then = end switch { 0 => ", then Escape", 1 => ", then turns", 2 => ", then sleeps", 3 => " and back", _ => "" };
        Tell($"pulls {shooter.Name} by {way} in {steps} frames{then}");
        Input.Press(from);
        // The way is cut into equal parts, one a frame: 200 across in 4 steps goes to 50, 100, 150
        // and 200. With 0 steps the finger is pressed and lifted on the spot.
        for (var step = 1; step <= steps; step++)
        {
            Step();
            Input.MoveTo(from + way * step / steps);
        }
        switch (end)
        {
            case 0:
                Input.Type(Key.Escape);
                Step(dice.Range(0, 3));
                break;
            case 1:
                Turn();
                Step(dice.Range(0, 30));
                break;
            case 2:
                Sleep();
                break;
            case 3:
                // The game has to see the far end for a frame, or the finger would seem to have
                // stopped short of it.
                Step();
                Input.MoveTo(from);
                break;
        }
        // Reached from every end above, so that the next move doesn't begin with a finger still
        // down.
        Input.Release();
        Step();
    }

    /// <summary>Each frame.</summary>
    void WatchBattle()
    {
        if (isFrail && Shown is QorBattleScene && Field.battleState == BattleState.Battle && Field.battleTurn > 1)
        {
            // Cleared first, so the party falls once in a battle. If the battle is over before its
            // second turn, the next SetOut draws anew.
            isFrail = false;
            Tell("the party falls");
            foreach (var unit in Field.playerUnits)
            {
                unit.hpPower = 0;
                unit.SetDeadMode();
                unit.GoDeadSkill();
            }
        }
        if (isInsisting || isStuck)
            return;
        // Others wait for an answer.
        var isRunning = Shown is QorBattleScene
            && Field.battleState is BattleState.Init or BattleState.Enter or BattleState.Battle or BattleState.NextWave or BattleState.Win;
        var now = isRunning ? Life() : 0;
        // Outside a running battle the clock is set again each time, so only an unbroken
        // standstill uses up the patience.
        if (!isRunning || now != life)
        {
            (life, livedAt) = (now, Time.RealNow);
            return;
        }
        if (Time.RealNow < livedAt + Patience)
            return;
        // Nothing may have been asked for: under a menu the battle stands rightly.
        isInsisting = true;
        // As long again with real attempts to go on; the first change in the battle or the end of
        // its scene is enough to stop.
        for (var end = Time.RealNow + Patience; Time.RealNow < end && Shown is QorBattleScene && Life() == life;)
            GoOn(waysBack);
        isInsisting = false;
        if (Shown is QorBattleScene && Life() == life)
        {
            // Also keeps the same standstill from being noted again in the frames that follow.
            isStuck = true;
            Note($"nothing happens in the battle: {DescribeBattle()}");
        }
        // If it did go on, the next standstill gets its full time.
        livedAt = Time.RealNow;
    }

    /// <summary>Other than this, much only sways.</summary>
    static int Life()
    {
        // Compared only for equality within one run, as hash codes differ from one start of the
        // program to the next.
        var life = new HashCode();
        life.Add(Field.battleState);
        life.Add(Field.nowWaveIndex);
        life.Add(Field.battleTurn);
        foreach (var unit in Field.playerUnits.Concat<QorBattleController2?>(Field.enemyUnits))
            if (unit.Alive() != null)
            {
                life.Add(unit!.nowMode);
                life.Add(unit.hpPower);
                if (unit is QorPlayerBattleController2)
                    life.Add((int)(unit.Transform.Position.Z * 10));
            }
        return life.ToHashCode();
    }

    static string DescribeBattle() => $"stage {Field.nowStageID}, {Field.battleState}, wave {Field.nowWaveIndex + 1}, turn {Field.battleTurn}, shooter {
        Field.nowShotPlayer.Alive()?.Name} {Field.nowShotPlayer.Alive()?.nowMode}, choice due {Field.Choice.IsDue}, free {Field.Choice.IsFree}, menu {
        Field.PauseMenu.IsOpen}; {string.Join(", ", Field.playerUnits.Concat<QorBattleController2?>(Field.enemyUnits).Where(unit => unit.Alive() != null)
            .Select(unit => $"{unit!.Name} {unit.nowMode} {unit.hpPower}"))}; {Sights.Describe()}";

    /// <summary>Plays for a moment as somebody who only wants that.</summary>
    void GoOn(string[] ways)
    {
        const int moment = 20;
        // The order of the names decides, not the place on the screen: the first one with a button
        // within reach is touched. Only without any does the hand throw, look back from the
        // enemies or touch something else.
        if (Array.Find(ways, way => Taps.FindButton(way, out _)) is { } found && Taps.FindButton(found, out var place))
            Touch(place);
        else if (ReadyToThrow() is { } shooter)
            marksman.Shoot(Field, shooter);
        else if (Shown is QorBattleScene && Field.Choice.IsOpen)
            // Nobody steps forward while the player looks at the enemies.
            Drag(new(Screen.Width / 4f, Screen.Height / 2f), new(Screen.Width / 2f, 0));
        else if (Shown is not QorBattleScene && Sights.Touchable().ToList() is { Count: > 0 } free)
            Touch(free[dice.Range(0, free.Count)].Place);
        else
            Touch(new(Screen.Width / 2f, Screen.Height / 2f));
        // Gives the game time to respond before the next look at the buttons.
        Step(moment);
    }

    /// <summary>Gives up or plays on, and goes back to the map.</summary>
    void EndBattle()
    {
        var ways = dice.Range(0, 3) == 0 ? waysOut : waysBack;
        Tell(ways == waysOut ? "gives up" : "plays on");
        for (var end = Time.RealNow + LongestBattle; IsOut && !isStuck;)
        {
            // After a defeat it leaves in any case, even if it meant to play on.
            GoOn(Field.battleState == BattleState.Lose ? waysOut : ways);
            if (Time.RealNow < end)
                continue;
            // Ends this loop too, as its condition asks for it.
            isStuck = true;
            Note($"no end of it: {DescribeBattle()}");
        }
        // A new map opens.
        for (var end = Time.RealNow + Patience; Map == null && !IsAway && Time.RealNow < end;)
            Step();
    }
}
