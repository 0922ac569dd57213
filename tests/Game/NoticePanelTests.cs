/*
 * Builds the notice dialog by hand from bare scene objects and follows one notice from opening to
 * its callback.
 */
namespace Vantoria.Game.Tests;

public class NoticePanelTests
{
    [Fact]
    public void A_notice_opens_once_and_closes_when_its_slide_has_ended()
    {
        using var run = new HeadlessRun();
        var closed = new List<string>();
        run.Make<QorMaskManager>();
        var panel = run.Make<QorKaiTokuDialogManager>(p =>
        {
            p._cautionTween = p.Object.Child("Slide").With<PositionTween>(t => (t.Duration, t.Enabled) = (0.3f, false));
            // Bound by name, so the end of the 0.3 second slide reaches OnFinishTween.
            p._cautionTween.Finished.Bind(p, nameof(p.OnFinishTween));
            p._cautionBackButtonTween = p.Object.Child("Close").With<PositionTween>(t => t.Enabled = false);
            p._cautionma = p.Object.Child("Mask").Off().With<QorMaskAnimation>();
            p._textPopupPanel = p.Object.Child("Text").With<Panel>();
            p._textPopupLabel = p._textPopupPanel.Object.Child("Label").With<Label>();
            p._cautionScrollBar = p.Object.Child("Bar").With<ScrollBar>();
            p.sheet = p.paper = p.corner = p.Object.Child("Sheet").Transform;
        });
        run.Seconds(0.6f);
        Assert.False(panel.Object.Active);

        // The second notice comes while the first is open: its text is not shown and its callback
        // never runs.
        panel.InitTextPanel("first", () => closed.Add("first"));
        panel.InitTextPanel("second", () => closed.Add("second"));
        // Both ways of closing are tried at once; 0.2 seconds later the notice must still be
        // there.
        panel.TapBackButton();
        panel.RequestClose();
        run.Seconds(0.2f);
        Assert.Equal("first", panel._textPopupLabel.Text);
        Assert.True(QorKaiTokuDialogManager.isDraw && panel._cautionma.Object.Active);

        run.Seconds(0.5f);
        Assert.False(QorKaiTokuDialogManager.isDraw || panel.Object.Active);
        // One entry proves that two requests to close run the callback once.
        Assert.Equal(["first"], closed);
    }
}
