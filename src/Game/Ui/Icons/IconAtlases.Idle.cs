using System.Collections;

namespace Vantoria.Game.Ui.Icons;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class IconAtlases
{
    public IEnumerator WaitInit()
    {
        Init();
        while (LoadingFlag)
            yield return Wait.FrameEnd;
    }
}
