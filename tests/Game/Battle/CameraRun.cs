using Vantoria.Engine.Animation;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Stage;

namespace Vantoria.Game.Tests.Battle;

/// <summary>A stage of one wave with the battle's camera before it: the players' side at z 0, the enemies' at z 16, both 2 units high.</summary>
sealed class CameraRun : IDisposable
{
    readonly HeadlessRun run;

    /// <summary>The visible area: from 20 units left of the players to 16 right of the enemies.</summary>
    static readonly Bounds seen = new(new(0, 8, 6), new(1, 11, 26));

    public CameraRun(int width = 1280, int height = 720)
    {
        run = new(new() { Width = width, Height = height });
        Battle = run.MakeBattle();
        Stage = MakeStage(0);
        Battle.Field.Stage = Stage;

        var eye = new SceneObject("Camera");
        eye.Transform.Position = new(50, 5, 0);
        eye.Transform.Rotation = Maths.Euler(0, -90, 0);
        eye.Add<Camera>().Orthographic = true;
        Camera = eye.Add<Qor2DCameraController>();
        Camera.verticalCameraSizeOffset = 2;
        Battle.battleCameraScr = Camera;
        Camera.SetScreenRotation(width < height ? QorSceneManager.SCREEN_ACPECT.VERTICAL : QorSceneManager.SCREEN_ACPECT.HORIZONTAL, false);
        Battle.Boxes.Enemies = new(new(0, 3, 16), new(0, 2, 3));
        Battle.Boxes.Everybody = new(new(0, 3, 8), new(0, 2, 9));
    }

    public QorBattleManager Battle { get; }

    public QorStage2 Stage { get; }

    public Qor2DCameraController Camera { get; }

    public Camera Eye => Camera.GetCamera();

    public Bounds Field => seen;

    public void Frames(int n) => run.Frames(n);

    public void Seconds(float t) => run.Seconds(t);

    public void SetUp(bool isPreview = false) =>
        Camera.SetupStageParam(isPreview, Stage.cameraMinSize, Stage.cameraMaxSize, Stage.startCameraSize, 0, ClearMode.Color);

    public QorStage2 MakeStage(float z)
    {
        var stage = run.Make<QorStage2>(stage => (stage.cameraMinSize, stage.cameraMaxSize, stage.startCameraSize) = (5, 11, 5));
        stage.playerAreaObject = At("Players", new(0, 2, z));
        stage.enemyAreaObject = At("Enemies", new(0, 2, z + 16));
        stage.cameraScreenObject = At("Screen", seen.Center with { Z = seen.Center.Z + z });
        stage.cameraScreenObject.Add<BoxCollider>().Size = seen.Size;
        return stage;
    }

    public static SceneObject At(string name, Vector3 place)
    {
        var o = new SceneObject(name);
        o.Transform.Position = place;
        return o;
    }

    /// <summary>0 to 1 from the lower left of the picture.</summary>
    public Vector2 OnScreen(Vector3 place)
    {
        var point = Eye.WorldToViewport(place);
        return new(point.X, point.Y);
    }

    public bool Shows(Bounds box) => InPicture(OnScreen(box.Min)) && InPicture(OnScreen(box.Max));

    /// <summary>Nothing outside of the stage is to be seen, but for sky and ground, which go on above and below it on upright screens.</summary>
    public bool StaysInside()
    {
        const float rounding = 0.01f;
        var (at, height, width) = (Eye.Transform.Position, Eye.Size - rounding, Eye.Size * Eye.Aspect - rounding);
        return (Eye.Aspect < 1 || at.Y - height > seen.Min.Y && at.Y + height < seen.Max.Y) && at.Z - width > seen.Min.Z && at.Z + width < seen.Max.Z;
    }

    static bool InPicture(Vector2 point) => point is { X: > 0 and < 1, Y: > 0 and < 1 };

    public void Dispose() => run.Dispose();
}
