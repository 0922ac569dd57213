namespace Vantoria.Engine;

/// <summary>Opens the stored data at the start of a run, and writes it to disk when the run pauses or ends.</summary>
static class Storage
{
    /// <summary>Files opened by this run.</summary>
    internal static List<IKeptFile> Files { get; } = [];

    internal static void Connect()
    {
        Host.OnStart(Open);
        Host.OnPause(paused =>
        {
            // The system may end a paused application without asking.
            if (paused)
                SaveAll();
        });
        Host.OnStop(Close);
        Host.On(FramePhase.End, Preferences.SaveInTime);
    }

    static void Open(HostOptions options)
    {
        ComponentTypes.Use(options.GameAssemblies);
        Preferences.Open();
        BundleCache.Restart(App.CacheFolder);
        BuiltIn.Restart();
    }

    static void Close()
    {
        WebRequest.EndAll();
        BundleCache.Close();
        SaveAll();
        Files.Clear();
        Device.Restart();
        Bundle.ForgetShared();
    }

    static void SaveAll()
    {
        Preferences.Save();
        Files.ForEach(file => file.Wait());
    }
}
