using Vantoria.Engine.Ui;

namespace Vantoria.Content.Road.Restless;

/// <summary>What the restless hand sees: things that take touches, and veils over them.</summary>
internal static class Sights
{
    /// <summary>All that a finger can reach and that does something then.</summary>
    public static IEnumerable<(string Name, Vector2 Place)> Touchable()
    {
        foreach (var area in Objects.All<Collider>())
            if (CallOf(area.Object) is { } call && Taps.IsReached(area.Object, out var place))
                yield return ($"{area.Object.Name}{call}{WordsOn(area.Object)}", place);
    }

    public static string NameAt(Vector2 place) => UiInput.TargetAt(place)?.Name ?? "nothing";

    /// <summary>A dark veil over the whole screen, in front of what would take a touch there.</summary>
    public static string? VeilOver(Vector2 place)
    {
        const float seen = .3f, dark = .3f, inFront = .001f;
        if (UiInput.TargetAt(place) is not { } thing || UiInput.ViewOf(thing.Layer) is not { } view)
            return null;
        foreach (var veil in Objects.All<Sprite>())
            if (veil.Alpha >= seen && veil.Color is { R: < dark, G: < dark, B: < dark } && veil.Panel.Alive() is not { Alpha: < seen }
                && !veil.Transform.IsBelow(thing.Transform) && UiInput.ViewOf(veil.Object.Layer) is { } camera
                && (camera.Depth > view.Depth || camera == view && veil.Transform.Position.Z < thing.Transform.Position.Z - inFront)
                && CoversScreen(veil, camera))
                return $"{veil.Transform.Parent.Alive()?.Object.Name}/{veil.Object.Name}";
        return null;
    }

    /// <summary>Where the game is and what it waits for.</summary>
    public static string Describe()
    {
        var (scenes, map) = (QorSceneManager.Instance, Objects.First<QorStageSelectManager>()!);
        string[] states =
        [
            $"{scenes.AddScene.Alive()?.GetType().Name ?? "map"} in {map.StagePhase}",
            .. QorInputManager.Instance.AllStopInput ? ["deaf"] : Array.Empty<string>(),
            .. map.sController.GeteffectFlg() ? ["moving"] : Array.Empty<string>(),
            .. scenes.isCreate ? ["loading"] : Array.Empty<string>(),
            .. QorNetWorkManager.Instance.Pending.Select(request => $"waiting for {request.Action}"),
        ];
        return $"{string.Join(", ", states)}; buttons: {string.Join(", ", Touchable().Select(thing => thing.Name).Take(12))}";
    }

    static bool CoversScreen(Sprite veil, Camera camera)
    {
        var (low, high) = (CornerAt(0, -1), CornerAt(1, 0));
        return low is { X: <= 0, Y: <= 0 } && high.X >= Screen.Width && high.Y >= Screen.Height;

        Vector3 CornerAt(float x, float y) => camera.WorldToScreen(veil.Transform.ToWorld(new(veil.PivotOffset + new Vector2(x, y), 0)));
    }

    /// <summary>Null for what only lies there.</summary>
    static string? CallOf(SceneObject thing) =>
        Array.Find(thing.GetAll<ButtonMessage>(), button => button.Enabled && button.FunctionName != "").Alive() is { } button
            ? $".{button.FunctionName}"
            : thing.GetAll<Component>().Any(part => part is { Enabled: true } and (CheckBox or TextInput or Slider or DropDown or Button)) ? "" : null;

    static string WordsOn(SceneObject thing) => thing.GetAllBelow<Label>().FirstOrDefault(label => label.Text != "").Alive() is { } label
        ? $" \"{Font.StripCodes(label.Text).ReplaceLineEndings(" ")}\"" : "";
}
