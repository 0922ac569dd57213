namespace Vantoria.Game.Screens.Draws.Pulls;

/// <summary>Lists everything that a pull has brought.</summary>
public class QorSlotResultDialog : Component
{
    public PositionTween? dlgTween, btnTween;
    public QorMaskAnimation? ma;
    public ScrollBar? scrollBar;

    /// <summary>Holds the rows.</summary>
    public Transform? scrollTransform;

    internal bool showDlg, isShowMove, isMoving;

    public bool IsShowDialog => showDlg;

    /// <param name="message">Sent to <paramref name="obj"/> when the list has gone.</param>
    public void ShowDialog(SceneObject? obj, string message) => throw new NotImplementedException();

    public void CloseDialog() => throw new NotImplementedException();

    public void OnNextButton() => throw new NotImplementedException();

    public void OnTweenMoveEnd() => throw new NotImplementedException();
}
