using System.Collections;

namespace Vantoria.Game.Ui;

/// <summary>Disables a button for a while after a click. For template authors; no template uses it yet.</summary>
public class QorButtonOneClickConstrain : Component
{
    /// <summary>Seconds.</summary>
    public float clickConstrainTime = 1;

    void OnClick()
    {
        if (Get<Collider>() is not { } area)
            return;
        area.Enabled = false;
        StartRoutine(Rest(area));
    }

    IEnumerator Rest(Collider area)
    {
        yield return Wait.Seconds(clickConstrainTime);
        area.Enabled = true;
    }
}
