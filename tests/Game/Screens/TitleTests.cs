/*
 * Covers options and their storage, option pages, reminders, text placeholders, tuning values, the
 * banner draw, friend codes, name widths and the volume slider. Tests that need the game work on a
 * RulesRun, which xUnit builds anew with the class for each case and disposes afterwards, so
 * stored options do not leak through it. Several of them first write to the user or the options
 * and then read back what another object made of it. The theories at the end call static functions
 * and need nothing from the run.
 */
using Vantoria.Content;
using Vantoria.Content.Screens;
using Vantoria.Game.Screens.OtherMenu;
using Vantoria.Game.Screens.OtherMenu.Options;
using Vantoria.Game.Screens.Title;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Options, codes and the rules of the first screens.</summary>
public sealed class TitleTests : IDisposable
{
    readonly RulesRun world = new();

    /// <summary>
    /// Read through the singleton on each use, so that no instance is kept from before the run.
    /// </summary>
    static QorOptionSettings Options => QorOptionSettings.Instance;

    public void Dispose() => world.Dispose();

    [Fact]
    public void Options_come_back_after_a_restart_and_each_slot_has_its_own()
    {
        Options.GameStartReflection();
        Assert.Equal((true, 100, false, true, 0),
            (Options.GetOptionBGM(), Options.GetOptionSEVOL(), Options.GetOptionFrameRate(false), Options.GetOptionFrameRate(true),
                Options.GetOptionRSS()));

        // One option counts as set from 1 up, the other only at 1.
        Options.SetEndSearchPopup(2);
        // Both options get 2: the ticket guide reads back as true, the search popup as false, so
        // the popup is the strict one.
        Options.SetOptionTicketGuideDisply(2);
        Options.SetOptionLaungage(LanguageType.ENG, 2);
        Options.SetTargetItemAndMixedRecipeId(950001, 7, 2);
        Options.SetLastSlot(2);
        // A second settings object plays the restart: what it knows has to come from the store.
        var fresh = world.Run.Make<QorOptionSettings>();
        fresh.GameStartReflection();
        fresh.LoadOptionLaungage();
        // With no slot selected, the language and recipe come from the last slot, 2. Slot 0 was
        // not written and still answers JPN.
        world.User.SelectSlot = -1;
        Assert.Equal((false, true), (fresh.IsShowEndSearchPopup(), fresh.GetOptionTicketGuideDisply()));
        Assert.Equal((LanguageType.ENG, 950001, 7, LanguageType.JPN),
            (fresh.GetOptionLaungage(), fresh.GetTargetItemId(), fresh.GetTargetMixedRecipeId(), fresh.GetOptionLaungage(0)));
    }

    [Fact]
    public void A_box_that_was_empty_when_its_page_opened_can_be_ticked()
    {
        world.User.SetSlotSkipSetting(true);
        world.User.SetDispSlotResultSetting(false);
        var page = Objects.Instantiate(OtherScreen.Entries()
            .First(entry => entry.otherType == QorOtherBase.OTHER_TYPE.OT_SLOT_SKIP_SETTING).otherPrefabObject)!
            .Get<QorOptionSlotSkipSetting>()!;
        // The page opens with the setting off, so the mark starts hidden and ticking has to bring
        // back both its Enabled flag and its alpha.
        page.ProcessStart();
        page.checkBoxDispSlotResult.IsChecked = true;
        page.CheckDispSlotResult();
        var mark = page.checkBoxDispSlotResult.CheckMark!;
        Assert.Equal((true, 1), (mark.Enabled, mark.Alpha));
    }

    [Fact]
    public void A_reminder_that_is_switched_off_takes_its_notifications_with_it()
    {
        world.User.SetLoginBonusNotificationID(LoginBonusNotificationType.PREMIUM, "5");
        world.User.SetLoginBonusNotificationID(LoginBonusNotificationType.SUPPORTER, "6");
        Options.SetNoticeLoginBonusPremiumTicket(1);
        // Switching the reminder on must keep the id; only the change to 0 removes it, and the
        // supporter id stays throughout.
        Assert.Single(world.User.GetLoginBonusNotificationID(LoginBonusNotificationType.PREMIUM));
        Options.SetNoticeLoginBonusPremiumTicket(0);
        Assert.Empty(world.User.GetLoginBonusNotificationID(LoginBonusNotificationType.PREMIUM));
        Assert.Single(world.User.GetLoginBonusNotificationID(LoginBonusNotificationType.SUPPORTER));
    }

    [Fact]
    public void Placeholders_are_replaced_in_the_order_of_their_numbers()
    {
        // %p0 becomes a, then %p1 becomes 2 wherever it stands, also inside %p10, which leaves 20.
        world.Text(1, "%p1 and %p0, %p10");
        var label = new SceneObject("Label").Add<Label>();
        Options.SetFontAll(label, 1, ["a", 2]);
        Assert.Equal("2 and a, 20", label.Text);
    }

    /// <summary>
    /// A wait of 75 is held at 60 and -3 at 0, while a word gives 3. The critical text is a
    /// percentage, so 150 becomes 1.5, and an empty or unreadable one gives 2.
    /// </summary>
    [Theory]
    [InlineData("75", "150", 60, 1.5f)]
    [InlineData("-3", "", 0, 2)]
    [InlineData("soon", "much", 3, 2)]
    public void Tuning_texts_hold_as_far_as_they_are_numbers(string wait, string critical, float seconds, float factor)
    {
        var network = world.Run.Make<QorNetWorkManager>();
        world.Text(QorTitleScene.DummyWaitText, wait);
        world.Text(QorTitleScene.CriticalDamageText, critical);
        world.Text(QorTitleScene.BlockRateText, "40");
        QorTitleScene.SetTuning();
        Assert.Equal((seconds, factor, 40),
            (network.networkErrorDummyWaitTime, world.State.battleCriticalDamageRitu, world.State.battleBaseBlockRate));
    }

    [Fact]
    public void The_first_banner_also_wins_the_lowest_lot()
    {
        // Lot 0 goes to banner 1 although its weight is 0. The negative weight wins nothing, and
        // lots 1 to 5 fall to banner 3.
        JsonTable[] banners =
        [
            new() { ["banner_id"] = 1, ["prob"] = 0 }, new() { ["banner_id"] = 2, ["prob"] = -4 }, new() { ["banner_id"] = 3, ["prob"] = 5 },
        ];
        Assert.Equal([1, 3, 3, 3, 3, 3], Enumerable.Range(0, 6).Select(lot => QorTitleScene.Choose(banners, lot).Int("banner_id")));
    }

    /// <summary>
    /// At most nine digits stay, leading zeros go, and full-width digits are turned into plain ones
    /// before the commas are set.
    /// </summary>
    [Theory]
    [InlineData("12a3,4 5", "12,345")]
    [InlineData("12345678901", "123,456,789")]
    [InlineData("000012345", "12,345")]
    [InlineData("１２３４", "1,234")]
    [InlineData("none", "")]
    public void Of_a_friend_code_only_its_digits_stay(string typed, string left) => Assert.Equal(left, TakeoverFields.Grouped(typed));

    /// <summary>
    /// É counts double too, so Éva is 2 + 1 + 1. The first sign of the last name is a surrogate
    /// pair but counts as one letter, giving 2 + 2.
    /// </summary>
    [Theory]
    [InlineData("abcdefghijkl", 12)]
    [InlineData("ロビンとミラ", 12)]
    [InlineData("Éva", 4)]
    [InlineData("𠮷野", 4)]
    public void Letters_beyond_Latin_take_two_places_of_a_name(string name, int width) => Assert.Equal(width, PlayerNames.Width(name));

    /// <summary>
    /// The slider's 0 to 1 maps to 1 to 100, with 1 as the floor.
    /// </summary>
    [Theory]
    [InlineData(0f, 1)]
    [InlineData(0.5f, 50)]
    [InlineData(1f, 100)]
    public void A_volume_is_never_nothing(float slider, int volume) => Assert.Equal(volume, VolumeBar.VolumeOf(slider));
}
