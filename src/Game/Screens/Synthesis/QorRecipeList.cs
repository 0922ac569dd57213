namespace Vantoria.Game.Screens.Synthesis;

/// <summary>Lists the recipes that the player owns.</summary>
[StillToCome]
public class QorRecipeList : Component
{
    /// <param name="closeMessage">Sent to the parent at the end.</param>
    public void Init(SceneObject parent, string closeMessage) => parent.Send(closeMessage, null);
}
