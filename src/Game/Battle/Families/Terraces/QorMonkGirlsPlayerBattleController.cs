using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Fern: Behind her line all are shaded. Green shapes follow her wherever she goes, larger once she has grown.</summary>
public class QorMonkGirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    /// <summary>Scale of a shape while she is larger.</summary>
    const float Grown = 2.5f;

    public GuardLine Shade = new();

    /// <summary>Shapes that follow her, the nearest first, and their parent.</summary>
    public Transform?[] trailTrans = [];
    public SceneObject? trailShadow;

    public float trailSize;

    /// <summary>Seconds until they come, by kick and by tap; for how long she leads them, and from one to the next.</summary>
    public float trailStart, trailStartTap, trailEnd = 0.9f, trailDelay;

    /// <summary>Steps of her way that each is ahead of where the one before it began.</summary>
    public int indexAdjust = 2;

    /// <summary>Positions of her way, frame by frame.</summary>
    internal readonly List<Vector3> trailMoveLog = [];

    /// <summary>The step at which she was first seen grown; -1 while she was not.</summary>
    int powerUpFrame = -1;

    /// <summary>Steps that each shape has done.</summary>
    int[] trailSteps = [];

    Routine? trail;

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) => Shade.Meet(this, addDamageData) ?? base.AddDamage(addDamageData);

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData) =>
        Shade.Meet(this, addDamageData) ?? base.AddPercentDamage(addDamageData);

    public override bool CheckAddBuff(BuffType bufftype) => Shade.LetsIn(this, bufftype);

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        Shade.kamojoDefenseFlag ? null : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override void NotifyBlock(NotifyBlockType notifyBlockType, Vector3 missPosition) => goSkill(Shade.guardBuffDamageSkillName, false, false);

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        // Whoever takes her onto the field switches on all that she has.
        if (nowMode is CharaMode.RouletteWait or CharaMode.PreViewSet)
            EndTrailShadow();
    }

    public override void GoTapSkill(int index)
    {
        base.GoTapSkill(index);
        StartTrailShadow(trailStartTap);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        StartTrailShadow(trailStart);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        EndTrailShadow();
    }

    /// <summary>A new throw takes over: the attack that still runs ends first.</summary>
    void StartTrailShadow(float startTime)
    {
        Attack.End();
        EndTrailShadow();
        // They follow her to the end also when her blow wins the wave.
        if (trailShadow != null && (trail = StartRoutine(ExecTrailShadow(startTime))) != null)
            Attack.Play(LeadThem(trail), isAwaited: false);
    }

    IEnumerator LeadThem(Routine trail)
    {
        Attack.LeavePlane(takeGravity: false, takeCollider: false);
        yield return trail;
    }

    IEnumerator ExecTrailShadow(float startTime)
    {
        try
        {
            yield return WaitForSeconds(startTime);
            // The shapes stay at their places in the world while she moves.
            (trailShadow!.Transform.Parent, trailShadow.Transform.LocalScale) = (Transform.Parent, Vector3.One);
            trailShadow.SetActive(true);
            for (float time = 0; time < trailEnd; time += Time.Frame)
            {
                trailMoveLog.Add(Transform.Position);
                if (powerUpFrame < 0 && powerUpSweets)
                    powerUpFrame = trailMoveLog.Count;
                for (var i = 0; i < trailTrans.Length && time >= i * trailDelay; i++)
                    MoveShadow(i);
                do
                    yield return null;
                while (IsInHitStop());
            }
        }
        finally
        {
            // Also when she was put away meanwhile.
            HideShadows();
        }
    }

    void MoveShadow(int index)
    {
        var step = index * indexAdjust + trailSteps[index];
        if (trailTrans[index].Alive() is not { } shape || step >= trailMoveLog.Count)
            return;
        trailSteps[index]++;
        shape.Object.SetActive(true);
        (shape.Position, shape.LocalScale) = (trailMoveLog[step], new(trailSize * (powerUpFrame >= 0 && step >= powerUpFrame ? Grown : 1)));
    }

    void EndTrailShadow()
    {
        StopRoutine(trail);
        HideShadows();
    }

    void HideShadows()
    {
        (powerUpFrame, trailSteps) = (-1, new int[trailTrans.Length]);
        trailMoveLog.Clear();
        if (trailShadow == null)
            return;
        trailShadow.SetActive(false);
        trailShadow.Transform.Parent = Transform;
        foreach (var shape in trailTrans)
            shape.Alive()?.Object.SetActive(false);
    }
}
