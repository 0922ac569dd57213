using System.Collections;

namespace Vantoria.Game.Ui.Frame;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorSceneManager
{
    /// <summary>Lets the player's choice of rotation hold again.</summary>
    public IEnumerator WaitSetScreenOrientation()
    {
        yield return Wait.FrameEnd;
        var options = QorOptionSettings.Instance;
        options.ReflectionOptionScreenRotation(options.GetOptionScreenRotation());
    }
}
