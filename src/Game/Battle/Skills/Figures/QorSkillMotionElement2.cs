namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Plays a clip on the owner's model.</summary>
public class QorSkillMotionElement2 : QorSkillBaseElement2
{
    public string playAnimationName = "";
    public WrapMode wrapMode;

    /// <summary>Seconds of the blend into the clip.</summary>
    public float hokanTime = 0.1f;

    /// <summary>The clip for the way in which the owner looks.</summary>
    protected virtual string ClipName => playAnimationName;

    protected virtual bool KeepsRunningClip => false;

    public override void RunElement()
    {
        if (!recoveryFlag && parentSkillManagerScr.Alive()?.GetAvatar() is { } avatar && !string.IsNullOrEmpty(ClipName))
            avatar.SetSkillAnimation(ClipName, wrapMode, hokanTime, KeepsRunningClip);
    }
}
