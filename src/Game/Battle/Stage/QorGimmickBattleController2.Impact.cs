using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage;

// Impact damage of swinging and rolling gimmicks, to the units they hit and to themselves.
public partial class QorGimmickBattleController2
{
    /// <summary>Units and radians a second from which on an impact hurts.</summary>
    const float CollisionDamageSpeed = 5, CollisionDamageAngSpeed = 1;

    /// <summary>Seconds before the same body can be hurt again.</summary>
    const float CollisionIntervalTime = 0.5f;

    const float AttackOfSpeed = 0.1f;

    public bool isCollisionDamage;

    /// <summary>Attack power of an impact, for each unit of speed per second.</summary>
    public float collisionAtkPower = 5;

    public string collisionHitSkillName = "";

    /// <summary>End of the time without damage, by the id of the struck object.</summary>
    readonly Dictionary<int, float> id2time = [];

    /// <summary>Speeds before the impact: at the time of the contact the body has lost its speed already.</summary>
    float bodySpeed, bodyAngSpeed;

    protected override void ContactStep(Contact c)
    {
        base.ContactStep(c);
        if (!isCollisionDamage || hpPower <= 0 || bodySpeed < CollisionDamageSpeed && bodyAngSpeed < CollisionDamageAngSpeed)
            return;
        var id = c.Object.Id;
        if (id2time.TryGetValue(id, out var spared) && spared > Time.Now)
            return;
        collisionDamage(QorSkillPoolManager.Instance.Alive()?.GetSkillManager(id), c.Point, bodySpeed);
        id2time[id] = Time.Now + CollisionIntervalTime;
    }

    /// <param name="tsm">Skill manager of the unit that was hit; null for a wall.</param>
    void collisionDamage(QorSkillManager2? tsm, Vector3 hitpos, float speed)
    {
        var hit = new QorAddDamageData(this, collisionAtkPower * speed * AttackOfSpeed, GetAtkAttribute(), PartsType.Body, hitpos,
            false, 1, null, Chance.Sure,
            reflectDamage: false, useBlock: true, invalidReflect: false, AttackFeature.None, nonStopRevival: false, nonStopRevivalLimitCount: 0);
        tsm.Alive()?.GetBattleController()?.AddDamage(hit);
        AddDamage(hit);
        if (collisionHitSkillName == "" || GetSkillManager() is not { } skills)
            return;
        var shown = skills.ExecParallelAssetPoolSkill(GetTopOwnerID(), GetID(), collisionHitSkillName, 0, AttributeType.None, 0, Chance.Sure, 0);
        shown.Alive()?.Transform.Position = hitpos with { X = 0 };
    }

    void NoteSpeed()
    {
        if (isCollisionDamage && !IsInHitStop() && GetRigidbody() is { } body)
            (bodySpeed, bodyAngSpeed) = (body.Velocity.Length(), body.AngularVelocity.Length());
    }
}
