using System.Collections;

namespace Vantoria.Game.Ui;

/// <summary>After a click the button rests for a while. For template authors; no template uses it yet.</summary>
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
