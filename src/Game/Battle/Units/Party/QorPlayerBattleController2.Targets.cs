namespace Vantoria.Game.Battle.Units.Party;

// The unit's targets, and the items that it collects.
public partial class QorPlayerBattleController2
{
    const int CoinSearchBox = 6;

    readonly RayHit[] found = new RayHit[16];

    /// <summary>The unit attacks weak points, and keeps looking at them while it strikes.</summary>
    protected virtual bool AimsAtWeakPoints => false;

    /// <summary>It looks for its target also while it strikes.</summary>
    protected internal virtual bool AimsAlways => AimsAtWeakPoints;

    /// <summary>Numbers that differ from body to body; null without any.</summary>
    protected QorVadiroPlayerBodyData? BodyData => GetAvatar()?.GetAvatarBody().Alive()?.Object.Get<QorVadiroPlayerBodyData>().Alive();

    /// <summary>Looks for a target at once.</summary>
    public void SearchingTarget()
    {
        isTargetPos = searchTargetPoint(false, UnitType.Enemy, out targetPos, out targetR, out targetDist, out targetId);
        if (!isTargetPos || !AimsAtWeakPoints || UnitOf(targetId) is not { } target)
            return;
        var (own, weak) = (Transform.Position, target.GetAimTransform(Transform.Position, BodyData?.idList).Position);
        // Whoever lies below a giant's arm would turn his back on it.
        if ((weak.Z - own.Z) * (targetPos.Z - own.Z) < 0)
            return;
        (targetPos, targetDist) = (weak, Vector3.Distance(own, weak));
    }

    /// <summary>How far above a place the foe is for whom its skill is meant, below 0 beneath it; 0 when a blow does not reach as far along the stage.</summary>
    internal float HeightOfAim(Vector3 place, float reach)
    {
        if (!isTargetPos || nowMode is not (CharaMode.TapSkill or CharaMode.SecondSkill))
            return 0;
        var way = GetEnemyTargetPoint() - place;
        return MathF.Abs(way.Z) - targetR > reach ? 0 : way.Y;
    }

    /// <summary>Where a helper begins that would be so high above the ground at a place: up or down at the foe, when that is near along the stage.</summary>
    internal Vector3 LevelWithAim(Vector3 place, float reach, float aboveGround)
    {
        var way = HeightOfAim(place, reach);
        return place with { Y = place.Y + MathF.CopySign(MathF.Max(MathF.Abs(way) - aboveGround, 0), way) };
    }

    /// <summary>A shut door is between them: which one is opened would not matter if companions struck or leapt through it.</summary>
    internal bool IsShutOff(QorBattleController2 unit) =>
        unit.myUnitType == UnitType.Enemy && Battle?.UnitSearch.WayToDoor(StandingPoint, unit.GetTargetPoint().Z) != null;

    /// <summary>True when a sphere touches the search box in use.</summary>
    public bool CheckSearchBox(Vector3 pos, float r) => SearchBox?.CheckSearchBox(SkillScale, pos, r) == true;

    public override void updateEnemySearch()
    {
        switch (nowMode)
        {
            case CharaMode.None or CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait or CharaMode.RouletteWait or CharaMode.PreViewSet:
                isTargetPos = false;
                break;
            case CharaMode.TapSkill or CharaMode.SecondSkill when AimsAlways:
                // First: afterwards nobody knows any more that the last target has fallen.
                Onward.Slide();
                SearchingTarget();
                break;
            case CharaMode.Shot or CharaMode.PreViewShot:
            case CharaMode.FrontBackStep when AimsAlways:
                SearchingTarget();
                break;
            case CharaMode.TapSkill or CharaMode.HitSkill or CharaMode.SecondSkill:
                Onward.Slide();
                break;
            case CharaMode.Standby when Time.Now >= nextUpdateEnemySearchTime:
                // Spreads the searches of the party over several frames.
                nextUpdateEnemySearchTime = Time.Now + Rand.Aside.Range(0.03f, 0.06f);
                SearchingTarget();
                break;
        }
    }

    public override bool searchTargetPoint(bool far, UnitType ttype, out Vector3 outpos, out float outr, out float outdist, out int outtargetid)
    {
        (outpos, outr, outdist, outtargetid) = (Vector3.Zero, 0, 0, 0);
        var wantsCoins = Battle?.CheckCoinSearch() == true;
        if (SearchBox is { } box)
        {
            var farthest = enemySearchType == SearchType.Farthest;
            if (box.SearchNearTargetPoint(true, false, SkillScale, farthest, out outpos, out outr, out outdist, out outtargetid))
                return true;
            if (wantsCoins && useCoinSearchBox)
            {
                var coinBox = enemySeartchBoxs.Length == CoinSearchBox + 1 ? enemySeartchBoxs[CoinSearchBox].Alive() ?? box : box;
                if (coinBox.SearchNearTargetPoint(true, true, SkillScale, farthest, out outpos, out outr, out outdist, out outtargetid))
                    return true;
            }
        }
        return wantsCoins
            && base.searchTargetPoint(coinSearchType == SearchType.Farthest, UnitType.Coin, out outpos, out outr, out outdist, out outtargetid);
    }

    /// <summary>Takes the items between two places.</summary>
    public void CheckItemHit(Vector3 spos, Vector3 epos) => Battle?.GeneralItemHit(spos with { X = 0 }, epos with { X = 0 }, 1, this);

    /// <summary>Tells a watching gimmick on the way that it has found the unit.</summary>
    public virtual bool CheckSearchGimmick(Vector3 oldpos, Vector3 nowpos, bool notifySearchGimmik)
    {
        var way = nowpos - oldpos;
        var count = PhysicsWorld.RayCastAll(oldpos, way, found, way.Length(),
            Layers.Mask((int)Layer.Default, (int)Layer.LensFlare));
        foreach (var hit in found.AsSpan(0, count))
        {
            if (!hit.Collider.IsTrigger || hit.Collider.Body?.Object.Get<QorSearchGimmickBattleController>() is not { } watcher)
                continue;
            if (notifySearchGimmik)
                watcher.NotifyFoundCharacter(this);
            return true;
        }
        return false;
    }

    /// <summary>Collects items for units that move by themselves.</summary>
    internal void updateItemHit(ItemCheckMode itemCheckMode, float itemHitRadius, ref Vector3 oldPos)
    {
        var position = Transform.Position with { X = 0 };
        if (itemCheckMode != ItemCheckMode.None)
            Battle?.GeneralItemHit(position, itemCheckMode == ItemCheckMode.Line ? oldPos with { X = 0 } : position,
                SkillScale * itemHitRadius, this);
        oldPos = position;
    }

    /// <summary>The place on a unit to which a wire or hook goes; false when the unit is gone.</summary>
    /// <param name="searchID">0: the unit's own target.</param>
    internal bool setHookTarget(bool weakPoint, int searchID, Vector3 searchPos, QorVadiroPlayerBodyData? vadiroPlayerBodyData,
        out int hookTargetId, out Transform? hookTarget, out Vector3 hookTargetPosition)
    {
        (hookTarget, hookTargetPosition) = (null, Vector3.Zero);
        hookTargetId = searchID == 0 ? GetEnemyTargetID() : searchID;
        if (UnitOf(hookTargetId) is not { } target || !target.IsRunning())
            return false;

        hookTarget = weakPoint ? target.GetAimTransform(searchPos, vadiroPlayerBodyData.Alive()?.idList) : target.GetTargetTransform();
        hookTargetPosition = hookTarget.Position;
        return true;
    }

    /// <summary>Its blows land in the colours that foes like least.</summary>
    public bool findsWeakColours;

    /// <summary>Its blows are light or dark, though it has a colour itself.</summary>
    public bool strikesWithLight;

    public bool goesThroughDefence;

    /// <summary>No colour makes its blows stronger or weaker: that of a foe usually counts as defence.</summary>
    internal bool StrikesAllColoursAlike => strikesWithLight
        || goesThroughDefence && Battle is { } battle && !battle.IsForcedAttributeBattle() && battle.nowRankType != BattleRankType.Ultimate;

    protected virtual bool FindsWeakColourOf(QorBattleController2 target) => findsWeakColours;

    /// <summary>The mark above a foe and the blow both ask this one, or the mark would send the wrong companion.</summary>
    internal bool StrikesWeakColourOf(QorBattleController2 target) => Battle?.IsAttributeBattle() == true && FindsWeakColourOf(target);

    /// <summary>Also its touch lands in the player's colour, and in none where that would be the weaker one.</summary>
    internal virtual bool StrikesOnPlayersSide => false;

    public override bool IsChangeTargetAttributeUpDown(QorBattleController2? targetBattleController,
        out QorBattleAttributeUpDown.RelationType changeRelationType)
    {
        if (targetBattleController == null || !StrikesWeakColourOf(targetBattleController))
            return base.IsChangeTargetAttributeUpDown(targetBattleController, out changeRelationType);
        changeRelationType = QorBattleAttributeUpDown.GetRelationType(targetBattleController.GetBadAttribute(), targetBattleController.attributeType);
        return true;
    }

    /// <summary>The search box in use.</summary>
    protected QorEnemySearchBox? SearchBox =>
        (uint)nowEnemySearchMode < enemySeartchBoxs.Length ? enemySeartchBoxs[(int)nowEnemySearchMode].Alive() : null;

    protected float SkillScale => GetSkillManager()?.skillScaleSize ?? 1;
}
