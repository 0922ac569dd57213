/*
 * Gives units, skills and screens one place to ask about the stage, while the work is done by the
 * battle's helper objects. Field supplies the units and scenery, Boxes the bounds, UnitSearch the
 * searches, Footing the places to stand, and Pickups the collecting of coins and items. The
 * properties have no storage of their own: each access reads the helper again. Most methods only
 * reorder or fill in arguments, so a change of behaviour belongs in the helper.
 */
namespace Vantoria.Game.Battle.Manager;

// Who and what is on the stage, under the names by which units, skills and screens ask for it.
public partial class QorBattleManager
{
    public enum SearchUnitAreaMode
    {
        Sphere = 0,
        Box = 1,
    }

    public enum SearchUnitSortMode
    {
        None = 0,
        Random = 1,
        MinLength = 2,
        MaxLength = 3,
    }

    internal SceneObject? nowStageObject => Field.Scenery;

    internal QorWaveStage? nowWaveScr => Field.Waves;

    public QorWaveStage? GetWaveStageScr() => Field.Waves;

    internal QorStage2? nowStageScr => Field.Stage;

    internal QorPrincessBattleController2? princessUnit => Field.Princess;

    internal List<QorBattleController2> playerUnits => Field.Party;

    internal List<QorBattleController2> enemyUnits => Field.Enemies;

    internal List<QorBattleController2> gimmickUnits => Field.Gimmicks;

    internal List<QorBattleController2> summonUnits => Field.Summons;

    internal List<QorBattleController2> coinUnits => Field.Coins;

    internal List<QorBattleController2> itemUnits => Field.Items;

    internal List<QorBattleController2> supporterUnits => Field.Supporters;

    internal List<QorBattleController2> victoryGuestUnits => Field.VictoryGuests;

    internal List<QorBattleController2> petUnits => Field.Pets;

    internal QorPlayerBattleController2? nowShotPlayer => Field.Shooter;

    public QorPlayerBattleController2? NowShotPlayer => Field.Shooter;

    internal Transform? battleObjectsNode => Field.Node;

    /// <summary>
    /// Position in the party list as it is now, so it is only good until that list changes. Gives
    /// -1 for a unit that is null, gone or not in the party.
    /// </summary>
    public int SearchPlayerUnitIndex(QorBattleController2? bc) => bc.Alive() is { } unit ? playerUnits.IndexOf(unit) : -1;

    public QorBattleController2? GetHeroBattleController() => Field.Hero;

    public QorBattleController2? GetFriendBattleController() => Field.Helper;

    public bool CheckJobInParty(int jobid) => Field.MemberOf(jobid) is not null;

    public bool IsExistInParty(int jobId) => CheckJobInParty(jobId);

    internal Bounds allEnemyBounds => Boxes.Enemies;

    internal Bounds allPlayerBounds => Boxes.Party;

    internal Bounds allSupporterBounds => Boxes.Supporters;

    internal Bounds allCharacterBounds => Boxes.Everybody;

    public Bounds GetAllEnemyBoundingBox() => allEnemyBounds;

    /// <summary>
    /// Replaces the box that allCharacterBounds reads; the other boxes have no setter here.
    /// </summary>
    public void SetAllCharacterBoundingBox(Bounds b) => Boxes.Everybody = b;

    public void calcAllEnemyBoundingBox() => Boxes.LookAtEnemies();

    public void calcAllPlayerBoundingBox() => Boxes.LookAtParty();

    /// <summary>False without a supporter that stands.</summary>
    public bool calcAllSupporterBoundingBox() => Boxes.LookAtSupporters();

    public List<int> SearchUnit(SearchUnitAreaMode areaMode, Vector3 pos, Vector3 size, Vector3 basePos, SearchUnitSortMode sortMode,
        bool player, bool enemy, bool coin, bool item) => UnitSearch.In(areaMode, pos, size, basePos, sortMode, player, enemy, coin, item);

    public int CheckAliveEnemyCount() => UnitSearch.CountLivingEnemies();

    public Collider? IsHitEnemys(int instanceId, Vector3 position, float radius) => UnitSearch.EnemyInTheWay(instanceId, position, radius);

    public bool IsSearchedTargetUnit(QorBattleController2? unit) => UnitSearch.CanBeTarget(unit);

    public bool IsSearchedTargetUnitId(int unitId) => UnitSearch.CanBeTarget(unitId);

    public bool IsInvalidWeakPointPopEnemyId(QorBattleController2? target) => UnitSearch.HidesWeakPoints(target);

    public bool IsWeakPointEnemy(QorBattleController2? bc) => UnitSearch.HasWeakPoint(bc, shown: false);

    public bool IsWeakPointEnemyIsDisply(QorBattleController2? bc) => UnitSearch.HasWeakPoint(bc, shown: true);

    /// <summary>
    /// Takes both scales and the transform from the skill manager. Without a living one it returns
    /// false before any search.
    /// </summary>
    public bool CalcLandingPosition(QorSkillManager2? charaSkillManager, float colliderHeight, Vector3 startPosBase, float firstZLengthBase,
        float secondZLengthBase, bool hitOther, float heightBase, out Vector3 langingPos, bool retry, bool clamp, float hitLimitNormalYcos,
        bool checkScreenArea)
    {
        // The search is skipped when the manager is gone, and the out value must be set on that
        // path, too.
        langingPos = default;
        return charaSkillManager.Alive() is { } skills && Footing.FindGround(skills.skillScaleSize, skills.GetModelScale(), skills.Transform,
            colliderHeight, startPosBase, firstZLengthBase, secondZLengthBase, hitOther, heightBase, out langingPos, retry, clamp, hitLimitNormalYcos,
            checkScreenArea);
    }

    /// <summary>
    /// startPosBase is an offset from the unit: its Z follows the facing, its X is ignored. Lengths
    /// are multiplied by skillScale and walked in steps of one: scale 2 and a first length of 3 try
    /// 7 points, 0 to 6. On failure langingPos still holds a point in the air, so check the result
    /// first: from height 2 with scale 1 and heightBase 10 it is at -8, or at 7 after a retry,
    /// which starts 15 higher.
    /// </summary>
    public bool CalcLandingPosition(float skillScale, float modelScale, Transform? charaTransform, float colliderHeight, Vector3 startPosBase,
        float firstZLengthBase, float secondZLengthBase, bool hitOther, float heightBase, out Vector3 langingPos, bool retry, bool clamp,
        float hitLimitNormalYcos, bool checkScreenArea) =>
        Footing.FindGround(skillScale, modelScale, charaTransform, colliderHeight, startPosBase, firstZLengthBase, secondZLengthBase, hitOther,
            heightBase, out langingPos, retry, clamp, hitLimitNormalYcos, checkScreenArea);

    /// <summary>
    /// Here startPosBase is a world position and isn't scaled. landingLen is signed, negative when
    /// the place was found on a way of negative length, and 0 on failure. A way shorter than 0.01
    /// after scaling is skipped, start point included, so two zero lengths find nothing.
    /// </summary>
    public bool CalcLandingPositionFromVector(float skillScale, float modelScale, float colliderHeight, Vector3 startPosBase, Vector3 landingVector,
        Vector3 dropVector, float firstZLengthBase, float secondZLengthBase, bool hitOther, float heightBase, out Vector3 landingPos,
        out float landingLen, bool retry, float hitLimitNormalYcos, bool checkScreenArea) =>
        Footing.FindGroundAlong(skillScale, modelScale, colliderHeight, startPosBase, landingVector, dropVector, firstZLengthBase, secondZLengthBase,
            hitOther, heightBase, out landingPos, out landingLen, retry, hitLimitNormalYcos, checkScreenArea);

    /// <summary>
    /// Tries pos itself, then up to stepCount rings, and stops at the first ring with room.
    /// Directions grow by half per ring: 8, 12, 18. On failure escapePos is pos.
    /// </summary>
    public bool SearchEscapeColisionPoint(Vector3 pos, float radius, int stepCount, float stepLength, int stepAngleCount, int hitLayer,
        Vector3 baseDirection, out Vector3 escapePos) =>
        Footing.FindRoom(pos, radius, stepCount, stepLength, stepAngleCount, hitLayer, baseDirection, out escapePos);

    /// <summary>
    /// Moves the unit itself and stops its body. True may also mean that it had room where it was.
    /// </summary>
    public bool EscaleColisionCharacter(QorBattleController2? bc) => Footing.Free(bc);

    /// <summary>
    /// The old position goes first in the call, the reverse of the order here.
    /// </summary>
    public void GeneralItemHit(Vector3 pos, Vector3 oldpos, float radius, QorBattleController2 owner) =>
        Pickups.TakeOnWay(oldpos, pos, radius, owner, coins: true);

    public void GeneralOtherItemHit(Vector3 pos, Vector3 oldpos, float radius, QorBattleController2 owner) =>
        Pickups.TakeOnWay(oldpos, pos, radius, owner, coins: false);

    /// <summary>
    /// Hands over the old ends and the movement: from Z 3 to Z 5 that is (0, 0, 2).
    /// </summary>
    public void GeneralItemCapsuleHit(Vector3 pos, Vector3 oldpos, Vector3 point0, Vector3 point1, Vector3 oldPoint0, Vector3 oldPoint1, float radius,
        QorBattleController2 owner) => Pickups.TakeOnWay(oldPoint0, oldPoint1, pos - oldpos, radius, owner);
}
