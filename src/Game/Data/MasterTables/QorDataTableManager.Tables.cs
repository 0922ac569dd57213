namespace Vantoria.Game.Data.MasterTables;

public partial class QorDataTableManager
{
    /// <summary>The bundles of the master tables, in loading order.</summary>
    internal static readonly string[] DataTablePrefabs =
    [
        "P_itemdatas", "P_itemmasters", "P_textdata", "P_text_event_data", "P_text_item_data", "P_text_startup_data", "P_spritedata",
        "P_stagedatas", "P_enemys", "P_levelups", "P_missions", "P_areadata", "P_mst_princess_datas", "P_skilldatas",
        "P_item_master_bonus", "P_mst_quests", "P_losstipsdata", "P_battlepausebannerdata", "P_ngworddata", "P_mst_buff_time",
        "P_helpdata", "P_perfectclearbonus", "P_npcweaponcategory", "P_poisonadd", "P_poisonvalue", "P_mst_collect_itemdatas",
        "P_levelups_ratio", "P_item_rank_ratio", "P_mixed_itemdatas", "P_mst_item_unions", "P_helplist", "P_helptextdata",
        "P_mst_achievements", "P_character_ratio", "P_supporter_data", "P_mst_achievemets_group", "P_stagetutorialdata",
        "P_mst_item_upgrade_ratio", "P_random_stage_datas", "P_mst_search_items", "P_mst_stage_guerrilla", "P_mst_supporter_evolution",
        "P_mst_supporter_master_bonus", "P_mst_helper_sp", "P_mst_special_stage_dress", "P_mst_casino_slot_reel", "P_mst_casino_slot_odds",
        "P_mst_casino_slot_prob", "P_mst_casino_slot_freegame", "P_mst_casino_slot_reel_stop", "P_mst_casino_slot_defeat",
        "P_mst_casino_slot_enemy", "P_mst_casino_enemy_model", "P_mst_special_skill_datas", "P_mst_extra_coin_buff",
        "P_mst_supporter_effect_datas", "P_worldmap_event_buff_datas", "P_mst_plusone_datas", "P_mst_plusone_group_datas",
        "P_mst_buff_datas", "P_mst_deck_effect_datas", "P_world_map_drop_item_list", "P_special_item_bgm_datas",
        "P_princess_voice_group_datas", "P_princess_skill_datas", "P_mst_advertisement_datas", "P_mst_treasure_system_datas",
        "P_limit_rank_percnet_datas", "P_mst_limit_ranking_datas", "P_characteristic_list_datas", "P_characteristic_details_datas",
        "P_member_filter_datas", "P_mst_item_qz_value_datas", "P_mst_fixed_deck_stage_datas", "P_leader_skill_datas",
        "P_mst_lvchange_enemyprs", "P_mst_subjugation_enemylvs", "P_mst_subjugation_enemys", "P_mst_rewards", "P_mst_friend_boost",
        "P_longtype_hp_enemys", "P_worldmap_event_details_datas", "P_mst_lvchange_gimmickprs", "P_mst_extra_exp_buff",
        "P_mst_frontier_item_unions", "P_tec_terms_datas", "P_mst_frontier_stagedatas", "P_planet_datas", "P_galaxy_datas",
        "P_boss_stage_datas", "P_mst_sss_herobonus", "P_mst_sss_friendbonus", "P_mst_sss_sweets_point", "P_mst_expower_itemdatas",
        "P_mst_drop_increase_setting", "P_newattributesettingdata", "P_mst_accessory_datas", "P_characteristic_new_datas",
        "P_characteristic_effect_datas", "P_stagecompositedispdata", "P_buffabilitydataarea", "P_mst_extra_coin_buff_item",
        "P_mst_thief_itemdata", "P_mst_extra_material_buff", "P_storylistadddata", "P_mst_extra_jewel_buff",
        "P_characteristic_change_datas", "P_mst_character_help_player_weaponsetting", "P_skill_text_updata_datas",
        "P_characteristic_release_datas", "P_mst_special_stage_npc", "P_mst_stage_event_use_material", "P_mst_redraw_ticket_info",
        "P_mst_princess_dress10_datas", "P_mst_blacksmith_event", "P_mst_ancient_box_drops",
    ];
}
