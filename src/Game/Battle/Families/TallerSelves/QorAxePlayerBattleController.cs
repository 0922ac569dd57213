using System.Collections;

using ShotUIType = Vantoria.Game.Battle.Hud.Aiming.QorBattleShotUIManager.ShotUIType;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Ember Sweep: A dial decides how hard the blow comes down. With its own weapon it needs no luck.</summary>
public partial class QorAxePlayerBattleController : MasterPlayerBattleController
{
    /// <summary>Seconds of one turn of the dial, for the player and for party members.</summary>
    public float rouletteLapTime = 3, npcRouletteLapTime = 1;

    /// <summary>By result of the dial: chance of a critical hit in parts of 10000.</summary>
    public int addRateNormal = 2800, addRateGood = 5000, addRateExcellent = 10000;

    /// <summary>Runs beside an excellent blow.</summary>
    public string excellentParallelSkillName = "";

    /// <summary>By skill level, for party members; empty: the same as for the player.</summary>
    public string[] npcNormalSkillNames = new string[5], npcTapSkillNames = new string[5];

    /// <summary>Result of the dial in the last shot.</summary>
    [Lasts("sr_result")]
    ShotRouletteResult fixedShotRouletteResult;

    QorSkill2? excellentSkill;

    /// <summary>Null in battles without a dial.</summary>
    static QorBattleShotUIBase? Dial => Battle?.battleShotUIManager.Alive()?.GetBattleShotGUI(ShotUIType.Roulette);

    public override int GetOverCriticalPower() => IsEquippedSpecialWeapon() ? base.GetOverCriticalPower() : fixedShotRouletteResult switch
    {
        ShotRouletteResult.Normal => addRateNormal,
        ShotRouletteResult.Good => addRateGood,
        ShotRouletteResult.Excellent => addRateExcellent,
        _ => 0,
    };

    public override string GetTapSKillName(int index) => OfCompanion(npcTapSkillNames, index) ?? base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) => OfCompanion(npcNormalSkillNames, index) ?? base.GetNormalSkillName(index);

    public override void GoTapSkill(int index)
    {
        base.GoTapSkill(index);
        GoExcellentSkill();
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        GoExcellentSkill();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (IsEquippedSpecialWeapon() || Dial is not { } dial)
            return;
        if (nowMode == CharaMode.RouletteWait)
            dial.SetUser(null);
        else if (nowMode == CharaMode.Set)
            Use(dial, isNpc ? npcRouletteLapTime : rouletteLapTime);
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        if (IsEquippedSpecialWeapon())
            ReduceCriticalData.Alive()?.ignoreReduceCritical = true;
        return base.NotifyBattleInitialize();
    }

    public override void NotifySummonedByPrincessOrder()
    {
        if (Dial is { } dial)
            Use(dial, npcRouletteLapTime);
        base.NotifySummonedByPrincessOrder();
    }

    public override void NotifyShotRouletetResult(ShotRouletteResult result)
    {
        base.NotifyShotRouletetResult(result);
        fixedShotRouletteResult = result;
    }

    public override void SetOutMode(bool deadHeart)
    {
        base.SetOutMode(deadHeart);
        StopSkill();
        excellentSkill.Alive()?.EndSkill();
    }

    string? OfCompanion(string[] names, int index) =>
        IsCompanion && !IsEquippedSpecialWeapon() && ByLevel(names, index) is { Length: > 0 } name ? name : null;

    void Use(QorBattleShotUIBase dial, float lapTime)
    {
        dial.SetUser(this);
        dial.SetSpeed(lapTime);
    }

    void GoExcellentSkill() => excellentSkill = !IsEquippedSpecialWeapon() && fixedShotRouletteResult == ShotRouletteResult.Excellent
        ? GoDirectSkill(excellentParallelSkillName, false, false).Alive()?.Get<QorSkill2>() : null;
}
