using Vantoria.Content.Screens;
using Vantoria.Game.Battle.Results;

namespace Vantoria.Game.Tests.Battle.Results;

/// <summary>A player who has won a battle, and the screen that shows it.</summary>
sealed class ResultRun : IDisposable
{
    public const int Weapon = 100, Accessory = 101, Dress = 102, Goods = 103, FirstItem = 110;

    readonly RulesRun rules = new();
    int enemy;

    public ResultRun()
    {
        rules.Table("itemdatas", "id icon category clearance rank expball_lv0 expball_lv1",
            [.. Enumerable.Range(Weapon, 60).Select(id => $"{id} {id} {(id == Weapon ? 1 : 97)} 120 2 90 90")]);
        rules.Table("levelups", "id exp_ball_0 add_atk_0 add_hp_0", "12 400 5 12", "13 420 6 13", "14 440 7 14");
        rules.Table("stagedatas", "id story_after", "102 'none");
        User.CharaInfo = new()
        {
            charaLevel = 12, charaExp = 300, charaAtk = 143, charaHp = 820, charaJob = 1, weaponItemId = Weapon, acceItemId = Accessory, princessItemId = Dress,
            princessAcceItemId = [Goods, 0],
        };
        foreach (var id in (ReadOnlySpan<int>)[Weapon, Accessory, Dress, Goods])
            rules.Own(id, level: 1);
        // All help pages were read.
        foreach (var help in Enum.GetValues<TutorialsType2>())
            User.SetTutorialsList(help);
        (State.SelectStageID, State.SelectStageLV) = (102, 2);
        Record.Init(true);
        Record.AddWaveData().stageExpValue = 10;
        Run.Make<QorInputManager>();
        Battle = Run.Make<QorBattleManager>();
    }

    public HeadlessRun Run => rules.Run;

    public QorDynamicStatusManager State => rules.State;

    public QorUserStatusManager User => rules.User;

    public QorBattleData2 Record => State.BattleData;

    public QorBattleManager Battle { get; }

    public QorBattleResultScene Scene { get; private set; } = null!;

    public QorBattleResultController Page => Scene.BattleResultController!;

    public QorBattleResultTreasureController Treasures => Scene.Object.GetBelow<QorBattleResultTreasureController>(inactive: true)!;

    /// <summary>Taken from one enemy. Balls are worth 10; every box holds another item.</summary>
    public void Drop(DropItemType kind, int count, int first = FirstItem)
    {
        var pop = Record.waveDatas![0].enemyPops[enemy++];
        pop.enemyID = 1;
        for (int i = 0; i < count; i++)
        {
            pop.dropinfo[i] = (int)kind * ((int)kind < 10 ? 1_000_000 : 10_000_000) + (kind is <= DropItemType.ExpPrincess or DropItemType.ExpPrincessAcce ? 10 : first + i);
            pop.getinfo[i] = 1;
        }
    }

    public void Open()
    {
        Scene = Objects.Instantiate(ResultScreen.Template(), rules.Scenes.Transform)!.Get<QorBattleResultScene>()!;
        Scene.SceneInit();
    }

    /// <summary>A touch anywhere.</summary>
    public void Touch()
    {
        Input.Press(new(5, 5));
        Run.Frames(2);
        Input.Release();
        Run.Frames(2);
    }

    public void Dispose() => rules.Dispose();
}
