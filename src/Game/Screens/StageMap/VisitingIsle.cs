using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

/// <summary>An event has an isle of its own, which comes out of its own bundle and is hung up beside the first area.</summary>
internal static class VisitingIsle
{
    const string Asset = "P_EventStage:EventStage_";

    /// <summary>Far from the map while it is being made.</summary>
    static readonly Vector3 workshop = new(0, -5000, 0);

    static readonly Vector3 limitPlace = new(80, 230, -120);

    /// <summary>"" for none.</summary>
    public static string ModelOf(int id) =>
        Tables.GetStringFromLabel("stagedatas", id, "event_stage_model_name") is { } model and not "none" ? model : "";

    /// <summary>Isles of one sort value share a place; the lowest is nearest to the first area.</summary>
    public static int SortOf(int id) => Tables.GetIntFromLabel("stagedatas", id, "event_sort");

    /// <summary>Starts loading its assets while other isles are being created.</summary>
    public static void Expect(MapBase map, int id)
    {
        foreach (var path in (ReadOnlySpan<string>)[Asset + id, ModelOf(id)])
            QorPatchManager.Instance.LoadAssetBundleObject(map.Object, path, false);
    }

    /// <param name="add">Gets the isle, unless there is none.</param>
    public static IEnumerator Load(MapBase map, int id, Vector3 modelSize, Action<QorStageIcon> add)
    {
        yield return LoadAsset(map, Asset + id);
        var isles = map.Isles;
        if (Objects.Instantiate(Loaded(map, Asset + id), isles.EventBase.Transform) is not { } made || made.Get<QorStageIcon>() is not { } icon)
            yield break;
        (made.Transform.LocalPosition, made.Transform.LocalScale) = (workshop, Vector3.One);
        made.SetActive(false);
        icon.Init(map);
        if (icon.AreaIconController.Alive() is { } area)
        {
            isles.EventAreaIconController.Add(area);
            map.AllAreaIconController.TryAdd(id, area);
        }

        if (icon.EventModelBase.Alive() is { } ground && ModelOf(id) is not "" and var name)
        {
            yield return LoadAsset(map, name);
            if (Objects.Instantiate(Loaded(map, name), ground.Transform) is { } model)
            {
                (model.Transform.LocalPosition, model.Transform.LocalScale) = (Vector3.Zero, modelSize);
                icon.AreaIconController.Alive()?.Model = model;
            }
        }
        if (icon.AtlasName != "")
        {
            yield return LoadAsset(map, icon.AtlasName);
            if (QorPatchManager.Instance.GetAssetBundleObject(map.Object, icon.AtlasName) is Atlas atlas)
                icon.SetUIAtlas(atlas);
        }
        if (Hang(map.ItemInfoPrefab, icon.ItemInfoTra, 0.5f) is { } board)
        {
            board.Transform.LocalEuler = new(0, 0, 12);
            board.Get<QorEventItemInfo>()!.SetItemIcon(id);
        }
        icon.UpdateIcon();
        isles.EventStageIconTable[id.ToString()] = icon;
        add(icon);
    }

    /// <summary>Called when all isles exist: moves this one to its place and shows it.</summary>
    /// <param name="place">Index, counted from the first area.</param>
    public static void Place(QorStageIcon icon, int place)
    {
        icon.Transform.LocalPosition = new(-QorStageIconBase.Pitch * (place + 1), 0, 0);
        icon.Object.SetActive(true);
        icon.UpdateEventEffect(true);
    }

    public static SceneObject? Hang(Template? sign, Transform? place, float size)
    {
        if (place.Alive() is null || Objects.Instantiate(sign, place) is not { } made)
            return null;
        (made.Transform.LocalPosition, made.Transform.LocalScale) = (Vector3.Zero, new(size, size, 1));
        return made;
    }

    /// <summary>How long the event stays, or how often it can still be played.</summary>
    public static QorTimeLimit? HangLimit(MapBase map, QorStageIcon icon, Vector3? at = null)
    {
        if (Objects.Instantiate(map.TimeLimitPrefab, icon.Transform) is not { } label)
            return null;
        label.Transform.LocalScale = new(1.5f, 1.5f, 1);
        label.Transform.LocalPosition = at ?? limitPlace + (icon.StandPoint.Alive()?.Transform.LocalPosition ?? Vector3.Zero);
        icon.Timilimit = label;
        return label.Get<QorTimeLimit>();
    }

    static IEnumerator LoadAsset(MapBase map, string path) => QorPatchManager.Instance.WaitLoadAssetBundleObject(map.Object, path, false);

    static SceneObject? Loaded(MapBase map, string path) => QorPatchManager.Instance.GetAssetBundleObject(map.Object, path) as SceneObject;
}
