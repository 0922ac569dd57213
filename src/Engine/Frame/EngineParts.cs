using Vantoria.Engine.Animation;
using Vantoria.Engine.Drawing;
using Vantoria.Engine.Drawing.Pictures;
using Vantoria.Engine.Particles;
using Vantoria.Engine.Physics;
using Vantoria.Engine.Sound;
using Vantoria.Engine.Tweens;
using Vantoria.Engine.Ui;

namespace Vantoria.Engine;

/// <summary>Ties the engine's other folders to the frame. Within a phase they run in the order of these lines.</summary>
static class EngineParts
{
    // Host.OnStart, Host.OnStop: a run begins (before any object is made), has ended (after all are destroyed).
    // Host.OnPause: the application was paused or resumed.
    // Host.Simulation: one physics step, between the components' physics steps and the routines that wait for it.
    // Host.On: once a frame, at the start of its phase.
    internal static void Connect()
    {
        Storage.Connect();
        CopyPlan.Connect();
        Overlay.Connect();
        PhysicsWorld.Connect();
        UiInput.Connect();
        ListMotion.Connect();
        TweenLoop.Connect();
        Host.On(FramePhase.Animation, ClipPlayer.AdvanceAll);
        Host.On(FramePhase.Animation, Animator.AdvanceAll);
        Host.On(FramePhase.Animation, Felt.AdvanceAll);
        Host.On(FramePhase.Animation, ViewTurn.AdvanceAll);
        Layout.Connect();
        Host.On(FramePhase.Draw, ParticleSystem.AdvanceAll);
        Audio.Connect();
        DecodingQueue.Connect();
        // Must be last, when widgets and particles have their positions for this frame.
        DrawPhase.Connect();
    }
}
