/*
 * Reads and changes the player's own character, the party decks, the title and the skill levels,
 * all in memory. The accessors for single values go through Character, which creates an empty
 * record when there is none, so they work before start data arrives. The Set methods for weapon
 * and accessory change only the record, while their Change counterparts go on to
 * SetPlayerDeckCharacterStatus. Skill levels lie in four lists, and GetSkillLevel picks the list
 * and the place in it from the job.
 */
namespace Vantoria.Game.Data.Player.Updates;

// The player's own character, its equipment, title and skills, and the party decks.
public partial class QorUserDataUpdate
{
    /// <summary>Absent only between a return to the login screen and the next slot's start data.</summary>
    QorCharacterInfo Character => CharaInfo ??= new();

    public void SaveLevel(int level) => Character.charaLevel = level;

    public int GetLevel() => Character.charaLevel;

    public void SaveExp(int exp) => Character.charaExp = exp;

    public int GetExp() => Character.charaExp;

    public void SaveAtk(int atk) => Character.charaAtk = atk;

    public int GetAtk() => Character.charaAtk;

    public void SaveHp(int hp) => Character.charaHp = hp;

    public int GetHp() => Character.charaHp;

    public void SetJobID(int id) => Character.charaJob = id;

    public int GetJobID() => Character.charaJob;

    public void SetPlayerCharacterInfo(QorCharacterInfo info) => CharaInfo = info;

    /// <summary>
    /// Returns the record as it is, so the result can be null, whereas GetLevel and its like would
    /// create one first.
    /// </summary>
    public QorCharacterInfo? GetPlayerCharacterInfo() => CharaInfo;

    public void SetDeckInfo(QorDeckInfo[] decks) => DeckInfo = decks;

    public QorDeckInfo[]? GetDeckInfo() => DeckInfo;

    /// <summary>
    /// Needs the whole array to be set first, and an index within it; the array is not created or
    /// enlarged here.
    /// </summary>
    public void SetDeckInfo(QorDeckInfo deck, int index) => DeckInfo![index] = deck;

    public QorDeckInfo GetDeckInfo(int index) => DeckInfo![index];

    /// <summary>A deck without equipment starts with that of the player.</summary>
    internal void DressAnew(QorDeckInfo deck)
    {
        (deck.WeaponID, deck.AccesID, deck.DressID) = (GetWeaponItemId(), GetAcceItemId(), GetPrincessItemId());
        // The deck's array sets the count, so the character's array must be at least as long.
        for (var i = 0; i < deck.PrincessAccesID.Length; i++)
            deck.PrincessAccesID[i] = GetPrincessAcceItemId(i);
    }

    /// <summary>The job follows the weapon.</summary>
    public void SetWeaponItemId(int _id)
    {
        Character.weaponItemId = _id;
        // Overwrites whatever SetJobID has set before, so a job that should differ must be set
        // after the weapon.
        Character.charaJob = GetJobFromWeaponID(_id);
    }

    public int GetWeaponItemId() => Character.weaponItemId;

    public void ChangeWeaponItemId(int _id)
    {
        SetWeaponItemId(_id);
        // Comes after the weapon and job are set, as the record handed over must already hold
        // both.
        SetPlayerDeckCharacterStatus(Character);
    }

    public void SetAcceItemId(int _id) => Character.acceItemId = _id;

    public int GetAcceItemId() => Character.acceItemId;

    public void ChangeAcceItemId(int _id)
    {
        SetAcceItemId(_id);
        SetPlayerDeckCharacterStatus(Character);
    }

    /// <summary>The dress.</summary>
    public void SetPrincessItemId(int _id) => Character.princessItemId = _id;

    public int GetPrincessItemId() => Character.princessItemId;

    public void SetPrincessAcceItemId(int index, int _id) => Character.princessAcceItemId[index] = _id;

    public int GetPrincessAcceItemId(int index) => Character.princessAcceItemId[index];

    public int GetSupporterItemId() => Character.supporterItemId;

    public void SetTitleNameID(int id) => TitleNameID = id;

    public int GetTitleNameID() => TitleNameID;

    public string GetTitleName() => Rules.GetTitleName(TitleNameID);

    public void SetSkillLevel(List<int> _list) => SkillLevel = _list;

    public List<int> GetSkillLevel() => SkillLevel;

    public void SetTSkillLevel(List<int> _list) => TSkillLevel = _list;

    public void SetHSkillLevel(List<int> _list) => HSkillLevel = _list;

    public void SetDouwaSkillLevel(List<int> _list) => DouwaSkillLevel = _list;

    /// <summary>The skill level of the job <paramref name="_index"/> + 1.</summary>
    public int GetSkillLevel(int _index)
    {
        var job = _index + 1;
        // This range and the next are counted from their base by job, not by _index: for job
        // DOUWA_JOB_ID_BASE + 2, _index is the base + 1 and the level is DouwaSkillLevel[2].
        if (Rules.IsDouwaJobID(job))
            return LevelAt(DouwaSkillLevel, job - QorDataTableManager.DOUWA_JOB_ID_BASE);
        if (Rules.IsSSSHeroJobID(job))
            return LevelAt(HSkillLevel, job - QorDataTableManager.SSS_HERO_JOB_ID_BASE);
        // Tested only after the two special ranges, so their jobs never reach this comparison.
        if (_index > QorDynamicStatusManager.Instance.MaxOriginalNPCID)
            return LevelAt(TSkillLevel, Rules.ChangeTransJobIDtoNormalJobID(_index));
        return LevelAt(SkillLevel, _index);
    }

    /// <summary>
    /// A place outside the list, as in a list not yet filled, counts as level 1, not 0.
    /// </summary>
    static int LevelAt(List<int> levels, int index) => index >= 0 && index < levels.Count ? levels[index] : 1;
}
