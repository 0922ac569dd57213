namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Vesper: Sips strength from struck foes. A bat more for each sip flutters about him, and his next skill is a greater one.</summary>
public partial class QorVampirePlayerBattleController2 : QorFlightPlayerBattleController, IRinged
{
    /// <summary>The most sips, by skill level.</summary>
    public int[] AtkDrainPowerCounts = [];

    /// <summary>Skills by the number of sips, beginning with 0.</summary>
    public string[] VampireTapSkillName = [], VampireNormalSkillName = [];

    public ThingRing bats = new();

    [Lasts]
    internal int AtkDrainPower;

    /// <summary>The present hit comes from his own skill; only those count as sips.</summary>
    bool ExecVampireSkill;

    int maxAtkDrainPower => AtkDrainPowerCounts.ElementAtOrDefault(skillLevel - 1);

    int IRinged.ThingsInRing => AtkDrainPower;

    public override float GetAtkPower()
    {
        var rates = Run.VampireAtkPowerRate[Math.Clamp(skillLevel, 1, Run.VampireAtkPowerRate.Length) - 1];
        return base.GetAtkPower() * rates[Math.Min(AtkDrainPower, rates.Length - 1)];
    }

    public override string GetTapSKillName(int index) => VampireTapSkillName.ElementAtOrDefault(Greatness) ?? "";

    public override string? GetNormalSkillName(int index) => VampireNormalSkillName.ElementAtOrDefault(Greatness);

    /// <summary>What he has learned he knows also before the first sip.</summary>
    int Greatness => Math.Max(AtkDrainPower, skillLevel - 1);

    public override void GoTapSkill(int index)
    {
        base.GoTapSkill(index);
        ExecVampireSkill = true;
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        ExecVampireSkill = true;
    }

    public override void NotifyHitDamage(int targetID, float alldamage, float turedamage, bool weak)
    {
        base.NotifyHitDamage(targetID, alldamage, turedamage, weak);
        UpdateAtkDrainPower();
    }

    public override void NotifyKill(int targetID, bool weak)
    {
        base.NotifyKill(targetID, weak);
        UpdateAtkDrainPower();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode is CharaMode.Standby or CharaMode.RouletteWait)
            ExecVampireSkill = false;
        else if (nowMode is CharaMode.Dead or CharaMode.DeadOut or CharaMode.None)
            AtkDrainPower = 0;
    }

    public override void NotifyBattleRetry()
    {
        base.NotifyBattleRetry();
        AtkDrainPower = 0;
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        AtkDrainPower = Math.Min(AtkDrainPower, maxAtkDrainPower);
    }

    void UpdateAtkDrainPower()
    {
        if (ExecVampireSkill)
            AtkDrainPower = Math.Min(AtkDrainPower + 1, maxAtkDrainPower);
    }
}
