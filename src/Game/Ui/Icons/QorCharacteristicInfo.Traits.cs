namespace Vantoria.Game.Ui.Icons;

// Finds the traits of a member.
public partial class QorCharacteristicInfo
{
    const string Listed = "characteristic_list_datas", New = "characteristic_new_datas", Changed = "characteristic_change_datas",
        Released = "characteristic_release_datas";

    /// <summary>Rows of one member lie this far apart where each copy has a row of its own.</summary>
    const int PerMember = 10_000, PerWeapon = 100;

    /// <summary>Further copies that everybody is counted with in a ranking.</summary>
    const int RankedPlus = 10;

    /// <summary>Job whose last trait needs more copies than usual, and how many.</summary>
    const int LateBloomer = 316, LateBloom = 5;

    /// <summary>The row with the member's traits.</summary>
    public int CreateCharacteristicDataID(bool isPlayer) => RowOf(isPlayer).Row;

    /// <summary>The weapon gives its owner other traits, as those of light and dark do.</summary>
    bool HasWeaponTraits => Tables.ContainsId(Listed, WeaponID);

    (string Table, int Row) RowOf(bool isPlayer)
    {
        if (HasWeaponTraits)
            return (Listed, WeaponID);
        var plus = PlusOf(JobID, isRanking: false);
        if (HasNewTraits(isPlayer, plus))
            foreach (var key in (string[])[$"{JobID}{WeaponID:D7}", $"{WeaponID}", $"{JobID}00000{plus}"])
                if (int.TryParse(key, out var row) && Tables.ContainsId(New, row))
                    return (New, row);

        if (Tables.SpecialSkills.IsMadeFor(JobID, WeaponID))
            return (Listed, CreateCharacteristicDataID(EQUIP_TYPE.SPECIAL_EQUIP));
        if (Rules.HasOrder(JobID))
            return (Listed, Tables.GetIntFromLabel("princess_skill_datas", JobID, "characteristic_id"));
        return (Listed, CreateCharacteristicDataID(EQUIP_TYPE.DEFAULT));
    }

    public int CreateCharacteristicDataID(EQUIP_TYPE type) => JobID + (int)type * IDCoefficient;

    /// <summary>The row that takes the usual one's place with so many further copies; 0 when none does. Weapons with other traits have their own.</summary>
    int IsChangeCharacteristic(int id, int plus)
    {
        var ofWeapon = Last(WeaponID * PerWeapon);
        if (ofWeapon > 0 || HasWeaponTraits)
            return ofWeapon;
        // Whoever has outgrown himself has the copies of his former self, but strengths of his own.
        return Last(JobID * PerMember) is > 0 and var own ? own : Last(id * PerMember);

        int Last(int first)
        {
            var changed = 0;
            for (var i = 0; i <= plus; i++)
                changed = Math.Max(changed, Tables.GetIntFromLabel(Changed, first + i, "id"));
            return changed;
        }
    }

    /// <summary>Copies of the member beyond the first.</summary>
    static int PlusOf(int job, bool isRanking) => isRanking ? RankedPlus
        : Rules.PlusOf(job);

    bool HasNewTraits(bool isPlayer, int plus) =>
        !isPlayer && Rules.ChangeTransJobIDtoNormalJobID(JobID) == JobID && plus >= Run.MaxNPCDoubleCount;

    /// <param name="did">The row of a member.</param>
    internal void CreateCharacteristicIcon(int did, bool state, bool isPlayer, bool isFriend, bool isRanking)
    {
        Clear();
        var item = Rules.ChangeTransJobIDtoNormalJobID(JobID);
        var plus = PlusOf(JobID, isRanking);
        var table = HasNewTraits(isPlayer, plus) && !HasWeaponTraits && Tables.ContainsId(New, did) ? New : Listed;
        if (!isFriend && !isPlayer && IsChangeCharacteristic(item, plus) is >= 1 and var changed)
            (table, did) = (Changed, changed);
        Read(table, did, MaxAbilityNum);
        if (item == LateBloomer && !isRanking && AbilityIDList.Count > 0 && (isFriend || plus < LateBloom))
            AbilityIDList.RemoveAt(AbilityIDList.Count - 1);

        var shown = Math.Min(AbilityIDList.Count, Places);
        for (var i = 0; i < shown; i++)
            AddIcon(i, state)?.SetCharacteristicIcon(AbilityIDList[i], ListType);
        var further = AbilityIDList.Count - shown + (isPlayer || isFriend ? 0 : TraitsByGifts(item).Count(trait => trait.Opens <= plus));
        Further.Alive()?.Text = further > 0 ? $"+{further}" : "";
    }

    void CreateCharacteristicIconPlus(bool state, bool isRanking, bool isDisablePlusVew)
    {
        Clear();
        PlusList.Clear();
        Read(Released, JobID * PerMember, MaxPlusAbilityNum);
        var plusNow = PlusOf(JobID, isRanking);
        for (var i = 0; i < AbilityIDList.Count; i++)
        {
            var plus = Tables.GetIntFromLabel(Released, JobID * PerMember, "plus_" + (i + 1));
            PlusList.Add(plus);
            if (!isDisablePlusVew || plusNow >= plus)
                AddIcon(i, state)?.SetCharacteristicPlusIcon(AbilityIDList[i], ListType, plusNow, plus);
        }
    }

    void Clear()
    {
        AbilityIDList.Clear();
        CharacteristicIconList.Clear();
        QorCharacteristicIconScriptList.Clear();
    }

    void Read(string table, int row, int most)
    {
        for (var i = 1; i <= most && Tables.GetIntFromLabel(table, row, "abi_" + i) is >= 1 and var trait; i++)
            AbilityIDList.Add(trait);
    }

    QorCharacteristicIcon? AddIcon(int index, bool state)
    {
        if (QorCharacteristicIconPoolManager.Instance.CreateCharacteristicIcon() is not { } icon)
            return null;
        CharacteristicIconList.Add(icon);
        icon.Transform.SetParent(Transform, keepWorld: false);
        icon.Transform.LocalScale = Vector3.One;
        icon.Transform.LocalPosition = CreatePosition(First + index);
        var shown = icon.Get<QorCharacteristicIcon>()!;
        shown.SetboxColiderState(state);
        QorCharacteristicIconScriptList.Add(shown);
        return shown;
    }
}
