namespace Vantoria.Game.Screens.Title;

// Where things stand on a screen that lies and on one that stands.
public partial class QorTitleScene
{
    /// <summary>The paintings behind everything, one for each aspect; each covers the screen in any shape of that aspect.</summary>
    public SceneObject[] SceneImages = [];

    /// <summary>The button that starts the game, and those beside it.</summary>
    public SceneObject? StartImage, MoreButton, GooglePlusButton;

    // The first place is for a screen that lies, the second for one that stands.
    public Vector3[] StartImagePos = new Vector3[2], MoreImagePos = new Vector3[2], MoreImageTweenPos = new Vector3[2],
        GooglePlusPos = new Vector3[2];
    public PositionTween? MoreTween;

    /// <summary>The game's name, with all that hangs on it.</summary>
    public SceneObject? mTitleTexImage;

    /// <summary>The part of the screen that the name is laid out for, and how much of it is used on long screens.</summary>
    public Vector2 mTitleTexHOrgSize = new(1092, 614), mTitleTexVOrgSize = new(920, 1635);
    public float TitleTexH1777Scale = 0.9f, TitleTexV1777Scale = 0.9f;

    bool isMoreAside;

    /// <summary>0 lies, 1 stands.</summary>
    static int Aspect => QorSceneManager.IsUpright ? 1 : 0;

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        UpdatePanel();
        CancelLoadBannerImage();
        ShowBanner(SelectHT);
        RulePopup.Alive()?.ChangeScreenRotation();
        WebViewerScr.Alive()?.UpdateinlineWebView();
    }

    public void UpdatePanel()
    {
        HideBanners();
        var aspect = Aspect;
        Place(StartImage, StartImagePos[aspect]);
        Place(MoreButton, MoreImagePos[aspect]);
        Place(GooglePlusButton, GooglePlusPos[aspect]);
        if (MoreTween != null)
            (MoreTween.From, MoreTween.To) = (MoreImagePos[aspect], MoreImageTweenPos[aspect]);
        FitName(aspect == 1);

        float height = QorSceneManager.Instance.uiRoot.ManualHeight, width = height * Screen.Width / Screen.Height;
        for (var i = 0; i < SceneImages.Length; i++)
        {
            SceneImages[i].SetActive(i == aspect);
            if (i == aspect)
                Cover(SceneImages[i], width, height);
        }

        // What doesn't fit lies beyond the upper edge: the figures stand further down.
        static void Cover(SceneObject picture, float width, float height)
        {
            var size = picture.Transform.LocalScale;
            var scale = Math.Max(width / size.X, height / size.Y);
            picture.Scaled(size.X * scale, size.Y * scale).At(0, (size.Y * scale - height) / 2, picture.Transform.LocalPosition.Z);
        }

        static void Place(SceneObject? thing, Vector3 place) => thing.Alive()?.Transform.LocalPosition = place;
    }

    /// <summary>The wait circle has its place where the button of the news is.</summary>
    void MakeRoomForCircle()
    {
        var isWaiting = PopUps.WaitCircle.Alive()?.ActiveSelf == true;
        if (isWaiting == isMoreAside)
            return;
        isMoreAside = isWaiting;
        MoreTween.Alive()?.Play(isWaiting);
    }

    void FitName(bool isUpright)
    {
        var (scenes, screen) = (QorSceneManager.Instance, Rules.Display);
        float scale, height;
        if (isUpright)
        {
            var length = Math.Clamp((screen.UprightAspect - 0.75f) / -0.1875f, 0, 1);
            scale = screen.UprightAspect * scenes.GetVerticalManualHeight() / mTitleTexVOrgSize.X * (length * (TitleTexV1777Scale - 1) + 1);
            height = mTitleTexVOrgSize.Y;
        }
        else
        {
            var length = Math.Clamp((screen.Aspect - 1.3333f) / 0.44439995f, 0, 1);
            scale = scenes.GetHorizonManualHeight() / mTitleTexHOrgSize.Y * (length * (TitleTexH1777Scale - 1) + 1);
            height = mTitleTexHOrgSize.Y;
        }
        mTitleTexImage.Alive()?.At(0, -height / 2 * scale).Scaled(scale, scale);
    }
}
