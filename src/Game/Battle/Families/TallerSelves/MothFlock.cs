namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Moths around a flame. Each makes it stronger, and it can't hold more of them than its skill level.</summary>
public partial class MothFlock : ThingRing
{
    const int Levels = 5;

    const string Key = "papillonCount";

    /// <summary>Of the attack, for no moth up to as many as the level allows, one level after another.</summary>
    public float[] papillonAttackRate = [];

    internal int papillonCount;

    public void AddPapillon(int skillLevel) => papillonCount = Math.Min(papillonCount + 1, Math.Max(skillLevel, 1));

    public void DeletePapillons() => papillonCount = 0;

    /// <summary>Only what the unit does itself is stronger for it.</summary>
    public float RateOf(QorBattleController2 unit, int skillLevel) =>
        unit.nowMode is CharaMode.TapSkill or CharaMode.SecondSkill ? GetPapillonRate(skillLevel, papillonCount) : 1;

    float GetPapillonRate(int skillLv, int papillonNum)
    {
        var level = Math.Clamp(skillLv, 1, Levels);
        // Rows of 2, 3, 4 … rates.
        var row = (level - 1) * (level + 2) / 2;
        return papillonAttackRate.Length == 0 ? 1 : papillonAttackRate[Math.Min(row + Math.Min(papillonNum, level), papillonAttackRate.Length - 1)];
    }

    public void Resume(string key) => QorBattleResume.Instance.Alive()?.SetInt(key + Key, papillonCount);

    public void Recovery(string key) => papillonCount = QorBattleResume.Instance.Alive()?.GetInt(key + Key) ?? 0;
}
