/*
 * Gives the battle its calls for making, updating and waiting for unit models, as a component
 * split over partial declarations. The methods declared here hold no state and set no order among
 * themselves: each throws NotImplementedException as soon as it is called.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units;

/// <summary>Builds the models of the party, the princess, the friend and the pets.</summary>
public partial class QorBattleCharacter : Component
{
    public string? GetPresetFromJob(int job, bool isPreview, bool isFriend) => throw new NotImplementedException();

    /// <summary>
    /// The flags are plain bools, and isPreview comes last here but before isFriend in the shorter
    /// overload, so swapped arguments still compile; naming them at the call avoids that.
    /// </summary>
    public string? GetPresetFromJob(int job, int weaponId, int plusOne, bool isNpc, bool isPreview) => throw new NotImplementedException();

    public QorAvatar? CreatePlayerAvatar() => throw new NotImplementedException();

    public void CreatePlayerNpcParty() => throw new NotImplementedException();

    public QorAvatar? CreateFriendAvatar(QorCharacterInfo charainfo, int transJob) => throw new NotImplementedException();

    public QorAvatar? CreatePreviewAvatar(int job, bool owner, int skillLevel, int itemId, bool npc) => throw new NotImplementedException();

    public QorAvatar? CreatePrincessAvatar() => throw new NotImplementedException();

    public QorAvatar? CreatePrincessAppearanceAvatar(int princessItemId, int princessAcceId1, int princessAcceId2) => throw new NotImplementedException();

    /// <summary>
    /// Without a yield in its body this is an ordinary method, not an iterator, so the exception
    /// leaves the call itself and not the first MoveNext.
    /// </summary>
    public IEnumerator CreatePrincessOrderUnitAvatar(QorPrincessDressSkillData.DressSkillType type, string avatarName, QorPrincessDressSkillData data) =>
        throw new NotImplementedException();

    public IEnumerator CreatePetAvatar() => throw new NotImplementedException();

    public void DestroyPetAvatar() => throw new NotImplementedException();

    public void UpdatePlayerSkillLevel() => throw new NotImplementedException();

    public void UpdatePlayerName() => throw new NotImplementedException();

    public void UpdatePlayerParam() => throw new NotImplementedException();

    public void UpdateNpcStatus() => throw new NotImplementedException();

    public void SetPoisonResist(QorBattleController2 bc, int job) => throw new NotImplementedException();

    /// <summary>Until all models of the battle can be shown.</summary>
    public IEnumerator WaitPlayerPrincessNpcFriendCharacter() => throw new NotImplementedException();

    public IEnumerator waitCharacter(string avaname) => throw new NotImplementedException();

    /// <summary>
    /// A bare null argument fits both overloads and does not compile without a cast.
    /// </summary>
    public IEnumerator waitCharacter(List<string> avatarNames) => throw new NotImplementedException();
}
