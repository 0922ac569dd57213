using Vantoria.Content.Art.Figures;

namespace Vantoria.Content.World.Tables;

/// <summary>Writes the rows of a companion.</summary>
internal static class UnitRows
{
    /// <summary>Job number of the player's own character, which has no <see cref="UnitDef"/>.</summary>
    public const int Player = 0;

    const int TradeTexts = 2300000;
    const int WeaponTexts = 2200000;
    const int StatusBonusTexts = 2100000;
    const int SkillTexts = 1500000000;
    const int SkillNoteTexts = 1500001000;
    const int PlusOneTexts = 40000000;
    const int TickerTexts = 5000001, OwnWeaponTexts = 1700000000;
    public const int SkillLevels = 5;

    /// <summary>Level at which a companion finds something finer in his trade. From 60 on the player chooses.</summary>
    const int FinerWeaponFrom = 40;

    /// <summary>The weapon categories, which are the numbers of their trades.</summary>
    const int WeaponCategories = 800000935;

    /// <summary>Those who find room under a tea cosy.</summary>
    const int SmallOnes = 800002028;

    /// <summary>Companions from elsewhere are kept apart in lists by this.</summary>
    const int GuestGroup = 4;

    /// <summary>From here on a number alone tells the list: little ones, women of the terraces, heroes, people out of tales.</summary>
    const int FirstOwnKind = 400;

    /// <summary>The text that names its skill.</summary>
    public static int SkillNameOf(int job) => SkillTexts + job;

    public static int WeaponPower(int rank) => 20 + 16 * rank;

    public static int WeaponStep(int rank) => 6 + 4 * rank;

    public static void Write(TableSet tables, TextBook texts)
    {
        WriteLevels(tables);
        foreach (var unit in Units.All)
        {
            var source = $"{unit.Name.En}";
            WriteTexts(unit, texts, source);
            WriteUnit(unit, tables, source);
            foreach (var weapon in unit.Weapons)
                ItemRows.Write(weapon, tables, texts, source);
            if (unit.OwnWeapon != null)
                WriteOwnWeapon(unit, tables, texts, source);
            foreach (var form in ElementForm.Of(unit))
                WriteElementWeapon(form, tables, source);
        }
        List(WeaponCategories, Units.Hired.SelectMany(unit => unit.Weapons).Select(weapon => weapon.Category)
            .Concat(Units.All.Where(unit => unit.Teaches).Select(unit => unit.Job)).Distinct());
        List(SmallOnes, Units.All.Where(unit => Trades.Of(unit.Name.En).Build.IsSmall).Select(unit => unit.Job));

        void List(int id, IEnumerable<int> numbers)
        {
            var list = string.Join('$', numbers.Order());
            texts.Add(id, (list, list), "UnitRows.cs");
        }
    }

    /// <summary>One guest has the number by which the shop calls the page of all guests' weapons.</summary>
    static int TradeText(UnitDef unit) => TradeTexts + (unit.Job == (int)ItemCategory.COLLABO_CHARA_ONLY_WEAPON ? 1000 : 0) + unit.Job;

    /// <summary>Under the pictures of a skill. Guests and little ones have a range of their own.</summary>
    static int TickerText(int job) => TickerTexts + (job is >= 300 and < 500 ? 1_000_000 : 0) + job * 1000;

    static void WriteTexts(UnitDef unit, TextBook texts, string source)
    {
        texts.Add(unit.Job, unit.Name, source);
        texts.Add(TradeText(unit), unit.Trade, source);
        if (unit.PlayersWeaponId > 0)
        {
            texts.Add(WeaponTexts + unit.Job, unit.Trade, source);
            WriteBonus(unit.Job, unit.Trade);
        }
        // What a companion grows taller with is also counted for the player, who can't carry it.
        if (unit.FormerSelf is { } former)
            WriteBonus(unit.WeaponId / 10_000, former.Name);
        texts.Add(SkillTexts + unit.Job, unit.Skill, source);
        texts.Add(SkillNoteTexts + unit.Job, unit.SkillNote, source);
        texts.Add(TickerText(unit.Job), unit.SkillNote, source);
        texts.Add(TickerText(unit.Job) + 1, Skills.LevelWords.Of(unit), source);
        texts.Add(PlusOneTexts + unit.Job, Words.Around(("{0} grows stronger with each plus.", "{0}はプラスごとに強くなる。"), unit.Name), source);

        void WriteBonus(int category, Words owner) =>
            texts.Add(StatusBonusTexts + category, Words.Around(("{0}'s weapons", "{0}の武器"), owner), source);
    }

    static void WriteUnit(UnitDef unit, TableSet tables, string source)
    {
        var item = tables["itemdatas"].Add(unit.Job, source);
        item["text"] = unit.Job;
        item["rank"] = unit.Rank;
        item["sort"] = unit.Job;
        item["icon"] = unit.Job;

        ItemRows.OpenInCollection(unit.Job, tables, source);

        var allowed = tables["mst_npc_equip_allow_item_categories"].Add(unit.Job, source);
        // The category is common to all guests, and nobody ever finds their usual thing: most have nothing to choose from.
        if (!unit.IsGuest)
            allowed["item_category_id"] = unit.WeaponId / 10_000;
        else if (unit.OwnWeapon != null)
            (allowed["item_category_id"], allowed["item_category_id_2"]) = (unit.WeaponId, unit.OwnWeaponId);
        allowed["sort"] = unit.IsGuest && unit.Job < FirstOwnKind ? GuestGroup : 1;
        allowed["npc_only"] = unit.IsGuest;
        allowed["attribute"] = (int)unit.Side;
        allowed["rotation"] = 160;

        // The evolved form of the player's own trade is shown with the player's weapon.
        if (unit.IsTaller)
            tables["mst_character_help_player_weaponsetting"].Add(unit.Job, source)["weapon_id"] = unit.PlayersWeaponId;

        var ratio = tables["character_ratio"].Add(unit.Job, source);
        ratio["character_ratio"] = 1f + 0.1f * unit.Rank;
        ratio["character_type"] = KindOf(unit.Pattern);
        ratio["jobtext_id"] = TradeText(unit);

        for (var level = 1; level <= SkillLevels; level++)
        {
            var skill = tables["skilldatas"].Add(unit.Job * 100 + level, source);
            skill["text"] = SkillTexts + unit.Job;
            skill["price"] = level == SkillLevels ? 0 : 400 * (unit.Rank + 1) * level * level;
        }
    }

    /// <summary>Companions that strike one foe, reach many, or help others: each role counts more for the score of one kind of stage.</summary>
    static int KindOf(SkillPattern pattern) => pattern switch
    {
        SkillPattern.Blast or SkillPattern.Line or SkillPattern.Leap or SkillPattern.Shove => 1,
        SkillPattern.Ring or SkillPattern.Rain or SkillPattern.Homing or SkillPattern.Poison => 2,
        _ => 3,
    };

    static void WriteOwnWeapon(UnitDef unit, TableSet tables, TextBook texts, string source)
    {
        var own = tables["mst_special_skill_datas"].Add(unit.Job, source);
        own["job_id"] = unit.Job;
        own["item_weapon_id"] = unit.OwnWeaponId;
        if (unit.PlayersOwnWeaponId != unit.OwnWeaponId)
            own["players_weapon_id"] = unit.PlayersOwnWeaponId;
        own["power_up_rate"] = 120;
        // 0 for companions whose weapon is a part of their dress.
        own["weapon_model_type"] = unit.IsGuest ? 0 : 1;

        if (unit.FormOf != null || unit.OwnWeapon is not { } name)
            return;
        var text = OwnWeaponTexts + unit.OwnWeaponId;
        texts.Add(text, unit.SkillNote, source);
        texts.Add(text + 1, Words.Around(TextBook.NameAndNote, name, OwnWeapons.NoteOf(unit)), source);
        texts.Add(text + 2, Skills.LevelWords.Of(unit), source);
        foreach (var weapon in (HashSet<int>)[unit.OwnWeaponId, unit.PlayersOwnWeaponId])
            tables["skill_text_updata_datas"].Add(weapon, source)["rss_text_id"] = text;
    }

    static void WriteElementWeapon(ElementForm form, TableSet tables, string source)
    {
        // Of the rows of a companion the first is that of the weapon made for him.
        var row = tables["mst_special_skill_datas"].Add(form.Weapon.Id, source);
        (row["job_id"], row["item_weapon_id"], row["power_up_rate"], row["weapon_model_type"]) = (form.Who.Job, form.Weapon.Id, 115, 1);
        (row["attribute"], row["plus_cap_min"]) = ((int)form.Attribute, ElementForm.Copies);
        var words = tables["skill_text_updata_datas"].Add(form.Weapon.Id, source);
        (words["name_text_id"], words["rss_text_id"]) = (SkillNameOf(form.Like.Job), TickerText(form.Like.Job));
    }

    /// <summary>After so many levels a member of the party has the next one of his skill.</summary>
    public const int LevelsForSkill = 20;

    /// <summary>Of a member of the party.</summary>
    public static int SkillLevelAt(int level) => Math.Min(1 + level / LevelsForSkill, SkillLevels);

    static void WriteLevels(TableSet tables)
    {
        for (var level = 0; level <= Growth.TopLevel; level++)
        {
            var row = tables["levelups"].Add(level, "Growth.cs");
            row["exp_ball_0"] = level < Growth.TopLevel ? Balance.ExperienceAt(level) : 0;
            // Row 0 is the price of hiring.
            var price = level == 0 ? 800 : Balance.TrainingAt(level);
            row["npc_gold"] = price;
            row["t_npc_gold"] = 2 * price;
            row["npc_skilllv"] = row["t_npc_skilllv"] = SkillLevelAt(level);

            row["t_add_atk"] = (int)(Growth.Even.AttackAt(level) * 1.3f);
            row["t_add_hp"] = (int)(Growth.Even.HealthAt(level) * 1.3f);
            row["t_add_def"] = (int)(Growth.Even.DefenceAt(level) * 1.3f);
            WriteStatus(row, Player, Growth.Even, level);
            foreach (var unit in Units.All)
            {
                WriteStatus(row, unit.Job, (unit.FormOf ?? unit).FormerSelf is { } former ? unit.Growth.Beyond(former.Growth) : unit.Growth, level);
                row[$"npc_weapon_{unit.Job}"] = level < FinerWeaponFrom ? unit.WeaponId : unit.LaterWeaponId;
            }
        }
    }

    static void WriteStatus(Row row, int job, Growth growth, int level)
    {
        row[$"add_atk_{job}"] = growth.AttackAt(level);
        row[$"add_hp_{job}"] = growth.HealthAt(level);
        row[$"add_def_{job}"] = growth.DefenceAt(level);
    }
}
