/*
 * Picks the skill names of a unit whose normal attack moves through a list of tunes. GoNormalSkill
 * starts the tune at currentSkillIndex and then moves the index on; a new wave, a retry and a
 * continue put it back to 0. While the unit faces left, separate lists are asked first, with those
 * for foes ahead as fallback. With the special weapon, names come from the weapon's data or the
 * sweets lists, and the index no longer decides them.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Rill of the Fountains: Several tunes, one after another, and from the first one on with each wave.</summary>
public partial class QorEvolvedBardPlayerBattleController : MasterPlayerBattleController
{
    public EvolvedBardSkillChangeMode skillChangeMode;

    /// <summary>Number of tunes, for the player and for party members.</summary>
    public int skillIndexMax, npcSkillIndexMax;

    /// <summary>The skills of each tune, for foes ahead and behind.</summary>
    public UseSkillNames[] bardAllAttackSkillNames = [], bardAllLeftAttackSkillNames = [];
    public UseSkillNames[] npcBardAllAttackSkillNames = [], npcBardAllLeftAttackSkillNames = [];

    public string[] npcTapSkillNames = [];

    /// <summary>With the weapon that is made for her, while she has grown by sweets.</summary>
    public string[] specialWeaponLargeTapSkillNames = new string[5], specialWeaponLargeAttackSkillNames = new string[5];

    /// <summary>The tune that comes next.</summary>
    [Lasts("_EvoBardCurrentSkillMode")]
    int currentSkillIndex;

    public enum EvolvedBardSkillChangeMode
    {
        Increment = 0,
    }

    /// <summary>By skill level.</summary>
    public class UseSkillNames
    {
        public string[] skillNames = new string[5];
    }

    protected override bool FearsNoRevenge => base.FearsNoRevenge && !isNpc;

    /// <summary>
    /// At least 1, so the remainder in SetNextSkillIndex never divides by 0. With 3 tunes the index
    /// runs 0, 1, 2, 0; with none set it stays at 0.
    /// </summary>
    int Tunes => Math.Max(isNpc ? npcSkillIndexMax : skillIndexMax, 1);

    void SetNextSkillIndex() => currentSkillIndex = (currentSkillIndex + 1) % Tunes;

    void ResetSkillIndex() => currentSkillIndex = 0;

    public override void GoNormalSkill(int index, bool isMain)
    {
        // Read before the index moves, because the name depends on it. The other way round, a wave
        // would open with the second tune.
        var tune = GetNormalSkillName(index);
        if (skillChangeMode == EvolvedBardSkillChangeMode.Increment)
            SetNextSkillIndex();
        goSkill(tune, isMain, false);
    }

    /// <summary>
    /// A party member whose own list is too short for the index gets the inherited name; an empty
    /// entry within the list does not fall back.
    /// </summary>
    public override string GetTapSKillName(int index) => IsEquippedSpecialWeapon()
        ? CheckPowerUpSweets() ? At(specialWeaponLargeTapSkillNames, index) : SpecialWeaponData!.GetTapSKillName(index)
        : isNpc && index < npcTapSkillNames.Length ? At(npcTapSkillNames, index) : base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index)
    {
        if (IsEquippedSpecialWeapon())
            return CheckPowerUpSweets() ? At(specialWeaponLargeAttackSkillNames, index) : SpecialWeaponData!.GetAttackSKillName(index);
        var (ahead, behind) = isNpc ? (npcBardAllAttackSkillNames, npcBardAllLeftAttackSkillNames)
            : (bardAllAttackSkillNames, bardAllLeftAttackSkillNames);
        var toTheLeft = CheckRightDirection() ? "" : TuneOf(behind);
        return toTheLeft != "" ? toTheLeft : TuneOf(ahead);

        // The lists may differ in length: at index 2, a left list of one tune gives "", and the
        // tune for foes ahead is used.
        string TuneOf(UseSkillNames[] tunes) => currentSkillIndex < tunes.Length ? At(tunes[currentSkillIndex].skillNames, index) : "";
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        yield return base.NotifyBattleInitialize();
        if (IsEquippedSpecialWeapon())
            ReduceCriticalData.Alive()?.ignoreReduceCritical = true;
    }

    public override void NortifySetupNextWaveState()
    {
        ResetSkillIndex();
        base.NortifySetupNextWaveState();
    }

    public override void NotifyBattleRetry()
    {
        ResetSkillIndex();
        base.NotifyBattleRetry();
    }

    public override void NotifyBattleContinue(bool powerUpFlag)
    {
        ResetSkillIndex();
        base.NotifyBattleContinue(powerUpFlag);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        // Checked after the base call, on the index that holds by then: with 2 tunes, 3 or -1
        // starts again at 0.
        if (currentSkillIndex < 0 || currentSkillIndex >= Tunes)
            ResetSkillIndex();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        foreach (var tunes in (UseSkillNames[][])[bardAllAttackSkillNames, bardAllLeftAttackSkillNames, npcBardAllAttackSkillNames,
            npcBardAllLeftAttackSkillNames])
            AddSkillNames(abnames, Array.ConvertAll(tunes, tune => tune.skillNames));
    }

    static string At(string[] names, int index) => names.ElementAtOrDefault(index) ?? "";
}
