using System.Collections;

namespace Vantoria.Game.Ui.Frame;

/// <summary>Pages of help or of a lesson: a text, the portrait of its speaker, and a picture.</summary>
public partial class QorHelp : Component
{
    const string HelpList = "helplistdata", Portraits = "P_HelpCharaIcon", NoImage = "none";

    /// <summary>Seconds after a new picture in which taps are ignored, so that it isn't skipped by accident.</summary>
    const float PictureTime = 0.5f;

    /// <summary>The window lies so far before the screen that asked for it.</summary>
    const float Before = -600;

    const int Next = 0, Previous = 1;

    public Label Text, PageNum, TitleLabel;
    public Sprite CharaIcon;

    /// <summary>The arrow forwards, the arrow back.</summary>
    public Sprite[] ArrowImage = [];
    public PositionTween[] ArrowTween = [];

    /// <summary>Grounds of the text: for help, for lessons.</summary>
    public Sprite[] TextArea = [];

    public SceneObject HelpImage, ImageObject, TextObject;
    public Renderer ImageMaterial;
    public SceneObject[] Root = [];
    public SceneObject MainRoot, Mask, Title;
    public ScaleTween tScale;

    // By orientation: landscape, portrait.
    public int[] ArrowR_X = [419, 250], ArrowR_Y = [-266, -143], TutorialTextPos = [-62, -54];

    public Collider BackCollider;
    public Sprite BackImage;
    public Label BackLabel;

    /// <summary>Closes the last page.</summary>
    public SceneObject? doneButton;

    /// <summary>X position of that button when there are more pages.</summary>
    public float DoneX;

    public string[] CharaIconImage = [.. Enumerable.Range(0, 6).Select(i => $"icon_help_chr{i:D2}")];

    /// <summary>Letters in a line: landscape, portrait.</summary>
    public int H_MAX, V_MAX;

    /// <summary>Number of the page, from 1.</summary>
    int NowIndex = 1;
    int MaxIndex, DataID;
    TutorialCallBack? hcb;
    bool TapOK;

    /// <summary>1 while the screen is held upright.</summary>
    int GUIType;

    static QorPatchManager Patches => QorPatchManager.Instance;

    static int Orientation => QorSceneManager.IsUpright ? 1 : 0;

    bool IsLast => NowIndex >= MaxIndex;

    public void StartDrawHelp(int id, TutorialCallBack? callback, float depth)
    {
        hcb = callback;
        if (!Tables.ContainsId(HelpList, id))
        {
            QorPopUpManager.Instance.CloseHelp();
            hcb?.Invoke();
            return;
        }

        (DataID, TapOK, NowIndex, MaxIndex) = (id, false, 1, Tables.GetIntFromLabel(HelpList, id, "num"));
        foreach (var root in Root)
            root.At(0, 0, depth + Before);
        Mask.At(0, 0, depth + Before);
        QorMaskManager.Instance.OpenMask(QorMaskManager.MaskType.HelpMask);
        StartRoutine(Preload());
    }

    /// <summary>The arrows are told apart by their names.</summary>
    public void TapArrow(SceneObject arrow)
    {
        if (!TapOK)
            return;
        // On the first page there is no arrow to be seen: a tap at its place is one like any other.
        if (arrow.Name == "Arrow_L" && NowIndex > 1)
            Turn(-1);
        else
            GoOn();
    }

    public void TapMask()
    {
        if (TapOK)
            GoOn();
    }

    public void TapBackButton()
    {
        // While it loads, the wait circle is up and only the help takes it away again.
        if (!TapOK)
            return;
        QorInputManager.inputBackButtonEvent -= TapBackButton;
        QorMaskManager.Instance.CloseMask(QorMaskManager.MaskType.HelpMask);
        QorPopUpManager.Instance.CloseHelp();
        hcb?.Invoke();
        QorSoundManager2.Instance.PlayAssetSe(ButtonSounds.No, 1, 1);
    }

    protected override void CreationStep()
    {
        GUIType = Orientation;
        Transform.LocalScale = MainRoot.Transform.LocalScale = new(0.0001f, 0.0001f, 1);
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
    }

    protected override void EnableStep()
    {
        QorInputManager.inputBackButtonEvent += TapBackButton;
        QorInputManager.inputReturnButtonEvent += TapMask;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputBackButtonEvent -= TapBackButton;
        QorInputManager.inputReturnButtonEvent -= TapMask;
    }

    protected override void FrameStep()
    {
        if (GUIType == Orientation || DataID == 0)
            return;
        GUIType = Orientation;
        ChangeScreenRotation();
    }

    IEnumerator Preload()
    {
        var popUps = QorPopUpManager.Instance;
        popUps.DrawWaitCircle(true);
        yield return StartRoutine(Patches.WaitLoadAssetBundleObject(Object, Portraits, false));
        for (var page = 1; page <= MaxIndex; page++)
        {
            if (ImageOf(page) != NoImage)
                yield return StartRoutine(Patches.WaitLoadAssetBundleObject(Object, ImageOf(page), false));
        }
        popUps.DrawWaitCircle(false);
        Transform.LocalScale = Vector3.One;
        UpdateHelp();
        ChangeScreenRotation();
        UpdateCursor();
        tScale.Restart();
    }

    void GoOn()
    {
        if (IsLast)
            TapBackButton();
        else
            Turn(1);
    }

    void Turn(int pages)
    {
        NowIndex += pages;
        QorSoundManager2.Instance.PlayAssetSe(pages > 0 ? ButtonSounds.Yes : ButtonSounds.No, 1, 1);
        UpdateHelp();
        UpdateCursor();
    }
}
