namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>Snowball: With the scarf that is made for her, one large one instead of many. Nothing of that comes back.</summary>
public class QorFateArcherPlayerBattleController : QorFatePlayerBattleController
{
    /// <summary>By skill level, with the scarf that is made for her.</summary>
    public string[] caladbolgSkillNames_Tap = new string[5], caladbolgSkillNames = new string[5];

    public override string GetTapSKillName(int index) =>
        IsEquippingSpecialWeapon() ? ByLevel(caladbolgSkillNames_Tap, index) : base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) =>
        IsEquippingSpecialWeapon() ? ByLevel(caladbolgSkillNames, index) : base.GetNormalSkillName(index);

    /// <summary>A large one flies only ahead, and she may have flown past all foes.</summary>
    public override void GoTapSkill(int index)
    {
        if (IsEquippingSpecialWeapon())
            FixedTargetLeftRightTransform(GetEnemyTargetPoint());
        base.GoTapSkill(index);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        SetInvalidReflectDamage(nowMode.IsStriking() && IsEquippingSpecialWeapon());
    }
}
