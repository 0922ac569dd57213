using System.Collections;
using SortMode = Vantoria.Game.Battle.Manager.QorBattleManager.SearchUnitSortMode;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>
/// Tulle: Lets empty costumes out of her wardrobe: some line up and throw, others run at the foes from all sides, and more drop from the flies.
/// </summary>
public class QorDevilZedarePlayerBattleController : Puppet
{
    /// <summary>Costumes in a full row.</summary>
    const int FullRow = 5;

    /// <summary>The cosine of 30°.</summary>
    const float SteepestGround = 0.866f;

    /// <summary>Seconds for skills that there are not.</summary>
    const float ShortWait = 0.5f;

    /// <summary>Height of a costume's model above the ground.</summary>
    const float ModelHeight = 0.7f;

    /// <summary>The backdrop of her skills.</summary>
    const int Backdrop = 231;

    /// <summary>All costumes that there are.</summary>
    public string claraDollsMeshAssetName = "";

    /// <summary>Largest size of the companion that enlarges the dolls, too.</summary>
    public float dollsMaxScale = 1.3f;

    public Row tomato = new();
    public Attackers attack = new();
    public Droppers drop = new();

    public float attackEndWaitTime;

    /// <summary>The costumes go home early when the battle is decided: for how long she looks out for that, and how many seconds later.</summary>
    public bool enableWinCancel = true;
    public float attackGlassWaitTime, glassCancelStartTime;

    /// <summary>Costumes that bow beside her when the stage is won.</summary>
    public string dollsWinAssetName = "";
    public float dollsWinBaseScale;
    public Vector3[] dollsWinLocalPositions = [];

    /// <summary>Random order of the costumes, drawn for each act.</summary>
    [Passing]
    int[] dollsOrders = [];

    QorSkinChange[] claraDollsList = [];

    SceneObject? claraDollsMeshPrefab;

    /// <summary>Alternates between the nearest and the farthest target.</summary>
    [Passing]
    SortMode? nextSort;

    public override void ChangeBodyToGem(bool isGem, bool bodyOnly)
    {
        base.ChangeBodyToGem(isGem, bodyOnly);
        if (isGem)
            InitClaraDollsMeshList();
    }

    public override void GoStageWinSkill()
    {
        base.GoStageWinSkill();
        SetupClaraDollsOrder();
        for (var i = 0; i < dollsWinLocalPositions.Length; i++)
            SummonClaraDolls(i, 0, Transform.ToWorld(dollsWinLocalPositions[i]), Maths.Look(Vector3.UnitX), dollsWinAssetName, dollsWinBaseScale);
    }

    public override void DiscardVadiroAttack()
    {
        if (Attack.IsRunning && !IsRunning())
            CallBack();
        base.DiscardVadiroAttack();
    }

    protected override IEnumerable<IEnumerator> Scenes()
    {
        SetWeapon(true);
        SetupClaraDollsOrder();
        yield return LineUp();
        yield return RunAtThem();
        // Her own skill comes last.
        PlayOwnSkill();
        yield return WaitSkill();
        yield return waitTime(attackEndWaitTime);
    }

    protected override void EndAct()
    {
        base.EndAct();
        StopRoutine(nameof(Drop));
        StopRoutine(nameof(WatchForWin));
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [claraDollsMeshAssetName, tomato.zedareTomatoTapSkillName, tomato.zedareTomatoAttackSkillName,
            tomato.dollsTomatoAssetName, attack.zedareDollsAttackSkillName, attack.dollsAttackAssetName, drop.dollsDropAssetName, dollsWinAssetName]);
    }

    /// <summary>Lets each doll throw at a target of its own while there are enough.</summary>
    IEnumerator LineUp()
    {
        yield return waitHitStop();
        var left = ExecSkill(true, IsVadiroTapSkill() ? tomato.zedareTomatoTapSkillName : tomato.zedareTomatoAttackSkillName)?.intervalTime
            ?? ShortWait;
        var (count, side) = (AtLevel(tomato.dollsTomatoPeopleCount), CheckRightDirection() ? 1 : -1);
        var place = CalcTomatoPosition(count, side);
        yield return Wait(tomato.dollsTomatoStartTime);
        var targets = Search(tomato.tomatoSearchRadius, tomato.tomatoSearchSortMode);
        for (var i = 0; i < count; i++)
        {
            if (i > 0)
                yield return Wait(tomato.dollsTomatoIntervalTime);
            SummonClaraDolls(i, targets.Count > 0 ? targets[i % targets.Count] : 0, place, Maths.Look(Vector3.UnitZ * side),
                tomato.dollsTomatoAssetName,
                tomato.dollsTomatoBaseScale);
            var room = Rand.Range(tomato.dollsTomatoWidth.X, tomato.dollsTomatoWidth.Y) + tomato.dollsTomatoWidthAdjust * (FullRow - count);
            place.Z -= side * room * GetClaraDollsScale();
        }
        yield return waitTime(left);

        IEnumerator Wait(float time)
        {
            left -= time;
            return waitTime(time);
        }
    }

    IEnumerator RunAtThem()
    {
        StartRoutine(nameof(Drop), Drop());
        var left = ExecSkill(true, attack.zedareDollsAttackSkillName)?.intervalTime ?? ShortWait;
        if (enableWinCancel)
            StartRoutine(nameof(WatchForWin), WatchForWin());
        yield return Wait(attack.dollsAttackStartTime);

        var sort = nextSort ?? attack.attackSearchSortMode;
        nextSort = sort == SortMode.MinLength ? SortMode.MaxLength : SortMode.MinLength;
        var (targets, next, angle) = (Search(attack.attackSearchRadius, sort), -1, Rand.Range(-180f, 180));
        for (var slot = 0; slot < attack.dollsAttackSetCount * FullRow; slot++)
        {
            if (slot > 0)
                yield return Wait(attack.dollsAttackIntervalTime);
            if (slot % FullRow >= AtLevel(attack.dollsAttackPeopleCount) || GetAttackTargetId(ref next, targets) is not (var id and not 0))
                continue;
            // The next costume comes from another side.
            angle += Rand.Range(90f, 270);
            var turn = Maths.Euler(angle, 0, 0);
            // Not out of the ground.
            if (Vector3.Transform(Vector3.UnitZ, turn).Y > 0)
                turn = Maths.Euler(-angle, 0, 0);
            var aim = attack.attackUseWeakPoint ? getBombTarget(id)?.Position : UnitOf(id)?.GetTargetPoint();
            SummonClaraDolls(FullRow + slot, id,
                (aim ?? Transform.Position) - Vector3.Transform(Vector3.UnitZ, turn) * attack.dollsAttackStartLength, turn,
                attack.dollsAttackAssetName, attack.dollsAttackBaseScale);
        }
        yield return waitTime(left);

        IEnumerator Wait(float time)
        {
            left -= time;
            return waitTime(time);
        }
    }

    /// <summary>Lets the dolls fall beside each other, over the whole width when there are enough.</summary>
    IEnumerator Drop()
    {
        var (from, to, height) = CalcDropPosition();
        var count = AtLevel(attack.dollsAttackPeopleCount);
        var width = (to - from) * count / FullRow;
        for (var i = 0; i < count; i++)
        {
            if (i > 0)
                yield return waitTime(drop.dollsDropIntervalTime);
            var z = (from + to - width) / 2 + (count > 1 ? width * i / (count - 1) : 0);
            SummonClaraDolls(FullRow * 2 + i, 0, new(0, height, z), Maths.Look(-Vector3.UnitY, Vector3.UnitX), drop.dollsDropAssetName,
                drop.dollsDropBaseScale);
        }
    }

    IEnumerator WatchForWin()
    {
        for (var time = attackGlassWaitTime; time > 0; time -= IsInHitStop() ? 0 : Time.Frame)
        {
            if (!CheckCameraMove())
            {
                yield return waitTime(glassCancelStartTime);
                CallBack();
                yield break;
            }
            yield return null;
        }
    }

    void CallBack()
    {
        ForceStopSkill();
        Battle?.GetCameraScr().Alive()?.EndCameraBg(Backdrop);
    }

    void InitClaraDollsMeshList()
    {
        if (claraDollsMeshPrefab != null || string.IsNullOrEmpty(claraDollsMeshAssetName)
            || QorPatchManager.Instance.GetAssetBundleObject(Object, claraDollsMeshAssetName) is not SceneObject template)
        {
            return;
        }
        claraDollsMeshPrefab = QorObjectPoolManager.Instance.CreatePooled(Object, template, Transform.Position, Transform.Rotation);
        if (claraDollsMeshPrefab == null)
            return;
        claraDollsMeshPrefab.Transform.Parent = Transform;
        claraDollsList = claraDollsMeshPrefab.GetAllBelow<QorSkinChange>(inactive: true);
        ExpectDolls(tomato.dollsTomatoAssetName, tomato.dollsTomatoPeopleCount);
        ExpectDolls(attack.dollsAttackAssetName, attack.dollsAttackPeopleCount, attack.dollsAttackSetCount);
        ExpectDolls(drop.dollsDropAssetName, attack.dollsAttackPeopleCount);
    }

    /// <summary>An act lets them all out within a fraction of a second.</summary>
    void ExpectDolls(string name, int[] counts, int sets = 1)
    {
        if (QorPatchManager.Instance.GetAssetBundleObject(Object, name) is SceneObject template)
            Objects.Expect(template, counts.DefaultIfEmpty().Max() * sets);
    }

    void SetupClaraDollsOrder()
    {
        InitClaraDollsMeshList();
        dollsOrders = [.. Enumerable.Range(0, claraDollsList.Length)];
        for (var last = dollsOrders.Length - 1; last > 0; last--)
        {
            var other = Rand.Range(0, last + 1);
            (dollsOrders[last], dollsOrders[other]) = (dollsOrders[other], dollsOrders[last]);
        }
    }

    /// <param name="no">Its place in the order of this act; with more costumes than there are some come twice.</param>
    void SummonClaraDolls(int no, int targetId, Vector3 pos, Quaternion rot, string dollsAssetName, float baseScl)
    {
        if (spawnBullet(dollsAssetName, pos, rot, copyAtkPower: true, usePowerUp: true) is not { } doll)
            return;
        doll.Transform.LocalScale = new(GetClaraDollsScale() * baseScl);
        doll.SetEnemyTargetData(targetId);
        if (dollsOrders.Length > 0)
        {
            var look = claraDollsList[dollsOrders[no % dollsOrders.Length]];
            doll.Transform.LocalScale *= look.modelScale;
            look.ChangeSkin(doll.GetAvatar());
        }
        doll.GetAvatar()?.AdjustEdgeSizeNow(true);
    }

    float GetClaraDollsScale() => MathF.Min(SkillScale, dollsMaxScale);

    int AtLevel(int[] counts) => counts.Length == 0 ? 0 : counts[Math.Clamp(vadiroAttackSkillLv - 1, 0, counts.Length - 1)];

    List<int> Search(float radius, SortMode sort) => Battle?.SearchUnit(QorBattleManager.SearchUnitAreaMode.Sphere, Transform.Position, new(radius),
        Transform.Position, sort, player: false, enemy: true, coin: true, item: true) ?? [];

    /// <summary>The next living target; 0 for none.</summary>
    static int GetAttackTargetId(ref int next, List<int> targets)
    {
        for (var tries = targets.Count; tries > 0; tries--)
        {
            next = (next + 1) % targets.Count;
            if (UnitOf(targets[next]) is { } unit && (unit is QorCoinBattleController2 or QorItemBattleController2 || unit.IsBattle()))
                return targets[next];
        }
        return 0;
    }

    /// <summary>Start of the row of dolls: on the ground if there is any.</summary>
    Vector3 CalcTomatoPosition(int count, int side)
    {
        var (from, length) = (tomato.dollsTomatoSearchPositionOffset - new Vector3(0, 0, FullRow - count), tomato.dollsTomatoSearchZLength);
        if (Battle?.CalcLandingPosition(1, 1, Transform, ModelHeight, from, length.X, length.Y, hitOther: false,
            tomato.dollsTomatoSearchYLength, out var place,
            retry: false, clamp: true, SteepestGround, checkScreenArea: true) == true)
        {
            place.Y -= ModelHeight;
        }
        else
        {
            var offset = tomato.dollsTomatoNoGroundOffsetPos;
            place = Transform.Position + offset with { Z = side * offset.Z };
        }
        return new(0, place.Y + tomato.dollsOffsetY, place.Z + side * tomato.dollsTomatoStartOffsetZ);
    }

    /// <summary>Width and height from which the dolls fall: over all foes and the companion, as far as the picture goes.</summary>
    (float From, float To, float Height) CalcDropPosition()
    {
        var (own, all) = (Transform.Position, Battle?.GetAllEnemyBoundingBox() ?? new(Transform.Position, default));
        float from = MathF.Min(all.Min.Z, own.Z) - drop.dollsDropIdleZ, to = MathF.Max(all.Max.Z, own.Z) + drop.dollsDropIdleZ,
            height = own.Y + drop.dollsDropIdleY;
        if (Battle?.battleCameraScr.Alive()?.GetCamera().Alive() is not { } camera)
            return (from, to, height);
        var (low, high) = (camera.ViewportToWorld(new Vector3(drop.dollsViewportIdle)),
            camera.ViewportToWorld(new Vector3(1 - drop.dollsViewportIdle)));
        return (MathF.Max(low.Z, from), MathF.Min(high.Z, to), Math.Clamp(height, MathF.Min(low.Y, high.Y), MathF.Max(low.Y, high.Y)));
    }

    /// <summary>Costumes that line up beside her and throw.</summary>
    public class Row
    {
        public string zedareTomatoTapSkillName = "", zedareTomatoAttackSkillName = "", dollsTomatoAssetName = "";
        public float dollsTomatoBaseScale = 0.6f;

        /// <summary>Number of costumes by skill level, up to 5.</summary>
        public int[] dollsTomatoPeopleCount = [];

        /// <summary>The targets from which each chooses.</summary>
        public float tomatoSearchRadius;
        public SortMode tomatoSearchSortMode;

        /// <summary>Search for ground: start, width to both sides and depth; and the dolls' place without any.</summary>
        public Vector3 dollsTomatoSearchPositionOffset, dollsTomatoNoGroundOffsetPos;
        public Vector2 dollsTomatoSearchZLength;
        public float dollsTomatoSearchYLength;

        /// <summary>Offset from the found place, and along her direction.</summary>
        public float dollsOffsetY, dollsTomatoStartOffsetZ = -4;

        /// <summary>Distance between neighbouring dolls, from X to Y: the fewer there are, the larger.</summary>
        public Vector2 dollsTomatoWidth;
        public float dollsTomatoWidthAdjust = 0.2f;

        /// <summary>Seconds until the first comes, and from each to the next.</summary>
        public float dollsTomatoStartTime, dollsTomatoIntervalTime = 0.1f;
    }

    /// <summary>Costumes that run at the foes, in several waves.</summary>
    public class Attackers
    {
        public string zedareDollsAttackSkillName = "", dollsAttackAssetName = "";
        public float dollsAttackBaseScale;

        /// <summary>Number in each wave by skill level, up to 5.</summary>
        public int[] dollsAttackPeopleCount = [];
        public int dollsAttackSetCount;

        public float attackSearchRadius;

        /// <summary>Order of targets in her first act; later acts alternate.</summary>
        public SortMode attackSearchSortMode;
        public bool attackUseWeakPoint = true;

        /// <summary>Distance from the target at which they set off.</summary>
        public float dollsAttackStartLength;

        /// <summary>Seconds until the first comes, and from each to the next.</summary>
        public float dollsAttackStartTime, dollsAttackIntervalTime;
    }

    /// <summary>Costumes that drop from above, as many as run in one wave.</summary>
    public class Droppers
    {
        public string dollsDropAssetName = "";
        public float dollsDropBaseScale;

        /// <summary>Share of the picture that stays free at its edges.</summary>
        public float dollsViewportIdle = 0.05f;

        /// <summary>How far beyond all units they drop, and how high above her.</summary>
        public float dollsDropIdleZ = 8, dollsDropIdleY;

        public float dollsDropIntervalTime = 0.1f;
    }
}
