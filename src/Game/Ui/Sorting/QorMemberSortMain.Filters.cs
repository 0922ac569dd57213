using System.Globalization;

namespace Vantoria.Game.Ui.Sorting;

// Applies the filters to members.
public static partial class QorMemberSortMain
{
    const int MaxAbillityNum = 6, ZokuseiMaxNum = 3;

    /// <summary>The attribute that passes every filter.</summary>
    const int AllAttributes = 4;

    /// <summary>Steps between the families of rows that hold the traits of members.</summary>
    const int Family = 10_000_000;

    const string Jobs = "mst_npc_equip_allow_item_categories", Filters = "member_filter_datas", Traits = "characteristic_list_datas",
        NewTraits = "characteristic_new_datas", PlusTraits = "characteristic_release_datas";

    static readonly NumberedColumns keyColumns = new("data_"), traitColumns = new("abi_"), plusColumns = new("plus_");

    /// <summary>The places in the list of attributes.</summary>
    public enum AttributeType
    {
        Goo = 0,
        Cyoki = 1,
        Par = 2,
        Hikari = 3,
        Yami = 4,
        MAX = 5,
    }

    /// <summary>The places in the list of kinds.</summary>
    public enum MemberFilterType
    {
        NormalJob = 0,
        DaughterMember = 1,
        Collaboration = 2,
        KakuseiJob = 3,
        Laps = 4,
        TreasureBox = 5,
        Boss = 6,
        EffectiveResurrection = 7,
        Floating = 8,
        MoreBullets = 9,
        WideRange = 10,
        Proportion = 11,
        ReflectionInvalid = 12,
        WeakPointTarget = 13,
        Avoidance = 14,
        Recovery = 15,
        Guard = 16,
        Resurrection = 17,
        Poison = 18,
        Paralysis = 19,
        Darkness = 20,
        RemunerationUP = 21,
        SpecialEffects = 22,
        Reflection = 23,

        // These three have no buttons: they follow Laps, TreasureBox and Boss.
        LapsCharacteristic = 24,
        TreasureBoxCharacteristic = 25,
        BossCharacteristic = 26,

        PuchiChara = 27,
        MAX = 28,
    }

    public static bool SetFilterState(QorNPCSortClass record) => CheckFilter(record);

    /// <summary>In the list of recommended equipment only the recommended member passes, also when he has outgrown himself.</summary>
    public static bool SetFilterStateForEquipRecommend(QorNPCSortClass record, int recommendId) =>
        Rules.ChangeTransJobIDtoNormalJobID(record.ID) == recommendId;

    public static bool CheckFilter(QorNPCSortClass record)
    {
        if (MemberFilterState.Count == 0 || !PassesAttribute(record))
            return false;
        if (isDefaultFilter)
            return true;
        for (var kind = 0; kind < (int)MemberFilterType.MAX && kind < MemberFilterState.Count; kind++)
        {
            if (MemberFilterState[kind] != 0 && IsOfKind(record, (MemberFilterType)kind))
                return true;
        }
        return false;
    }

    /// <summary>The row of a member's traits, which may come with its weapon.</summary>
    public static int CreateCharacteristicDataID(QorNPCSortClass record) =>
        Tables.SpecialSkills.Of(record.JobID)?.ItemWeaponId == record.Weapon ? CreateCharacteristicDataID(2, record.JobID)
        : Tables.ContainsId(Traits, record.Weapon) ? record.Weapon
        : CreateCharacteristicDataID(1, record.JobID);

    public static int CreateCharacteristicDataID(int type, int JobID) => JobID + type * Family;

    /// <summary>Whether a trait is among those of a row.</summary>
    static bool CheckNewCharacteristic(int id, int newId, string table)
    {
        for (var i = 1; i <= MaxAbillityNum; i++)
        {
            var trait = Tables.GetIntFromLabel(table, newId, traitColumns[i]);
            if (trait <= 0)
                return false;
            if (trait == id)
                return true;
        }
        return false;
    }

    static bool PassesAttribute(QorNPCSortClass record)
    {
        if (!MemberAttributeState.Contains(1))
            return false;
        var own = Tables.GetIntFromLabel(Jobs, record.JobID, "attribute");
        if (own == AllAttributes && !MemberAttributeState.Take(ZokuseiMaxNum).Contains(1))
            return false;

        var attribute = Rules.CanEquipElementWeapons(record.JobID, record.Weapon, out var element) ? element : own;
        if (attribute == AllAttributes)
            return true;
        // The light and dark attributes follow those of the old three.
        var place = attribute > QorGenericFunction.FirstNewAttribute
            ? attribute - QorGenericFunction.FirstNewAttribute - 1 + ZokuseiMaxNum : attribute - 1;
        return place >= 0 && place < MemberAttributeState.Count && MemberAttributeState[place] == 1;
    }

    static bool IsOfKind(QorNPCSortClass record, MemberFilterType kind) => kind is <= MemberFilterType.KakuseiJob or MemberFilterType.PuchiChara
        ? CheckedJobFilterSettings(record, kind)
        : CheckedCharacteristicFilterSettings(record, kind);

    static bool CheckedJobFilterSettings(QorNPCSortClass record, MemberFilterType kind)
    {
        var job = record.JobID;
        return kind switch
        {
            MemberFilterType.NormalJob => Rules.CheckOnlyNormalJob(job),
            MemberFilterType.DaughterMember => Rules.IsDaughter(job),
            MemberFilterType.Collaboration => !Rules.IsPuchiJobID(job) && Tables.IsCollaborationCharacterByNpcEquipItemCategories(job),
            MemberFilterType.KakuseiJob => Rules.IsAwakened(job),
            MemberFilterType.PuchiChara => Rules.IsPuchiJobID(job),
            _ => false,
        };
    }

    /// <summary>Filters by a list of jobs, or of traits of which the member needs one.</summary>
    static bool CheckedCharacteristicFilterSettings(QorNPCSortClass record, MemberFilterType kind)
    {
        const int keys = 50, listsJobs = 1;
        if (!Tables.ContainsId(Filters, (int)kind))
            return false;
        var ofJobs = Tables.GetIntFromLabel(Filters, (int)kind, "type") == listsJobs;
        // Some weapons take strengths from their owner, and bring others.
        if (ofJobs && CreateCharacteristicDataID(record) != CreateCharacteristicDataID(1, record.JobID)
            && Tables.GetIntFromLabel(Filters, (int)kind, "trait") is > 0 and var trait)
            return HasTrait(record, trait);
        for (var i = 1; i <= keys; i++)
        {
            var key = Tables.GetIntFromLabel(Filters, (int)kind, keyColumns[i]);
            if (key <= 0)
                return false;
            if (ofJobs ? key == record.JobID : HasTrait(record, key))
                return true;
        }
        return false;
    }

    static bool HasTrait(QorNPCSortClass record, int trait)
    {
        if (Run.CharaIDDictionaryFromCharacteristicID.TryGetValue(trait, out var rows) && rows.Contains(CreateCharacteristicDataID(record)))
            return true;

        var job = Rules.ChangeTransJobIDtoNormalJobID(record.JobID);
        var plus = User.GetPlus(job);
        // With all copies a member gets new traits.
        if (job == record.JobID && plus >= Run.MaxNPCDoubleCount && CheckNewCharacteristic(trait, NewTraitRow(job, record.Weapon, plus), NewTraits))
            return true;
        return Rules.IsPuchiJobID(job) && HasPlusTrait(job, trait, plus);
    }

    /// <summary>The row of a member with all its copies: one for the weapon, or one for the number of copies.</summary>
    static int NewTraitRow(int job, int weapon, int plus) =>
        int.TryParse($"{job}{weapon:D7}", CultureInfo.InvariantCulture, out var ofWeapon) && Tables.ContainsId(NewTraits, ofWeapon) ? ofWeapon
        : int.TryParse($"{job}00000{plus}", CultureInfo.InvariantCulture, out var ofCopies) ? ofCopies
        : 0;

    static bool HasPlusTrait(int job, int trait, int plus)
    {
        const int traits = 3, rowStep = 10_000;
        for (var i = 1; i <= traits; i++)
        {
            var opened = Tables.GetIntFromLabel(PlusTraits, job * rowStep, traitColumns[i]);
            if (opened < 1)
                return false;
            if (opened == trait)
                return Tables.GetIntFromLabel(PlusTraits, job * rowStep, plusColumns[i]) < plus;
        }
        return false;
    }
}
