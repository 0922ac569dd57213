/*
 * Checks the texts that tell the player which bonuses are at work: the list in the pause menu and
 * the summary of the deck's effects. The tests fill the battle's record, its deck effects and the
 * data tables, then have the list built and compare it as plain strings. Order matters throughout,
 * both between kinds of bonus and among entries of one kind.
 */
using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Units;
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Hud;

public class PauseListTests
{
    [Fact]
    public void The_pause_menu_lists_what_strengthens_the_party_in_a_fixed_order()
    {
        using var units = new UnitRun();
        var record = units.Rules.State.BattleData;
        units.Rules.Table("mst_princess_datas", "id param_text sub_param_text sub_pow_param", "7 1 2 30");
        units.Rules.Text(1, "Coins +%d");
        units.Rules.Text(2, "Boxes +%d");
        var list = units.Rules.Run.Make<QorBattlePauseBanner>();
        // Builds the list anew at each call, so it can be compared before and after the record
        // changes.
        string[] Listed()
        {
            list.CreateBuffListData();
            return [.. list.BuffList.Select(entry => $"{entry.BuffType} {entry.Text}")];
        }
        // Without bonuses there is still one entry, of type NONE and without text.
        Assert.Equal(["NONE "], Listed());

        // Recorded in another order than the one expected below, so the list must sort by kind and
        // not by arrival. The TipsExtraWave entry is left out of it.
        record.PauseNpcBuffs.Add(new() { JobID = 12, GuiText = "Jewels" });
        record.SpecialStageDressBuffs.Add(new() { Type = QorSpecialStageDressBuff.Types.RareEnemyUp, GuiText = "Rare ones" });
        record.SpecialStageDressBuffs.Add(new() { Type = QorSpecialStageDressBuff.Types.TipsExtraWave, GuiText = "A hint" });
        // The last two values are zero, so the friend's dress has no second entry. The player's
        // has 1 and 30 there and gets "Boxes +30".
        record.FriendPrincessBuff.set(QorItemEquipPrincessStatus.PRINCESS_TYPE.DRESS, 7, 2, 5, 0, 0);
        record.PlayerPrincessBuff.set(QorItemEquipPrincessStatus.PRINCESS_TYPE.DRESS, 7, 2, 12, 1, 30);

        // The pet is as strong as the player has made it.
        units.Rules.Table("mst_supporter_effect_datas", "id effect_type", "90 2");
        // The pet is owned at level 3. This row gives it skill level 2 and text 3, and power_lv2
        // in the item table then gives the 15.
        units.Rules.Table("supporter_data", "id skilllv skill_name_id", "9003 2 3");
        units.Rules.Table("itemdatas", "id rank power_lv2", "90 1 15");
        units.Rules.Text(3, "Luck +%d");
        units.Rules.Own(90, level: 3);
        units.Rules.User.CharaInfo = new() { supporterItemId = 90 };
        Assert.Equal(["DRESS_MAIN Coins +12", "DRESS_SUB Boxes +30", "MINE_SUPPORTER Luck +15", "SPECIALSTAGEDRESS Rare ones",
            "FRIEND_DRESS Coins +5", "NPC Jewels"],
            Listed());
    }

    /// <summary>A better protection from another member in between keeps the weaker one before it.</summary>
    [Theory]
    [InlineData("12", 12, 12)]
    [InlineData("12 11 12", 12, 11, 12)]
    public void Of_a_members_protections_the_best_is_listed(string jobs, params int[] protections)
    {
        using var units = new UnitRun();
        // Job 11 protects by 30 and job 12 by 20. Two protections of job 12 in a row become one
        // entry, but with job 11 between them all three stay.
        foreach (var (job, rate) in ((int, int)[])[(11, 30), (12, 20)])
            units.Battle.m_DeckEffectDatas.Add(new(1, job, "", 0, QorDeckEffectData.EffectTypes.PowerfulEnemyDamageReduction,
                rate, 0, 0, 0, true, false));
        var told = units.Rules.State.BattleData.PauseNpcBuffs;
        // Comes from job 12 as well, but is no protection and has to stay in front.
        told.Add(new() { Type = QorNpcBuff.Types.CoinUp, JobID = 12, GuiText = "Coins" });
        foreach (var job in protections)
            told.Add(new() { JobID = job });
        var list = units.Rules.Run.Make<QorBattlePauseBanner>();
        list.CreateBuffListData();
        // Protections carry no text here, so they are told by their ID, which is the job.
        Assert.Equal($"Coins {jobs}", string.Join(' ', list.BuffList.Select(entry => entry.Text == "" ? $"{entry.ID}" : entry.Text)));
    }

    [Fact]
    public void Bonuses_that_count_are_told_by_their_titles()
    {
        using var units = new UnitRun();
        const QorDeckEffectData.EffectTypes hp = QorDeckEffectData.EffectTypes.HP, weak = QorDeckEffectData.EffectTypes.WeakDamage,
            attribute = QorDeckEffectData.EffectTypes.PositiveAttributeDamage,
            shield = QorDeckEffectData.EffectTypes.PowerfulEnemyDamageReduction;
        // Effects with one title are joined under it, at the place of the first. The same "+10%"
        // twice becomes "(×2)" and "+20%" gets its own line. The attribute bonus is left out, and
        // the doubled "Wheel" is told once without a count.
        foreach (var (place, type, title, effect) in ((int, QorDeckEffectData.EffectTypes, string, string)[])
            [(0, hp, "More HP", "+10%"), (1, weak, "Weak points", "+5%"), (2, hp, "More HP", "+20%"), (3, attribute, "Attributes", "+10%"),
            (4, hp, "More HP", "+10%"), (5, shield, "Wheel", "-10%"), (6, shield, "Wheel", "-10%")])
        {
            units.Battle.m_DeckEffectDatas.Add(new(place, 1, "", 0, type, 110, 0, 0, 0, true, false)
            {
                TitleGuiText = title,
                EffectGuiText = effect,
            });
        }
        var announced = units.Rules.Run.Make<QorBattleSystemGUI>();
        // There are two places for labels but three texts are expected, so the number of labels
        // must not limit them.
        announced.deckEffectGUI = new QorBuffLabelGUI?[2];
        Assert.Equal(["More HP\n+10% (×2)\n+20%", "Weak points\n+5%", "Wheel\n-10%"], announced.DeckTexts());
    }
}
