namespace Vantoria.Content.Managers;

/// <summary>Parts over every screen: the wait circle, and the parents of dialogs and help pages.</summary>
internal static class PopUps
{
    /// <summary>Depth in front of the mask behind dialogs.</summary>
    const float CircleZ = -8950;

    /// <summary>Behind everything that can be pressed while the screen is covered.</summary>
    const float CoverZ = -3300;

    public static void Build(SceneObject o, Camera camera)
    {
        var popUps = o.With<QorPopUpManager>();
        popUps.DialogManager = o.Child("Dialogs").With<QorDialogManager>(Dialogs.Fill);
        popUps.TutorialsManager = o.Child("Help").With<QorTutorialsManager>(help => help.HelpTemplate = HelpWindow.Template());
        popUps.FadeColider = o.Child("Cover").At(0, 0, CoverZ).With<BoxCollider>(area => (area.Size, area.Enabled) = (new(4000, 4000, 1), false));

        // In a corner, where it hides neither a tip nor a question.
        var corner = o.Child("Corner").At(0, 0, CircleZ).With<Anchor>(a => (a.UiCamera, a.Side) = (camera, AnchorSide.BottomRight)).Object;
        popUps.WaitCircle = corner.Child("WaitCircle").At(-128, 74);
        popUps.WaitCircleScale = popUps.WaitCircle.PopIn();
        popUps.WaitPlate = popUps.WaitCircle.Box("bar", 0, -2, 216, 124, depth: -1);
        // On a dark cover it is hardly seen.
        popUps.WaitPlate.Color = Kit.Rgb(0x5C5C72);
        var ring = popUps.WaitCircle.Child("Ring").At(0, 12);
        const int beads = 8;
        for (var i = 0; i < beads; i++)
        {
            var (y, x) = MathF.SinCos(MathF.Tau * i / beads);
            var size = 9 + i * 1.5f;
            ring.Pic(i == beads - 1 ? "star" : "thumb", x * 30, y * 30, size, size, name: "Bead" + i);
        }
        ring.With<RotationTween>(t =>
        {
            t.From = default;
            t.To = new(0, 0, 360);
            t.Duration = 1.2f;
            t.Style = TweenStyle.Loop;
        });
        popUps.NowLoading = popUps.WaitCircle.Text("NowLoading", "", 0, -44, 20, Ink.White, 220);
        o.SetLayerTree((int)Layer.PopUp);
    }
}
