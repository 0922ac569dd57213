/*
 * Collects the bonuses of the party's members in m_DeckEffectDatas and keeps a plus number for
 * each of its jobs. UpdateDeckEffectDatas rebuilds the list from nothing: the hero, the Red Riding
 * Hood effect, the party as the stage adjusts it, then the helper. SetNpcPlusNum fills
 * characterPlusNum, which GetNpcPlusNum only reads, so it has to run first.
 */
namespace Vantoria.Game.Battle.Manager;

// Bonuses that members of the party, and copies of them, give to all.
public partial class QorBattleManager
{
    const int RedRidingHood = 950, DaughtersAndPetits = 800002028, MaxPlusNum = 11;

    void UpdateDeckEffectDatas()
    {
        m_DeckEffectDatas.Clear();
        if (User?.CharaInfo is not { } hero || Tables == null || Run == null)
            return;
        Add(hero.charaJob, hero.charaName, isPlayer: true, isFriend: false);
        AddDouwaRedRidingHoodDeckEffectData();
        foreach (var job in AdjustFixedDeckStageNpcJobIds(hero.partyNpcIds) ?? [])
            Add(job, "", isPlayer: false, isFriend: false);
        if (BattleRecord?.friendInfo is { } helper)
            Add(helper.charaJob, helper.charaName, isPlayer: false, isFriend: true);

        // The count is taken before the new entries go in: when the hero has brought two, the next
        // call gets 2.
        void Add(int job, string? name, bool isPlayer, bool isFriend) =>
            m_DeckEffectDatas.AddRange(Tables.GetDeckEffectData(m_DeckEffectDatas.Count, job, name ?? "", isPlayer, isFriend));
    }

    /// <summary>Adds the Red Riding Hood effect, which strengthens only a party of daughters and little ones.</summary>
    void AddDouwaRedRidingHoodDeckEffectData()
    {
        QorDouwaRedRidingHoodPlayerBattleController? hood = null;
        var isHelperToo = false;
        foreach (var unit in playerUnits)
        {
            if (unit.Alive() is not { } member)
                continue;
            if (member.IsNpc())
            {
                // One living party member outside the list ends the method without an effect, even
                // if the hood was found before.
                if (!CheckDaughterOrPetitCharacter(member.charaJob))
                    return;
            }
            else if (member.charaJob == RedRidingHood)
            {
                if (member.IsFriend())
                    isHelperToo = true;
                else if (member is QorDouwaRedRidingHoodPlayerBattleController own)
                    hood = own;
            }
        }
        if (hood.Alive() is { } found)
            m_DeckEffectDatas.AddRange(found.GetDeckEffectData(m_DeckEffectDatas.Count, isHelperToo));
    }

    bool CheckDaughterOrPetitCharacter(int jobId) => HasStartupId(DaughtersAndPetits, jobId);

    internal void SetNpcPlusNum() => SetNpcPlusNum(User.CharaInfo?.partyNpcIds ?? []);

    void SetNpcPlusNum(int[] jobs)
    {
        characterPlusNum.Clear();
        foreach (var job in jobs)
        {
            // Higher values are cut, so 14 counts as 11. Empty places are left out, and
            // GetNpcPlusNum gives 0 for jobs that are not here.
            if (job > 0)
                characterPlusNum[job] = Math.Min(User.GetPlus(job), MaxPlusNum);
        }
    }

    public int GetNpcPlusNum(int jobId) => characterPlusNum.GetValueOrDefault(jobId);

    static bool HasStartupId(int list, int id) => Tables?.GetIntArrayFromTextStartupData(list, '$')?.Contains(id) == true;
}
