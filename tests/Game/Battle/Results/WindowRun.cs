/*
 * Sets the shipped battle windows over a battle that does not advance, so that single windows can
 * be opened and read. The constructor fills tables and texts, then the record, then makes the
 * battle and at last the windows, which find all of that in place. Fill is static because
 * ShownBattle needs the same rows for a battle that does run.
 */
using Vantoria.Content.Screens;

namespace Vantoria.Game.Tests.Battle.Results;

/// <summary>A battle that stands still, with the windows that are shipped.</summary>
sealed class WindowRun : IDisposable
{
    public WindowRun()
    {
        // Rules is made by its initializer, before this body begins, so it can be used at once.
        Rules.Table("stagedatas", "id stage_name_id", "102 7");
        Fill(Rules);
        Rules.User.CharaInfo = new() { charaName = "Robin", charaLevel = 12 };
        (Rules.State.SelectStageID, Rules.State.SelectStageLV) = (102, 1);
        Record.Init(true);
        Record.AddWaveData().stageExpValue = 10;
        (Record.missions, Record.missionValues, Record.oldCompleteMissions) = ([1001, 1004, 1001], [3, 125, 0], [1, 0, 0]);
        Run.Make<QorInputManager>();
        Battle = Run.MakeBattle();
        // Disabled, since it would end the battle without enemies.
        (Battle.nowStageID, Battle.battleState, Battle.Enabled) = (102, QorBattleManager.BattleState.Battle, false);
        var space = new SceneObject("Windows");
        Objects.Instantiate(Author.Template("Windows", BattleWindows.AddTo), space.Transform);
        // Gives the new windows time to start up before a test touches them.
        Run.Seconds(1);
    }

    public RulesRun Rules { get; } = new();

    public HeadlessRun Run => Rules.Run;

    public QorBattleManager Battle { get; }

    public QorBattleData2 Record => Rules.State.BattleData;

    /// <summary>Rows that the windows read.</summary>
    public static void Fill(RulesRun rules)
    {
        rules.Table("losstipsdata", "id message_text_id", "1 7");
        // Missions 1000 and 1001 share one text, and its %D is where a value is put in.
        rules.Table("missions", "id text_id", "1000 60", "1001 60", "1004 61");
        foreach (var (id, text) in (ReadOnlySpan<(int, string)>)
        [
            (7, "Meadow"), (60, "kicks: %D"), (70, "no kicks"), (2900014, "%d s"), (2900015, "%d min"),
            (2900016, "%d1 min %d2 s"), (4000136, "Wave %d"),
            (2002076, "coins x%d"), (2005012, "all %d"), (2005027, "stopped"), (2005028, "long"), (2005110, "x%d"), (2006005, "exp x%d"),
        ])
            rules.Text(id, text);
    }

    public void PressBack()
    {
        // Goes through the input like a real key, so whichever window listens has to react by
        // itself.
        Input.Type(Key.Escape);
        // The key is heard once in a while only.
        Run.Seconds(1);
    }

    public void Dispose() => Rules.Dispose();
}
