/*
 * Builds the templates of four tools for trying out bundles. Two share the Loads layout, a card
 * with five values that the tool's component writes to; one shows a textured sheet, and one
 * compares folders and lists the results. The templates only wire labels, rows and buttons to the
 * fields and methods of those components, which do the work once the template is shown.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Managers;

namespace Vantoria.Content.Preview;

/// <summary>The developers' tools that load bundles, each to be opened with "show".</summary>
internal static class PatchTools
{
    public static Template[] All() =>
    [
        Loads<QorAllPatchLoad>("AllBundles", ("Every bundle once", "全バンドルを一度ずつ")),
        Loads<QorPatchAging>("RandomBundles", ("Bundles at random", "バンドルをランダムに")),
        ByButtons(),
        Comparison(),
    ];

    /// <summary>
    /// The constraint to PatchLoadTool provides text1 to text5, so both tools can share this card.
    /// The values start empty and stay so until the tool writes them.
    /// </summary>
    static Template Loads<T>(string name, ScreenText heading) where T : PatchLoadTool => Kit.PopUp<T>(name, heading, (tool, card) =>
    {
        tool.text1 = card.Value("Listed", ("Listed, or hash checks", "リスト数・ハッシュ確認数"), "");
        tool.text2 = card.Value("Begun", ("Loading", "読み込み中"), "");
        tool.text3 = card.Value("Loaded", ("Count", "回数"), "");
        tool.text4 = card.Value("Downloads", ("Downloads begun", "ダウンロード開始"), "");
        tool.text5 = card.Value("Result", ("Result, or downloads ended", "結果・ダウンロード完了"), "");
    });

    /// <summary>Controlled by the buttons of the debug panel; the picture rotates, so that pauses are visible.</summary>
    static Template ByButtons() => Author.Template("OneBundle", o =>
    {
        // The material is made here with its own texture, so there is a picture to see before any
        // bundle has been loaded.
        var sheet = o.Child("Cube").Scaled(300, 200).With<MeshRenderer>(r =>
            r.SharedMaterial = new Material(Shader.Find("Effect/Blend")!)
                { Name = "patch_test", MainTexture = TipPictures.Texture(1), Color = Color.White });
        sheet.Object.With<MeshHolder>(holder => holder.SharedMesh = FadeCover.Quad);
        sheet.Object.With<QorRotateCube>();
        // Hands over the renderer of the sheet, the same object that rotates.
        o.With<QorPatchTest>(test => (test.cubeRenderer, test.skillPath) = (sheet, "P_20000000"));
    });

    static Template Comparison() => Kit.PopUp<QorLatestPatchCheck>("Comparison", ("Build and server", "ビルドとサーバーの比較"), (tool, card) =>
    {
        tool.osTypeText = card.Value("System", ("System", "OS"), "");
        tool.stagingTypeText = card.Value("Server", ("Server", "サーバー"), "");
        tool.progressText = card.Value("Progress", ("So far", "進みぐあい"), "");
        tool.patchPathText = card.Message("Folders", "", lines: 2, size: 16);
        var rows = card.Strip("Results", 120).Grid("Rows", 1, 0, 24);
        // The tool gets both the grid and one empty row inside it, so the row has to be made after
        // the grid.
        tool.ContentRoot = rows.Transform;
        tool.resultBaseText = rows.Object.Text("Row", "", 0, 0, 18, width: card.Inner);
        // Buttons find their methods by name. Through nameof, renaming a method without changing
        // this list stops the build instead of leaving a dead button.
        card.Buttons(tool, ("Android", Look.Blue, "Android", nameof(tool.OnAndroidButton)), ("iOS", Look.Blue, "iOS", nameof(tool.OniOSButton)),
            ("St1", Look.Blue, "St1", nameof(tool.OnSt1Button)), ("St2", Look.Blue, "St2", nameof(tool.OnSt2Button)),
            ("St4", Look.Blue, "St4", nameof(tool.OnSt4Button)));
        card.Buttons(tool, ("Latest", Look.Go, ("Latest", "最新"), nameof(tool.OnCheckStartButton)),
            ("All", Look.Go, ("All", "すべて"), nameof(tool.OnAllCheckStartButton)));
    });
}
