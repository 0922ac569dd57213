using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>Sleeps over the honey of a planet's bonus stage, and wakes when enough has been gathered.</summary>
public class ChamberSleeper : Component
{
    const float WakeTime = 3;

    public Sprite Picture;

    /// <summary>Rise from the sleeper.</summary>
    public SceneObject Snores;

    public PositionTween Hop;
    public ParticleSystem Burst;

    /// <summary>Colour before the chamber has been reached.</summary>
    public Color Silhouette;

    Routine? waking;

    /// <param name="bonus">Null while the player hasn't got so far.</param>
    /// <param name="isLocked">Something else is to be seen first.</param>
    internal void StartInSessionEffect(QorSSSBonusStageInfoClass? bonus, bool isLocked)
    {
        if (waking != null)
            return;
        var awake = Run.PlanetBonuses.Awake;
        Picture.Color = bonus == null ? Silhouette : Color.White;
        if (bonus is not { release_remaining_time: -1 })
        {
            awake.Remove(bonus?.stage_id ?? 0);
            Rest(isAsleep: true);
        }
        else if (bonus.remaining_challenges_num < 1)
            Rest(isAsleep: false);
        else if (awake.Contains(bonus.stage_id))
            Dance();
        else if (isLocked)
            Rest(isAsleep: true);
        else
        {
            awake.Add(bonus.stage_id);
            waking = StartRoutine(WakeUp());
        }
    }

    IEnumerator WakeUp()
    {
        Rest(isAsleep: false);
        Burst.Play();
        QorSoundManager2.Instance.PlayAssetSe("P_SE01_008", 1, 2);
        (Hop.Style, Hop.Duration) = (TweenStyle.Once, WakeTime / 2);
        Hop.Play();
        yield return Wait.Seconds(WakeTime);
        waking = null;
        Dance();
    }

    void Dance()
    {
        Rest(isAsleep: false);
        (Hop.Style, Hop.Duration) = (TweenStyle.PingPong, .5f);
        Hop.Play();
    }

    void Rest(bool isAsleep)
    {
        Snores.SetActive(isAsleep);
        Hop.Enabled = false;
        Hop.Transform.LocalPosition = Hop.To;
    }
}
