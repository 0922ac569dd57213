using System.Collections;
using Vantoria.Engine.Tweens;
using LittleCharacterData = Vantoria.Game.Battle.Families.Brood.QorVadedezAvevedBattleController.LittleCharacterData;

namespace Vantoria.Game.Battle.Families.Brood;

/// <summary>
/// Small units around a larger one, their hen. They spread while she strikes a pose; then each goes to her target, strikes it and comes home.
/// </summary>
public class Chicks : UnitPart
{
    const int Ground = 1 << (int)Layer.Default | 1 << (int)Layer.WallWithoutBullet | 1 << (int)Layer.Gimmick;

    /// <summary>Distances of the search for a place: height above a target in which a roof is looked for, and depth below it for the floor.</summary>
    const float HighestRoof = 100, BelowRoof = 0.1f;

    /// <summary>Height of a chick's middle above the floor on which it stands.</summary>
    const float AboveFloor = 0.5f;

    /// <summary>Share of the remaining way home that a chick covers in each frame, and the most that it covers in a second.</summary>
    const float ShareOfWay = 0.5f, Fastest = 14;

    /// <summary>Even the shortest pose is over before they set out.</summary>
    const float ShortestPose = 0.01f;

    public List<LittleCharacterData> m_LittleCharacters = [];

    /// <summary>Seconds from the beginning of the pose until the chicks spread.</summary>
    public float m_WaitTimeForMoveAfterPose;

    public float m_SpreadDistanceLittleCharacters, m_SpreadTimeLittleCharacters;

    /// <summary>Each is made once, with the first call in which its template is there.</summary>
    /// <returns>False when one could not be made.</returns>
    internal bool Hatch(QorBattleController2 hen)
    {
        m_LittleCharacters.Sort(static (a, b) => a.m_SortIndex.CompareTo(b.m_SortIndex));
        return m_LittleCharacters.TrueForAll(chick => chick.MyBattleController != null || chick.Create(hen));
    }

    internal override IEnumerable<string> AssetNames =>
        m_LittleCharacters.SelectMany(chick => chick.m_TeleportSystem.AssetNames.Prepend(chick.m_PrefabName));

    protected override void CreationStep() => Unit.Attack.Ended += ComeHome;

    internal override void Loaded() => Hatch(Unit);

    internal override void FrameStep()
    {
        foreach (var chick in m_LittleCharacters)
        {
            if (chick.MyBattleController?.Transform is not { } node)
                continue;
            if (!chick.m_IsKeepingIdleOffsetPosition)
            {
                // She may fall or be pushed meanwhile, and would take it along into the ground.
                node.Position = chick.Away;
                continue;
            }
            var way = (PlaceOf(chick) - node.LocalPosition) * ShareOfWay;
            // From a foe that it has just felled, one sees it come.
            node.LocalPosition += way * MathF.Min(Fastest * Time.Frame / MathF.Max(way.Length(), float.Epsilon), 1);
        }
    }

    internal override void LateStep()
    {
        var hen = Unit.GetAvatar();
        foreach (var chick in m_LittleCharacters)
        {
            if (chick.MyBattleController is not { } unit)
                continue;
            chick.Away = unit.Transform.Position;
            // Whoever is thrown next is seen through them as through their hen.
            if (hen != null)
                unit.GetAvatar()?.ClearLike(hen);
        }
    }

    /// <summary>Plays one attack as steps of the hen's own.</summary>
    /// <param name="strike">Starts the chosen skill of the hen or of a chick; null when there is none.</param>
    internal IEnumerator Strike(QorBattleController2 hen, Func<QorBattleController2, QorSkill2?> strike)
    {
        var pose = strike(hen);
        yield return hen.Attack.WaitTime(m_WaitTimeForMoveAfterPose);
        Spread(hen.Transform.Position);
        if (pose != null)
            yield return hen.Attack.WaitTime(MathF.Max(pose.endTime - m_WaitTimeForMoveAfterPose, ShortestPose));

        if (hen.FindStandingTarget() is not { } target)
            yield break;
        hen.FixedTargetLeftRightTransform(target.GetTargetPoint());
        foreach (var chick in m_LittleCharacters)
            chick.MyBattleController?.Attack.Play(Peck(hen, chick, strike));
        while (m_LittleCharacters.Exists(static chick => chick.IsAttacking))
            yield return null;
    }

    Vector3 PlaceOf(LittleCharacterData chick)
    {
        if (Unit.GetDirMode() != DirMode.Front)
            return chick.m_IdleOffsetPosition;
        var place = chick.m_WinOffsetPosition;
        // A grown one is as large as the hen: it looks over her.
        return chick.MyBattleController is QorPlayerBattleController2 { powerUpSweets: true } ? place with { Z = -place.Z } : place;
    }

    void ComeHome()
    {
        foreach (var chick in m_LittleCharacters)
        {
            if (chick.MyBattleController is not { } unit)
                continue;
            unit.Attack.End();
            unit.StopSkill();
            chick.m_IsKeepingIdleOffsetPosition = true;
        }
    }

    /// <summary>Chicks are hidden together with their hen.</summary>
    internal override void SetDisplay(bool on)
    {
        foreach (var chick in m_LittleCharacters)
            chick.MyBattleController?.SetDisplay(on, false);
    }

    internal override void SetAlphaAnimation(float alpha, float time, bool no2)
    {
        foreach (var chick in m_LittleCharacters)
            chick.MyBattleController?.SetAlphaAnimation(alpha, time, no2);
    }

    void Spread(Vector3 from)
    {
        foreach (var chick in m_LittleCharacters)
        {
            if (chick.MyBattleController is not { } unit)
                continue;
            chick.m_IsKeepingIdleOffsetPosition = false;
            var place = unit.Transform.Position;
            unit.Attack.Mover.Move(place, place + Maths.Normal(place - from) * m_SpreadDistanceLittleCharacters,
                m_SpreadTimeLittleCharacters, EaseType.easeOutQuad);
        }
    }

    static IEnumerator Peck(QorBattleController2 hen, LittleCharacterData chick, Func<QorBattleController2, QorSkill2?> strike)
    {
        var unit = chick.MyBattleController!;
        yield return unit.Attack.WaitTime(chick.m_WaitTimeForStartAttack);
        var home = unit.Transform.Position;
        for (QorBattleController2? before = null; hen.FindStandingTarget() is { } target && target != before; before = target)
            yield return chick.m_TeleportSystem.GoTeleport(Beside(hen, chick, target.GetTargetPoint()));
        if (strike(unit) is { } skill)
            yield return unit.Attack.WaitTime(skill.endTime);
        yield return chick.m_TeleportSystem.GoTeleport(home);
        chick.m_IsKeepingIdleOffsetPosition = true;
    }

    /// <summary>A place on the hen's side of the target, and above the floor.</summary>
    static Vector3 Beside(QorBattleController2 hen, LittleCharacterData chick, Vector3 target)
    {
        var teleport = chick.m_TeleportSystem;
        var size = teleport.ignoreScale ? 1 : chick.MyBattleController!.GetSkillManager()?.skillScaleSize ?? 1;
        var offset = teleport.offsetPos * new Vector3(1, size, size);
        if (!teleport.useAsGlobal && target.Z < hen.Transform.Position.Z)
            offset.Z = -offset.Z;
        // At the edge of the stage a chick would end on top of the wall.
        var way = new Vector3(0, 0, MathF.Sign(offset.Z));
        if (way.Z != 0 && PhysicsWorld.RayCast(target, way, out var wall, MathF.Abs(offset.Z) + AboveFloor, Ground, TriggerHits.Ignore))
            offset.Z = way.Z * MathF.Max(wall.Distance - AboveFloor, 0);
        var place = target + offset;
        var under = new Vector3(0, target.Y, place.Z);
        under.Y = PhysicsWorld.RayCast(under, Vector3.UnitY, out var roof, mask: Ground, triggers: TriggerHits.Ignore)
            ? roof.Point.Y - BelowRoof : under.Y + HighestRoof;
        if (PhysicsWorld.RayCast(under, -Vector3.UnitY, out var floor, mask: Ground, triggers: TriggerHits.Ignore) && floor.Point.Y > place.Y
            // On a thing beside the target it would peck that.
            && QorSkillPoolManager.Instance.GetBattleController(floor.Collider.BodyId) is not QorGimmickBattleController2 { TakesBlows: true })
            place.Y = floor.Point.Y + AboveFloor * size;
        return place;
    }
}
