namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>The figure of its unit gives way to a blow for a moment, away from whoever strikes; also where the unit holds on to its place.</summary>
public class GivingWayElement : QorSkillBaseElement2
{
    public float length = 0.25f;

    public override void RunElement()
    {
        if (!recoveryFlag && parentSkillManagerScr.Alive() is { } owner && (!StandsFast || owner.GetBattleController() is QorEnemyBattleController2))
            owner.GetAvatar()?.GiveWay(GetSide(owner.Transform) * length, IsFromBehind(owner.Transform));
    }

    /// <summary>By where the striker has come from: it may have flown through.</summary>
    bool IsFromBehind(Transform own) => GetTopOwnerBattleController() is { } striker
        && ((striker.Attack.IsRunning ? striker.Attack.Start : striker.Transform.Position).Z - own.Position.Z) * own.Forward.Z < 0;

    /// <summary>Backwards when the striker stands on neither side.</summary>
    float GetSide(Transform own)
    {
        var way = GetTopOwnerBattleController() is { } striker ? own.Position.Z - striker.Transform.Position.Z : 0;
        return way != 0 ? MathF.Sign(way) : own.Forward.Z < 0 ? 1 : -1;
    }
}
