using System.Globalization;

namespace Vantoria.Game.Battle.Manager;

// Values of units in a snapshot. The keys of a unit begin with its name; those of helpers and items with a number.
public partial class QorBattleResume
{
    /// <summary>Number of the first member that has left something. Whoever doesn't belong to the party comes before it, and nobody is 0.</summary>
    const int FirstGiver = 2;

    /// <summary>Mode in which a unit is restored, by its mode at the interruption. Flights don't go on.</summary>
    static readonly Dictionary<CharaMode, CharaMode> modesTakenUp = new()
    {
        [CharaMode.Set] = CharaMode.RouletteWait,
        [CharaMode.Pull] = CharaMode.RouletteWait,
        [CharaMode.ShotWait] = CharaMode.RouletteWait,
        [CharaMode.Shot] = CharaMode.Standby,
        [CharaMode.HitSkill] = CharaMode.Standby,
        [CharaMode.TapSkill] = CharaMode.Standby,
        [CharaMode.SecondSkill] = CharaMode.Standby,
        [CharaMode.FrontBackStep] = CharaMode.Standby,
        [CharaMode.Surprise] = CharaMode.None,
        [CharaMode.PreViewShot] = CharaMode.None,
        [CharaMode.PreViewSet] = CharaMode.None,
        [CharaMode.Resurrection] = CharaMode.None,
    };

    public void AddPlayerData(string name, QorPlayerBattleController2 unit)
    {
        var key = name + "_";
        SetBool(JoinedNames.Of(key, "powerup"), unit.powerUpSweets);
        AddUnit(key, unit, hasDirection: true);
        SetInt(JoinedNames.Of(key, "job"), unit.charaJob);
        if (unit.GetGutsSystem() is { } guts)
            SetInt(JoinedNames.Of(key, "NowReviveCount"), guts.NowReviveCount);
    }

    public void GetPlayerData(string name, QorPlayerBattleController2 unit)
    {
        var key = name + "_";
        if (GetBool(key + "powerup"))
            unit.StartBodyScalingIn(PowerUpType.Recovery, true);
        unit.Recovery(key);
        GetCharaData(key, unit, hasDirection: true);
        // The plan may have changed the party since.
        if (GetInt(key + "job") != unit.charaJob)
            resumeProcessError = ResumeProcessError.CharacterJobError;
        unit.GetGutsSystem()?.NowReviveCount = GetInt(key + "NowReviveCount");
        unit.RecoveryAfter();
        unit.LateRecovery(key);
        // Whoever has gone until the next wave was made small by that.
        if (GetBool(key + "powerup") && !unit.powerUpSweets)
            unit.StartBodyScalingIn(PowerUpType.Recovery, true);
    }

    public void AddPetData(string name, QorPetBattleController pet) => AddUnit(name + "_", pet, hasDirection: true);

    public void GetPetData(string name, QorPetBattleController pet) => GetUnit(name + "_", pet, hasDirection: true, isTold: true);

    public void AddEnemyData(string name, QorBattleController2 unit) => AddUnit(name + "_", unit, hasDirection: true);

    public void GetEnemyData(string name, QorBattleController2 unit) => GetUnit(name + "_", unit, hasDirection: true, isTold: true);

    public void AddSupporterData(string name, QorBattleController2 unit) => AddUnit(name + "_", unit, hasDirection: true);

    public void GetSupporterData(string name, QorBattleController2 unit) => GetUnit(name + "_", unit, hasDirection: true, isTold: false);

    public void AddGimmickData(string name, QorBattleController2 unit) => AddUnit(name + "_", unit, hasDirection: false);

    public void GetGimmickData(string name, QorBattleController2 unit) => GetUnit(name + "_", unit, hasDirection: false, isTold: false);

    public void AddSummonData(int index, QorSummonBattleController2 unit)
    {
        AddUnit($"summon{index}_", unit, hasDirection: false);
        SetFloat($"summon{index}_size", unit.GetSkillManager()?.skillScaleSize ?? 1);
    }

    public void GetSummonData(int index, QorSummonBattleController2 unit)
    {
        GetUnit($"summon{index}_", unit, hasDirection: false, isTold: false);
        // What a grown companion has called is larger, too.
        if (GetFloat($"summon{index}_size") is > 0 and var size && unit.GetSkillManager() is { } skills)
            (unit.Transform.LocalScale, skills.skillScaleSize) = (new(size), size);
    }

    public string? GetSummonAssetPath(int index) => GetString($"summon{index}_assetPath");

    public Vector3 GetSummonPosition(int index) => GetPosition($"summon{index}_");

    public void AddItemData(int index, QorItemBattleController2 item, List<QorBattleController2> party)
    {
        AddThing($"stageItem{index}_", item);
        SetString($"stageItem{index}_assetPath", item.itemAssetPath);
        if (item.giver is QorBattleController2 giver)
            SetInt($"stageItem{index}_giver", FirstGiver + party.IndexOf(giver));
    }

    /// <summary>A member doesn't take back what it has left for the others.</summary>
    public void GetItemGiver(int index, QorItemBattleController2 item, List<QorBattleController2> party)
    {
        if (GetInt($"stageItem{index}_giver") is > 0 and var giver)
            item.giver = party.ElementAtOrDefault(giver - FirstGiver) ?? item;
    }

    public void GetItemData(int index, out Vector3 position, out StageItem type, out string? assetPath) => (position, type, assetPath) =
        (GetPosition($"stageItem{index}_"), (StageItem)GetInt($"stageItem{index}_type"), GetString($"stageItem{index}_assetPath"));

    /// <summary>The heart of a fallen unit. It is called like its asset.</summary>
    public void AddDeadDropItemData(string key, int no, QorItemBattleController2 item)
    {
        SetString($"{key}{no}_name", item.Name);
        AddThing($"{key}{no}_", item);
    }

    public void GetDeadDropItemData(string key, int no, out Vector3 position, out StageItem type, out string? name) => (position, type, name) =
        (GetPosition($"{key}{no}_"), (StageItem)GetInt($"{key}{no}_type"), GetString($"{key}{no}_name"));

    void AddThing(string key, QorItemBattleController2 item)
    {
        AddPosition(key, item);
        SetInt(JoinedNames.Of(key, "type"), (int)item.itemType);
    }

    void AddPosition(string key, QorBattleController2 unit)
    {
        // The next turn may begin while a foe still stands amid the party that it has run into. Taken up there, it would stay, and push them aside.
        var place = unit.GetSkillManager()?.TripHome ?? unit.Transform.Position;
        SetFloat(JoinedNames.Of(key, "pos_y"), place.Y);
        SetFloat(JoinedNames.Of(key, "pos_z"), place.Z);
    }

    Vector3 GetPosition(string key) => new(0, GetFloat(key + "pos_y"), GetFloat(key + "pos_z"));

    void AddUnit(string key, QorBattleController2 unit, bool hasDirection)
    {
        unit.Resume(key);
        AddCharaData(key, unit, hasDirection);
    }

    void GetUnit(string key, QorBattleController2 unit, bool hasDirection, bool isTold)
    {
        unit.Recovery(key);
        GetCharaData(key, unit, hasDirection);
        if (isTold)
            unit.RecoveryAfter();
        unit.LateRecovery(key);
    }

    /// <summary>Writes the values that all units have.</summary>
    void AddCharaData(string key, QorBattleController2 unit, bool hasDirection)
    {
        AddPosition(key, unit);
        SetLong(JoinedNames.Of(key, "hp"), UtilFunc.ToLong(unit.hpPower));
        SetInt(JoinedNames.Of(key, "mode"), (int)unit.nowMode);
        SetInt(JoinedNames.Of(key, "turn"), unit.battleTurn);
        SetInt(JoinedNames.Of(key, "normal_skill_index"), unit.normalSkillIndex);
        SetInt(JoinedNames.Of(key, "atkOrder"), unit.atkOrder);
        if (hasDirection)
        {
            SetInt(JoinedNames.Of(key, "dirmode"), (int)unit.GetDirMode());
            SetInt(JoinedNames.Of(key, "dirv"), unit.Transform.Forward.Z >= 0 ? 1 : 0);
        }
        SetInt(JoinedNames.Of(key, "skill_buff_count"), unit.buffStatus.Count);
        for (var i = 0; i < unit.buffStatus.Count; i++)
            unit.buffStatus[i].Resume(string.Create(CultureInfo.InvariantCulture, $"{key}skill_buff{i}_"));
        SetInt(JoinedNames.Of(key, "attribute"), (int)unit.attributeType);
        SetBool(JoinedNames.Of(key, "changedState"), unit.changedState);
    }

    void GetCharaData(string key, QorBattleController2 unit, bool hasDirection)
    {
        unit.Transform.Position = GetPosition(key);
        // The party has just been dropped into its line: whoever hangs in the air would go on sinking.
        unit.GetRigidbody()?.Stop();
        // Kept without the fraction that effects bring: whoever was unhurt is so again.
        var (left, most) = (GetLong(key + "hp"), unit.GetMaxHp());
        unit.hpPower = left < MathF.Floor(most) ? left : most;
        (unit.battleTurn, unit.atkOrder) = (GetInt(key + "turn"), GetInt(key + "atkOrder"));
        var mode = (CharaMode)GetInt(key + "mode");
        unit.SetNowMode(modesTakenUp.GetValueOrDefault(mode, Enum.IsDefined(mode) ? mode : CharaMode.None));
        if (unit.nowMode is not (CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut))
            unit.hpPower = MathF.Max(unit.hpPower, 1);
        unit.normalSkillIndex = GetInt(key + "normal_skill_index");
        if (hasDirection)
            Turn(key, unit, mode);
        unit.SetDir(unit.Transform.Forward.Z >= 0 ? Vector3.UnitZ : -Vector3.UnitZ);

        unit.buffStatus.Clear();
        var buffs = GetInt(key + "skill_buff_count");
        for (var i = 0; i < buffs; i++)
        {
            var buff = new QorBuff2();
            buff.Recovery(string.Create(CultureInfo.InvariantCulture, $"{key}skill_buff{i}_"));
            unit.buffStatus.Add(buff);
        }
        unit.attributeType = (AttributeType)GetInt(key + "attribute");
        unit.changedState = GetBool(key + "changedState");
    }

    /// <summary>Restores the direction of a unit, but only for those that don't turn by themselves.</summary>
    void Turn(string key, QorBattleController2 unit, CharaMode mode)
    {
        var direction = (DirMode)GetInt(key + "dirmode");
        unit.SetDirMode(direction, true);
        var isKept = unit.myUnitType is UnitType.Player or UnitType.Enemy
            ? mode is CharaMode.Enter or CharaMode.Dead or CharaMode.Standby || modesTakenUp.GetValueOrDefault(mode) == CharaMode.Standby
            : direction is DirMode.Free or DirMode.MoveLeftRight or DirMode.SmoothLeftRight;
        if (isKept)
            unit.Transform.Rotation = GetInt(key + "dirv") >= 1 ? Quaternion.Identity : Maths.Euler(0, 180, 0);
    }
}
