namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Medlar: Sleepy fruit. Also strikes foes behind her.</summary>
public class QorBC504GirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    /// <summary>By skill level.</summary>
    public string[] LeftTapSkillNames = [];

    public override string GetTapSKillName(int index) =>
        targetPos.Z < Transform.Position.Z && ByLevel(LeftTapSkillNames, index) is { Length: > 0 } left ? left : base.GetTapSKillName(index);
}
