namespace Vantoria.Game.Data.Player.Updates;

// Attack, defence and hit points of party members: worked out from the tables, never stored.
public partial class QorUserDataUpdate
{
    /// <summary>Start-up text with the percentages that owned copies add.</summary>
    const int DOUBLEUP_BONUSRATE_ID = 800001800;

    static readonly NumberedColumns EffectType = new("type_");
    static readonly NumberedColumns EffectRate = new("rate_");

    readonly TableView<LevelSums> levelSums = new("levelups", levels => new(levels));
    readonly TableView<int[]> doubleUpRates = new("text_startup_data", _ => Tables.GetIntArrayFromTextStartupData(DOUBLEUP_BONUSRATE_ID, '$') ?? []);

    public void GetCharacterBaseStatus(int job, int level, out int atk, out int def, out int hp, bool isTrans) =>
        GetCharacterBaseStatus(job, level, out atk, out def, out hp, false, isTrans, false, 0);

    public void GetCharacterBaseStatus(int job, int level, out int atk, out int def, out int hp, bool onlyBase, bool isTrans) =>
        GetCharacterBaseStatus(job, level, out atk, out def, out hp, onlyBase, isTrans, false, 0);

    public void GetCharacterBaseStatus(int job, int level, out int atk, out int def, out int hp, bool onlyBase, bool isTrans, bool doubleUpMinus) =>
        GetCharacterBaseStatus(job, level, out atk, out def, out hp, onlyBase, isTrans, doubleUpMinus, 0);

    public void GetCharacterBaseStatus(int job, int level, out int atk, out int def, out int hp, bool onlyBase, bool isTrans, int AllBonusCut) =>
        GetCharacterBaseStatus(job, level, out atk, out def, out hp, onlyBase, isTrans, false, AllBonusCut);

    /// <summary>A member's status; for job 0, the player's own character, only the part of its levels.</summary>
    /// <param name="isTrans">The weapon is one of a transmigrated job.</param>
    /// <param name="doubleUpMinus">Calculates with one more copy than owned.</param>
    /// <param name="AllBonusCut">1: without any bonuses.</param>
    public void GetCharacterBaseStatus(
        int job, int level, out int atk, out int def, out int hp, bool onlyBase, bool isTrans, bool doubleUpMinus, int AllBonusCut)
    {
        (atk, def, hp) = LevelStatus(job == 0 && isTrans ? LevelSums.Transmigrated : job, level);
        if (AllBonusCut == 1)
            return;
        SetCollabpCharaPowerUpRatio(ref atk, ref def, ref hp, job);
        if (job != 0 && !onlyBase)
            AddBonuses(job, UsualWeapon(job, level), Rules.IsEvolvedJob(job), DoubleUps(job, doubleUpMinus), ref atk, ref def, ref hp);
    }

    /// <summary>Status of a member whose level and weapon are prescribed by the stage; a weapon of 0 means the member's own.</summary>
    public void GetFixedMemberStatus(int job, int level, out int atk, out int def, out int hp, int weapon)
    {
        (atk, def, hp) = LevelStatus(job, level);
        if (Tables.SpecialSkills.With(job, weapon) is { } special)
            PowerUp(special, ref atk, ref def, ref hp);
        AddBonuses(job, FixedWeapon(job, level, weapon), Rules.IsEvolvedJob(job), DoubleUps(job, false), ref atk, ref def, ref hp,
            fixedLevel: level);
    }

    void SetCollabpCharaPowerUpRatio(ref int atk, ref int def, ref int hp, int job) =>
        SetCollabpCharaPowerUpRatio(ref atk, ref def, ref hp, job, false);

    /// <summary>Some members are stronger with a weapon that is made for them.</summary>
    void SetCollabpCharaPowerUpRatio(ref int atk, ref int def, ref int hp, int job, bool isFriend)
    {
        var weapon = isFriend ? QorDynamicStatusManager.Instance.BattleData.friendInfo?.weaponItemId : GetNPCWeaponInfo(job)?.Weapon;
        if (Tables.SpecialSkills.With(job, weapon ?? 0) is { } special)
            PowerUp(special, ref atk, ref def, ref hp);
    }

    public float GetNpcDoubleUpBonusRate(int doubleUpCount)
    {
        if (doubleUpCount < 1 || doubleUpRates.Get() is not { Length: > 0 } rates)
            return 0;
        return doubleUpCount <= rates.Length ? rates[doubleUpCount - 1] / 100f : 1;
    }

    /// <summary>How much of a mastered weapon's power counts once more.</summary>
    public float GetNpcMaxWeaponBonusRate(int rank) => rank is >= 0 and <= 9 ? (11 + rank) / 10f : 1;

    /// <summary>Adds the bonus for the eleventh copy and further ones, which depends on the number of owned weapons.</summary>
    void GetDoubleUpOver11Status(int jobId, int doubleUpCnt, ref int hp, ref int atk)
    {
        if (doubleUpCnt < 11 || Tables.GetTableData("characteristic_effect_datas") is not { } effects)
            return;

        int hpRate = 0, atkRate = 0;
        var firstRow = jobId * 1000 + doubleUpCnt * 10;
        for (var row = firstRow; row < firstRow + 10 && effects.ContainsId(row); row++)
            for (var place = 1; place <= 9 && effects.GetIntFromId(row, EffectType[place]) is > 0 and var type; place++)
            {
                if (type == (int)CharacteristicEffect.HP)
                    hpRate = effects.GetIntFromId(row, EffectRate[place]);
                else if (type == (int)CharacteristicEffect.ATK)
                    atkRate = effects.GetIntFromId(row, EffectRate[place]);
            }

        if (hpRate < 1 && atkRate < 1)
            return;
        float weapons = Rules.CountNormalWeaponByJob(jobId);
        if (hpRate >= 1)
            hp += (int)MathF.Ceiling(weapons * hp * hpRate / 100);
        if (atkRate >= 1)
            atk += (int)MathF.Ceiling(weapons * atk * atkRate / 100);
    }

    /// <param name="Level">Level used for the weapon's power.</param>
    /// <param name="Mastered">The player has chosen the weapon, and it is mastered at its highest level.</param>
    readonly record struct MemberWeapon(int Id, int Level, bool Mastered);

    (int Atk, int Def, int Hp) LevelStatus(int job, int level) => levelSums.Get()?[job, level] ?? default;

    int DoubleUps(int job, bool oneMore) => GetItemNumInfo(Rules.ChangeTransJobIDtoNormalJobID(job)) - (oneMore ? 0 : 1);

    MemberWeapon UsualWeapon(int job, int level)
    {
        var weapon = Rules.GetNPCWeapon(job, level);
        return GetNPCWeaponInfo(job) is { Weapon: not 0 } && GetItemInfo(weapon) is { } owned
            ? new(weapon, owned.itemLevel, owned.IsFullyUpgraded)
            : new(weapon, 0, false);
    }

    /// <summary>The weapon with which a member of that level comes.</summary>
    static MemberWeapon TableWeapon(int job, int level) => new(Rules.GetNPCDefaultWeapon(job, level), 0, false);

    MemberWeapon FixedWeapon(int job, int level, int given)
    {
        var weapon = given != 0 ? given : GetItemInfo(job) != null ? Rules.GetNPCWeapon(job, level) : Rules.GetNPCDefaultWeapon(job, level);
        var chosen = GetNPCWeaponInfo(job)?.Weapon ?? 0;
        return GetItemInfo(weapon) is { } owned && (given != 0 || chosen != 0)
            ? new(weapon, owned.itemLevel, chosen == weapon && owned.IsFullyUpgraded)
            : new(weapon, 0, false);
    }

    static void PowerUp(QorSpecialSkillData special, ref int atk, ref int def, ref int hp)
    {
        var rate = Math.Max(special.PowerUpRate, 1);
        atk = (int)(atk * rate);
        def = (int)(def * rate);
        hp = (int)(hp * rate);
    }

    /// <summary>Adds the bonuses from weapons, mastered equipment and owned copies. Each step includes the earlier ones.</summary>
    /// <param name="bothForms">Also counts weapons of the member's first job.</param>
    /// <param name="fixedLevel">On a stage with a fixed level, equipment counts in the ratio of that level to the player's.</param>
    void AddBonuses(int job, MemberWeapon weapon, bool bothForms, int doubleUps, ref int atk, ref int def, ref int hp, int? fixedLevel = null)
    {
        var power = GetItemPower(weapon.Id, weapon.Level);
        atk += power;

        var firstJob = Rules.ChangeTransJobIDtoNormalJobID(job);
        if (Rules.WeaponsFor(job) != default)
        {
            atk += Counting(TradeBonus(job));
            if (bothForms)
                atk += Counting(TradeBonus(firstJob));
        }
        hp += Counting(MasterBonus((int)ItemCategory.ACCSE).Hp);

        if (weapon.Mastered)
            atk += RoundUp(power * GetNpcMaxWeaponBonusRate(GetItemRank(weapon.Id)));

        var rate = GetNpcDoubleUpBonusRate(doubleUps);
        atk += RoundUp(rate * atk);
        def += RoundUp(rate * def);
        hp += RoundUp(rate * hp);
        if (firstJob == job)
            GetDoubleUpOver11Status(job, doubleUps, ref hp, ref atk);

        int Counting(int bonus) => fixedLevel is { } level ? ScaleToLevel(bonus, Character.charaLevel, level) : bonus;
    }

    static int RoundUp(float value) => (int)MathF.Ceiling(value);

    /// <summary>Converts a gain at one level to another level.</summary>
    static int ScaleToLevel(int value, int from, int to) => from == to ? value : (int)((float)value / Math.Max(from, 1) * to);
}
