namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Turns head, eyes or barrels of the owner towards its target; in each frame, the target may move.</summary>
public class QorSkillAvatarLookAtElement : QorSkillBaseElement2
{
    const float LeastScatter = 0.01f;

    public LookMode lookMode;

    /// <summary>Uses the target of the unit at the top of the chain that caused the skill.</summary>
    public bool useTopOwnerTarget;

    /// <summary>Selects the nodes of the model that turn; 0 for all.</summary>
    public int targetDirectionID;

    public bool resetIfTargetLost;

    /// <summary>Fewest and most degrees by which it misses, up or down.</summary>
    public Vector2 randomXAngleMinMax;

    public enum LookMode
    {
        None = 0,
        Reset = 1,
        LookAtTarget = 2,

        /// <summary>The nodes turn by themselves again, or only when they are told to.</summary>
        Enable = 3,
        Disable = 4,
        LookAtNearestWeakPoint = 5,
    }

    public override void RunElement()
    {
        if (IsLive && parentBattleController.Alive()?.GetAvatar()?.GetAvatarBody() is QorAvatarBodyEx body)
            setLookAt(body);
    }

    void setLookAt(QorAvatarBodyEx body)
    {
        switch (lookMode)
        {
            case LookMode.LookAtTarget or LookMode.LookAtNearestWeakPoint:
                if ((useTopOwnerTarget ? GetTopOwnerBattleController() : parentBattleController).Alive() is not { } looking)
                    break;
                if (looking.GetEnemyTargetID() != 0)
                    body.SetLookAtTarget(Scattered(GetFocusPosition(looking), looking.Transform.Position), targetDirectionID);
                else if (resetIfTargetLost)
                    body.ResetLookAt(targetDirectionID);
                break;
            case LookMode.Reset:
                body.ResetLookAt(targetDirectionID);
                break;
            case LookMode.Enable or LookMode.Disable:
                body.SetManualLookAt(lookMode == LookMode.Disable, targetDirectionID);
                break;
        }
    }

    Vector3 GetFocusPosition(QorBattleController2 self)
    {
        if (lookMode == LookMode.LookAtNearestWeakPoint && QorSkillPoolManager.Instance.GetBattleController(self.GetEnemyTargetID()) is { } target
            && QorBattleManager.Instance.Alive()?.IsInvalidWeakPointPopEnemyId(target) == false
            && target.GetAvatar()?.GetNearWeakPoint(self.Transform.Position) is { } weak)
        {
            return weak.GetPosition();
        }
        return self.GetEnemyTargetPoint();
    }

    Vector3 Scattered(Vector3 aim, Vector3 from)
    {
        if (randomXAngleMinMax.Length() <= LeastScatter)
            return aim;
        var angle = Rand.Aside.Range(randomXAngleMinMax.X, randomXAngleMinMax.Y) * (Rand.Aside.Range(0, 2) == 0 ? 1 : -1);
        return from + Vector3.Transform(aim - from, Maths.AngleAxis(angle, Vector3.UnitX));
    }
}
