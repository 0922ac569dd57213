namespace Vantoria.Game.Ui.Rooms;

/// <summary>A small bell that swings on a button while its request is on the way.</summary>
public class WaitingBell : Component
{
    /// <summary>Depth offset that puts the bell in front of the button's panel.</summary>
    const float Before = 4;

    public SceneObject Bell;

    BoxCollider? button;

    public void Ring(SceneObject? pressed)
    {
        button = pressed.Alive()?.Get<BoxCollider>();
        Follow();
    }

    public void Rest()
    {
        button = null;
        Follow();
    }

    protected override void FrameStep()
    {
        if (Bell.ActiveSelf)
            Follow();
    }

    // The button's window may slide away meanwhile.
    void Follow()
    {
        Bell.SetActive(button.Alive()?.Running == true);
        if (button == null || !Bell.ActiveSelf)
            return;
        var corner = button.Transform.ToWorld(button.Center + new Vector3(button.Size.X / 2, button.Size.Y / 2, 0));
        Bell.Transform.Position = corner with { Z = button.Transform.Position.Z };
        Bell.Transform.LocalPosition -= new Vector3(0, 0, Before);
    }
}
