namespace Vantoria.Engine.Ui;

/// <summary>Finds the object to which a control or tween sends its message.</summary>
static class Receiver
{
    /// <summary>Sends to the object that was set, else to the sender's own; to none when the one that was set is destroyed.</summary>
    internal static void Tell(SceneObject own, SceneObject? set, string name, object? argument = null)
    {
        if (name == "")
            return;
        var receiver = set is null ? own : set.Alive();
        if (argument is null)
            receiver?.Send(name);
        else
            receiver?.Send(name, argument);
    }
}
