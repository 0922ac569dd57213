/*
 * Packs the planet screens into one bundle: the night sky with its hoop, an icon for each planet
 * on the ring, a land map for each planet there is, and the star effect of an opening planet.
 * `Step` names the inputs in its first delegate and does the work in its second, where the sky
 * texture, the marks and the guide are made once and shared. `Night` and `Planet` build node
 * trees, wire button events to methods of their components, and set the layer last so that it
 * reaches the children made before.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.Screens;
using Vantoria.Content.Skills;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The night sky with its hoop, and the planets that hang on it.</summary>
internal static class PlanetRing
{
    /// <summary>
    /// Also the prefix by which effects are referred to, as in `P_Planets:Opening`.
    /// </summary>
    public const string Bundle = "P_Planets";

    /// <summary>In front of the end of the flat camera's sight; and behind the farthest planet, which is touched first.</summary>
    const float SkyZ = 98, DragZ = 300;

    /// <summary>Height of the hoop above the planets.</summary>
    const float Height = 35;

    public static PackStep Step => new(Bundle, inputs =>
    {
        inputs.AddFile("Art/Pictures/PlanetRing.cs");
        inputs.AddFile("Art/Pictures/UniverseArt.cs");
        inputs.AddFile("Art/Pictures/Parcels.cs");
        inputs.AddFiles("Art/Toys", "PlanetToys*.cs");
        inputs.AddFile("World/Planets.cs");
        inputs.AddFiles("World/Beyond", "*.cs");
        inputs.AddFiles("Art/Modelling", "*.cs");
        inputs.AddFiles("Art/Pictures", "*Land.cs");
        inputs.AddFile("Art/Pictures/MapIsle.cs");
        inputs.AddFile("Art/Scenery/Props.cs");
        inputs.AddFiles("Screens", "IsleMap*.cs");
        inputs.AddFile("Kit.cs");
        inputs.AddFiles("Skills", "SkillKit.cs");
        inputs.AddFile("Skills/BattleEffects.cs");
        inputs.AddFiles("../src/Game/Screens/StageMap", "*.cs");
        inputs.AddFiles("../src/Game/Screens/WorldMap/Planets", "*.cs");
        inputs.AddPainting();
        inputs.AddStoredForms();
    }, outputs =>
    {
        // Fonts and cards lie in the bundle that every game has.
        var bundle = new BundleWriter(Bundle) { Provide = asset => asset is Font or Atlas { Name: "ui" } };
        // One texture serves both the night and the maps, so the universe is painted only once.
        var sky = MapArt.TextureOf("universe", UniverseArt.Paint(1.2f));
        bundle.Add(Night(sky));
        var (marks, guide) = (MapArt.Marks("planet_marks"),
            IconAtlas.Make("planet_guide", .5f, [("bee", HoneyLand.Bee(), 0f), ("sleeper", HoneyLand.Cub(), 0f)]));
        // Maps are made for `Planets.All`, icons further down only for `Planets.Ring`, so a planet
        // outside the ring still gets its map.
        foreach (var (planet, isle) in Planets.All.Select(planet => (planet, planet.Isle())))
            bundle.Add(IsleMap.Planet(planet, LandOf(planet.Spot), isle, MapArt.TextureOf("land_" + planet.Id, isle.Paint()), sky, marks, guide));
        // The icons refer to `Opening` by name, and `Opening` refers to `Stars` in the same way,
        // so both must go into this bundle under these names.
        foreach (var template in (ReadOnlySpan<Template>)[.. Planets.Ring.Select(Planet), Opening, Stars])
        {
            template.Prepare();
            bundle.Add(template);
        }
        outputs.Bundle(Bundle, bundle.ToBytes());
    });

    /// <summary>A ring of stars that opens around a planet; the planet hides the stars behind it.</summary>
    static Template Opening => SkillKit.Skill("Opening", 1.6f, skill =>
        skill.Every<QorSkill3DParticleElement>(.3f, 2, 0, ring => ring.particleName = Bundle + ":Stars"));

    static Template Stars => SkillKit.Effect("Stars", 1.3f, o =>
    {
        // A material of its own, because the perspective of the ring is stored in it.
        var star = BattleEffects.Ink("planet_star", isLight: false, 16, canvas => canvas.Fill(Shape.Star(0, 0, 13, 6, 5, 1), 0xFFFFFF, 1, 1));
        BattleEffects.Add(o.Child("Level").Turned(0, 0, 90), "Ring", star, 34, 1.25f, 1, p =>
        {
            p.Shape = EmitShape.Circle;
            p.Radius = 14;
            // Stars that are already out keep to their own path when the planet moves.
            p.InWorld = true;
            p.Drag = 1.2f;
            (p.StartSpeed, p.StartSize, p.Spin) = (MinMax.Between(14, 24), MinMax.Between(2, 4), MinMax.Between(-200, 200));
            (p.StartColor, p.StartColor2, p.ColorOverLife) = (new(1, .85f, .35f), new(1, .97f, .86f), BattleEffects.Fades());
        });
        o.SetLayerTree((int)Layer.UI2D);
    });

    public static string LandOf(PlanetSpot planet) => planet.Asset + "Land";

    static Template Night(Texture painting) => Author.Template("Night", o =>
    {
        // `Hoop` stays null for one statement, because its node is made below `Ring`, which has to
        // be set first.
        var night = o.With<PlanetNight>();
        (night.Ring, night.Hoop) = (o.Child("Ring").Transform, null!);
        // Scaled by twice the radius, the diameter of the ring. As a child of `Ring` the hoop
        // moves with it.
        night.Hoop = night.Ring.Object.Shape("Hoop", PlanetToys.Hoop(), 0xFFFFFF).At(0, Height)
            .Scaled(2 * PlanetNight.Radius, 2 * PlanetNight.Radius, 2 * PlanetNight.Radius).Transform;
        var sky = o.Sheet("Sky", painting, "Effect/Blend").At(0, 0, SkyZ);
        night.Sky = sky.Transform;
        night.DragArea = o.Child("Drag").At(0, 0, DragZ).With<BoxCollider>(area => area.Size = new(10, 10, 1));
        night.DragArea.Object.Hear(ButtonTrigger.OnPress, night, nameof(night.PressSky));
        o.SetLayerTree((int)Layer.UI2D);
    });

    static Template Planet(PlanetSpot def) => Author.Template(def.Asset, o =>
    {
        var planet = o.With<QorPlanetIcon>();
        // A planet without a look gets only its wrapped form, and `planetObject` stays unset.
        if (def.Look is { } look)
            planet.planetObject = o.Shape(def.Asset, look(), 0xFFFFFF).Turned(0, 0, 10);
        planet.lockStarObject = o.Shape("Wrapped" + def.Asset, PlanetToys.Wrapped(def.Felt), 0xFFFFFF).Turned(0, 0, 10);
        planet.newRenderer = o.Shape("New", PlanetToys.Pennant(), 0xFFFFFF);
        // The guardian belongs to the planet before, the one whose `Id` is one lower: planet 3
        // shows the guardian of planet 2. Without such a planet, or without a guardian on the
        // ring, the icon gets no guardian, rags or opening effect.
        if (Array.Find(Planets.All, before => before.Id + 1 == def.Id)?.GuardianOnRing is { } guardian)
        {
            // Guardian and rags start switched off.
            planet.guardianObject = o.Shape(def.Asset + "Guardian", guardian(), 0xFFFFFF).Off();
            (planet.skillManager, planet.openPerformanceSkillName) = (o.With<QorSkillManager2>(), Bundle + ":Opening");
            planet.Rags = [.. PlanetToys.Rags.Select((at, i) => o.Shape($"{def.Asset}Rag{i}", PlanetToys.Rag(def.Felt, at), 0xFFFFFF)
                .At(at.X, at.Y, at.Z).Off())];
        }
        // The thread on which it hangs.
        var top = Height / QorPlanetIcon.Unit / planet.OtherScaleSize;
        // `top` is the hoop's height in the planet's own units. The rope hangs down from its
        // origin, so it starts at top - .05 and, being top - .42 long, ends at .37 above the
        // planet's middle whatever the scale.
        o.Shape("Thread", Parcels.RopePiece, 0xFFFFFF).Scaled(.22f, top - .42f, .22f).At(0, top - .05f);
        // With a height no greater than twice the radius, the capsule acts as a sphere of radius
        // .5.
        planet.MyCollider = o.With<CapsuleCollider>(area => area.Radius = area.Height = .5f);
        planet.sound = o.With<QorUIButtonSound>();
        o.Hear(ButtonTrigger.OnClick, planet, nameof(planet.TapPlanet));
        o.Hear(ButtonTrigger.OnPress, planet, nameof(planet.PlanetIconOnPress));
        o.SetLayerTree((int)Layer.UI2D);
    });
}
