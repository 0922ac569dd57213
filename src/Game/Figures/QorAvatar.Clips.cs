/*
 * Plays, blends and stops skill clips on the player of the body now worn; without a body
 * GetAnimation gives null and there is nothing to play or stop. SetSkillAnimation starts a clip on
 * SkillLayer, and that layer together with Enabled is how the other methods find it again, while
 * IsOf also matches its queued copy. SetBlendWeight only notes a blend, which advances one step
 * with each call of AdvanceBlendWeight.
 */
using System.Collections;

namespace Vantoria.Game.Figures;

// Skills play their clips on a layer above the base motion, which shows again when they end.
public partial class QorAvatar
{
    const int SkillLayer = 5;
    const float SlowestSpeed = 0.0001f;

    /// <summary>A clip that is started anew runs as a copy of this name.</summary>
    const string CopyEnding = " - Queued Clone";

    /// <summary>Played whenever no skill clip hides it; none when empty.</summary>
    string baseAnimationName = "";

    string targetBlendWeightAnimationName = "";
    QorAnimeLinearFloat? blendWeightAnimation;

    public ClipPlayer? GetAnimation() => GetAvatarBody()?.myAnimation.Alive();

    public ClipPlayer? GetBodyAnimation() => myBodyAnimation.Alive();

    public void SetBaseAnimation(string? aniname) => baseAnimationName = aniname ?? "";

    void PlayBaseAnimation()
    {
        if (baseAnimationName != "")
            GetAnimation()?.CrossFade(baseAnimationName);
    }

    /// <param name="noRestart">A clip that plays already goes on.</param>
    public void SetSkillAnimation(string aniname, WrapMode wmode, float fadeLength, bool noRestart)
    {
        if (GetAnimation() is not { } player || player[aniname] is not { } state)
            return;

        // "idle" only lets skill clips run out.
        var isIdle = aniname == "idle";
        foreach (var running in player.States)
        {
            if (!IsSkill(running))
                continue;
            // A copy counts as the same clip, so a skill that runs under its copy's name isn't
            // started anew either.
            if (!isIdle && noRestart && IsOf(running, aniname))
                return;
            // Held at its end, the old clip still covers the base motion while the new one fades
            // in; with Once it ends and uncovers it.
            running.Wrap = isIdle ? WrapMode.Once : WrapMode.ClampForever;
        }
        // Idle keeps a running weight blend; a new clip drops it below, so that old weights aren't
        // written into the fade.
        if (isIdle)
            return;

        (blendWeightAnimation, targetBlendWeightAnimationName) = (null, "");
        (state.Wrap, state.Layer) = (wmode, SkillLayer);
        player.CrossFadeNow(aniname, fadeLength);
    }

    public void StopSkillAnimation(bool immediate)
    {
        if (GetAnimation() is not { } player)
            return;
        foreach (var state in player.States)
        {
            if (IsSkill(state))
                Stop(player, state, immediate);
        }
    }

    public void StopSkillAnimation(string stopName, bool immediate)
    {
        if (GetAnimation() is not { } player)
            return;
        foreach (var state in player.States)
        {
            if (!IsSkill(state) || !IsOf(state, stopName))
                continue;
            Stop(player, state, immediate);
            // Ends at the first match, be it the clip or its copy.
            return;
        }
    }

    static void Stop(ClipPlayer player, ClipState state, bool immediate)
    {
        // Once lets the clip run to its end; an immediate stop cuts it off and puts Wrap back to
        // the default.
        state.Wrap = immediate ? WrapMode.Default : WrapMode.Once;
        if (!immediate)
            return;
        state.Weight = 0;
        player.Stop(state.Name);
    }

    public void SetAnimationSpeed(float speed)
    {
        // Zero and negative speeds become 0.0001, so no clip stands still or runs backwards. The
        // base clip is slowed along with the skills.
        foreach (var state in GetAnimation()?.States ?? [])
            state.Speed = Math.Max(speed, SlowestSpeed);
    }

    /// <summary>The first skill clip that plays.</summary>
    public ClipState? GetEnabledAnimationState()
    {
        foreach (var state in GetAnimation()?.States ?? [])
        {
            if (IsSkill(state))
                return state;
        }
        return null;
    }

    /// <summary>Blends a clip from its full weight over some seconds.</summary>
    public void SetBlendWeight(string animationName, float weight, float hokanTime)
    {
        targetBlendWeightAnimationName = animationName;
        blendWeightAnimation = new("BlendWeight", 1, weight, hokanTime, QorAnimeBase.LoopMode.None);
    }

    void AdvanceBlendWeight()
    {
        if (blendWeightAnimation == null)
            return;
        var goesOn = blendWeightAnimation.Update();
        var weight = Math.Clamp(blendWeightAnimation.getValue(), 0, 1);
        // The value was read before this, so the final weight is still applied below.
        if (!goesOn)
            blendWeightAnimation = null;
        if (targetBlendWeightAnimationName == "" || GetAnimation() is not { } player)
            return;
        foreach (var state in player.States)
        {
            if (state.Enabled && IsOf(state, targetBlendWeightAnimationName))
                state.Weight = weight;
        }
    }

    /// <summary>Calls back after the longest clip that plays now, or after the given time if above 0.</summary>
    public void CurrentAnimationFinishCallback(Action calback, float forceTime)
    {
        var longest = 0f;
        foreach (var state in GetAnimation()?.States ?? [])
        {
            if (state.Enabled)
                longest = Math.Max(longest, state.Length);
        }
        // Playing clips of 1.2 and 0.8 seconds give a wait of 1.2, and forceTime 0.5 makes it 0.5.
        // With nothing playing and no forced time, the callback runs before this method returns.
        var wait = forceTime > 0 ? forceTime : longest;
        if (wait > 0)
            StartRoutine(Timer(wait, calback));
        else
            calback();
    }

    IEnumerator Timer(float seconds, Action calback)
    {
        if (seconds > 0)
            yield return Wait.Seconds(seconds);
        calback();
    }

    static bool IsSkill(ClipState state) => state.Enabled && state.Layer == SkillLayer;

    /// <summary>
    /// For "attack" this accepts "attack" and "attack - Queued Clone" but not "attack2", so clips
    /// that share a beginning stay apart.
    /// </summary>
    static bool IsOf(ClipState state, string clip) => state.Name.StartsWith(clip, StringComparison.Ordinal)
        && (state.Name.Length == clip.Length || state.Name.AsSpan(clip.Length).SequenceEqual(CopyEnding));
}
