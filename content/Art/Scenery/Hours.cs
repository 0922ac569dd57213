using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Skills.Views;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Scenery;

namespace Vantoria.Content.Art.Scenery;

/// <summary>A stage looks the same at five ranks. At the next five it is evening there, and from then on night, with fireflies.</summary>
internal static class Hours
{
    /// <summary>Number of the particles before the camera.</summary>
    const int Fireflies = 1;

    const string Evening = "Evening", Night = "Night";

    static readonly Color morning = new(1, .93f, .70f), evening = new(1, .74f, .86f), night = new(.42f, .40f, .68f);

    /// <summary>The moon stands behind the fighting units, so that dark ones are seen against the dark.</summary>
    static readonly Color moon = new(.33f, .38f, .48f);

    /// <summary>Once everything else stands there.</summary>
    /// <param name="first">At the first five ranks. A place that begins at another hour than by day has no others.</param>
    public static void Add(SceneObject root, PlaceParts parts, HourOfDay first)
    {
        var background = root.Transform.Find("Background")!.Object;
        if (first != HourOfDay.Day)
        {
            Begin(root, background, parts, first);
            return;
        }
        background.Get<QorBGManager>()!.changeMaterialInfos = [.. MaterialsIn(background).Select(day => new QorBGChangeMaterial
            { materialTypeA = day, technicalTypeA = parts.At(Evening, evening, day), ultimateTypeA = parts.At(Night, night, day) })];

        // The party and its way stay easy to see.
        var (lamp, moonlight) = (Softened(evening, .42f), Softened(night, .19f));
        var stage = root.Get<QorWaveStage>()!;
        stage.changeMaterialInfos = [.. stage.waveStages.SelectMany(wave => MaterialsIn(wave.Object)).Distinct()
            .Select(day => new QorStageChangeMaterial
                { materialNormal = day, materialTechnical = parts.At(Evening, lamp, day), materialUltimate = parts.At(Night, moonlight, day) })];
        AddLight(background, Evening, lamp, Color.Black, QorStageObjectChanger.VisibleType.TechnicalOnly);
        AddLight(background, Night, moonlight, moon, QorStageObjectChanger.VisibleType.UltimateOnly);

        AddFireflies(background.Transform.Find(nameof(Depth.Sky))!.Object);
        foreach (var wave in stage.waveStages)
            wave.ultimateCameraParticleID = Fireflies;
    }

    static void Begin(SceneObject root, SceneObject background, PlaceParts parts, HourOfDay hour)
    {
        var (color, share, behind) = hour switch
        {
            HourOfDay.Morning => (morning, .5f, Color.Black),
            HourOfDay.Evening => (evening, .42f, Color.Black),
            _ => (night, .19f, moon),
        };
        var lamp = Softened(color, share);
        Dye(background, $"{hour}", color);
        // As at later ranks, the party and its way stay easy to see.
        foreach (var wave in root.Get<QorWaveStage>()!.waveStages)
            Dye(wave.Object, $"{hour} Way", lamp);
        Light(background.Get<PlaceLight>()!, background.Get<PlaceLight>()!, lamp, behind);

        void Dye(SceneObject o, string name, Color light)
        {
            foreach (var renderer in o.GetAllBelow<MeshRenderer>(inactive: true).Where(renderer => PlaceParts.IsSheet(renderer.SharedMaterial!)))
                renderer.SharedMaterial = parts.At(name, light, renderer.SharedMaterial!);
        }
    }

    static IEnumerable<Material> MaterialsIn(SceneObject o) =>
        o.GetAllBelow<MeshRenderer>(inactive: true).Select(renderer => renderer.SharedMaterial!).Where(PlaceParts.IsSheet).Distinct();

    static Color Softened(Color color, float share) => Maths.Lerp(Color.White, color, share);

    static void AddLight(SceneObject background, string hour, Color color, Color behind, QorStageObjectChanger.VisibleType ranks)
    {
        var day = background.Get<PlaceLight>()!;
        background.Child(hour).With<QorStageObjectChanger>(changer => changer.visibleType = ranks).Object
            .With<PlaceLight>(l => Light(l, day, color, behind));
    }

    static void Light(PlaceLight place, PlaceLight day, Color color, Color behind)
    {
        (place.Light, place.Shade, place.Rim, place.Behind) = (In(day.Light), In(day.Shade), In(day.Rim), behind);

        Color In(Color lit) => new(lit.R * color.R, lit.G * color.G, lit.B * color.B);
    }

    /// <summary>The sky goes along with the camera.</summary>
    static void AddFireflies(SceneObject sky)
    {
        var flies = sky.Child("Fireflies").At(-sky.Transform.LocalPosition.X + 3, 2.6f, 0);
        flies.With<QorCameraParticle>(particles => particles.particleID = Fireflies);
        flies.With<ParticleSystem>(p =>
        {
            p.PlayAtStart = false;
            p.Rate = 3;
            p.Maximum = 24;
            p.Shape = EmitShape.Box;
            p.Box = new(0, 4.5f, 17);
            (p.StartLifetime, p.StartSpeed, p.StartSize) = (MinMax.Between(3, 6), MinMax.Between(.1f, .4f), MinMax.Between(.14f, .3f));
            (p.StartColor, p.StartColor2, p.ColorOverLife) = (new(1, .95f, .5f), new(.75f, 1, .55f), BattleEffects.Fades());
        });
        flies.Get<ParticleRenderer>()!.SharedMaterial = BattleEffects.Ink("firefly", true, 12,
            c => c.Glow(0, 0, 11, 11, 0xFFF08A, .8f).Fill(Shape.Circle(0, 0, 2.4f), 0xFFFFE0));
    }
}
