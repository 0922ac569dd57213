/*
 * Shows the ranking screen with made-up players, or the player's own profile card, and saves a
 * strip with a picture at the start and after each step. The first argument chooses the screen,
 * and Open or OpenCard passes a callback that puts the data into the shared managers. Take then
 * performs the remaining arguments one by one, while Look lets the screen settle and adds the
 * picture. Rows invents the players of all rankings, and Somebody the one in the status view.
 */
using Vantoria.Content.World;
using Vantoria.Game.Core.Storage;
using Vantoria.Game.Screens.Friends.Profile;
using Vantoria.Game.Screens.Friends.Rankings;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>The rankings as the server would have sent them, or the player's own card, with a picture after each step.</summary>
internal static class RankingPictures
{
    /// <summary>
    /// Self serves both as the player's friend code and as the index of the player's row. The
    /// player is thus eighth and appears only in lists of at least 8 rows; the other codes start at
    /// 1000 and cannot collide with it.
    /// </summary>
    const int Columns = 2, Self = 7;

    /// <param name="args">How many players there are, or "card"; then names of buttons, "back", or "status" for the view of another player. "upright"
    /// turns the screen.</param>
    public static int Run(string outFolder, string[] args)
    {
        var isUpright = args.Contains("upright");
        var (width, height) = isUpright ? (540, 960) : (960, 540);
        using var ground = new BattleGround(outFolder, 1, window: true, isUpright: isUpright);
        string[] steps = [.. args.Where(arg => arg != "upright")];
        // The first word is required and must be "card" or a whole number. It is no step, so the
        // loop below starts at the second.
        RoomScreen room = steps[0] == "card" ? OpenCard(ground) : Open(ground, int.Parse(steps[0]));
        var eye = new SceneObject("Eye").With<Eye>();
        // The first word stands for the opening picture, so there are as many pictures as words: 3
        // words need (3 + 1) / 2 = 2 rows.
        var strip = new Strip(Columns, (steps.Length + Columns - 1) / Columns, width, height);
        Look();
        foreach (var step in steps[1..])
        {
            Take(room, step);
            Look();
        }
        strip.Save(Path.Combine(outFolder, "look", isUpright ? "ranks upright.png" : "ranks.png"));
        return 0;

        void Look()
        {
            // A hundred frames pass unseen so that a step's effects can play out; only the frame
            // after them is drawn for the strip.
            for (var i = 0; i < 100; i++)
                BlowPictures.StepUnseen();
            eye.IsOpen = true;
            Host.StepFrame();
            eye.IsOpen = false;
            strip.Add(eye.Seen!, new(width / 2f, height / 2f), -1);
        }
    }

    static QorRankingScene2 Open(BattleGround ground, int players) =>
        LoftPictures.Open<QorRankingScene2>(ground, SCENE.RANKING, isPoor: false, () => Arrange(players));

    /// <summary>All players are in each of the rankings, and the player is among them. The server is not asked.</summary>
    internal static void Arrange(int players)
    {
        var run = QorDynamicStatusManager.Instance;
        // This must equal the friend code that Rows gives to the row at index Self, as that is
        // what ties the row to the player.
        QorUserStatusManager.Instance.SetFriendCode(Self);
        (run.TimeLimitedRankingHoldingFlag, run.InSessionLimitRankingID, run.RankingPercnetDataIndex) = (1, 3, 3);
        run.rankingOverAllData = new() { ranking_data = Rows(players), isValid = true };
        // The friends' overall ranking has one row at most, unlike the others, so the short list
        // can be seen too.
        run.rankingOverAllFriendData = new() { ranking_data = Rows(Math.Min(players, 1)), isValid = true };
        for (var ranking = 1; ranking <= 3; ranking++)
            run.LimitRankingDataAll[ranking] = run.LimitRankingDataFriend[ranking] = new() { ranking_data = Rows(players), isValid = true };
        // These are all the pairs two flags can form, so no list is left without an entry.
        foreach (var list in new[] { (true, true), (true, false), (false, true), (false, false) })
            run.RankingRequests[list] = float.MaxValue;
    }

    static QorProfileScene OpenCard(BattleGround ground) => LoftPictures.Open<QorProfileScene>(ground, SCENE.PROFILE, isPoor: false, () =>
    {
        var user = QorUserStatusManager.Instance;
        user.SetFriendCode(123_456_789);
        user.setUserName("Lumi");
        user.SetAcceItemId(970010);
        user.SetPrincessItemId(980012);
        user.SetPrincessAcceItemId(0, 2050002);
        user.ChangeWeaponItemId(240001);
    });

    static void Take(RoomScreen room, string step)
    {
        if (step == "back")
            room.TapBack();
        else if (step == "status")
        {
            // "status" works only in the rankings, because the view's template is taken from that
            // scene; with "card" the cast throws.
            var view = Objects.Instantiate(((QorRankingScene2)room).FriendStatusPrefab, room.Transform)!.Get<QorFrinedStatus>()!;
            view.Transform.LocalPosition = new(0, 0, -700);
            // Opening is a routine that goes on over the frames of the next Look. The data is
            // handed over directly, with no request for it.
            view.StartRoutine(view.Open(Somebody()));
        }
        else if (Objects.All<ButtonMessage>().LastOrDefault(button => button.FunctionName == step || button.Object.Name == step) is { } button)
            button.Object.Send("OnClick");
        else
            Console.WriteLine($"There is no button {step}");
    }

    static JsonList Rows(int players) => [.. Enumerable.Range(0, players).Select(i =>
    {
        // Counts from the end of the list and starts over when it is used up, so any number of
        // players works: row 0 is the last person, and after the first person the last one follows
        // again.
        var person = People.All[^(i % People.All.Length + 1)];
        // Whole-number division shapes the figures. With 100 players, per runs from 1 to 1 + 99 *
        // 99 / 100 = 99; value is 2,400,000 for the first and 600,000 for the fourth. With no
        // players this is never run, so nothing is divided by zero.
        return new JsonTable
        {
            ["rank"] = i + 1, ["friend_cd"] = i == Self ? Self : 1000 + i, ["user_name"] = i == Self ? "Lumi" : person.Name,
            ["per"] = 1 + i * 99 / players,
            ["value"] = 2_400_000 / (i + 1),
            ["chara_data"] = new JsonTable
            {
                ["chara_job"] = person.Job, ["chara_level"] = person.Level, ["chara_weapon"] = Units.Of(person.Job).WeaponId,
                ["chara_princess"] = 980001 + i % 12,
                ["chara_party_1"] = 1 + i % 30, ["chara_party_2"] = 2 + i % 30, ["chara_party_3"] = 3 + i % 30, ["chara_party_4"] = 4 + i % 30,
            },
        };
    })];

    /// <summary>
    /// Fixed data, independent of the rows: the code 1000 is also that of the first row, but name,
    /// level and equipment differ from what Rows makes up.
    /// </summary>
    static UserStatusData Somebody() => new()
    {
        friendCd = 1000, user_name = "Nora", chara_level = 95, chara_job = 24, chara_atk = 2840, chara_hp = 31200, chara_exp = 90_000, skill_lv = 5,
        chara_weapon = new() { item_id = 240001, item_level = 4, item_num = 1, item_exp = 100 },
        chara_acce = new() { item_id = 970005, item_level = 2, item_num = 1, item_exp = 10 },
        chara_princess = new() { item_id = 980012, item_level = 3, item_num = 1, item_exp = 40 },
        chara_princess_accse_1 = new() { item_id = 2050002, item_level = 1, item_num = 1 },
        chara_supporter = new() { item_id = 2500005, item_level = 30, item_num = 1, item_gage = 12 }, Party = [3, 17, 0, 24], SupporterAtk = 120,
        SupportetHP = 900, isValid = true,
    };
}
