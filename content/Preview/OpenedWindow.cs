namespace Vantoria.Content.Preview;

/// <summary>Shows windows as they stand once they have come in, without the game that opens them.</summary>
internal sealed class OpenedWindow : Component
{
    /// <summary>Objects that are hidden until they are opened.</summary>
    public SceneObject[] Shown = [];

    public PositionTween[] Slides = [];
    public ScaleTween[] Pops = [];

    protected internal override void StartStep()
    {
        foreach (var part in Shown)
        {
            part.SetActive(true);
            part.Transform.LocalScale = Vector3.One;
        }
        foreach (var slide in Slides)
            (slide.Enabled, slide.Transform.LocalPosition) = (false, slide.To);
        foreach (var pop in Pops)
            (pop.Enabled, pop.Transform.LocalScale) = (false, pop.To);
        foreach (var list in Object.GetAllBelow<DraggablePanel>())
            list.UpdateBars();
    }
}
