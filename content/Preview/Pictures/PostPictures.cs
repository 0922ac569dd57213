/*
 * Plays a list of steps on the friend list, the letters or the friend search and saves one strip
 * of pictures. Run opens the screen with Fill as the callback that supplies the player's data,
 * then alternates between Take, which performs a step, and Look, which lets frames pass and adds a
 * picture. No server takes part: during those frames Answer grants the waiting requests. Friend
 * and Letters make up the data from the same list of people, so a sender and a friend with the
 * same index are the same person.
 */
using Vantoria.Content.World;
using FriendStatusStr = Vantoria.Game.Data.Player.QorFriendStatusClass.FriendStatusStr;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>The post hatch of a player with many friends and letters, or with none, with a picture after each step.</summary>
internal static class PostPictures
{
    /// <summary>
    /// The friends have the indexes 0 to 23. Indexes from 24 on are therefore strangers, which the
    /// search result (30) and one letter (35) rely on.
    /// </summary>
    const int Columns = 2, Friends = 24;

    /// <summary>
    /// A step that does nothing itself but shortens the wait around it, to catch something still
    /// moving.
    /// </summary>
    const string Moment = "moment";

    /// <summary>
    /// Letters swaps the day by replacing the text "24", so these digits may occur only once in
    /// here.
    /// </summary>
    const string Time = "2026-12-24 18:00:00";

    /// <param name="args">
    /// "letters" or "find" for those screens, otherwise the friends. Then steps: a number, for the row at that place; "type" and a text; or the name
    /// of a button. Before a "moment" the picture is taken soon. "upright" and "poor", for a new player without friends.
    /// </param>
    public static int Run(string outFolder, string[] args)
    {
        var (isUpright, isPoor) = (args.Contains("upright"), args.Contains("poor"));
        var (width, height) = isUpright ? (540, 960) : (960, 540);
        using var ground = new BattleGround(outFolder, 1, window: true, isUpright: isUpright);
        PostRoom screen = args.Contains("letters") ? LoftPictures.Open<QorInfoList>(ground, SCENE.INFOLIST, isPoor, () => Fill(isPoor))
            : args.Contains("find") ? LoftPictures.Open<QorAddFriend>(ground, SCENE.ADD_FRIEND, isPoor, () => Fill(isPoor))
            : LoftPictures.Open<QorFriendList>(ground, SCENE.FRIEND_LIST, isPoor, () => Fill(isPoor));

        // What is left is played in the given order. The words that chose the screen or the player
        // must go, or Take would look for buttons of that name.
        string[] steps = [.. args.Where(arg => arg is not ("upright" or "poor" or "letters" or "find" or "friends"))];
        var eye = new SceneObject("Eye").With<Eye>();
        // There is one picture more than there are steps, and the rows are rounded up: 3 steps
        // give 4 pictures in (3 + 2) / 2 = 2 rows, 4 steps give 5 pictures in 3 rows.
        var strip = new Strip(Columns, (steps.Length + Columns) / Columns, width, height);
        Look(0);
        for (var i = 0; i < steps.Length; i++)
        {
            if (steps[i] != Moment)
                Take(steps[i]);
            Look(i + 1);
        }
        strip.Save(Path.Combine(outFolder, "look", "post.png"));
        return 0;

        void Look(int next)
        {
            // After step i, next is i + 1, so the two steps examined are the one just done and the
            // one to come. A "moment" in either place cuts the wait from 90 frames to 7. The first
            // picture looks at steps 0 and 1.
            var frames = steps.Skip(Math.Max(next - 1, 0)).Take(2).Contains(Moment) ? 7 : 90;
            for (var i = 0; i < frames; i++)
            {
                BlowPictures.StepUnseen();
                Answer();
            }
            // The eye is open for a single frame, so Seen holds the state after the wait.
            eye.IsOpen = true;
            Host.StepFrame();
            eye.IsOpen = false;
            strip.Add(eye.Seen!, new(width / 2f, height / 2f), -1);
        }
    }

    static void Answer()
    {
        var server = QorNetWorkManager.Instance;
        // At most one request is answered per frame, the oldest first, so a chain of requests
        // needs as many frames of waiting as it has links.
        if (server.Pending.Count == 0)
            return;
        var request = server.Pending[0];
        // Taken out before the callback runs, since the callback may queue a new request, which
        // then waits for a later frame.
        server.Pending.RemoveAt(0);
        var run = QorDynamicStatusManager.Instance;
        // The search result has to be in place before the callback, which reports success for
        // whatever was asked.
        if (request.Action == "searchfriendcd")
            (run.SearchResult, run.SearchFriendData) = (1, Friend(30));
        run.RequestResult = 1;
        request.Callback(ErrorCode.s_OK);
    }

    static void Take(string step)
    {
        // A number means the row counted from the top, starting at 0. Friend rows are tried first,
        // then letters, then gifts, so the same number acts on whatever is open; a place past the
        // last row falls through to the next kind. "type" enters a fixed message if the message
        // sheet is open and otherwise taps nine digits in the friend search. A step that matches
        // nothing is only reported, and its picture is still taken.
        if (int.TryParse(step, out var place) && Objects.All<QorFriendMenu>().Where(row => row.ParamPanel.Length > 0 && row.Running)
            .OrderByDescending(row => row.Transform.Position.Y)
            .ElementAtOrDefault(place) is { } friend)
            friend.TapBase();
        else if (int.TryParse(step, out place)
            && Objects.All<QorInfoMenu>().OrderByDescending(row => row.Transform.Position.Y).ElementAtOrDefault(place) is { } letter)
            letter.TapBase();
        else if (int.TryParse(step, out place) && Objects.First<QorGiftSelect>() is { } gifts)
            gifts.Pages.Front!.Tapped!(place);
        else if (step == "type" && Objects.First<QorPopupSendMessage>() is { } sheet)
            sheet.Message.Text = ScreenText.InEnglish ? "The lanterns are lit again.\nWill you come and see them with me, before the wind turns?"
                : "灯がまたともりました。\n風が変わる前に、いっしょに見に来ませんか？";
        else if (step == "type")
            foreach (var digit in "100000030")
                Objects.First<QorIDSearch>()!.TapBead(Objects.All<ButtonMessage>().First(bead => bead.Object.Name == $"{digit}").Object);
        else if (Objects.All<ButtonMessage>().LastOrDefault(button => button.Object.Name == step) is { } button)
            button.Object.Send("OnClick");
        else
            Console.WriteLine($"There is no button {step}");
    }

    static void Fill(bool isPoor)
    {
        var user = QorUserStatusManager.Instance;
        var run = QorDynamicStatusManager.Instance;
        user.SetAllFriendData(isPoor ? [] : [.. Enumerable.Range(0, Friends).Select(Friend)]);
        run.SetLastGetFriendListTime();
        // Nothing is sent: each request is granted as soon as it is made.
        QorNetWorkManager.Instance.NowConnect = true;
        (run.FirstGetNewsList, run.InfoList) = (false, isPoor ? [] : [.. Letters()]);
    }

    static FriendStatusStr Friend(int place)
    {
        // The index picks the person, the code and the variations alike. Each place was last seen
        // five hours before the one above it, so place 5 is already 25 hours back, and the
        // princess repeats after 12 places.
        var person = People.All[place];
        return new()
        {
            FriendCode = $"{People.FirstCode + place}", UserName = person.Name, Level = person.Level, JobID = person.Job,
            Atk = 40 * person.Level, HP = 180 * person.Level,
            LastTime = Clock.Local.AddHours(-place * 5).ToString("yyyy-MM-dd HH:mm:ss"), PrincessID = 980001 + place % 12, PrincessLV = 3,
            SupporterID = 2500001 + place % 8,
            SupporterLV = 10, LastStageID = 101 + place % 7,
        };
    }

    static IEnumerable<JsonTable> Letters()
    {
        (int Type, int Title, string Words, int Item)[] letters =
        [
            (3, 300000103, "今朝、港の鐘が少しだけ鳴りました。\nまた遊びに来てください。", 0), (1, 300000102, "", 1000003), (0, 300000101, "", 0), (2, 300000102, "", 970005),
            (4, 300000103, "水門の水が澄みました。あなたのおかげです。", 0), (1, 300000102, "", 1000003), (3, 300000103, "窯の火は元気です。", 0), (0, 300000101, "", 0),
        ];
        for (var i = 0; i < letters.Length; i++)
        {
            var (type, title, words, item) = letters[i];
            // The third letter comes from person 35, who is not among the friends; the other
            // senders are persons 0 to 7 and are. The same choice is made again for the friend
            // code below and must agree with this one.
            var sender = People.All[i == 2 ? 35 : i];
            // Ids fall from 100 to 93, and three letters share a day: indexes 0 to 2 get day 24, 3
            // to 5 day 23, and 6 and 7 day 22.
            var letter = new JsonTable
            {
                ["news_id"] = 100 - i, ["news_type"] = type, ["news_time"] = Time.Replace("24", $"{24 - i / 3}"), ["news_title"] = title,
                ["news_message"] = words,
                ["news_item"] = item, ["news_text"] = 300000104, ["news_name"] = type is 2 or 4 ? "" : sender.Name,
            };
            // Types 2 and 4 have no player behind them, so they carry neither a name nor a
            // friend's data.
            if (type is not (2 or 4))
                letter["news_friend"] = new JsonTable
                {
                    ["friend_cd"] = People.FirstCode + (i == 2 ? 35 : i), ["user_name"] = sender.Name, ["level"] = sender.Level,
                    ["job_id"] = sender.Job, ["atk"] = 800, ["hp"] = 4200,
                    ["last_time"] = Time, ["princess_id"] = 980004, ["princess_level"] = 2, ["chara_sup"] = 2500002,
                    ["chara_sup_lv"] = 8, ["stage_id"] = 103,
                };
            yield return letter;
        }
    }
}
