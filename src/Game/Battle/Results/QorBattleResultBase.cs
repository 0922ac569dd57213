namespace Vantoria.Game.Battle.Results;

/// <summary>Hears that a stack of the page has given everything.</summary>
public delegate void GetAllMessage();

/// <summary>A page of the result screen: it gives everything at once, and after some battles leads into the same one again.</summary>
public abstract class QorBattleResultBase : Component
{
    const string NormalButton = "bt_result02-1_a", HoverButton = "bt_result01-1_b";

    static readonly Vector3 offScreen = new(0, 2000, 0);

    public SceneObject? allButtonObject, retryButtonObject;

    /// <summary>Visible part of the second button.</summary>
    public SceneObject? retryObject;
    public Sprite? retryButtonBg;
    public ImageButton? retryImageButton;

    /// <summary>Says that a touch makes it quicker, as long as one does.</summary>
    public SceneObject? hurryHint;

    internal bool isGetAllAction, isNextAction;

    /// <summary>A touch may make it quicker.</summary>
    internal bool skipPermit;

    /// <summary>Takes everything that the page has.</summary>
    public void getAllAction()
    {
        if (isGetAllAction)
            return;
        isGetAllAction = true;
        TakeAll();
    }

    /// <summary>The same, and then the stage once more.</summary>
    public void getRetryAction()
    {
        if (isGetAllAction)
            return;
        Run.SetRetryStage(Run.SelectStageID, Run.SelectStageLV);
        getAllAction();
    }

    public virtual void getAllMessage() { }

    /// <param name="flag">The stage cannot be played again from here.</param>
    public void SetRetryCrossObject(bool flag)
    {
        var isWanted = QorOptionSettings.Instance?.GetOptionRetryButtonDisply() != false;
        retryObject.Alive()?.SetActiveTree(isWanted && !flag);
        // A button without a neighbour stands in the middle.
        if ((!isWanted || flag) && allButtonObject.Alive()?.Transform is { } alone)
            alone.LocalPosition = alone.LocalPosition with { X = 0 };
        if (!isWanted)
            return;
        retryButtonBg.Alive()?.SpriteName = NormalButton;
        if (retryImageButton.Alive() is { } look)
            (look.NormalSprite, look.HoverSprite) = (NormalButton, HoverButton);
    }

    public void DispRetryButton(bool on) => Hide(retryButtonObject, on);

    protected abstract void TakeAll();

    protected static void Hide(SceneObject? button, bool on)
    {
        if (!on)
            button.Alive()?.Transform.LocalPosition = offScreen;
    }

    protected void ShowHurryHint(bool on) => hurryHint.Alive()?.SetActive(on);
}
