/*
 * Declares queries about titles, achievements, buffs and bonuses. The achievement check comes in
 * forms that differ in whether the caller supplies the table and whether it names the entry by id
 * or by index.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public string GetTitleName(int id) => throw new NotImplementedException();

    public bool CheckAchievementCharaType(int id, int type) => throw new NotImplementedException();

    public bool CheckAchievementCharaType(QorTableData? tdata, int id, int type) => throw new NotImplementedException();

    /// <summary>
    /// Takes a position where the overloads above take an id. Both are ints, so passing one for the
    /// other compiles without complaint.
    /// </summary>
    public bool CheckAchievementCharaTypeFromIndex(QorTableData? tdata, int index, int type) => throw new NotImplementedException();

    public int GetEnjoySlotAchienvementID() => throw new NotImplementedException();

    public List<int> BuffListComparerLarge(List<int> list) => throw new NotImplementedException();

    public List<int> BuffListComparerSmall(List<int> list) => throw new NotImplementedException();

    public bool IsBeginnerExpUpBuff() => throw new NotImplementedException();

    public int GetBeginnerExpUpRate() => throw new NotImplementedException();

    public int GetSSSHeroBonusValue(int planetId, int jobId) => throw new NotImplementedException();

    public int GetSSSHeroBonusRate(int planetId, int jobId) => throw new NotImplementedException();

    /// <summary>
    /// The second argument is a count of friends, unlike the two signatures above, where a job id
    /// stands in that place.
    /// </summary>
    public int GetSSSFriendBonusValue(int planetId, int friendCount) => throw new NotImplementedException();
}
