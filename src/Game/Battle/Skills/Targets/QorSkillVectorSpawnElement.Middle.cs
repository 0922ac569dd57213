/*
 * Works out the centre, base rotation and radius from which SpawnAround sends out a child. The
 * refs come in holding the element's own position and rotation and a radius of 1, and without a
 * living owner they stay so. SpawnBasePosition picks the unit that replaces them; SkillCenter has
 * no case, so there only the radius changes, to the owner's.
 */
namespace Vantoria.Game.Battle.Skills.Targets;

// Centre of the children's positions.
public partial class QorSkillVectorSpawnElement
{
    void CalcSpawnPositionAndRotation(ref Vector3 pos, ref Quaternion rot, ref float radius)
    {
        if (parentBattleController.Alive() is not { } owner)
            return;
        radius = owner.GetTargetRadius();
        var own = rot;
        switch (spawnBasePosition)
        {
            case SpawnBasePosition.SkillTargetPosition or SpawnBasePosition.SkillTargetPositionIsBattle:
                var id = parentSkill!.skillTargetId;
                GetCharacterCenterAndRotation(id, ref pos, ref rot, ref radius);
                // Replaces the place alone: a radius already read from the unit stays in use.
                if (spawnBasePosition == SpawnBasePosition.SkillTargetPositionIsBattle && UnitOf(id)?.IsBattle() != true)
                    pos = parentSkill.GetSkillTargetPosition();
                rot *= own;
                break;
            case SpawnBasePosition.ParentCharacterCenter:
                pos = owner.GetTargetPoint();
                rot *= owner.Transform.Rotation;
                break;
            case SpawnBasePosition.ParentCharacterTargetPosition:
                GetCharacterCenterAndRotation(owner.GetEnemyTargetID(), ref pos, ref rot, ref radius);
                rot = own * rot;
                break;
        }
        // Undoes the turn by the unit's rotation in the other modes, SkillCenterZeroAngleZ
        // included, so the fan there starts from the element's own rotation.
        if (spawnDirectionMode != SpawnDirectionMode.SkillCenter)
            rot = own;
    }

    /// <summary>Leaves everything as it is when there is no such unit.</summary>
    protected virtual void GetCharacterCenterAndRotation(int id, ref Vector3 pos, ref Quaternion rot, ref float radius)
    {
        if (UnitOf(id) is not { } unit)
            return;
        unit.GetTargetPointAndRadius(out pos, out radius);
        rot = unit.Transform.Rotation;
    }
}
