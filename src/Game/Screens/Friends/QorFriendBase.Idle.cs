using System.Collections;

namespace Vantoria.Game.Screens.Friends;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorFriendBase
{
    public void DisabledFriendBase()
    {
        Icon.Object.SetActive(false);
        ShowRow(false);
    }

    public IEnumerator WaitFadeEnableFriendBase()
    {
        ShowRow(true);
        yield return null;
        Icon.Object.SetActive(true);
        UpdateParamPanelType(type);
    }

    public void UpdateUpdateLabel(bool _state)
    {
        UpdateLabel = _state;
        if (!_state)
            return;
        shownFor = 0;
        isChangeToAttackPowerSort = true;
    }

    public int GetFriendCode() => FriendCode;
}
