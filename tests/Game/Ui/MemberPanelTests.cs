/*
 * Checks which traits a member's panel lists and how the ticker with the words of a skill moves.
 * The trait tests fill small tables, give the player copies of the member, let
 * QorCharacteristicInfo create its icons and compare their joined texts. FillTables has to come
 * before a list creates icons, as it also makes the pool that holds their prefab. The ticker test
 * instead sets a battle's nowStageID and watches the label as seconds pass.
 */
using Vantoria.Content.Screens;

namespace Vantoria.Game.Tests.Ui;

/// <summary>Texts of a member's panel: its traits and its skill.</summary>
public sealed class MemberPanelTests : IDisposable
{
    const int Member = 7, Taller = 607, Weapon = 50001;

    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Three copies are two further ones, so without a weapon row 70002 replaces traits 1 and 2
    /// with 4, "Changed". A weapon goes before the member's own rows: 50001 gives "Armed", and with
    /// three copies row 5000102 gives "Armed Changed".
    /// </summary>
    [Theory]
    // The first empty place ends a row.
    [InlineData(0, 1, false, "Brave Calm")]
    [InlineData(Weapon, 1, false, "Armed")]
    [InlineData(Weapon, 3, false, "Armed Changed")]
    // Two further copies bring other traits, which a friend's member does not have.
    [InlineData(0, 3, false, "Changed")]
    [InlineData(0, 3, true, "Brave Calm")]
    // Nor does it lose its own when the player has all copies.
    [InlineData(0, 12, true, "Brave Calm")]
    public void Traits_follow_the_weapon_and_the_copies(int weapon, int copies, bool isFriend, string expected)
    {
        FillTables();
        world.Own(Member, copies);
        var list = world.Run.Make<QorCharacteristicInfo>();

        list.CreateCharacteristicInfo(Member, weapon, isPlayer: false, state: true, isFriend, isRanking: false);
        Assert.Equal(expected, Names(list));
        list.RecycleCharacteristicIcon();
        Assert.Equal(0, list.Transform.Count);
    }

    [Fact]
    public void Whoever_has_outgrown_himself_keeps_his_new_traits_with_further_copies()
    {
        FillTables();
        world.Own(Member, 3);
        var list = world.Run.Make<QorCharacteristicInfo>();

        // The copies are owned under 7, but the list is asked for 607: row 6070002 gives "Armed",
        // where 70002 would have given "Changed".
        list.CreateCharacteristicInfo(Taller, 0, isPlayer: false, state: true, isFriend: false, isRanking: false);
        Assert.Equal("Armed", Names(list));
    }

    [Fact]
    public void Traits_without_room_are_counted()
    {
        FillTables();
        world.Own(Member, 1);
        // One place for two traits: "Brave" takes it, and "Calm" is counted in the label as +1.
        var list = world.Run.Make<QorCharacteristicInfo>(list => (list.Places, list.Further) = (1, list.Object.Child("Further").With<Label>()));

        list.CreateCharacteristicInfo(Member, 0, isPlayer: false, state: true, isFriend: false, isRanking: false);
        Assert.Equal(("Brave", "+1"), (Names(list), list.Further!.Text));
        list.RecycleCharacteristicIcon();
        Assert.Equal("", list.Further.Text);
    }

    [Fact]
    public void Later_traits_tell_how_many_copies_open_them_until_they_are_open()
    {
        FillTables();
        world.Own(Member, 2);
        var list = world.Run.Make<QorCharacteristicInfo>();

        list.CreateCharacteristicInfoPlus(Member, 0, isPlayer: false, state: true, isFriend: false, isRanking: false, isDisablePlusVew: false);
        // These are two icons. "Brave" needs one further copy, which two copies provide; the
        // second shows "at %s" filled with its plus_2 of 4 in place of "Calm".
        Assert.Equal("Brave at 4", Names(list));
        list.RecycleCharacteristicIcon();
        // In a ranking all traits are shown as opened.
        list.CreateCharacteristicInfoPlus(Member, 0, isPlayer: false, state: true, isFriend: false, isRanking: true, isDisablePlusVew: false);
        Assert.Equal("Brave Calm", Names(list));
    }

    [Fact]
    public void The_words_of_a_skill_run_again_and_again_and_wait_for_a_finger()
    {
        world.Run.Make<QorInputManager>();
        world.Text(5007001, "-");
        world.Text(5007002, "Pushes everybody away");
        var battle = world.Run.MakeBattle(b => b.Enabled = false);
        var ticker = CharacterHelpScreen.Ticker(new SceneObject("Ticker"), 560);
        world.Run.Seconds(1);
        Assert.False(ticker.RSSPanel[0].Enabled);

        // With 7 the ticker finds text 5007002 and shows its panel; setting 0 at the end hides the
        // panel again.
        battle.nowStageID = Member;
        world.Run.Seconds(1);
        Assert.Equal("Pushes everybody away", ticker.GetSkillPreviewTextIndention());
        world.Run.Seconds(3);
        var place = ticker.RSSLabel.Transform.LocalPosition.X;
        world.Run.Seconds(1);
        // The words move left by 120 units a second, give or take 10. After PressRSSBG the place
        // must not change at all.
        Assert.Equal(place - 120, ticker.RSSLabel.Transform.LocalPosition.X, 10f);

        ticker.PressRSSBG();
        place = ticker.RSSLabel.Transform.LocalPosition.X;
        world.Run.Seconds(2);
        Assert.Equal(place, ticker.RSSLabel.Transform.LocalPosition.X);
        battle.nowStageID = 0;
        world.Run.Seconds(1);
        Assert.False(ticker.RSSPanel[0].Enabled);
    }

    static string Names(QorCharacteristicInfo list) => string.Join(' ', list.QorCharacteristicIconScriptList.Select(icon => icon.Text.Text));

    void FillTables()
    {
        world.Run.Make<QorCharacteristicIconPoolManager>(pool => pool.CharacteristicIconPrefab = TraitParts.Icon);
        world.Table("characteristic_list_datas", "id abi_1 abi_2 abi_3 abi_4", "10000007 1 2 0 3", $"{Weapon} 3 0 0 0");
        // A key joins the id and the number of further copies: 7 with 2 is 70002 and 607 with 2 is
        // 6070002, while a weapon takes two digits, 5000102.
        world.Table("characteristic_change_datas", "id_row id abi_1 abi_2", "70002 70002 4 0", "6070002 6070002 3 0", $"{Weapon}02 {Weapon}02 3 4");
        world.Table("characteristic_release_datas", "id abi_1 abi_2 plus_1 plus_2", "70000 1 2 1 4");
        world.Table("characteristic_details_datas", "id name_text info_text type", "1 11 0 1", "2 12 0 2", "3 13 0 6", "4 14 0 3");
        foreach (var (id, text) in (ReadOnlySpan<(int, string)>)[(11, "Brave"), (12, "Calm"), (13, "Armed"), (14, "Changed"), (2008565, "at %s")])
            world.Text(id, text);
    }
}
