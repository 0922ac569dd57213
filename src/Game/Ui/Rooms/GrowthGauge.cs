namespace Vantoria.Game.Ui.Rooms;

/// <summary>A gauge with three parts: the present value (dark), the addition (bright), and the missing rest (empty).</summary>
public class GrowthGauge : Component
{
    /// <summary>Gauges a second.</summary>
    const float Speed = 1.5f;

    public Sprite Had, Comes;

    /// <summary>Width of a full bar.</summary>
    public float Width;

    float had, shown, goal;

    /// <summary>Shows the present and the added share of the gauge; anything beyond a full bar is cut off.</summary>
    /// <param name="atOnce">Without animation, when the gauge shows another item than before.</param>
    public void Show(float had, float comes, bool atOnce = false)
    {
        this.had = Math.Clamp(had, 0, 1);
        goal = Math.Clamp(had + comes, 0, 1);
        if (atOnce)
            shown = goal;
        Draw();
    }

    protected override void FrameStep()
    {
        if (shown == goal)
            return;
        shown = Maths.MoveTowards(shown, goal, Speed * Time.Frame);
        Draw();
    }

    void Draw()
    {
        Draw(Had, had);
        Draw(Comes, shown > had ? shown : 0);
    }

    void Draw(Sprite bar, float share)
    {
        bar.Enabled = share > 0;
        bar.Transform.LocalScale = bar.Transform.LocalScale with { X = Width * share };
    }
}
