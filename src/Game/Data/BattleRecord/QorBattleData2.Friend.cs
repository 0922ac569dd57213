namespace Vantoria.Game.Data.BattleRecord;

// The friend's character, 0 for everything when there is none.
public partial class QorBattleData2
{
    public int GetFriendLevel() => friendInfo?.charaLevel ?? 0;

    public int GetFriendJobId() => friendInfo?.charaJob ?? 0;

    public int GetFriendSkillLevel() => friendInfo?.skillLevel ?? 0;

    public int GetFriendWeaponItemId() => friendInfo?.weaponItemId ?? 0;

    public int GetFriendMyAcceItemId() => friendInfo?.acceItemId ?? 0;

    public int GetFriendMyAcceItemLv() => friendInfo?.acceItemLv ?? 0;

    public int GetFriendPrincessItemId() => friendInfo?.princessItemId ?? 0;

    public int GetFriendPrincessItemLv() => friendInfo?.princessItemLv ?? 0;

    /// <summary>Members of that job in the party, the friend included.</summary>
    public int CheckJobInBattleParty(int jobid) =>
        QorUserStatusManager.Instance.CheckJobInParty(jobid) + (GetFriendJobId() == jobid ? 1 : 0);
}
