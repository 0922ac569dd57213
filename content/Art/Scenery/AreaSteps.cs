/*
 * Makes one pack step for each area, which writes a bundle with one template for each distinct
 * place in it. In All, the first lambda lists what the bundle depends on, and the second creates
 * the shared parts, builds each place through Stage and writes the bytes. Stage works on a single
 * root: it sets the waves in a row first, then adds the rules, items and texts that need the
 * finished list of waves. Wave numbers count from 1, but the list of waves counts from 0.
 */
using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Packing;
using Vantoria.Content.World;
using Vantoria.Content.World.Tables;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Scenery;

namespace Vantoria.Content.Art.Scenery;

/// <summary>The bundles of the areas: one template for each stage, with its background, ground and boards.</summary>
internal static class AreaSteps
{
    /// <summary>Units from one wave's place to the next.</summary>
    const float WaveDistance = 24;

    /// <summary>
    /// Both lambdas walk Of(area), so the stages listed as inputs are the ones that are built.
    /// </summary>
    public static IEnumerable<PackStep> All() =>
        Stages.Areas.Concat(Planets.All.Select(planet => planet.Area)).Select(area => new PackStep(BundleName(area.Id), inputs =>
        {
            inputs.AddFiles("Art/Scenery", "*.cs");
            inputs.AddFiles("Art/Gimmicks", "*.cs");
            inputs.Add(WaveHints.Order);
            // Planets.Of gives null for the four areas with a landscape of their own, so only a
            // planet adds its file.
            if (Planets.Of(area.Id) is { } planet)
                inputs.AddFile($"World/Beyond/{planet.Spot.Asset}.cs");
            inputs.AddPainting();
            inputs.AddStoredForms();
            // Table values go in as text, and for each wave the perches of both layouts. WavesOf
            // makes the extra wave count too.
            foreach (var stage in Of(area))
                inputs.Add(
                    $"{stage.Id} {stage.Place} {stage.Type} {stage.Hour} {stage.FirstBlow?.Kick} {stage.Enemies.First()} {StageGimmicks.FiguresOf(stage)} {string.Join(' ',
                        Enumerable.Range(1, WavesOf(stage))
                            .Select(wave =>
                                $"{CallOf(stage, wave)} {Shade.Describe(stage, wave)} {Stages.TiarasOf(stage, wave)} {string.Join(' ', FieldLayout.Of(stage, wave).Perches)} {
                                    string.Join(' ', FieldLayout.Of(stage, wave, later: true).Perches)}"))}");
        }, outputs =>
        {
            var parts = new PlaceParts(area.Name.En, LandscapeOf(area.Id));
            var bundle = new BundleWriter(BundleName(area.Id));
            // Made once for the bundle and shared by its stages; null outside the Kiln, which
            // makes Stage skip it.
            var ember = LandscapeOf(area.Id) is Kiln ? Embers.Make() : null;
            foreach (var stage in Of(area))
            {
                var place = Stage(stage, parts, ember);
                place.Prepare();
                bundle.Add(place);
            }
            outputs.Bundle(BundleName(area.Id), bundle.ToBytes());
        }));

    /// <summary>
    /// Two digits at least: area 3 gives P_Area03. The step, the writer and the output must agree
    /// on this name.
    /// </summary>
    public static string BundleName(int area) => $"P_Area{area:D2}";

    /// <summary>
    /// A number above 4 has to belong to a planet, or the last case fails on null.
    /// </summary>
    static Landscape LandscapeOf(int area) => area switch
    {
        1 => new Quay(),
        2 => new Orchard(),
        3 => new Locks(),
        4 => new Kiln(),
        _ => Planets.Of(area)!.Landscape(),
    };

    /// <summary>Each place once, also those that are only used by event stages.</summary>
    static IEnumerable<StageDef> Of(AreaDef area) => Stages.Everywhere.Concat(OtherPlaces.All)
        .Where(stage => stage.Area == area.Id).DistinctBy(stage => stage.Place);

    /// <summary>The extra one too, which is played only now and then.</summary>
    static int WavesOf(StageDef stage) => stage.Waves.Length + (stage.Extra == null ? 0 : 1);

    /// <summary>
    /// The order decides. With three waves and an extra, wave 4 is ExBoss before anything else is
    /// asked, and a bet wins over a boss in the same wave.
    /// </summary>
    static QorStage2.WavePopupType CallOf(StageDef stage, int wave) =>
        wave > stage.Waves.Length ? QorStage2.WavePopupType.ExBoss
        : Ships.IsBet(stage, wave) ? QorStage2.WavePopupType.ExShipBonus
        : stage.HasBoss(wave) ? QorStage2.WavePopupType.Boss : QorStage2.WavePopupType.Normal;

    /// <summary>
    /// The template of a stage with its scenery; <see cref="PlaceRules"/> adds the parts for a battle.
    /// </summary>
    static Template Stage(StageDef stage, PlaceParts parts, Template? ember = null) => Author.Template("WaveStage" + stage.Layout, root =>
    {
        var kind = PlaceKind.Of(stage);
        parts.AddBackground(root.Child("Background"), WavesOf(stage), WaveDistance);
        var waves = new List<SceneObject>();
        for (var number = 1; number <= WavesOf(stage); number++)
        {
            // Wave 1 stands at 0, wave 2 at 24, wave 3 at 48.
            var wave = root.Child("Wave" + number).At(0, 0, WaveDistance * (number - 1));
            wave.Child("Ground");
            waves.Add(wave);
            // A layout that is the same for all ranks goes straight into the wave. Otherwise two
            // groups are built, and the changer on each names the ranks that see it.
            var isSteady = !FieldLayout.Changes(stage, number);
            Furnish(isSteady ? wave : Group("Up to Rank 5", QorStageObjectChanger.VisibleType.NormalOnly), later: false);
            if (!isSteady)
                Furnish(Group("From Rank 6", QorStageObjectChanger.VisibleType.TechnicalAndUltimate), later: true);
            kind.Build(wave, number, parts);
            PlaceRules.AddTiaras(wave, Stages.TiarasOf(stage, number));
            if (stage.Ally is { } ally && ally.Wave == number)
                PlaceRules.AddAlly(wave, ally.Who);
            if (ember != null)
                Embers.Add(wave, ember);

            SceneObject Group(string name, QorStageObjectChanger.VisibleType ranks) =>
                wave.Child(name).With<QorStageObjectChanger>(changer => changer.visibleType = ranks).Object;

            void Furnish(SceneObject o, bool later)
            {
                FieldLayout.Of(stage, number, later).Build(o, parts, hasFlags: later);
                StageGimmicks.Add(o, stage, number, later);
            }
        }
        StageGimmicks.Watch(root, stage);
        // Index i belongs to wave i + 1, here and in the calls below.
        Shade[] shades = [.. waves.Select((_, i) => new Shade(stage, i + 1))];
        PlaceRules.Add(root, waves, [.. waves.Select((_, i) => CallOf(stage, i + 1))], kind, stage.Area,
            (number, later) => FieldLayout.Of(stage, number, later).Perches, shades, StageGimmicks.WatchmanOf(stage));
        PlaceItems.Add(waves, shades, stage);
        if (kind is Deck)
            waves.ForEach(Deck.MoveApart);
        // The component must be on the root by now, so this cannot move above the calls that
        // furnish it.
        root.Get<QorWaveStage>()!.battleStageType = stage.Type;
        // Thieves act for themselves.
        if (stage is { Type: BattleStageType.Lupin, Ally: { } thief })
            waves[thief.Wave - 1].Get<QorStage2>()!.battleWaveType = BattleWaveType.Lupin;
        // Length leaves out the extra wave, so a stage with one wave and an extra is announced
        // too.
        if (stage is { Waves.Length: 1, Boss: { } alone })
            PlaceRules.Announce(root, alone);
        // News goes before Layout as the key; Line only decides that there is a hint.
        if (stage.Line != null || stage.News != null)
            root.Get<QorWaveStage>()!.hintText = WaveHints.TextOf(stage.News ?? stage.Layout);
        if (stage.FirstBlow is { } first)
            PlaceRules.SetFirstBlow(root, first.Kick, StageRows.FirstBlowTexts + stage.Id);
        // The guest of a boss stage is the ally of the first stage in the same area that has one.
        if (stage.Boss != null && Stages.Everywhere.FirstOrDefault(other => other.Area == stage.Area && other.Ally != null)?.Ally is { } neighbour)
            PlaceRules.AddGuest(root.Get<QorWaveStage>()!, neighbour.Who);
        Hours.Add(root, parts, stage.Hour);
    });
}
