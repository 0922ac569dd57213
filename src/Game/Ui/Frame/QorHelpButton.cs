namespace Vantoria.Game.Ui.Frame;

/// <summary>The small button that opens a page of help.</summary>
public partial class QorHelpButton : Component
{
    public int HelpID;

    /// <summary>Collider of the button; null for its own.</summary>
    public BoxCollider? bCollider;

    /// <summary>Called when the button is tapped, and when the help closes.</summary>
    internal TutorialCallBack? tcb, ccb;

    public void TapHelpButton()
    {
        tcb?.Invoke();
        QorPopUpManager.Instance.DrawHelp(HelpID, ccb ?? (() => { }));
    }

    public void SetHelpID(int id) => HelpID = id;

    void SetCloseCallBack(TutorialCallBack? cb) => ccb = cb;

    void SetTapCallBack(TutorialCallBack? cb) => tcb = cb;

    public void SetPos(Vector3 position) => Transform.LocalPosition = position;

    protected override void CreationStep() => bCollider = bCollider.Alive() ?? Get<BoxCollider>();
}
