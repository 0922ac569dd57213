namespace Vantoria.Game.Battle.Units.Princess;

// The skills of the dresses. An order brings in a unit that is kicked in place of a member.
public partial class QorPrincessBattleController2
{
    /// <summary>Begins an order; returns the seconds that it plays, 0 without one.</summary>
    public float GoDressSummonSkill(PrincessType princessType)
    {
        if (GetPrincessDressSkillData(princessType)?.SummonSkillName is not { Length: > 0 } skill)
            return 0;
        (m_UsingPrincessOrder, m_PrincessOrderState) = (princessType, PrincessOrderStates.WaitForShot);
        return GoPrincessDirectSkill(skill);
    }

    /// <summary>Seconds that the skill plays; 0 when it could not be started.</summary>
    float GoPrincessDirectSkill(string? skillName) => GoDirectSkill(skillName, true, false)?.Get<QorSkill2>()?.endTime ?? 0;

    /// <summary>The dress shows itself before the kick; returns how long.</summary>
    float GoDressCutInSkill(PrincessType princessType) =>
        SkillPrincess(princessType)?.GoPrincessDirectSkill(GetPrincessDressSkillData(princessType)?.CutInSkillName) ?? 0;

    /// <param name="level">0 for the first effect of the dress.</param>
    public SceneObject? GoRare10DressCutInSkill(PrincessType princessType, int level) =>
        GetPrincessDressSkillData(princessType) is { } dress
            ? SkillPrincess(princessType)?.GoDirectSkill(level == 0 ? dress.EffectSkillName1 : dress.EffectSkillName2, true, false) : null;

    public QorPrincessDressSkillData? GetPrincessDressSkillData(PrincessType princessType) => princessType switch
    {
        PrincessType.Player => m_PlayerPrincessDressSkillData,
        PrincessType.Friend => m_FriendPrincessDressSkillData,
        _ => null,
    };

    public void SyncPrincessDressSkillData(QorPrincessDressSkillData? playerPrincessDressSkillData,
        QorPrincessDressSkillData? friendPrincessDressSkillData)
    {
        m_PlayerPrincessDressSkillData.Initialize(playerPrincessDressSkillData?.DressItemId ?? 0);
        m_FriendPrincessDressSkillData.Initialize(friendPrincessDressSkillData?.DressItemId ?? 0);
    }

    /// <summary>The princess whose order is running.</summary>
    public PrincessType UsingPrincessOrder() => m_UsingPrincessOrder;

    public void EndPrincessOrder() => (m_UsingPrincessOrder, m_PrincessOrderState) = (PrincessType.None, PrincessOrderStates.None);

    /// <summary>Item id of the dress that a princess wears.</summary>
    public int GetPrincessItemId(PrincessType princessType) => princessType switch
    {
        PrincessType.Player => QorUserStatusManager.Instance.Alive()?.GetPrincessItemId() ?? 0,
        PrincessType.Friend => QorDynamicStatusManager.Instance.Alive()?.BattleData?.GetFriendPrincessItemId() ?? 0,
        _ => 0,
    };

    void AddUseAssetBundleNames(List<string>? names)
    {
        foreach (var name in names ?? [])
        {
            if (!string.IsNullOrEmpty(name) && !useAssetBundleNames.Contains(name))
                useAssetBundleNames.Add(name);
        }
    }

    /// <summary>The figure that plays the skills of a dress; another one than the princess who kicks.</summary>
    static QorPrincessBattleController2? SkillPrincess(PrincessType princessType) =>
        QorBattleManager.Instance.Alive()?.PrincessOrders.FigureOf(princessType);
}
