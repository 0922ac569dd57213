namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Decides to which side a skill looks, and with it its owner.</summary>
public class QorSkillCharacterDirectionElement : QorSkillBaseElement2
{
    /// <summary>Run priority: elements that begin in the same frame already use the new direction.</summary>
    const int DirectionFirst = 70;

    static readonly Quaternion right = Quaternion.Identity, left = Maths.Euler(0, 180, 0);

    public QorSkill2.SkillDirectionMode skillDirectionMode;
    public bool aimTargetWeakPoint;

    /// <summary>Turns nobody who still has a foe ahead.</summary>
    public bool onlyPastAll;

    /// <summary>Kinds of enemies whose weak points are never aimed at.</summary>
    public List<int> invalidWeakPointEnemyIDList = [8040, 8041, 8042, 8043, 8540, 8541, 108040, 108041, 108042, 108043, 167040, 167042, 622040,
        622041, 622043, 622044];

    public override int GetPriority() => DirectionFirst;

    public override void RunElement()
    {
        if (recoveryFlag || GetTopOwnerBattleController() is not { } owner || parentSkill.Alive() is not { } skill
            || onlyPastAll && owner.HasFoeAhead())
            return;

        var ahead = owner.Transform.Forward.Z;
        (bool? ownerLeft, bool? skillLeft) = skillDirectionMode switch
        {
            QorSkill2.SkillDirectionMode.Target when owner.GetTargetPoint().Z < GetAim(owner).Z => (false, false),
            QorSkill2.SkillDirectionMode.Target => (true, true),
            QorSkill2.SkillDirectionMode.HorizonLR => (null, ahead < 0),
            QorSkill2.SkillDirectionMode.SkillLR_OwnerLR => (ahead < 0, skill.Transform.Forward.Z < 0),
            QorSkill2.SkillDirectionMode.SkillL_OwnerL => (true, true),
            QorSkill2.SkillDirectionMode.SkillR_OwnerR => (false, false),
            _ => ((bool?)null, (bool?)null),
        };
        if (ownerLeft == true)
            owner.FixedLeftTransform();
        else if (ownerLeft == false)
            owner.FixedRightTransform();
        // Set after the owner's direction, or a skill attached to the owner would turn along.
        if (skillLeft is { } isLeft)
            skill.Transform.Rotation = isLeft ? left : right;
    }

    Vector3 GetAim(QorBattleController2 owner) => aimTargetWeakPoint
        && QorSkillPoolManager.Instance.GetBattleController(owner.GetEnemyTargetID()) is QorEnemyBattleController2 enemy
        && !invalidWeakPointEnemyIDList.Contains(enemy.popEnemyID)
        && enemy.myAvatar.Alive()?.GetNearWeakPoint(owner.GetTargetPoint()).Alive() is { } weakPoint
            ? weakPoint.GetPosition()
            : owner.GetEnemyTargetPoint();
}
