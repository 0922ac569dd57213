namespace Vantoria.Game.Ui.Frame;

// A switch: the new screen is made, the old one leaves in its own time and says so, then the new one begins.
public partial class QorSceneManager
{
    /// <summary>Screens from here on are laid over the stage select.</summary>
    const SCENE FirstAddScene = SCENE.RANKING;

    /// <summary>How long a screen that was taken away is still seen leaving.</summary>
    const float LeavingTime = 0.5f;

    /// <summary>The main screen.</summary>
    internal SceneObject? DrawObject;
    internal QorSceneBase? DrawScene;

    /// <summary>The screen laid over it.</summary>
    internal SceneObject? AddObject;
    internal QorSceneBase? AddScene;

    /// <summary>A switch is under way, and whether it lays a screen over another.</summary>
    internal bool isCreate, isAdd;

    /// <summary>Screen created by the running switch.</summary>
    SceneObject? NewObject;
    QorSceneBase? NewScene;

    /// <summary>Shows another main screen. Nothing happens while a switch is under way.</summary>
    public void ChangeScene(SCENE scene) => Begin(scene, adds: false);

    /// <summary>Lays a screen over the stage select. Nothing happens while a switch is under way.</summary>
    public void AddingScene(SCENE scene) => Begin(scene, adds: true);

    public bool CanShow(SCENE scene) => (int)scene < ScenePrefab.Length && ScenePrefab[(int)scene] != null;

    /// <summary>Continues the switch; every screen calls it at the end of its release.</summary>
    public void FinSceneRelease()
    {
        switch (NextScene)
        {
            case SCENE.REMOVE_ADD:
                LeaveAddScene();
                CallLater(nameof(DestroyAddScene), LeavingTime);
                EndSwitch();
                break;
            case SCENE.REMOVE_ADD_NEXT:
                LeaveAddScene();
                DestroyAddScene();
                EndSwitch();
                break;
            default:
                // Said twice, there is no new screen any more.
                if (isCreate && NewScene != null)
                    ShowNewScene(NewScene);
                break;
        }
    }

    /// <summary>Gives the interface camera to all anchors of a new screen.</summary>
    internal void GiveCamera(SceneObject screen)
    {
        foreach (var anchor in screen.GetAllBelow<Anchor>(inactive: true))
            anchor.UiCamera = UICamera;
    }

    /// <summary>An add-on screen was closed: the stage select returns or opens the next one.</summary>
    public void RemoveScene() => DrawObject.Alive()?.Send(nameof(MapBase.SceneReStart));

    /// <summary>Takes the add-on screen away; the stage select is seen again.</summary>
    public void FinishSceneReStart() => ReleaseAddScene(SCENE.REMOVE_ADD);

    /// <summary>Takes the add-on screen away at once, because another follows.</summary>
    public void FinishSceneReStartToNext() => ReleaseAddScene(SCENE.REMOVE_ADD_NEXT);

    void DestroyAddScene()
    {
        CancelCalls(nameof(DestroyAddScene));
        Destroy(AddObject);
        (AddObject, AddScene) = (null, null);
    }

    void Begin(SCENE scene, bool adds)
    {
        if (isCreate)
            return;
        isRotationOK = false;
        (isCreate, isAdd) = (true, adds);
        SceneCreate(scene);
    }

    void SceneCreate(SCENE id)
    {
        var template = (int)id < ScenePrefab.Length ? ScenePrefab[(int)id] : null;
        if (template == null)
        {
            GiveUp(id, "has no template");
            return;
        }
        // Room was made for a story, which leaves little behind.
        if (NeedsRoom(id) && NowScene != SCENE.STORY && QorPatchManager.Instance is { } patches)
            patches.Cleanup();
        CreateNextScene(template, id);
        if (NewScene == null)
        {
            Destroy(NewObject);
            GiveUp(id, "has no scene component");
            return;
        }

        NextScene = id;
        if (isAdd || DrawScene == null)
            FinSceneRelease();
        else
            StartReleaseDrawScene(DrawScene);
    }

    /// <summary>Screens with large pictures and models of their own; between the others memory stays warm.</summary>
    static bool NeedsRoom(SCENE id) => id is SCENE.TITLE or SCENE.LOGIN or SCENE.BATTLE or SCENE.BATTLE_RESULT or SCENE.STORY
        or SCENE.CASINO_POKER or SCENE.CASINO_SLOT or SCENE.CASINO_ENTRANCE or SCENE.CASINO_PRIZE;

    void CreateNextScene(SceneObject template, SCENE id)
    {
        NewObject = Instantiate(template, Root.Transform);
        NewObject.Transform.LocalScale = Vector3.One;
        NewObject.Transform.Position = Vector3.Zero;
        GiveCamera(NewObject);
        NewScene = NewObject.Get<QorSceneBase>();
        NewScene.Alive()?.Scene = id;
    }

    void StartReleaseDrawScene(QorSceneBase old)
    {
        if (NowScene == SCENE.STAGE_SELECT)
        {
            ShowWorldMapBack(false);
        }
        old.SceneRelease();
    }

    void ShowNewScene(QorSceneBase scene)
    {
        // The screen that left before may still be seen leaving: its end must not take the new one.
        if (HasCall(nameof(DestroyAddScene)))
            DestroyAddScene();
        if (NextScene < FirstAddScene)
        {
            // After the switch an open sub-screen could no longer be closed.
            DestroyAddScene();
            Destroy(DrawObject);
            if (NextScene == SCENE.STAGE_SELECT)
                ShowWorldMapBack(true);
            (DrawScene, DrawObject) = (scene, NewObject);
        }
        else
        {
            // A screen that opens another usually destroys itself; if not, it has to happen here, before the reference is lost.
            Objects.Destroy(AddObject, LeavingTime);
            (AddScene, AddObject) = (scene, NewObject);
        }
        (NewScene, NewObject) = (null, null);
        try
        {
            scene.SceneInit();
        }
        finally
        {
            // Also after a fault in the screen: the player can still go elsewhere.
            EndSwitch();
        }
    }

    void EndSwitch()
    {
        (isCreate, isRotationOK) = (false, true);
        NowScene = NextScene;
    }

    void GiveUp(SCENE id, string why)
    {
        Log.Error($"The screen {id} {why}.");
        (isCreate, isRotationOK) = (false, true);
        if (!isAdd || Run is not { } run)
            return;
        // The stage select has made way already: it comes back as if the screen had been closed.
        run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        CallLater(nameof(RemoveScene), 0);
    }

    void ReleaseAddScene(SCENE how)
    {
        // Ignored during a switch, and when it was already requested.
        if (isCreate || HasCall(nameof(DestroyAddScene)))
            return;
        if (AddScene == null)
        {
            // The screen has left by itself, and no other one has opened.
            if (NowScene >= FirstAddScene)
                NowScene = SCENE.STAGE_SELECT;
            return;
        }
        NextScene = how;
        AddScene.SceneRelease();
    }

    void LeaveAddScene()
    {
        AddScene.Alive()?.MoveOut();
        NextScene = SCENE.STAGE_SELECT;
    }
}
