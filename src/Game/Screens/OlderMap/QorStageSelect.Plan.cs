using System.Collections;

namespace Vantoria.Game.Screens.OlderMap;

// Who helps, who fights, and the way into the battle.
public partial class QorStageSelect
{
    public void TapSelectBacker() => throw new NotImplementedException();

    public void TapFriendButton() => throw new NotImplementedException();

    public void TapKickButton() => throw new NotImplementedException();

    public IEnumerator ChangeScene() => throw new NotImplementedException();
}
