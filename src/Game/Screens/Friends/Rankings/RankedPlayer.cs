namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>One entry of a ranking with all texts of its row, cached because rows are reused while the list scrolls.</summary>
internal sealed class RankedPlayer
{
    const int RankText = 2003011, NotRankedText = 2003012;

    const string Nameless = "HERO";

    /// <summary>The last numbered rank. Up to it ranks follow from the scores, beyond it they are the server's.</summary>
    const int LastNumber = 100;

    /// <summary>Defaults for values that the server doesn't tell of a player.</summary>
    const int UsualLevel = 500, UsualJob = 1, UsualWeapon = 10001, UsualDress = 980001;

    RankedPlayer(JsonTable row, int rank, long score, bool hasGrade)
    {
        (Rank, Code) = (rank, row.Int("friend_cd", missing: -1));
        IsOwn = Code == User.GetFriendCode();
        Name = Code < 0 ? Nameless : row.Text("user_name") ?? "";
        Color = PlayerColors.Of(Code);
        // In a contest nobody has 0, unless he has not played yet.
        (Score, Place) = (hasGrade && score == 0 ? "–" : $"{score:N0}", rank > LastNumber ? Tables.GetText(NotRankedText) : Tables.GetText(RankText).Replace("%d", $"{rank}"));
        if (hasGrade)
            Grade = GradeBadge.Grade.Of(row.Int("per"));

        var character = row.Table("chara_data") ?? [];
        (Job, Level) = (Known("chara_job", UsualJob), Known("chara_level", UsualLevel));
        (Weapon, Dress) = (Known("chara_weapon", UsualWeapon), Known("chara_princess", UsualDress));
        (Goods, MoreGoods) = (Known("chara_p_acc1", 0), Known("chara_p_acc2", 0));
        Face = FaceOf(Job, isHero: true);
        // The player may have taken others along since the server has counted.
        Party = IsOwn && User.CharaInfo?.partyNpcIds is { } now ? [.. now]
            : [.. Enumerable.Range(1, 4).Select(place => Known($"chara_party_{place}", place))];
        PartyFaces = [.. Party.Select(member => member > 0 ? FaceOf(member, isHero: false) : "")];

        int Known(string key, int usual) => character.Int(key, missing: -1) is >= 0 and var told ? told : usual;
    }

    public int Rank { get; }

    /// <summary>Friend code; below 0 when the profile can't be opened.</summary>
    public int Code { get; }

    public bool IsOwn { get; }

    public string Name { get; }

    public Color Color { get; }

    public string Score { get; }

    /// <summary>The rank in words.</summary>
    public string Place { get; }

    /// <summary>Null in rankings that tell none.</summary>
    public GradeBadge.Grade? Grade { get; }

    public int Job { get; }

    public int Level { get; }

    public int Weapon { get; }

    public int Dress { get; }

    public int Goods { get; }

    public int MoreGoods { get; }

    public string Face { get; }

    /// <summary>0 for an empty place.</summary>
    public int[] Party { get; }

    public string[] PartyFaces { get; }

    /// <summary>Equal scores share a rank.</summary>
    /// <param name="isCounted">Calculates the ranks within this list, because the server's ranks are those among all players.</param>
    public static List<RankedPlayer> ListOf(JsonList rows, bool hasGrades, bool isCounted)
    {
        List<RankedPlayer> players = [];
        var (rank, sharing, last) = (0, 1, 0L);
        foreach (var row in rows.Tables())
        {
            long score = 0;
            row.Read("value", ref score);
            var told = row.Int("rank");
            if (players.Count > 0 && score == last)
                sharing++;
            else if (told < LastNumber || isCounted)
                (rank, sharing) = (rank + sharing, 1);
            else
                rank = told;
            last = score;
            players.Add(new(row, rank, score, hasGrades));
        }
        return players;
    }

    static string FaceOf(int job, bool isHero)
    {
        if (QorCharaIconList.Instance.Alive() is not { } faces)
            return "";
        var name = faces.GetIconTexture(job, isHero);
        return faces.LoadingFlag ? name : faces.FindTexture(name);
    }
}
