using System.Globalization;

namespace Vantoria.Game.Data.Player.Updates;

// Finished tutorials, marks of help pages, and effects shown once.
public partial class QorUserDataUpdate
{
    // Parts of a character's help that the player has read: the page, the skill, and the skill of the character's own weapon.
    internal const string HelpPage = "CharacterHelp", HelpSkill = "CaH_P", HelpWeaponSkill = "CaH_PG";

    /// <summary>The server sends the whole set as a hexadecimal number. Anything else changes nothing: no tutorial starts over.</summary>
    public void SetTutorialsListAll(string? list)
    {
        if (list == null)
            TutorialsList = 0;
        else if (long.TryParse(list, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var finished))
            TutorialsList = finished;
    }

    public void SetTutorialsList(TutorialsType2 tutorial) => SetTutorialsList((int)tutorial);

    public void SetTutorialsList(int index)
    {
        if (index >= 0)
            TutorialsList |= 1L << index;
    }

    public long GetTutorialsList() => TutorialsList;

    public bool GetTutorialsList(TutorialsType2 tutorial) => GetTutorialsList((int)tutorial);

    public bool GetTutorialsList(int type) => type == (int)TutorialsType2.BuyTicket || type >= 0 && (TutorialsList >> type & 1) != 0;

    /// <summary>
    /// The first battles and the first ring are behind the player, and nothing leads him any more. Servers tell the end of the first lessons from the
    /// start, because battles before it would not be kept when the game ends.
    /// </summary>
    public bool KnowsTheWay => GetTutorialsList(TutorialsType2.FinishTutorial) && GetTutorialsList(TutorialsType2.SlotRun);

    /// <summary>Takes the help page's present mark as read.</summary>
    public void SetExclamationMarkID(int id)
    {
        if (HelpTable() is { } helps)
            SaveInSlot(HelpKey(id), helps.GetIntFromId(id, "exclamation_num"));
    }

    /// <summary>Whether the help page has a mark that the player has not read.</summary>
    public bool CheckExclamationMark(int id)
    {
        if (HelpTable() is not { } helps)
            return false;
        var mark = helps.GetIntFromId(id, "exclamation_num");
        // A page without a mark starts from 0 again, so that its next first mark shows.
        if (mark == 0)
            SetExclamationMarkID(id);
        return IsUnread(id, mark);
    }

    /// <summary>True when a help page has an exclamation mark.</summary>
    public bool CheckExclamationMarkALL()
    {
        if (HelpTable() is not { } helps)
            return false;
        for (var row = 0; row < helps.GetDataCount(); row++)
            if (IsUnread(helps.GetIntFromIndex(row, "id"), helps.GetIntFromIndex(row, "exclamation_num")))
                return true;
        return false;
    }

    public void DeleteExclID()
    {
        foreach (var id in Ids("helpdata"))
            DeleteFromSlot(HelpKey(id));
        Preferences.Save();
    }

    /// <summary>Whether the player has opened each character's help page and watched each skill on it.</summary>
    public bool AllViewedCharacterHelpPreView()
    {
        if (QorDynamicStatusManager.Instance.CharacterMovieList is not { Count: > 0 } characters)
        {
            QorLogManager.Instance?.LogError("ItemDataError");
            return true;
        }

        foreach (var character in characters.Tables())
        {
            var job = character.Int("id");
            if (character.Int("enable_flg", 1) == 0)
                continue;
            if (!HasSeenHelp(HelpPage, job) || (Rules.IsTrade(job) || Rules.IsEvolvedJob(job)) && !HasSeenHelp(HelpSkill, job))
                return false;
        }

        if (Tables.GetTableData("mst_special_skill_datas") is not { } skills)
            return true;
        for (var row = 0; row < skills.GetDataCount(); row++)
        {
            var job = skills.GetIntFromIndex(row, "job_id");
            if (Rules.IsEvolvedJob(job) && !HasSeenHelp(HelpWeaponSkill, job)
                && Rules.getCalendarCollectOpenItem(skills.GetIntFromIndex(row, "item_weapon_id")))
                return false;
        }
        return true;
    }

    public void DeleteCharaHelpNewFlags()
    {
        foreach (var job in Ids("character_ratio"))
        {
            Preferences.Delete(CharacterHelpKey(HelpPage, job));
            Preferences.Delete(CharacterHelpKey(HelpSkill, job));
            Preferences.Delete(CharacterHelpKey(HelpWeaponSkill, job));
        }
    }

    public void DeleteTutorialsBonusEffect()
    {
        DeleteFromSlot(nameof(TutorialsBonusEffect));
        TutorialsBonusEffect = 0;
    }

    public void SetFirstPlayEffect()
    {
        if (FirstPlayEffect != 1)
            SaveInSlot(nameof(FirstPlayEffect), FirstPlayEffect = 1);
    }

    public void DeleteFirstPlayEffect()
    {
        DeleteFromSlot(nameof(FirstPlayEffect));
        FirstPlayEffect = 0;
    }

    static string HelpKey(int id) => $"excl{id}_";

    bool IsUnread(int id, int mark) => mark != 0 && mark > Preferences.GetInt(SlotKey(HelpKey(id)));

    string CharacterHelpKey(string name, int job) => $"{SelectSlot}{name}{job}";

    internal bool HasSeenHelp(string name, int job) => Preferences.GetInt(CharacterHelpKey(name, job)) != 0;

    internal void SetHelpSeen(string name, int job) => Preferences.SetInt(CharacterHelpKey(name, job), 1);

    static QorTableData? HelpTable()
    {
        var helps = Tables.GetTableData("helpdata");
        if (helps == null)
            QorLogManager.Instance?.Log("攻略情報テーブルが参照できません");
        return helps;
    }

    private protected static IEnumerable<int> Ids(string table)
    {
        if (Tables.GetTableData(table) is not { } rows)
            yield break;
        for (var row = 0; row < rows.GetDataCount(); row++)
            yield return rows.GetIntFromIndex(row, "id");
    }

    private protected void LoadEffects()
    {
        FirstPlayEffect = LoadFromSlot(nameof(FirstPlayEffect));
        TutorialsBonusEffect = LoadFromSlot(nameof(TutorialsBonusEffect));
    }
}
