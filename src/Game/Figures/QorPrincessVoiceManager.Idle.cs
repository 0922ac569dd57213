using System.Collections;

namespace Vantoria.Game.Figures;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorPrincessVoiceManager
{
    /// <summary>The princess looks as if she wore another dress, one rare enough to have a voice.</summary>
    public bool CheckUsePrincessAppearance()
    {
        return User.UsePrincessAppearance && Rules.CheckItemRankIsOverNum(9, User.PrincessAppearanceDress);
    }

    public bool CheckSetVoiceData() => id2src.Count > 0;

    /// <summary>Loads the voices for the dress that the player's princess wears.</summary>
    public IEnumerator LoadAllPrincessVoice()
    {
        yield return LoadAllPrincessVoice(User.UsePrincessAppearance ? User.PrincessAppearanceDress : User.GetPrincessItemId());
    }

    public void DebugLoadAllPrincessVoice(int dress) => StartRoutine(LoadAllPrincessVoice(dress));

    public void DebugLoadFriendPrincessVoice(int dress) => StartRoutine(LoadFriendPrincessVoice(dress));
}
