using Vantoria.Content.Art.Toys;

namespace Vantoria.Content.World.Tables;

/// <summary>Writes the rows of an item, a dress or a pet.</summary>
internal static class ItemRows
{
    public const int NameTexts = 1000000000;

    /// <summary>Hit points of an accessory whose main effect is another one: for each star, and for each level.</summary>
    const int HealthOfOthers = 20, HealthStep = 5;

    const int PrincessSkillTexts = 1630000000, PrincessSkillAbout = PrincessSkillTexts + 5_000_000;
    const int DreamTexts = 1640000000;
    const int PetSkillTexts = 1610000000;
    const int PetKindTexts = 1600000300;

    static readonly Words[] petKinds = [("Good company", "おとも"), ("Finder", "見つけ上手"), ("Fighter", "戦い上手"), ("Protector", "守り上手")];

    /// <summary>Trades for whose weapons there are stones: kite makers, wick trimmers, herb cooks and letter runners.</summary>
    static readonly int[] tradesWithStones = [2, 4, 5, 6];

    /// <summary>Items level up five times; the last value is for the highest level.</summary>
    static readonly int[] Levels = [0, 1, 2, 3, 4, 5];

    /// <summary>Gauge points by rank that a whetstone or biscuit gives.</summary>
    static readonly int[] StonePoints = [20, 60, 180, 500, 1500];

    /// <summary>Price of a copy, by rank. Of a purse or chest it is what lies in it.</summary>
    public static readonly int[] Prices = [60, 200, 700, 2400, 8000, 25000];

    /// <summary>Shells for a copy, by rank. The shop takes only some things a month for them.</summary>
    static readonly int[] Shells = [1, 1, 2, 5, 12, 20];

    public static void Write(TableSet tables, TextBook texts)
    {
        foreach (var item in Items.All)
            Write(item, tables, texts, $"Items.cs, {item.Name.En}");
        foreach (var dress in Dresses.All)
            WriteDress(dress, tables, texts, $"Dresses.cs, {dress.Name.En}");
        foreach (var pet in Pets.All)
            WritePet(pet, tables, texts, $"Pets.cs, {pet.Name.En}");

        foreach (var (effect, words) in DressEffects.Texts)
            texts.Add(effect.TextId(), words, "DressEffect.cs");
        foreach (var (effect, words) in DressEffects.SubTextsOf)
            texts.Add(effect.TextId(), words, "DressEffect.cs");
        foreach (var (kind, name) in petKinds.Index())
            texts.Add(PetKindTexts + kind, name, "ItemRows.cs");
    }

    public static Row Write(ItemDef item, TableSet tables, TextBook texts, string source)
    {
        texts.Add(NameTexts + item.Id, item.Name, source);

        var row = tables["itemdatas"].Add(item.Id, source);
        row["category"] = item.Category;
        row["text"] = NameTexts + item.Id;
        row["rank"] = item.Rank;
        row["sort"] = item.Id;
        row["icon"] = item.Id;
        // Tickets can't be sold: theirs tells how many one of them stands for.
        row["clearance"] = QorItemIcon.IsTicket(item.Category) ? 1 : Prices[item.Rank];
        row["refining_value"] = IsStone(item.Category) ? StonePoints[item.Rank] : 10 * (item.Rank + 1);
        row.Fill("power_lv{0}", 0, Levels.Select(item.PowerAt));

        var shells = tables["mst_item_qz_value_datas"].Add(item.Id, source);
        (shells["item_id"], shells["qz_val"]) = (item.Id, Shells[item.Rank]);

        OpenInCollection(item.Id, tables, source);

        if (!item.IsWorn)
            return row;

        // About thirty battles' worth: the player gets only the experience that his items can still use.
        row.Fill("expball_lv{0}", 0, Levels.Select(level => 400 * (item.Rank + 2) << level));
        var upgrade = tables["itemmasters"].Add(item.Id, source);
        upgrade.Fill("gage_lv{0}", 0, Levels.Select(level => 40 * (item.Rank + 1) << level));
        upgrade.Fill("price_lv{0}", 0, Levels.Select(level => 25 * (item.Rank + 1) * (level + 1)));
        return row;
    }

    /// <summary>Without a date in the past an item counts as not yet published.</summary>
    public static void OpenInCollection(int item, TableSet tables, string source)
    {
        var row = tables["mst_collect_itemdatas"].Add(item, source);
        row["item_id"] = item;
        row["mCollecDate"] = "202001010000";
    }

    static void WriteDress(DressDef dress, TableSet tables, TextBook texts, string source)
    {
        Write(dress.Item, tables, texts, source);

        if (dress.Item.Category == (int)ItemCategory.ACCSE)
        {
            var accessory = tables["mst_accessory_datas"].Add(dress.Id, source);
            accessory["pow_type"] = (int)dress.Main;
            accessory.Fill("pow_param_lv{0}", 0, Levels.Select(dress.Item.PowerAt));
            accessory["param_text"] = dress.Main.TextId();
            accessory["sub_pow_type"] = (int)dress.Sub;
            accessory["sub_pow_param"] = dress.SubValue;
            accessory["sub_param_text"] = dress.Sub.TextId();
            // The power of the thing itself is the wearer's hit points, beside its effects, and that may be counted in ten-thousandths.
            if (dress.Main != DressEffect.Health)
                tables["itemdatas"].Find(dress.Id)!.Fill("power_lv{0}", 0,
                    Levels.Select(level => (dress.Rank + 1) * (HealthOfOthers + HealthStep * level)));
            return;
        }

        var row = tables["mst_princess_datas"].Add(dress.Id, source);
        row["pow_type"] = (int)dress.Main;
        row["param_text"] = dress.Main.TextId();
        row["sub_pow_type"] = (int)dress.Sub;
        row["sub_pow_param"] = dress.SubValue;
        row["sub_param_text"] = dress.Sub.TextId();
        row["sub_param_text2"] = dress.Sub.TextId();
        row["sub_param_icon"] = dress.Extra;

        if (!dress.IsDress)
            return;
        row["voice_id"] = (int)dress.Tone;
        var shown = tables["mst_expower_itemdatas"].Add(dress.Id, source);
        shown["body_name"] = UnitSteps.WardenBodyIn(dress.Id);
        shown["preset_name"] = "none";
        shown["size"] = 100;
        shown["rotation"] = 160;
        shown["goods_flg"] = true;
        shown["wrot_x"] = 13;
        shown["wrot_y"] = 160;
        shown["wrot_z"] = 350;

        if (dress.Second is { Effect: not DressEffect.None } second)
        {
            shown["pow2_type"] = (int)second.Effect;
            shown["param2_text"] = second.Effect.TextId();
            shown.Fill("power2_lv{0}", 0, Levels.Select(new ItemDef(dress.Id, dress.Name, dress.Rank, second.Power0, second.Step, "").PowerAt));
        }

        if (dress.Skill is not { } skill)
            return;
        texts.Add(PrincessSkillTexts + dress.Id, skill, source);
        var order = tables["princess_skill_datas"].Add(dress.Id, source);
        order["skill_text_id"] = PrincessSkillTexts + dress.Id;
        order.Fill("need_kick_num_{0}", 0, Levels.Select(level => 12 - level));
        var helper = Units.Of(dress.Helper);
        // A dream is told by its levels.
        if (!dress.HasDream)
        {
            texts.Add(PrincessSkillAbout + dress.Id, Words.Around(dress.IsHelperHushed
                ? ("{0} joins for one kick and takes no damage. A tap or a touch opens the ball of wool.",
                    "{0}が1キックだけ加わり、ダメージを受けない。毛糸玉は、タップか何かにふれると開く。")
                : ("{0} joins for one kick and takes no damage.", "{0}が1キックだけ加わり、ダメージを受けない。"), helper.Name), source);
            order["skill_explain_text_id"] = PrincessSkillAbout + dress.Id;
        }
        order["skill_type"] = (int)(dress.IsHelperHushed ? QorPrincessDressSkillData.DressSkillType.Enemy
            : QorPrincessDressSkillData.DressSkillType.NPC);
        if (dress.IsHelperHushed)
            (order["enemy_prefab_name"], order["enemy_ball_prefab_name"]) =
                (Art.Toys.CreatureSteps.GuestName(helper), Art.Toys.CreatureSteps.WoolBall);
        order["npc_job_id"] = helper.Job;
        order["equip_weapon_item_id"] = helper.WeaponId;
        order["attribute_type"] = (int)helper.Attribute;
        order["summon_skill_name"] = Skills.CommonSkills.Call;
        order["cutin_skill_name"] = Skills.CommonSkills.DressCalls;
        order["icon_id"] = dress.Id % 10000;
        order["rate"] = 100 + 50 * dress.Rank;
        order["characteristic_id"] = TraitRows.Companions + helper.Job;
        if (dress.Dream is { } dream)
            WriteDream(dress, dream, tables["mst_princess_dress10_datas"].Add(dress.Id, source), texts, source);
    }

    static void WriteDream(DressDef dress, DreamDef dream, Row row, TextBook texts, string source)
    {
        var text = DreamTexts + dress.Id * 10;
        row["effect_title_text"] = PrincessSkillTexts + dress.Id;
        foreach (var (i, level) in ((DreamLevel[])[dream.First, dream.Second]).Index())
        {
            texts.Add(text + i, level.Words, source);
            texts.Add(text + 2 + i, level.Asks, source);
            (row[$"effect_text{i + 1}"], row[$"condition_text{i + 1}"], row[$"effect_skill_name{i + 1}"]) = (text + i, text + 2 + i, level.Skill);
            (row[$"condition_type{i + 1}"], row[$"condition_num{i + 1}"]) = ((int)level.What, level.Count);
            row[$"param_icon{i + 1}"] = $"{dress.Id % 10000}_{i + 1}";
        }
        var gifts = dream.Gifts.CountBy(gift => gift).ToArray();
        row.Fill("drop_item_id{0}", 1, gifts.Select(gift => gift.Key));
        row.Fill("drop_item_num{0}", 1, gifts.Select(gift => gift.Value));
    }

    static void WritePet(PetDef pet, TableSet tables, TextBook texts, string source)
    {
        // The ticker shows the three texts after the skill's name.
        var skillText = PetSkillTexts + pet.Id % 10000 * 10;
        // A number follows the name, so the name has to contain the raised value.
        texts.Add(skillText, pet.Effect == DressEffect.None ? pet.Skill : DressEffects.NameOf(pet.Effect), source);
        texts.Add(skillText + 1, pet.Effect == DressEffect.None
            ? Words.Around(("{0} only keeps you company.", "{0}は、いっしょにいるだけ。"), pet.Name)
            : Words.Around(("{0}: for the whole party, while {1} follows you.", "{0}：{1}がついてくる間、全員に効く。"), pet.Skill, pet.Name),
            source);

        // A pet's power columns hold its skill's value at skill levels 1 to 5.
        var item = new ItemDef(pet.Id, pet.Name, pet.Rank, pet.Power0 - pet.PowerStep, pet.PowerStep, pet.Look);
        var goods = Write(item, tables, texts, source);
        (goods["power_lv0"], goods["refining_value"]) = (0, 10 * (pet.Rank + 1) * (pet.IsTasty ? 2 : 1));
        tables["mst_supporter_effect_datas"].Add(pet.Id, source)["effect_type"] = (int)pet.Effect;

        for (var level = 1; level <= pet.TopLevel; level++)
        {
            var row = tables["supporter_data"].Add(pet.Id * 100 + level, source);
            row["name_text_id"] = NameTexts + pet.Id;
            row["exp"] = level == pet.TopLevel ? 0 : 10 * (pet.Rank + 1) * (level + 1);
            row["gold"] = (25 + level) * (pet.Rank + 1);
            row["add_atk"] = level == 1 ? pet.Attack * 3 : pet.Attack / 2 + (level % 2) * (pet.Attack % 2);
            row["add_hp"] = level == 1 ? pet.Health * 3 : pet.Health / 2;
            row["Attribute"] = (int)pet.Attribute;
            row["speed"] = pet.Speed + 10 * level;
            row["exp_up_val"] = pet.IsTasty ? 2 : 0;
            row["disappear_flg"] = pet.IsFree ? 1 : 0;
            // Company is as good at any level: nobody has to feed it for more.
            row["skilllv"] = pet.Effect == DressEffect.None ? 1 : 1 + 4 * (level - 1) / Math.Max(pet.TopLevel - 1, 1);
            row["skill_name_id"] = skillText;
            row["skill_text_id"] = skillText;
            row["skill_icon_id"] = pet.Id % 10000;
            row["type_text_id"] = PetKindTexts + KindOf(pet.Effect);
        }
    }

    /// <summary>Index of the pet's talent, which is that of its effect.</summary>
    static int KindOf(DressEffect effect) => effect switch
    {
        DressEffect.None => 0,
        DressEffect.Attack or DressEffect.Criticals => 2,
        DressEffect.Health or DressEffect.Dodges or DressEffect.SoftKnocks => 3,
        _ => 1,
    };

    static bool IsStone(int category) =>
        tradesWithStones.Contains(category - (int)ItemCategory.MAGIC_STONE)
            || (ItemCategory)category is ItemCategory.MAGIC_STONE or ItemCategory.SUPPORTER_UPGRADE_STONE
            or ItemCategory.MAGIC_ACCSE_STONE or ItemCategory.MAGIC_DRESS_STONE or ItemCategory.MAGIC_EVENT_STONE
        || category == (int)ItemCategory.PRINCESS_ACCSE_HAND + (int)ItemCategory.MAGIC_STONE;
}
