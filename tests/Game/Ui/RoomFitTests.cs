/*
 * Checks on three screen sizes that the upright layout centres a room's desk and the feet on its
 * stage. The test lets RoomFit arrange the parts below a root, then converts points of each part
 * into the root's units to compare them.
 */
using Vantoria.Game.Ui.Rooms;

namespace Vantoria.Game.Tests.Ui;

public class RoomFitTests
{
    [Theory]
    [InlineData(960, 1280, 920)]    // a tablet is wider than a room
    [InlineData(720, 1280, 1092)]
    [InlineData(720, 1600, 1364)]
    public void Upright_the_card_and_the_feet_are_in_the_middle(int width, int height, int designHeight)
    {
        const float cardFromRight = 307;
        Vector2 feet = new(307, 740);
        using var world = new RulesRun(new HostOptions { Width = width, Height = height });
        var root = new SceneObject("Root").With<UiRoot>(r => r.ManualHeight = designHeight);
        SceneObject Part(string name) => root.Object.Child(name);
        var place = Part("Fit");
        // Its parts are set before it is created, as in a template.
        place.SetActive(false);
        var fit = place.With<RoomFit>(f => (f.Desk, f.Stage, f.Wall, f.Middle) = (Part("Desk"), Part("Stage"), Part("Wall"), feet));

        fit.ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT.VERTICAL);

        // Half the visible width in root units: 1092 * 720 / 1280 / 2 is about 307.
        var middle = (float)root.ManualHeight * width / height / 2;
        // The desk is measured from the right edge, hence the minus, and the stage from the left.
        Assert.Equal(-middle, At(fit.Desk, new(-cardFromRight, 0)).X, 1f);
        Assert.Equal(middle, At(fit.Stage!, feet).X, 1f);
        Assert.Equal(At(fit.Stage!, feet), At(fit.Wall!, feet), (a, b) => Vector2.Distance(a, b) < 1);

        // Uses the X scale for both axes, so it holds for evenly scaled parts.
        static Vector2 At(SceneObject part, Vector2 place) =>
            new Vector2(part.Transform.LocalPosition.X, part.Transform.LocalPosition.Y) + place * part.Transform.LocalScale.X;
    }
}
