namespace Vantoria.Game.Battle.Manager;

// Presentation of a hit: its weight, the position of its number, and the speed of the battle meanwhile.
public partial class QorBattleManager
{
    /// <summary>Height of a number above the struck unit's head, and its largest distance from the point of the hit.</summary>
    const float AboveHead = .75f, FarthestFromBlow = 2.6f;

    public BlowShow? blowShow;
    public BattlePace? pace;

    /// <summary>The party has found a weak spot in this battle. Nobody knows of one that was taken up again, so it counts as found there.</summary>
    [Passing]
    internal bool isWeakSpotHit;

    /// <summary>The player has started a skill in flight, in the same sense.</summary>
    [Passing]
    internal bool isTapUsed;

    /// <summary>A member has got hit points back, in the same sense.</summary>
    [Passing]
    internal bool isPartyHealed;

    /// <summary>Flat kicks in this battle that came back from something in front of all foes.</summary>
    [Passing]
    internal int kicksSentBack;

    /// <summary>Weight of the hit that is being reported, when it has defeated the last enemy.</summary>
    BlowShow.Weight? won;

    internal void ShowBlow(QorBattleController2 struck, float damage, in QorAddDamageData hit, bool dead)
    {
        isWeakSpotHit |= hit.Weak && struck.myUnitType == UnitType.Enemy;
        blowShow.Alive()?.Show(struck, damage, hit, dead, won);
        won = null;
    }

    static Vector3 PlaceOfNumber(QorBattleController2 struck, Vector3 hitpos)
    {
        if (struck.GetAvatar() is not { } avatar)
            return hitpos;
        var head = avatar.GetHpPoint().Y + AboveHead;
        return new(0, Math.Clamp(head, hitpos.Y, hitpos.Y + FarthestFromBlow), (hitpos.Z + avatar.GetTargetPoint().Z) / 2);
    }
}
