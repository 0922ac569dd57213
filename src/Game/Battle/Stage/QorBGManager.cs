/*
 * Holds which material type the battle's background has. The types carry explicit numbers, so
 * reordering the names does not change them; an unset bgMaterialType is TypeA, the one numbered 0.
 */
namespace Vantoria.Game.Battle.Stage;

/// <summary>The far background of a battle.</summary>
public partial class QorBGManager : Component
{
    public BGMaterialType bgMaterialType;

    public enum BGMaterialType
    {
        TypeA = 0,
        TypeB = 1,
        TechnicalA = 2,
        TechnicalB = 3,
        UltimateA = 4,
        UltimateB = 5,
    }

    public void SetPos(BGType Type) => throw new NotImplementedException();

    public void ChangeBGMaterial(BGMaterialType bgType, BattleRankType rankType) => throw new NotImplementedException();

    public void ChangeBGMaterial(BGMaterialType bgType) => throw new NotImplementedException();
}
