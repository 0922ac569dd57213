/*
 * Works out which bonuses the party has on the current stage and records them in Run.BattleData,
 * in NpcBuffs and PauseNpcBuffs. Collect starts both lists afresh, adds each member's own and area
 * buffs, then rewrites the experience texts and appends entries for the beginner bonus, the spell
 * breaker, the stage and the party effects, in that order. ApplyDresses and ShortenRest are
 * separate steps that act on the battle itself: one can give the party features, the other
 * shortens the rest. All three read the party from the shared field, so it must be filled first.
 */
namespace Vantoria.Game.Battle.Manager;

/// <summary>Bonuses of the party on certain stages, and their announcements.</summary>
internal sealed class StageBonuses(QorBattleManager battle)
{
    const int HiddenBuffStages = 800002027, LastBeginnerLevel = 800002081;
    const int BeginnerText = 6001054, BeginnerMenuText = 6001055;
    const int RobotPilot = 662;
    const string AreaBuffs = "buffabilitydataarea", StageNpcs = "mst_special_stage_npc", StageDresses = "mst_special_stage_dress";

    readonly BattleField field = battle.Field;

    static QorBattleData2 Record => Run.BattleData;

    /// <summary>False in a damage trial: enemies don't fall there, so they drop no boxes.</summary>
    static bool CanFind => !Run.IsDamageTrialStage();

    /// <summary>Nobody is told what this stage never brings.</summary>
    bool CanComeTrue(QorNpcBuff.Types type) => type switch
    {
        QorNpcBuff.Types.ForbidShotCountDecrement1 => battle.BattleRules.Rest.IsForbidShotStage,
        QorNpcBuff.Types.MaterialDropUp or QorNpcBuff.Types.JewelDropUp => CanFind,
        QorNpcBuff.Types.NonRecovery => battle.BattleRules.HasAttributes && MayHaveExtraBoss,
        QorNpcBuff.Types.VadirolMirai2016HatsuneMiku or QorNpcBuff.Types.VadirolMirai2013HatsuneMiku
            or QorNpcBuff.Types.YukiMiku2013PlatinumBoxPlusOne => MayHaveExtraBoss,
        _ => true,
    };

    bool MayHaveExtraBoss => QorGenericFunction.Instance.CheckExBattleStage(battle.nowStageID);

    /// <summary>What members do for the party, and what is told of them and of all others who have something for it.</summary>
    public void Collect()
    {
        // New lists on each call keep a repeated Collect from doubling its entries; whatever was
        // added to them before is lost.
        Record.NpcBuffs = [];
        Record.PauseNpcBuffs = [];
        foreach (var unit in field.Party)
        {
            if (unit.Alive() is not QorPlayerBattleController2 member)
                continue;
            var isHelper = member.IsFriend();
            foreach (var buff in (List<QorNpcBuff?>)[.. QorNpcBuffBuilder.Create(member), member.GetSpecialBuffAbility(),
                member.GetSpecialBuffAbility2()])
            {
                if (buff is null or { Type: QorNpcBuff.Types.None } || !CanComeTrue(buff.Type))
                    continue;
                buff.charaHelperFlag |= isHelper;
                // The player and the helper are called otherwise than their trade.
                if (!buff.charaNpcFlag)
                    buff.charaName = member.charaName;
                Record.AddNpcBuff(buff);
                Record.PauseNpcBuffs.Add(buff);
            }
            AddOfArea(member, isHelper);
        }
        // Has to follow the loop, since it goes through the buffs collected there; entries added
        // by the calls below keep their own texts.
        TellWholeExperienceRates();
        TellOfBeginner();
        TellOfSpellBreaker();
        TellOfStage();
        Record.PauseNpcBuffs.AddRange(EntriesOfParty());
        if (CountJobsOf(battle.PO_WAIT_MINUS_NPC_ID) is > 0 and var count)
            battle.battlePrincessSkillGUI.Alive()?.SetMinusKickNum(count);
    }

    /// <summary>Adds the member's area buffs; the server plans the drops by the same table rows.</summary>
    void AddOfArea(QorPlayerBattleController2 member, bool isFriend)
    {
        if (Tables.GetTableData(AreaBuffs) is not { } table || !table.ContainsKey("bufftypeid") || !table.ContainsKey("areaids")
            || !table.ContainsKey("jobid"))
            return;
        // isTrade is true for the player and the helper and false for the party's NPCs; rows with
        // trade 1 depend on it below.
        var (jobId, isTrade) = (member.charaJob, isFriend || !member.IsNpc());
        for (var row = 0; row < table.GetDataCount(); row++)
        {
            var type = (QorNpcBuff.Types)table.GetIntFromIndex(row, "bufftypeid");
            // All others find something.
            var helps = type is QorNpcBuff.Types.POWaitCountDecrement1 or QorNpcBuff.Types.RedRidingHoodProtect;
            // Drops the row unless its type can take effect on this stage and it names this job
            // and area. The areas are a list such as 3$12, of which one number has to equal
            // nowAreaNo; pieces that are no numbers are passed over, and an empty cell matches no
            // area.
            if (type == 0 || !CanFind && !helps || !CanComeTrue(type) || table.GetIntFromIndex(row, "jobid") != jobId
                || !(table.GetStringFromIndex(row, "areaids") ?? "").Split('$')
                    .Any(area => int.TryParse(area, out var number) && number == battle.nowAreaNo))
            {
                continue;
            }
            // A row with copies 2 needs CopiesOf to give at least 2 for the job, but a helper
            // counts as 0 and so gets only rows that ask for none. Rows with trade 1 are not for
            // NPCs. Weapon 0 asks for nothing, while another number must be the weapon that the
            // member has equipped.
            if (table.GetIntFromIndex(row, "copies") > (isFriend ? 0 : battle.PartyEffects.CopiesOf(jobId))
                || !isTrade && table.GetIntFromIndex(row, "trade") == 1
                || table.GetIntFromIndex(row, "weapon") is not 0 and var weapon && weapon != member.GetEquipWeaponItemId())
            {
                continue;
            }
            var buff = new QorNpcBuff(type, 0, jobId, table.GetIntFromIndex(row, "trade") == 0)
            {
                charaHelperFlag = isFriend,
                charaName = member.charaName,
            };
            Record.AddNpcBuff(buff);
            // The pause list gets one line for a type, job and helper flag, so two rows of the
            // same type for a member show once there, though both went to AddNpcBuff.
            if (!Record.PauseNpcBuffs.Exists(known => known.Type == buff.Type && known.JobID == jobId && known.charaHelperFlag == isFriend))
                Record.PauseNpcBuffs.Add(buff);
        }
    }

    /// <summary>Several sources raise the same experience: each announcement names what they make together, as the result page will.</summary>
    void TellWholeExperienceRates()
    {
        // Union drops duplicates, so a buff that stands in both lists is handled once. The loop
        // may change the buffs' texts but not the lists, which are being enumerated.
        foreach (var buff in Record.NpcBuffs.Union(Record.PauseNpcBuffs))
        {
            if (QorNpcBuff.BuffTypeToPrincessSubPowType(buff.Type) is not (> 0 and var kind))
                continue;
            // The three parts are added up: 10 from the dress, 20 from members and 5 for beginners
            // put 35 into each text of that kind.
            var (dress, members, beginner) = QorBattleResultSubParam.Rates((PrincessDressSubPowType)kind);
            buff.GuiText = buff.GetGuiText(buff.GuiTextId, dress + members + beginner);
        }
    }

    void TellOfBeginner()
    {
        var rules = QorGenericFunction.Instance;
        if (!rules.IsBeginnerExpUpBuff())
            return;
        // The pilot's picture stands for the robot, too.
        var job = field.Hero?.charaJob is { } own ? own == (int)Job.Trasform662Robo ? RobotPilot : own : 0;
        // Turns a percentage into a factor with at most two decimals: 150 gives 1.5 and 200 gives
        // 2. The invariant culture keeps the decimal point the same in every locale.
        var rate = (rules.GetBeginnerExpUpRate() * 0.01f).ToString("#.##", System.Globalization.CultureInfo.InvariantCulture);
        Record.AddNpcBuff(new() { JobID = job, OwnerJobID = job, GuiTextId = BeginnerText, GuiText = Told(BeginnerText) });
        // The first line of the text becomes the heading in charaName and the remainder the body;
        // the limit of 2 keeps later line breaks in the body. A text of one line has an empty
        // body.
        var lines = Told(BeginnerMenuText).Split('\n', 2);
        var rest = lines.ElementAtOrDefault(1) ?? "";
        Record.PauseNpcBuffs.Add(new() { JobID = job, OwnerJobID = job, GuiTextId = BeginnerMenuText, charaName = lines[0], GuiText = rest });

        string Told(int text) => Tables.GetText(text).Replace("%d1", Tables.GetText(LastBeginnerLevel)).Replace("%d2", rate);
    }

    void TellOfSpellBreaker()
    {
        if (!battle.FinalSpell.IsExpected)
            return;
        // Only the pause list is told, and only if such a unit is in the party and running when
        // Collect is called.
        if (field.Party.Find(unit => unit.Alive() is QorIndexBattleController) is { } index && index.IsRunning())
            Record.PauseNpcBuffs.Add(new(FinalSpell.CancelledText, (int)Job.ToaruIndex, true, null));
    }

    /// <summary>Who does something of his own on this stage, also when he has not come.</summary>
    void TellOfStage()
    {
        if (Tables.GetTableData(StageNpcs) is not { } table)
            return;
        for (var row = 0; row < table.GetDataCount(); row++)
        {
            var job = table.GetIntFromIndex(row, "npc_id");
            if (job == 0 || table.GetIntFromIndex(row, "enable_flg") != 1 || table.GetIntFromIndex(row, "s_id") != battle.nowStageID)
                continue;
            var unit = field.Party.Find(unit => unit.Alive() is QorPlayerBattleController2 member && member.charaJob == job);
            // Presence picks the text: txt_id1 if a live member has the job, txt_id2 if none has.
            // A quiet stage holds back only the first list below, and an absent member never
            // enters the pause list.
            var text = table.GetIntFromIndex(row, unit != null ? "txt_id1" : "txt_id2");
            var buff = new QorNpcBuff(text, job, true, null) { charaHelperFlag = unit != null && unit.IsFriend() };
            if (!IsQuiet)
                Record.AddNpcBuff(buff);
            if (unit != null)
                Record.PauseNpcBuffs.Add(buff);
        }
    }

    /// <summary>The bonuses of the party as announced before the battle, with one entry for each member.</summary>
    List<QorNpcBuff> EntriesOfParty()
    {
        // Effects with the same BoundaryCount make one entry, titled after the first of them.
        // Counts of 1, 1 and 2 give two entries, the first with two texts joined by a comma.
        // Effects about attributes are left out if the battle has no old attributes.
        return
        [
            .. battle.PartyEffects.All.Where(effect => !effect.IsAboutAttributes || battle.BattleRules.HasOldAttributes)
                .GroupBy(effect => effect.BoundaryCount).Select(effects => Entry(effects.First(), effects.Select(effect => effect.EffectGuiText))),
        ];

        // Its title alone tells nobody what it does.
        static QorNpcBuff Entry(QorDeckEffectData first, IEnumerable<string> effects) =>
            new(first.TitleTextId, first.JobId, first.IsNpc, first.CharacterName) { GuiText = string.Join(QorDataTableManager.Comma, effects) };
    }

    /// <summary>Some members shorten the time for which everybody rests after a throw.</summary>
    public void ShortenRest()
    {
        if (CountJobsOf(battle.ZUBO_WAIT_MINOS_NPC_ID) is > 0 and var count)
            battle.BattleRules.Rest.SetCountDecrement(count);
    }

    /// <summary>Number of units in the party whose jobs are in a start-up list.</summary>
    int CountJobsOf(int list)
    {
        var jobs = Tables.GetIntArrayFromTextStartupData(list, '$') ?? [];
        // Counts matches in the list, so a job that stands there twice counts double: for the list
        // 5, 7, 7 a party with jobs 5 and 7 gives 3. Empty places and other kinds of units add 0.
        return field.Party.Sum(unit => unit.Alive() is QorPlayerBattleController2 member ? jobs.Count(job => job == member.charaJob) : 0);
    }

    /// <summary>What the player wears does something of its own on this stage.</summary>
    public void ApplyDresses()
    {
        if (Tables.GetTableData(StageDresses) is not { } table || User.CharaInfo is not { } hero)
            return;
        for (var row = 0; row < table.GetDataCount(); row++)
        {
            if (table.GetIntFromIndex(row, "enable_flg") != 1 || table.GetIntFromIndex(row, "s_id") != battle.nowStageID)
                continue;
            var dress = table.GetIntFromIndex(row, "d_id");
            // Of the princess's accessories only the first is compared, so that array must have at
            // least one entry.
            var isWorn = dress == hero.princessItemId || dress == hero.princessAcceItemId[0] || dress == hero.acceItemId;
            var isTip = table.GetIntFromIndex(row, "type") == (int)QorSpecialStageDressBuff.Types.TipsExtraWave;
            // An ordinary row takes effect when its dress is worn, a TipsExtraWave row when it is
            // not; worn with a tip, or neither, skips the row.
            if (isWorn != isTip && QorSpecialStageDressBuffBuilder.Create(table, row) is { } buff)
                Record.AddSpecialStageDressBuffs(buff, IsQuiet);
        }
        // Asked of the record after the loop, so several rows of one type still give the feature
        // once.
        if (Record.ExistSpecialStageDressBuff(QorSpecialStageDressBuff.Types.InvalidReflectDamage))
            GiveParty(UnitFeature.InvalidReflectDamage);
        if (Record.ExistSpecialStageDressBuff(QorSpecialStageDressBuff.Types.InstantDeathDefense))
            GiveParty(UnitFeature.InvalidInstantDeath);
    }

    /// <summary>Bonuses are not announced on this stage.</summary>
    bool IsQuiet => Tables.GetIntArrayFromTextStartupData(HiddenBuffStages, '$')?.Contains(battle.nowStageID) == true;

    void GiveParty(UnitFeature feature)
    {
        foreach (var unit in field.Party)
            unit.Alive()?.AddFeature(feature);
    }
}
