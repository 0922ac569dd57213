/*
 * Finds values of the battle enums that no data uses, and effects in use that lack something, and
 * returns both as problems. FindInBattles collects used values from component templates (packed)
 * and table columns, with Given, Flags and Numbers bringing them into the form of one enum. Values
 * takes these from all nonzero members of that enum and hands the rest to Judge of an Excuses
 * table, which keeps a reason beside the values it covers. Three tables work the other way round:
 * withoutRow, withoutSign and unmeasured are judged on effects that are given, but have no row,
 * sign or measurement.
 */
using Vantoria.Content.Hud;
using Vantoria.Content.Preview.Promises;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Game.Battle.Families.Bakers;
using static Vantoria.Game.Data.Player.QorPrincessEquipItem;

namespace Vantoria.Content.World;

// What happens in battles: effects, traits, kinds of foes, stages and waves, and what worn things do there.
internal static partial class IdleRules
{
    /// <summary>
    /// Reasons shared by several tables. ByCode is needed because the checks read only packed parts
    /// and table rows: a value that a class sets by itself looks unused to them.
    /// </summary>
    const string NameOnly = "only a name: no rule asks for it", ByCode = "given by the classes of units, not by templates";

    /// <summary>
    /// Covers effects that Given finds on no packed part. One that is given, but lacks a row, a
    /// sign or a measurement, belongs in one of the three tables that follow.
    /// </summary>
    static readonly Excuses<BuffType> effects = new()
    {
        { ByCode, BuffType.Onmyouji, BuffType.SuperOnmyouji, BuffType.DamageReflect, BuffType.ForbidShot },
        { "the same as Stun, which this world uses", BuffType.Curse },
        { "quilts that bells ring off are worn by their owners themselves", BuffType.ATFieldEva },
    };

    /// <summary>
    /// Empty, so no effect is excused: as soon as a part gives one, its id has to be in
    /// mst_buff_datas.
    /// </summary>
    static readonly Excuses<BuffType> withoutRow = [];

    /// <summary>
    /// Judged on given effects outside UnitBars.Shown, so a new effect needs either a sign there or
    /// a reason here.
    /// </summary>
    static readonly Excuses<BuffType> withoutSign = new()
    {
        {
            "weaker attack and defence have one sign each", BuffType.AttackDownOneTurn, BuffType.AttackDownUnlimitOneTurn, BuffType.DefenceDownOneTurn,
            BuffType.DefenceDownUnlimitOneTurn, BuffType.PursuitZeroDefence
        },
        {
            "its skill shows it over the head, or on the spot", BuffType.WeaknessDamageUp, BuffType.AttributeBreak, BuffType.NewAttributeBreak,
            BuffType.ResurrectionPenetrate, BuffType.StunWeak, BuffType.ForceWeakness, BuffType.Steal
        },
        { "done at once: what stays only remembers by whom", BuffType.DownReviveCounr },
        { "part of a trade, and shown by its owner", BuffType.DamageTrigger, BuffType.InvalidInstantDeath },
    };

    /// <summary>
    /// Judged on given effects outside EffectWorn.Measured. Guard, Checkmate and DamageTrigger are
    /// among them because Given adds these by the class of the unit, without reading a field.
    /// </summary>
    static readonly Excuses<BuffType> unmeasured = new()
    {
        {
            "worn from the beginning: what its owner is said to do is played as a whole", BuffType.SSSHero01, BuffType.SSSHero02, BuffType.SSSHero03,
            BuffType.SSSHero04, BuffType.SSSHero05, BuffType.SSSHero06, BuffType.SSSAlien01, BuffType.SSSAlien02, BuffType.SSSAlien03, BuffType.SSSAlien04,
            BuffType.SSSAlien05, BuffType.SSSAlien06, BuffType.Checkmate, BuffType.Guard, BuffType.DamageTrigger, BuffType.InvalidInstantDeath,
            BuffType.ATField, BuffType.SweetsShield
        },
        {
            "whoever gives it is played for what that brings", BuffType.AttackUp, BuffType.ReduceDamage, BuffType.DownLock, BuffType.DowaPowerRateUp,
            BuffType.Steal, BuffType.NewAttributeBreak, BuffType.AccumAttackUp, BuffType.ResurrectionPenetrate, BuffType.DownReviveCounr,
            BuffType.StunWeak, BuffType.CounterShield, BuffType.PursuitUpDamage, BuffType.Revenge, BuffType.PermanentDefenceUp,
            BuffType.PermanentAttackUp
        },
    };

    /// <summary>
    /// A unit carries several of these at once as flags, so a feature counts as used when any unit
    /// has its bit, alone or among others.
    /// </summary>
    static readonly Excuses<UnitFeature> features = new()
    {
        {
            ByCode, UnitFeature.Undead, UnitFeature.HideFromSearch, UnitFeature.Flying, UnitFeature.InvalidInstantDeath, UnitFeature.InvalidBadStatus,
            UnitFeature.InvalidReflectDamage, UnitFeature.OneMoreAttack, UnitFeature.Player,
            UnitFeature.Friend, UnitFeature.Npc,
            UnitFeature.Enemy, UnitFeature.Gimmick, UnitFeature.Preview
        },
        {
            NameOnly, UnitFeature.VadiroMajo, UnitFeature.HatsuneTreasureChest, UnitFeature.Female, UnitFeature.Male,
            UnitFeature.FairyTailNPC, UnitFeature.EvaAngel, UnitFeature.LightElement, UnitFeature.DarkElement
        },
    };

    static readonly Excuses<AttackFeature> blows = new() { { "skills that fell at once say so in their elements", AttackFeature.InstantDeath } };

    static readonly Excuses<ChangeStateType> changes = new() { { "weak spots of a boss belong to all ranks", ChangeStateType.ToWeak } };

    static readonly Excuses<QorBattleHpGUI.RareType> foes =
        new() { { "shown like a chest; whoever is used to everything says so by a trait", QorBattleHpGUI.RareType.Undead } };

    static readonly Excuses<BattleStageType> stages =
        new() { { "its only rule is a mark on sensors, which this world's stages do without", BattleStageType.TenMillion } };

    static readonly Excuses<BattleWaveType> waves = new()
    {
        { "all backgrounds fade between waves", BattleWaveType.NoBgAlphaFade },
        { NameOnly, BattleWaveType.TenMillion },
    };

    /// <summary>
    /// Compared with event_type in the table events alone: a kind that only code mentions still
    /// counts as unused.
    /// </summary>
    static readonly Excuses<EventStageType> visits = new()
    {
        { "stages of the map itself, which don't visit", EventStageType.None },
        { "plays like Seasonal or Collabo, which the calendar uses", EventStageType.LevelChange_Collabo },
        { "a stage that refuses some says so in its own row, whatever its kind", EventStageType.BanKakusei },
        { "stages with a single win are ClearTwoTime stages, which count their wins", EventStageType.OneTime, EventStageType.ClearOneTime, EventStageType.ClearOneTimeConnection },
    };

    /// <summary>
    /// Judged against four tables together (princess, supporter, accessory and expower items), so
    /// one row in any of them is enough to make an effect used.
    /// </summary>
    static readonly Excuses<MainEffectType> mainEffects = new()
    {
        {
            "companions find these (Finds), clothes find boxes of wood, silver and gold", MainEffectType.JewelleryBoxUp, MainEffectType.MaterialBagUp,
            MainEffectType.PlatinumBoxUp
        },
        { "big crowns and intruders come as the stage says", MainEffectType.BigCrownUp, MainEffectType.IntrusionChanceUp },
    };

    /// <summary>
    /// A separate enum from MainEffectType, with excuses of its own: BigCrownUp or PlatinumBoxUp
    /// needs an entry in both tables, even where the names agree.
    /// </summary>
    static readonly Excuses<SubEffectType> subEffects = new()
    {
        { NameOnly, SubEffectType.Unknown07 },
        {
            "second effects are experience, gold and coins; the rest are main ones", SubEffectType.RareMonsterUp, SubEffectType.BigCrownUp,
            SubEffectType.ReflectDamageReduction,
            SubEffectType.IntrusionChanceUp, SubEffectType.WoodenBoxUp, SubEffectType.RedBoxUp, SubEffectType.MaterialBagUp,
            SubEffectType.PlatinumBoxUp
        },
    };

    /// <summary>
    /// Empty, so each nonzero type has to occur in leader_skill_datas; the same goes for
    /// dressEffects and mst_special_stage_dress.
    /// </summary>
    static readonly Excuses<QorLeaderSkillData.WeaponSkillType> partySkills = [];

    static readonly Excuses<QorSpecialStageDressBuff.Types> dressEffects = [];

    /// <summary>
    /// Needs the complete tables and parts: a value whose only user is left out counts as idle. All
    /// checks have run when it returns, and their problems keep the order in which they stand here.
    /// </summary>
    static IEnumerable<Problem> FindInBattles(TableSet tables, Component[] packed)
    {
        var units = packed.OfType<QorBattleController2>().ToArray();
        // None has to go, since a field may name no effect, and the checks that start from given
        // would ask for its row, sign and measurement. It is an array because four checks walk
        // through it.
        BuffType[] given = [.. packed.SelectMany(Given).Where(effect => effect != BuffType.None).Distinct()];
        // The first check looks for effects that nobody gives, the next three for what given ones
        // lack. With members 1, 2 and 3, given 1 and 2, and a row for 1 only, the first passes 3
        // to Judge and the second passes 2.
        return
        [
            .. Values("Effects on units", given, effects, "nothing gives it"),
            .. withoutRow.Judge("Rows of effects", given.Except(Numbers<BuffType>(tables, "mst_buff_datas", "id")),
                "a row of mst_buff_datas tells how long it lasts, and whether it is a bad one"),
            .. withoutSign.Judge("Signs of effects", given.Except(UnitBars.Shown), "no sign beside the bar in UnitBars"),
            .. unmeasured.Judge("Promises of effects", given.Except(EffectWorn.Measured), "EffectWorn can't tell whether it does anything"),
            .. Values("Features of units", Flags(units.Select(unit => unit.unitFeature)), features, "no unit has it"),
            .. Values("Features of blows", Flags(packed.OfType<BlowElement>().Select(blow => blow.attackFeature)), blows, "no blow has it"),
            .. Values("Changes of enemies", Numbers<ChangeStateType>(tables, "enemys", "change_type"), changes, "no enemy has it"),
            .. Values("Kinds of foes", Numbers<QorBattleHpGUI.RareType>(tables, "enemys", "rare"), foes, "no enemy is one"),
            .. Values("Kinds of stages", packed.OfType<QorWaveStage>().Select(stage => stage.battleStageType), stages, "no stage is one"),
            .. Values("Kinds of waves", packed.OfType<QorStage2>().Select(stage => stage.battleWaveType), waves, "no wave is one"),
            .. Values("Visits of stages", Numbers<EventStageType>(tables, "events", "event_type"), visits, "no stage comes so"),
            .. Values("Main effects of worn items", [.. Numbers<MainEffectType>(tables, "mst_princess_datas", "pow_type"),
                .. Numbers<MainEffectType>(tables, "mst_supporter_effect_datas", "effect_type"),
                .. Numbers<MainEffectType>(tables, "mst_accessory_datas", "pow_type"),
                .. Numbers<MainEffectType>(tables, "mst_expower_itemdatas", "pow2_type")], mainEffects, "nothing has it"),
            .. Values("Second effects of worn items", [.. Numbers<SubEffectType>(tables, "mst_princess_datas", "sub_pow_type"),
                .. Numbers<SubEffectType>(tables, "mst_accessory_datas", "sub_pow_type")], subEffects, "nothing has it"),
            .. Values("Party skills of weapons", Numbers<QorLeaderSkillData.WeaponSkillType>(tables, "leader_skill_datas", "type"), partySkills,
                "no weapon has it"),
            .. Values("Dresses on stages", Numbers<QorSpecialStageDressBuff.Types>(tables, "mst_special_stage_dress", "type"), dressEffects,
                "no dress does it"),
        ];
    }

    /// <summary>
    /// The first arm that fits decides alone: a part caught by one of the upper arms is not passed
    /// to EffectWords.LeftBy, so its arm has to name all the effects it brings.
    /// </summary>
    static IEnumerable<BuffType> Given(Component part) => part switch
    {
        QorBuffAttacher attacher => [attacher.attachBuff],
        QorGuardGimmickBattleController => [BuffType.Guard],
        QorCheckerKingEnemyBattleController => [BuffType.Checkmate],
        QorMacaroonHeroPlayerBattleController biscuit => [biscuit.myBuff, BuffType.DamageTrigger],
        QorHeroPlayerBattleController hero => [hero.myBuff],
        QorSSSAlienEnemyBattleController humbug => [humbug.MyAlienBuff],
        QorMM2018BaloonSummonBattleController gourd =>
            [gourd.m_AddBuffByDamage.buffType, gourd.m_AddBuffByDeadDamage.buffType, gourd.m_AddBuffByIgnoreBuff.buffType],
        _ => [EffectWords.LeftBy(part)],
    };

    /// <summary>
    /// Splits combined values: 5 yields 1 and 4, and also a member 5 if there is one. A zero member
    /// always comes out too, because HasFlag(0) is true, but Values drops it. A combined member
    /// needs all its bits in one value: 1 on one unit and 4 on another don't make 5.
    /// </summary>
    static IEnumerable<T> Flags<T>(IEnumerable<T> used) where T : struct, Enum =>
        used.Distinct().SelectMany(one => Enum.GetValues<T>().Where(flag => one.HasFlag(flag)));

    /// <summary>
    /// Enum.ToObject doesn't ask whether the number has a member. Such a number passes through and
    /// changes nothing in Values, which only subtracts from the members that exist.
    /// </summary>
    static IEnumerable<T> Numbers<T>(TableSet tables, string table, string column) where T : struct, Enum =>
        tables[table].Rows.Select(row => (T)Enum.ToObject(typeof(T), row[column].Int));

    /// <summary>
    /// Zero stands for nothing chosen and needs no user. With members 0 to 3 and 1, 3, 3 in use,
    /// only 2 goes to Judge: Except works on sets, so repeats don't matter. Members have to fit
    /// into an int, or Convert.ToInt32 throws.
    /// </summary>
    static IEnumerable<Problem> Values<T>(string place, IEnumerable<T> used, Excuses<T> allowed, string fault) where T : struct, Enum =>
        allowed.Judge(place, Enum.GetValues<T>().Where(one => Convert.ToInt32(one) != 0).Except(used), fault);
}
