using Vantoria.Engine.Drawing;

namespace Vantoria.Engine.Ui;

/// <summary>The widgets of one layer and one z: models, quads and particles of the same camera are drawn between two such sheets.</summary>
sealed class WidgetSheet : CustomRenderer, IWillDraw
{
    ulong order;
    int version;
    float z;

    public int FirstRun { get; private set; }

    public int Runs { get; set; }

    /// <summary>Only its z counts, for the order: the widgets may lie anywhere.</summary>
    public override Bounds Bounds => new(new(0, 0, z), Vector3.Zero);

    protected internal override int PictureVersion => version;

    public static WidgetSheet Make() => new SceneObject("Widgets") { KeepOverScenes = true }.Add<WidgetSheet>();

    public bool Holds(Widget widget) => widget.Order >> Widget.DepthBits == order;

    public void Begin(Widget first, int firstRun)
    {
        order = first.Order >> Widget.DepthBits;
        z = first.Transform.Position.Z;
        (FirstRun, Runs) = (firstRun, 0);
        Object.Layer = first.Object.Layer;
        Enabled = true;
        MarkAsChanged();
    }

    /// <summary>Tells the sheet that one of its widgets looks otherwise than before.</summary>
    public void MarkAsChanged() => version = DrawnWidgets.PictureVersion;

    /// <summary>Being asked spares it the test whether the camera sees its bounds.</summary>
    public void WillDraw(Camera camera)
    {
    }

    internal override bool Fills(in View view) => DrawnWidgets.Fill(view, this);

    internal override void DrawPending() => DrawnWidgets.DrawWaiting();

    protected internal override void Draw(in View view) => DrawnWidgets.Draw(view, this);
}
