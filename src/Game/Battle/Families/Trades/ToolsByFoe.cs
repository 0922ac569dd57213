using RareType = Vantoria.Game.Battle.Hud.Life.QorBattleHpGUI.RareType;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Bullets by the kind of foe and by skill level.</summary>
public class ToolsByFoe
{
    public string[] zakoBulletSkillNames = [], bossBulletSkillNames = [], treasureBulletSkillNames = [];

    /// <summary>For the greatest bosses; without one it is that for bosses.</summary>
    public string[] MVPBulletSkillNames = [];

    public IEnumerable<string> All => zakoBulletSkillNames.Concat(bossBulletSkillNames).Concat(MVPBulletSkillNames).Concat(treasureBulletSkillNames)
        .Where(name => !string.IsNullOrEmpty(name));

    public string For(RareType foe, int index)
    {
        var names = foe switch
        {
            RareType.None or RareType.Rare => zakoBulletSkillNames,
            RareType.TreasureBox or RareType.Undead => treasureBulletSkillNames,
            RareType.Boss or RareType.ZakoBoss => bossBulletSkillNames,
            _ => MVPBulletSkillNames.Length > 0 ? MVPBulletSkillNames : bossBulletSkillNames,
        };
        return names.ElementAtOrDefault(index) ?? "";
    }
}
