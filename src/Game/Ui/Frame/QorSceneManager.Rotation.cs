using System.Collections;

namespace Vantoria.Game.Ui.Frame;

// The way in which the device is held, and the height of the layouts for it.
public partial class QorSceneManager
{
    /// <summary>The design's long and short side. Screens of another shape get more height, so that its whole width is seen.</summary>
    const int LongSide = 920, ShortSide = 614;

    void CheckScreenAcpect()
    {
        uiRoot.Alive()?.ManualHeight = ScreenAcpect == SCREEN_ACPECT.VERTICAL ? GetVerticalManualHeight() : GetHorizonManualHeight();
    }

    public int GetHorizonManualHeight() =>
        QorFadeSingleton.FittingHeight(ShortSide, (float)LongSide / ShortSide, Rules.Display.Aspect);

    public int GetVerticalManualHeight() =>
        QorFadeSingleton.FittingHeight(LongSide, (float)ShortSide / LongSide, Rules.Display.UprightAspect);

    /// <summary>Lays everything out for the present aspect.</summary>
    void ChangeScreenRation()
    {
        CheckScreenAcpect();
        DrawScene.Alive()?.ChangeScreenRotation(ScreenAcpect);
        AddScene.Alive()?.ChangeScreenRotation(ScreenAcpect);
        if (QorKaiTokuDialogManager.isDraw)
            QorKaiTokuDialogManager.Instance.ChangeScreenRotation();
        isRotationOK = true;
    }

    void CheckNowScreenRation()
    {
        var acpect = OldOrientation is Orientation.Portrait or Orientation.UpsideDown ? SCREEN_ACPECT.VERTICAL : SCREEN_ACPECT.HORIZONTAL;
        if (acpect == ScreenAcpect)
            return;
        isRotationOK = false;
        ScreenAcpect = acpect;
        ChangeScreenRation();
    }

    /// <summary>
    /// Turns the screens with the device before a picture shows them in the new shape, but never in the middle of a switch: then as soon as it is over.
    /// </summary>
    IEnumerator CheckScreenRotaion()
    {
        while (true)
        {
            yield return null;
            if (Screen.Orientation == OldOrientation || !isRotationOK)
                continue;
            OldOrientation = Screen.Orientation;
            CheckNowScreenRation();
        }
    }

    /// <summary>
    /// The title locks the screen to the wide aspect unless the player chooses otherwise. Turning the device by a key is such a choice; a lock in the
    /// options still counts.
    /// </summary>
    public void FollowDevice()
    {
        if (QorOptionSettings.Instance is { } options && options.GetOptionScreenRotation() == ScreenRotationType.Auto)
            options.ReflectionOptionScreenRotation(ScreenRotationType.Auto);
    }

    /// <summary>The screens are not told.</summary>
    public void ChangeScreenAcpectOther(SCREEN_ACPECT acpect)
    {
        ScreenAcpect = acpect;
        CheckScreenAcpect();
    }
}
