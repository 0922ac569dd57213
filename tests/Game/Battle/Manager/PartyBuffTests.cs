/*
 * Checks the bonuses that members, dresses and copies of a member bring to a battle, and the texts
 * that announce them. The tables and the worn dress are set before Start, and the outcome is read
 * from the lists in run.Record or asked of the manager. ApplyNpcBuff works the lists out again, so
 * a test that changes a table or the kind of battle calls it before it looks.
 */
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>Bonuses of the party on a certain stage, and their texts.</summary>
public sealed class PartyBuffTests : IDisposable
{
    readonly SmallBattle run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Members_bring_what_the_tables_say_of_this_place()
    {
        // Areas are lists with $ between the ids. Row 2 has 12 where row 1 has 1, so ids must be
        // compared whole; row 3 names area 1 but belongs to job 99, who is not in the party.
        run.Rules.Table("buffabilitydataarea", "id bufftypeid areaids jobid", "1 133 '7$1 24", "2 134 '7$12 24", "3 134 '1 99", "4 147 '1 24",
            "5 139 '1 24");
        // Row 1 is for member 24, who fights here, row 2 for 88, who doesn't, and row 3 is
        // switched off by its enable_flg.
        run.Rules.Table("mst_special_stage_npc", "id enable_flg s_id npc_id txt_id1 txt_id2", "1 1 102 24 61 62",
            "2 1 102 88 63 64", "3 0 102 24 65 66");
        run.Rules.Text(61, "with her");
        run.Rules.Text(64, "without him");
        run.Start();
        run.Until(State.Battle);
        run.Run.Frames(1);

        Assert.Contains(run.Record.NpcBuffs, buff => buff is { Type: QorNpcBuff.Types.JewelPlus, JobID: 24 });
        Assert.True(run.Manager.CheckJewelBoxPlusOneInBattleParty && !run.Manager.CheckRagbagPlusOneInBattleParty);
        // The pause menu skips members that are not in the battle.
        Assert.Contains(run.Record.PauseNpcBuffs, buff => buff.GuiText == "with her");
        Assert.DoesNotContain(run.Record.PauseNpcBuffs, buff => buff.GuiText == "without him");
        var count = run.Record.PauseNpcBuffs.Count;
        // Applying again must replace the lines and not add to them, or the pause menu would show
        // each twice.
        run.Manager.ApplyNpcBuff();
        Assert.Equal(count, run.Record.PauseNpcBuffs.Count);

        // One more box from an extra boss is promised only where one can come.
        Assert.False(run.Manager.CheckPlatinumBoxPlusOneInBattleParty());
        run.Rules.Table("stagedatas", "id ex_prob", "102 25");
        run.Manager.ApplyNpcBuff();
        Assert.True(run.Manager.CheckPlatinumBoxPlusOneInBattleParty());

        // Nobody finds anything there, but all else holds.
        run.Rules.State.SelectBattleType = BattleType.DamageTrial;
        // The battle goes on, but under the new type the jewel bonus is gone from the list while
        // the shorter wait remains.
        run.Manager.ApplyNpcBuff();
        Assert.Contains(run.Record.NpcBuffs, buff => buff.Type == QorNpcBuff.Types.POWaitCountDecrement1);
        Assert.DoesNotContain(run.Record.NpcBuffs, buff => buff.Type == QorNpcBuff.Types.JewelPlus);
    }

    [Fact]
    public void The_announced_experience_is_the_whole_rate_of_the_result_page()
    {
        // The expected 2.6 is 1.1 from a row of 110 plus 1.5 from the dress's 150. The rates are
        // added, not multiplied, and the second row of 110 adds nothing more.
        run.Rules.Table("mst_extra_exp_buff", "id w_exp_rate a_exp_rate d_exp_rate p_exp_rate", "2400 110 100 100 100", "2401 110 100 100 100");
        run.Rules.Table("mst_princess_datas", "id sub_pow_type sub_pow_param", "40 1 150");
        run.Rules.Text(6001049, "Weapons ×%d");
        run.User.CharaInfo!.princessItemId = 40;
        run.Start();
        run.Until(State.Battle);

        Assert.Equal("Weapons ×2.6", Assert.Single(QorNpcBuff.LinesOf(run.Record.NpcBuffs), line => line?.StartsWith("Weapons") == true));
    }

    [Theory]
    [InlineData(40, true, 1)]     // worn: the effect
    [InlineData(41, false, 4)]    // not worn: only the hint
    public void A_dress_helps_on_its_stage_or_the_player_is_told_of_it(int worn, bool isImmune, int buff)
    {
        // Rows 1 and 2 are both for dress 40 on stage 102, and row 3 is for another stage. With 40
        // worn only type 1 may be found; with 41 worn only type 4, which still speaks of dress 40.
        run.Rules.Table("mst_special_stage_dress", "id enable_flg s_id d_id type val txt_id", "1 1 102 40 1 0 9",
            "2 1 102 40 4 0 9", "3 1 103 41 2 0 9");
        run.User.CharaInfo!.princessItemId = worn;
        run.Start();
        run.Until(State.Battle);
        run.Run.Frames(1);
        Assert.Equal([(QorSpecialStageDressBuff.Types)buff], run.Record.SpecialStageDressBuffs.Select(found => found.Type));
        Assert.All(run.Manager.playerUnits, unit => Assert.Equal(isImmune, unit.CheckFeature(UnitFeature.InvalidInstantDeath)));
    }

    /// <summary>
    /// The first copy is the member itself, so 1 gives 0. Of 15 there are 14 over, which are cut to
    /// 11.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(15, 11)]
    public void Copies_of_a_member_count_up_to_eleven(int owned, int plus)
    {
        run.Rules.Own(24, owned);
        run.Manager.PartyEffects.CountCopies();
        Assert.Equal(plus, run.Manager.GetNpcPlusNum(24));
    }

    /// <summary>
    /// The component asks for 2 copies beyond the first: owning 2 gives 1 and is too few, owning 3
    /// gives 2 and is enough.
    /// </summary>
    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void What_the_second_gift_opens_holds_for_that_companion_alone(int owned, bool holds)
    {
        run.Rules.Own(24, owned);
        // These are the avatars that the battle itself will use, so they are prepared before Start
        // and looked at again afterwards.
        var units = Array.ConvertAll(["player", "npc_24"], name =>
        {
            var unit = run.Assets.Avatars.GetAvatar(name, false)!.Object.Get<QorPlayerBattleController2>()!;
            // Both units get the same component, but only npc_24 is marked as a companion. The
            // player must stay without the system in both cases.
            unit.SetNpcFlag(name == "npc_24");
            unit.Object.Add<QorMaxpowerSystemComponent>().takesCopies = 2;
            return unit;
        });
        run.Start();
        run.Until(State.Battle);
        Assert.Equal([false, holds], units.Select(unit => unit.GetMaxpowerSystem() != null));
    }
}
