using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>A puppet of the theatre, whose turn is an act in scenes. When it is called off it plays the present scene to its end.</summary>
public abstract class Puppet : QorVadiroPlayerBattleController
{
    /// <summary>Seconds that it looks about without a target.</summary>
    const float EmptyHouse = 1;

    const float CameraTime = 0.3f;

    /// <summary>Where its skill is shown it comes out of its box each time.</summary>
    bool beginsFolded;

    /// <summary>Place where the act began.</summary>
    Vector3 home;

    public override void GoTapSkill(int index) => StartVadiroAttack(VadiroAttackType.TapSkill, index);

    public override void GoNormalSkill(int index, bool isMain) => StartVadiroAttack(VadiroAttackType.NormalSkill, index);

    public override void StartVadiroAttack(VadiroAttackType atkType, int index)
    {
        Attack.End();
        Tween.Stop(Object);
        TransformSoulGem(false);
        base.StartVadiroAttack(atkType, index);
        (vadiroAttackType, vadiroAttackSkillIndex, home) = (atkType, index, Transform.Position);
        Attack.Play(Act());
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        if (beginsFolded)
            TransformSoulGem(true);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += EndAct;
    }

    protected override void StartStep()
    {
        base.StartStep();
        beginsFolded = standbySoulGem;
    }

    /// <summary>Scenes in their order. The enumerator continues only when the previous scene is over, so it can decide by the result.</summary>
    protected abstract IEnumerable<IEnumerator> Scenes();

    /// <summary>However it ended.</summary>
    protected virtual void EndAct() => SetWeapon(false);

    /// <summary>Hooks itself to the foe at which it aims.</summary>
    protected bool FindsFoe(bool weakPoint = true) => Attack.Hook.Catch(0, weakPoint, Transform.Position, vadiroPlayrBodyData);

    protected IEnumerator LookAbout()
    {
        FixedLeftRightTransform();
        yield return waitTime(EmptyHouse);
    }

    /// <summary>From here on physics doesn't move it, only its act.</summary>
    protected void EnterStage()
    {
        setVadiroMove(true, true, true);
        SetDirMode(DirMode.Free, false);
        SetWeapon(true);
        if (IsVadiroNormalSkill())
            adjustCameraCharacter(CameraTime, CameraTime);
    }

    /// <summary>The skill name for the present level of its attack.</summary>
    protected string Now(string[] names) => ByLevel(names, vadiroAttackSkillLv - 1);

    /// <summary>Plays a skill and waits until the next one may follow.</summary>
    protected IEnumerator Play(string? skill) => waitTime(ExecSkill(true, skill)?.intervalTime ?? 0);

    protected IEnumerator WaitSkill()
    {
        while (GetSkillManager()?.IsSkillInterval() == true)
            yield return null;
    }

    /// <summary>The skill of its trade, in the way of all companions.</summary>
    protected void PlayOwnSkill()
    {
        if (IsVadiroTapSkill())
            base.GoTapSkill(vadiroAttackSkillIndex);
        else
            base.GoNormalSkill(vadiroAttackSkillIndex, true);
    }

    /// <summary>The skill is started with the puppet's target.</summary>
    /// <returns>Seconds until the next may follow.</returns>
    protected float PlayAtFoe(string skill)
    {
        if (ExecSkill(true, skill) is not { } played)
            return 0;
        played.skillTargetId = hookTargetId;
        if (hookTarget.Alive() is { } node)
            played.SetSkillTargetNode(node);
        else
            played.SetSkillTargetPosition(hookTargetPosition);
        return played.intervalTime;
    }

    /// <param name="staysThere">It stays with the foe after the leap.</param>
    protected void Leap(PuppetLeap how, bool staysThere)
    {
        var (from, offset) = (Transform.Position, Along(how.dashMoveOffset * SkillScale));
        var way = (hookTargetPosition + offset - from) with { X = 0 };
        startMoveWithHeight2HookTaret(from, how.dashMoveTime, how.dashMoveEaseType,
            MathF.Max(way.Length() * how.dashAttackHeightBy1m, how.dashAttackMinHeight),
            how.dashAttackHeightTime, offset, staysThere);
    }

    protected IEnumerator Land(ArcLanding how, float lift = 0)
    {
        unlockHookTarget();
        if (how.Begin(this, home, lift))
            goSkill(how.landingSkillName, false, false);
        if (IsVadiroNormalSkill())
            adjustCameraAllCharacter(CameraTime);
        yield return waitTime(how.landingMoveTime);
        setVadiroMove(false, true, true);
    }

    /// <summary>Nothing but its way home is left of its act: others may begin theirs.</summary>
    protected IEnumerator GoHome(ArcLanding how, float lift = 0)
    {
        Attack.IsAwaited = false;
        return Land(how, lift);
    }

    /// <summary>Seen from the puppet towards its foe: beyond that when z is above 0.</summary>
    protected Vector3 Along(Vector3 offset) => offset with { Z = offset.Z * SideOf(hookTargetPosition) };

    /// <summary>1 to the right, -1 to the left.</summary>
    protected int SideOf(Vector3 place) => place.Z >= Transform.Position.Z ? 1 : -1;

    protected int Facing => Transform.Forward.Z >= 0 ? 1 : -1;

    IEnumerator Act()
    {
        foreach (var scene in Scenes())
        {
            yield return scene;
            if (attackCancel)
                break;
        }
        ResetDirLockTime();
        SetDirectionFromTransform();
        SetDirMode(DirMode.TargetEnemy, false);
        StopSkillAnimation(false);
    }
}
