/*
 * Sets up rules, assets and a battle so that stage tests need only plan enemies and describe
 * waves. A test fills tables and Plan first, then calls Enter to build and enter the stage, and
 * finally Load to put the planned units on it. Everything shares the one run inside rules.
 */
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Units;
using Vantoria.Game.Tests.Resources;

namespace Vantoria.Game.Tests.Battle;

/// <summary>A battle on stages that a test makes, with one kind of enemy, coin and heart to load.</summary>
sealed class StageRun : IDisposable
{
    readonly RulesRun rules = new();
    readonly AvatarRun assets;

    public StageRun()
    {
        assets = new(rules.Run, UnitTemplate<QorEnemyBattleController2>("P_Moth"), UnitTemplate<QorSupporterBattleController2>("P_Friend"));
        assets.Pack("P_Common", UnitTemplate<QorCoinBattleController2>("StageCoinA"), UnitTemplate<QorCoinBattleController2>("StageCoinB"),
            UnitTemplate<QorItemBattleController2>("Heart"));
        rules.Run.Make<QorSkillPoolManager>();
        Battle = rules.Run.MakeBattle();
        rules.Text(QorPutEnemy2.LevelNameTextId, "Lv.%d");
        rules.State.SelectStageLV = 3;
        Plan = rules.State.BattleData;
        // Tests reach wave 0 of the plan directly, so it has to exist before they start.
        Plan.AddWaveData();
    }

    public RulesRun Rules => rules;

    public QorBattleManager Battle { get; }

    public QorBattleData2 Plan { get; }

    public IReadOnlyList<string> Errors => rules.Run.Errors;

    /// <summary>A prepared stage, entered as a battle does it.</summary>
    public QorWaveStage Enter(params Action<SceneObject>[] waves)
    {
        var template = Author.Template("Place", root =>
        {
            // A wave whose fill has already added a QorStage2 keeps it; any other gets a plain
            // one.
            var stages = waves.Select((fill, i) => root.Child("Wave" + (i + 1), fill))
                .Select(wave => wave.Get<QorStage2>() ?? wave.With<QorStage2>());
            // The query creates children as it is read, so it is read once here and only the array
            // is passed on.
            var list = stages.ToArray();
            root.With<QorWaveStage>(stage => stage.waveStages = list);
        });
        template.Prepare();
        Battle.Field.PutUp(Objects.Instantiate(template)!);
        Battle.Field.GoToWave(0);
        return Battle.nowWaveScr!;
    }

    /// <summary>
    /// Loading is a coroutine, so the run is driven on until the wrapper reports its end. Units can
    /// be checked as soon as this returns.
    /// </summary>
    public void Load(QorStage2 stage, bool again = false)
    {
        var done = false;
        stage.StartRoutine(Steps());
        rules.Run.Until(() => done);

        System.Collections.IEnumerator Steps()
        {
            yield return stage.StartRoutine(stage.LoadingStageResource(again, 3));
            done = true;
        }
    }

    /// <summary>
    /// Avatar, skill manager and unit refer to each other and are linked here, before anything is
    /// instantiated from the template.
    /// </summary>
    static Template UnitTemplate<T>(string name) where T : QorBattleController2 => Author.Template(name, o =>
    {
        var (avatar, skills, unit) = (o.With<QorAvatar>(), o.With<QorSkillManager2>(), o.With<T>());
        (avatar.mySkillManager, skills.myAvatar, skills.myBattleController) = (skills, avatar, unit);
        (unit.myAvatar, unit.mySkillManager, unit.disableNameGUI) = (avatar, skills, true);
    });

    public void Dispose() => rules.Dispose();
}
