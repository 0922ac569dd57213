/*
 * Runs a series of independent rules over one party unit and collects what they yield; a rule
 * answers null when the unit brings nothing. Amounts for coins, materials, jewels and experience
 * come from tables, mostly by a row made of job and plus and a column for the skill level. Other
 * bonuses depend on the job or the weapon worn and carry no amount. The anti-air rule also reads
 * and changes the shared battle data, so the order in which units are handled matters there.
 */
using Types = Vantoria.Game.Data.BattleRecord.QorNpcBuff.Types;

namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>Finds out which bonuses for the whole battle one unit of the player's party brings.</summary>
public static class QorNpcBuffBuilder
{
    /// <summary>
    /// Twelve copies and more give the same plus, 11, which also keeps it within the two digits
    /// that RowOf leaves for it.
    /// </summary>
    const int MaxPlus = 11;

    /// <summary>From this job on, a skill that changes with the weapon is announced; for earlier jobs that is the rule.</summary>
    const int FirstSkillChangeJob = 600;

    /// <summary>
    /// Used for coins only; materials and jewels pass the unit's own skill level for a fixed deck.
    /// </summary>
    const int FixedDeckSkillLevel = 5;

    static readonly NumberedColumns skillLevelColumns = new("skill_lv");

    /// <summary>
    /// Each column is judged by itself, so one character can bring up to four experience bonuses.
    /// </summary>
    static readonly (string Column, Types Type)[] expRates =
        [("w_exp_rate", Types.WeaponExpUp), ("a_exp_rate", Types.AccessoriExpUp), ("d_exp_rate", Types.DressExpUp), ("p_exp_rate", Types.GoodsExpUp)];

    /// <summary>Bonuses that a character has only with one certain weapon.</summary>
    static readonly Dictionary<Job, (Types Type, ItemID Weapon)> weaponBuffs = new()
    {
        [Job.Samurai] = (Types.KanzakiWizSTST, ItemID.ToaruShititenShititou),
        [Job.ToaruKanzaki] = (Types.KanzakiWizSTST, ItemID.ToaruShititenShititou),
        [Job.Vudaz] = (Types.SuicideAttackDarknessEnemy, ItemID.ManeuverGear3DForVudaz),
        [Job.Mami] = (Types.MasouMami, ItemID.Masou_Mami),
        [Job.Sayaka] = (Types.MasouSayaka, ItemID.Masou_Sayaka),
        [Job.Kyouko] = (Types.MasouKyoko, ItemID.Masou_Kyoko),
        [Job.UltimateMadoka] = (Types.ReliefBow, ItemID.ReliefBow),
        [Job.FateSaber] = (Types.SaverWithExcalibur, ItemID.FateExcalibur),
        [Job.FateArcher] = (Types.ArcherWithCaladbolg, ItemID.FateCaladbolg),
        [Job.Dirivi] = (Types.SuicideAttackDarknessEnemy, ItemID.ManeuverGear3DForDirivi),
        [Job.Eva1st] = (Types.Eva1stWithPositronRifle, ItemID.Eva1st_PositronRifle),
        [Job.Eva0th] = (Types.Eva0thWithN2Missile, ItemID.Eva0th_N2Missile),
        [Job.Eva2nd] = (Types.Eva2ndWithThunderSpear, ItemID.Eva2nd_ThunderSpear),
        [Job.FateAssasin] = (Types.LancerWithGaeBolg, ItemID.FateGaeBolg),
        [Job.Lucy] = (Types.LucyWithAquariusKey, ItemID.FairyTailAquariusKey),
        [Job.Meriodasu] = (Types.SevenSinLizSword, ItemID.SevenSinLizSword),
        [Job.TuxedoMeriodasu] = (Types.SevenSinLizSword, ItemID.SevenSinLizSword),
        [Job.Diannu] = (Types.SevenSinGroundGladius, ItemID.SevenSinGroundGladius),
        [Job.SmallDiannu] = (Types.SevenSinGroundGladius, ItemID.SevenSinGroundGladius),
        [Job.ArminHarlert] = (Types.SuicideAttackDarknessEnemy, ItemID.ManeuverGear3DForArmin),
        [Job.MagiAlibaba] = (Types.MagiAmonSword, ItemID.MagiAlibabaAmonSword),
        [Job.MagiAladdin] = (Types.MagiAladdinStaff, ItemID.MagiAladdinAladdinStaff),
        [Job.ReZeroRem] = (Types.ReZeroRemMorningStar, ItemID.ReZeroRemMorningStar),
        [Job.Merlin] = (Types.SevenSinAldan, ItemID.SevenSinAldan),
        [Job.DayRuzidoz] = (Types.SevenSinRhitta, ItemID.SevenSinRhitta),
        [Job.NightRuzidoz] = (Types.SevenSinRhitta, ItemID.SevenSinRhitta),
    };

    static QorBattleData2 Battle => QorDynamicStatusManager.Instance.BattleData;

    /// <summary>
    /// Gives an empty list for null. The result is not stored in Battle.NpcBuffs here; the anti-air
    /// rule sees only what was put there before the call.
    /// </summary>
    public static List<QorNpcBuff> Create(QorPlayerBattleController2? pbc)
    {
        List<QorNpcBuff> buffs = [];
        if (pbc == null)
            return buffs;

        Add(CreateCoinUpBuff(pbc));
        // A unit can bring two coin bonuses, one by skill level and one for its special weapon;
        // they stay separate entries.
        Add(CreatePlayerCoinUpBuff(pbc));
        buffs.AddRange(CreateExpUpBuff(pbc) ?? []);
        Add(CreateBuffOfJob(pbc));
        Add(CreateNpcBuffBySkillChange(pbc));
        Add(CreateAntiAirWeaponBuff(pbc));
        Add(CreateMaterialUpBuff(pbc));
        Add(CreateJewelUpBuff(pbc));
        return buffs;

        void Add(QorNpcBuff? buff)
        {
            if (buff is not null)
                buffs.Add(buff);
        }
    }

    public static QorNpcBuff? CreateCoinUpBuff(QorPlayerBattleController2 pbc) =>
        CreateBySkillLevel(pbc, "mst_extra_coin_buff", Types.CoinUp, FixedDeckSkillLevel);

    /// <summary>
    /// A companion of this class can refuse the bonus through its own check; other units go
    /// straight to the table.
    /// </summary>
    static QorNpcBuff? CreateMaterialUpBuff(QorPlayerBattleController2 pbc) =>
        pbc is QorBC402BattleController companion && !companion.IsUseMaterialUpBuff()
            ? null
            : CreateBySkillLevel(pbc, "mst_extra_material_buff", Types.MaterialDropUp, pbc.skillLevel);

    static QorNpcBuff? CreateJewelUpBuff(QorPlayerBattleController2 pbc) =>
        CreateBySkillLevel(pbc, "mst_extra_jewel_buff", Types.JewelDropUp, pbc.skillLevel);

    /// <summary>Coins for the special weapon of the player's and the friend's character.</summary>
    static QorNpcBuff? CreatePlayerCoinUpBuff(QorPlayerBattleController2 pbc)
    {
        // What remains is a player's or friend's unit that wears its special weapon and whose job
        // is not reserved for NPCs.
        if (pbc.Object.Get<QorEvolvedPlayerSpecialWeaponData>() is not { } special || !special.IsEquippedSpecialWeapon(pbc)
            || !pbc.IsFriend() && !pbc.IsPlayer() || IsNpcOnly(pbc.charaJob))
        {
            return null;
        }

        var weapon = special.GetEquippedSpecialWeaponId(pbc);
        var level = pbc.IsFriend() ? Battle.GetFriendSkillLevel() : pbc.skillLevel;
        // The row here is the weapon's id alone, without job or plus.
        var value = Tables.GetIntFromLabel("mst_extra_coin_buff_item", weapon, skillLevelColumns[level]);
        return value > 0 ? new(Types.CoinUp, value, pbc.charaJob, pbc.charaNpcFlag) { charaName = pbc.charaName } : null;
    }

    /// <summary>Null when the job brings none.</summary>
    public static List<QorNpcBuff>? CreateExpUpBuff(QorPlayerBattleController2 pbc)
    {
        // A friend counts as plus 0. A member without a record counts as plus 0 in a fixed deck
        // and plus 1 elsewhere, so job 612 would then read row 61201.
        var plus = pbc.IsFriend() ? 0 : PlusOf(pbc.charaJob) ?? (IsFixedDeck() ? 0 : 1);
        return CreateExpUpBuff(pbc.charaJob, plus, IsShownAsNpc(pbc));
    }

    public static List<QorNpcBuff>? CreateExpUpBuff(int jobId, int characterPlus, bool charaNpcFlag)
    {
        const int Usual = 100;
        var row = RowOf(jobId, characterPlus);
        // A missing row gives null, while a row whose rates are all 100 or less gives an empty
        // list.
        if (Tables.GetTableData("mst_extra_exp_buff") is not { } table || !table.ContainsId(row))
            return null;

        List<QorNpcBuff> buffs = [];
        foreach (var (column, type) in expRates)
        {
            // The whole rate is passed on: 120 stays 120 and is not cut to the surplus of 20.
            if (table.GetIntFromId(row, column) is > Usual and var rate)
                buffs.Add(new(type, rate, jobId, charaNpcFlag));
        }
        return buffs;
    }

    /// <summary>
    /// Bare hands never match, even if weaponId is 0. The amount is 0 because the type alone tells
    /// which bonus it is.
    /// </summary>
    static QorNpcBuff? CreateNpcBuffByWeapon(QorPlayerBattleController2 pbc, int weaponId, Types appendNpcBuffType) =>
        pbc.GetEquipWeaponItemId() is > 0 and var worn && worn == weaponId
            ? new(appendNpcBuffType, 0, pbc.charaJob, IsGuest(pbc)) { charaName = pbc.charaName } : null;

    static QorNpcBuff? CreateNpcBuffBySkillChange(QorPlayerBattleController2 pbc)
    {
        var rules = QorGenericFunction.Instance;
        var job = pbc.charaJob;
        // Heroes and the jobs that IsDouwaJobID names are left out even when their number is high
        // enough.
        if (job < FirstSkillChangeJob || rules.IsSSSHeroJobID(job) || rules.IsDouwaJobID(job))
            return null;

        var weapon = pbc.GetEquipWeaponItemId();
        // The weapon must have an entry among the special skills; job and weapon travel in the
        // bonus in place of an amount.
        return weapon > 0 && Tables.SpecialSkills.OfWeapon(weapon) is not null
            ? new(Types.SkillChange, job, weapon) { charaNpcFlag = IsGuest(pbc), charaName = pbc.charaName }
            : null;
    }

    /// <summary>A second weapon of the same job is only listed.</summary>
    static QorNpcBuff? CreateAntiAirWeaponBuff(QorPlayerBattleController2 pbc)
    {
        // A missing avatar or missing equipment counts as not wearing such a weapon.
        if (pbc.myAvatar.Alive()?.nowEquip.Alive()?.IsEquipAntiAirWeapon() != true)
            return null;

        var job = pbc.charaJob;
        QorNpcBuff buff = new(Types.AntiAir, 0, job, pbc.GetEquipWeaponItemId())
        {
            JobID = job,
            charaName = pbc.charaName,
            charaNpcFlag = pbc.charaNpcFlag,
        };
        // Compares jobs, not weapons, so a second unit of the same job is a duplicate even with a
        // different anti-air weapon.
        if (!Battle.NpcBuffs.Exists(other => other.Type == Types.AntiAir && other.OwnerJobID == job))
            return buff;

        // Each call for a duplicate adds another entry, so building the bonuses twice for one unit
        // lists it twice.
        Battle.PauseNpcBuffs.Add(buff);
        return null;
    }

    /// <summary>
    /// Marked as an NPC whatever the unit's own flag says.
    /// </summary>
    static QorNpcBuff CreateSatanNpcBuff() => new(Types.NonRecovery, 0, (int)Job.Satan, charaNpcFlag: true);

    static QorNpcBuff CreatePuchiHermeNpcBuff() => new(Types.NonRecovery, 0, (int)Job.PuchiHerme, charaNpcFlag: true);

    /// <summary>
    /// The two fixed jobs are answered first and need no weapon; the rest must be in weaponBuffs.
    /// </summary>
    static QorNpcBuff? CreateBuffOfJob(QorPlayerBattleController2 pbc)
    {
        var job = (Job)pbc.charaJob;
        if (job == Job.Satan)
            return CreateSatanNpcBuff();
        if (job == Job.PuchiHerme)
            return CreatePuchiHermeNpcBuff();
        // In its rage the unit has thrown away the weapon that the bonus belongs to.
        if (!weaponBuffs.TryGetValue(job, out var buff)
            || job == Job.Eva1st
                && pbc is not QorEva1stPlayerBattleController { rampageState: not QorEva1stPlayerBattleController.RampageState.Rampage })
            return null;
        // A special weapon earns the bonus whatever its id; otherwise the worn weapon must be
        // exactly the one listed.
        return pbc.IsEquippingSpecialWeapon() ? new(buff.Type, 0, pbc.charaJob, IsGuest(pbc)) { charaName = pbc.charaName }
            : CreateNpcBuffByWeapon(pbc, (int)buff.Weapon, buff.Type);
    }

    /// <summary>
    /// Job 601 with plus 2 at skill level 3 reads row 60102 in the column for level 3. An amount of
    /// 0 or less means no bonus.
    /// </summary>
    static QorNpcBuff? CreateBySkillLevel(QorPlayerBattleController2 pbc, string table, Types type, int fixedDeckLevel)
    {
        var (plus, level) = PlusAndSkillLevel(pbc, fixedDeckLevel);
        var value = Tables.GetIntFromLabel(table, RowOf(pbc.charaJob, plus), skillLevelColumns[level]);
        return value > 0 ? new(type, value, pbc.charaJob, IsShownAsNpc(pbc)) : null;
    }

    /// <summary>
    /// The friend is tested first, because his level comes from the battle data and not from the
    /// player's items. fixedDeckLevel counts only on fixed-deck stages.
    /// </summary>
    static (int Plus, int SkillLevel) PlusAndSkillLevel(QorPlayerBattleController2 pbc, int fixedDeckLevel)
    {
        if (pbc.IsFriend())
            return (0, Battle.GetFriendSkillLevel());
        if (IsFixedDeck())
            return (PlusOf(pbc.charaJob) ?? 0, fixedDeckLevel);
        // The skill level is derived from the member's item level. A unit that the player has no
        // record of counts as plus 1 at level 1.
        return QorUserStatusManager.Instance.GetItemInfo(pbc.charaJob) is { } member
            ? (PlusOf(pbc.charaJob) ?? 0, Rules.SkillLevelAt(member.itemLevel, false))
            : (1, 1);
    }

    /// <summary>Copies that the player owns beyond the first; null without any record of the member.</summary>
    static int? PlusOf(int job) => QorUserStatusManager.Instance.GetItemInfo(job) is { } member ? Math.Clamp(member.itemNum - 1, 0, MaxPlus) : null;

    /// <summary>
    /// The last two digits hold the plus, so it must stay below 100 or it would run into the next
    /// job's rows.
    /// </summary>
    static int RowOf(int job, int plus) => job * 100 + plus;

    /// <summary>
    /// Without a battle manager the deck counts as not fixed.
    /// </summary>
    static bool IsFixedDeck() => QorBattleManager.Instance.Alive()?.IsFixedDeckStage() == true;

    static bool IsNpcOnly(int job) => Tables.GetIntFromLabel("mst_npc_equip_allow_item_categories", job, "npc_only") == 1;

    /// <summary>
    /// Used for bonuses with amounts; it includes jobs that only NPCs may have.
    /// </summary>
    static bool IsShownAsNpc(QorPlayerBattleController2 pbc) => pbc.charaNpcFlag || IsNpcOnly(pbc.charaJob);

    /// <summary>
    /// Used for weapon and skill-change bonuses; it includes collaboration characters instead of
    /// NPC-only jobs.
    /// </summary>
    static bool IsGuest(QorPlayerBattleController2 pbc) => pbc.charaNpcFlag || Tables.IsCollaborationCharacterByNpcEquipItemCategories(pbc.charaJob);
}
