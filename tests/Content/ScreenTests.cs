using Vantoria.Content.Preview;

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
            o.Button("Left", Look.Ok, "OK", -40, 0, 100, screen, "");
            o.Button("Right", Look.Ok, "OK", 40, 0, 100, screen, "");
            o.Button("Far", Look.Ok, "OK", 430, 100, 100, screen, "");
            // In front of the other buttons on purpose.
            o.Child("Over").At(0, 0, -10).Button("Over", Look.Go, "OK", 0, 0, 300, screen, "");
        });

        var remarks = Remarks(run, TemplatePictures.Packed(ContentBuild.FindFolder(), careless).Single());

        Assert.Collection(remarks,
            remark => Assert.Equal("Far leaves a screen of 920 × 614", remark),
            remark => Assert.Equal("Left lies over Right", remark),
            remark => Assert.StartsWith("Long is only", remark),
            remark => Assert.Equal("no_such_sprite: there is no sprite no_such_sprite", remark));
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
