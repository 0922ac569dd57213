/*
 * Sets up a battle in which a party can be built from really packed content. Packing happens once
 * for the whole test process and its folder is shared, while tables, battle and builder are made
 * anew for each instance. A test lets Builder make the party and then fetches its members by
 * avatar name through Unit.
 */
using Vantoria.Content;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Managers;
using Vantoria.Content.Packing;
using Vantoria.Content.Preview;
using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Tests.Net;

namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>
/// The sample world's tables and the figures of a few companions and of the bell-warden, with the builder that makes a battle's party of them.
/// </summary>
sealed class PackedParty : IDisposable
{
    const int LastJob = 4;

    /// <summary>
    /// Lazy runs this on first use only; later instances read the same folder, so they must not
    /// change what is in it.
    /// </summary>
    static readonly Lazy<string> figures = new(() =>
    {
        var folder = Path.Combine(AppContext.BaseDirectory, "party");
        string[] jobs = ["P_101", "P_102", "P_103", "P_104", "P_2", "P_01", "P_02", "P_03", "P_04"];
        // Job names are compared as prefixes, which brings in the steps for a job's further parts.
        // Only the skills of the first LastJob companions are packed.
        new Packer(ContentBuild.FindFolder(), folder).Run([UnitRoots.PresetStep, .. CommonSkills.Steps, .. CompanionSkills.Steps.Take(LastJob),
            .. UnitSteps.All().Where(step => jobs.Any(step.Name.StartsWith) && !step.Name.StartsWith("P_PA"))]);
        return folder;
    });

    readonly RulesRun rules = new();

    public PackedParty()
    {
        FullWorld.LoadInto(rules.Tables);
        Run.Make<QorSkillPoolManager>();
        Battle = Run.MakeBattle();
        Figures = new(figures.Value);
        Builder = Run.Make<QorBattleCharacter>(builder =>
        {
            builder.manager = Battle;
            // The empty first entry makes the job number the index: job 1 stands at 1.
            builder.presetJobAvatarNames = ["", .. Enumerable.Range(1, LastJob).Select(Fighters.PresetOf)];
            builder.presetLightJobAvatarNames = builder.presetDarkJobAvatarNames = [];
            builder.presetEvolvedJobAvatarNames = builder.presetGirlsMemberAvatarNames = [];
            builder.petAssetManageObject = builder.Object.Child("Pets");
        });
    }

    public HeadlessRun Run => rules.Run;

    public RulesRun Rules => rules;

    public QorBattleManager Battle { get; }

    public QorBattleCharacter Builder { get; }

    public Party Figures { get; }

    /// <summary>
    /// Fails the test when there is no such avatar or its unit is of another kind; derived types
    /// are accepted.
    /// </summary>
    public T Unit<T>(string name) where T : QorBattleController2 =>
        Assert.IsType<T>(QorAvatarManager.Instance.GetAvatar(name, false)?.GetBattleController(), exactMatch: false);

    public void Dispose() => rules.Dispose();
}
