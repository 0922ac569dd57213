using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>A barrier that protects the enemies inside from attacks from outside. Members who have been inside can attack through it.</summary>
public partial class QorFairyBarrierGimmick : QorGimmickBattleController2
{
    /// <summary>Depth from the player to the far side.</summary>
    const float Depth = 50;

    /// <summary>Seconds between two looks for a unit that acts.</summary>
    const float LookTime = 0.1f;

    static readonly Collider?[] touched = new Collider[64];

    /// <summary>Seconds until it is gone.</summary>
    const float WitherTime = 0.4f;

    public string startAssetName = "", endAssetName = "";

    /// <summary>Factor of damage from outside.</summary>
    public float damageReduction = 0.00001f;

    /// <summary>Members who can always attack through the barrier.</summary>
    public int[] exceptionJobIds = [(int)Job.Vampire];

    /// <summary>Prepared.</summary>
    public SphereCollider? sphereCollider;

    internal readonly List<QorBattleController2> enterBarrierCharacters = [];

    [Passing]
    float timeCount;

    [Passing]
    bool isWithering;

    protected override Layer? ColliderLayer => Layer.SkillHit;

    protected override void editorSetup()
    {
        base.editorSetup();
        sphereCollider = Object.GetBelow<SphereCollider>();
    }

    /// <summary>A skill may carry a unit through while no trigger sees it.</summary>
    protected override void FrameStep()
    {
        base.FrameStep();
        if (QorBattleManager.Instance.Alive()?.nowShotPlayer.Alive() is not { nowMode: CharaMode.TapSkill } unit
            || enterBarrierCharacters.Contains(unit))
            return;
        timeCount += Time.Frame;
        if (timeCount < LookTime)
            return;
        timeCount = 0;
        IsOverlapCapsule(unit);
    }

    protected override void DestructionStep()
    {
        base.DestructionStep();
        Release();
    }

    protected override void TriggerStep(Collider other) => BarrierEnter(QorSkillPoolManager.Instance.GetBattleController(other.BodyId));

    protected override void TriggerPartingStep(Collider other) => BarrierExit(QorSkillPoolManager.Instance.GetBattleController(other.BodyId));

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange([startAssetName, endAssetName]);
    }

    public override void InitGimmick(string gname, QorStage2 stage)
    {
        base.InitGimmick(gname, stage);
        GoDirectSkill(startAssetName, true, false);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetString(key, string.Join(',', enterBarrierCharacters.Select(unit => unit.Alive()?.Object.Name)));
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        var names = (QorBattleResume.Instance.Alive()?.GetString(key) ?? "").Split(',');
        foreach (var unit in QorBattleManager.Instance.Alive()?.playerUnits ?? [])
        {
            if (unit != null && names.Contains(unit.Object.Name))
                BarrierEnter(unit);
        }
    }

    /// <summary>Protects nobody from now on. In a battle that is taken up again it has withered before.</summary>
    internal void Wither()
    {
        if (isWithering)
            return;
        isWithering = true;
        Release();
        sphereCollider.Alive()?.Enabled = false;
        if (QorBattleManager.Instance.battleState != QorBattleManager.BattleState.Battle)
        {
            Destroy(Object);
            return;
        }
        GoDirectSkill(endAssetName, false, false);
        StartRoutine(nameof(Shrink), Shrink());
    }

    IEnumerator Shrink()
    {
        for (var left = WitherTime; left > 0; left -= Time.Frame)
        {
            Transform.LocalScale = new(1, left / WitherTime, 1);
            yield return null;
        }
        Destroy(Object);
    }

    void Release()
    {
        foreach (var unit in enterBarrierCharacters)
            unit.Alive()?.RemoveFairyBarrier(this);
        enterBarrierCharacters.Clear();
    }

    void BarrierEnter(QorBattleController2? battleController)
    {
        if (battleController.Alive() is not { myUnitType: UnitType.Player or UnitType.Enemy or UnitType.Pet } unit
            || enterBarrierCharacters.Contains(unit))
            return;
        enterBarrierCharacters.Add(unit);
        unit.AddFairyBarrier(this);
    }

    /// <summary>Members stay friends.</summary>
    void BarrierExit(QorBattleController2? battleController)
    {
        if (battleController.Alive() is { myUnitType: UnitType.Enemy } unit && enterBarrierCharacters.Remove(unit))
            unit.RemoveFairyBarrier(this);
    }

    /// <summary>True when an attacker counts as inside.</summary>
    public bool IsInBattleController(QorBattleController2? battleController)
    {
        // A pet has the player's rights.
        if (battleController.Alive()?.myUnitType == UnitType.Pet)
            battleController = QorBattleManager.Instance.Alive()?.GetHeroBattleController();
        if (battleController == null || !battleController.IsRunning())
            return false;
        if (Array.IndexOf(exceptionJobIds, battleController.charaJob) >= 0)
            BarrierEnter(battleController);
        return enterBarrierCharacters.Contains(battleController) || IsOverlapCapsule(battleController)
            || (battleController is QorPlayerBattleController2 member && member.GetTransformPlayerBattleController() is { } other
                && enterBarrierCharacters.Contains(other));
    }

    /// <summary>Searches for the unit by an overlap test, because no trigger events arrive while it acts.</summary>
    bool IsOverlapCapsule(QorBattleController2 unit)
    {
        if (sphereCollider.Alive() is not { } ball)
            return false;
        var half = new Vector3(Depth, 0, 0);
        var count = PhysicsWorld.OverlapCapsule(ball.Transform.Position - half, ball.Transform.Position + half, ball.Radius, touched,
            Layers.Mask((int)Layer.Default, (int)Layer.NoneDraw, (int)Layer.PrincessAndPet, (int)Layer.Player));
        var isInside = false;
        foreach (var collider in touched.AsSpan(0, count))
            isInside |= collider!.BodyId == unit.GetID();
        Array.Clear(touched, 0, count);
        // Whoever dashes from foe to foe has no collider meanwhile.
        if (!isInside && unit.Attack.IsRunning)
        {
            unit.GetTargetPointAndRadius(out var point, out var radius);
            isInside = Vector3.Distance(point with { X = 0 }, ball.Transform.Position with { X = 0 }) <= ball.Radius + radius;
        }
        if (isInside)
            BarrierEnter(unit);
        return isInside;
    }
}
