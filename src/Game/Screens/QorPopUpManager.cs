namespace Vantoria.Game.Screens;

/// <summary>Shows what lies over every screen: the wait circle and the small notices.</summary>
public partial class QorPopUpManager : Component
{
    /// <summary>Takes all touches while the screen is covered.</summary>
    public BoxCollider? FadeColider;

    static QorPopUpManager? instance;

    public static QorPopUpManager Instance => Objects.Only(ref instance);

    public void UpdateCollider(bool _state)
    {
        if (FadeColider != null)
            FadeColider.Enabled = _state;
    }

    /// <summary>The wait circle of the cover with tips.</summary>
    public void DrawCircleOnTips(bool _state) { }

    public void DrawPatchCount(int count, int countMax) { }

    /// <summary>The wait circle of requests to the server.</summary>
    public void DrawNetWorkCircle(bool _state) { }
}
