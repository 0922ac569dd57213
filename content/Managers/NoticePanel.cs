using Vantoria.Content.Screens;

namespace Vantoria.Content.Managers;

/// <summary>The panel for long notices. The game's code sets the place of its text, so it is laid out around that and then made to fit.</summary>
internal static class NoticePanel
{
    /// <summary>The letters, and the panel's size by the way the screen is held; together never too small to read.</summary>
    const float LetterSize = 27, Lying = 0.88f, Upright = 0.6f;

    /// <summary>On the smaller sheet of an upright screen letters are larger, so that they are read as easily as any other window's.</summary>
    const float UprightLetterSize = 35;

    /// <summary>Size of the visible text, around the middle of the panel.</summary>
    const float Width = 890, Height = 474, Middle = -40;

    /// <summary>Depth in front of a room's windows and their further windows.</summary>
    const float FrontZ = -4000;

    public static Template Template() => Author.Template("P_KaiTokuDialogManager", o =>
    {
        Build(o);
        o.SetLayerTree((int)Layer.UI2D);
    });

    public static QorKaiTokuDialogManager Build(SceneObject o)
    {
        var notice = o.With<QorKaiTokuDialogManager>();
        var front = o.Child("Front").At(0, 0, FrontZ);
        notice._cautionma = front.Mask("Mask", -1980);

        var slide = front.Child("Slide").At(0, -10, -2000);
        notice._cautionTween = slide.SlideIn(0, -900);
        notice._cautionTween.Finished.Bind(notice, nameof(notice.OnFinishTween));
        var sheet = slide.Child("Sheet", fit => fit.Scaled(Lying, Lying).With<QorScreenRotationStretch>(by =>
            (by.scaleStretch, by.scaleH, by.scaleV) = (true, new(Lying, Lying, 1), new(Upright, Upright, 1))));

        sheet.Child("Paper").At(0, Middle).Window(Width + 80, Height + 66, ("Notice", "お知らせ"));
        notice._textPopupPanel = sheet.Child("Text").At(-430, 196).Cuts(new(430, -236, Width, Height), new(0, 12));
        notice._textPopupLabel = notice._textPopupPanel.Object.Text("Label", "", 0, -8, LetterSize, pivot: Pivot.TopLeft);
        (notice._textPopupLabel.LineWidth, notice._textPopupLabel.MaxLines) = (850, 0);
        notice._textPopupLabel.Object.With<QorScreenRotationStretch>(by =>
            (by.scaleStretch, by.scaleH, by.scaleV) = (true, new(LetterSize, LetterSize, 1), new(UprightLetterSize, UprightLetterSize, 1)));
        notice._cautionScrollBar = sheet.ScrollBar(Width / 2 + 14, Middle, Height);
        var drag = notice._textPopupPanel.Object.With<DraggablePanel>(panel =>
            (panel.VerticalBar, panel.OnlyIfNeeded) = (notice._cautionScrollBar, true));
        sheet.Child("Drag").At(-10, Middle, 1)
            .With<BoxCollider>(area => area.Size = new(Width - 20, Height, 1)).Object.With<DragContents>(c => c.Panel = drag);

        var corner = slide.Child("Corner").At(330, 236, -1).With<QorScreenRotationStretch>(by =>
            (by.positoinStretch, by.positionH, by.positionV) = (true, new(330, 236, -1), new(0, -232, -1)));
        notice._cautionBackButtonTween = corner.Object.Button("Close", Look.Back, ("Close", "閉じる"), 0, 0, 160, notice,
            nameof(notice.TapCautionBackButton))
            .SlideIn(0, -60);
        return notice;
    }
}
