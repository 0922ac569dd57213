namespace Vantoria.Engine;

/// <summary>Opens what outlives a run when it begins, and brings it to disk when it pauses or ends.</summary>
static class Storage
{
    internal static void Connect()
    {
        Host.OnStart(Open);
        Host.OnPause(paused =>
        {
            // The system may end a paused application without asking.
            if (paused)
                Preferences.SaveAndWait();
        });
        Host.OnStop(Close);
    }

    static void Open(HostOptions options)
    {
        ComponentTypes.Use(options.GameAssemblies);
        Preferences.Open(App.DataFolder);
        BundleCache.Restart(App.CacheFolder);
        BuiltIn.Restart();
    }

    static void Close()
    {
        WebRequest.EndAll();
        Preferences.SaveAndWait();
    }
}
