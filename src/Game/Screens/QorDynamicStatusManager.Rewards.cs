namespace Vantoria.Game.Screens;

// Rewards and achievements just earned: what to announce, what to add to the inventory, which items get a "new" effect.
public partial class QorDynamicStatusManager
{
    internal List<QorRewardSalariesClass> ClearRewardList = [];
    internal List<int> ClearRewardIDList = [];
    internal List<QorAcievementSalariesClass> ClearAchievementList = [];
    internal List<int> ClearAchievementIDList = [];

    // Items to show as new, by reward and by achievement, and how often each item was put there in this run.
    internal Dictionary<int, List<QorNewGetEffectfromRewardClass>> NewGetEffectItemIDListFromRewardDialog = [];
    internal Dictionary<int, int> AlreadySetRewardNewGetEffectItemIDList = [];
    internal Dictionary<int, List<QorNewGetEffectfromAchievementClass>> NewGetEffectItemIDListFromAchievementDialog = [];
    internal Dictionary<int, int> AlreadySetNewGetEffectItemIDList = [];
    internal List<int> NewGetEffectAchievementIDRegistrationOrder = [];

    /// <summary>The achievement whose item starts the transmigration tutorial; -1 none.</summary>
    internal int DrawNPCTransmigrationAchievementID = -1;

    /// <summary>Categories of the job-change weapons that the player owns.</summary>
    internal List<int> HavePlayerTransWeapon = [];

    /// <summary>Achievements that are out of service count too.</summary>
    internal bool debugAchievement;

    public bool IsDebugAchievement
    {
        get => debugAchievement;
        set => debugAchievement = value;
    }

    public void SetBattleClearReward() => throw new NotImplementedException();

    public void SetBattleClearAcievement() => throw new NotImplementedException();

    /// <summary>Adds to what is still to be announced.</summary>
    public void SetMixedClearAcievement(JsonTable ht) => throw new NotImplementedException();

    public void SetItemData(JsonList? items) => throw new NotImplementedException();

    public void SetClearAchievementID(int id) => throw new NotImplementedException();

    public void SetNewGetEffectItemIDListFromAchievementDialog(int id) => throw new NotImplementedException();

    public QorNewGetEffectfromAchievementClass SetZazNewGetEffectfromAchievementClass(int item, bool duplicate, int achievementId, int getMemberNum) =>
        throw new NotImplementedException();

    public void CheckHavePlayerTransWeapon() => throw new NotImplementedException();
}
