namespace Vantoria.Game.Screens.Party;

/// <summary>The first slot of a list of equipment: takes off the worn item. The screen sets the receiver of the tap.</summary>
public class QorNPCRemoveIcon : Component
{
    /// <summary>Lies over it while it can't be used.</summary>
    public SceneObject Shade;

    SceneObject? ClickTarget, DownTarget;
    string ClickFunctionName = "", DownFunctionName = "";

    public void SetIconDown(SceneObject? target, string function) => (DownTarget, DownFunctionName) = (target, function);

    public void SetIconClick(SceneObject? target, string function) => (ClickTarget, ClickFunctionName) = (target, function);

    public void PressIcon() => Send(DownTarget, DownFunctionName);

    public void ClickIcon() => Send(ClickTarget, ClickFunctionName);

    public void Send(SceneObject? target, string function)
    {
        if (function != "")
            target.Alive()?.Send(function, Object);
    }
}
