namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>The party bonus of the hero's weapon, and of the princess's dress.</summary>
public partial class QorLeaderSkillData
{
    /// <summary>Bonuses are in ten-thousandths.</summary>
    const int One = 10000;

    // Columns of a skill's data: the receivers, then the amounts for each level of the item, then the condition.
    const int Receivers = 0, Amounts = 1, SecondAmounts = 7, ConditionOfOne = 7, ConditionOfBoth = 13;

    // Ids of two characteristics: members with the weapon that is made for them, and members without any characteristic.
    const int WithOwnWeapon = 20_000_000, Plain = 10_000_000;

    /// <summary>Category of all who live on the isles, also after they have outgrown themselves.</summary>
    const int OfTheIsles = 6;

    static readonly string[] dataNames = [.. Enumerable.Range(1, 30).Select(n => "data" + n)];

    public enum WeaponSkillType
    {
        ATK_UP_CATEGORY = 0,
        ATK_UP_CHARACTERISTIC = 1,
        ATK_UP_JOB = 2,
        HP_UP_CATEGORY = 3,
        HP_UP_CHARACTERISTIC = 4,
        HP_UP_JOB = 5,
        ATK_HP_UP_CATEGORY = 6,
        ATK_HP_UP_CHARACTERISTIC = 7,
        ATK_HP_UP_JOB = 8,
    }

    /// <summary>Condition that the members must meet.</summary>
    enum Condition
    {
        Category = 0,
        Characteristic = 1,
        Job = 2,
    }

    /// <summary>Null for an item without a skill.</summary>
    public LeaderSkillData? GetLeaderSkillTable(int itemWeaponId)
    {
        if (Tables.GetTableData(Table) is not { } table || table.ContainsIntData("item_weapon_id", itemWeaponId) is not (>= 0 and var row))
            return null;

        return new()
        {
            nameTextId = table.GetIntFromIndex(row, "name_text_id"),
            infoTextId = table.GetIntFromIndex(row, "info_text_id"),
            type = (WeaponSkillType)table.GetIntFromIndex(row, "type"),
            datas = Array.ConvertAll(dataNames, column => table.GetIntFromIndex(row, column)),
        };
    }

    /// <summary>Calculates the leader skill's buff for the current party.</summary>
    public LeaderSkillBuff GetSkillBuff(int itemWeaponId)
    {
        var level = QorUserStatusManager.Instance.GetItemInfo(itemWeaponId)?.itemLevel ?? 0;
        int atk = One, hp = One;
        if (GetLeaderSkillTable(itemWeaponId) is { type: >= 0 and <= WeaponSkillType.ATK_HP_UP_JOB } data)
        {
            if (data.type < WeaponSkillType.HP_UP_CATEGORY)
                atk = Count(ConditionOfOne, Amounts);
            else if (data.type < WeaponSkillType.ATK_HP_UP_CATEGORY)
                hp = Count(ConditionOfOne, Amounts);
            else
                (atk, hp) = (Count(ConditionOfBoth, Amounts), Count(ConditionOfBoth, SecondAmounts));

            int Count(int condition, int amounts) =>
                (int)GetConditionToBuff(data.type, condition, amounts, QorBattleManager.Instance.Alive()?.playerUnits, data, level);
        }
        return new() { atkBuff = atk * 0.0001f, hpBuff = hp * 0.0001f };
    }

    /// <summary>In ten-thousandths: each member that meets the condition adds an amount.</summary>
    float GetConditionToBuff(WeaponSkillType type, int conditionIndex, int buffIndex, List<QorBattleController2>? units,
        LeaderSkillData data, int weaponLevel)
    {
        var result = One;
        foreach (var standing in units ?? [])
        {
            var unit = AsBrought(standing);
            if (CheckRange(unit, data.datas[conditionIndex]) && Meets(unit, ConditionOf(type), data.datas.AsSpan(conditionIndex + 1)))
                result += data.datas[buffIndex + weaponLevel];
        }
        return result;
    }

    /// <summary>Whoever changes his form in battle counts as the one who was chosen for the party.</summary>
    static QorBattleController2 AsBrought(QorBattleController2 unit) =>
        unit is QorPlayerBattleController2 player && player.GetTransformOwnerPlayerBattleController() is { } first ? first : unit;

    /// <summary>True when the unit receives the bonus.</summary>
    public bool IsApplicableEffect(QorBattleController2 bc, LeaderSkillData data)
    {
        var condition = data.type < WeaponSkillType.ATK_HP_UP_CATEGORY ? ConditionOfOne : ConditionOfBoth;
        bc = AsBrought(bc);
        return data.datas[Receivers] == 0
            ? CheckRange(bc, 1) && Meets(bc, ConditionOf(data.type), data.datas.AsSpan(condition + 1))
            : CheckRange(bc, data.datas[Receivers]);
    }

    /// <summary>Applies the bonuses to the party.</summary>
    public void UpdateLeaderSkillData()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle || FindSkills() is not { Count: > 0 } skills)
            return;

        foreach (var unit in battle.playerUnits)
            Apply(unit, skills);
    }

    /// <summary>Applies the bonuses to one unit.</summary>
    public void UpdateLeaderSkillData(QorBattleController2? bc)
    {
        if (bc != null && FindSkills() is { Count: > 0 } skills)
            Apply(bc, skills);
    }

    /// <summary>1 for members, 2 for all, 3 for the hero.</summary>
    bool CheckRange(QorBattleController2 bc, int range) => range switch
    {
        1 => bc.charaNpcFlag && !bc.IsFriend() && !bc.IsPlayer(),
        2 => true,
        3 => !bc.charaNpcFlag && !bc.IsFriend() && bc.IsPlayer(),
        _ => false,
    };

    /// <summary>An attribute or a kind of job.</summary>
    bool CheckCategory(QorBattleController2 bc, int category)
    {
        var rules = QorGenericFunction.Instance;
        var job = bc.charaJob;
        return category switch
        {
            0 => bc.attributeType is AttributeType.Goo or AttributeType.Multi,
            1 => bc.attributeType is AttributeType.Choki or AttributeType.Multi,
            2 => bc.attributeType is AttributeType.Par or AttributeType.Multi,
            3 => job is >= 501 and <= 599,
            4 => job <= 499 && !Tables.IsCollaborationCharacterByNpcEquipItemCategories(job) && !rules.IrregularNormalJobChk(job),
            5 => rules.IsEvolvedJob(job),
            OfTheIsles => CheckCategory(bc, 4) || rules.IsEvolvedJob(job) || rules.IsDouwaJobID(job),
            (int)NewAttributeType.Hikari or (int)NewAttributeType.Yami => bc.GetAtkNewAttribute() == category,
            _ => false,
        };
    }

    public bool CheckRangeAndCategory(QorBattleController2 bc, int range, int category) => CheckRange(bc, range) && CheckCategory(bc, category);

    /// <summary>Id of a member with its weapon in the table of characteristics.</summary>
    public int CreateCharacteristicDataID(int jobId, int itemWeaponId)
    {
        if (Tables.SpecialSkills.IsMadeFor(jobId, itemWeaponId))
            return WithOwnWeapon + jobId;
        return Tables.ContainsId("characteristic_list_datas", itemWeaponId) ? itemWeaponId : Plain + jobId;
    }

    static Condition ConditionOf(WeaponSkillType type) => (Condition)((int)type % 3);

    bool Meets(QorBattleController2 unit, Condition condition, ReadOnlySpan<int> wanted) => condition switch
    {
        Condition.Category => CheckCategory(unit, wanted[0]),
        Condition.Characteristic => unit is QorPlayerBattleController2 player && HasCharacteristic(player, wanted),
        _ => wanted.Contains(unit.charaJob),
    };

    bool HasCharacteristic(QorPlayerBattleController2 unit, ReadOnlySpan<int> characteristics)
    {
        var id = CreateCharacteristicDataID(unit.charaJob, unit.GetEquipWeaponItemId());
        var holders = QorDynamicStatusManager.Instance.CharaIDDictionaryFromCharacteristicID;
        foreach (var characteristic in characteristics)
        {
            if (holders.TryGetValue(characteristic, out var ids) && ids.Contains(id))
                return true;
        }
        return false;
    }

    List<(LeaderSkillData Skill, LeaderSkillBuff Buff)> FindSkills()
    {
        List<(LeaderSkillData, LeaderSkillBuff)> skills = [];
        Add(QorBattleManager.Instance.Alive()?.GetHeroBattleController().Alive() is QorPlayerBattleController2 hero
            ? hero.GetEquipWeaponItemId() : 0);
        Add(QorUserStatusManager.Instance.Alive()?.GetPlayerCharacterInfo()?.princessItemId ?? 0);
        return skills;

        void Add(int item)
        {
            if (GetLeaderSkillTable(item) is { } skill)
                skills.Add((skill, GetSkillBuff(item)));
        }
    }

    void Apply(QorBattleController2 unit, List<(LeaderSkillData Skill, LeaderSkillBuff Buff)> skills)
    {
        float atk = 1, hp = 1;
        foreach (var (skill, buff) in skills)
        {
            if (IsApplicableEffect(unit, skill))
                (atk, hp) = (atk + buff.atkBuff - 1, hp + buff.hpBuff - 1);
        }
        unit.SetLeaderSkillBuff(atk, hp);
    }

    /// <summary>The bonus of an item: factors, 1 for no change.</summary>
    public class LeaderSkillBuff
    {
        public float atkBuff = 1, hpBuff = 1;
    }

    /// <summary>A row of the table of leader skills.</summary>
    public class LeaderSkillData
    {
        public int nameTextId, infoTextId;
        public WeaponSkillType type;
        public int[] datas = [];
    }
}
