using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using Vantoria.Game.Battle.Families.Bakers;
using static Vantoria.Game.Data.Player.QorPrincessEquipItem;

namespace Vantoria.Content.World;

/// <summary>
/// Finds unused rules: classes that no template has, effects, traits and items that nothing gives, columns that the code reads and no row fills.
/// Exceptions are listed here with their reason, and are reported once something uses them.
/// </summary>
internal static class IdleRules
{
    const string NameOnly = "only a name: no rule asks for it", ByCode = "given by the classes of units, not by templates";

    static readonly Idle<BuffType> effects = new()
    {
        { ByCode, BuffType.Onmyouji, BuffType.SuperOnmyouji, BuffType.DamageReflect, BuffType.ForbidShot },
        { "the same as Stun, which this world uses", BuffType.Curse },
        { "quilts that bells ring off are worn by their owners themselves", BuffType.ATFieldEva },
        {
            "one kind of honey helps against every humbug", BuffType.SSSHero02, BuffType.SSSHero03, BuffType.SSSHero04,
            BuffType.SSSHero05, BuffType.SSSHero06,
            BuffType.SSSAlien02, BuffType.SSSAlien03, BuffType.SSSAlien04, BuffType.SSSAlien05, BuffType.SSSAlien06
        },
    };

    static readonly Idle<UnitFeature> features = new()
    {
        {
            ByCode, UnitFeature.Undead, UnitFeature.HideFromSearch, UnitFeature.Flying, UnitFeature.InvalidInstantDeath, UnitFeature.InvalidBadStatus,
            UnitFeature.InvalidReflectDamage, UnitFeature.PriorityHit, UnitFeature.OneMoreAttack, UnitFeature.Player,
            UnitFeature.Friend, UnitFeature.Npc,
            UnitFeature.Enemy, UnitFeature.Gimmick, UnitFeature.Preview
        },
        {
            NameOnly, UnitFeature.VadiroMajo, UnitFeature.HatsuneTreasureChest, UnitFeature.Female, UnitFeature.Male,
            UnitFeature.FairyTailNPC, UnitFeature.EvaAngel,
            UnitFeature.ReZero, UnitFeature.Zedure, UnitFeature.Inucurry, UnitFeature.Lilith, UnitFeature.LightElement, UnitFeature.DarkElement
        },
    };

    static readonly Idle<AttackFeature> blows = new() { { "skills that fell at once say so in their elements", AttackFeature.InstantDeath } };

    static readonly Idle<ChangeStateType> changes = new() { { "weak spots of a boss belong to all ranks", ChangeStateType.ToWeak } };

    static readonly Idle<BattleStageType> stages =
        new() { { "its only rule is a mark on sensors, which this world's stages do without", BattleStageType.TenMillion } };

    static readonly Idle<BattleWaveType> waves = new()
    {
        { "all backgrounds fade between waves", BattleWaveType.NoBgAlphaFade },
        { NameOnly, BattleWaveType.TenMillion },
    };

    static readonly Idle<EventStageType> visits = new()
    {
        { "stages of the map itself, which don't visit", EventStageType.None },
        { "plays like Seasonal or Collabo, which the calendar uses", EventStageType.Normal, EventStageType.LevelChange_Collabo },
        { "a stage that refuses some says so in its own row, whatever its kind", EventStageType.BanKakusei },
        { "stages with a single win are ClearTwoTime stages, which count their wins", EventStageType.OneTime, EventStageType.ClearOneTime, EventStageType.ClearOneTimeConnection },
    };

    static readonly Idle<MainEffectType> mainEffects = new()
    {
        {
            "companions find these (Finds), clothes find boxes of wood, silver and gold", MainEffectType.JewelleryBoxUp, MainEffectType.MaterialBagUp,
            MainEffectType.PlatinumBoxUp
        },
        { "enemies and intruders come as the stage says", MainEffectType.RareMonsterUp, MainEffectType.BigCrownUp, MainEffectType.IntrusionChanceUp },
    };

    static readonly Idle<SubEffectType> subEffects = new()
    {
        { NameOnly, SubEffectType.Unknown07 },
        {
            "second effects are experience, gold and coins; the rest are main ones", SubEffectType.RareMonsterUp, SubEffectType.BigCrownUp,
            SubEffectType.ReflectDamageReduction,
            SubEffectType.IntrusionChanceUp, SubEffectType.WoodenBoxUp, SubEffectType.RedBoxUp, SubEffectType.MaterialBagUp,
            SubEffectType.PlatinumBoxUp
        },
    };

    static readonly Idle<string> parts = new()
    {
        {
            "for trying things out in a scene of one's own", nameof(QorBattleControllerTest), nameof(QorPetTest), nameof(QorSkillManagerTest),
            nameof(QorSkillTest), nameof(QorSkillOnceDisplay), nameof(QorBattleResult), nameof(QorSceneGUIBase)
        },
        {
            "backgrounds for great attacks: cut-ins bring their own", nameof(QorBattleUltimateBG2), nameof(QorBattleMoveUltimateBG),
            nameof(QorBattleHaganeBG), nameof(QorBattleMikuBG), nameof(QorBattleEvaBG), nameof(QorBattleVerozaBG), nameof(QorBattleDevilZedareBG),
            nameof(QorReplaseShader)
        },
        {
            "looks for landscapes: these are lit and moved by their materials", nameof(QorLensFlareChanger), nameof(QorMaterialTextureController),
            nameof(QorRendererScaleFadeOut),
            nameof(QorRendererScaleSwitcher), nameof(QorStageAnimationSync), nameof(QorStageMaterialChanger), nameof(QorVirticalCameraOffset),
            nameof(QorWaveBGScroller),
            nameof(QorStage2_AllComponentsSet)
        },
        {
            "looks for effects and labels: these are made without them", nameof(QorSkill2UpdateScale), nameof(QorSkill2Zedare),
            nameof(QorParticleAutoScaling),
            nameof(QorParticleFadeOutController), nameof(QorParticleManagerCountDown), nameof(QorParticleModelManager),
            nameof(QorSkillParticleScaling),
            nameof(QorIconMoveEffectController), nameof(QorLyricDataStoreTitleSetting), nameof(QorBattleSkillGUI), nameof(QorPrincessSkillFlashTween),
            nameof(QorSSSAlienBuffIconSetting), nameof(QorTrailRenderer), nameof(QorTrailColorRenderer),
            nameof(QorCameraProjection), nameof(QorObjectPosFix)
        },
        { "the scenery of a wave stands there from the beginning, and so do its ships", nameof(QorPutShip), nameof(QorPutAssetObject), nameof(QorWavePrivateObject) },
        {
            "whatever hangs above a foe falls by a skill of its own: on a rope it would swing onto the nearest board", nameof(QorSkillExForceElement),
            nameof(QorSkillSpringJointElement), nameof(QorSkillUnlinkSpringElement2)
        },
        { "the second kind does the same, for several effects", nameof(QorReducePercentDamageData) },
        { "an effect has the same picture wherever it is seen", nameof(QorOverwriteBuffIconData) },
        { "no tickets are sold in a battle", nameof(QorBattleContinueTicketShopGUI) },
        { "takes notice of sums that are shown elsewhere", nameof(QorBattleTotalDamageManagerGUI) },
    };

    static readonly Idle<string> columns = new()
    {
        { "players earn them; only the fullest record, which pictures of all screens are drawn with, begins with some", "accounts.medals", "accounts.shells" },
        {
            "bars or hides a row, and none is", "mst_limit_ranking_datas.dflg", "mst_special_stage_dress.hide_flg", "mst_special_stage_npc.hide_flg",
            "mst_ancient_box_drops.hide_flg",
            "stagecompositedispdata.limit_flag", "mst_achievements.m_user_type", "mst_quests.mPopupFlag"
        },
        {
            "leads to a page or a picture on the web, and this world has its own inside", "battlepausebannerdata", "ticker.url",
            "banners.use_browser", "banners.img1_url", "banners.img2_url",
            "worldmap_event_details_datas.url", "mst_treasure_system_datas.web_url"
        },
        { "prices fall on the days of sales.csv", "mst_item_upgrade_ratio", "levelups_ratio", "item_rank_ratio", "supporter_data.cost_ratio", "stagedatas.off_stage_admission_value" },
        {
            "replaces the usual text or picture", "skilldatas.name_text_id", "mst_princess_datas.model_id", "mst_expower_itemdatas.preset_name",
            "skill_text_updata_datas.skill_icon_name", "mst_special_skill_datas.skill_preview_type", "mst_achievements.item_list_id",
            "mst_frontier_stagedatas.message_text_id",
            "stagedatas.event_stage_text_second"
        },
        { "the whole world is loaded at once", "stagedatas.bundle_load", "stagedatas.asset_download_size" },
        {
            "0 is the value that is meant", "mst_fixed_deck_stage_datas.type", "mst_friend_boost.type",
            "mst_lvchange_gimmickprs.def_lv_", "mst_buff_time.epoc_start_time",
            "mst_npc_equip_allow_item_categories.poison_resist", "mst_plusone_datas.plus_cap_min", "stagetutorialdata.start_type",
            "stagetutorialdata.start_rank_min",
            "stagetutorialdata.start_rank_max", "newattributesettingdata.previous_boss_stage_id", "item_master_bonus.type", "item_master_bonus.rank",
            "stagelvs.coin_none_prob"
        },
        { "only another table's column of this name is read", "princess_skill_datas.category", "mst_special_stage_dress.val" },
        { "feats have no end, so that later players can do them all", "mst_achievements.mClient_end_date", "mst_achievements.mDisplayTime" },
        { "gifts change the listed traits instead", "characteristic_new_datas", "characteristic_release_datas" },
        {
            "kites show the bonuses of a stage, and no stage has these", "worldmap_event_buff_datas.platinum", "worldmap_event_buff_datas.rainbow",
            "worldmap_event_buff_datas.exp"
        },
        { "the finest dress helps in the battle and brings nothing along", "mst_princess_dress10_datas.drop_item_id", "mst_princess_dress10_datas.drop_item_num" },
        { "a stage has one extra battle", "stagedatas.ex_sp_prob", "mst_stage_guerrilla" },
    };

    const string LevelCoins = "prizes of coins that grow with the player's level", FavouriteFood = "food for one pet alone",
        MoreBreath = "more breath for the Medal House",
        FinerWeapon = "a companion's finer weapon at a higher level";

    static readonly Idle<string> kinds = new()
    {
        { "counted in ten thousands; purses and chests hold a few hundred", LevelCoins },
        { "a pet with food of its own takes no other, and all are to grow by the same biscuits", FavouriteFood },
        { "the till restores it", MoreBreath },
    };

    /// <summary>Tables that hand out items, with the columns that name them.</summary>
    static readonly (string Table, string Column)[] gifts =
    [
        ("draw_items", "item_id"), ("prizes", "item_id"), ("dropgroups", "item_"), ("mst_item_unions", "rid"), ("mst_item_unions", "rid2_"),
        ("mst_achievements", "item_id_"),
        ("mst_rewards", "item_id_"), ("mst_frontier_item_unions", "item_id"), ("mst_supporter_evolution", "evol_id"),
        ("login_days", "item_id"), ("mail", "item_id"),
    ];

    static readonly Idle<int> items = new()
    {
        { "everybody has them from the beginning", 980001, 2500001 },
        { "the server gives them by itself", Recipes.FirstSoup, 960003, 990001, 2470001 },
    };

    public static IEnumerable<Problem> Find(TableSet tables, IReadOnlyCollection<Template> templates)
    {
        Component[] packed = [.. templates.SelectMany(template => template.GetAllBelow<Component>(inactive: true))];
        var units = packed.OfType<QorBattleController2>().ToArray();
        return
        [
            .. FindParts(packed),
            .. Values("Effects on units", packed.SelectMany(Given), effects, "nothing gives it"),
            .. Values("Features of units", Flags(units.Select(unit => unit.unitFeature)), features, "no unit has it"),
            .. Values("Features of blows", Flags(packed.OfType<BlowElement>().Select(blow => blow.attackFeature)), blows, "no blow has it"),
            .. Values("Changes of enemies", Numbers<ChangeStateType>(tables, "enemys", "change_type"), changes, "no enemy has it"),
            .. Values("Kinds of stages", packed.OfType<QorWaveStage>().Select(stage => stage.battleStageType), stages, "no stage is one"),
            .. Values("Kinds of waves", packed.OfType<QorStage2>().Select(stage => stage.battleWaveType), waves, "no wave is one"),
            .. Values("Visits of stages", Numbers<EventStageType>(tables, "events", "event_type"), visits, "no stage comes so"),
            .. Values("Main effects of worn items", [.. Numbers<MainEffectType>(tables, "mst_princess_datas", "pow_type"),
                .. Numbers<MainEffectType>(tables, "mst_supporter_effect_datas", "effect_type"),
                .. Numbers<MainEffectType>(tables, "mst_accessory_datas", "pow_type"),
                .. Numbers<MainEffectType>(tables, "mst_expower_itemdatas", "pow2_type")], mainEffects, "nothing has it"),
            .. Values("Second effects of worn items", [.. Numbers<SubEffectType>(tables, "mst_princess_datas", "sub_pow_type"),
                .. Numbers<SubEffectType>(tables, "mst_accessory_datas", "sub_pow_type")], subEffects, "nothing has it"),
            .. FindColumns(tables),
            .. FindItems(tables),
            .. FindKinds(tables),
        ];
    }

    /// <summary>Prints the exceptions and their reasons.</summary>
    public static int List()
    {
        foreach (var list in (IPrinted[])[effects, features, blows, changes, stages, waves, visits, mainEffects, subEffects,
            parts, columns, items, kinds])
            list.Print();
        return 0;
    }

    /// <summary>
    /// Classes of units and elements that no template has, and other parts of battles that no code creates. Base classes count as used with their
    /// heirs.
    /// </summary>
    internal static IEnumerable<Problem> FindParts(IEnumerable<Component> packed)
    {
        var used = packed.Select(part => part.GetType()).ToHashSet();
        // The screens of a battle are shipped with the program and not read here: code that creates such a part names its class.
        var names = MadeParts();
        Type[] made = [.. typeof(GameAssembly).Assembly.GetTypes().Where(type => names.Contains(type.Name))];
        var idle = typeof(GameAssembly).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(Component))
            && type.Namespace!.StartsWith("Vantoria.Game.Battle")).Where(type => !used.Any(type.IsAssignableFrom)
            && (type.IsSubclassOf(typeof(QorBattleController2)) || type.IsSubclassOf(typeof(QorSkillBaseElement2))
                || !made.Any(type.IsAssignableFrom)));
        return parts.Judge("Classes", idle.Select(type => type.Name), "no template has it");
    }

    /// <summary>Names of the classes that code adds to an object by <c>With</c>, <c>Add</c> and their like.</summary>
    static HashSet<string> MadeParts()
    {
        var made = new HashSet<string>();
        foreach (var code in (Assembly[])[typeof(IdleRules).Assembly, typeof(GameAssembly).Assembly])
        {
            using var file = new PEReader(File.OpenRead(code.Location));
            var names = file.GetMetadataReader();
            for (var i = 1; i <= names.GetTableRowCount(TableIndex.MethodSpec); i++)
            {
                var call = names.GetMethodSpecification(MetadataTokens.MethodSpecificationHandle(i));
                if (!MayMake(names, call.Method))
                    continue;
                var types = names.GetBlobReader(call.Signature);
                types.ReadSignatureHeader();
                for (var count = types.ReadCompressedInteger(); count > 0 && types.ReadSignatureTypeCode() == SignatureTypeCode.TypeHandle; count--)
                    made.Add(NameOf(names, types.ReadTypeHandle()));
            }
        }
        return made;

        // Lists of a part and questions about it name its class, too.
        static bool MayMake(MetadataReader names, EntityHandle method)
        {
            StringHandle name;
            if (method.Kind == HandleKind.MemberReference)
            {
                var member = names.GetMemberReference((MemberReferenceHandle)method);
                if (member.Parent.Kind != HandleKind.TypeReference
                    || names.GetString(names.GetTypeReference((TypeReferenceHandle)member.Parent).Namespace).StartsWith("System"))
                    return false;
                name = member.Name;
            }
            else
            {
                name = names.GetMethodDefinition((MethodDefinitionHandle)method).Name;
            }
            return names.GetString(name) is var operation && operation is not ("Alive" or "All" or "First") && !operation.StartsWith("Get")
                && !operation.StartsWith("Find");
        }

        static string NameOf(MetadataReader names, EntityHandle type) => type.Kind switch
        {
            HandleKind.TypeReference => names.GetString(names.GetTypeReference((TypeReferenceHandle)type).Name),
            HandleKind.TypeDefinition => names.GetString(names.GetTypeDefinition((TypeDefinitionHandle)type).Name),
            _ => "",
        };
    }

    static IEnumerable<BuffType> Given(Component part) => part switch
    {
        QorSkillBuffElement2 element => [element.buffType],
        StunningElement element => [element.Effect],
        QorSkillPoisonBuffElement2 element => [element.Effect],
        QorSkillStunWeakBuffElement => [BuffType.StunWeak],
        QorSkillTWCurseBuffElement => [BuffType.TWCurse],
        QorSkillBuffGenerateWeaknessesElement => [BuffType.ForceWeakness],
        QorSkillStealBuffElement2 => [BuffType.Steal],
        QorSkillDownReviveCountBuffElement => [BuffType.DownReviveCounr],
        QorSkillResurrectionPenetrateBuffElement => [BuffType.ResurrectionPenetrate],
        QorBuffAttacher attacher => [attacher.attachBuff],
        QorGuardGimmickBattleController => [BuffType.Guard],
        QorCheckerKingEnemyBattleController => [BuffType.Checkmate],
        QorMacaroonHeroPlayerBattleController biscuit => [biscuit.myBuff, BuffType.DamageTrigger],
        QorHeroPlayerBattleController hero => [hero.myBuff],
        QorSSSAlienEnemyBattleController humbug => [humbug.MyAlienBuff],
        QorMM2018BaloonSummonBattleController gourd =>
            [gourd.m_AddBuffByDamage.buffType, gourd.m_AddBuffByDeadDamage.buffType, gourd.m_AddBuffByIgnoreBuff.buffType],
        _ => [],
    };

    static IEnumerable<T> Flags<T>(IEnumerable<T> used) where T : struct, Enum =>
        used.Distinct().SelectMany(one => Enum.GetValues<T>().Where(flag => one.HasFlag(flag)));

    static IEnumerable<T> Numbers<T>(TableSet tables, string table, string column) where T : struct, Enum =>
        tables[table].Rows.Select(row => (T)Enum.ToObject(typeof(T), row[column].Int));

    static IEnumerable<Problem> Values<T>(string place, IEnumerable<T> used, Idle<T> allowed, string fault) where T : struct, Enum =>
        allowed.Judge(place, Enum.GetValues<T>().Where(one => Convert.ToInt32(one) != 0).Except(used), fault);

    /// <summary>Numbered columns are one family. Tables that share a name of a column are taken for read alike.</summary>
    static IEnumerable<Problem> FindColumns(TableSet tables)
    {
        var read = ReadNames();
        var idle = new List<string>();
        foreach (var table in tables.All)
        {
            if (!table.Rows.Any())
            {
                idle.Add(table.Schema.Name);
                continue;
            }
            var families = Enumerable.Range(1, table.Schema.Columns.Count - 1).GroupBy(i => Stem(table.Schema.Columns[i].Name));
            idle.AddRange(families.Where(family => (read.Contains(family.Key) || family.Any(i => read.Contains(table.Schema.Columns[i].Name)))
                && !table.Rows.Any(row => family.Any(i => row[i] is { Text: not (null or "" or "0" or "none") })))
                .Select(family => table.Schema.Name + "." + family.Key));
        }
        return columns.Judge("Columns", idle, "the code reads it, and no row fills it");
    }

    /// <summary>Items that no player can get. Guests keep their tools, and some companions are other forms of others.</summary>
    static IEnumerable<Problem> FindItems(TableSet tables)
    {
        var given = gifts.SelectMany(gift => tables[gift.Table].Schema.Columns.Index().Where(column => Stem(column.Item.Name) == gift.Column)
            .SelectMany(column => tables[gift.Table].Rows.Select(row => row[column.Index].Int)));
        var kept = Units.All.Where(unit => unit.IsGuest).Select(unit => unit.WeaponId)
            .Concat(Units.All.Where(unit => unit.FormOf != null).SelectMany(unit => unit.Weapons).Select(weapon => weapon.Id));
        var forms = Units.All.Where(unit => unit.IsTaller).Select(unit => unit.Job).Concat(Units.All.Select(unit => unit.TurnsInto));
        return items.Judge("Items", tables["itemdatas"].Rows.Select(row => row[0].Int).Except([.. given, .. kept, .. forms]), "nobody can get it");
    }

    /// <summary>Things with a rule of their own that no column or class tells of.</summary>
    static IEnumerable<Problem> FindKinds(TableSet tables)
    {
        var things = tables["itemdatas"].Rows.ToLookup(row => (ItemCategory)row["category"].Int);
        var levels = tables["levelups"].Rows.ToArray();
        (string Rule, bool IsUsed)[] rules =
        [
            (LevelCoins, things.Contains(ItemCategory.SlotLevelGold)),
            (FavouriteFood, things[ItemCategory.SUPPORTER_UPGRADE_STONE].Any(food => food["power_lv0"].Int != 0)),
            (MoreBreath, things.Contains(ItemCategory.CASINO_CP_LIMIT_UP)),
            (FinerWeapon, Units.All.Any(unit => $"npc_weapon_{unit.Job}" is var carried && levels[0][carried].Int != levels[^1][carried].Int)),
        ];
        return kinds.Judge("Rules of single things", rules.Where(rule => !rule.IsUsed).Select(rule => rule.Rule), "there is none");
    }

    static string Stem(string column) => column.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9');

    /// <summary>All texts in the code of the game and its server, up to the place of a number.</summary>
    static HashSet<string> ReadNames()
    {
        var read = new HashSet<string>();
        foreach (var code in (Assembly[])[typeof(GameAssembly).Assembly, typeof(Server.PackingSign).Assembly])
        {
            using var file = new PEReader(File.OpenRead(code.Location));
            var texts = file.GetMetadataReader();
            for (var text = MetadataTokens.UserStringHandle(1); !text.IsNil; text = texts.GetNextHandle(text))
                read.Add(texts.GetUserString(text).Split('{')[0]);
        }
        return read;
    }

    interface IPrinted
    {
        void Print();
    }

    sealed class Idle<T> : List<(string Reason, T[] Things)>, IPrinted where T : notnull
    {
        public void Add(string reason, params T[] things) => Add((reason, things));

        public void Print()
        {
            foreach (var (reason, things) in this)
                Console.WriteLine($"{reason}:\n    {string.Join(' ', things)}");
        }

        public IEnumerable<Problem> Judge(string place, IEnumerable<T> idle, string fault)
        {
            var found = idle.ToHashSet();
            var allowed = this.SelectMany(entry => entry.Things).ToArray();
            return [.. found.Except(allowed).Select(one => new Problem(place, $"{one}", "use", fault)),
                .. allowed.Where(one => !found.Contains(one))
                    .Select(one => new Problem(place, $"{one}", "use", "it is no longer idle: take it off the list in IdleRules"))];
        }
    }
}
