namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>Grows with each bounce, and hits harder and slower.</summary>
public class QorFugumecaBulletBattleController : QorExBulletBattleController
{
    const float SlowestSpeed = 1;

    /// <summary>Skills by growth.</summary>
    public string[] attackSkillNames = [];

    /// <summary>Growth at each bounce, and the largest scale.</summary>
    public float scaleUpRate, maxScale;

    public EaseType scaleUpEase = EaseType.easeOutBounce;
    public float scaleUpTime;

    /// <summary>Bounces the way it was thrown; otherwise always towards the party's side.</summary>
    public bool bouncesAhead;

    int currentLevel;

    public string GetSkillName() => GetSkillName(currentLevel);

    public string GetSkillName(int level) => attackSkillNames.Length > 0 ? attackSkillNames[Math.Clamp(level, 0, attackSkillNames.Length - 1)] : "";

    public override void ReflectEvent(Vector3 newVector)
    {
        base.ReflectEvent(newVector);
        Grow();
    }

    public override void BoundEvent()
    {
        base.BoundEvent();
        Grow();
    }

    protected override void StartStep()
    {
        // Before the base sends it off: its first skill begins with the flight.
        TakeSkill();
        if (bouncesAhead && Transform.Forward.Z > 0)
            movePower = -movePower;
        base.StartStep();
    }

    void Grow()
    {
        currentLevel++;
        StopSkill(normalSkillNames[0]);
        TakeSkill();
        goSkillTarget(normalSkillNames[0], true, targetOnlySkillHit ? targetId : 0, 1);
        Tween.Scale(Object, new() { To = Vector3.Min(Transform.LocalScale * scaleUpRate, new(maxScale)), Time = scaleUpTime, Ease = scaleUpEase });
        GetAvatar()?.AdjustEdgeSizeNow(true);
        moveSpeed = MathF.Max(moveSpeed - boundLossSpeed, SlowestSpeed);
    }

    void TakeSkill() => normalSkillNames = [GetSkillName(), .. normalSkillNames.Skip(1)];
}
