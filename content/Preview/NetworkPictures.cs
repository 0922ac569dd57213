/*
 * Builds one template for each window about friends in other networks. Open lets
 * NetworkWindows.Fill create all the windows, then runs a callback that writes the texts and
 * returns the tweens of the windows to be seen. The other windows are switched off, and the
 * returned tweens go to OpenedWindow, which puts them at their end positions when the template
 * starts.
 */
using Vantoria.Content.Screens;

namespace Vantoria.Content.Preview;

/// <summary>What a player sees who has accounts in other networks: a desktop has none, so it is shown here with made-up friends.</summary>
internal static class NetworkPictures
{
    static readonly string[] friends = ["Marin", "ロビン", "Juno & the Long Name", "Tam", "ナギ", "Bo", "Wim"];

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
            // The letter opens over the list, so both tweens are returned; with only the letter's,
            // the list would be switched off.
            FillList(links.Invite);
            links.Invite.InviteName.Text = friends[0];
            links.Invite.InviteMessage.Text = Words(4000128).Replace("%s", "123,456,789");
            return [links.InviteTween, links.Invite.InviteTween];
        }),
        Open("NetworkResults", links =>
        {
            var results = links.Results;
            results.ResultTitleLabel.Text = Words(2014036);
            results.ResultLabel.Text = Words(2014038);
            // One line for each friend, with the name alone inside the colour tags.
            results.ResultFriendLabel.Text = string.Concat(friends.Select(friend => $"[0a6eff]{friend}[-]{Words(2014041)}\n"));
            return [results.ResultFriendTween];
        }),
    ];

    static Template Open(string name, Func<ProfileLinks, PositionTween[]> fill) => Author.Template(name, o =>
    {
        var links = NetworkWindows.Fill(o.Child("Links"), o);
        var slides = fill(links);
        // Goes through all four windows, so that a window which the callback didn't return is
        // hidden whatever state Fill left it in.
        foreach (var window in (ReadOnlySpan<PositionTween>)[links.SNSTween, links.InviteTween, links.Results.ResultFriendTween, links.Invite.InviteTween])
            window.Object.SetActive(slides.Contains(window));
        o.With<OpenedWindow>(open => open.Slides = slides);
    });

    static void FillList(QorProfileInviteList list)
    {
        list.Nothing.Off();
        for (var i = 0; i < friends.Length; i++)
        {
            // Rows go downwards: row 0 lies at 0 and row 2 at minus two intervals.
            var row = NetworkWindows.FriendRow(list.ListRoot.Child("Friend" + i).At(0, -list.intervalHeight * i));
            row.AccountName.Text = friends[i];
            // Only the second friend counts as invited, so one picture shows both states of the
            // button.
            var isInvited = i == 1;
            row.InviteButtonLabel.Text = Words(isInvited ? 4000061 : 4000060);
            if (isInvited)
                row.InviteButtonBG.NormalSprite = "bt_invite01_c";
        }
    }

    static string Words(ScreenText text) => text.ToString();
}
