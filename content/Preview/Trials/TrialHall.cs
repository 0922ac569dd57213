using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Trials;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// An endless battle in which a developer starts the skills of a companion by buttons, against any enemy in any place. The companion can be pulled
/// and tapped as in the game; a skill started while it waits is played in front of the enemy.
/// </summary>
internal sealed class TrialHall
{
    const int Levels = 5;

    /// <summary>From the enemy, for a skill that is started by a button.</summary>
    const float Distance = 2.6f;

    /// <summary>Seconds that the last of a skill is still looked at.</summary>
    const float Rest = .6f;

    /// <summary>Seconds until a unit is sent back without a button: some skills last as long as the battle.</summary>
    const float LongestDeed = 6;

    /// <summary>Seconds until the companion has its first turn.</summary>
    const float LongestStart = 60;

    /// <summary>Hit points of both sides: no unit falls before the button is pressed.</summary>
    const float Endless = 1_000_000;

    /// <summary>Damage of the button "strike", in addition to the target's defence.</summary>
    const float Blow = 100;

    /// <summary>Stages with all their gimmicks.</summary>
    static readonly StageDef[] stages = [.. Stages.Everywhere];

    /// <summary>Nothing happens in it: its unit stands before the enemy, to be looked at.</summary>
    public static Template Pose
    {
        get
        {
            if (field != null)
                return field;
            field = SkillKit.Skill("Pose", 20, skill => skill.At<QorSkillTestElement>(0));
            field.Prepare();
            return field;
        }
    }

    readonly BattleGround ground;
    readonly Marksman marksman = new(0, 1);
    int unit, enemy, stage, gimmick;

    /// <summary>Where the companion waited before it was sent to the enemy, and since when it has nothing to do there.</summary>
    Vector3? home;
    float restingSince;

    /// <summary>Turn for which the companion was chosen.</summary>
    int turn;

    /// <summary>Put in beside the first two.</summary>
    int figures;

    Action? wanted;

    /// <summary>One battle has been ready.</summary>
    bool hasBegun;

    TrialHall(BattleGround ground, int unit) => (this.ground, this.unit) = (ground, unit);

    public UnitDef Unit => Units.All[unit];

    public EnemyDef Enemy => Enemies.All[enemy];

    public StageDef Stage => stages[stage];

    public string Gimmick => StageGimmicks.Names[gimmick];

    public int Level { get; private set; } = 1;

    /// <summary>The companion holds the weapon of its trade.</summary>
    public bool HasOwnWeapon { get; private set; }

    /// <summary>Owned beside the first one.</summary>
    public int Copies { get; private set; }

    /// <summary>Names of the skills that the companion can start.</summary>
    public List<string> Skills { get; } = [];

    public static int Run(string outFolder, string name)
    {
        var unit = Find(name);
        using var ground = new BattleGround(outFolder, 1, window: true, isPlayed: true);
        var hall = new TrialHall(ground, unit);
        hall.Begin(isFirst: true);
        Overlay.Show(new HallPanel(hall));
        while (Host.IsRunning)
        {
            Host.StepFrame();
            if (!Host.IsRunning)
                break;
            hall.Watch();
            // The first battle loads what all others need, too: cut short, it would leave the next one waiting for that.
            if (hall.Skills.Count == 0 && !hall.hasBegun)
                continue;
            hall.hasBegun = true;
            hall.wanted?.Invoke();
            hall.wanted = null;
        }
        return 0;
    }

    static int Find(string name)
    {
        var unit = Array.FindIndex(Units.All, unit => unit.Name.En.Equals(name, StringComparison.OrdinalIgnoreCase));
        return unit >= 0 ? unit
            : throw new InvalidDataException($"There is no companion {name}, only {string.Join(", ", Units.All.Select(one => one.Name.En))}.");
    }

    /// <summary>
    /// A companion's skill over and over, as screens show it, but in the whole window. A companion with a weapon of its own holds it.
    /// </summary>
    public static int ShowSkill(string outFolder, string name)
    {
        var unit = Units.All[Find(name)];
        using var ground = new BattleGround(outFolder, 1, window: true, isPlayed: true);
        ground.UsePackedBundles();
        var world = new SceneObject("World").With<QorNewItemGetTest>();
        while (Host.IsRunning && !world.IsReady())
            Host.StepFrame();
        new SceneObject("Skill").With<QorPreviewTest>(shown =>
        {
            shown.job = unit.Job;
            shown.skillLv = Levels;
            shown.npc = unit.IsGuest;
            shown.equipWeapon = unit.OwnWeapon != null;
            shown.equipID = unit.OwnWeaponId;
        });
        BattleGround.ShowWhileWatched();
        return 0;
    }

    /// <summary>One companion at its best does all that the panel has buttons for, without a window.</summary>
    /// <param name="begins">Hears the name of each skill.</param>
    /// <param name="step">Plays a frame.</param>
    public static void PlayAll(string outFolder, UnitDef who, Action<string> begins, Action step)
    {
        using var ground = new BattleGround(outFolder, who.Job);
        var hall = new TrialHall(ground, Array.IndexOf(Units.All, who)) { Level = Levels, HasOwnWeapon = who.OwnWeapon != null };
        hall.Begin(isFirst: true);
        hall.AwaitTurn();
        foreach (var (name, deed) in (IEnumerable<(string, Action)>)[("tap", hall.Tap), ("bump", hall.Bump), ("turn", hall.Act),
            .. hall.Skills.Select(skill => (skill, (Action)(() => hall.Start(skill))))])
        {
            begins(name);
            hall.Strengthen();
            deed();
            var end = Time.Now + LongestDeed;
            while (hall.home != null)
            {
                step();
                hall.Watch();
                if (Time.Now <= end || hall.home == null)
                    continue;
                if (hall.Figure is { } busy)
                {
                    busy.StopSkill();
                    hall.SendHome(busy);
                }
                else if (who.TurnsInto != 0 || who.FormOf != null)
                {
                    // The unit keeps its other form for the rest of this battle.
                    hall.Begin();
                    hall.AwaitTurn();
                }
                else
                    throw new TimeoutException("is gone");
            }
        }
    }

    void AwaitTurn()
    {
        for (var late = Time.Now + LongestStart; Skills.Count == 0 || Figure?.nowMode != CharaMode.Set;)
        {
            if (Time.Now > late)
                throw new TimeoutException("never has a turn");
            Host.StepFrame();
            Watch();
        }
    }

    /// <summary>Runs the action after this frame, because it may start another battle or take several frames.</summary>
    public void Ask(Action deed) => wanted = deed;

    /// <summary>Shows the screen after a victory, with all possible rewards.</summary>
    public static int ShowResult(string outFolder, bool isUpright, bool isFull)
    {
        using var ground = new BattleGround(outFolder, 1, window: true, isPlayed: true, isUpright: isUpright);
        ground.UsePackedBundles();
        new SceneObject("Result").With<QorBattleResultTest>(test =>
        {
            test.playerName = "Robin";
            test.playerLevel = 12;
            test.playerWeaponItemId = 60001;
            test.playerPrincessItemId = 980007;
            if (isFull)
                test.playerWeaponItemExp = test.playerPrincessItemExp = int.MaxValue;
            (test.testExpValue, test.testPoolEXP, test.expCount) = (120, [40, 0, 12, 0], [6, 3, 4, 2]);
            // Some kinds of boxes have two-digit numbers.
            test.MaxItemPlace = 7;
            (test.testTreasureBox, test.testTreasureBoxList) = (true, [.. Units.All.Take(6).Select(unit => unit.WeaponId)]);
        });
        BattleGround.ShowWhileWatched();
        return 0;
    }

    public void ChooseUnit(int step) => Choose(ref unit, step, Units.All.Length);

    public void ChooseEnemy(int step) => Choose(ref enemy, step, Enemies.All.Length);

    public void ChooseStage(int step) => Choose(ref stage, step, stages.Length);

    /// <summary>It is put in by another button: the battle goes on.</summary>
    public void ChooseGimmick(int step) => gimmick = (gimmick + step + StageGimmicks.Names.Length) % StageGimmicks.Names.Length;

    public void BeginAgain() => Begin();

    public void ChooseLevel(int level)
    {
        Level = level;
        Figure?.SetSkillLevel(level);
    }

    public void ChangeWeapon()
    {
        HasOwnWeapon = !HasOwnWeapon;
        Begin();
    }

    public void ChangeCopies()
    {
        Copies = (Copies + 1) % Levels;
        Begin();
    }

    public QorPlayerBattleController2? Figure =>
        Battle?.playerUnits.Find(one => one != null && one.GetJob() == Unit.Job) as QorPlayerBattleController2;

    public QorEnemyBattleController2? Foe => Battle?.enemyUnits.Find(one => one != null && !one.IsDead()) as QorEnemyBattleController2;

    public QorBattleController2? Thing => Battle?.gimmickUnits.FindLast(one => one != null && !one.IsDead());

    public void Shoot()
    {
        if (Battle is not { } battle || Figure is not { nowMode: CharaMode.Set } figure)
            return;
        marksman.Shoot(battle, figure);
        Input.EndScript();
    }

    public void Tap()
    {
        if (Figure is not { } figure)
            return;
        Approach(figure);
        figure.SetNowMode(CharaMode.TapSkill);
        figure.GoTapSkill();
    }

    public void Bump()
    {
        if (Figure is not { } figure)
            return;
        Approach(figure);
        figure.SetNowMode(CharaMode.HitSkill);
        figure.GoHitSkill();
    }

    /// <summary>Starts a later turn.</summary>
    public void Act()
    {
        if (Figure is not { } figure)
            return;
        Approach(figure);
        figure.SelectNormalSkill();
        figure.SetNowMode(CharaMode.SecondSkill);
        figure.GoNormalSkillNowIndex();
    }

    public void Start(string skill)
    {
        if (Figure is not { } figure)
            return;
        Approach(figure);
        figure.goSkill(skill, true, false);
    }

    public void StandThere()
    {
        if (Figure is not { } figure)
            return;
        Approach(figure);
        figure.GetSkillManager()?.ExecMainSkill(Pose);
    }

    public void Sweeten()
    {
        if (Figure is not { } figure)
            return;
        if (figure.CheckPowerUpSweets())
            figure.StartBodyScalingOut(false);
        else
            figure.StartBodyScalingIn(default, false);
    }

    /// <summary>Into its box, and out of it.</summary>
    public void Fold()
    {
        if (Figure is QorVadiroPlayerBattleController figure && figure != null)
            figure.TransformSoulGem(!figure.IsSoulGem);
    }

    /// <summary>A plain hit by the other side, which never misses.</summary>
    public void Strike(QorBattleController2? struck, bool isLast)
    {
        if (struck == null)
            return;
        if (isLast)
            struck.hpPower = 1;
        struck.AddDamage(new(struck == Figure ? Foe : Figure, Blow + struck.defPower, AttributeType.None, PartsType.Body, struck.GetTargetPoint(),
            false, 1, null, Game.Battle.Units.Chance.Sure, false, false, true, AttackFeature.None, false, 0));
    }

    public static void Freeze(QorBattleController2? unit) => unit.Alive()?.GetSkillManager()?.StartHitStop(1);

    /// <summary>Another one behind the first.</summary>
    public void PutEnemy() => Put<QorEnemyPutTest>(Enemy.Name.En, 3 + figures, put => (put.enemyAssetPath, put.muteki) = (Enemy.Model, true));

    /// <summary>Between the party and the enemy. It acts with the next turns, and can be struck.</summary>
    public void PutGimmick()
    {
        if (Battle is not { } battle || Foe is not { } foe || battle.nowStageScr.Alive() is not { } place)
            return;
        var template = StageGimmicks.Alone(Gimmick, Stage);
        template.Prepare();
        var made = Objects.Instantiate(template, place.Transform)!;
        made.Transform.Position = foe.Transform.Position with { Y = 0 } - new Vector3(0, 0, Distance);
        var thing = made.GetBelow<QorGimmickBattleController2>()!;
        thing.InitGimmick($"{Gimmick} {++figures}", place);
        thing.SetRankStatus(1);
        thing.ResetData();
        thing.SetDisplay(true, true);
        thing.GoEnterSkill();
    }

    /// <summary>Skills that heal and cheer need other members.</summary>
    public void PutFriend()
    {
        var friend = Units.All[(unit + 1 + figures) % Units.All.Length];
        var worn = Party.Bundles(friend.Name.En, friend.Name.En, friend.Name.En);
        Put<QorPlayerPutTest>(friend.Name.En, -Distance - figures, put =>
            (put.avatarPresetName, put.avatarBodyAssetName, put.playerEquipAssetNames) = (Fighters.PresetOf(friend.Job), worn[0], worn[1..]));
    }

    /// <summary>Only to be looked at, in one dress after the other.</summary>
    public void PutWarden() =>
        Put<QorPrincessPutTest>("", -Distance - figures, put => put.princessItemId = Dresses.All[figures % Dresses.All.Length].Id);

    public void PutPet() => Put<QorPetPutTest>("", -Distance, put =>
    {
        put.enemyAssetPath = CreatureSteps.PetName(Pets.All[figures % Pets.All.Length].Id);
        put.muteki = true;
    });

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive() is var battle && battle.Alive()?.battleState == State.Battle ? battle : null;

    /// <param name="place">Distance from the enemy.</param>
    void Put<T>(string name, float place, Action<T> set) where T : PutTest
    {
        if (Battle is not { } battle || Foe is not { } foe)
            return;
        figures++;
        var point = new SceneObject(name);
        // A pet looks there for its master.
        point.Transform.Parent = typeof(T) == typeof(QorPetPutTest) ? Figure.Alive()?.Transform : battle.battleObjectsNode;
        (point.Transform.Position, point.Transform.Rotation) = (foe.Transform.Position + new Vector3(0, 0, place),
            place > 0 ? foe.Transform.Rotation : Quaternion.Identity);
        point.With(set);
    }

    void Choose(ref int chosen, int step, int count)
    {
        chosen = (chosen + step + count) % count;
        Begin();
    }

    /// <summary>The whole scene anew: nothing of the last trial is left in it.</summary>
    void Begin(bool isFirst = false)
    {
        if (!isFirst)
        {
            // As in the game, nothing is copied ahead while the managers load the presets of all companions.
            Objects.AreBegunAhead = false;
            Scenes.Load("BattleTest");
            Host.StepFrame();
        }
        (home, turn, figures) = (null, -1, 0);
        Skills.Clear();
        var test = Objects.First<QorBattleTest3>()!;
        BattleGround.SetParty(Unit.Job);
        (test.npcWeapon1, test.npcPlus1) = (HasOwnWeapon ? Unit.OwnWeapon != null ? Unit.OwnWeaponId : Unit.WeaponId : 0, Copies);
        test.onlyEnemyId = Enemy.Id;
        ground.Begin(Stage.Id, Stage.Level, hasHelper: false);
    }

    /// <summary>Called after each frame.</summary>
    void Watch()
    {
        if (Battle is not { } battle || Figure is not { } figure)
            return;
        if (Skills.Count == 0)
            Prepare(figure);
        if (battle.Choice.IsOpen && home == null && figure.nowMode == CharaMode.Standby)
            LineUp(battle, figure);
        // Once a turn: afterwards another one may be chosen on the wheel.
        if (battle.nowShotPlayer == figure)
            turn = battle.battleTurn;
        else if (battle.Choice.IsOpen && turn != battle.battleTurn)
            battle.battleRouletteGUI.Alive()?.RotateToCharacter(figure.GetID());
        if (home != null && figure.IsRunning())
            Return(figure);
    }

    /// <summary>A shot companion stays on the field; here it may be shot again.</summary>
    static void LineUp(QorBattleManager battle, QorPlayerBattleController2 figure)
    {
        figure.GetAvatar()?.SetColliderLayer((int)Layer.NoHit);
        figure.SetNowMode(CharaMode.RouletteWait);
        figure.Transform.Position = figure.GetShotWaitPosition();
        battle.battleRouletteGUI.Alive()?.AddIcon(figure);
    }

    void Prepare(QorPlayerBattleController2 figure)
    {
        figure.SetSkillLevel(Level);
        Skills.AddRange(figure.useAssetBundleNames.Distinct()
            .Where(name => QorPatchManager.Instance.GetAssetBundleObject(null, name) is SceneObject skill && skill.Get<QorSkill2>() != null));
        Strengthen();
    }

    void Strengthen()
    {
        foreach (var one in (ReadOnlySpan<QorBattleController2?>)[Figure, Foe])
        {
            if (one == null)
                continue;
            one.hpMaxPower = one.hpPower = Endless;
            one.AddFeature(UnitFeature.InvalidInstantDeath);
        }
    }

    void Approach(QorPlayerBattleController2 figure)
    {
        if (figure.nowMode is CharaMode.Pull or CharaMode.ShotWait or CharaMode.Shot || Foe is not { } foe)
            return;
        home ??= figure.Transform.Position;
        restingSince = Time.Now;
        figure.Transform.Position = foe.Transform.Position - new Vector3(0, 0, Distance);
        figure.SearchingTarget();
    }

    void Return(QorPlayerBattleController2 figure)
    {
        if (figure.GetSkillManager()?.CheckSkillRun() == true || !figure.Is2ndAttackEnd())
            restingSince = Time.Now;
        if (Time.Now >= restingSince + Rest)
            SendHome(figure);
    }

    void SendHome(QorPlayerBattleController2 figure)
    {
        // Some gimmicks disappear after their action.
        figure.Object.SetActive(true);
        figure.Transform.Position = home!.Value;
        figure.SetNowMode(Battle?.nowShotPlayer == figure ? CharaMode.Set : CharaMode.RouletteWait);
        home = null;
    }
}
