namespace Vantoria.Game.Battle.Units.Party;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorPlayerBattleController2
{
    /// <summary>Empty for a unit without a folder.</summary>
    public virtual string GetBodyAssetPath(int jobId) => bodyAssetPath == BodyAssetPath.None ? ""
        : $"Assets/AssetBundleCreate/NetworkOnly/Avatar/Player/Body/{bodyAssetPath}/P_1{jobId:D3}00000.prefab";

    public float GetHpDispOffsetY() => hpDispOffsetY;

    public void GoTransformSkill() => goSkill(transformSkillName, true, false);

    /// <summary>Start of the aim guide.</summary>
    public Vector3 GetNavigatePosition() => Transform.Position + new Vector3(0, LineHeight - OriginHeight * GrownScale, 0);

    public int GetScoreWeakHitCount() => scoreWeakHitCount;

    public float GetEventMoveTime() => eventMoveTime;

    public Vector3 GetEventMovePos() => eventMovePos;
}
