/*
 * Lists the table columns that the code asks for by name but that hold nothing in this world, so
 * that each is either filled or excused with a reason. ReadNames collects the text literals of two
 * assemblies, IdleColumns compares one table's columns and cells with them, and FindColumns hands
 * the findings to the excuses. A finding is a plain string, either a bare table name,
 * "table.column", or "table.column#" for a whole numbered list. The excuses are matched by that
 * text, so a change to its form must be made in both places.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text.RegularExpressions;

namespace Vantoria.Content.World;

// Columns of the tables that the code reads and no row fills.
internal static partial class IdleRules
{
    /// <summary>
    /// The reason comes first in each entry, then the findings it covers, spelled exactly as
    /// IdleColumns yields them. A bare name such as levelups_ratio stands for a table without rows,
    /// "#" for a numbered list that is idle as a whole, and a real number, as in
    /// levelups.npc_weapon_0, for one gap in a list that is otherwise used.
    /// </summary>
    static readonly Excuses<string> columns = new()
    {
        { "players earn them; only the fullest record, which pictures of all screens are drawn with, begins with some", "accounts.medals", "accounts.shells" },
        {
            "bars or hides a row, and none is", "mst_limit_ranking_datas.dflg", "mst_special_stage_dress.hide_flg", "mst_special_stage_npc.hide_flg",
            "mst_ancient_box_drops.hide_flg",
            "stagecompositedispdata.limit_flag", "mst_achievements.m_user_type"
        },
        {
            "leads to a page or a picture on the web, and this world has its own inside", "battlepausebannerdata", "ticker.url",
            "banners.use_browser",
            "worldmap_event_details_datas.url", "mst_treasure_system_datas.web_url"
        },
        { "prices fall on the days of sales.csv", "mst_item_upgrade_ratio", "levelups_ratio", "item_rank_ratio", "supporter_data.cost_ratio", "stagedatas.off_stage_admission_value" },
        {
            "replaces the usual text or picture", "skilldatas.name_text_id", "skilldatas.text#", "skilldatas.skill_preview#_loop", "mst_princess_datas.model_id", "mst_expower_itemdatas.preset_name",
            "skill_text_updata_datas.skill_icon_name", "mst_special_skill_datas.skill_preview_type", "mst_achievements.item_list_id",
            "mst_frontier_stagedatas.message_text_id"
        },
        { "the whole world is loaded at once", "stagedatas.bundle_load", "stagedatas.asset_download_size" },
        {
            "0 is the value that is meant", "mst_fixed_deck_stage_datas.type", "mst_friend_boost.type",
            "mst_lvchange_gimmickprs.def_lv_#", "mst_buff_time.epoc_start_time",
            "mst_npc_equip_allow_item_categories.poison_resist", "mst_plusone_datas.plus_cap_min",
            "stagetutorialdata.start_rank_min", "newattributesettingdata.previous_boss_stage_id", "item_master_bonus.type", "item_master_bonus.rank",
            "stagelvs.coin_none_prob"
        },
        { "only another column of this name is read", "princess_skill_datas.category", "mst_princess_datas.sub_param_icon2" },
        { "gifts change the listed traits instead", "characteristic_new_datas" },
        {
            "kites show the bonuses of a stage, and no stage has these", "worldmap_event_buff_datas.platinum", "worldmap_event_buff_datas.rainbow",
            "worldmap_event_buff_datas.exp", "worldmap_event_buff_datas.technical_#", "worldmap_event_buff_datas.element_#"
        },
        {
            "a lesson shows as much as its words need", "stagetutorialdata.data1_3", "stagetutorialdata.data1_4", "stagetutorialdata.data1_5",
            "stagetutorialdata.data2_1", "stagetutorialdata.data2_2", "stagetutorialdata.data2_3", "stagetutorialdata.data2_4", "stagetutorialdata.data2_5"
        },
        { "members are counted from 1", "levelups.npc_weapon_0" },
        { "the first task is to win, and needs no number", "stagelvs.mission_value_01" },
        { "a puzzle has two waves, and each takes a kick", "mst_frontier_stagedatas.puzzle_bonus_1" },
        { "light beats dark, dark beats light, and neither beats anything else", "newattributesettingdata.targetattribute#" },
        { "what falls on a stage lies in one group, with a weight for each thing", "stagedrops.group_#", "stagedrops.prob_#" },
        { "each score that is reached gives a thing of its own", "score_bonuses.item_id_#", "score_bonuses.item_num_#" },
        { "a stage has one extra battle", "stagedatas.ex_sp_prob", "mst_stage_guerrilla" },
        { "how much of a blow comes back follows from the foe's kind, its level and the distance", "enemys.reflect_rate" },
    };

    /// <summary>Tables that share a name of a column are taken for read alike.</summary>
    static IEnumerable<Problem> FindColumns(TableSet tables)
    {
        // Read once, ahead of the loop over the tables, because it goes through two whole assembly
        // files.
        var read = ReadNames();
        return columns.Judge("Columns", tables.All.SelectMany(table => IdleColumns(table, read)), "the code reads it, and no row fills it");
    }

    /// <summary>
    /// A list of numbered columns may end with empty ones, once more than one of them is used: that is room to spare. One that is empty among them
    /// means something of its own.
    /// </summary>
    internal static IEnumerable<string> IdleColumns(WorldTable table, IReadOnlySet<string> read)
    {
        var name = table.Schema.Name;
        var rows = table.Rows.ToArray();
        // Without rows there are no cells to judge, so the table is named as a whole instead of
        // once for each column.
        if (rows.Length == 0)
            return [name];
        var idle = new List<string>();
        // Index comes before Skip, so column.Index still points at the right cell after the first
        // column is left out. Names that differ only in their numbers share a group: data1_3 and
        // data2_1 both become data#_#. A cell that is empty, "0" or "none" does not count as
        // filled, so a column that means its zeros needs an excuse.
        var lists = table.Schema.Columns.Index().Skip(1).Where(column => IsRead(column.Item.Name))
            .GroupBy(column => Number().Replace(column.Item.Name, "#"), column => (column.Item.Name, IsFilled: rows.Any(row =>
                row[column.Index] is { Text: not (null or "" or "0" or "none") })));
        foreach (var list in lists)
        {
            var places = list.ToArray();
            // A lone column is idle when no row fills it, a numbered list when fewer than two of
            // its columns are filled. Otherwise only the gaps before the last filled column are
            // named: of five columns with 1, 2 and 4 filled, the third is reported and the fifth
            // is room to spare.
            if (places.Count(place => place.IsFilled) < Math.Min(places.Length, 2))
                idle.Add($"{name}.{(places.Length > 1 ? list.Key : places[0].Name)}");
            else
                idle.AddRange(places[..Array.FindLastIndex(places, place => place.IsFilled)].Where(place => !place.IsFilled)
                    .Select(place => $"{name}.{place.Name}"));
        }
        return idle;

        // The number is put in by the code, wherever it stands.
        bool IsRead(string column) => read.Contains(column)
            || Enumerable.Range(1, column.Length - 1).Any(end => char.IsAsciiDigit(column[end]) && read.Contains(column[..end]));
    }

    /// <summary>
    /// Matches a whole run of digits, so that item_9 and item_10 fall into the same list.
    /// </summary>
    [GeneratedRegex("[0-9]+")]
    private static partial Regex Number();

    /// <summary>All texts in the code of the game and its server, up to the place of a number.</summary>
    static HashSet<string> ReadNames()
    {
        var read = new HashSet<string>();
        foreach (var code in (Assembly[])[typeof(GameAssembly).Assembly, typeof(Server.PackingSign).Assembly])
        {
            // Needs an assembly that lies on disk as a file, since Location is empty for one
            // loaded from memory. Disposing the reader closes the stream too.
            using var file = new PEReader(File.OpenRead(code.Location));
            var texts = file.GetMetadataReader();
            // Offset 0 of this heap holds an empty entry, so the walk starts at 1. Cutting at the
            // brace turns a format such as "item_{0}" into "item_", which IsRead then finds as the
            // start of item_3. A text that begins with a brace leaves an empty one, which matches
            // nothing, as IsRead tries starts of one letter or more.
            for (var text = MetadataTokens.UserStringHandle(1); !text.IsNil; text = texts.GetNextHandle(text))
                read.Add(texts.GetUserString(text).Split('{')[0]);
        }
        return read;
    }
}
