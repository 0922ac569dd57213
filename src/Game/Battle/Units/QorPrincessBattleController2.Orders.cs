namespace Vantoria.Game.Battle.Units;

// The skills of the dresses. An order brings in a unit that is kicked in place of a member.
public partial class QorPrincessBattleController2
{
    /// <summary>Begins an order; returns the seconds that it plays, 0 without one.</summary>
    public float GoDressSummonSkill(PrincessType princessType) => throw new NotImplementedException();

    /// <summary>Seconds that the skill plays; 0 when it could not be started.</summary>
    public float GoPrincessDirectSkill(string? skillName) => throw new NotImplementedException();

    public float GoDressCutInSkill(PrincessType princessType) => throw new NotImplementedException();

    /// <param name="level">0 for the first effect of the dress.</param>
    public SceneObject? GoRare10DressCutInSkill(PrincessType princessType, int level) => throw new NotImplementedException();

    public QorPrincessDressSkillData? GetPrincessDressSkillData(PrincessType princessType) => princessType switch
    {
        PrincessType.Player => m_PlayerPrincessDressSkillData,
        PrincessType.Friend => m_FriendPrincessDressSkillData,
        _ => null,
    };

    public void SyncPrincessDressSkillData(QorPrincessDressSkillData? playerPrincessDressSkillData, QorPrincessDressSkillData? friendPrincessDressSkillData)
    {
        m_PlayerPrincessDressSkillData.Initialize(playerPrincessDressSkillData?.DressItemId ?? 0);
        m_FriendPrincessDressSkillData.Initialize(friendPrincessDressSkillData?.DressItemId ?? 0);
    }

    /// <summary>Whose order runs.</summary>
    public PrincessType UsingPrincessOrder() => m_UsingPrincessOrder;

    public void EndPrincessOrder() => (m_UsingPrincessOrder, m_PrincessOrderState) = (PrincessType.None, PrincessOrderStates.None);

    /// <summary>Her dress.</summary>
    public int GetPrincessItemId(PrincessType princessType) => throw new NotImplementedException();

    public void AddUseAssetBundleNames(List<string>? names) => throw new NotImplementedException();
}
