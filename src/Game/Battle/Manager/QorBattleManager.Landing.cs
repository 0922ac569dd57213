namespace Vantoria.Game.Battle.Manager;

// Where a unit can land or step aside. Lengths are for a skill of scale 1.
public partial class QorBattleManager
{
    public bool CalcLandingPosition(QorSkillManager2 charaSkillManager, float colliderHeight, Vector3 startPosBase, float firstZLengthBase,
        float secondZLengthBase, bool hitOther, float heightBase, out Vector3 langingPos, bool retry, bool clamp, float hitLimitNormalYcos,
        bool checkScreenArea) => throw new NotImplementedException();

    public bool CalcLandingPosition(float skillScale, float modelScale, Transform charaTransform, float colliderHeight, Vector3 startPosBase,
        float firstZLengthBase, float secondZLengthBase, bool hitOther, float heightBase, out Vector3 langingPos, bool retry, bool clamp,
        float hitLimitNormalYcos, bool checkScreenArea) => throw new NotImplementedException();

    public bool CalcLandingPositionFromVector(float skillScale, float modelScale, float colliderHeight, Vector3 startPosBase, Vector3 landingVector,
        Vector3 dropVector, float firstZLengthBase, float secondZLengthBase, bool hitOther, float heightBase, out Vector3 landingPos, out float landingLen,
        bool retry, float hitLimitNormalYcos, bool checkScreenArea) => throw new NotImplementedException();

    public bool EscaleColisionCharacter(QorBattleController2 bc) => throw new NotImplementedException();

    public bool SearchEscapeColisionPoint(Vector3 pos, float radius, int stepCount, float stepLength, int stepAngleCount, int hitLayer, Vector3 baseDirection,
        out Vector3 escapePos) => throw new NotImplementedException();
}
