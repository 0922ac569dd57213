/*
 * Looks for faults in screen templates, and in one made badly on purpose to prove that faults are
 * found. Both kinds go through Remarks, which builds a packed template under a fresh UiRoot, runs
 * one frame and gathers sorted remarks. The last test needs no run: it works out from colliders
 * alone whether a tap on a window's paper would reach the closing mask behind it.
 */
using Vantoria.Content.Managers;
using Vantoria.Content.Preview;
using Vantoria.Content.Screens;

namespace Vantoria.Content.Tests;

public class ScreenTests
{
    [Theory]
    [InlineData(LanguageType.JPN)]
    [InlineData(LanguageType.ENG)]
    [InlineData(LanguageType.KR)]
    [InlineData(LanguageType.CHINA1)]
    [InlineData(LanguageType.CHINA2)]
    public void The_screens_of_the_gallery_are_sound(LanguageType language)
    {
        // Set before the gallery is asked for its templates, so that texts they take from
        // ScreenText are in the language under test.
        ScreenText.Language = language;
        using var run = new HeadlessRun();

        foreach (var template in TemplatePictures.Packed(ContentBuild.FindFolder(), Gallery.All()))
        {
            Assert.Empty(template.Check());
            Assert.Empty(Remarks(run, template));
        }
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_careless_screen_gets_its_remarks()
    {
        using var run = new HeadlessRun();
        var careless = Author.Template("Careless", o =>
        {
            var screen = o.With<Panel>();
            o.Pic("no_such_sprite", 0, 0, 10, 10);
            o.Text("Long", "This text is far too long for so little room", 0, 200, width: 100);
            // Left and Right are 100 wide with 80 between them, so they overlap by 20. Far reaches
            // 430 + 50 = 480, past 460, half the width of 920.
            o.Button("Left", Look.Ok, "OK", -40, 0, 100, screen, "");
            o.Button("Right", Look.Ok, "OK", 40, 0, 100, screen, "");
            o.Button("Far", Look.Ok, "OK", 430, 100, 100, screen, "");
            // In front of the other buttons on purpose.
            o.Child("Over").At(0, 0, -10).Button("Over", Look.Go, "OK", 0, 0, 300, screen, "");
        });

        var remarks = Remarks(run, TemplatePictures.Packed(ContentBuild.FindFolder(), careless).Single());

        // The remarks come in ordinal order, capitals first. Exactly four are allowed, so Over,
        // which covers Left and Right from the front, must cause none.
        Assert.Collection(remarks,
            remark => Assert.Equal("Far leaves a screen of 920 × 614", remark),
            remark => Assert.Equal("Left lies over Right", remark),
            remark => Assert.StartsWith("Long is only", remark),
            remark => Assert.Equal("no_such_sprite: there is no sprite no_such_sprite", remark));
    }

    /// <summary>Windows before a mask whose taps close them need something of their own that takes a tap on their text.</summary>
    [Fact]
    public void A_tap_between_the_buttons_of_a_window_does_not_close_it()
    {
        foreach (var screen in (IEnumerable<Template>)[.. ScreenList.All().Values, SkillDetailWindow.Template])
        {
            var masks = screen.GetAllBelow<BoxCollider>(inactive: true).Where(area => Half(area).X > 1000).ToArray();
            foreach (var paper in screen.GetAllBelow<SlicedSprite>(inactive: true).Where(sprite => sprite.SpriteName == "paper"))
            {
                // A greater Z lies farther back, so this is the nearest mask behind the paper.
                var mask = masks.Where(mask => mask.Object.Layer == paper.Object.Layer && Middle(mask).Z > paper.Transform.Position.Z)
                    .MinBy(mask => Middle(mask).Z);
                // All is also true of a mask without any ButtonMessage; neither kind closes
                // anything.
                if (mask == null || mask.Object.GetAll<ButtonMessage>().All(message => message.FunctionName == ""))
                    continue;
                // Climbs to the largest branch that holds the paper but not the mask.
                var window = paper.Transform;
                while (!mask.Transform.IsBelow(window.Parent!))
                    window = window.Parent!;
                var areas = window.Object.GetAllBelow<BoxCollider>(inactive: true).Where(area => Middle(area).Z < Middle(mask).Z).ToArray();
                // A corner where nobody puts a button.
                var corner = Vector3.Transform(new(-.47f, .4f, 0), paper.Transform.LocalToWorld);
                Assert.True(areas.Any(area => MathF.Abs(corner.X - Middle(area).X) < Half(area).X && MathF.Abs(corner.Y - Middle(area).Y) < Half(area).Y),
                    $"{screen.Name}: {window.Object.Name} lets taps through to {mask.Object.Name}");
            }
        }

        static Vector3 Middle(BoxCollider area) => Vector3.Transform(area.Center, area.Transform.LocalToWorld);
        // TransformNormal leaves out the position, and Abs keeps mirrored scales from giving
        // negative halves.
        static Vector3 Half(BoxCollider area) => Vector3.Abs(Vector3.TransformNormal(area.Size / 2, area.Transform.LocalToWorld));
    }

    static SortedSet<string> Remarks(HeadlessRun run, Template template)
    {
        var root = new SceneObject("Root").With<UiRoot>();
        var screen = Objects.Instantiate(template, root.Transform);
        TemplateRemarks.FillEmptyLabels(screen);
        run.Frames(1);
        var remarks = new SortedSet<string>(StringComparer.Ordinal);
        TemplateRemarks.Look(screen, upright: false, remarks);
        return remarks;
    }
}
