/*
 * Renders the packed world map to PNG files in the "look" folder. Run starts the host, builds a
 * root with the managers, fills the player's stage records by hand, then instantiates the map and
 * the event isles and sets their icons, colours and names. After that it slides this one map past
 * a fresh camera for each picture, so the pictures share the same state and differ in position,
 * scale and format. The bundles must already be packed into outFolder, and the host is stopped
 * even when one can't be read.
 */
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Draws the areas of the packed world map for a player on the way through the second one.</summary>
internal static class MapPictures
{
    const int Long = 1280, Short = 720, Goal = 205;

    public static int Run(string outFolder)
    {
        Host.Start(new() { Window = true, Width = Long, Height = Short, DataFolder = "", GameAssemblies = [typeof(GameAssembly).Assembly] });
        try
        {
            Directory.CreateDirectory(Path.Combine(outFolder, "look"));
            var root = new SceneObject("Root").With<UiRoot>(r => r.ManualHeight = 614);
            root.Object.With<QorCryptPlayerPrefs>(store => (store.cryptKey, store.fixedKey) = (new('a', 24), new('b', 24)));
            root.Object.With<QorDataTableManager>(tables => tables.noAwakeLoading = true);
            root.Object.With<QorSceneManager>();
            root.Object.With<QorGenericFunction>();
            var player = root.Object.With<QorUserStatusManager>();
            var bundle = Bundle.Open(File.ReadAllBytes(Path.Combine(outFolder, "patch", "android", "P_StageIconBase.csv")));
            var scale = root.Object.Child("Scale");
            var map = Objects.Instantiate(bundle.Load<Template>("P_StageIconBase"), scale.Transform)!.Get<QorStageIconBase>()!;
            player.StageDataList = [];
            foreach (var stage in Stages.All)
            {
                // Stage 203 gets 1, 1, 0; stage 204 gets 1, 0, 1, as it divides by three; from 205
                // on there are three zeros. Stage 205 itself still counts as open below, where the
                // test is <= Goal.
                int[] stars = [stage.Id < Goal ? 1 : 0, stage.Id < Goal - 1 ? 1 : 0, stage.Id % 3 == 0 && stage.Id < Goal ? 1 : 0];
                player.StageDataList[stage.Id.ToString()] = new() { StageID = stage.Id, Mission = [[.. stars]] };
            }
            foreach (var icon in map.mStageIcon)
                icon.UpdateImageState(icon.StageID <= Goal);
            for (var area = 3; area <= Stages.Areas.Length; area++)
                map.SetAreaColor(area, map.EraseColor);
            foreach (var area in Stages.Areas)
                WriteName(map.AreaTrans[area.Id - 1], area.Name);

            var visitors = Bundle.Open(File.ReadAllBytes(Path.Combine(outFolder, "patch", "android", "P_EventStage.csv")));
            StageDef[] isles = [.. Stages.EventIsles];
            for (var i = 0; i < isles.Length; i++)
            {
                var isle = Objects.Instantiate(visitors.Load<Template>("EventStage_" + isles[i].Id), map.EventBase.Transform)!;
                // The isles continue the row to the other side of area 1: the first lies at
                // -Pitch, and the loop below reaches it as area 0, which moves the map by +Pitch.
                isle.At(-QorStageIconBase.Pitch * (i + 1), 0);
                isle.Get<QorStageIcon>()!.UpdateImageState(true);
                WriteName(isle, isles[i].Name);
            }

            foreach (var isUpright in (ReadOnlySpan<bool>)[false, true])
            {
                var (width, height) = isUpright ? (Short, Long) : (Long, Short);
                // Keeps the shorter side at about 614 units: sideways the height stays 614,
                // upright it becomes 614 * 1280 / 720 = 1091.
                root.ManualHeight = 614 * height / Math.Min(width, height);
                var size = isUpright ? Screens.Map.IsleMap.Upright : Screens.Map.IsleMap.Sideways;
                scale.Scaled(size, size, size);
                // Upright takes area 1 alone. Sideways starts at 1 - isles.Length, so with two
                // isles the files begin with map-1.png and map0.png.
                for (var area = isUpright ? 1 : 1 - isles.Length; area <= (isUpright ? 1 : Stages.Areas.Length); area++)
                {
                    map.Object.At(-QorStageIconBase.Pitch * (area - 1), -QorStageIconBase.RowHeight);
                    var path = Path.Combine(outFolder, "look", $"map{area}{(isUpright ? "v" : "")}.png");
                    File.WriteAllBytes(path, Photograph(width, height).ToPng());
                    Console.WriteLine(path);
                }
            }
        }
        finally
        {
            Host.Stop();
        }
        return 0;
    }

    /// <summary>On the sign, which reads its name from a table that isn't loaded here.</summary>
    static void WriteName(SceneObject isle, Words name) =>
        isle.GetAllBelow<Label>().First(label => label.Object.Name == "Name").Text = name.In(ScreenText.Language);

    static Picture Photograph(int width, int height)
    {
        // Camera and target are made anew for each call because the size changes with the
        // orientation; both are destroyed once the pixels are in the picture.
        var target = new RenderTexture(width, height);
        var eye = new SceneObject("Camera").At(0, 0, -100).With<Camera>(c =>
        {
            c.Orthographic = true;
            c.Size = 1;
            c.Far = 200;
            c.Clear = ClearMode.Color;
            c.Background = Color.Black;
            c.Target = target;
        });
        Host.StepFrame();
        Host.StepFrame();
        var picture = Picture.FromTexture(target);
        Objects.DestroyNow(eye.Object);
        Objects.DestroyNow(target);
        return picture;
    }
}
