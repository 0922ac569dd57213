namespace Vantoria.Game.Core;

/// <summary>Base of a component that the scene holds once, reached from anywhere. It is never made by itself.</summary>
public abstract class SingletonComponent<T> : Component where T : SingletonComponent<T>
{
    static T? instance;

    /// <summary>Searched for when none is remembered; a missing one is reported at every call.</summary>
    public static T Instance
    {
        get
        {
            if (Objects.Only(ref instance) == null)
                InstanceError();
            return instance!;
        }
    }

    public static bool IsAutoInstance => false;

    /// <summary>Whether the instance is known, without searching for it.</summary>
    public static bool IsInstance() => instance != null;

    static void InstanceError() => QorLogManager.Instance.Alive()?.LogError(typeof(T).FullName + " is nothing");

    protected override void CreationStep()
    {
        InternalAwake();
        CheckInstance();
    }

    /// <summary>Runs before a second one is removed.</summary>
    protected virtual void InternalAwake() { }

    /// <summary>A second one goes with its whole object.</summary>
    bool CheckInstance()
    {
        if (Instance == this)
            return true;
        Destroy(Object);
        return false;
    }

    public virtual void ReleaseInstance() => instance = null;
}
