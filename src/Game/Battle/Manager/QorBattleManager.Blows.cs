namespace Vantoria.Game.Battle.Manager;

// What a blow looks like: how heavy it is, where its number stands, and how time goes with it.
public partial class QorBattleManager
{
    /// <summary>A number stands so far above whoever is struck, but no farther from the blow.</summary>
    const float AboveHead = .75f, FarthestFromBlow = 2.6f;

    /// <summary>Real seconds for which a player shall see a contact come, so that there is time for a tap.</summary>
    const float TapTime = .5f;

    const float FlightRadius = .5f, LeastSpeed = 1;

    static readonly int contactMask = Layers.Mask((int)Layer.Enemy, (int)Layer.Gimmick);

    public BlowShow? blowShow;
    public BattlePace? pace;

    /// <summary>What the blow that is being reported has won, if it has felled the last enemy.</summary>
    BlowShow.Weight? won;

    internal void ShowBlow(QorBattleController2 struck, float damage, in QorAddDamageData hit, bool dead)
    {
        blowShow.Alive()?.Show(struck, damage, hit, dead, won);
        won = null;
    }

    /// <summary>The first contact of a flat shot would come before anybody can tap: time goes the slower, the nearer it is.</summary>
    internal void WatchApproach(Vector3 from, Vector3 velocity)
    {
        var speed = velocity.Length();
        if (speed > LeastSpeed
            && PhysicsWorld.SphereCast(from, FlightRadius, velocity / speed, out var hit, speed * TapTime, contactMask, TriggerHits.Ignore))
        {
            pace.Alive()?.Approach(hit.Distance / speed / TapTime);
        }
    }

    static Vector3 PlaceOfNumber(QorBattleController2 struck, Vector3 hitpos)
    {
        if (struck.GetAvatar() is not { } avatar)
            return hitpos;
        var head = avatar.GetHpPoint().Y + AboveHead;
        return new(0, Math.Clamp(head, hitpos.Y, hitpos.Y + FarthestFromBlow), (hitpos.Z + avatar.GetTargetPoint().Z) / 2);
    }
}
