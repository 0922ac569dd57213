/*
 * Builds templates of the network windows, either as still pictures or as a running trial. For the
 * stills, All passes Open a function that fills the windows with texts and friends and returns the
 * slides to show; Open switches the other windows off. Networks instead assembles a small world
 * with managers, sounds and interface, whose title scene is a screen with two buttons that lead to
 * methods of NetworkTrial. Both ways get their windows from NetworkWindows.Fill.
 */
using System.Text.Json;
using Vantoria.Content.Managers;
using Vantoria.Content.Screens;
using Vantoria.Content.Sound;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>The screens of a player with accounts in other networks: a desktop has none, so it is shown here with made-up friends.</summary>
internal static class NetworkPictures
{
    /// <summary>
    /// The order matters: the first name signs the letter, and the second is the one shown as
    /// already invited. The results and the list go through the whole array, so a new name
    /// lengthens both.
    /// </summary>
    public static readonly string[] Friends = ["Marin", "ロビン", "Juno & the Long Name", "Tam", "ナギ", "Bo", "Wim"];

    public static IEnumerable<Template> All() =>
    [
        Open("NetworkQuestion", links =>
        {
            links.SNS.TitleLabel.Text = Words(NetworkWindows.First);
            links.SNS.TextLabel.Text = Words(4000057);
            return [links.SNSTween];
        }),
        Open("NetworkInvite", links =>
        {
            FillList(links.Invite);
            return [links.InviteTween];
        }),
        Open("NetworkLetter", links =>
        {
            FillList(links.Invite);
            links.Invite.InviteName.Text = Friends[0];
            // The text holds a %s that is replaced here by a sample number, already grouped with
            // commas.
            links.Invite.InviteMessage.Text = Words(4000128).Replace("%s", "123,456,789");
            return [links.InviteTween, links.Invite.InviteTween];
        }),
        Open("NetworkResults", links =>
        {
            var results = links.Results;
            results.ResultTitleLabel.Text = Words(2014036);
            results.ResultLabel.Text = Words(2014038);
            // Each friend becomes one line, with the name in blue between [0a6eff] and [-] and the
            // text 2014041 right behind it.
            results.ResultFriendLabel.Text = string.Concat(Friends.Select(friend => $"[0a6eff]{friend}[-]{Words(2014041)}\n"));
            return [results.ResultFriendTween];
        }),
    ];

    /// <summary>For use with the command "show".</summary>
    public static Template Networks() => Author.Template("Networks", o =>
    {
        var world = o.Child("World").With<WorldSize>().Object;
        FadeCover.Build(world.Child("Fades"));
        var rules = world.Child("Rules").With<QorGenericFunction>();
        world.With<QorDynamicStatusManager>();
        world.With<QorDataTableManager>(tables => tables.noAwakeLoading = true);
        world.With<QorCryptPlayerPrefs>(store => (store.cryptKey, store.fixedKey) = (new('a', 24), new('b', 24)));
        world.With<QorOptionSettings>();
        world.With<QorUserStatusManager>();
        world.With<QorSecurityManager>(security =>
        {
            security.TITLE_REC = "title";
            security.PAD_KEY_ADD = "pad";
            security.PAN_JOB_DEC = "job";
            security.DELATE_MAX_LEN = "KEY";
        });
        world.With<QorNetWorkManager>();
        Sounds.Build(o.Child("Sounds"));
        // The title scene is swapped for the trial screen, and the pop-up camera that Build
        // returns goes to the rules object made earlier.
        rules.PopUpCamera = Interface.Build(world,
            new Dictionary<QorSceneManager.SCENE, Template> { [QorSceneManager.SCENE.TITLE] = Trial() }).PopUps;
        world.With<FlowStart>();

        static Template Trial() => Author.Template("NetworkTrial", screen =>
        {
            // Ids whose Japanese and English texts are handed to the trial as JSON, in rows with
            // id, mText_JPN and mText_ENG. A text that isn't listed here is missing from those
            // rows.
            int[] used = [2014016, 2014017, 2014036, 2014037, 2014038, 2014039, 2014040, 2014041, 4000054, 4000055, 4000056, 4000057, 4000060,
                4000061, 4000128, 20000004, 20000005, 20000061];
            var trial = screen.With<NetworkTrial>();
            trial.texts = JsonSerializer.Serialize(used.Select(id =>
                new { id, mText_JPN = ((ScreenText)id).Japanese, mText_ENG = ((ScreenText)id).English }));
            var window = screen.Child("Window");
            window.Buttons(0, 0, Kit.CardWidth, trial, ("First", Look.Blue, NetworkWindows.First, nameof(trial.First)),
                ("Second", Look.Blue, NetworkWindows.Second, nameof(trial.Second)));
            trial.links = NetworkWindows.Fill(window.Child("Links"), screen);
            // Comes last, when the buttons and windows are already below the screen, so that the
            // layer reaches them too.
            screen.SetLayerTree((int)Layer.UI2D);
        });
    });

    static Template Open(string name, Func<ProfileLinks, PositionTween[]> fill) => Author.Template(name, o =>
    {
        var links = NetworkWindows.Fill(o.Child("Links"), o);
        // The windows must exist before fill can write into them. It may return several slides:
        // the letter names both the invite list and the letter window, so both stay active while
        // the question and the results are switched off.
        var slides = fill(links);
        foreach (var window in (ReadOnlySpan<PositionTween>)[links.SNSTween, links.InviteTween, links.Results.ResultFriendTween,
            links.Invite.InviteTween])
            window.Object.SetActive(slides.Contains(window));
        o.With<OpenedWindow>(open => open.Slides = slides);
    });

    static void FillList(QorProfileInviteList list)
    {
        list.Nothing.Off();
        for (var i = 0; i < Friends.Length; i++)
        {
            // Rows go downwards from the list's root, one intervalHeight apart: the third friend
            // lies at -2 * intervalHeight.
            var row = NetworkWindows.FriendRow(list.ListRoot.Child("Friend" + i).At(0, -list.intervalHeight * i));
            row.AccountName.Text = Friends[i];
            var isInvited = i == 1;
            row.InviteButtonLabel.Text = Words(isInvited ? 4000061 : 4000060);
            if (isInvited)
                row.InviteButtonBG.NormalSprite = "bt_invite01_c";
        }
    }

    static string Words(ScreenText text) => text.ToString();
}
