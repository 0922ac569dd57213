/*
 * Passes questions about skills, status offsets, costumes and face textures on to the present set,
 * the body or a manager, and answers with null, zero or an empty list where the one asked is
 * missing.
 */
namespace Vantoria.Game.Figures;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorAvatar
{
    public void LoadAvatar(string? bodyAssetName) => LoadAvatar(bodyAssetName, null);

    public string? GetTapCriticalSkillAssetName(int index) => nowEquip.Alive()?.GetTapCriticalSkillAssetName(index);

    public string? GetCriticalNormalSkillAssetName(int index) => nowEquip.Alive()?.GetCriticalNormalSkillAssetName(index);

    public string? GetCriticalNormalSkillAssetNameforPreView(int index) => nowEquip.Alive()?.GetCriticalNormalSkillAssetNameforPreView(index);

    public string? GetExskillAssetName(int index, int exIndex) => nowEquip.Alive()?.GetExSkillName(index, exIndex);

    /// <summary>Empty places leave the picture that is there.</summary>
    public void ChangeFacialTextures(Texture?[] newTextures)
    {
        // No search here: as long as myFace is null the call does nothing, whereas
        // GetFacialTextures looks the face up itself.
        if (myFace == null)
            return;
        // The shorter array sets the end: 3 textures for 5 places leave places 3 and 4 as they
        // are.
        for (var i = 0; i < newTextures.Length && i < myFace.faceTextures.Length; i++)
        {
            if (newTextures[i] != null)
                myFace.faceTextures[i] = newTextures[i];
        }
    }

    public Texture?[]? GetFacialTextures() => GetFaceSkinEquip()?.faceTextures;

    public Vector3 GetStatusViewOffset() => GetBattleController() is { } unit
        ? QorDynamicStatusManager.Instance.GetAvatarStatusViewData(unit.charaJob)?.statusViewOffsetPos ?? Vector3.Zero : Vector3.Zero;

    public List<string> GetCostumeList() =>
        GetAvatarBody() is QorAvatarBodyEx body ? [.. body.costumeInfos.Select(costume => costume.costumeName)] : [];

    public Transform myTransform => Transform;

    /// <summary>
    /// Sets only the field; unlike SetAvatarName, it leaves the object's own name alone.
    /// </summary>
    public void SetAutoAvatarName() => avatarName = QorAvatarManager.Instance.CreateAutoAvatarName();
}
