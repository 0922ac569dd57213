/*
 * Carries the special rules of one visiting stage into the game's tables. Write goes through the
 * optional parts of an EventDef in turn; a part that is absent adds no row of its own. Results go
 * to three places: the stage's row handed in as played, new rows numbered by the stage, and its
 * wave rows in stagelvs, which must have been written before. CountAttributes is also open to
 * callers that have a stage row but no visitor.
 */
using static Vantoria.Game.Battle.Units.Records.QorForcedAttributeBattleData;

namespace Vantoria.Content.World.Tables;

/// <summary>Rules that only single visiting stages have, in the tables in which the game looks for them.</summary>
internal static class VisitorRows
{
    /// <summary>
    /// In seconds: a rush of 2 hours is written as 7200.
    /// </summary>
    const int Hour = 3600;

    /// <summary>Ten-thousandths.</summary>
    const int OfPercent = 100;

    /// <summary>Kinds of entries of an old box: a trade, a member of the party, whom another table recommends, or a worn item.</summary>
    const int Trade = 100, Member = 106, Thing = 101;

    /// <summary>Value for all ranks.</summary>
    const int AnyRank = 9;

    /// <summary>
    /// The finder's job number is added, so a companion has the same text in whatever stage he
    /// finds a box.
    /// </summary>
    const int FinderTexts = 734000000;

    /// <summary>
    /// Endings of column names, as in good_point_1_5; they must match the columns of the table.
    /// </summary>
    static readonly string[] ranks = ["1_5", "6_10", "11_15"];

    /// <param name="played">The row in the table of stages.</param>
    public static void Write(EventDef visitor, Row played, TableSet tables, TextBook texts, string source)
    {
        var stage = visitor.Stage.Id;
        // Each condition stands alone, so one stage can promise several bonuses. Only technical_1
        // and element_1 exclude each other: a twilight stage with attributes promises just
        // element_1.
        foreach (var (isPromised, bonus) in (ReadOnlySpan<(bool, string)>)
            [(visitor.Rush != null, "gold"), (visitor.Discount > 0, "cost"), (visitor.Tiaras > 0, "crown"),
                (visitor.Attributes != null && !visitor.IsTwilight, "technical_1"),
                (visitor.Lent != null, "Limit_party"), (visitor.IsLow, "limit_trans"), (visitor.IsTwilight, "element_1"),
                (visitor.Sand > 0, "clear_time"), (visitor.Rest > 0, "kick_wait"), (visitor.Rule != null, "other"),
                (visitor.Jewels.Length > 0, "jewel"), (visitor.Rags.Length > 0, "material")])
            if (isPromised)
                StageRows.Promise(visitor.Stage, tables, bonus);
        // Waves count from 1: stage 10133 with three waves has the rows 1013301 to 1013303.
        // Without tiaras the loop ends before its first round.
        for (var wave = 1; visitor.Tiaras > 0 && wave <= visitor.Stage.Waves.Length; wave++)
            tables["stagelvs"].Find(stage * 100 + wave)!["stage_tiara_num"] = visitor.Tiaras;

        if (visitor.Attributes is { } rates)
            CountAttributes(played, visitor.IsTwilight ? BattleTypes.NewAttribute : BattleTypes.ForcedAttributeResurrection,
                rates.Weaker, rates.Stronger);

        // Shares its column with CountAttributes and comes later, so this value stays when a
        // visitor has both; the points for the attributes remain.
        if (visitor.StayDown)
            played["suddenly_tecnical_flg"] = (int)BattleTypes.NotResurrection;

        if (visitor.Lent is { } lent)
        {
            var party = tables["mst_fixed_deck_stage_datas"].Add(stage, source);
            // The three lists run through the members in the same order, so that number, level and
            // weapon under one index belong to one companion.
            party.Fill("chara_{0}_id", 1, lent.Members.Select(name => Units.Named(name).Job));
            party.Fill("chara_{0}_lv", 1, lent.Members.Select(_ => lent.Level));
            // 0 for a companion without a weapon of his own, and for everybody when the party is
            // lent plain.
            party.Fill("chara_{0}_arms", 1, lent.Members.Select(name => !visitor.IsLentPlain && Units.Named(name) is { OwnWeapon: not null } own ? own.OwnWeaponId : 0));
            (party["hero_lv"], party["help_lv"]) = (lent.Level, lent.Level);
        }

        if (visitor.Needs is { } needed)
            played["need_npc_id"] = Units.Named(needed).Job;

        played["forbid_shot_count"] = visitor.Rest;

        if (visitor.Toll is { } toll)
        {
            var row = tables["mst_stage_event_use_material"].Add(stage, source);
            row.Fill("item_id_{0}", 1, toll.Things.Select(thing => thing.Item));
            row.Fill("item_num_{0}", 1, toll.Things.Select(thing => thing.Count));
        }

        if (visitor.Rush is { } rush)
        {
            // Both buffs get the same rhythm: on for the hours of the rush, then off for one hour.
            var times = tables["mst_buff_time"].Add(stage, source);
            (times["buff_a_on"], times["buff_a_off"], times["buff_b_on"], times["buff_b_off"]) = (rush.Hours * Hour, Hour, rush.Hours * Hour, Hour);
            times["buff_a_val"] = rush.Times;
        }

        foreach (var (kind, items) in (ReadOnlySpan<(DropItemType, (int Item, int Weight)[])>)[(DropItemType.JewelBox, visitor.Jewels),
            (DropItemType.RagBag, visitor.Rags)])
            if (items.Length > 0)
                StageRows.WriteBox(visitor.Stage, kind, items, tables, source);

        foreach (var box in visitor.OldBoxes)
        {
            var row = tables["mst_ancient_box_drops"].Add(stage, source);
            (row["enemy_id"], row["drop_item_id"], row["drop_rate"], row["rank_category"]) = (box.Enemy.Id, box.Item, box.Chance, AnyRank);
            // Trade is asked first, so a trade's box never counts as a member's, even with no
            // things listed. Of the others, an empty list means a member.
            if (box.IsForTrade)
            {
                (row["check_type"], row["chara_job_id"], row["equip_item_id"]) = ($"{Trade}", Units.Named(box.For).Job, "0");
            }
            else if (box.Things.Length == 0)
            {
                var finder = Units.Named(box.For);
                (row["check_type"], row["chara_job_id"], row["equip_item_id"]) = ($"{Member}", finder.Job, "0");
                texts.Add(FinderTexts + finder.Job,
                    Words.Around(("{0} can find an old box here.", "{0}は、ここで古い箱を見つけることがある。"), finder.Name), source);
                var advice = tables["mst_special_stage_npc"].Add(stage, source);
                (advice["npc_id"], advice["enable_flg"], advice["adv_flg"]) = (finder.Job, 1, 1);
                advice["txt_id1"] = advice["txt_id2"] = FinderTexts + finder.Job;
            }
            else
            {
                (row["check_type"], row["check_method"], row["equip_item_id"]) = ($"{Thing}", box.AsksForAll ? 1 : 2, string.Join(',', box.Things));
            }
            // The player is told of it.
            (row["box_design_flg"], row["adv_flg"]) = (1, 1);
            (row["box_design"], row["box_design_prefab"]) = (box.Look, box.Look);
        }
    }

    /// <summary>Elsewhere they count only at higher ranks.</summary>
    /// <param name="weaker">Percent of the damage against a weaker attribute.</param>
    public static void CountAttributes(Row played, BattleTypes type, int weaker, int stronger)
    {
        played["suddenly_tecnical_flg"] = (int)type;
        // All bands get the same values, so rank makes no difference here: 150 percent becomes
        // 15000.
        foreach (var band in ranks)
            (played["good_point_" + band], played["bad_point_" + band]) = (weaker * OfPercent, stronger * OfPercent);
    }
}
