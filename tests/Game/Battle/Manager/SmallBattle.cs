/*
 * Builds a whole battle without a real server or real art: table rows, packed templates, user
 * data, a battle record, a camera and the party. The constructor prepares all of this but does not
 * begin; a test may still change things before it calls Start, and then uses Until to run to a
 * state. Table rows, templates and record refer to each other by StageId, EnemyId and names, so
 * these have to change together. RulesRun owns the headless run that the assets and the manager
 * use.
 */
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Tests.Resources;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>
/// A battle on a stage with one enemy in each wave. The party's plain models are there already; stage and enemies come from a patch server.
/// </summary>
sealed class SmallBattle : IDisposable
{
    /// <summary>
    /// Used by the tables, the record and the server's plan alike, so that all speak of the same
    /// stage and enemy.
    /// </summary>
    public const int StageId = 102, EnemyId = 900;

    readonly RulesRun rules = new();
    readonly AvatarRun assets;

    /// <param name="setStage">Called for the stage of each wave.</param>
    /// <param name="setEnemy">Called for the template of the enemies.</param>
    public SmallBattle(int waves = 1, Action<QorStage2>? setStage = null, Action<QorEnemyBattleController2>? setEnemy = null)
    {
        assets = new(rules.Run, Author.Template("P_Wolf", o =>
        {
            // The body comes first, because AddUnit looks up the RigidBody and hands it to the
            // unit.
            AddBody(o);
            AddUnit<QorEnemyBattleController2>(o, setEnemy);
        }));
        assets.Pack("P_Area01", Author.Template("WaveStage1-2", o =>
            o.With<QorWaveStage>(all => all.waveStages = [.. Enumerable.Range(0, waves).Select(wave => MakeWave(o, wave, setStage))])));
        // The common skill of enemies that reflect damage.
        assets.Pack("P_Enemy_Common", [.. "SML".Select(size => Author.Template("Enemy_Reflect_Damage_" + size, o => o.With<QorSkill2>()))]);
        // The row says Stage1-2, while the template packed above is called WaveStage1-2. The
        // enemy's row names the P_Wolf template in the same way.
        rules.Table("stagedatas", "id stage_prefab1 stage_clear_time", $"{StageId} 'Stage1-2 0");
        rules.Table("enemys", "id enemy_name scale rare attribute_type", $"{EnemyId} 'P_Wolf 100 0 1");
        Run.Make<QorInputManager>();
        Run.Make<QorSkillPoolManager>();
        Run.Make<QorObjectPoolManager>();
        // Job 1 and party member 24 match the charaJob values that MakeMember gives to the player
        // and to npc_24.
        User.CharaInfo = new() { charaName = "Tess", charaJob = 1, charaLevel = 10, partyNpcIds = [24, 0, 0, 0] };
        State.SelectStageID = StageId;
        State.SelectStageLV = 1;
        // The record is initialised before the waves are added to it, one for each wave stage and
        // with one enemy each.
        Record.Init(clearFriendInfo: true);
        for (var i = 0; i < waves; i++)
            Record.AddWaveData().enemyPops[0].enemyID = EnemyId;

        // A side view: the waves lie along z, and the camera stands 50 away on x, turned by a
        // quarter.
        var eye = new SceneObject("Camera").At(50, 5, 0);
        eye.Transform.Rotation = Maths.Euler(0, -90, 0);
        eye.With<Camera>().Orthographic = true;
        Manager = Run.MakeBattle(battle => battle.battleCameraScr = eye.With<Qor2DCameraController>());
        // Subscribed before Start, so the states of the battle's beginning are in the list as
        // well.
        Manager.OnChangedBattleState.Add(States.Add);
        foreach (var name in (string[])["princess", "player", "npc_24"])
            MakeMember(name);
    }

    public HeadlessRun Run => rules.Run;

    public RulesRun Rules => rules;

    public AvatarRun Assets => assets;

    public QorBattleManager Manager { get; }

    public QorDynamicStatusManager State => rules.State;

    public QorUserStatusManager User => rules.User;

    public QorBattleData2 Record => State.BattleData;

    /// <summary>All states since the battle began.</summary>
    public List<QorBattleManager.BattleState> States { get; } = [];

    public void Start() => Manager.StartBattle(StageId, 1, 0, false);

    /// <summary>
    /// Compares just the current state at each check; States also keeps those that were left again
    /// in the meantime.
    /// </summary>
    public void Until(QorBattleManager.BattleState state) => Run.Until(() => Manager.battleState == state);

    /// <summary>The server's plan for the stage.</summary>
    public static JsonTable Plan(int waves = 1) => new()
    {
        ["stage_exp"] = List(Enumerable.Repeat<object?>(1, waves)),
        ["coin_price"] = List(Enumerable.Repeat<object?>(10, waves)),
        ["coin_pops"] = List(Enumerable.Range(0, waves).Select(_ => List([]))),
        ["enemy_popinfos"] = List(Enumerable.Range(0, waves).Select(_ => List([new JsonTable { ["pop_id"] = 0, ["enemy_id"] = EnemyId }]))),
        ["missions"] = List([1000, 1000, 1000]),
        ["mission_values"] = List([0, 0, 0]),
        ["token"] = 77,
    };

    /// <summary>
    /// Finishes an avatar for battle: a body, then the controller. The princess has a controller
    /// type of her own, the others differ by job.
    /// </summary>
    public QorBattleController2 MakeMember(string name)
    {
        var ava = assets.Avatars.CreateAvatar(name, true);
        AddBody(ava.Object);
        return name == "princess" ? AddUnit<QorPrincessBattleController2>(ava.Object)
            : AddUnit<QorPlayerBattleController2>(ava.Object, unit => unit.charaJob = name == "npc_24" ? 24 : 1);
    }

    /// <summary>Replaces the friend by a unit that can take another form.</summary>
    public void MakeChangeling()
    {
        // The old friend goes first, since the new owner form is added under the same name.
        assets.Avatars.DestroyAvatar(assets.Avatars.GetAvatar("npc_24", false));
        var (own, other) = (MakeForm("npc_24", TransformAvatarType.Owner), MakeForm("npc_24T", TransformAvatarType.Transform));
        // Each form needs the other, so both are built before they are linked in both directions.
        own.SetLinkAvatar(other);
        other.SetLinkAvatar(own);
    }

    public void Dispose() => rules.Dispose();

    QorTransformAvatar MakeForm(string name, TransformAvatarType type)
    {
        var form = new SceneObject(name).With<QorTransformAvatar>(avatar => avatar.transformAvatarType = type);
        // The name is set before the avatar is added to the others.
        form.SetAvatarName(name);
        assets.Avatars.AddAvatar(form);
        AddBody(form.Object);
        AddUnit<QorPlayerBattleController2>(form.Object, unit => unit.charaJob = 24);
        return form;
    }

    static JsonList List(IEnumerable<object?> values) => [.. values];

    static QorStage2 MakeWave(SceneObject o, int wave, Action<QorStage2>? set)
    {
        // Waves start at 0, 60, 120 and so on, as far apart as the floor is long.
        float z = wave * 60;
        var stage = o.Child("Wave" + wave).At(0, 0, z).With<QorStage2>();
        // Centred at -0.5 with a height of 1, so its top is level with the players at 0.
        stage.Object.Child("Floor", floor => floor.At(0, -0.5f, 8).With<BoxCollider>().Size = new(10, 1, 60));
        stage.playerAreaObject = stage.Object.Child("Players").At(0, 0, 0);
        stage.PrincessAreaObject = stage.Object.Child("Princess").At(0, 0, -2);
        stage.playerComaAreaObject = stage.Object.Child("Shot").At(0, 1, 0);
        stage.enemyAreaObject = stage.Object.Child("Enemies").At(0, 0, 16);
        stage.cameraScreenObject = stage.Object.Child("Screen").At(0, 8, 8);
        // A trigger, so it marks an area without stopping bodies.
        stage.cameraScreenObject.With<BoxCollider>(box => (box.Size, box.IsTrigger) = (new(2, 30, 60), true));
        stage.Object.Child("Put").At(0, 1, 16).With<QorPutEnemy2>(put => put.popID = 1).Object.With<BoxCollider>().Size = new(1, 2, 4);
        // Runs last, so a test can replace anything set above.
        set?.Invoke(stage);
        return stage;
    }

    static void AddBody(SceneObject o)
    {
        o.With<RigidBody>();
        o.With<SphereCollider>().Radius = 0.5f;
    }

    /// <summary>
    /// Adds a controller and ties it to its avatar, body and skill manager, which point back to it.
    /// An avatar already on the object is kept, as for those from CreateAvatar; otherwise a plain
    /// one is added. The body must exist by now, and the caller's own settings come last.
    /// </summary>
    static T AddUnit<T>(SceneObject o, Action<T>? set = null) where T : QorBattleController2
    {
        var ava = o.Get<QorAvatar>() ?? o.With<QorAvatar>();
        return o.With<T>(unit =>
        {
            unit.myAvatar = ava;
            unit.myRigidbody = o.Get<RigidBody>();
            unit.mySkillManager = ava.mySkillManager = o.With<QorSkillManager2>(skills =>
                (skills.myBattleController, skills.myAvatar, skills.myRigidbody) = (unit, ava, unit.myRigidbody));
            set?.Invoke(unit);
        });
    }
}
