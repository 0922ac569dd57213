namespace Vantoria.Game.Screens.Shop;

/// <summary>An offer of an exchange, for any currency.</summary>
/// <param name="Entry">Id of the offer.</param>
/// <param name="Prices">An amount of each of the exchange's currencies.</param>
/// <param name="Sort">Sort key; for points and honey its ten thousands are the shelf.</param>
public sealed record Prize(int Entry, int Item, int[] Prices, int Sort, string? Start, string? End)
{
    const int Endless = -1;

    /// <summary>Most pieces in one request, for unlimited offers.</summary>
    const int MostAtOnce = 9999;

    const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour, Week = 7 * Day, SoonForever = 100 * Day;

    const int OwnedText = 2095886, NotOwnedText = 2021015, LeftText = 2095887, DaysText = 2002083, HoursText = 2002084, MinutesText = 2002085;

    /// <summary>Remaining pieces for this player.</summary>
    public int Left { get; set; } = Endless;

    public int Category => User.GetItemCategory(Item);

    public bool IsSoldOut => Left == 0;

    /// <summary>Shelves are filled again each month, but not with what is there for one month only.</summary>
    public bool ComesAgain => string.IsNullOrEmpty(End);

    public bool IsMember => Category == (int)ItemCategory.CHARA;

    /// <summary>Of a companion, no more copies than these make him stronger.</summary>
    public bool IsOwnedEnough => IsMember && User.GetItemNumInfo(Item) >= Run.MostCopiesOfMember;

    /// <summary>It opens a trade that cannot be used without its tool.</summary>
    public bool LacksTool => Rules.PlayerTransmigrationCategoryCheck(Category) && !Rules.CheckHavePlayerEvolutionWeapon(Category);

    /// <summary>A tool for a companion who has not come yet.</summary>
    public bool IsForNobody => !Rules.KnowsTrade(Category)
        || Rules.MemberTransmigrationCategoryCheck(Category) && User.GetItemInfo(Rules.ChangeTransJobIDtoNormalJobID(Category)) == null;

    public bool IsNew => !IsSoldOut && !IsOwnedEnough && SecondsUntil(Start) is > -Week;

    /// <summary>An unreadable time has always begun and never ends.</summary>
    public bool IsOffered => SecondsUntil(Start) is not > 0 && SecondsUntil(End) is not < 1;

    /// <summary>Text with the number owned, the remaining pieces and the remaining time.</summary>
    public string Facts
    {
        get
        {
            var owned = Category == (int)ItemCategory.HAMMER ? User.GoldHammerNum : User.GetItemNumInfo(Item);
            List<string> facts = [];
            // Tickets are counted elsewhere.
            if (!Rules.TicketCategoryCheck(Category))
                facts.Add(owned > 0 ? Tables.GetText(OwnedText).Replace("%d", $"{owned:N0}") : Tables.GetText(NotOwnedText));
            if (Left != Endless)
                facts.Add(Tables.GetText(LeftText).Replace("%d", $"{Left}"));
            if (SecondsUntil(End) is { } left and >= 0 and < SoonForever)
            {
                // The last minute is one, too.
                var rest = (left + Minute - 1) / Minute * Minute;
                facts.Add(rest >= Day ? rest / Day + Tables.GetText(DaysText)
                    : rest >= Hour ? rest / Hour + Tables.GetText(HoursText)
                    : rest / Minute + Tables.GetText(MinutesText));
            }
            return string.Join(" · ", facts);
        }
    }

    /// <summary>Most pieces that the player can pay for.</summary>
    public int MostFor(ReadOnlySpan<long> owned)
    {
        var (most, isPaid) = ((long)(IsMember ? 1 : MostAtOnce), false);
        for (var i = 0; i < Prices.Length; i++)
            if (Prices[i] > 0)
                (most, isPaid) = (Math.Min(most, owned[i] / Prices[i]), true);
        return !isPaid ? 0 : Left == Endless ? (int)most : (int)Math.Min(most, Left);
    }

    public void Take(int count)
    {
        if (Left != Endless)
            Left = Math.Max(Left - count, 0);
    }

    static long? SecondsUntil(string? time) => Rules.GetFreeWordNotificationYMD(time, out var moment)
        ? QorGenericFunction.Seconds(moment) - QorGenericFunction.Seconds(Rules.GetOffsetNowClientTime())
        : null;
}
