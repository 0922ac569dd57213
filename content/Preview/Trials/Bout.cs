using System.Diagnostics;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Result of a simulated battle.</summary>
/// <param name="Health">Remaining share of the party's hit points.</param>
/// <param name="Foes">Remaining share of the hit points of the last wave's enemies.</param>
/// <param name="Missions">Completed missions of the stage.</param>
/// <param name="Faults">Logged errors.</param>
/// <param name="Length">Game time in seconds, from the first wave on.</param>
/// <param name="Took">Real time in seconds.</param>
internal sealed record BoutResult(int Stage, int Level, bool IsOver, bool IsWon, int Shots, float Health, float Foes, bool[] Missions,
    IReadOnlyList<string> Faults,
    float Length, float Took)
{
    /// <summary>What contests ask for: the heaviest single blow, the most blows after one kick, and all damage.</summary>
    public (int Blow, int Chain, long Damage) Marks { get; init; }

    public string Word => IsWon ? "won" : IsOver ? "lost" : "stuck";
}

/// <summary>One whole battle of the packed world, simulated without a server and, if it isn't filmed, much faster than real time.</summary>
/// <param name="level">Level of the party; 0 for one that suits the stage.</param>
internal sealed class Bout(string outFolder, int stage, int level, float spread, int seed)
{
    /// <summary>A battle that lasts longer is stuck.</summary>
    const float Longest = 1200;

    /// <summary>Seconds. So long a film shows how a battle goes, and no single blow.</summary>
    const float LongFilm = 10;

    /// <summary>The window with the question opens first.</summary>
    const float TimeToDecide = 6;

    readonly Dictionary<int, (CharaMode Mode, float Hp, string Ails)> known = [];

    /// <summary>The line above the battle that was told last.</summary>
    string? news;

    /// <summary>Called with a description of each event.</summary>
    public Action<string>? Told { get; init; }

    /// <summary>Called in each frame of the battle.</summary>
    public Action<QorBattleManager>? Seen { get; init; }

    /// <summary>Seconds of the battle, from the first shot on, that are seen in a window and kept as pictures.</summary>
    public float Film { get; init; }

    public bool IsUpright { get; init; }

    public int FramesPerSecond { get; init; } = 40;

    /// <summary>A second; 0 for one of each frame.</summary>
    public int Pictures { get; init; }

    /// <summary>Pictures from one moment in which the hand looks and acts to the next: at different rates it can have the same moments.</summary>
    public int HandFrames { get; init; } = 1;

    /// <summary>Rank of the stage.</summary>
    public int Rank { get; init; } = 1;

    /// <summary>First wave, from 1.</summary>
    public int FirstWave { get; init; } = 1;

    /// <summary>The extra boss comes, too.</summary>
    public bool HasExtra { get; init; }

    /// <summary>Members of the party, by their jobs; none for the usual four.</summary>
    public int[] Party { get; init; } = [];

    /// <summary>Somebody who has outgrown himself comes along with the usual ones.</summary>
    public bool HasTaller { get; init; }

    /// <summary>The id of an enemy that replaces all others.</summary>
    public int Foe { get; init; }

    /// <summary>The party's weapons are those that are made for their companions.</summary>
    public bool HasOwnWeapon { get; init; }

    /// <summary>Everybody in <see cref="Party"/> has them.</summary>
    public bool HasOwnWeapons { get; init; }

    /// <summary>The party is as strong as can be.</summary>
    public bool IsStrong { get; init; }

    /// <summary>The hunted enemy, by its place on the board, and its level. Without a choice one of the first level.</summary>
    public (int Foe, int Level)? Prey { get; init; }

    /// <summary>After each defeat the party goes on, for a ticket.</summary>
    public bool GoesOn { get; init; }

    public BoutCost? Cost { get; init; }

    /// <summary>A player's first battle: without a helper, skills and curved shots.</summary>
    public bool IsFirst { get; init; }

    public bool IsCareless { get; init; }

    /// <summary>See <see cref="Marksman.IsAttentive"/>.</summary>
    public bool IsAttentive { get; init; }

    /// <summary>The first trade, the first companions, and these some levels behind: their training costs coins.</summary>
    public bool IsOnTheRoad { get; init; }

    public BoutResult Play()
    {
        var faults = new List<string>();
        Log.Written += Hear;
        try
        {
            using var ground = new BattleGround(outFolder, 100 * stage + seed, Film > 0, framesPerSecond: FramesPerSecond, isUpright: IsUpright, pictures: Pictures);
            // The first picture was made with the ground.
            for (var frame = 1; frame < HandFrames; frame++)
                Host.StepFrame();
            var partyLevel = level > 0 ? level : BattleGround.LevelFor(stage, Rank);
            if (Party.Length > 0)
                BattleGround.SetParty(Party);
            if (HasOwnWeapons)
                BattleGround.GiveOwnWeapons([.. Party.Select(Units.Of)]);
            if (HasTaller)
                Objects.First<QorBattleTest3>()!.npcJob1 = Units.All.First(unit => unit.IsTaller).Job;
            if (IsStrong)
                BattleGround.MakeStrong();
            (Objects.First<QorBattleTest3>()!.startWaveNo, Objects.First<QorBattleTest3>()!.onlyEnemyId) = (FirstWave, Foe);
            Objects.First<QorBattleTest3>()!.exWaveTest = HasExtra;
            if (HasOwnWeapon)
                Objects.First<QorBattleTest3>()!.npcWeapon1 = Units.Of(Party[0]).OwnWeaponId;
            if (Array.Find(Hunts.All, hunt => hunt.Stage.Id == stage) is { } hunt)
            {
                var (foe, preyLevel) = Prey ?? (seed % hunt.Foes.Length, Hunts.FirstLevel);
                var test = Objects.First<QorBattleTest3>()!;
                (test.SelectSubjugationEnemyID, test.SelectSubjugationEnemyLV, test.BattleFriendBonus) = (stage * 10 + foe, preyLevel, 1);
                if (level <= 0)
                    partyLevel = (int)Hunts.PartyFor(preyLevel);
            }
            var battle = ground.Begin(stage, partyLevel, hasHelper: !IsFirst, Rank);
            if (IsOnTheRoad)
            {
                var test = Objects.First<QorBattleTest3>()!;
                test.playerWeaponItemId = Units.Of(Units.FirstParty[0]).WeaponId;
                test.npcLevel1 = test.npcLevel2 = test.npcLevel3 = test.npcLevel4 = Math.Max(partyLevel * 7 / 8, 1);
            }
            return Fight(battle, partyLevel, faults);
        }
        finally
        {
            Log.Written -= Hear;
        }

        void Hear(string text, string trace, LogKind kind)
        {
            if (kind is LogKind.Error or LogKind.Exception or LogKind.Assert)
                faults.Add(text);
        }
    }

    BoutResult Fight(QorBattleManager battle, int partyLevel, List<string> faults)
    {
        var marksman = new Marksman(spread, seed)
        {
            IsBeginner = IsFirst, IsCareless = IsCareless, IsAttentive = IsAttentive, Frames = HandFrames, Favourite = Party is [var alone] ? alone : 0,
        };
        var before = QorBattleManager.BattleState.None;
        var camera = Film > 0 ? new SceneObject("Filming").With<Filming>(film =>
        {
            film.Path = Path.Combine(outFolder, "look", $"fight {stage}{(IsUpright ? " upright" : "")}");
            film.Interval = Film > LongFilm ? .2f : .05f;
        }) : null;
        var (watch, clock) = (new Stopwatch(), new SceneObject("Clock").With<QorBattleStageCrearTimeGUI>());
        float start = 0, decided = float.MaxValue;
        while (Host.IsRunning && Time.Now < Longest
            && battle.battleState != QorBattleManager.BattleState.WinGUI && (GoesOn || battle.battleState != QorBattleManager.BattleState.Lose))
        {
            for (var frame = 0; frame < HandFrames; frame++)
                Step(battle, camera);
            Seen?.Invoke(battle);
            if (camera != null && camera.Length > Film)
                break;
            if (battle.battleState != before)
            {
                Tell($"--- {before = battle.battleState}, wave {battle.nowWaveIndex + 1}");
                if (!watch.IsRunning && before == QorBattleManager.BattleState.Enter)
                {
                    watch.Start();
                    start = Time.Now;
                }
                if (before == QorBattleManager.BattleState.SelectPayWave)
                    battle.NortifyMenuButton(BattleMenu.PayExOk, 0);
                if (before is QorBattleManager.BattleState.SelectExWave or QorBattleManager.BattleState.Lose)
                    decided = Time.Now + TimeToDecide;
                // Otherwise the list of missions starts it, which isn't read here.
                if (before == QorBattleManager.BattleState.Battle && clock.GetTimeCount() <= 0)
                    clock.StartMeasurement();
            }
            if (Time.Now > decided)
            {
                decided = float.MaxValue;
                if (battle.battleState == QorBattleManager.BattleState.Lose)
                    GoOn(battle);
                else
                    battle.battleExBossGUI!.TapOkButton();
            }
            if (Told != null)
                TellWhatHappens(battle);
            if (marksman.Play(battle) is { } deed)
                Tell(deed);
        }

        return Result(battle, partyLevel, marksman.Shots, faults, Time.Now - start, watch.Elapsed);
    }

    void Step(QorBattleManager battle, Filming? camera)
    {
        if (Cost != null)
            Cost.Step(battle);
        else if (camera != null && !camera.IsDue)
            BlowPictures.StepUnseen();
        else
            Host.StepFrame();
    }

    void TellWhatHappens(QorBattleManager battle)
    {
        foreach (var unit in (IEnumerable<QorBattleController2?>)[.. battle.playerUnits, .. battle.enemyUnits, .. battle.summonUnits,
            .. battle.supporterUnits, .. battle.gimmickUnits])
            Watch(unit);
        var line = battle.battleStageGUI.Alive()?.exMessageObject.Alive() is { Active: true }
            ? battle.battleStageGUI!.exMessageLabel.Alive()?.Text : null;
        if (line != null && line != news)
            Tell($"\"{line}\"");
        news = line;
    }

    BoutResult Result(QorBattleManager battle, int partyLevel, int shots, List<string> faults, float time, TimeSpan spent)
    {
        float left = 0, all = 0;
        foreach (var unit in battle.playerUnits)
        {
            if (unit == null)
                continue;
            left += MathF.Max(unit.hpPower, 0);
            all += unit.GetMaxHp();
        }
        var (foesLeft, foesHad) = (battle.enemyUnits.Sum(foe => foe.Alive() == null ? 0 : MathF.Max(foe.hpPower, 0)),
            battle.enemyUnits.Sum(foe => foe.Alive()?.GetMaxHp() ?? 0));
        var isWon = battle.battleState == QorBattleManager.BattleState.WinGUI;
        if (isWon)
            battle.checkMissionClear(out _, out _, out _);
        return new(stage, partyLevel, isWon || battle.battleState == QorBattleManager.BattleState.Lose, isWon, shots,
            all > 0 ? left / all : 0, foesHad > 0 ? foesLeft / foesHad : 0,
            [.. Run.BattleData.completeMissions!.Select(done => done > 0)], faults, time, (float)spent.TotalSeconds)
        {
            Marks = (Run.BattleData.HeaviestBlow, Run.BattleData.LongestChain, Run.BattleData.GetTotalDamage()),
        };
    }

    static void GoOn(QorBattleManager battle)
    {
        User.saveContinueTicket(1);
        // Its button would have closed it.
        battle.battleOverGUI.Alive()?.ShowWindow(false);
        battle.NortifyMenuButton(BattleMenu.ContinueTicketOk, 0);
    }

    void Watch(QorBattleController2? unit)
    {
        if (unit == null)
            return;
        // With the turns that are left of them; some last until something else ends them.
        var effects = string.Concat(unit.buffStatus.Select(buff => $", {buff.buffType}{(buff.restTurn > 0 ? $" {buff.restTurn}" : "")}"));
        var (mode, hp) = (unit.nowMode, unit.hpPower);
        if (known.TryGetValue(unit.GetID(), out var last) && last == (mode, hp, effects))
            return;
        known[unit.GetID()] = (mode, hp, effects);
        // The stage only numbers its gimmicks.
        var name = unit.myUnitType == UnitType.Gimmick ? unit.GetBelow<SkinnedMeshRenderer>()?.SharedMesh.Alive()?.Name ?? unit.Name : unit.Name;
        Tell($"  {name} {mode} at {unit.Transform.Position.Z:0.0} {unit.Transform.Position.Y:0.0}, {hp:0} of {unit.GetMaxHp():0} HP{effects}");
    }

    void Tell(string text) => Told?.Invoke($"{Time.Now,6:0.0} {text}");
}
