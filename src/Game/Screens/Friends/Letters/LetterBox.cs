using static Vantoria.Game.Screens.Friends.Letters.QorInfoList;

namespace Vantoria.Game.Screens.Friends.Letters;

/// <summary>All letters that have come, the newest first; which of them the player still sees, and which are new to him.</summary>
internal sealed class LetterBox
{
    public const int Tabs = 5;

    /// <summary>Tab by kind of letter.</summary>
    static readonly SORT_TYPE[] tabs =
        [SORT_TYPE.FRIEND, SORT_TYPE.GIFT, SORT_TYPE.GIFT, SORT_TYPE.MESSAGE, SORT_TYPE.MESSAGE, SORT_TYPE.MESSAGE, SORT_TYPE.ACHIEVEMENT];

    readonly List<PostedLetter> letters = [.. (Run.InfoList ?? []).Tables().Select(news => new PostedLetter(news))
        .OrderByDescending(letter => letter.Seconds).ThenByDescending(letter => letter.Id)];

    /// <summary>New letters by tab; the first tab has all of them.</summary>
    public int[] CountNew()
    {
        var counts = new int[Tabs];
        foreach (var letter in letters.Where(letter => IsThere(letter) && IsNew(letter)))
        {
            counts[(int)SORT_TYPE.NEW]++;
            counts[(int)TabOf(letter)]++;
        }
        return counts;
    }

    public List<PostedLetter> On(SORT_TYPE tab) =>
        letters.FindAll(letter => IsThere(letter) && (tab == SORT_TYPE.NEW ? IsNew(letter) : TabOf(letter) == tab));

    /// <summary>Letters that brought something, whatever they are about.</summary>
    public List<PostedLetter> WithGifts() => letters.FindAll(letter => IsThere(letter) && letter.Gift > 0);

    public static bool IsNew(PostedLetter letter) => !User.GetReadInfoID(letter.Id);

    /// <summary>Stores the newest letter, so that the next login requests only later ones.</summary>
    /// <returns>True when a gift has come since the last time.</returns>
    public bool NoteNewest()
    {
        var last = User.GetLastNewsID();
        if (letters.Count > 0 && letters.Max(letter => letter.Id) is var newest && newest > last)
            User.SetLastNewsID(newest);
        return WithGifts().Exists(letter => letter.Id > last);
    }

    static SORT_TYPE TabOf(PostedLetter letter) => tabs[Math.Clamp((int)letter.Type, 0, tabs.Length - 1)];

    static bool IsThere(PostedLetter letter) => !letter.IsFromNobody && !User.GetDeleateInfoID(letter.Id)
        // The server has forgotten older requests.
        && (letter.Type != INFO_TYPE.FRIEND || User.OldNewsID != -1 && letter.Id >= User.OldNewsID);
}
