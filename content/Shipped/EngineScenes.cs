using Vantoria.Content.Managers;
using Vantoria.Content.Rows;

namespace Vantoria.Content.Shipped;

/// <summary>The scenes that the engine loads by name. Their root objects are templates of the same bundle.</summary>
internal static class EngineScenes
{
    /// <summary>Render queue in front of all widgets.</summary>
    const int CoverQueue = 4000;

    /// <summary>Adds all scenes with their assets.</summary>
    /// <param name="plans">Server tables from which a battle can be planned without a server.</param>
    public static void AddTo(BundleWriter bundle, string contentFolder, Template[] tables, TableSet? plans = null)
    {
        bundle.Add(LogoScene.Make(contentFolder));
        bundle.Add(CautionScene.Make());
        bundle.Add(Restart("Restart", "login"));
        bundle.Add(Restart("RestartLogo", "Logo"));
        // The managers of the main scene are its roots.
        Template[] managers =
            [
                ProtocolManagers.Make(contentFolder), .. CoreServices.Templates(contentFolder, tables), Sounds.Template(FirstAssets.Presets),
                FadeCover.Template(), ItemIcons.Pool(),
                Interface.Template(contentFolder),
            ];
        bundle.Add(new SceneAsset("login", [.. managers, Author.Template(nameof(QorStartGame), o => o.With<QorStartGame>())]));
        if (plans != null)
            bundle.Add(new SceneAsset("BattleTest", [.. managers, BattleTest.Template(plans)]));
    }

    /// <summary>A black moment in which the old game is cleared away.</summary>
    static SceneAsset Restart(string name, string next) => new(name, [Author.Template(name, o =>
    {
        o.Stage();
        o.With<QorRestartGame>(restart => restart.GameStartSceneName = next);
    })]);

    /// <summary>A camera, and below it the space in which screens are laid out.</summary>
    public static SceneObject Stage(this SceneObject o)
    {
        o.Child("Camera").At(0, 0, -100).With<Camera>(c =>
        {
            c.Orthographic = true;
            c.Size = 1;
            c.Far = 200;
            c.Clear = ClearMode.Color;
        });
        return o.Child("Stage").With<UiRoot>().Object;
    }

    /// <summary>A sheet over the whole screen; the alpha of its colour is the fade.</summary>
    public static MeshRenderer Cover(this SceneObject o)
    {
        var sheet = new Mesh
        {
            Name = "Cover",
            Vertices = [new(-2, -2, 0), new(-2, 2, 0), new(2, 2, 0), new(2, -2, 0)],
            Triangles = [0, 1, 2, 0, 2, 3],
        };
        var cover = o.Child("Cover").At(0, 0, -50);
        cover.With<MeshHolder>(m => m.SharedMesh = sheet);
        return cover.With<MeshRenderer>(r => r.SharedMaterial =
            new Material(Shader.Find("Paper/Layer Fade")!) { Name = "Cover", Queue = CoverQueue, Color = Color.Clear });
    }
}
