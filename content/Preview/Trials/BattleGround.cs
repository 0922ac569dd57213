using Vantoria.Content.World;
using Vantoria.Content.World.Tables;

namespace Vantoria.Content.Preview.Trials;

/// <summary>The packed world, opened for a battle without title, login and server.</summary>
internal sealed class BattleGround : IDisposable
{
    /// <summary>Seconds for which an untouched window stays open.</summary>
    const float LongestPause = 60;

    readonly string outFolder;
    readonly Func<string, SceneAsset?> shipped = Scenes.Source;

    /// <param name="isPlayed">Played in a window; otherwise filmed.</param>
    /// <param name="framesPerSecond">Steps of the battle; the game plays sixty, on which few trials depend.</param>
    /// <param name="pictures">Pictures a second; 0 for one of each frame.</param>
    public BattleGround(string outFolder, int seed, bool window = false, bool isPlayed = false, int framesPerSecond = 40, bool isUpright = false, int pictures = 0)
    {
        this.outFolder = outFolder;
        PutBesideProgram(outFolder);
        var program = Path.Combine(outFolder, "program", "BuiltIn.bundle");
        var built = window ? Bundle.OpenFile(program) : Bundle.OpenForAllRuns(program);
        Scenes.Source = built.Load<SceneAsset>;
        var (width, height) = isPlayed ? (1280, 720) : (960, 540);
        Host.Start(new HostOptions
        {
            Window = window,
            IsFilmed = window && !isPlayed,
            Width = isUpright ? height : width,
            Height = isUpright ? width : height,
            FrameTime = 1f / (pictures > 0 ? pictures : framesPerSecond),
            DataFolder = "",
            GameAssemblies = [typeof(GameAssembly).Assembly, typeof(BattleGround).Assembly],
            Seed = seed,
        });
        if (!isPlayed)
            BattlePace.Frame = 1f / framesPerSecond;
        // The way into the battle too, so that it begins at the same moment with any number of pictures.
        App.FrameLength = BattlePace.Frame;
        ReadLayers(built);
        Scenes.Load("BattleTest");
        Host.StepFrame();
        if (isUpright)
            QorSceneManager.Instance.ChangeScreenAcpectOther(QorSceneManager.SCREEN_ACPECT.VERTICAL);
    }

    /// <summary>Nothing is built into this program, and without the table everything meets everything: coins are taken by the ground.</summary>
    public static void ReadLayers(Bundle built) => PhysicsWorld.Core.ReadLayers(built.Load<TextAsset>("PhysicsLayers")!.Text);

    /// <summary>Level of a party that suits the stage.</summary>
    public static int LevelFor(int stage, int rank = 1) => Stages.Of(stage).LevelAt(rank);

    /// <summary>
    /// Level of a player who reaches a stage for the first time: according to the command "road", each victory brings about one level.
    /// </summary>
    public static int ArrivalAt(StageDef stage) => 1 + Array.IndexOf(Stages.All, stage);

    /// <summary>Before the battle begins. Four members at most, by their jobs.</summary>
    public static void SetParty(params ReadOnlySpan<int> jobs)
    {
        var test = Objects.First<QorBattleTest3>()!;
        test.npcJob1 = Job(jobs, 0);
        test.npcJob2 = Job(jobs, 1);
        test.npcJob3 = Job(jobs, 2);
        test.npcJob4 = Job(jobs, 3);

        static int Job(ReadOnlySpan<int> jobs, int place) => place < jobs.Length ? jobs[place] : 0;
    }

    /// <summary>After <see cref="SetParty"/>. Whoever has no weapon of its own keeps the usual one.</summary>
    public static void GiveOwnWeapons(UnitDef[] party) => Give([.. party.Select(who => who.OwnWeapon != null ? who.OwnWeaponId : 0)]);

    /// <summary>After <see cref="SetParty"/>: a second tool, if its trade has one that brings a skill.</summary>
    public static void GiveOtherTools(UnitDef[] party) => Give([.. party.Select(who => OtherTools.Of(who)?.Item.Id ?? 0)]);

    static void Give(int[] weapons)
    {
        var test = Objects.First<QorBattleTest3>()!;
        test.npcWeapon1 = weapons.ElementAtOrDefault(0);
        test.npcWeapon2 = weapons.ElementAtOrDefault(1);
        test.npcWeapon3 = weapons.ElementAtOrDefault(2);
        test.npcWeapon4 = weapons.ElementAtOrDefault(3);
    }

    /// <summary>The usual party, as strong as that of somebody who has mastered everything: "road hunter" tells his numbers.</summary>
    public static void MakeStrong()
    {
        const int attack = 8190, health = 8070, ofMember = 2400, healthOfMember = 7800;
        var test = Objects.First<QorBattleTest3>()!;
        (test.playerAtkHpAutoCalc, test.playerAtk, test.playerHp) = (false, attack, health);
        test.npcAtk1 = test.npcAtk2 = test.npcAtk3 = test.npcAtk4 = ofMember;
        test.npcHp1 = test.npcHp2 = test.npcHp3 = test.npcHp4 = healthOfMember;
    }

    public void UsePackedBundles() =>
        QorPatchManager.Instance.SaleUrl = new Uri(Path.GetFullPath(Path.Combine(outFolder, "patch") + "/")).AbsoluteUri;

    /// <summary>Aboard ships and on some isles a battle ends by other rules.</summary>
    static EventStageType KindOf(int stage) => Array.Find(Ships.All, ship => ship.Stage.Id == stage)?.Type
        ?? (Array.Find(Stages.Events, visitor => visitor.Stage.Id == stage)?.Type is
            (EventStageType.DamageTrial or EventStageType.TowerCollapse or EventStageType.CheckerBasters) and var kind ? kind : 0);

    public QorBattleManager Begin(int stage, int level, bool hasHelper = true, int rank = 1)
    {
        UsePackedBundles();
        var test = Objects.First<QorBattleTest3>()!;
        // The weapon is upgraded regularly, and the skill with it: beyond its last level there is none.
        test.playerWeaponItemLevel = test.friendWeaponItemLevel = Math.Min(1 + level / 10, UnitRows.SkillLevels);
        test.Begin(stage, level, rank, kind: (int)KindOf(stage));
        if (!hasHelper)
            test.friendLevel = 0;
        return QorBattleManager.Instance;
    }

    /// <summary>
    /// Where only the real program has them: the clips that companions share, and all pictures. They need not be visible, but each that is missing
    /// is an error with its trace, a thousand in every battle, which takes longer than reading them.
    /// </summary>
    public static void PutBesideProgram(string outFolder)
    {
        Directory.CreateDirectory(App.ContentFolder);
        foreach (var file in Directory.GetFiles(Path.Combine(outFolder, "program")).Where(file => !file.EndsWith("BuiltIn.bundle")))
        {
            var shown = Path.Combine(App.ContentFolder, Path.GetFileName(file));
            if (File.GetLastWriteTimeUtc(shown) >= File.GetLastWriteTimeUtc(file))
                continue;
            // In one step: a process that has the old one open keeps it.
            var made = $"{shown}.{Environment.ProcessId}";
            File.Copy(file, made, overwrite: true);
            File.Move(made, shown, overwrite: true);
        }
    }

    /// <summary>
    /// Steps frames until the window is closed, or until nobody has touched it for a while: a command also has to end when a script calls it.
    /// </summary>
    public static void ShowWhileWatched()
    {
        for (var end = Time.RealNow + LongestPause; Host.IsRunning && Time.RealNow < end;)
        {
            Host.StepFrame();
            if (Input.PointerHeld())
                end = Time.RealNow + LongestPause;
        }
    }

    public void Dispose()
    {
        Host.Stop();
        Scenes.Source = shipped;
    }
}
