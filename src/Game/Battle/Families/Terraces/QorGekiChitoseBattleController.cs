using System.Collections;
using ShotUIType = Vantoria.Game.Battle.Hud.Aiming.QorBattleShotUIManager.ShotUIType;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Dahlia: The player's shot stops her wheel: a small skill, a good one, or all of it. Rarely it is the jackpot.</summary>
public partial class QorGekiChitoseBattleController : QorGirlsPlayerBattleController
{
    /// <summary>Drawn for a turn, one for each time that she pays.</summary>
    const int Flags = 16;

    /// <summary>Percent, where her skills are only shown.</summary>
    const int ShownJackPots = 11;

    /// <summary>Seconds in which the wheel goes round.</summary>
    public float RouletteLapTime;

    /// <summary>By skill level.</summary>
    public string[] RouletteNormalSkillNames = [], RouletteGoodSkillNames = [], RouletteExcellentSkillNames = [], JackPotSkillNames = [];

    [Passing]
    internal readonly bool[] turnJackPotList = new bool[Flags];

    int currentJackPotFlagIndex;

    /// <summary>The face of the wheel in this wave.</summary>
    [Passing]
    [Lasts("_roulette_type")]
    int currentRouletteType = -1;

    /// <summary>Result of the wheel in the last shot.</summary>
    [Lasts("sr_result")]
    ShotRouletteResult fixedShotRouletteResult;

    /// <summary>Of the skill that pays next.</summary>
    [Passing]
    int currentSkillIndex;

    /// <summary>Counts since the start of the battle.</summary>
    [Lasts("_roulette_tun_count")]
    int nowRouletteRunCount;
    [Lasts("_jackpot_count")]
    int nowJackPotCount;

    /// <summary>A face of the wheel, and how often it is seen.</summary>
    public class GekiChitoseRouletteParam
    {
        public int rouletteType, useRate;
    }

    QorGekiChitoseBodyData? Body => GetAvatar()?.GetAvatarBody()?.Object.Get<QorGekiChitoseBodyData>();

    /// <summary>Several may be drawn for one turn, but a battle pays only so many.</summary>
    bool MayHitJackPot => Body is { } body && (body.jackPotLimit <= 0 || nowJackPotCount < body.jackPotLimit);

    bool IsJackPotNext => turnJackPotList[currentJackPotFlagIndex] && (IsPreview || MayHitJackPot);

    static bool IsPreview => Battle?.IsSkillPreView() == true;

    public override string GetTapSKillName(int index) => GetRouletteSkillName(index);

    public override string? GetNormalSkillName(int index) => GetRouletteSkillName(index);

    public override void GoTapSkill(int index) => Play(index, isMain: true);

    public override void GoNormalSkill(int index, bool isMain) => Play(index, isMain);

    public override IEnumerator NotifyBattleInitialize()
    {
        BeginAnew();
        return base.NotifyBattleInitialize();
    }

    public override void NotifyBattleRetry()
    {
        base.NotifyBattleRetry();
        BeginAnew();
    }

    public override void NotifyBattleContinue(bool powerUpFlag)
    {
        base.NotifyBattleContinue(powerUpFlag);
        BeginAnew();
    }

    public override void NortifySetupNextWaveState()
    {
        base.NortifySetupNextWaveState();
        SetRouletteType();
        CalcJackPots();
    }

    public override void NotifyTurnEnd()
    {
        base.NotifyTurnEnd();
        CalcJackPots();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (!nowMode.IsInLine()
            || Battle?.battleShotUIManager.Alive()?.GetBattleShotGUI<QorBattleShotMultiRouletteGUI>(ShotUIType.RouletteGekiChitose) is not { } wheel)
        {
            return;
        }
        wheel.SetUser(nowMode == CharaMode.Set ? this : null);
        if (nowMode == CharaMode.RouletteWait)
            return;
        wheel.SetCurrentPanel(currentRouletteType);
        wheel.SetSpeed(RouletteLapTime);
    }

    public override void NotifyShotRouletetResult(ShotRouletteResult result)
    {
        base.NotifyShotRouletetResult(result);
        fixedShotRouletteResult = result;
    }

    void BeginAnew()
    {
        nowRouletteRunCount = nowJackPotCount = 0;
        SetRouletteType();
        CalcJackPots();
    }

    void SetRouletteType()
    {
        if (Body?.useRouletteList is not { Length: > 0 } faces)
            return;
        var drawn = Rand.Range(0, QorGekiChitoseBodyData.RateMax);
        currentRouletteType = (Array.Find(faces, face => (drawn -= face.useRate) < 0) ?? faces[^1]).rouletteType;
    }

    void CalcJackPots()
    {
        var isPossible = MayHitJackPot;
        for (var i = 0; i < Flags; i++)
            turnJackPotList[i] = isPossible && Rand.Range(0, QorGekiChitoseBodyData.RateMax) < Body!.jackPotRate;
        currentJackPotFlagIndex = 0;
    }

    string GetRouletteSkillName(int index)
    {
        if (IsJackPotNext && JackPotSkillNames.Length > 0)
            return JackPotSkillNames.ElementAtOrDefault(index) ?? JackPotSkillNames[0];
        var names = fixedShotRouletteResult switch
        {
            ShotRouletteResult.Excellent => RouletteExcellentSkillNames,
            ShotRouletteResult.Good => RouletteGoodSkillNames,
            _ => RouletteNormalSkillNames,
        };
        return names.ElementAtOrDefault(index) ?? names.FirstOrDefault() ?? "";
    }

    void Play(int index, bool isMain)
    {
        if (IsPreview)
        {
            (turnJackPotList[0], currentJackPotFlagIndex) = (Rand.Range(0, 100) < ShownJackPots, 0);
            fixedShotRouletteResult = (ShotRouletteResult)Rand.Range(0, 3);
        }
        goSkill(GetRouletteSkillName(index), isMain, false);
        currentSkillIndex = index;
        nowRouletteRunCount++;
    }
}
