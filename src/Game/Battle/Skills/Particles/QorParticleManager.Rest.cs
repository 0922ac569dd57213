namespace Vantoria.Game.Battle.Skills.Particles;

// An effect that is shown again and again rests in between: with all its particle systems it is dear to make.
public partial class QorParticleManager
{
    /// <summary>Pool of the effect; null for one that is destroyed at its end. Pooled effects are destroyed with their battle.</summary>
    Queue<QorParticleManager>? place;

    float wholePlayTime;

    internal void RestIn(Queue<QorParticleManager> queue) => (place, wholePlayTime) = (queue, playTime);

    internal void ShowAgain(Vector3 position)
    {
        Transform.Position = position;
        QorSkillPoolManager.Instance.Alive()?.AddParticleManager(this);
        setupTime();
        Object.SetActive(true);
    }

    /// <summary>Resets the effect to its initial state and returns it to the pool.</summary>
    void Rest()
    {
        Object.SetActive(false);
        (playTime, timeStopFlag, zedareTimeStopFlag) = (wholePlayTime, false, false);
        foreach (var system in particleSystems)
            system.EmissionOn = true;
        place!.Enqueue(this);
    }
}
