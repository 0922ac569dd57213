namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Has other tricks once sweets have made it large, and brings jewels wherever it goes.</summary>
public abstract partial class SweetToothBattleController : QorZedurePlayerBattleController
{
    /// <summary>By skill level.</summary>
    public string[] tapPowerUpSkillNames = [], normalPowerUpSkillNames = [];

    public override string GetTapSKillName(int index) => Grown(tapPowerUpSkillNames, index) ?? base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) => Grown(normalPowerUpSkillNames, index) ?? base.GetNormalSkillName(index);

    string? Grown(string[]? names, int index) => powerUpSweets && names != null && (uint)index < names.Length ? names[index] ?? "" : null;
}
