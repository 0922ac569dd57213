/*
 * Overrides the lookup of the centre's unit: when a nonzero id has no unit and the owner lives,
 * the owner's enemy target point serves, unrotated and with radius 1.
 */
namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Goes on around the place where the target was.</summary>
public class QorSkillVerozaFakerVectorSpawnElement : QorSkillVectorSpawnElement2
{
    protected override void GetCharacterCenterAndRotation(int id, ref Vector3 pos, ref Quaternion rot, ref float radius)
    {
        if (id != 0 && UnitOf(id) == null && parentBattleController.Alive() is { } owner)
            (pos, rot, radius) = (owner.GetEnemyTargetPoint(), Quaternion.Identity, 1);
        else
            base.GetCharacterCenterAndRotation(id, ref pos, ref rot, ref radius);
    }
}
