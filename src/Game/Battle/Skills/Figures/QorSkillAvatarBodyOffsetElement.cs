namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>
/// Shows the owner nearer to the camera or farther away, so that it passes before or behind others. Where it can be hit doesn't change.
/// </summary>
public class QorSkillAvatarBodyOffsetElement : QorSkillBaseElement2
{
    const float SmallestScale = 0.01f, Farthest = 40;

    /// <summary>Offset towards the camera; only X is used.</summary>
    public Vector3 offsetPos;

    public bool runAtDead;

    /// <summary>Resets the offset when the element's own time is over, not with the skill.</summary>
    public bool resetAtEndKeepTime;

    bool doneOffset;

    public override void RunElement()
    {
        if (IsLive)
            OffsetBodyPosition();
    }

    public override void SetEndFlag(bool flg)
    {
        base.SetEndFlag(flg);
        if (flg && resetAtEndKeepTime)
            ResetOffsetPosition();
    }

    public override void StopElement() => ResetOffsetPosition();

    public override void EndElement() => ResetOffsetPosition();

    /// <summary>Called in each frame: the unit may grow meanwhile.</summary>
    void OffsetBodyPosition()
    {
        if (parentBattleController.Alive() is not { } unit || (!runAtDead && !unit.IsRunning()) || unit.GetAvatar() is not { } avatar)
            return;
        doneOffset = true;
        avatar.modelOffsetX = Math.Min(offsetPos.X / Math.Max(avatar.Transform.LocalScale.Z, SmallestScale), Farthest);
    }

    void ResetOffsetPosition()
    {
        if (!doneOffset || parentBattleController.Alive()?.GetAvatar() is not { } avatar)
            return;
        avatar.modelOffsetX = 0;
        avatar.UpdateOffsetX();
        doneOffset = false;
    }
}
