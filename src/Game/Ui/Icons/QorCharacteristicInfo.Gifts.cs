/*
 * Works out the traits that a member would have with one more copy, without creating icons. A row
 * of changes takes the usual row's place, and the traits that copies open come last. The row
 * lookups read JobID and WeaponID, so these are set first; AbilityIDList is refilled on the way.
 */
namespace Vantoria.Game.Ui.Icons;

// Changes of a member's traits through another copy.
public partial class QorCharacteristicInfo
{
    /// <summary>Lists a member's traits after another copy, and which of them are new or changed.</summary>
    internal List<(int Trait, bool IsNew)> TraitsAfterGift(int job, int weapon)
    {
        (JobID, WeaponID) = (job, weapon);
        Clear();
        var item = Rules.ChangeTransJobIDtoNormalJobID(job);
        var plus = PlusOf(job, isRanking: false);
        var after = plus + 1;
        // True when this copy brings the count to MaxNPCDoubleCount; the row is then keyed by the
        // new count.
        var hasAll = plus >= Run.MaxNPCDoubleCount - 1;
        var (table, row) = !hasAll ? (Listed, CreateCharacteristicDataID(isPlayer: false))
            : (New, int.TryParse($"{job}00000{after}", out var usual) ? usual : 0);

        var isChanged = new bool[MaxAbilityNum];
        if (IsChangeCharacteristic(item, after) is > 0 and var changed)
        {
            // A row of changes stays in force until a higher one comes: with rows at 2 and 4,
            // going from 2 to 3 finds the same row and marks nothing.
            var before = IsChangeCharacteristic(item, plus);
            var (oldTable, oldRow) = before > 0 ? (Changed, before) : (Listed, CreateCharacteristicDataID(isPlayer: false));
            for (var i = 0; before < changed && i < MaxAbilityNum; i++)
                isChanged[i] = Tables.GetIntFromLabel(Changed, changed, "abi_" + (i + 1)) != Tables.GetIntFromLabel(oldTable,
                    oldRow, "abi_" + (i + 1));
            (table, row) = (Changed, changed);
        }
        Read(table, row, MaxAbilityNum);

        if (item == LateBloomer && AbilityIDList.Count > 0)
        {
            // Below 5 further copies the last trait is left out; the copy that makes it 5 marks it
            // as new.
            if (after < LateBloom)
                AbilityIDList.RemoveAt(AbilityIDList.Count - 1);
            else
                isChanged[AbilityIDList.Count - 1] |= after == LateBloom;
        }
        List<(int, bool)> traits = [.. AbilityIDList.Select((trait, i) => (trait, isChanged[i] || hasAll && i == 0))];
        traits.AddRange(TraitsByGifts(item).Where(gift => gift.Opens <= after).Select(gift => (gift.Trait, gift.Opens == after)));
        return traits;
    }

    /// <summary>Traits that little ones have besides the usual ones, and the further copies that open them.</summary>
    IEnumerable<(int Trait, int Opens)> TraitsByGifts(int item)
    {
        if (!Rules.IsPuchiJobID(item))
            yield break;
        // The first missing trait ends the list.
        for (var i = 1; i <= MaxPlusAbilityNum && Tables.GetIntFromLabel(Released, item * PerMember, "abi_" + i) is >= 1 and var trait; i++)
            yield return (trait, Tables.GetIntFromLabel(Released, item * PerMember, "plus_" + i));
    }
}
