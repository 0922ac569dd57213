using Vantoria.Content.World;
using Vantoria.Content.World.Tables;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Preview.Trials.Lasting;

/// <summary>A battle that is led to those moments after which everything should be as it was.</summary>
internal sealed class LedBattle : IDisposable
{
    /// <summary>Its course and its record.</summary>
    public const string Itself = "the battle";

    /// <summary>Game time in seconds after which a battle stands still.</summary>
    const float Patience = 120;

    /// <summary>Seconds until all have walked to their places, until the last blow has landed, and in which nothing moves that is state.</summary>
    const float Settling = 1, LongestBlow = 5, Stillness = .5f;

    /// <summary>Nothing survives it but by a trait of its own.</summary>
    const float Deadly = 1e9f;

    /// <summary>For whoever stands up again, and the seconds that it takes.</summary>
    const int MostBlows = 8;
    const float BlowTime = .5f;

    /// <summary>By which one course of chance is beside the next among those who may stand at a place.</summary>
    const float OneSeed = .37f;

    const int UsualAttack = 100, UsualHealth = 400, UsualSeed = 2;

    readonly BattleGround ground;
    readonly int level, rank, seed;
    readonly UnitDef[] party;
    readonly UnitDef? alike;
    readonly bool own;

    /// <param name="party">None for the usual one with its helper.</param>
    /// <param name="alike">The helper, and the player himself if he can take up that trade.</param>
    /// <param name="own">All have the weapon that is made for them.</param>
    public LedBattle(string outFolder, int stage, UnitDef[] party, UnitDef? alike = null, int level = 0, bool own = false, int seed = 0)
    {
        (Stage, this.party, this.alike, this.own, this.seed) = (stage, party, alike, own, seed);
        this.level = level > 0 ? level : BattleGround.LevelFor(stage);
        // A strong party would win with its first kick.
        rank = Enumerable.Range(1, EnemyRows.Ranks).Last(one => one == 1 || BattleGround.LevelFor(stage, one) <= this.level);
        ground = new(outFolder, seed > 0 ? seed : UsualSeed);
        OutFolder = outFolder;
        if (party.Length > 0)
            BattleGround.SetParty([.. party.Select(unit => unit.Job)]);
        if (own)
            BattleGround.GiveOwnWeapons(party);
        var test = Objects.First<QorBattleTest3>()!;
        // A retry is a new plan. Another course of chance also brings others.
        test.drawnShare = (seed > 0 ? seed : UsualSeed) * OneSeed % 1;
        Dress(test, alike is { IsGuest: true });
        if (alike is { IsGuest: true })
            test.friendWeaponItemId = alike.Job;
        else if (alike != null)
        {
            test.playerWeaponItemId = test.friendWeaponItemId = own && alike.OwnWeapon != null ? alike.PlayersOwnWeaponId : alike.PlayersWeaponId;
            // Another player has other things.
            test.playerAtkHpAutoCalc = test.friendAtkHpAutoCalc = false;
            (test.playerAtk, test.playerHp) = (test.friendAtk, test.friendHp) = (UsualAttack, UsualHealth);
        }
        Battle = ground.Begin(stage, this.level, hasHelper: alike != null || party.Length == 0, rank);
        // Members learn by another table.
        if (alike is { IsGuest: true })
            test.friendWeaponItemLevel = UnitRows.SkillLevelAt(this.level);
    }

    /// <summary>Every effect that clothes and pets can have on somebody is worn, so that a lost one is noticed.</summary>
    static void Dress(QorBattleTest3 test, bool isGuest)
    {
        test.playerPrincessItemId = Worn("Quiet Sea Dress");
        test.playerPrincessMainGoodsId = Worn("Soft Rain");
        test.playerAcceItemId = Worn("Thunder Bean");
        test.playerSupporterID = Pet("Coal Chick");
        test.friendPrincessItemId = Worn("Honey Mantle");
        // His own would strengthen nobody but him, and a guest is compared with a member, who wears none.
        if (!isGuest)
            test.friendAcceItemId = test.playerAcceItemId;
        test.friendSupporterID = Pet("Lantern Bat");

        static int Worn(string name) => Array.Find(Dresses.All, dress => dress.Name.En == name)!.Id;
        static int Pet(string name) => Array.Find(Pets.All, pet => pet.Name.En == name)!.Id;
    }

    public string OutFolder { get; }

    public int Stage { get; }

    public QorBattleManager Battle { get; }

    /// <summary>Also when an extra boss is offered.</summary>
    public bool IsOver => Battle.battleState is State.Win or State.WinGUI or State.Lose or State.SelectExWave;

    /// <summary>Treasure ships are emptied and not won.</summary>
    public bool HasNextWave => Battle.nowWaveIndex + 1 < Run.BattleData.GetWaveCount() && !QorBattleManager.IsTreasureShip;

    /// <returns>False when the battle has ended.</returns>
    public bool GetReady()
    {
        Until(() => IsOver || Battle is { battleState: State.Battle, nowShotPlayer: { } unit } && unit != null && unit.nowMode == CharaMode.Set
            && Time.Now > unit.modeStartTime + (IsStill ? Settling : LongestBlow));
        return !IsOver;
    }

    /// <summary>The last blow is kept, and no present is opening.</summary>
    bool IsStill => Battle.Keeper.IsKept && Battle.battleStageGUI.Alive()?.IsFinishDisplayAnniv17Box != true;

    /// <summary>All of them, or only the party with its pets.</summary>
    public Portrait Look(bool isWhole = false)
    {
        var first = Take();
        Seconds(Stillness);
        return first.Without(Take());

        Portrait Take()
        {
            var portrait = new Portrait();
            Dictionary<string, int> met = [];
            Dictionary<int, string> names = [];
            HashSet<SceneObject?> passing = [];
            foreach (var unit in Battle.playerUnits.Concat(Battle.petUnits).Append(Battle.princessUnit)
                .Concat(isWhole ? [.. Battle.enemyUnits, .. Battle.gimmickUnits, .. Battle.supporterUnits, .. Battle.summonUnits] : []))
            {
                if (unit == null)
                    continue;
                var name = NameOf(unit);
                met[name] = met.GetValueOrDefault(name) + 1;
                if (met[name] > 1)
                    name += $" {met[name]}";
                portrait.Add(name, unit);
                names[unit.GetID()] = name;
                passing.UnionWith(Portrait.PassingSkillsOf(unit));
                if ((unit as QorPlayerBattleController2).Alive()?.GetTransformPlayerBattleController() is { } other)
                    portrait.Add(NameOf(other), other, isWaiting: true);
            }
            if (isWhole)
            {
                // What is shown or done about somebody for good.
                foreach (var skill in Objects.All<QorSkill2>())
                {
                    if (skill.endTime < 0 && !passing.Contains(skill.Object) && names.TryGetValue(skill.GetOwnerID(), out var owner))
                        portrait.Add(owner, $"skill {skill.Object.Name}", true);
                }
                portrait.Add(Itself,
                    [Battle, Battle.nowWaveScr!, Run.BattleData, Battle.battleStageGUI!, Battle.battlePrincessSkillGUI!, Battle.battleNpcSkillGUI!]);
                portrait.Add(Itself, "coins that are left", Battle.coinUnits.Count(one => one is QorCoinBattleController2 { isHit: false }));
                portrait.Add(Itself, "things that are left", Objects.All<QorItemBattleController2>().Count(one => one.IsRunning() && !one.isHit));
            }
            return portrait;
        }
    }

    public static string NameOf(QorBattleController2 unit) => unit switch
    {
        QorPlayerBattleController2 member => (member.isNpc ? ""
                : member.Object.Name.StartsWith("friend", StringComparison.Ordinal) ? "the helper's " : "the player's ")
            + (Array.Find(Units.All, one => one.Job == unit.GetJob())?.Name.En ?? unit.Object.Name),
        QorPetBattleController { masterBattleController: { } master } => PetOf(NameOf(master.GetTransformOwnerPlayerBattleController() ?? master)),
        QorEnemyBattleController2 foe => Array.Find(Enemies.All, one => one.Id == foe.popEnemyID)?.Name.En ?? unit.Object.Name,
        _ => unit.Object.Name,
    };

    public static string PetOf(string name) => $"the pet of {name}";

    /// <summary>One kick, and all that follows. Nobody falls by it.</summary>
    /// <param name="who">Is thrown if it is his choice; null for whoever is first.</param>
    public bool Throw(int who = 0)
    {
        HealAll();
        var (wave, turn) = (Battle.nowWaveIndex, Battle.battleTurn);
        var marksman = new Marksman(Sparring.Good, turn) { Favourite = who };
        Until(() =>
        {
            marksman.Play(Battle);
            HealAll(below: .5f);
            return IsOver || (Battle.nowWaveIndex, Battle.battleTurn) != (wave, turn);
        });
        return GetReady();
    }

    /// <param name="below">Only those who have a smaller share of their hit points.</param>
    public void HealAll(float below = 1)
    {
        foreach (var unit in Battle.playerUnits.Concat(Battle.enemyUnits))
        {
            // A foe that can't lose its last hit point behaves in another way then.
            if (unit == null || !unit.IsRunning() || unit.GetHpPercent() >= below || unit is QorEnemyBattleController2 { hpPower: <= 1 })
                continue;
            unit.hpPower = unit.GetMaxHp();
            Battle.NoteChange();
        }
    }

    /// <summary>The foes fall without anybody's doing.</summary>
    public bool GoToNextWave()
    {
        var wave = Battle.nowWaveIndex;
        foreach (var foe in Battle.enemyUnits.ToArray())
            Fell(foe!);
        Until(() => IsOver || Battle.nowWaveIndex != wave);
        return GetReady();
    }

    public void Fell(QorBattleController2 unit)
    {
        for (var blow = 0; blow < MostBlows && unit != null && unit.IsRunning(); blow++)
        {
            unit.AddDamage(new(null, Deadly, AttributeType.None, PartsType.Body, unit.Transform.Position, false, 1, null, Chance.Sure,
                false, false, true, AttackFeature.None, false, 0));
            Seconds(BlowTime);
        }
        // Some are beyond the reach of such blows.
        if (unit != null && unit.IsRunning())
            unit.SetDeadMode();
    }

    /// <summary>All fall, and the player goes on for a ticket.</summary>
    public bool LoseAndContinue()
    {
        User.saveContinueTicket(1);
        // Some strike back when they are hit, and would win the wave before the last of them falls.
        foreach (var foe in Battle.enemyUnits)
            foe.Alive()?.hpPower = Deadly;
        foreach (var unit in Battle.playerUnits.ToArray())
            Fell(unit!);
        Until(() => Battle.battleState == State.Lose);
        Seconds(6);
        Battle.NortifyMenuButton(BattleMenu.ContinueTicketOk, 0);
        Until(() => Battle.battleState == State.Battle);
        return GetReady();
    }

    public bool Retry()
    {
        Battle.NortifyMenuButton(BattleMenu.OverRetry, 0);
        Until(() => Battle.battleState == State.Enter);
        return GetReady();
    }

    /// <summary>He leaves the battle and begins another one.</summary>
    public bool BeginAnother()
    {
        Battle.DestroyBattle();
        Host.StepFrame();
        // As on the map, which lies between two battles.
        Battle.LoadAllPlayerAndPrincess(loadNpc: true);
        var test = Objects.First<QorBattleTest3>()!;
        var plan = Battle.StartRoutine(Battle.SendBattlePlanning(test.Object, "DebugBattlePlanning"));
        Until(() => plan?.Done != false);
        Battle.StartBattle(Stage, rank, 0, false);
        Until(() => Battle.battleState == State.Enter);
        return GetReady();
    }

    /// <summary>What would be found on the device if the program ended now.</summary>
    /// <param name="isAnew">A late blow has just landed, which has the battle stored in the middle of a turn.</param>
    public static string Snapshot(bool isAnew = false)
    {
        if (isAnew)
            QorBattleManager.Instance.ResumeSnapshot(false, false);
        return QorBattleResume.Instance.ToText()!;
    }

    /// <summary>The program begins anew and finds the snapshot.</summary>
    public LedBattle TakeUp(string snapshot)
    {
        Dispose();
        var again = new LedBattle(OutFolder, Stage, party, alike, level, own, seed);
        again.Until(() => again.Battle.battleState == State.Enter);
        again.Battle.DestroyBattle();
        Host.StepFrame();
        // Made when a battle begins, and not kept.
        Run.BattleData.SpecialStageDressBuffs.Clear();
        Run.BattleData.LabelGUISpecialStageDressBuffs.Clear();
        QorBattleResume.Instance.resumeHt = (JsonTable)QorJsonDecoder.JsonDecode(snapshot)!;
        again.Battle.StartBattle(Stage, rank, 0, true);
        again.GetReady();
        return again;
    }

    public void Dispose() => ground.Dispose();

    static void Seconds(float time)
    {
        for (var end = Time.Now + time; Time.Now < end;)
            Host.StepFrame();
    }

    void Until(Func<bool> reached)
    {
        var before = State.None;
        for (var end = Time.Now + Patience; !reached(); Host.StepFrame())
        {
            if (before != Battle.battleState && (before = Battle.battleState) == State.SelectPayWave)
                Battle.NortifyMenuButton(BattleMenu.PayExOk, 0);
            if (Time.Now > end)
                throw new TimeoutException($"stage {Stage} stands still in wave {Battle.nowWaveIndex + 1} ({Battle.battleState})");
        }
    }
}
