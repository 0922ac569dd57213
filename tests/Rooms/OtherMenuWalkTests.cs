/*
 * Drives the game's OtherMenu from page to page and checks that pages can be reached and left, and
 * that what is set on them holds. Most steps follow one pattern: move with Forward or a touch, let
 * a second of the game run, then look at ProcessOtherType, the menu's current page. OT_TOP is the
 * page from which walks start and to which they return. The tests act on the menu object, on
 * buttons found by name, and on the game's shared managers, whose values show what a step has
 * done.
 */
using OTHER_TYPE = Vantoria.Game.Screens.OtherMenu.QorOtherBase.OTHER_TYPE;

namespace Vantoria.Rooms.Tests;

public sealed class OtherMenuWalkTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test and each InlineData row, so each one
    /// has a game of its own, which Dispose ends.
    /// </summary>
    readonly WalkedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_page_opens_and_leads_back_to_the_map()
    {
        var menu = game.OpenOtherMenu();

        // The top page is left out because it is the goal of the way back and has no such way to
        // test.
        foreach (var type in menu.otherEntryArray.Select(entry => entry.otherType).Where(type => type != OTHER_TYPE.OT_TOP))
        {
            menu.Forward(OTHER_TYPE.OT_TOP, type);
            game.Run.Seconds(1);
            Assert.Equal(type, menu.ProcessOtherType);
            Assert.NotEqual("", menu.backButton.TitleLabel!.Text);
            // Allows five taps on the back button. A page that is still not at the top after the
            // fifth fails by name at the assertion, where the loop would otherwise never end.
            for (var step = 0; menu.ProcessOtherType != OTHER_TYPE.OT_TOP; step++)
            {
                Assert.True(step < 5, $"{type} does not lead back");
                menu.TapBackButton();
                game.Run.Seconds(1);
            }
        }
        Assert.Empty(game.Run.Errors);

        menu.TapBackButton();
        // The local is not assigned again, so the wait can end only through an == operator that
        // reports a closed menu as null; a test with "is null" would go on waiting.
        game.Until(() => menu == null);
    }

    /// <summary>
    /// Starts at the top of the options and follows their buttons. Each entry whose page names a
    /// parent other than OT_TOP or OT_NONE must then be among the pages found or in the list of
    /// exceptions.
    /// </summary>
    [Fact]
    public void Every_option_has_a_button_that_leads_to_it()
    {
        var menu = game.OpenOtherMenu();
        HashSet<OTHER_TYPE> found = [];
        menu.Forward(OTHER_TYPE.OT_TOP, OTHER_TYPE.OT_OPTION_TOP);
        game.Run.Seconds(1);
        Explore();
        // The news have ended, and some options come with the level or the planets.
        OTHER_TYPE[] notYet =
        [
            OTHER_TYPE.OT_OPTION_RSS, OTHER_TYPE.OT_ITEM_MASTER_NOTICE, OTHER_TYPE.OT_LOWRARE_ITEM_UPGRADE_CONFIRM_SETTING,
            OTHER_TYPE.OT_FRONTIER_MOVE_WORLD_CONFIRM_SETTING, OTHER_TYPE.OT_END_SEARCH_SHOW_SETTING, OTHER_TYPE.OT_SSS_BONS_STAGE_SETTING,
        ];
        Assert.Empty(menu.otherEntryArray.Where(entry => entry.otherPrefabObject!.Get<QorOtherBase>()!.prevOtherType is not
            (OTHER_TYPE.OT_TOP or OTHER_TYPE.OT_NONE)).Select(entry => entry.otherType).Except(found).Except(notYet));

        // Searches depth first. It expects the menu to stand on the page to explore, and leaves it
        // there again, since each step down is followed by one step back.
        void Explore()
        {
            var here = menu.ProcessOtherType;
            var page = menu.GetOtherBase(here)!;
            // Add comes first, so a page of another type is counted as found although its buttons
            // are not followed. It returns false for a page seen before, which ends the recursion
            // where pages lead to each other.
            if (!found.Add(here) || page is not (QorOptionTop or QorScreenSettings or QorLocalNoticeSettings or OptionListPage))
                return;
            // Only buttons that send their message to the page itself are tried, because the
            // message is sent straight to that object without a touch.
            foreach (var button in page.GetAllBelow<ButtonMessage>().Where(button => button.Target == page.Object))
            {
                page.Object.Send(button.FunctionName);
                game.Run.Seconds(1);
                // A button that only switches something leaves the page as it is; a tap on back
                // would then leave the page whose buttons are still being tried.
                if (menu.ProcessOtherType == here)
                    continue;
                Explore();
                menu.TapBackButton();
                game.Run.Seconds(1);
            }
        }
    }

    [Fact]
    public void The_card_on_the_map_leads_to_the_one_with_the_players_figure()
    {
        game.EnterMap();
        game.Run.Seconds(1);
        game.Touch("TapProfile");
        game.Enter<QorProfileScene>().TapBack();
        game.Until(Eyes.IsOnMap);
    }

    [Fact]
    public void An_account_of_another_network_brings_friends_until_its_link_ends()
    {
        var menu = game.OpenOtherMenu();
        Go(OTHER_TYPE.OT_PROFILE);
        // A desktop has no such accounts, and says nothing of them.
        Assert.False(Taps.FindButton("TapTwitterButton", out _));
        menu.TapBackButton();
        game.Run.Seconds(1);

        Device.SocialAccounts = new OneAccount();
        // The page is opened anew after the account is in place, having been left before the swap.
        Go(OTHER_TYPE.OT_PROFILE);
        // OneAccount returns null for every network but Twitter, so the other button must stay
        // away.
        Assert.False(Taps.FindButton("TapFacebookButton", out _));
        game.Touch("TapTwitterButton");
        game.Touch("TapOkButton");
        game.Touch("TapOK");
        var player = QorUserStatusManager.Instance;
        var links = Objects.First<ProfileLinks>()!;
        game.Until(() => !links.SNS.IsSendNetwork && QorPopUpManager.Instance.CheckDrawPopUp());
        Assert.Equal("alice", player.GetMyTwitterScreenName());

        // No entry of the second kind: it is passed over.
        QorDynamicStatusManager.Instance.FriendResultList = [3, 1, 1];
        game.Touch("TapOK");
        game.Until(() => links.Results.isResultPopUp);
        // Results and names go together by position. With [3, 1, 1] the window for kind 1 comes
        // first and tells of names[1] but not of names[0]; the next is kind 3 and tells of
        // names[0].
        var (found, names) = (links.Results.ResultFriendLabel, player.GetOtherTwitterScreenName());
        Assert.DoesNotContain(names[0], found.Text);
        Assert.Contains(names[1], found.Text);
        game.Touch("TapOkButton");
        game.Until(() => links.Results.NextResultType == 3);
        Assert.Contains(names[0], found.Text);
        game.Touch("TapOkButton");
        Assert.False(links.IsOpen);

        // One id is set as a mutual follower, which is why the invitation list must hold a single
        // row.
        QorDynamicStatusManager.Instance.MutualFollowerID = [player.GetOtherTwitterID(2)];
        game.Touch("TapTwitterButton");
        game.Touch("TapInviteButton");
        game.Touch("TapOKButton");
        Assert.Contains(QorProfileMyStatus.ShownFriendCode, Device.Clipboard);
        Assert.Single(links.Invite.ObjectList);
        // First the list, then the page.
        menu.TapBackButton();
        game.Run.Seconds(1);
        Assert.Equal((false, OTHER_TYPE.OT_PROFILE), (links.IsOpen, menu.ProcessOtherType));
        menu.TapBackButton();
        game.Run.Seconds(1);

        Go(OTHER_TYPE.OT_DATA_DELETE);
        game.Touch("TapTwitterButton");
        game.Touch("TapYes");
        game.Until(() => player.GetMyTwitterScreenName() == "");
        game.Run.Seconds(1);
        Assert.False(Taps.FindButton("TapTwitterButton", out _));
        Assert.Empty(game.Run.Errors);

        // Names the top page as the one being left, so the test steps back to it before each
        // further call.
        void Go(OTHER_TYPE page)
        {
            menu.Forward(OTHER_TYPE.OT_TOP, page);
            game.Run.Seconds(1);
        }
    }

    [Fact]
    public void Every_option_that_is_changed_is_still_so_after_a_restart()
    {
        var menu = game.OpenOtherMenu();
        // Each run begins without a lock of the screen, news by that way have ended, and two options follow others.
        OTHER_TYPE[] ownWays = [OTHER_TYPE.OT_OPTION_SCREEN_ROTATION, OTHER_TYPE.OT_OPTION_LANGUAGE, OTHER_TYPE.OT_OPTION_RSS,
            OTHER_TYPE.OT_EQUIP_RECOMMEND_ITEM_DROP_DECK_SETTING, OTHER_TYPE.OT_EQUIP_RECOMMEND_INTRUSION_BATTLE_DECK_SETTING];
        var pages = menu.otherEntryArray.Select(entry => entry.otherType).Where(type => !ownWays.Contains(type)).ToArray();
        var before = Walk(change: true);
        // Takes the place of the restart: the settings are applied again as at the start of a
        // game, while the game itself runs on.
        QorOptionSettings.Instance.GameStartReflection();
        var after = Walk(change: false);
        // Guards the next assertion, which would also pass if the walk had found no options at
        // all.
        Assert.True(before.Count > 30);
        // Each option was switched once, so its two values must differ. One that was true before
        // and is true again has lost its change, and its key is listed in the failure.
        Assert.Empty(before.Where(option => after[option.Key] == option.Value).Select(option => option.Key));

        // Notes each value before it is changed, so the first walk returns the old state and the
        // second, which changes nothing, the state after the settings were applied again.
        Dictionary<string, bool> Walk(bool change)
        {
            Dictionary<string, bool> seen = [];
            foreach (var type in pages)
            {
                menu.Show(type);
                var page = menu.GetOtherBase(type)!;
                if (page is OptionSwitchPage choice)
                {
                    // The "on" button can be pressed while the option is off, so true means off
                    // here. That does no harm, as the values are only compared with each other.
                    seen[type.ToString()] = choice.ColliderButtonOn.Enabled;
                    if (change && choice.ColliderButtonOn.Enabled)
                        choice.TapButtonOn();
                    else if (change)
                        choice.TapButtonOff();
                }
                foreach (var box in page.Object.GetAllBelow<CheckBox>())
                {
                    // A page may hold several boxes, so the key also takes the names of the box
                    // and its parent. Both walks must build the same keys, or the lookup in the
                    // second result throws.
                    seen[$"{type} {box.Object.Name} {box.Transform.Parent!.Object.Name}"] = box.IsChecked;
                    if (change)
                        box.Object.Send("OnClick");
                }
                page.TapBackButton();
                game.Run.Seconds(1);
                menu.Hide(type);
            }
            return seen;
        }
    }

    [Theory]
    [InlineData(true, 0.5f)]
    [InlineData(false, 0)]
    public void Music_is_as_loud_as_before_when_the_player_leaves_its_slider_half_pulled(bool isOn, float loud)
    {
        var (menu, sounds) = (game.OpenOtherMenu(), QorSoundManager2.Instance);
        QorOptionSettings.Instance.ReflectionOptionBGM(isOn);
        // As on every map: music that is switched off plays unheard.
        QorGenericFunction.Instance.ChangeWorldMapBGM(true, null, true);
        game.Run.Seconds(4);
        menu.Forward(OTHER_TYPE.OT_TOP, OTHER_TYPE.OT_OPTION_SOUND);
        game.Run.Seconds(1);

        var music = ((QorOptionSound)menu.GetOtherBase(OTHER_TYPE.OT_OPTION_SOUND)!).Channels[0];
        // The slider is pulled but not released, so the page is left in the middle of the pull.
        // Music that is switched off skips this and must simply stay at 0.
        if (isOn)
        {
            music.Press();
            music.Slider.Value = 0.1f;
            music.Move();
            // The lower bound shows that the music follows the slider down without falling silent;
            // after leaving, 0.5 must be back.
            Assert.InRange(sounds.getAudioSource(sounds.MainBgmID)!.Volume, 0.01f, 0.1f);
        }
        menu.TapBackButton();
        game.Run.Seconds(1);
        Assert.Equal(loud, sounds.getAudioSource(sounds.MainBgmID)!.Volume);
    }

    /// <summary>
    /// Gives the player's own account three others, as many as the results set in the test; index 2
    /// is the last of them.
    /// </summary>
    sealed class OneAccount : SocialAccounts
    {
        public override SocialAccount? Find(string network) =>
            network == "Twitter" ? new("1", "alice", [new("2", "bob"), new("3", "carol"), new("4", "dave")]) : null;
    }
}
