using Vantoria.Content.Art;
using Vantoria.Content.Screens;
using Vantoria.Content.Shipped;

namespace Vantoria.Content.Managers;

/// <summary>
/// The common parent of all screens: the cameras, the space in design units, and the parts that several screens share. One tree, because its parts
/// refer to each other.
/// </summary>
internal static class Interface
{
    /// <summary>
    /// Cameras from back to front; the fade cover's stands between the screens and the pop-ups, the picture of a skill preview is at 2.
    /// </summary>
    const float ClearDepth = -100, ScreenDepth = 1, PreviewDepth = 4, PopUpDepth = 20;

    /// <summary>Behind the windows of an add-on screen, and in front of the map below it.</summary>
    const float AddBackZ = -1400;

    /// <summary>Reaches over the edges of every screen, however it is held.</summary>
    const float BackSize = 2304;

    /// <summary>Masks in design units: each lies behind the windows of its kind.</summary>
    static readonly (QorMaskManager.MaskType Type, float Z, float Alpha, Layer Layer)[] masks =
    [
        (QorMaskManager.MaskType.PopUpMask, -8900, 0.6f, Layer.PopUp),
        (QorMaskManager.MaskType.HelpMask, -3400, 0.6f, Layer.PopUp),
        (QorMaskManager.MaskType.StageSelectMask, -900, 0.6f, Layer.Mask),
        // Also in front of the party that is ready to set out.
        (QorMaskManager.MaskType.ItemMasterNoticeMask, -1180, 0.6f, Layer.Mask),
        (QorMaskManager.MaskType.AllStopMask, -2900, 0, Layer.Mask),
        (QorMaskManager.MaskType.AllStopMask2, -2950, 0, Layer.Mask),
    ];

    public static Template Template(string contentFolder) => Author.Template("Interface", o =>
    {
        Dictionary<QorSceneManager.SCENE, Template> screens = [];
        var aside = Author.Template("Aside", _ => { });
        // The window of a changed game waits for this, and most of the time goes into compiling code that runs only once.
        Parallel.Invoke(() => screens = ScreenList.All(), () => BattleWorld.Build(aside.Child(nameof(QorBattleManager))));
        var rules = ProtocolManagers.Rules(o, contentFolder);
        (_, rules.PopUpCamera) = Build(o, screens);
        aside.Transform[0].SetParent(o.Transform, keepWorld: false);
    });

    /// <summary>The scene manager with everything that it needs but the rules.</summary>
    public static (QorSceneManager Scenes, Camera PopUps) Build(SceneObject o, IReadOnlyDictionary<QorSceneManager.SCENE, Template> screens)
    {
        Rehearsal(o);
        // Clears areas that no screen covers.
        o.Eye("ClearCamera", ClearDepth, ClearMode.Color).Background = Color.Black;
        var popUpCamera = o.Eye("PopUpCamera", PopUpDepth, ClearMode.Nothing, Layer.PopUp);
        var scenes = o.Child("QorSceneManager").With<QorSceneManager>();
        scenes.UICamera = o.Eye("UICamera", ScreenDepth, ClearMode.Depth, Layer.UI2D, Layer.UI3D, Layer.Mask);
        // Touches are looked up through the main camera.
        scenes.UICamera.IsMain = true;
        scenes.UICamera2 = o.Eye("UICamera2", PreviewDepth, ClearMode.Depth, Layer.UI2D_2).Object.Off();
        scenes.uiRoot = o.Child("UIRoot").With<UiRoot>();
        o.Child("QorPublicManager").With<QorPublicManager>(cameras => cameras.GUICamera = scenes.UICamera);

        var space = scenes.uiRoot.Object;
        Backs(space.Child("Backs"), scenes);
        scenes.Root = space.Child("Root");
        space.Child("QorMaskManager").With<QorMaskManager>(Masks);
        PopUps.Build(space.Child("PopUpManager"), popUpCamera);
        space.Child("TraitIcons").With<QorCharacteristicIconPoolManager>(pool => pool.CharacteristicIconPrefab = TraitParts.Icon);
        space.Child("BonusMarks").With<QorWorldMapEventBuffIconPoolManager>(pool => pool.WorldMapEventBuffIconPrefab = BonusMark.Icon);

        scenes.SafeAreaLine = SafeArea(space, popUpCamera);
        scenes._prfbKaiTokuDialogManager = NoticePanel.Template();
        scenes.ScenePrefab = ById(screens);
        return (scenes, popUpCamera);
    }

    internal static SceneObject?[] ById(IReadOnlyDictionary<QorSceneManager.SCENE, Template> screens)
    {
        var places = new SceneObject?[(int)Enum.GetValues<QorSceneManager.SCENE>().Last(id => id < QorSceneManager.SCENE.REMOVE_ADD) + 1];
        foreach (var (id, screen) in screens)
            places[(int)id] = screen;
        return places;
    }

    /// <summary>
    /// Draws assets that must be uploaded to the graphics card in advance: into a corner that is cleared afterwards.
    /// </summary>
    static void Rehearsal(SceneObject o)
    {
        const float wide = 100, corner = 0.002f;
        var eye = o.Eye("RehearsalCamera", ClearDepth - 1, ClearMode.Nothing);
        (eye.Size, eye.Rect, eye.Mask) = (wide, new(0, 0, corner, corner), Engine.Layers.Mask((int)Layer.SkillWarmUp));
    }

    /// <summary>Lines at the edges, which developers see move in where a device has its camera.</summary>
    static SceneObject SafeArea(SceneObject o, Camera camera)
    {
        const float thick = 3, length = BackSize;
        return o.Child("SafeAreaLine", guide =>
        {
            Line("AnchorL", AnchorSide.Left, thick, length);
            Line("AnchorR", AnchorSide.Right, thick, length);
            Line("AnchorB", AnchorSide.Bottom, length, thick);
            guide.SetLayerTree((int)Layer.PopUp);

            void Line(string name, AnchorSide side, float width, float height) => guide.Child(name)
                .With<Anchor>(a => (a.UiCamera, a.Side) = (camera, side)).Object.Pic("white", 0, 0, width, height).Color = new(1, 0.2f, 0.2f);
        }).Off();
    }

    static void Backs(SceneObject o, QorSceneManager scenes)
    {
        // Far behind everything that the stage select shows.
        var map = o.Child("Map").At(0, 0, 3000);
        scenes.StageSelectBG = map.Back(Art.Backs.Sea, BackSize);
        scenes.StageSelectBG.Enabled = false;

        // Rolled down in front of the map, where it takes the touches too; then its pattern wanders.
        var roll = o.Child("AddOn").At(0, BackSize, AddBackZ);
        scenes.TPositon = roll.Slides(new(0, BackSize, AddBackZ), new(0, 0, AddBackZ), 0.15f);
        roll.With<BoxCollider>(area => area.Size = new(BackSize, BackSize, 1));
        var pattern = roll.Child("Pattern");
        scenes.BGMoveTween = pattern.With<PositionTween>(t =>
        {
            t.To = new(Art.Backs.QuiltSize, Art.Backs.QuiltSize, 0);
            t.Duration = 16;
            t.Style = TweenStyle.Loop;
            t.Enabled = false;
        });
        pattern.Back(Art.Backs.Quilt, BackSize);
        o.SetLayerTree((int)Layer.UI2D);
    }

    static void Masks(QorMaskManager manager)
    {
        manager.maskObjects = new SceneObject?[masks.Length];
        manager.maskAlphas = new float[masks.Length];
        manager.maskFadeTimes = new float[masks.Length];
        foreach (var (type, z, alpha, layer) in masks)
        {
            var mask = manager.Object.Mask(type.ToString(), z).Object.On((int)layer);
            (manager.maskObjects[(int)type], manager.maskAlphas[(int)type], manager.maskFadeTimes[(int)type]) = (mask, alpha, 0.2f);
        }
        manager.ButtonMessage = manager.maskObjects[(int)QorMaskManager.MaskType.StageSelectMask]!.With<ButtonMessage>();
        manager.ButtonMessage2 = manager.maskObjects[(int)QorMaskManager.MaskType.ItemMasterNoticeMask]!.With<ButtonMessage>();
    }

    static Camera Eye(this SceneObject o, string name, float depth, ClearMode clear, params Layer[] layers)
    {
        var eye = o.Child(name).At(0, 0, -100).With<Camera>(camera =>
        {
            camera.Orthographic = true;
            camera.Size = 1;
            camera.Far = 200;
            camera.Clear = clear;
            (camera.Depth, camera.Mask) = (depth, Engine.Layers.Mask([.. layers.Select(layer => (int)layer)]));
        });
        if (layers.Length > 0)
            eye.Object.With<UiEvents>();
        return eye;
    }
}
