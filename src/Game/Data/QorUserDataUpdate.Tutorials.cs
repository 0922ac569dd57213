/*
 * Tracks finished tutorials as bits of one 64-bit number, and two effects as flags that are kept
 * in the save slot. The flags are checked before writing, so repeated calls cost no further save,
 * and deleting one resets both slot and memory.
 */
namespace Vantoria.Game.Data;

// Finished tutorials, marks of help pages, and effects shown once.
public partial class QorUserDataUpdate
{
    /// <summary>The server sends the whole set as a hexadecimal number.</summary>
    public void SetTutorialsListAll(string? list) => throw new NotImplementedException();

    public void SetTutorialsList(int index)
    {
        // Negative indexes are ignored. Index 3 sets the bit worth 8; only 0 to 63 have a bit of
        // their own.
        if (index >= 0)
            TutorialsList |= 1L << index;
    }

    public long GetTutorialsList() => TutorialsList;

    /// <summary>
    /// BuyTicket counts as finished whatever the bits say. With a set of 10, binary 1010, type 3
    /// gives true and type 2 false; other negative types give false.
    /// </summary>
    public bool GetTutorialsList(int type) => type == (int)TutorialsType2.BuyTicket || type >= 0 && (TutorialsList >> type & 1) != 0;

    /// <summary>Takes the help page's present mark as read.</summary>
    public void SetExclamationMarkID(int id) => throw new NotImplementedException();

    public bool CheckExclamationMark(int id) => throw new NotImplementedException();

    public bool CheckExclamationMarkALL() => throw new NotImplementedException();

    public void DeleteExclID() => throw new NotImplementedException();

    public bool AllViewedCharacterHelpPreView() => throw new NotImplementedException();

    public void DeleteCharaHelpNewFlags() => throw new NotImplementedException();

    public void SetTutorialsBonusEffect()
    {
        // Only 0 becomes 1, so any other value stays.
        if (TutorialsBonusEffect == 0)
            SaveInSlot(nameof(TutorialsBonusEffect), TutorialsBonusEffect = 1);
    }

    public int GetTutorialsBonusEffect() => TutorialsBonusEffect;

    public void DeleteTutorialsBonusEffect()
    {
        DeleteFromSlot(nameof(TutorialsBonusEffect));
        // The getter reads memory, so deleting the slot entry alone would leave the effect marked
        // until the next load.
        TutorialsBonusEffect = 0;
    }

    public void SetFirstPlayEffect()
    {
        // Unlike the bonus effect, any value other than 1 is overwritten.
        if (FirstPlayEffect != 1)
            SaveInSlot(nameof(FirstPlayEffect), FirstPlayEffect = 1);
    }

    /// <summary>Whether it is still to be shown.</summary>
    public bool GetFirstPlayEffect() => FirstPlayEffect != 1;

    public void DeleteFirstPlayEffect()
    {
        DeleteFromSlot(nameof(FirstPlayEffect));
        FirstPlayEffect = 0;
    }
}
