namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Hits units in a sphere when it runs. Its hit skills may depend on the owner's skill level and turns.</summary>
public class QorSkillSphereHitElement2 : ChoosyStrikingElement
{
    public float hitRadius = 3;

    /// <summary>Hit skills and attack rate come from <see cref="exSkillInfos"/>, where it has an entry.</summary>
    public bool useExCustomSkillInfo;

    public ExCustomInfoTarget exCustomInfoTarget;

    /// <summary>Entries for each turn: one for each skill level.</summary>
    public int exCustomBattleTurnAddCount = 5;

    /// <summary>Later turns are like this one.</summary>
    public int exCustomMaxBattleTurn = 1;

    public ExSkillInfo[] exSkillInfos = [];

    public bool ignoreSkillOwner;

    /// <summary>Members who still wait for their throw are reached, too: help is for the whole party.</summary>
    public bool reachesWaiting;

    /// <summary>Nothing strikes members while a step carries them, but help reaches them all the same.</summary>
    bool HelpsParty => reachesWaiting && (hitCustomTarget.useData ? hitCustomTarget is { hitFriend: true, deadOnly: false } : parentSkill!.hitFriend);

    /// <summary>The unit whose skill level and turns select the hit skill.</summary>
    public enum ExCustomInfoTarget
    {
        Parent = 0,
        TopOwner = 1,
    }

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        foreach (var info in exSkillInfos)
        {
            AddNew(list, info.normalHitSkillAssetName);
            AddNew(list, info.weakHitSkillAssetName);
        }
    }

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag)
            return;
        FindAround((parentSkillManagerScr.Alive()?.skillScaleSize ?? 1) * hitRadius, GetMask());
        StrikeFound();
    }

    public override int GetMask() => base.GetMask() | (HelpsParty ? Layers.Mask((int)Layer.NoneDraw) : 0);

    /// <summary>Whoever has fallen is hidden, too: its good sign would be seen over the empty ground.</summary>
    protected override void AddHitDict(int id, Collider col, int collayer, int mask)
    {
        if (!HelpsParty || collayer != (int)Layer.NoneDraw || IsOnStruckSide(id, mask)
            && QorSkillPoolManager.Instance.GetBattleController(id) is QorPlayerBattleController2 { nowMode: not CharaMode.Transform } member && member.IsRunning())
        {
            base.AddHitDict(id, col, collayer, mask);
        }
    }

    protected override bool MayStrike(QorBattleController2 unit) =>
        !(ignoreSkillOwner && parentBattleController.Alive() == unit)
            && (reachesWaiting && unit.nowMode.IsInLine() || base.MayStrike(unit));

    protected override float GetAtkPowerRate(QorBattleController2 bc) => GetExSkillInfo()?.atkPowerRate ?? atkPowerRate;

    protected override string GetRunSkillName(bool weakpoint) => GetExSkillInfo() is { } info
        ? weakpoint ? info.weakHitSkillAssetName : info.normalHitSkillAssetName
        : base.GetRunSkillName(weakpoint);

    ExSkillInfo? GetExSkillInfo()
    {
        if (!useExCustomSkillInfo)
            return null;
        GetMyBattleTurn(out var turn, out var skilllv);
        var index = Math.Max(skilllv - 1, 0) + exCustomBattleTurnAddCount * Math.Max(Math.Min(turn, exCustomMaxBattleTurn) - 1, 0);
        return exSkillInfos.ElementAtOrDefault(index);
    }

    void GetMyBattleTurn(out int turn, out int skilllv)
    {
        var unit = exCustomInfoTarget == ExCustomInfoTarget.TopOwner ? GetTopOwnerBattleController() : parentBattleController.Alive();
        turn = unit == null ? 1 : unit.battleTurn;
        skilllv = unit switch
        {
            QorPlayerBattleController2 { myUnitType: UnitType.Player } player => player.skillLevel,
            QorSummonBattleController2 { myUnitType: UnitType.Summon } summon => summon.parentSkillLevel,
            _ => 1,
        };
    }

    static void AddNew(List<string> list, string name)
    {
        if (name != "" && !list.Contains(name))
            list.Add(name);
    }

    /// <summary>Settings of a hit for one skill level in one turn.</summary>
    public class ExSkillInfo
    {
        public float atkPowerRate = 1;
        public string normalHitSkillAssetName = "";
        public string weakHitSkillAssetName = "";
    }
}
