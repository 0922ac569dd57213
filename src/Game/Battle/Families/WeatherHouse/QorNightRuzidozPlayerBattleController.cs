using ShotUIType = Vantoria.Game.Battle.Hud.Aiming.QorBattleShotUIManager.ShotUIType;

namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Noon: The player's shot stops the dial, which decides her skill. Then she goes in, and the other one comes out.</summary>
public class QorNightRuzidozPlayerBattleController : DialPlayerBattleController
{
    /// <summary>Seconds in which the dial goes round.</summary>
    public float rouletteLapTime;

    /// <summary>By skill level and dial result; for other results she has the skills of her trade.</summary>
    public string[] goodTapSkillNames = new string[5], excellentTapSkillNames = new string[5];

    static QorBattleShotUIBase? Dial => Battle?.battleShotUIManager.Alive()?.GetBattleShotGUI(ShotUIType.RouletteRuzidoz);

    public override string GetTapSKillName(int index) => FixedShotRouletteResult switch
    {
        ShotRouletteResult.Excellent => excellentTapSkillNames.ElementAtOrDefault(index) ?? "",
        ShotRouletteResult.Good => goodTapSkillNames.ElementAtOrDefault(index) ?? "",
        _ => base.GetTapSKillName(index),
    };

    /// <summary>The dial decides, independently of her weapon.</summary>
    public override void GoTapSkill(int index)
    {
        goSkill(GetTapSKillName(index), true, false);
        adjustTapSkillCamera();
    }

    public override void GoNormalSkill(int index, bool isMain) => goSkill(GetNormalSkillName(index), isMain, false);

    public override void NotifyShotRouletetResult(ShotRouletteResult result)
    {
        base.NotifyShotRouletetResult(result);
        FixedShotRouletteResult = result;
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (!nowMode.IsInLine() || Dial is not { } dial)
            return;
        dial.SetUser(nowMode == CharaMode.Set ? this : null);
        dial.SetSpeed(rouletteLapTime);
    }

    public override void StartTransform(bool invisibleStart, string? afterSkillName, float offsetY)
    {
        if (GetTransformPlayerBattleController() is QorDayRuzidozPlayerBattleController other)
            other.SetUpAtTransform(this);
        base.StartTransform(invisibleStart, afterSkillName, offsetY);
    }
}
