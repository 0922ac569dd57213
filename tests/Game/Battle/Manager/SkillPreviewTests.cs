/*
 * Starts skill previews on the manager of a SmallBattle and watches which job, variant and level
 * they announce. The constructor collects each announcement in labels, and the tests run frames
 * until enough have come or read the manager right after the start. Begin sets the table that
 * replaces one job by another, then starts the preview.
 */
using Vantoria.Game.Battle.Stage;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>A skill is shown outside of a battle.</summary>
public sealed class SkillPreviewTests : IDisposable
{
    readonly SmallBattle run = new();
    readonly List<string> labels = [];

    public SkillPreviewTests() =>
        run.Manager.UpdateSkillPreviewLabelCallback += (job, item, variant, level) => labels.Add($"{job} {item} {variant} {level}");

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(SkillPreviewType.PREVIEW_TEST, "7 0 0 3, 7 0 0 3, 7 0 0 3")]
    [InlineData(SkillPreviewType.NONE, "7 0 0 3, 7 0 1 3, 7 0 2 3, 7 0 0 3")]
    public void All_variants_of_a_skill_are_shown_in_turn(SkillPreviewType type, string shown)
    {
        run.Rules.Scenes.UICamera = run.Run.Make<Camera>();
        // Job 2 is shown as 7, so the stages carry 7 and the level 3; variants 1 and 2 add their
        // number, variant 0 adds none.
        run.Assets.Pack("P_PreViewStage", Stage("PreView7-3"), Stage("PreView7-3-1"), Stage("PreView7-3-2"));
        Begin(job: 2, type);
        run.Manager.Preview.variants = 3;
        // The preview starts over after variant 2, so the wait ends at the expected number of
        // labels, not at an end of the preview.
        run.Run.Until(() => labels.Count == shown.Split(", ").Length);
        Assert.Equal(shown, string.Join(", ", labels));
        Assert.Equal((QorBattleManager.BattleState.PreView, true), (run.Manager.battleState, run.Manager.IsSkillPreView()));
        Assert.Empty(run.Run.Errors);
    }

    [Theory]
    [InlineData(2, 7)]
    [InlineData(1, 1)]       // nothing in its place
    [InlineData(40, 40)]     // beyond the table
    public void Some_jobs_show_the_skill_of_another(int job, int shown)
    {
        // The table has three entries. Job 2 finds 7, job 1 finds 0 and keeps its own number, and
        // 40 lies past the end and keeps its own too.
        Begin(job, SkillPreviewType.NONE);
        Assert.Equal(shown, run.Manager.nowStageID);
    }

    [Fact]
    public void A_skill_is_shown_with_the_gifts_of_its_owner()
    {
        // Ownership is set before the preview starts, so that it is there when the units are made
        // ready.
        run.Rules.Own(40, 4);
        Begin(job: 40, SkillPreviewType.NONE);
        Assert.Equal(3, run.Manager.GetNpcPlusNum(40));
    }

    void Begin(int job, SkillPreviewType type)
    {
        // Must be in place before the start, which looks the job up.
        run.Manager.skillPreViewJobChangeTable = [0, 0, 7];
        run.Manager.StartSkillPreview(job, 3, false, 0, null, type);
    }

    static Template Stage(string name) => Author.Template(name, o =>
    {
        // A short interval keeps the run through the variants quick.
        var stage = o.With<QorStage2>(stage => stage.skillPreViewIntervalTime = 0.1f);
        o.With<QorWaveStage>(all => all.waveStages = [stage]);
    });
}
