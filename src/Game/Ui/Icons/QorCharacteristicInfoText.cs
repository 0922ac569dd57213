using System.Collections;

namespace Vantoria.Game.Ui.Icons;

/// <summary>The bubble that explains a trait; it unfolds and folds up again.</summary>
public class QorCharacteristicInfoText : Component
{
    const string Height = "updateScale", Window = "updateClipping", Place = "updatePosition";

    public Label Text;
    public Transform BG;

    /// <summary>Shows as much of the text as the bubble is open.</summary>
    public Panel LabelPanel;

    public Vector3 BGDefaultSize = new(290, 30, 1);
    public Vector4 PanelDefaultSize = new(0, 16, 290, 18);

    /// <summary>Height and middle of the open window, and height of the open bubble.</summary>
    public float PanelSize = 90, PanelPos = 52, BGSize = 100;

    /// <summary>Seconds.</summary>
    public float AET = 0.1f;

    public Transform ArrowRoot;

    /// <summary>Whether the last change was an opening.</summary>
    internal bool isStart;

    float NowPanelSize, NowPanelPos;

    /// <summary>Points the arrow at the described trait; x counts from the window's centre.</summary>
    public void SetArrowPos(float x) => ArrowRoot.LocalPosition = new(x, 0, 0);

    /// <param name="isCreate">True folds the bubble up.</param>
    public void StartCharacteristicInfoTextUpdate(int id, bool isCreate) => Show(Tables.GetText(id), isCreate);

    /// <summary>Tells how many copies open the trait.</summary>
    public void StartCharacteristicPlusInfoTextUpdate(int plus, bool isCreate) =>
        Show(Tables.GetText(2008564).Put("%s", plus.ToString()), isCreate);

    public void StopBubbleTweens()
    {
        foreach (var name in (ReadOnlySpan<string>)[Height, Window, Place])
            Tween.Stop(Object, name);
    }

    protected override void CreationStep()
    {
        Text.Text = "";
        BG.LocalScale = BGDefaultSize;
        (NowPanelPos, NowPanelSize) = (PanelDefaultSize.Y, PanelDefaultSize.W);
        Clip();
    }

    protected override void FrameStep() => Clip();

    void Clip() => LabelPanel.ClipRange = new(PanelDefaultSize.X, NowPanelPos, PanelDefaultSize.Z, NowPanelSize);

    void Show(string text, bool fold)
    {
        Text.Text = text;
        StopBubbleTweens();
        StartRoutine(SetLabelPanelClipRangeTween(!fold));
    }

    IEnumerator SetLabelPanelClipRangeTween(bool opens)
    {
        // The text is measured at the end of the frame.
        yield return Wait.FrameEnd;
        isStart = opens;
        Glide(Height, opens ? BGDefaultSize.Y : BG.LocalScale.Y, opens ? BGSize : BGDefaultSize.Y);
        Glide(Place, NowPanelPos, opens ? PanelPos : PanelDefaultSize.Y);
        Glide(Window, NowPanelSize, opens ? PanelSize : PanelDefaultSize.W);
    }

    void Glide(string step, float from, float to) =>
        Tween.Value(Object, new() { Name = step, From = from, To = to, Time = AET, Ease = EaseType.easeOutSine, OnUpdate = step });

    void updateScale(float height) => BG.LocalScale = new(BGDefaultSize.X, height, 1);

    void updatePosition(float middle) => NowPanelPos = middle;

    void updateClipping(float height) => NowPanelSize = height;
}
