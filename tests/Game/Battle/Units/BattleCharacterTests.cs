/*
 * Builds the figures of a battle with QorBattleCharacter and checks which presets they are dressed
 * in. The long test creates princess, player, party members and a friend, waits for the loading
 * routine and only then reads the units; afterwards it changes the party and updates it in place.
 * The shorter tests need no loading: MakeBuilder fills the preset lists with telling names, and
 * GetPresetFromJob is asked directly.
 */
using AvatarInfo = Vantoria.Game.Battle.Units.Party.QorBattleCharacter.AvatarInfo;

namespace Vantoria.Game.Tests.Battle.Units;

public class BattleCharacterTests
{
    [Fact]
    public void A_party_of_the_sample_world_is_built_and_dressed()
    {
        using var party = new PackedParty();
        var (builder, user) = (party.Builder, party.Rules.User);
        // The two zeros in partyNpcIds are empty places, for which no member is made.
        user.CharaInfo = new()
        {
            charaJob = 1, charaLevel = 10, charaHp = 500, charaAtk = 60, charaDef = 7, weaponItemId = 10001, princessItemId = 980001,
            partyNpcIds = [2, 3, 0, 0],
        };
        user.setUserName("Tess", 0);
        // Level and hit points of a member come from what the user owns, so both members must be
        // owned before the party is created.
        party.Rules.Own(2, level: 8);
        party.Rules.Own(3, level: 1);

        builder.CreatePrincessAvatar();
        builder.CreatePlayerAvatar();
        builder.CreatePlayerNpcParty();
        builder.CreateFriendAvatar(new()
        {
            charaName = "Ida",
            charaJob = 4,
            charaLevel = 30,
            charaHp = 900,
            charaAtk = 80,
            charaDef = 50,
            weaponItemId = 40001,
        }, 0);
        // The Create calls only begin the work. This routine ends when all the figures are loaded,
        // so nothing may be read from them earlier.
        var loading = builder.StartRoutine(builder.WaitPlayerPrincessNpcFriendCharacter());
        party.Run.Until(() => loading!.Done);

        // Ready means that they are dressed in the frame in which the battle takes them.
        var figures = Array.ConvertAll(["player", "princess", "npc_2", "npc_3", "friend"], name => QorAvatarManager.Instance.GetAvatar(name, true));
        party.Run.Frames(1);
        Assert.All(figures, figure => Assert.NotNull(figure!.GetAvatarBody()));
        var hero = party.Unit<QorPlayerBattleController2>("player");
        Assert.Equal(("Tess", 10, 500f, 1, false), (hero.GetCharacterName(), hero.level, hero.hpPower, hero.GetJob(), hero.IsNpc()));
        var member = party.Unit<QorPlayerBattleController2>("npc_2");
        Assert.Equal((8, true, true), (member.level, member.IsNpc(), member.CheckFeature(UnitFeature.Npc)));
        Assert.NotEqual("ERROR", member.GetCharacterName());
        Assert.True(member.GetMaxHp() > 10);
        // The other player decides how strong a friend is, but not how well it is defended.
        var friend = party.Unit<QorPlayerBattleController2>("friend");
        Assert.Equal((900f, 0f, 1), (friend.GetMaxHp(), friend.defPower, friend.GetSkillLevel()));
        party.Unit<QorPrincessBattleController2>("princess");
        // This world has neither sounds nor the files that are installed with the program.
        Assert.All(party.Run.Errors, error => Assert.Matches("P_SE_|P_Voice_|effects/", error));

        // One member leaves, one stays.
        user.CharaInfo.partyNpcIds = [3, 0, 0, 0];
        // Members are kept by their ID and not by their place: 3 has moved from the second place
        // to the first and its figure stays, while the figure of 2 is removed.
        builder.CreatePlayerNpcParty();
        Assert.Equal((false, true), (QorAvatarManager.Instance.CheckAvatar("npc_2"), QorAvatarManager.Instance.CheckAvatar("npc_3")));

        user.SetItemInfo(3, new(3, 20, 1, 0, 0, 0));
        // New values do not reach a figure that already exists until this call copies them to it.
        builder.UpdateNpcStatus();
        Assert.Equal(20, party.Unit<QorPlayerBattleController2>("npc_3").level);
    }

    /// <summary>
    /// For the first three rows the hundreds choose the list and the rest is the index in it: 205
    /// gives entry 5 of the ex list. The other families are searched for the exact JobID, so 551
    /// finds nothing although 550 exists, and a negative job gives null too.
    /// </summary>
    [Theory]
    [InlineData(5, "job5")]
    [InlineData(205, "ex5")]
    [InlineData(405, "puchi5")]
    [InlineData(955, "douwa")]
    [InlineData(905, "hero")]
    [InlineData(650, "evolved")]
    [InlineData(550, "girl")]
    [InlineData(551, null)]
    [InlineData(-1, null)]
    public void Each_family_of_jobs_has_its_presets(int job, string? preset)
    {
        using var run = new UnitRun();
        Assert.Equal(preset, MakeBuilder(run).GetPresetFromJob(job, true, false));
    }

    [Fact]
    public void A_weapon_of_light_or_darkness_changes_only_the_players_own_members()
    {
        using var run = new UnitRun();
        // The rows tie job 5 to weapon 50009 with attribute 102, which leads to the dark list, and
        // job 6 to weapon 60009 with 101, which leads to the light one.
        run.Rules.Table("mst_special_skill_datas", "id job_id item_weapon_id plus_cap_min attribute", "1 5 50009 11 102", "2 6 60009 11 101");
        run.Rules.Own(5, count: 99);
        run.Rules.Own(6, count: 99);
        var builder = MakeBuilder(run);

        Assert.Equal(("dark5", "light6"), (builder.GetPresetFromJob(5, 50009, 0, true, false), builder.GetPresetFromJob(6, 60009, 0, true, false)));
        // Same job and weapon, but not one of the player's own members, so the plain preset of the
        // job is used.
        Assert.Equal("job5", builder.GetPresetFromJob(5, 50009, 0, false, false));
    }

    static QorBattleCharacter MakeBuilder(UnitRun run)
    {
        return run.Rules.Run.Make<QorBattleCharacter>(builder =>
        {
            builder.presetJobAvatarNames = Ten("job");
            (builder.presetLightJobAvatarNames, builder.presetDarkJobAvatarNames) = (Ten("light"), Ten("dark"));
            (builder.presetExJobAvatarNames, builder.presetPuchiCharaAvatarNames) = (Ten("ex"), Ten("puchi"));
            // Each list below gets a single entry of its own, so a job looked up in the wrong
            // family would give null and not a name that happens to fit.
            AvatarInfo[] all = [Of(955, "douwa"), Of(905, "hero"), Of(650, "evolved"), Of(550, "girl")];
            // Each family looks into its own list only.
            (builder.presetDouwaAvaterNames, builder.presetSSSHeroAvaterNames) = (all[..1], all[1..2]);
            (builder.presetEvolvedJobAvatarNames, builder.presetGirlsMemberAvatarNames) = (all[2..3], all[3..]);
        });

        // The number at the end of each name is its index, so a result such as "ex5" shows both
        // the list and the entry that were chosen.
        static string[] Ten(string name) => [.. Enumerable.Range(0, 10).Select(i => name + i)];
        static AvatarInfo Of(int job, string name) => new() { JobID = job, avatarName = name };
    }
}
