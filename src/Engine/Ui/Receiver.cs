namespace Vantoria.Engine.Ui;

/// <summary>Whom a control or tween tells by name.</summary>
static class Receiver
{
    /// <summary>Tells the object that was set, else the sender's own; nobody when the one that was set is gone.</summary>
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
