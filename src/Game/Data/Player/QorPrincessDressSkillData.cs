/*
 * Loads what a dress does in battle from two tables by the id of the dress, either of which may
 * have no row for it. Initialize wraps both rows in Row, lets Read copy each column into its
 * property, and then sets the two properties that depend on whether the rows exist. Clear goes
 * through the same Read with rows that don't exist, so empty and loaded objects follow one set of
 * defaults. GetLimitKick and GetUseAssetBundleNames only read the result, so they come after a
 * load.
 */
namespace Vantoria.Game.Data.Player;

/// <summary>The skill of a princess's dress: after enough kicks it brings another unit into the battle.</summary>
public partial class QorPrincessDressSkillData
{
    /// <summary>
    /// Without Clear the attack rate would start at 0 instead of the default of 1 that a missing
    /// row gives.
    /// </summary>
    public QorPrincessDressSkillData() => Clear();

    /// <summary>
    /// No Clear is needed first, because Read assigns the defaults as well as the values found.
    /// </summary>
    public QorPrincessDressSkillData(int dressItemId) => Initialize(dressItemId);

    /// <summary>Kind of the skill's effect.</summary>
    public enum DressSkillType
    {
        None = 0,
        NPC = 1,
        Enemy = 2,
    }

    /// <summary>Counted events that unlock an effect of a dress of the highest rarity.</summary>
    public enum Rare10DressConditionsType
    {
        KickNum = 0,
        GetDonutNum = 1,
        GetCoinNum = 2,
        UseSkillNum = 3,
    }

    /// <summary>0 for a dress without a skill.</summary>
    public int DressItemId { get; set; }

    /// <summary>Kicks that the skill takes, by the level of the dress.</summary>
    public int SkillLv0LimitKick { get; set; }
    public int SkillLv1LimitKick { get; set; }
    public int SkillLv2LimitKick { get; set; }
    public int SkillLv3LimitKick { get; set; }
    public int SkillLv4LimitKick { get; set; }
    public int SkillLv5LimitKick { get; set; }

    public DressSkillType SkillType { get; set; }
    public int NpcJobId { get; set; }
    public int EquipWeaponItemId { get; set; }

    /// <summary>The ball from which the enemy comes.</summary>
    public string EnemyBallPrefabName { get; set; } = "";

    public string EnemyPrefabName { get; set; } = "";
    public int AttributeType { get; set; }

    /// <summary>Share of the hero's attack.</summary>
    public float SkillAttackRate { get; set; }

    public int SkillTextId { get; set; }
    public int SkillExplainId { get; set; }
    public int SkillIconId { get; set; }
    public string CutInSkillName { get; set; } = "";
    public string SummonSkillName { get; set; } = "";
    public int CharacteristicId { get; set; }

    /// <summary>
    /// Set from the existence of a row in the second table, not from a column. After a load that
    /// leaves it false, the numbers below are 0 and the texts empty.
    /// </summary>
    public bool IsRare10Dress { get; set; }
    public int DropItemId1 { get; set; }
    public int DropItemNum1 { get; set; }
    public int DropItemId2 { get; set; }
    public int DropItemNum2 { get; set; }
    public int DropItemId3 { get; set; }
    public int DropItemNum3 { get; set; }
    public int DropItemId4 { get; set; }
    public int DropItemNum4 { get; set; }
    public int EffectTitleText { get; set; }
    public int EffectText1 { get; set; }
    public int EffectText2 { get; set; }
    public string EffectSkillName1 { get; set; } = "";
    public Rare10DressConditionsType ConditionType1 { get; set; }
    public int ConditionText1 { get; set; }
    public int ConditionNum1 { get; set; }
    public string ParamIcon1 { get; set; } = "";
    public string EffectSkillName2 { get; set; } = "";
    public Rare10DressConditionsType ConditionType2 { get; set; }
    public int ConditionText2 { get; set; }
    public int ConditionNum2 { get; set; }
    public string ParamIcon2 { get; set; } = "";

    /// <summary>
    /// A Row with a null table never exists, so Read falls back to 0, to empty text, and to 100
    /// percent for the attack rate.
    /// </summary>
    public void Clear() => Read(new(null, 0), new(null, 0));

    /// <summary>
    /// Can be called again on the same object, since nothing of the previous dress survives Read.
    /// An id that neither table knows leaves the same state as Clear.
    /// </summary>
    public void Initialize(int dressItemId)
    {
        var skills = new Row(Table("princess_skill_datas"), dressItemId);
        var rarest = new Row(Table("mst_princess_dress10_datas"), dressItemId);
        // Has to come before the next two assignments, because Read resets both of these
        // properties and would wipe them out.
        Read(skills, rarest);
        IsRare10Dress = rarest.Exists;
        // A row in either table is enough. A dress found only in the second one keeps its id here
        // while its kick limits are 0 and its SkillType is None.
        DressItemId = skills.Exists || rarest.Exists ? dressItemId : 0;

        // If the manager or the table comes back null, the row counts as missing, so the load ends
        // with defaults instead of an exception.
        static QorTableData? Table(string name) => QorDataTableManager.Instance.Alive()?.GetTableData(name);
    }

    /// <summary>Assets that the skill needs.</summary>
    public List<string> GetUseAssetBundleNames()
    {
        // Enemies without the mark are part of another bundle.
        var enemies = new[] { EnemyBallPrefabName, EnemyPrefabName }.Where(name => name.StartsWith("P_", StringComparison.Ordinal));
        // An empty enemy name fails the prefix test and is gone already; the other four names can
        // still be empty here.
        List<string> names = [CutInSkillName, SummonSkillName, .. enemies, EffectSkillName1, EffectSkillName2];
        // Removes the empty names but not repeated ones: a name that stands in two columns is
        // returned twice.
        return names.FindAll(name => name != "");
    }

    /// <summary>
    /// Level 0 and levels outside 1 to 5 share the limit of level 0, so 6 gives SkillLv0LimitKick
    /// and not the one of level 5.
    /// </summary>
    public int GetLimitKick(int _lv) => _lv switch
    {
        1 => SkillLv1LimitKick,
        2 => SkillLv2LimitKick,
        3 => SkillLv3LimitKick,
        4 => SkillLv4LimitKick,
        5 => SkillLv5LimitKick,
        _ => SkillLv0LimitKick,
    };

    /// <summary>
    /// Clear and Initialize both rely on this method to overwrite old values. A new property that
    /// isn't assigned here would keep the value of the previous dress.
    /// </summary>
    void Read(Row skill, Row rarest)
    {
        DressItemId = 0;
        SkillLv0LimitKick = skill.Int("need_kick_num_0");
        SkillLv1LimitKick = skill.Int("need_kick_num_1");
        SkillLv2LimitKick = skill.Int("need_kick_num_2");
        SkillLv3LimitKick = skill.Int("need_kick_num_3");
        SkillLv4LimitKick = skill.Int("need_kick_num_4");
        SkillLv5LimitKick = skill.Int("need_kick_num_5");
        // The cast doesn't check the number, so one without a name in the enum is kept as it is. A
        // missing row gives None.
        SkillType = (DressSkillType)skill.Int("skill_type");
        NpcJobId = skill.Int("npc_job_id");
        EquipWeaponItemId = skill.Int("equip_weapon_item_id");
        EnemyBallPrefabName = skill.Text("enemy_ball_prefab_name");
        EnemyPrefabName = skill.Text("enemy_prefab_name");
        AttributeType = skill.Int("attribute_type");
        // The table holds percent: 150 becomes 1.5. Only a missing row or column counts as 100; a
        // 0 in the table stays 0.
        SkillAttackRate = skill.Int("rate", missing: 100) * 0.01f;
        SkillTextId = skill.Int("skill_text_id");
        SkillExplainId = skill.Int("skill_explain_text_id");
        SkillIconId = skill.Int("icon_id");
        CutInSkillName = skill.Text("cutin_skill_name");
        SummonSkillName = skill.Text("summon_skill_name");
        CharacteristicId = skill.Int("characteristic_id");

        IsRare10Dress = false;
        DropItemId1 = rarest.Int("drop_item_id1");
        DropItemNum1 = rarest.Int("drop_item_num1");
        DropItemId2 = rarest.Int("drop_item_id2");
        DropItemNum2 = rarest.Int("drop_item_num2");
        DropItemId3 = rarest.Int("drop_item_id3");
        DropItemNum3 = rarest.Int("drop_item_num3");
        DropItemId4 = rarest.Int("drop_item_id4");
        DropItemNum4 = rarest.Int("drop_item_num4");
        EffectTitleText = rarest.Int("effect_title_text");
        EffectText1 = rarest.Int("effect_text1");
        EffectText2 = rarest.Int("effect_text2");
        EffectSkillName1 = rarest.Text("effect_skill_name1");
        // A missing row gives 0, which is KickNum, so the type alone doesn't tell whether there is
        // a condition.
        ConditionType1 = (Rare10DressConditionsType)rarest.Int("condition_type1");
        ConditionText1 = rarest.Int("condition_text1");
        ConditionNum1 = rarest.Int("condition_num1");
        ParamIcon1 = rarest.Text("param_icon1");
        EffectSkillName2 = rarest.Text("effect_skill_name2");
        ConditionType2 = (Rare10DressConditionsType)rarest.Int("condition_type2");
        ConditionText2 = rarest.Int("condition_text2");
        ConditionNum2 = rarest.Int("condition_num2");
        ParamIcon2 = rarest.Text("param_icon2");
    }

    /// <summary>A row that may be missing, of a table that may lack columns.</summary>
    readonly struct Row(QorTableData? table, int id)
    {
        public bool Exists => table != null && table.ContainsId(id);

        /// <summary>
        /// Tests the row and the column before reading, and uses the fallback when either is
        /// absent. A value that is present is returned even when it is 0.
        /// </summary>
        public int Int(string column, int missing = 0) => Exists && table!.ContainsKey(column) ? table.GetIntFromId(id, column) : missing;

        /// <summary>
        /// Turns null into empty text, which GetUseAssetBundleNames needs because it calls
        /// StartsWith on the enemy names.
        /// </summary>
        public string Text(string column) => Exists && table!.ContainsKey(column) ? table.GetStringFromId(id, column) ?? "" : "";
    }
}
