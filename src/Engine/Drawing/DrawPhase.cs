namespace Vantoria.Engine.Drawing;

/// <summary>Lets each camera look, and draws the picture when it is not the one that is shown already.</summary>
static class DrawPhase
{
    /// <summary>Frames after which a still picture is drawn again all the same: the system may have lost parts of it.</summary>
    const int StillFrames = 120;

    /// <summary>Seconds from one picture to the next while the player waits and the processor draws, at least and at most.</summary>
    const double WaitingPause = 0.05, LongestPause = 0.25;

    /// <summary>The same for a graphics card, in frames. A little less than one: two frames must not become three.</summary>
    const double CardPause = 0.9;

    static readonly DrawList list = new();
    static readonly List<Camera> cameras = [];
    static readonly List<Renderer> chosen = new(1024);
    static readonly List<SceneObject> told = [];

    static ulong shown;
    static int stillFrames;
    static double lastPicture, pictureTime;

    /// <summary>False when the window already shows this frame's picture.</summary>
    public static bool HasDrawn { get; private set; }

    /// <summary>The player can only wait, behind a cover or for an answer: then loading sets the pace, and not the picture.</summary>
    public static bool IsWaiting { get; private set; }

    /// <summary>Draws nothing, though the cameras stay as they are: for tools that want a few pictures out of many frames.</summary>
    public static bool IsBlind { get; set; }

    /// <inheritdoc cref="Graphics.DrawBehindCover"/>
    public static int HiddenPictures { get; set; }

    static bool IsEarly => (IsWaiting || Graphics.IsLoading) && Time.RealNowExact - lastPicture < Pause;

    /// <summary>
    /// Least seconds between two pictures while something loads. Where a processor draws, loading gets at least as much time as the pictures.
    /// </summary>
    static double Pause => IsWaiting && Window.DrawsInSoftware
        ? Math.Clamp(2 * pictureTime, WaitingPause, LongestPause)
        : CardPause / Math.Max(1, App.TargetFrameRate);

    public static void Connect()
    {
        Host.OnStart(_ => Shader.ForgetGlobals());
        Host.On(FramePhase.Work, Window.TakeKeys);
        Host.On(FramePhase.Draw, TrailRenderer.MoveAll);
        Host.On(FramePhase.Draw, Run);
    }

    static void Run()
    {
        if (!Host.IsDrawn)
        {
            foreach (var camera in Camera.All)
                if (camera.Running)
                    camera.MeasureVelocity();
            return;
        }
        cameras.Clear();
        foreach (var camera in Camera.All)
        {
            var place = cameras.Count;
            while (place > 0 && cameras[place - 1].Depth > camera.Depth)
                place--;
            cameras.Insert(place, camera);
        }

        IsWaiting = Graphics.IsWaiting;
        list.Begin();
        foreach (var camera in cameras)
        {
            if (!camera.Running || IsBlind)
                continue;
            IsWaiting |= camera.IsCover;
            Look(camera);
        }
        if (!Gpu.IsOpen)
            return;

        Gpu.Collect();
        if (HasDrawn)
            pictureTime = Time.RealNowExact - lastPicture;
        HasDrawn = !Graphics.IsUnseen
            && (list.Signature != shown && !IsEarly || ++stillFrames > StillFrames || Window.NeedsPicture || HiddenPictures > 0);
        if (HasDrawn)
        {
            (shown, stillFrames, lastPicture) = (list.Signature, 0, Time.RealNowExact);
            Window.NeedsPicture = false;
            Painter.Paint(list, drawsCovered: HiddenPictures > 0);
            HiddenPictures = Math.Max(HiddenPictures - 1, 0);
        }
        else
            Painter.Prepare(list);
        Window.AllowReading();
    }

    /// <summary>Draws the last frame again, so that its pixels can be read after it was shown.</summary>
    public static void Repeat()
    {
        if (HasDrawn)
            return;
        Painter.Paint(list);
        HasDrawn = true;
    }

    /// <summary>A new run has shown nothing yet.</summary>
    public static void Restart()
    {
        (shown, stillFrames, lastPicture, pictureTime, HasDrawn) = (0, StillFrames, 0, 0, false);
        Graphics.IsWaiting = Graphics.IsLoading = false;
        HiddenPictures = 0;
    }

    static void Look(Camera camera)
    {
        Tell(camera, Moment.BeforeCull);
        Choose(camera);
        Tell(camera, Moment.BeforeRender);
        if (Gpu.IsOpen)
        {
            list.BeginShot(camera);
            foreach (var renderer in chosen)
                if (renderer.Running)
                    list.Collect(renderer);
            list.EndShot();
        }
        camera.MeasureVelocity();
        Tell(camera, Moment.AfterRender);
    }

    static void Tell(Camera camera, Moment moment)
    {
        var components = camera.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not ICameraSteps steps || !components[i].Running)
                continue;
            try
            {
                if (moment == Moment.BeforeCull)
                    steps.BeforeCull(camera);
                else if (moment == Moment.BeforeRender)
                    steps.BeforeRender(camera);
                else
                    steps.AfterRender(camera);
            }
            catch (Exception e)
            {
                Host.Report(e);
            }
        }
    }

    static void Choose(Camera camera)
    {
        chosen.Clear();
        told.Clear();
        if (camera.Mask == 0)
            return;
        var sight = new Sight(camera.WorldToCamera * camera.Projection);
        foreach (var renderer in Renderer.All)
        {
            var o = renderer.Object;
            if ((camera.Mask & 1 << o.Layer) == 0)
                continue;
            if (HearsOfDrawing(o))
                told.Add(o);
            else if (!renderer.IsProjectedByItself && !sight.Meets(renderer.Bounds))
                continue;
            chosen.Add(renderer);
        }

        // Objects stand together in the list when they were enabled together, but several of their renderers count once.
        for (var i = 0; i < told.Count; i++)
            if (i == 0 || told.IndexOf(told[i], 0, i) < 0)
                TellAll(told[i], camera);
    }

    static bool HearsOfDrawing(SceneObject o)
    {
        foreach (var component in o.Components)
            if (component is IWillDraw)
                return true;
        return false;
    }

    static void TellAll(SceneObject o, Camera camera)
    {
        for (var i = 0; i < o.Components.Count; i++)
        {
            if (o.Components[i] is not IWillDraw hearer || !o.Components[i].Running)
                continue;
            try
            {
                hearer.WillDraw(camera);
            }
            catch (Exception e)
            {
                Host.Report(e);
            }
        }
    }

    enum Moment
    {
        BeforeCull,
        BeforeRender,
        AfterRender,
    }
}
