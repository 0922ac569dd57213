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

    /// <summary>A screen that stands has room for much more text, below the same upper edge. The sheet hangs higher there.</summary>
    const float UprightHeight = 1120, UprightMiddle = Middle + (Height - UprightHeight) / 2, Raised = 246;

    /// <summary>Of the paper around the text.</summary>
    const float Sides = 80, Ends = 66;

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
        {
            (by.scaleStretch, by.scaleH, by.scaleV) = (true, new(Lying, Lying, 1), new(Upright, Upright, 1));
            (by.positoinStretch, by.positionV) = (true, new(0, Raised, 0));
        }));

        var paper = sheet.Child("Paper").Both(0, Middle, 0, UprightMiddle).Box("paper", 0, 0, Width + Sides, Height + Ends, Kit.PaperDepth);
        Grows(paper.Object, Width + Sides, Height + Ends, UprightHeight + Ends);
        (notice.sheet, notice.paper, notice.uprightHeight, notice.leastHeight) = (sheet.Transform, paper.Transform, UprightHeight, Height / 2);
        sheet.Child("Heading").Ribbon(Width + Sides, Middle + (Height + Ends) / 2, ("Notice", "お知らせ"));
        notice._textPopupPanel = sheet.Child("Text").At(-430, 196).Cuts(new(430, -236, Width, Height), new(0, 12));
        notice._textPopupPanel.Object.With<QorScreenRotationPanelStretch>(by => (by.clipingStretch, by.clipPositionAndSizeH, by.clipPositionAndSizeV) =
            (true, new(430, -236, Width, Height), new(430, -236 + (Height - UprightHeight) / 2, Width, UprightHeight)));
        notice._textPopupLabel = notice._textPopupPanel.Object.Text("Label", "", 0, -8, LetterSize, pivot: Pivot.TopLeft);
        (notice._textPopupLabel.LineWidth, notice._textPopupLabel.MaxLines) = (850, 0);
        notice._textPopupLabel.Object.With<QorScreenRotationStretch>(by =>
            (by.scaleStretch, by.scaleH, by.scaleV) = (true, new(LetterSize, LetterSize, 1), new(UprightLetterSize, UprightLetterSize, 1)));
        notice._cautionScrollBar = sheet.Child("Side").Both(Width / 2 + 14, Middle, Width / 2 + 14, UprightMiddle).ScrollBar(0, 0, Height);
        Grows(notice._cautionScrollBar.Background!.Object, 14, Height - 20, UprightHeight - 20);
        var drag = notice._textPopupPanel.Object.With<DraggablePanel>(panel =>
            (panel.VerticalBar, panel.OnlyIfNeeded) = (notice._cautionScrollBar, true));
        var ground = sheet.Child("Drag").At(-10, Middle, 1).Both(-10, Middle, -10, UprightMiddle);
        Grows(ground, Width - 20, Height, UprightHeight);
        ground.With<BoxCollider>(area => area.Size = Vector3.One).Object.With<DragContents>(c => c.Panel = drag);

        var corner = slide.Child("Corner").At(330, 236, -1).With<QorScreenRotationStretch>(by =>
            (by.positoinStretch, by.positionH, by.positionV) = (true, new(330, 236, -1), new(0, Raised + Upright * (UprightMiddle - (UprightHeight + Ends) / 2) - 48, -1)));
        notice.corner = corner.Transform;
        notice._cautionBackButtonTween = corner.Object.Button("Close", Look.Back, ("Close", "閉じる"), 0, 0, 160, notice,
            nameof(notice.TapCautionBackButton))
            .SlideIn(0, -60);
        return notice;

        static void Grows(SceneObject part, float width, float lying, float upright) => part.Scaled(width, lying).With<QorScreenRotationStretch>(by =>
            (by.scaleStretch, by.scaleH, by.scaleV) = (true, new(width, lying, 1), new(width, upright, 1)));
    }
}
