namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Bobbin: Works at her table until it stands up.</summary>
public partial class QorBC662PlayerBattleController : SewingPlayerBattleController
{
    /// <summary>By skill level, for foes behind. Empty: as ahead.</summary>
    public string[] playerTapLeftSkillNames = [];

    /// <summary>There are sweets among the foes, and her own shears know how to unwrap them. A wave may begin while her other form is there.</summary>
    bool IsWaveForHoney => Battle?.enemyUnits.Exists(static foe => foe.Alive() is QorClashEnemyBattleController) == true;

    /// <summary>Skills of the weapon that is made for her.</summary>
    public enum ExSkillIndex
    {
        TapSkillForHoney = 0,
        Max = 1,
    }

    public override string GetTapSKillName(int index) => IsEquippedSpecialWeapon() && IsWaveForHoney
        ? SpecialWeaponData!.GetExpantionSkillName((int)ExSkillIndex.TapSkillForHoney, index)
        : !IsCompanion && !IsEquippedSpecialWeapon() && IsTargetBehind && playerTapLeftSkillNames.Length > 0
            ? playerTapLeftSkillNames.ElementAtOrDefault(index) ?? "" : base.GetTapSKillName(index);

    public override void StartTransform(bool invisibleStart, string? afterSkillName, float offsetY)
    {
        base.StartTransform(invisibleStart, afterSkillName, offsetY);
        if (GetTransformPlayerBattleController() is not QorBC662RoboPlayerBattleController table)
            return;
        table.SetUpAtTransform();
        table.FixedTargetLeftRightTransform(GetEnemyTargetPoint());
    }
}
