/*
 * Builds a QorFadeSingleton for a headless run, with named children for its panels and labels, so
 * that screens which fade can be tested without the real prefab.
 */
using Vantoria.Engine.Drawing;

namespace Vantoria.Game.Tests.Screens;

static class Covers
{
    /// <summary>Fades that cover the screen while it changes.</summary>
    public static QorFadeSingleton MakeFades(this HeadlessRun run) => run.Make<QorFadeSingleton>(f =>
    {
        SceneObject Part(string name) => f.Object.Child(name);
        (f.fadeMainObject, f.fadeCollisionObject, f.mainPanelObject) = (Part("Main"), Part("Touches"), Part("Tip"));
        (f.fadeLeftObject, f.fadeRightObject, f.fadeTopObject, f.fadeBottomObject) = (Part("Left"), Part("Right"), Part("Top"), Part("Bottom"));
        (f.titleLabel, f.messageLabel) = (Part("Title").With<Label>(), Part("Message").With<Label>());
        // The renderer sits on the main part, so fadeMainObject has to be assigned before this
        // line.
        f.fadeRenderer = f.fadeMainObject.With<MeshRenderer>(r => r.SharedMaterial = new(Shader.Find("Effect/Blend")!));
        f.fadeUIRoot = f.Object.With<UiRoot>();
    });
}
