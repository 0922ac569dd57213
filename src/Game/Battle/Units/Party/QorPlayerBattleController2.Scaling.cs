/*
 * Enlarges a unit's body and skills, raises its power, and takes it all back. StartBodyScalingIn
 * asks the traits first and then falls to Grow; StartBodyScalingOut undoes it. Both either set the
 * sizes at once or run a clip through StartBodyScaling, whose routine is held in
 * bodyScaleCoroutine and stopped before a new change of size. The flag powerUpSweets records that
 * the unit is grown, and GrownScale reads it.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

// Grown units: larger and stronger until they fall.
public partial class QorPlayerBattleController2
{
    /// <summary>Scale of a grown unit, on top of the clip that has doubled its body.</summary>
    const float GrownBodyRatio = 1.25f;

    const float GrownSkillScale = 1.5f;

    Routine? bodyScaleCoroutine;

    /// <summary>Twice by the body's clip, and the rest by the ratio.</summary>
    public virtual float GetPowerUpScale() => 2 * GrownBodyRatio;

    /// <param name="instant">Without the clip; also renews the size of a unit that is already large.</param>
    public virtual void StartBodyScalingIn(PowerUpType powtype, bool instant)
    {
        // The first trait that returns true takes over: later traits aren't asked, and Grow is
        // skipped along with its power and owner steps.
        foreach (var trait in traits)
        {
            if (trait.SweetsBegin(powtype, instant))
                return;
        }
        Grow(powtype, instant, GrownBodyRatio);
    }

    public virtual void StartBodyScalingOut(bool instant)
    {
        foreach (var trait in traits)
            trait.SweetsEnd();
        SetPowerUp(1, 1, 1);
        // A unit that isn't grown plays no clip, but an instant call still goes on and resets the
        // sizes.
        if (!powerUpSweets && !instant)
            return;
        SetPowerUpSweets(false);
        if (instant)
            resetBodyScaling();
        else
            StartBodyScaling("BodyScalingOut", 1, 1, 1);
    }

    public virtual void SetPowerUpSweets(bool flag) => powerUpSweets = flag;

    public bool CheckPowerUpSweets() => powerUpSweets;

    public void StartBodyScaling(string animeName, float startSclRatio, float endSclRatio, float skillSclRatio)
    {
        if (!IsActive())
            return;
        StopBodyScaling();
        bodyScaleCoroutine = StartRoutine(startBodyScalingAnime(animeName, startSclRatio, endSclRatio, skillSclRatio));
    }

    /// <summary>
    /// Stopping the routine midway skips its last line, so the animation is disabled here.
    /// </summary>
    void StopBodyScaling()
    {
        StopRoutine(bodyScaleCoroutine);
        bodyScaleCoroutine = null;
        if (GetAvatar()?.GetBodyAnimation() is { } body)
        {
            body.Stop();
            body.Enabled = false;
        }
    }

    protected void Grow(PowerUpType powtype, bool instant, float bodyRatio)
    {
        if (!IsRunning() && !instant)
            return;
        SetPowerUp(1.5f, 1.5f, 1);
        // A repeated call that isn't instant renews the power only and doesn't replay the clip.
        if (!powerUpSweets || instant)
        {
            SetPowerUpSweets(true);
            if (instant)
                setBodyScaling(bodyRatio, GrownSkillScale);
            else
                StartBodyScaling("BodyScalingIn", bodyRatio, bodyRatio, GrownSkillScale);
        }
        // The test against this keeps a unit that is its own owner from calling itself without
        // end.
        if (GetTransformOwnerPlayerBattleController() is { } owner && owner != this)
            owner.StartBodyScalingIn(powtype, true);
    }

    internal void setBodyScaling(float sclRatio, float skillSclRatio) => SetBodyScale(2, sclRatio, skillSclRatio);

    internal void resetBodyScaling() => SetBodyScale(1, 1, 1);

    protected IEnumerator startBodyScalingAnime(string animeName, float startSclRatio, float endSclRatio, float skillSclRatio)
    {
        GetSkillManager()?.SetSkillScale(skillSclRatio);
        if (GetAvatar()?.GetBodyAnimation() is not { } body)
            yield break;
        body.Enabled = true;
        if (body.Play(animeName))
        {
            while (GetAvatar() is { } avatar && body != null && body.Enabled && body.IsPlaying(animeName))
            {
                // Growing passes 1.25 as both start and end, so the ratio stays constant and the
                // clip alone moves the size. Without a clip state, 1 selects the end ratio.
                avatar.CopyBodyScale(Maths.Lerp(startSclRatio, endSclRatio, body[animeName]?.NormalTime ?? 1));
                yield return Wait.FrameEnd;
            }
            GetAvatar()?.CopyBodyScale(endSclRatio);
        }
        body.Alive()?.Enabled = false;
    }

    void SetBodyScale(float body, float ratio, float skills)
    {
        StopBodyScaling();
        GetSkillManager()?.SetSkillScale(skills);
        if (GetAvatar() is { } avatar)
        {
            avatar.bodyScaleAnime = body;
            avatar.CopyBodyScale(ratio);
        }
    }
}
