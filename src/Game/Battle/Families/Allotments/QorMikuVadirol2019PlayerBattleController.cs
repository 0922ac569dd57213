/*
 * The roulette's result is kept in fixedShotRouletteResult, and both skill name lookups read it,
 * so it has to arrive before a name is asked for. battleChangeMode ties the dial to her turn and
 * gives it its lap time, while a skill preview draws a result by chance instead. Apart from the
 * roulette, Packet is asked on each hit whether it holds the blow, and again before a damage skill
 * is chosen.
 */
using ShotUIType = Vantoria.Game.Battle.Hud.Aiming.QorBattleShotUIManager.ShotUIType;

namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Sprig: Weed, flower or prize pumpkin: the roulette that the player stops decides which one grows.</summary>
public class QorMikuVadirol2019PlayerBattleController : QorHatsunePlayerBattleController
{
    /// <summary>Seconds in which the dial goes round; with the weapon that is made for her, if that is above 0.</summary>
    public float rouletteLapTime, specialWeaponRouletteLapTime;

    /// <summary>By skill level.</summary>
    public string[] normalRouletteSkillNames = [], goodRouletteSkillNames = [], excellentRouletteSkillNames = [];
    public string[] normalRouletteTapSkillNames = [], goodRouletteTapSkillNames = [], excellentRouletteTapSkillNames = [];

    /// <summary>The same with that weapon.</summary>
    public string[] specialWeaponNormalRouletteSkillNames = [], specialWeaponGoodRouletteSkillNames = [],
        specialWeaponExcellentRouletteSkillNames = [];
    public string[] specialWeaponNormalRouletteTapSkillNames = [], specialWeaponGoodRouletteTapSkillNames = [],
        specialWeaponExcellentRouletteTapSkillNames = [];

    public ChanceShield Packet = new();

    /// <summary>Result of the roulette in the last shot.</summary>
    [Lasts("sr_result")]
    ShotRouletteResult fixedShotRouletteResult;

    /// <summary>
    /// Looked up anew at each use; null without a battle or its shot UI, so callers must check it.
    /// </summary>
    static QorBattleShotUIBase? Dial => Battle?.battleShotUIManager.Alive()?.GetBattleShotGUI(ShotUIType.Roulette);

    /// <summary>
    /// Three choices in turn: the weapon selects the set, the roulette result selects the array,
    /// and the index selects the entry. With her weapon and a Good result, the name comes from
    /// specialWeaponGoodRouletteTapSkillNames.
    /// </summary>
    public override string GetTapSKillName(int index) => ByLevel(CheckSpecualWeapon()
        ? Grown(specialWeaponNormalRouletteTapSkillNames, specialWeaponGoodRouletteTapSkillNames, specialWeaponExcellentRouletteTapSkillNames)
        : Grown(normalRouletteTapSkillNames, goodRouletteTapSkillNames, excellentRouletteTapSkillNames), index);

    public override string? GetNormalSkillName(int index) => ByLevel(CheckSpecualWeapon()
        ? Grown(specialWeaponNormalRouletteSkillNames, specialWeaponGoodRouletteSkillNames, specialWeaponExcellentRouletteSkillNames)
        : Grown(normalRouletteSkillNames, goodRouletteSkillNames, excellentRouletteSkillNames), index);

    public override void NotifyShotRouletetResult(ShotRouletteResult result)
    {
        base.NotifyShotRouletetResult(result);
        // Stored after the base call, so a name looked up during that call still follows the
        // former result.
        fixedShotRouletteResult = result;
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        // Modes outside the line leave the dial's user and speed as they are.
        if (!nowMode.IsInLine() || Dial is not { } dial)
            return;
        // She is its user only in Set; another mode in the line clears the user.
        dial.SetUser(nowMode == CharaMode.Set ? this : null);
        // Both conditions are needed: a weapon time of 0 falls back to the normal one. With times
        // 2 and 3 the dial gets 3 with her weapon and 2 without it; with 2 and 0 it gets 2 in both
        // cases.
        dial.SetSpeed(specialWeaponRouletteLapTime > 0 && CheckSpecualWeapon() ? specialWeaponRouletteLapTime : rouletteLapTime);
    }

    /// <summary>
    /// A held blow still runs through the base, but with 1 damage and no attribute damage: 800
    /// arrives as 1. The buff, reflect and display arguments pass unchanged, so the base handles
    /// those as for another hit.
    /// </summary>
    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        Packet.Holds(this, alldamage, blockBuffType, allowReflect, addDamageData.TopAssailantBc.Alive())
            ? base.execDamage(1, 0, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, modifiedHpPower)
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        Packet.Shows(this) ? "" : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        // No player stops the dial in a preview, so chance sets the result that later name lookups
        // use.
        fixedShotRouletteResult = (ShotRouletteResult)Rand.Range(0, 3);
    }

    /// <summary>
    /// Anything but Excellent or Good counts as normal, so a lookup gets an array whatever the
    /// result is.
    /// </summary>
    string[] Grown(string[] normal, string[] good, string[] excellent) => fixedShotRouletteResult switch
    {
        ShotRouletteResult.Excellent => excellent,
        ShotRouletteResult.Good => good,
        _ => normal,
    };
}
